import { useEffect, useState } from 'react';
import { deviceStore } from '@/framework/core/deviceStore';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

/** The introduction of the very first launch. It only informs: no permission is asked for here. */
export const useRedirectorPage = ({ navigation }: ScreenProps<'RedirectorPage'>) => {
  const [step, setStep] = useState<'notification' | 'location'>();

  useEffect(() => {
    void deviceStore.get('didAppLaunchBefore').then(async (launchedBefore) => {
      if (launchedBefore) return navigation.replace('App');
      await deviceStore.set('didAppLaunchBefore', 'true');
      setStep('notification');
    });
  }, [navigation]);

  const goOn = () => {
    if (step === 'notification') setStep('location');
    else if (navigation.isFocused()) navigation.replace('App');
  };
  return { step, goOn };
};

export type RedirectorPageScreen = ReturnType<typeof useRedirectorPage>;

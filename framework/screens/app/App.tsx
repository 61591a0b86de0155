import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { asksForTracking } from '@/framework/core/analytics/tracking';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { splashScreen } from '@/framework/core/platform/splashScreen';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { notifyAppReady } from '@/framework/core/updates';
import { KeyboardRoot } from '@/framework/ui/platform/KeyboardAware';
import { AppRouter } from './AppRouter';
import { appServices } from './appServices';
import { loadFonts } from './fonts';

/** One after another. None of them is worth keeping the shop closed, so a step that fails holds up no other. */
const runSteps = async (steps: (() => unknown)[]) => {
  for (const step of steps) await Promise.resolve().then(step).catch(console.warn);
};

/** The root: all but the router starts at once, the router when the fonts are there. */
export const App = (props: ComponentProps<typeof AppRouter>) => {
  const [fontLoad, setFontLoad] = useState(false);
  useEffect(() => {
    if (ServiceContainer.get('themeConfig').appSettings.UNIVERSAL_DEEPLINK) DeepLink.addListener();
    return DeepLink.removeListener;
  }, []);
  useEffect(() => {
    void runSteps([
      loadFonts,
      () => setFontLoad(true),
      splashScreen.hide,
      notifyAppReady,
      () => asksForTracking() && appServices.Tracking.check(true),
    ]);
  }, []);

  return (
    <View style={styles.appContainer}>
      <appServices.CodePush />
      <ActionSheetProvider>
        <SafeAreaProvider>
          <KeyboardRoot>{fontLoad && <AppRouter {...props} />}</KeyboardRoot>
          <appServices.Analytics />
        </SafeAreaProvider>
      </ActionSheetProvider>
    </View>
  );
};

const styles = StyleSheet.create({ appContainer: { flex: 1 } });

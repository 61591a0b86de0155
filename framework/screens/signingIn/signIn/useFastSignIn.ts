import { useState } from 'react';
import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { read } from '@/framework/core/container/records';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { useBriefWait } from '@/framework/screens/shared/useBriefWait';
import { useZuventa } from '@/framework/screens/shared/zuventa/useZuventa';
import { messagesOf } from '@/framework/ui/kit';

const NO_CONSENTS = { kvkk_uyelik: false, kvkk_kullanicisozlesmesi: false, kvkk_acikriza: false };

/** A page that grows right after it has opened looks restless, but nobody waits longer than this for a form. */
const FLAG_WAIT = 1000;

export type ConsentType = keyof typeof NO_CONSENTS;

const handleZuventaLogin = async (params: { code: string; state: string }, redirectUri: string) => {
  if (await actionsOf('auth').zuventaLogin(params, redirectUri)) return;
  const shopWords = messagesOf([storeState().auth.error.response?.data?.non_field_errors]);
  dispatch(openFailureSnackBar(shopWords.join('\n')));
};

/** Held by the screen, so that the consents stay ticked while a request has the page's body unmounted. */
export const useFastSignIn = () => {
  const { ZUVENTA_AGREEMENTS_WIDGET, ZUVENTA_LOGIN_REDIRECT } = ServiceContainer.get('integrationMaps').urls;
  const { clientId } = ServiceContainer.get('projectConfig').zuventa;
  const { isOffered, zuventaLoading } = useZuventa();
  const { data: zuventaAgreements } = useWidgetFetch(ZUVENTA_AGREEMENTS_WIDGET);
  const [consents, setConsents] = useState(NO_CONSENTS);

  return {
    isOffered,
    isLoading: useBriefWait(zuventaLoading, FLAG_WAIT),
    config: { clientId, scopes: [], redirectUri: ZUVENTA_LOGIN_REDIRECT },
    consents,
    setConsent: (type: ConsentType, isGiven: boolean) => setConsents((held) => ({ ...held, [type]: isGiven })),
    documentUrl: (type: string): unknown => read(zuventaAgreements, `data.attributes.kvkk_items.kwargs.value.${type}.url`),
    handleZuventaLogin,
  };
};

export type FastSignInState = ReturnType<typeof useFastSignIn>;

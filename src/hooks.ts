import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import { useZuventaLogin } from '@/framework/screens/signingIn/signIn/useZuventaLogin';

/** The hooks that an edition's own screens can build on. */
export const hooksIndex = { useWidgetFetch, useZuventaLogin };

import { onAppState } from '@/framework/core/platform/appState';
import { device } from '@/framework/core/platform/device';
import { withoutSecrets } from '@/plugins/analytics/withoutSecrets';
import { configOf } from '@/plugins/configOf';
import { type ItemArguments, type PushListener, webinstatsSdk } from './sdk';

export const wisConfig = () => configOf('vorelt-webinstats-service');

export const callbackUrl = () => `//${wisConfig().domain}.${wisConfig().host}/`;

const guarded = (operation: string, call: () => void) => {
  try {
    call();
  } catch (error) {
    console.log(`[Webinstats] ${operation}`, error);
  }
};

/** The native module's operations. None of them throws. */
export const WisBridge = {
  _execute: (map: Record<string, string>) => guarded('_execute', () => webinstatsSdk.execute(map)),
  addItem: (...item: ItemArguments) => guarded('addItem', () => webinstatsSdk.addItem(...item)),

  saveTestParameters(companyId: string | undefined, url: string) {
    try {
      webinstatsSdk.saveTestParameters(companyId, url);
    } catch {
      // Only the service's testers need them.
    }
  },

  setClickCallback(companyId: string, callback: PushListener) {
    const register = () => guarded('setClickCallback', () => webinstatsSdk.setPushClickCallback(companyId, callback));
    guarded('setClickCallback', () =>
      webinstatsSdk.onPushClicked((payload) => {
        callback(payload);
        const logged = JSON.stringify(payload, (_key, value) => (typeof value === 'string' ? withoutSecrets(value) : value));
        console.log('[Webinstats] pushClicked', logged);
      }),
    );
    // A native callback fires once, so Android gets a new one whenever the app comes or goes.
    if (device.name === 'android') onAppState({ active: register, background: register });
    else register();
  },

  /** The native module calls back for every slot, and names it in the JSON. */
  setInlineCallback(slot: string, callback: (first: unknown, json: string) => void) {
    const receive = (first: unknown, json: string) =>
      guarded('setInlineCallback', () => {
        if (slot && JSON.parse(json).slc === slot) callback(first, json);
      });
    guarded('setInlineCallback', () => webinstatsSdk.setInlineCallback(slot, receive));
  },
};

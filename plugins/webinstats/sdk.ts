import { NativeEventEmitter, NativeModules } from 'react-native';

export type PushListener = (payload: unknown) => void;

export type ItemArguments = [
  companyId: string,
  callbackUrl: string,
  id: string,
  quantity: string,
  price: unknown,
  category: unknown,
  name: string,
];

interface WebinstatsModule {
  execute: (map: Record<string, string>) => void;
  addItem: (...item: ItemArguments) => void;
  saveTestParameters: (companyId: string | undefined, url: string) => void;
  setPushClickCallback: (companyId: string, callback: PushListener) => void;
  setInlineCallback: (slot: string, callback: (first: unknown, json: string) => void) => void;
}

/** The service hands its native module to its customers only. In a build without it, every call is dropped. */
const native = (): WebinstatsModule | undefined => NativeModules.Webinstats;

export const webinstatsSdk: WebinstatsModule & { onPushClicked: (listener: PushListener) => void } = {
  execute: (map) => native()?.execute(map),
  addItem: (...item) => native()?.addItem(...item),
  saveTestParameters: (companyId, url) => native()?.saveTestParameters(companyId, url),
  setPushClickCallback: (companyId, callback) => native()?.setPushClickCallback(companyId, callback),
  setInlineCallback: (slot, callback) => native()?.setInlineCallback(slot, callback),
  onPushClicked(listener) {
    if (native()) new NativeEventEmitter(NativeModules.Webinstats).addListener('pushClicked', listener);
  },
};

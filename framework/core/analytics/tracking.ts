import { device } from '@/framework/core/platform/device';
import { type TrackingStatus, trackingPermission } from '@/framework/core/platform/trackingPermission';
import { ServiceContainer } from '@/framework/core/serviceContainer';

let allowed = device.name === 'android';
let statusCallback: ((status: TrackingStatus) => void) | undefined;
let decide: () => void;
const decision = new Promise<void>((resolve) => {
  decide = resolve;
});

export const asksForTracking = () => ServiceContainer.get('themeConfig').appSettings.USE_TRACKING_INITIAL !== false;

/** Whether the shopper lets outside services follow them. */
export const Tracking = {
  /** Shows the tracking prompt where the phone has one. With `retry` it prompts again if the status stays undetermined. */
  async check(retry = false): Promise<boolean> {
    const status = await trackingPermission.request();
    if (status !== 'not-determined') Tracking.invokeCallback(status);
    else if (retry) return Tracking.check();
    allowed ||= (await trackingPermission.request()) !== 'denied';
    return allowed;
  },

  /** Reads the status without prompting. */
  async getStatus() {
    allowed = ['authorized', 'unavailable'].includes(await trackingPermission.get());
    return allowed;
  },

  /** Resolves once the shopper has decided, if the app asks them. */
  decision,

  /** Called once, with the first decision. */
  setStatusCallback(callback: (status: TrackingStatus) => void) {
    if (typeof callback === 'function') statusCallback = callback;
  },

  invokeCallback(status: TrackingStatus) {
    const callback = statusCallback;
    statusCallback = undefined;
    decide();
    callback?.(status);
  },
};

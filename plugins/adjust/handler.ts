import { accountEvents } from './events/account';
import { basketEvents } from './events/basket';
import { listEvents } from './events/lists';
import { productEvents } from './events/product';

/** Only events with a token in the settings leave the app; `_trackEvent` drops the others. */
export const adjustEvents = { ...accountEvents, ...listEvents, ...productEvents, ...basketEvents };

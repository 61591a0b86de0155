import { accountEvents } from './events/account';
import { basketEvents } from './events/basket';
import { listEvents } from './events/lists';
import { productEvents } from './events/product';
import { promotionEvents } from './events/promotions';

export const firebaseEvents = { ...accountEvents, ...listEvents, ...promotionEvents, ...productEvents, ...basketEvents };

import type { Context } from '@/shop/http/context';
import type { Fields } from '@/shop/http/fields';
import type { Draft } from '@/shop/pages/forms';
import type { Content } from '@/shop/pages/html';
import { type Text, t } from '@/shop/values/text';

/** One form of the checkout page. */
export interface Step {
  name: string;
  title: Text;
  button: Text;
  /** What the app hears when the form is sent. */
  event?: 'add_shipping_info' | 'add_payment_info';
  isDone: (context: Context) => boolean;
  fields: (context: Context, draft: Draft) => Content;
  /** Takes the form or refuses it. Gives a path when the way leads off the checkout page. */
  take: (context: Context, fields: Fields) => string | undefined;
}

export const GO_ON = t('Devam Et', 'Continue');

import { attributesOf, pictureOf } from '@/framework/containers/widgets/content';
import type { ShopResponse } from '@/framework/core/http/request';
import { texts } from '@/framework/core/locale/language';
import { spoken } from '@/framework/ui/kit';

export interface Agreement {
  /** The document's attribute in the widget. */
  name: string;
  /** Empty for a document that the app has no title for. */
  title: string;
  url?: string;
}

const TITLE_KEYS = new Map<string, keyof ReturnType<typeof texts>['agreements']>([
  ['kvkk_mobile_gdpr', 'KVKK_GDPR'],
  ['kvkk_membership', 'MEMBERSHIP'],
  ['kvkk_mobile_contact', 'MOBILE_CONTACT'],
  ['kvkk_iade', 'KVKK_RETURN'],
  ['kvkk_mobile_membership', 'MOBILE_MEMBERSHIP'],
  ['kvkk_loyalty_membership', 'LOYALTY_MEMBERSHIP'],
]);

/** Of documents with one title, the first is listed. */
export const agreementListOf = (widget: ShopResponse): Agreement[] =>
  Object.keys(attributesOf(widget))
    .map((name) => {
      const key = TITLE_KEYS.get(name);
      return { name, title: spoken(key && texts().agreements[key]), url: pictureOf(widget, name) };
    })
    .filter(({ title }, place, all) => all.findIndex((other) => other.title === title) === place);

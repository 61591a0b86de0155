/*
 * Asks for the delivery address and puts it into the session's checkout. A buyer without saved
 * addresses gets the fields of a new one at once; the others choose between their saved addresses
 * and a new one. Both ways end in one address object, which is what makes the step count as done.
 */
import { NOT_A_CHOICE } from '@/shop/account/rules';
import { userByPk } from '@/shop/account/users';
import { addAddress, addressBook, addresses } from '@/shop/addresses/addressBook';
import { addressView } from '@/shop/addresses/addressView';
import { addressIn, HOME_COUNTRY, type PostalAddress, within } from '@/shop/addresses/postalAddress';
import type { Context } from '@/shop/http/context';
import { refusal } from '@/shop/http/errors';
import { type Draft, input, type Option, PLEASE_CHOOSE, select } from '@/shop/pages/forms';
import { html } from '@/shop/pages/html';
import { CITIES, DISTRICTS, TOWNSHIPS } from '@/shop/places/places';
import { t } from '@/shop/values/text';
import { buyerOf, checkoutOf } from './checkout';
import { GO_ON, type Step } from './step';

/**
 * Stands among the keys of saved addresses as the choice of a new one, so it must never equal such
 * a key.
 */
const NEW = 'new';

/** All places are sent; the page's script keeps those within the place chosen above. */
const options = (places: typeof CITIES): Option[] => [
  PLEASE_CHOOSE,
  ...places
    .toSorted((one, other) => one.name.localeCompare(other.name, 'tr'))
    .map(({ pk, name, parentPk }): Option => [pk, name, parentPk]),
];

/**
 * Values start from the address typed before, then from the account. A guest has given only an
 * e-mail address and a phone number, so the phone is filled in through buyerOf while the names
 * stay empty.
 */
const newAddressFields = (context: Context, draft: Draft, typed?: PostalAddress) => {
  const person = typed ?? userByPk(context.run, context.session.userPk);
  return html`${input(draft, 'title', t('Adres başlığı', 'Address title'), { initial: typed?.title, placeholder: t('Ev, İş', 'Home, Work') })}
<div class="pair">
${input(draft, 'first_name', t('Ad', 'First name'), { autocomplete: 'given-name', initial: person?.firstName })}
${input(draft, 'last_name', t('Soyad', 'Last name'), { autocomplete: 'family-name', initial: person?.lastName })}
</div>
${input(draft, 'phone_number', t('Telefon', 'Phone'), { type: 'tel', autocomplete: 'tel-national', initial: (typed ?? buyerOf(context))?.phone })}
<div class="pair">
${select(draft, 'city', t('İl', 'City'), options(within(CITIES, HOME_COUNTRY)), typed?.cityPk)}
<div data-within="city">${select(draft, 'township', t('İlçe', 'Township'), options(TOWNSHIPS), typed?.townshipPk)}</div>
</div>
<div data-within="township">${select(draft, 'district', t('Mahalle', 'District'), options(DISTRICTS), typed?.districtPk ?? '')}</div>
${input(draft, 'line', t('Açık adres', 'Street address'), { autocomplete: 'street-address', initial: typed?.line })}`;
};

export const addressStep: Step = {
  name: 'address',
  title: t('Adres', 'Address'),
  button: GO_ON,
  isDone: ({ session }) => checkoutOf(session).address !== undefined,

  fields: (context, draft) => {
    const book = addressBook(context.run, context.session.userPk);
    const chosen = checkoutOf(context.session).address;
    // This form has no choice to send, so take falls back to NEW. The address chosen earlier is
    // passed on to fill the fields again.
    if (book.length === 0) return newAddressFields(context, draft, chosen);
    const choices: Option[] = [
      ...book.map(({ pk, address }): Option => [pk, address.title]),
      [NEW, t('Yeni adres', 'New address')],
    ];
    // The earlier choice is found by identity, not by content: an equal copy of a saved address
    // would not be preselected.
    return [
      select(
        draft,
        'address',
        t('Teslimat adresi', 'Delivery address'),
        choices,
        book.find(({ address }) => address === chosen)?.pk,
      ),
      book.map(({ pk, address }) => html`<fieldset data-when="address=${pk}" hidden>${addressView(address)}</fieldset>`),
      html`<fieldset data-when="address=${NEW}" hidden>${newAddressFields(context, draft)}</fieldset>`,
    ];
  },

  take: ({ run, session }, fields) => {
    const choice = fields.text('address') || NEW;
    // A saved address is looked up with the buyer's key as well as its own. A choice that finds
    // nothing is refused before the checkout is touched.
    const address = choice === NEW ? addressIn(fields) : addresses(run).find(session.userPk, choice)?.address;
    if (!address) throw refusal(NOT_A_CHOICE, 'address');
    // A guest has no address book, so the new address then lives in the checkout alone.
    if (choice === NEW && session.userPk !== null) addAddress(run, session.userPk, address);
    // Clearing the carrier makes the delivery step undone again, so the buyer has to confirm
    // delivery for the address just taken.
    Object.assign(checkoutOf(session), { address, carrier: undefined });
  },
};

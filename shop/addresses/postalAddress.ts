/*
 * Defines the postal address and its way in and out: addressIn checks a form and builds the
 * address, addressJson turns it into the fields of an answer. Places are stored as keys and looked
 * up by name when shown. A form's choices are tested from the top down, each against the children
 * of the one above.
 */
import { badPhone, missing, NOT_A_CHOICE, REQUIRED } from '@/shop/account/rules';
import { check } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import { CITIES, COUNTRIES, DISTRICTS, TOWNSHIPS } from '@/shop/places/places';
import { t } from '@/shop/values/text';

/** Never changed, only replaced: so an order can keep the one that it was sent to. */
export interface PostalAddress {
  readonly title: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly phone: string;
  readonly line: string;
  /**
   * May be empty; otherwise digits.
   */
  readonly postcode: string;
  readonly cityPk: number;
  readonly townshipPk: number;
  /** Some townships have no districts. */
  readonly districtPk: number | null;
  /**
   * Present just for company addresses, and what is_corporate is derived from.
   */
  readonly company?: { name: string; taxNumber: string; taxOffice: string; getsEInvoices: boolean };
}

/** The only country that the shop delivers to. */
export const HOME_COUNTRY = 1;

export const within = <Place extends { parentPk: number | null }>(places: readonly Place[], parentPk: number | undefined) =>
  places.filter((place) => place.parentPk === parentPk);

/**
 * An unknown or null key gives null, which is how a missing district comes out.
 */
const placeJson = <Name>(places: readonly { pk: number; name: Name }[], pk: number | null) => {
  const place = places.find((one) => one.pk === pk);
  return place ? { pk, name: place.name } : null;
};

export const addressJson = (address: PostalAddress) => ({
  title: address.title,
  first_name: address.firstName,
  last_name: address.lastName,
  phone_number: address.phone,
  line: address.line,
  postcode: address.postcode,
  country: placeJson(COUNTRIES, HOME_COUNTRY),
  city: placeJson(CITIES, address.cityPk),
  township: placeJson(TOWNSHIPS, address.townshipPk),
  district: placeJson(DISTRICTS, address.districtPk),
  is_corporate: address.company !== undefined,
  company_name: address.company?.name ?? null,
  tax_no: address.company?.taxNumber ?? null,
  tax_office: address.company?.taxOffice ?? null,
  e_bill_taxpayer: address.company?.getsEInvoices ?? null,
});

/** "Caferağa, Kadıköy / İstanbul" */
export const placeLine = (address: PostalAddress) => {
  // Without a district, the line starts at the township: "Kadıköy / İstanbul".
  const { district, township, city } = addressJson(address);
  return `${district ? `${district.name}, ` : ''}${township?.name} / ${city?.name}`;
};

/**
 * Added to the checks for company addresses alone. The e-invoice choice must be sent as true or
 * false, as leaving it out is not taken for a no.
 */
const companyProblems = (fields: Fields) => ({
  company_name: missing(fields.text('company_name')),
  tax_office: missing(fields.text('tax_office')),
  tax_no: !/^\d{10,11}$/.test(fields.text('tax_no')) && t('10 veya 11 haneli olmalıdır.', 'It must have 10 or 11 digits.'),
  e_bill_taxpayer: !['true', 'false'].includes(fields.text('e_bill_taxpayer')) && REQUIRED,
});

/** The address that a form holds; refuses one that is incomplete. */
export const addressIn = (fields: Fields): PostalAddress => {
  const text = (name: string) => fields.text(name).trim();
  // A choice that is missing or not a number becomes 0, which stands for "none" until the end,
  // where district 0 is stored as null.
  const [cityPk = 0, townshipPk = 0, districtPk = 0] = ['city', 'township', 'district'].map((name) => fields.integer(name));
  const notAmong = (places: { pk: number }[], pk: number) => !places.some((place) => place.pk === pk) && NOT_A_CHOICE;
  // Decides whether a district is required. If the township has some, 0 is refused as not among
  // them; if it has none, any district but 0 is refused.
  const districts = within(DISTRICTS, townshipPk);
  const isCompany = text('type') === 'company';
  // Collects the problems of all fields together, so the form can show them at once. A township
  // from another city fails even if it exists.
  check({
    type: !['', 'individual', 'company'].includes(text('type')) && NOT_A_CHOICE,
    ...Object.fromEntries(['title', 'first_name', 'last_name', 'line'].map((name) => [name, missing(text(name))])),
    phone_number: missing(text('phone_number')) || badPhone(text('phone_number')),
    city: notAmong(within(CITIES, HOME_COUNTRY), cityPk),
    township: notAmong(within(TOWNSHIPS, cityPk), townshipPk),
    district: (districts.length > 0 || districtPk !== 0) && notAmong(districts, districtPk),
    postcode: /\D/.test(text('postcode')) && t('Yalnızca rakam giriniz.', 'Enter digits only.'),
    ...(isCompany && companyProblems(fields)),
  });
  // Company fields that were sent with an individual address are dropped here.
  return {
    title: text('title'),
    firstName: text('first_name'),
    lastName: text('last_name'),
    phone: text('phone_number'),
    line: text('line'),
    postcode: text('postcode'),
    cityPk,
    townshipPk,
    districtPk: districtPk || null,
    company: isCompany
      ? {
          name: text('company_name'),
          taxNumber: text('tax_no'),
          taxOffice: text('tax_office'),
          getsEInvoices: fields.flag('e_bill_taxpayer'),
        }
      : undefined,
  };
};

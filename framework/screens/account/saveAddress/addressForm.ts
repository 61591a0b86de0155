import { type Address, type AddressForm, CORPORATE, INDIVIDUAL } from '@/framework/containers/address/records';

export type AddressValues = Required<Omit<AddressForm, 'user' | 'country'>>;

/** The fields are sent in this order. */
export const fillFormData = (address?: Address): AddressValues => ({
  type: address?.type ?? INDIVIDUAL,
  title: address?.title || '',
  first_name: address?.firstName || '',
  last_name: address?.lastName || '',
  phone_number: address?.phoneNumber || '',
  city: address?.city.value || '',
  township: address?.township.value || '',
  district: address?.district.value || '',
  postcode: address?.postCode || '',
  line: address?.line || '',
  company_name: address?.companyName || '',
  tax_no: address?.taxNo || '',
  tax_office: address?.taxOffice || '',
  // The box has no place for a message, so it must never be empty.
  e_bill_taxpayer: address ? Boolean(address.eBillTaxpayer) : true,
});

/** Those that are checked, each by the rule of its own name. All of them are required, but a township may have no districts. */
const CHECKED = ['title', 'first_name', 'last_name', 'phone_number', 'city', 'township', 'district', 'line'] as const;
const CHECKED_OF_COMPANIES = ['company_name', 'tax_no', 'tax_office', 'e_bill_taxpayer'] as const;

export const rulesFor = ({ type }: AddressValues, hasNoDistricts: boolean) => {
  const checked = [...CHECKED, ...(type === CORPORATE ? CHECKED_OF_COMPANIES : [])];
  return Object.fromEntries(checked.filter((name) => name !== 'district' || !hasNoDistricts).map((name) => [name, name]));
};

/** An individual's form keeps the company fields, but they are neither checked nor sent. */
export const fieldsToSend = (values: AddressValues): AddressForm => {
  const { company_name, tax_no, tax_office, e_bill_taxpayer, ...individual } = values;
  return values.type === CORPORATE ? values : individual;
};

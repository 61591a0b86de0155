export const CORPORATE = 'company';
export const INDIVIDUAL = 'individual';
export type AddressType = typeof CORPORATE | typeof INDIVIDUAL;

/** A city, township or district as a picker offers it. The value is its key. */
export interface Place {
  label: string;
  value: number;
}

export interface Country {
  code: number;
}

export interface Address {
  type: AddressType;
  title: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  pk: number;
  line: string;
  township: Place;
  district: Place;
  city: Place;
  country: Country;
  postCode?: string;
  primary: boolean;
  isCorporate: boolean;
  taxNo?: string;
  taxOffice?: string;
  companyName?: string;
  eBillTaxpayer?: boolean;
  extraData: object;
}

/** An address as the shop takes it. The places are their keys; the four company fields belong to a company alone. */
export interface AddressForm {
  type: AddressType;
  title: string;
  first_name: string;
  last_name: string;
  phone_number: string;
  city?: number | string;
  township?: number | string;
  district?: number | string;
  postcode?: string;
  line: string;
  company_name?: string;
  tax_no?: string;
  tax_office?: string;
  e_bill_taxpayer?: boolean;
  user?: number;
  country?: number;
}

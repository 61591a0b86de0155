import { keySelectorMapper, read, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { type Address, CORPORATE, type Country, INDIVIDUAL, type Place } from './records';

const readPlace = (json: Json, selectors: Record<'NAME' | 'PK', string>): Place =>
  readFields(json, selectors, { label: 'NAME', value: 'PK' });

export class AddressMappers {
  protected readonly $address = ServiceContainer.get('integrationMaps').address;

  addressesMapper(body: Json): { addressList: Address[]; nextUrl?: string } {
    return { addressList: this.addressMapper(read(body, this.$address.RESULTS, [])), nextUrl: read(body, this.$address.NEXT) };
  }

  addressMapper(list: Json[]) {
    const { IS_CORPORATE, ADDRESS_CITY, ADDRESS_TOWNSHIP, ADDRESS_DISTRICT, EXTRA_DATA } = this.$address;
    return list.map(
      (json): Address => ({
        type: read(json, IS_CORPORATE) ? CORPORATE : INDIVIDUAL,
        ...readFields(json, this.$address, {
          title: 'TITLE',
          firstName: 'FIRST_NAME',
          lastName: 'LAST_NAME',
          phoneNumber: 'PHONE',
          pk: 'PK',
          line: 'LINE',
          postCode: 'POST_CODE',
          primary: 'PRIMARY',
          isCorporate: 'IS_CORPORATE',
          taxNo: 'TAX_NUMBER',
          taxOffice: 'TAX_OFFICE',
          companyName: 'COMPANY_NAME',
          eBillTaxpayer: 'BILL_TAXPAYER',
        }),
        township: readPlace(json, ADDRESS_TOWNSHIP),
        district: readPlace(json, ADDRESS_DISTRICT),
        city: readPlace(json, ADDRESS_CITY),
        country: this.countryMapper(),
        extraData: keySelectorMapper(json, EXTRA_DATA),
      }),
    );
  }

  /** The shop delivers to one country, which is configured and not asked for. */
  countryMapper(): Country {
    return { code: this.$address.COUNTRY_FLAG };
  }

  citiesMapper(body: Json) {
    const { CITY_RESULTS, CITY, COUNTRY_FLAG } = this.$address;
    const cities: Json[] = read(body, CITY_RESULTS, []);
    return { cities: cities.filter((city) => read(city, CITY.COUNTRY) === COUNTRY_FLAG).map((city) => readPlace(city, CITY)) };
  }

  townshipsMapper(body: Json): { townships: Place[] } {
    const { TOWNSHIP_RESULTS, TOWNSHIP } = this.$address;
    return { townships: read(body, TOWNSHIP_RESULTS, []).map((township: Json) => readPlace(township, TOWNSHIP)) };
  }

  districtsMapper(body: Json): { districts: Place[] } {
    const { DISTRICT_RESULTS, DISTRICT } = this.$address;
    return { districts: read(body, DISTRICT_RESULTS, []).map((district: Json) => readPlace(district, DISTRICT)) };
  }
}

import type { ContainerError } from '@/framework/containers/shared/ContainerError';
import { firstPageArrived, pagedList, pageFailed } from '@/framework/containers/shared/pagedList';
import { container } from '@/framework/core/container/container';
import { AddressActions } from './actions';
import { AddressMappers } from './mappers';
import type { Address, AddressForm, Country, Place } from './records';

const state = {
  ...pagedList,
  error: {} as ContainerError<keyof AddressForm>,
  /** The last save went through. */
  success: false,
  isChanged: false,
  address: [] as Address[],
  city: [] as Place[],
  township: [] as Place[],
  district: [] as Place[],
  /** The shop has said so: an empty list may also be one that is loading, or has failed to. */
  hasNoDistricts: false,
  country: {} as Partial<Country>,
};

const arrived = { pending: false, error: {} };

/** The shopper's address book, and the places that its form offers. */
export const address = container({
  state,
  model: AddressMappers,
  actions: AddressActions,
  personal: true,
  steps: {
    FETCH_ADDRESS_PENDING: {
      set: ({ emptied }, held) => ({
        pending: true,
        error: {},
        township: emptied?.township ?? held.township,
        district: emptied?.district ?? held.district,
        hasNoDistricts: held.hasNoDistricts && !emptied,
      }),
    },
    FETCH_ADDRESS_PENDING_AS_INFINITE: { set: { infinitePending: true, error: {} } },
    FETCH_ADDRESS_FULLFILLED: {
      map: 'addressesMapper',
      set: ({ data, heldList }) => ({
        ...firstPageArrived,
        heldList,
        address: data.addressList,
        next: data.nextUrl,
        isChanged: false,
      }),
    },
    FETCH_ADDRESS_FULLFILLED_AS_INFINITE: {
      map: 'addressesMapper',
      set: ({ data }, held) => ({ infinitePending: false, address: [...held.address, ...data.addressList], next: data.nextUrl }),
    },
    FETCH_ADDRESS_REJECTED: { set: pageFailed },

    CLEAR_STATE: { set: { success: false, pending: true } },
    ADDRESS_CHANGED: {
      set: ({ removed }, held) => ({ isChanged: true, address: held.address.filter(({ pk }) => pk !== removed) }),
    },
    ADDRESS_SUCCESS: { set: { success: true, pending: false } },
    ADDRESS_REJECTED: { set: ({ error }) => ({ pending: false, infinitePending: false, error }) },

    FETCH_ADDRESS_COUNTRY_FULFILLED: { map: 'countryMapper', set: ({ data }) => ({ country: data, error: {} }) },
    FETCH_ADDRESS_CITY_FULLFILLED: { map: 'citiesMapper', set: ({ data }) => ({ ...arrived, city: data.cities }) },
    FETCH_ADDRESS_CITY_FULLFILLED_OVERWRITE: {
      map: 'citiesMapper',
      set: ({ data }) => ({ ...arrived, city: data.cities, township: [], district: [] }),
    },
    FETCH_ADDRESS_TOWNSHIP_FULLFILLED: { map: 'townshipsMapper', set: ({ data }) => ({ ...arrived, township: data.townships }) },
    FETCH_ADDRESS_TOWNSHIP_FULLFILLED_OVERWRITE: {
      map: 'townshipsMapper',
      set: ({ data }) => ({ ...arrived, township: data.townships, district: [] }),
    },
    FETCH_ADDRESS_DISTCRICT_FULLFILLED: {
      map: 'districtsMapper',
      set: ({ data }) => ({ ...arrived, district: data.districts, hasNoDistricts: !data.districts.length }),
    },
  },
});

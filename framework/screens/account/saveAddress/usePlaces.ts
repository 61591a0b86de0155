import { useEffectEvent, useLayoutEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { Form } from '@/framework/screens/shared/useForm';
import { useLoadStatus } from '@/framework/screens/shared/useLoadStatus';
import type { AddressValues } from './addressForm';

/** The lists of the three pickers. A choice empties the choices below it and loads the next list. */
export const usePlaces = ({ values: { city, township }, setValues }: Form<AddressValues>) => {
  const { clearState, fetchCountry, fetchCity, initialAddressState, fetchTownship, fetchDistrict } = actionsOf('address');
  const lists = useFields(({ address }) => ({ cities: address.city, townships: address.township, districts: address.district }));
  const { status, follow } = useLoadStatus();

  const open = useEffectEvent(() => {
    clearState();
    fetchCountry();
    void follow(() => (city ? initialAddressState(city, township) : fetchCity()));
  });
  // Before the first paint, which would show the success panel of the last visit.
  useLayoutEffect(() => open(), []);

  const lacksList = !lists.cities.length || (city && !lists.townships.length) || (township && !lists.districts.length);

  return {
    ...lists,
    /** The form says so itself: a picker without its list can't be opened, or is hidden. */
    isListMissing: status === 'failed' && Boolean(lacksList),
    handleOnCityChange(value: number) {
      setValues((held) => ({ ...held, city: value, township: '', district: '' }));
      void follow(() => fetchTownship(value));
    },
    handleOnTownShipChange(value: number) {
      setValues((held) => ({ ...held, township: value, district: '' }));
      void follow(() => fetchDistrict(value));
    },
  };
};

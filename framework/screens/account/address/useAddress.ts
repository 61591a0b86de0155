import { useLayoutEffect } from 'react';
import type { Address } from '@/framework/containers/address/records';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { usePages } from '@/framework/screens/shared/usePages';

export const useAddress = ({ navigation }: ScreenProps<'Address'>) => {
  const { fetchAddress, removeAddress } = actionsOf('address');
  const load = () => void fetchAddress('', 1);
  // Before the first paint, which would show the outcome of the last visit.
  useLayoutEffect(load, [fetchAddress]);

  return {
    ...useFields(({ address }) => ({ addresses: address.address })),
    ...usePages({ name: 'address', slice: ({ address }) => address, load }),
    removeAddress: useOneAtATime(removeAddress),
    handleEndReached: () => void fetchAddress('_AS_INFINITE'),
    addAddress: () => navigation.navigate('SaveAddress', { title: texts().address.PAGE_TITLE }),
    editAddress: (data: Address) => navigation.navigate('SaveAddress', { title: texts().address.EDIT_ADDRESS, data }),
  };
};

export type AddressScreen = ReturnType<typeof useAddress>;

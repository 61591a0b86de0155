import { isRefusal } from '@/framework/containers/shared/ContainerError';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useForm } from '@/framework/screens/shared/useForm';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useShopper } from '@/framework/screens/shared/useShopper';
import { fieldsToSend, fillFormData, rulesFor } from './addressForm';
import { usePlaces } from './usePlaces';

export const useSaveAddress = ({ route }: ScreenProps<'SaveAddress'>) => {
  const edited = route.params?.data;
  const user = useShopper();
  const { pending, success, error, country, hasNoDistricts } = useFields(({ address }) => ({
    pending: address.pending,
    success: address.success,
    error: address.error,
    country: address.country.code,
    hasNoDistricts: address.hasNoDistricts,
  }));

  const form = useForm({
    initial: fillFormData(edited),
    rules: (values) => rulesFor(values, hasNoDistricts),
    error,
    // The reload after a save may fail, and the next choice of a place clears the messages: neither is a failed save.
    isDone: !isRefusal(error),
    submit: (values, validation) =>
      actionsOf('address').sendAddress({ ...fieldsToSend(values), user, country }, validation, edited?.pk),
  });

  return { form, places: usePlaces(form), pending, success, close: useOwnRoute().close };
};

export type SaveAddressScreen = ReturnType<typeof useSaveAddress>;

import type { Place } from '@/framework/containers/address/records';
import { removeNotNumbers } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { PhoneField, PLAIN_DIGITS_IN_ENGLISH } from '@/framework/screens/shared/PhoneField';
import { hasMessages, spoken, Validation } from '@/framework/ui/kit';
import { inputLook, Labelled, PlacePicker, SHEET, TextInput } from './fields';
import type { SaveAddressScreen } from './useSaveAddress';

const Places = ({ form, places }: SaveAddressScreen) => {
  const { CITY, TOWNSHIP, DISTRICT } = texts().address.PLACEHOLDERS;
  const { city, township } = form.values;
  const choice = (name: 'city' | 'township' | 'district') => ({ value: form.values[name], validation: form.messages(name) });
  /** Without its list a picker is hidden, until it has a message: that would else lie under the picker above. */
  const isShown = (name: 'township' | 'district', list: Place[]) => list.length > 0 || hasMessages(form.messages(name));
  return (
    <>
      <PlacePicker {...choice('city')} placeholder={CITY} data={places.cities} onChange={places.handleOnCityChange} />
      {!!city && isShown('township', places.townships) && (
        <PlacePicker
          {...choice('township')}
          placeholder={TOWNSHIP}
          data={places.townships}
          onChange={places.handleOnTownShipChange}
        />
      )}
      {!!city && !!township && isShown('district', places.districts) && (
        <PlacePicker
          {...choice('district')}
          placeholder={DISTRICT}
          data={places.districts}
          onChange={(district) => form.set('district', district)}
        />
      )}
      <Validation validation={[places.isListMissing && [texts().product.STORE_ERROR]]} />
    </>
  );
};

/** The fields that every address has. */
export const IndividualAddress = (screen: SaveAddressScreen) => {
  const { form } = screen;
  const { PLACEHOLDERS, PHONE_LABEL } = texts().address;
  return (
    <>
      <TextInput {...form.field('title')} placeholder={PLACEHOLDERS.TITLE} />
      <TextInput
        {...form.field('first_name')}
        placeholder={PLACEHOLDERS.FIRST_NAME}
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <TextInput
        {...form.field('last_name')}
        placeholder={PLACEHOLDERS.LAST_NAME}
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <Labelled label={PHONE_LABEL}>
        <PhoneField
          {...inputLook}
          {...form.field('phone_number')}
          aria-label={spoken(PHONE_LABEL)}
          placeholder={PLACEHOLDERS.PHONE}
          maskOptions={PLAIN_DIGITS_IN_ENGLISH}
          invalidContainerClassName=""
        />
      </Labelled>
      <Places {...screen} />
      <TextInput
        {...form.field('postcode')}
        placeholder={PLACEHOLDERS.POSTCODE}
        keyboardType="number-pad"
        autoComplete="postal-code"
        onChangeText={(text) => form.set('postcode', removeNotNumbers(text))}
      />
      <TextInput
        {...form.field('line')}
        multiline
        placeholder={PLACEHOLDERS.LINE}
        autoComplete="street-address"
        className={[`${SHEET}.addressInput`, `${SHEET}.addressInputMultiline`]}
      />
    </>
  );
};

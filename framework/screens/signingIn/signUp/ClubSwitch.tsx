import { texts } from '@/framework/core/locale/language';
import { DatePicker, Switch, spoken, Text, View } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import type { SignUpScreen } from './useSignUp';

const TRACK_COLOR = { true: '#000', false: '#848484' };

/** Joining the loyalty club, whose members give their date of birth. */
export const ClubSwitch = ({ form }: Pick<SignUpScreen, 'form'>) => {
  const { CLUB_DESCRIPTION, BIRTHDAY } = texts().signUp;
  const { attributes, date_of_birth } = form.values;
  return (
    <>
      <View className="signUp.views.clubSwitch.container">
        <Switch
          aria-label={spoken(CLUB_DESCRIPTION)}
          style={getStyle(attributes.club ? 'signUp.views.clubSwitch.switchActive' : 'signUp.views.clubSwitch.switch')}
          trackColor={TRACK_COLOR}
          ios_backgroundColor={TRACK_COLOR.false}
          thumbColor="#fff"
          value={attributes.club}
          onValueChange={(club) => form.set('attributes', { ...attributes, club })}
        />
        <Text className="signUp.views.clubSwitch.text">{CLUB_DESCRIPTION}</Text>
      </View>
      {attributes.club && (
        <View className="custom.spacing.mb20">
          <DatePicker
            value={date_of_birth}
            onChange={(date) => form.set('date_of_birth', date)}
            maximumDate={new Date()}
            separator="/"
            placeholder={BIRTHDAY}
            iconVisible={false}
            validation={form.messages('date_of_birth')}
            validationClassName="components.input.inputValidationText"
          />
        </View>
      )}
    </>
  );
};

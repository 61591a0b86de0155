import { NavigationContext } from '@react-navigation/core';
import { use, useEffect, useState } from 'react';
import { Language, texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Button } from '@/framework/ui/kit/buttons/Button';
import { SafeArea } from '@/framework/ui/kit/layout/SafeArea';
import { View } from '@/framework/ui/kit/layout/View';
import { Modal } from '@/framework/ui/kit/overlays/Modal';
import { Text } from '@/framework/ui/kit/text/Text';
import { Calendar, calendarIsDialog } from '@/framework/ui/platform/Calendar';
import type { ClassName } from '@/framework/ui/styles';
import { ApplicationStyles } from '@/framework/ui/tokens';

interface Props {
  /** Where the calendar opens; today without one. */
  value?: Date;
  maximumDate?: Date;
  title?: Translation;
  className: ClassName;
  onChoose: (date: Date) => void;
  onClose: () => void;
}

const look = {
  backDrop: { flex: 1, backgroundColor: 'black', opacity: 0.4 },
  sheet: { paddingHorizontal: 20, paddingTop: 10 },
  header: { paddingVertical: 10, textAlign: 'center' },
  actions: { flexDirection: 'row', gap: 10, paddingVertical: 15 },
  cancel: { ...ApplicationStyles.borderedButton, flex: 1, padding: 0 },
  apply: { flex: 1, padding: 0 },
} as const;

/**
 * The phones' engine reckons an old date with today's offset from London, their calendar with that of its own time:
 * at midnight they see two different days, at noon the same one.
 */
const atNoon = (date: Date) => new Date(new Date(date).setHours(12, 0, 0, 0));

const notAfter = (last: Date | undefined, date: Date) => (last && date > last ? last : date);

/** The platform's calendar: its own dialog where it has one, else in a sheet with two buttons. */
export const DateDialog = (props: Props) => {
  const { TITLE, CANCEL_TEXT, APPLY_TEXT } = texts().dateTimePicker;
  const { value = new Date(), title = TITLE, className, onChoose, onClose } = props;
  const maximumDate = props.maximumDate && atNoon(props.maximumDate);
  const [opening] = useState(notAfter(maximumDate, atNoon(value)));
  const [entered, setEntered] = useState<Date | undefined>(opening);
  const calendar = { maximumDate, label: Language.translate(title), locale: ServiceContainer.get('language')?.key };

  // The platform's dialog would stay on top of the screen that a link opens.
  const navigation = use(NavigationContext);
  useEffect(() => navigation?.addListener('blur', onClose), [navigation, onClose]);

  if (calendarIsDialog)
    return (
      <Calendar
        {...calendar}
        value={opening}
        onChange={(date) => date && onChoose(notAfter(maximumDate, date))}
        onDismiss={onClose}
      />
    );

  return (
    <Modal transparent animationType="fade" aria-label={calendar.label} onRequestClose={onClose}>
      <View defaultStyle={look.backDrop} onStartShouldSetResponder={() => true} onResponderRelease={onClose} />
      <SafeArea edges={['bottom']} className={className} defaultStyle={look.sheet}>
        <Text role="heading" size="h4" defaultStyle={look.header}>
          {title}
        </Text>
        <Calendar {...calendar} value={entered ?? opening} onChange={setEntered} onDismiss={onClose} />
        <View defaultStyle={look.actions}>
          <Button
            text={CANCEL_TEXT}
            defaultStyle={look.cancel}
            textProps={{ defaultStyle: ApplicationStyles.borderedButtonText }}
            onPress={onClose}
          />
          <Button
            text={APPLY_TEXT}
            defaultStyle={look.apply}
            textProps={{ defaultStyle: ApplicationStyles.buttonText }}
            disabled={!entered}
            onPress={() => entered && onChoose(entered)}
          />
        </View>
      </SafeArea>
    </Modal>
  );
};

import { lazy, Suspense, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { reportFault } from '@/framework/core/faults';

const DateTimePicker = lazy(() => import('@react-native-community/datetimepicker'));

export interface CalendarProps {
  value: Date;
  maximumDate?: Date;
  label: string;
  /** The language in which months are named. */
  locale?: string;
  /** Without a date while what the shopper has entered is none that may be chosen. */
  onChange: (date?: Date) => void;
  onDismiss: () => void;
}

/** Without a first date Android's calendar turns every day before 1970 into the first of that year. Noon as in `DateDialog`. */
const FIRST_DATE = new Date(1900, 0, 1, 12);

/** Android's calendar is a dialog with buttons of its own; the others need one round them. */
export const calendarIsDialog = Platform.OS === 'android';

export const Calendar = ({ label, onChange, onDismiss, ...props }: CalendarProps) => {
  // Android's dialog starts over whenever it is given another handler.
  const latest = useRef({ onChange, onDismiss });
  latest.current = { onChange, onDismiss };
  const [handlers] = useState(() => ({
    onValueChange: (_event: unknown, date: Date) => latest.current.onChange(date),
    onDismiss: () => latest.current.onDismiss(),
    // Android's dialog could not open.
    onError: (error: unknown) => {
      reportFault(error);
      latest.current.onDismiss();
    },
  }));

  return (
    <Suspense>
      <DateTimePicker
        {...props}
        {...handlers}
        minimumDate={FIRST_DATE}
        accessibilityLabel={label}
        mode="date"
        display={calendarIsDialog ? 'calendar' : 'inline'}
        themeVariant="light"
      />
    </Suspense>
  );
};

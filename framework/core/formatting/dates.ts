export type DateValue = Date | number | string | null | undefined;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/**
 * The moment that a value names; nothing when it names none. "1990-03-05" is that day wherever the phone is:
 * the platform would read it as midnight in London, which further west is the day before.
 */
export const toDate = (value: DateValue) => {
  const isCalendarDay = typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value);
  const date = new Date(isCalendarDay ? `${value}T00:00:00` : (value ?? Number.NaN));
  return Number.isNaN(date.getTime()) ? undefined : date;
};

/** "05-03-2024", in the phone's time; the empty text for what is no date. */
export const formatDate = (value: DateValue, separator = '-') => {
  const date = toDate(value);
  return date ? [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join(separator) : '';
};

/** "14:07", in the phone's time; the empty text for what is no date. */
export const formatTime = (value: DateValue) => {
  const date = toDate(value);
  return date ? `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}` : '';
};

/** @edition A birth date as day-month-year; one that is written so already stays as it is. */
export const toLocaleBirthdate = (value: DateValue = '') =>
  typeof value === 'string' && /^\d{1,2}-\d{1,2}-\d{4}$/.test(value) ? value : formatDate(value);

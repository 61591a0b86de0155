type Port = typeof import('./Calendar');

const MINUTE = 60_000;
/** The field speaks of days as "2001-03-05", without a time zone. */
const dayOf = (date: Date) => new Date(date.getTime() - date.getTimezoneOffset() * MINUTE).toISOString().slice(0, 10);

const style = { height: 45, padding: '0 15px', border: '1px solid', font: '17px primaryRegular' };

export const calendarIsDialog: Port['calendarIsDialog'] = false;

export const Calendar: Port['Calendar'] = ({ value, maximumDate, label, onChange }) => (
  <input
    type="date"
    required
    aria-label={label}
    style={style}
    defaultValue={dayOf(value)}
    min="1900-01-01"
    max={maximumDate ? dayOf(maximumDate) : '9999-12-31'}
    onChange={({ target }) => onChange(target.validity.valid ? new Date(`${target.value}T00:00`) : undefined)}
  />
);

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** The shop's clock shows Turkish time, which has no summer time. */
const ZONE = '+03:00';
const wallClock = (date: Date) => new Date(date.getTime() + 180 * MINUTE).toISOString();

/** "2024-05-10" */
export const isoDay = (date: Date) => wallClock(date).slice(0, 10);

/** "2024-05-10T12:00:00+03:00" */
export const isoTime = (date: Date) => wallClock(date).slice(0, 19) + ZONE;

/** "2024-05-10T12:00:00.120+03:00" */
export const isoInstant = (date: Date) => wallClock(date).replace('Z', ZONE);

/** A time of day, so many days after (or before) the day of `start`. */
export const daysFrom = (start: Date, days: number, time = '00:00:00') =>
  new Date(`${isoDay(new Date(start.getTime() + days * DAY))}T${time}${ZONE}`);

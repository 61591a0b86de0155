/** The held detail, if it is the wanted order: after a failed request the slice still holds the one loaded before. */
export const orderWithId = <Detail extends { id: number }>(held: Detail | { id?: undefined }, orderId: number | string) =>
  held.id !== undefined && String(held.id) === String(orderId) ? (held as Detail) : undefined;

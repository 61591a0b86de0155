/** The first candidate that can fill a form field: any truthy value, or `false`. */
export const getFirstValidData = <Value>(candidates: readonly (Value | null | undefined)[] = []) =>
  candidates.find((value): value is Value => typeof value === 'boolean' || Boolean(value));

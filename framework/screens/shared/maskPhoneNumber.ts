/** "05321234567" reads "0532 *** ** 67": enough to recognise the number, not to call it. */
export const maskPhoneNumber = (number: string | number | null | undefined) => {
  const digits = String(number ?? '');
  return digits && `${digits.slice(0, 4)} *** ** ${digits.slice(9, 11)}`;
};

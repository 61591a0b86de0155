/** "05321234567" reads "0532 *** ** 67": enough to recognise the number, not to call it. */
export const maskPhoneNumber = (number: string | null | undefined) =>
  number ? `${number.slice(0, 4)} *** ** ${number.slice(9, 11)}` : '';

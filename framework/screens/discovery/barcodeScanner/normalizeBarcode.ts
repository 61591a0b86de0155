const UPC_LENGTH = 12;

/** iOS reports a UPC-A code as EAN-13, with a "0" in front. The shop knows it without. */
export const normalizeBarcode = (data?: string | null) => {
  const code = data ?? '';
  return code.startsWith('0') && code.length > UPC_LENGTH ? code.slice(1) : code;
};

/** These run code or read the phone's own files. */
const REFUSED = ['javascript:', 'data:', 'blob:', 'file:', 'content:', 'vbscript:'];

/** URLs come from the shop's content too. Any other scheme passes, because a campaign may aim at another app. */
export const mayOpenOutside = (address: string) => {
  try {
    return !REFUSED.includes(new URL(address).protocol);
  } catch {
    return false;
  }
};

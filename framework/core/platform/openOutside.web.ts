/** Addresses come from the shop's content too, and one of these kinds would run in the app's own page. */
const RUNS_HERE = ['javascript:', 'data:', 'blob:'];

export const openOutside: typeof import('./openOutside').openOutside = async (address) => {
  try {
    const { href, protocol } = new URL(address);
    if (RUNS_HERE.includes(protocol)) return false;
    window.open(href, '_blank', 'noopener');
    return true;
  } catch {
    return false;
  }
};

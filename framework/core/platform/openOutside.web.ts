import { mayOpenOutside } from './mayOpenOutside';

export const openOutside: typeof import('./openOutside').openOutside = async (address) => {
  if (!mayOpenOutside(address)) return false;
  window.open(new URL(address).href, '_blank', 'noopener');
  return true;
};

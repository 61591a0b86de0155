// A browser announces alerts, statuses, live regions and a dialog's label by their roles.
export const announce: typeof import('./announce').announce = () => {};

/** The browser build gets no notifications. */
export const requestNotificationPermission: typeof import('./notificationPermission').requestNotificationPermission =
  async () => {};

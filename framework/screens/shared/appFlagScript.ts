/** Tells a page in the web view that it runs inside the app. */
export const APP_FLAG_SCRIPT = `
  window.isMobileApp = true;
  if (window.localStorage) localStorage.setItem('isMobileApp', 'true');`;

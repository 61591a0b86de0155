/** What every page does for the app. */
window.shop = (() => {
  const origins = [location.origin, ...document.currentScript.dataset.origins.split(' ').filter(Boolean)];
  const APP_CHECKOUT = 'appCheckout';

  const isInApp = () =>
    window.isMobileApp === true ||
    localStorage.getItem('isMobileApp') === 'true' ||
    (document.querySelector('.checkout__header') !== null && sessionStorage.getItem(APP_CHECKOUT) === 'true');

  const dress = () => document.documentElement.classList.toggle('in-app', isInApp());

  // The app may raise its flag after the page has loaded.
  let flag = window.isMobileApp;
  Reflect.defineProperty(window, 'isMobileApp', {
    configurable: true,
    get: () => flag,
    set: (value) => {
      flag = value;
      dress();
    },
  });
  dress();
  addEventListener('load', dress);

  const post = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    // The browser delivers it only to the origin that the parent really has.
    else if (window.parent !== window) for (const origin of new Set(origins)) window.parent.postMessage(text, origin);
  };

  /** For checkout pages. Later steps remember that the app opened the first. */
  const announce = (openedByApp) => {
    if (openedByApp) sessionStorage.setItem(APP_CHECKOUT, 'true');
    dress();
    addEventListener('load', () => post({ url: location.href }));
  };

  return { isInApp, post, announce };
})();

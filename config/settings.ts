/** The browser build is served by the shop itself, so there the shop is where the page came from. */
const ownOrigin = globalThis.location?.protocol.startsWith('http') && globalThis.document ? `${location.origin}/` : undefined;
const baseUrl = process.env.EXPO_PUBLIC_BASE_URL ?? ownOrigin ?? 'https://shop.example/';
/** The demonstration shop has stand-ins for the outside services. */
const standIn = (service: string) => new URL(`/__demo/outside/${service}/`, baseUrl).href;

/**
 * What differs from one build to the next. Each value is written into the app's bundle, where everybody can read it:
 * never a secret. The bundler only finds a setting that is spelt out in full.
 */
export const settings = {
  BASE_URL: baseUrl,
  SHOP_URL: process.env.EXPO_PUBLIC_SHOP_URL ?? '',
  BASE_URL_AR: process.env.EXPO_PUBLIC_BASE_URL_AR ?? standIn('ar'),
  WHATSAPP_URL: process.env.EXPO_PUBLIC_WHATSAPP_URL ?? 'https://wa.me/908500000000',
  GOOGLE_MAP_URL: process.env.EXPO_PUBLIC_GOOGLE_MAP_URL ?? 'https://www.google.com/maps/search/?api=1&query=',
  /** The tiles of the browser's map, with {z}, {x} and {y}. By default the demonstration shop's stand-in. */
  MAP_TILE_URL: process.env.EXPO_PUBLIC_MAP_TILE_URL ?? '/static/map-tile.svg',
  /** The retailer's entry in the public company registry. A path is a page of the shop. */
  COMPANY_REGISTRY_URL: process.env.EXPO_PUBLIC_COMPANY_REGISTRY_URL ?? 'bilgi-toplumu-hizmetleri/',

  ZUVENTA_CLIENT_ID: process.env.EXPO_PUBLIC_ZUVENTA_CLIENT_ID ?? '8d1b5e37-0c9f-4f26-a3e8-61c7b2940d5a',
  ZUVENTA_OAUTH_URL: process.env.EXPO_PUBLIC_ZUVENTA_OAUTH_URL ?? standIn('zuventa'),
  ZUVENTA_SANDBOX_OAUTH_URL: process.env.EXPO_PUBLIC_ZUVENTA_SANDBOX_OAUTH_URL ?? standIn('zuventa'),

  /** For calls and messages from the FAQ: digits only, the country code first. */
  CUSTOMER_SERVICE_NUMBER: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_NUMBER ?? '908500000000',
  CUSTOMER_SERVICE_PHONE: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE ?? '0850 000 00 00',
  CUSTOMER_SERVICE_PHONE_LINK: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE_LINK ?? 'tel:08500000000',
  CUSTOMER_SERVICE_EMAIL: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_EMAIL ?? 'musteri@example.com',
  HEADQUARTER_ADDRESS:
    process.env.EXPO_PUBLIC_HEADQUARTER_ADDRESS ?? 'Belisa Nilo A.Ş., Örnek Mahallesi, Deneme Caddesi No: 1, İstanbul',
  HEADQUARTER_PHONE: process.env.EXPO_PUBLIC_HEADQUARTER_PHONE ?? '0850 000 00 00',
  HEADQUARTER_PHONE_LINK: process.env.EXPO_PUBLIC_HEADQUARTER_PHONE_LINK ?? 'tel:08500000000',

  /** Addresses whose errors aren't sent as crash reports, parted by commas. Sub-domains count too. */
  SENTRY_DENY_URLS: process.env.EXPO_PUBLIC_SENTRY_DENY_URLS ?? 'google-analytics.com/collect',
  /** A failed connection to a host in this content-delivery domain isn't reported. */
  SENTRY_CDN_DOMAIN: process.env.EXPO_PUBLIC_SENTRY_CDN_DOMAIN ?? '',
};

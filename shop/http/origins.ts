/** Who may call the shop from another origin, and show its pages in a frame. */
export const originHeaders = (origin: string | undefined, allowedOrigins: string[]) => ({
  vary: 'Origin',
  'content-security-policy': ["frame-ancestors 'self'", ...allowedOrigins].join(' '),
  ...(origin !== undefined &&
    allowedOrigins.includes(origin) && {
      'access-control-allow-origin': origin,
      'access-control-allow-credentials': 'true',
      'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE, OPTIONS',
      'access-control-allow-headers':
        'accept-language, cache-control, content-type, x-app-device, x-app-type, x-csrftoken, x-currency, x-project-name, x-requested-with',
      'access-control-expose-headers': 'cloudfront-viewer-country, date',
    }),
});

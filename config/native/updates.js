const { env } = process;

/** A downloaded bundle runs with all the rights of the app. Without a certificate to check it against, none is requested. */
const updates =
  env.UPDATES_URL && env.UPDATES_CERTIFICATE
    ? {
        enabled: true,
        url: env.UPDATES_URL,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: env.UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: env.UPDATES_KEY_ID ?? 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

/** Set when an update is published. A mandatory one asks for a restart, and with "forceUpdate" it can't be declined. */
const publishedUpdate = {
  mandatory: env.EXPO_PUBLIC_UPDATE_MANDATORY === 'true',
  description: env.EXPO_PUBLIC_UPDATE_DESCRIPTION,
};

module.exports = { publishedUpdate, updates };

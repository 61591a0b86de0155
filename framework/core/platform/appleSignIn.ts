import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

export interface AppleCredential {
  authorizationCode: string | null;
  identityToken: string | null;
  /** Name and address come only with the first sign-in, and only as far as the shopper shares them. */
  email: string | null;
  fullName: { givenName: string | null; familyName: string | null; middleName: string | null } | null;
}

/** The phone's own prompt. It rejects when the shopper cancels, and where there is no such prompt. */
export const askAppleCredential = (): Promise<AppleCredential | undefined> =>
  signInAsync({ requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL] });

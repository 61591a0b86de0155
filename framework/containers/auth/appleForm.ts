import { isOnlyContainsSpace, removeEmoji } from '@/framework/core/formatting';
import type { AppleCredential } from '@/framework/core/platform/appleSignIn';

/** The shopper may type anything into the prompt, and the shop takes no pictures for a name. */
const cleanName = (name?: string | null) => {
  const letters = removeEmoji(name ?? '');
  return isOnlyContainsSpace(letters) ? null : letters;
};

export const appleForm = ({ authorizationCode, identityToken, email, fullName }: AppleCredential) => {
  const name = {
    firstName: cleanName(fullName?.givenName),
    lastName: cleanName(fullName?.familyName),
    middleName: cleanName(fullName?.middleName),
  };
  const user = JSON.stringify({ name, email });
  return new URLSearchParams({ code: authorizationCode ?? '', id_token: identityToken ?? '', user }).toString();
};

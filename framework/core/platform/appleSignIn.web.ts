type Port = typeof import('./appleSignIn');

/** A browser has no such prompt. */
export const askAppleCredential: Port['askAppleCredential'] = async () => undefined;

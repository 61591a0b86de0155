import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export interface PasswordHash {
  salt: Buffer;
  hash: Buffer;
}

/** A low cost: the hashes never leave this process, and every test signs in. */
const hashOf = (password: string, salt: Buffer) => scryptSync(password, salt, 32, { N: 512 });

export const hashPassword = (password: string): PasswordHash => {
  const salt = randomBytes(16);
  return { salt, hash: hashOf(password, salt) };
};

export const isPassword = (password: string, kept: PasswordHash | null) =>
  kept !== null && timingSafeEqual(hashOf(password, kept.salt), kept.hash);

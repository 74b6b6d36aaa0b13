import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const deriveKey = promisify<string, string, number, Buffer>(scrypt);

/** The form in which a password is stored: its salt and its scrypt key. */
export async function hashPassword(
  password: string,
  salt = randomBytes(16).toString('hex'),
): Promise<string> {
  return `${salt}:${(await deriveKey(password, salt, 32)).toString('hex')}`;
}

export async function matchesHash(password: string, hash: string): Promise<boolean> {
  const [salt] = hash.split(':');
  return sameSecret(await hashPassword(password, salt), hash);
}

/** Compares in a time that tells nothing about where the two differ. */
export function sameSecret(given: string, expected: string): boolean {
  return timingSafeEqual(digestOf(given), digestOf(expected));
}

export function digestOf(secret: string): Buffer {
  return createHash('sha256').update(secret).digest();
}

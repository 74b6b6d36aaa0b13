import { createHash } from 'node:crypto';

/** What a client that knows the connection constant answers to a salt. */
export function checkCodeOf(connectKey: string, salt: string): string {
  return createHash('md5').update(`${connectKey}${salt}`).digest('hex');
}

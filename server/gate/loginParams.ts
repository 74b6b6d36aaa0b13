import { ResultCode } from '@/net/ResultCode';
import { refuse } from '../kit/refuse';
import { digestOf } from './passwords';

const DEEPEST_DATA = 16;

/** What the gate reads of a client's login parameters; whatever is missing or no text reads as empty. */
export interface LoginParams {
  /** The account, without the blanks that a phone's keyboard puts around a word. */
  openid: string;
  password: string;
  /** The session token. */
  pordaToken: string;
  /** Whether they come of a platform's login rather than of the account form. */
  isOfPlatform: boolean;
}

/** Takes them as the gate receives them, an object, or as the socket does, JSON text. */
export function readLoginParams(pfData: unknown): LoginParams {
  const given =
    typeof pfData === 'string' ? parseObject(pfData) : (pfData as Record<string, unknown> | undefined);
  const isOfPlatform = !given?.openid && Boolean(given?.data);
  return {
    isOfPlatform,
    openid: isOfPlatform ? platformAccount(given?.data) : textOf(given?.openid).trim(),
    password: textOf(given?.password),
    pordaToken: textOf(given?.pordaToken),
  };
}

/** Longer than the account form allows, so that no password ever opens it. */
function platformAccount(loginData: unknown): string {
  if (isNestedBeyond(loginData, DEEPEST_DATA)) refuse(ResultCode.BadRequest);
  return `platform:${digestOf(JSON.stringify(loginData)).toString('hex')}`;
}

function isNestedBeyond(value: unknown, depth: number): boolean {
  if (!value || typeof value !== 'object') return false;
  return depth === 0 || Object.values(value).some(part => isNestedBeyond(part, depth - 1));
}

/** The object in a JSON text; none when the text is anything else. */
export function parseObject(text: string): Record<string, unknown> | undefined {
  try {
    const value = JSON.parse(text);
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}

export function textOf(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

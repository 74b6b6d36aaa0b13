import { ResultCode } from '@/net/ResultCode';
import { refuse } from './refuse';
import type { Turn } from './Turn';

/** Six Chinese characters or twelve letters. */
const WIDEST_NICK = 12;
const NICK_CHARACTERS = /^[\p{Script=Han}A-Za-z0-9·]+$/u;
/** Nobody may pass for the staff. */
const RESERVED_WORDS = /系[统統]|官方|客服|管理[员員]|admin|(?<![a-z])gm/i;

/** Refuses a name that a role on this server can't take. */
export function checkNick(turn: Turn, sid: string, nick: string): void {
  checkWording(nick);
  if (turn.roleNamed(sid, nick)) refuse(ResultCode.NameTaken);
}

/** Refuses what nobody and nothing may be called. */
export function checkWording(nick: string): void {
  const read = asRead(nick);
  if (nick.trim() === '' || widthOf(nick) > WIDEST_NICK) refuse(ResultCode.NameNotAllowed);
  if (!NICK_CHARACTERS.test(nick)) refuse(ResultCode.NameCharacters);
  if (read === '') refuse(ResultCode.NameNotAllowed);
  if (RESERVED_WORDS.test(read)) refuse(ResultCode.NameSensitive);
}

/** As people read it: signs that only look like another are that one, and what is no letter, character or digit is nothing. */
function asRead(nick: string): string {
  return nick.normalize('NFKC').replace(/[^\p{L}\p{N}]/gu, '');
}

function widthOf(text: string): number {
  return text.length + text.replace(/\p{ASCII}/gu, '').length;
}

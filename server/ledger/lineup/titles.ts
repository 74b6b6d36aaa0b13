import { msgTitle } from '@/generated/messages';
import { HOUR } from '../../kit/calendar';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { recompute } from '../power';
import { dropLook, ownLook, wardrobe } from './looks';

/** When each timed title ends. */
const ends = roleState('titleEnds', (): Record<number, number> => ({}));

/** Gives a title, for the time that its row names; who wins a timed one again has it anew. Robots keep their own. */
export function giveTitle(role: Role, titleId: number): void {
  if (role.robot) return;
  const { time } = role.tables.userContainer.getTitleDefine(titleId)!.cfgData;
  ownLook(role, 'title', titleId);
  if (time) ends(role)[titleId] = role.now + time * HOUR;
  titlesChanged(role);
}

export function takeEndedTitles(role: Role): void {
  for (const id of Object.keys(ends(role)).map(Number)) {
    if (!hasEnded(role, id)) continue;
    delete ends(role)[id];
    dropLook(role, 'title', id);
    titlesChanged(role);
  }
}

/** Also right for a player who has been away since his title ended. */
export function wornTitle(role: Role): number | undefined {
  const { shown } = wardrobe(role, 'title');
  return shown && !hasEnded(role, shown) ? shown : undefined;
}

export function titleRecord(role: Role) {
  const titleDict = Object.fromEntries(wardrobe(role, 'title').owned.map(id => [id, ends(role)[id] ?? 0]));
  return { titleDict, titleShow: wornTitle(role) };
}

export function titlesChanged(role: Role): void {
  role.atEnd(announce);
  recompute(role);
}

function announce(role: Role): void {
  role.push(msgTitle.SCTitleChangeNotify, titleRecord(role));
}

function hasEnded(role: Role, titleId: number): boolean {
  return role.now >= (ends(role)[titleId] ?? Number.POSITIVE_INFINITY);
}

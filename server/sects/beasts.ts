/*
 * Unlocks, feeds and posts the beasts of a sect. A beast stores only its id, its level and the
 * experience gathered within that level; prices and thresholds come from the tables. A gained
 * level and a choice of guard both end in recomputing the power of the members who are people.
 */
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { refuse } from '../kit/refuse';
import type { Turn } from '../kit/Turn';
import { recompute } from '../ledger/power';
import { addWealth, membersOf } from '../ledger/sect/sects';
import type { Beast, Sect } from './register';

export function levelRowOf({ world }: Turn, { id, level }: Beast) {
  return world.tables.sectContainer.getSectBeastUpgradeDefine(`${id}-${level}`)!.cfgData;
}

export function guardOf(sect: Sect | undefined): Beast | undefined {
  return sect?.beasts.find(({ id }) => id === sect.guardId);
}

export function activateBeast(turn: Turn, sect: Sect, id: number): Beast {
  const row = turn.world.tables.sectContainer.getSectBeastDefine(id) ?? refuse(ResultCode.NotFound);
  // Checked before the wealth is taken, so asking for a beast twice costs nothing.
  if (sect.beasts.some(beast => beast.id === id)) refuse(ResultCode.AtTheLimit);
  addWealth(turn, sect, -row.cfgData.unlock);
  const beast = { id, level: 1, exp: 0 };
  sect.beasts.push(beast);
  return beast;
}

/** What is beyond the top level is lost. */
export function feedBeast(turn: Turn, sect: Sect, beast: Beast, exp: number): void {
  const { level } = beast;
  const needed = () => levelRowOf(turn, beast).exp;
  // `needed` is read anew for each level, and what is left over carries on. If levels 1 and 2 need
  // 100 and 150, feeding 260 to a fresh beast leaves it at level 3 with 10. A need of 0 marks the
  // top level and ends the loop.
  for (beast.exp += exp; needed() > 0 && beast.exp >= needed(); beast.level++) beast.exp -= needed();
  if (needed() === 0) beast.exp = 0;
  if (beast.level > level) strengthChanged(turn, sect);
}

export function putOnGuard(turn: Turn, sect: Sect, { id }: Beast): void {
  sect.guardId = id;
  strengthChanged(turn, sect);
}

function strengthChanged(turn: Turn, sect: Sect): void {
  for (const member of membersOf(turn, sect).filter(({ robot }) => !robot)) {
    recompute(member);
    member.push(msgSect.SCSectbeastChange);
  }
}

import { GameConst } from '@/core/const/GameConst';
import { BOSS_BOXES, BOSS_BOXES_A_SERIES, LEVELS_A_BOSS_BOX } from '@/core/const/sect/sect';
import { msgSect } from '@/generated/messages';
import { pushCapped } from '../../kit/capped';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { sectMatesOf, sectOf } from './sects';

interface Box {
  boxUid: number;
  id: number;
  /** The giver's. */
  uid: string;
  endTime: number;
}

const treasuries = roleState('sectBoxes', () => ({
  sectUid: undefined as string | undefined,
  claimBoxes: [] as Box[],
  mineBoxes: [] as Box[],
  boxScore: 0,
  lastUid: 0,
}));

/** What waits for a player in his present sect, and what he has handed out. */
export function treasuryOf(role: Role) {
  const treasury = treasuries(role);
  const sectUid = sectOf(role)?.uid;
  const lasts = (box: Box) => box.endTime > role.now && sectUid === treasury.sectUid;
  const [claimBoxes, mineBoxes] = [treasury.claimBoxes.filter(lasts), treasury.mineBoxes.filter(lasts)];
  return Object.assign(treasury, { sectUid, claimBoxes, mineBoxes });
}

/** Hands a row of cfgCropsBox to every player of the giver's sect, and its score to the giver. Without a sect, nothing. */
export function giveSectBox(giver: Role, id: number, time = giver.now): void {
  const { score } = giver.tables.sectContainer.getSectBoxDefine(id)!.cfgData;
  const endTime = time + GameConst.crops_box_time * 1000;
  for (const member of sectMatesOf(giver).filter(({ robot }) => !robot)) {
    const treasury = treasuryOf(member);
    const box = { boxUid: ++treasury.lastUid, id, uid: giver.uid, endTime };
    pushCapped(treasury.claimBoxes, box, GameConst.crops_box_max);
    member.atEnd(pushChange);
    if (member !== giver) continue;
    pushCapped(treasury.mineBoxes, box, GameConst.crops_box_max);
    treasury.boxScore = Math.min(treasury.boxScore + score, GameConst.crops_box_gift_score_max);
  }
}

/** The box that a boss of this level leaves to its slayer's sect. */
export function giveBossBox(
  slayer: Role,
  series: keyof typeof BOSS_BOXES,
  bossLevel: number,
  time?: number,
): void {
  const { id, level } = BOSS_BOXES[series];
  const step = Math.floor((bossLevel - level) / LEVELS_A_BOSS_BOX);
  giveSectBox(slayer, id + Math.min(Math.max(step, 0), BOSS_BOXES_A_SERIES - 1), time);
}

function pushChange(role: Role): void {
  role.push(msgSect.SCSectboxChange);
}

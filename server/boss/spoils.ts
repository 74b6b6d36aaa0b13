/*
 * Settles the death of a boss. Earners get drops, people who are merely present get just the news,
 * and a killer on the field also gets the kill reward. A player who killed it may then bring a
 * first-kill note, a box for his sect and a line in the chat. The earners come from the raid's
 * state, so this has to run before the raid is forgotten.
 */
import { BOSS_SLAIN_LINE, BOSS_SPOILS_MAIL, BossSeriesType, BossType } from '@/core/const/contest/boss';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { noteFirstKill } from '../activities/firstKills';
import type { Role } from '../kit/Role';
import { pickByLots } from '../kit/random';
import { grant, rewardItems } from '../ledger/grant';
import { did } from '../ledger/progress';
import { giveBossBox } from '../ledger/sect/sectBoxes';
import { announce } from '../ledger/social/chat';
import { payOrMail } from '../ledger/social/mail';
import { couponFactor } from '../ledger/trade/cards';
import type { Raid } from './Raid';

const SERIES_BOXES: Partial<Record<number, 'lingxiao' | 'shenjing'>> = {
  [BossSeriesType.LinXiaoBoss]: 'lingxiao',
  [BossSeriesType.ShenJingBoss]: 'shenjing',
};

const DEEDS = {
  [BossType.WorldBoss]: TaskType.WorldBossKill,
  [BossType.MingYuBoss]: TaskType.MingyuBossKill,
  [BossType.ShenYuBoss]: TaskType.ShenyuBossKill,
};

/** Pays for a fallen boss and tells those on its field. Whoever has left gets his share by mail. */
export function shareSpoils(raid: Raid, killer: Role, present: readonly Role[]): void {
  const { row, paysAll, state, wires } = raid;
  const earners = paysAll ? state.joined : state.joined.filter(uid => uid === killer.uid);
  // The set keeps somebody who both earned a share and is present from being paid twice.
  for (const uid of new Set([...earners, ...present.map(role => role.uid)])) {
    const role = killer.turn.role(uid)!;
    const isPresent = present.includes(role);
    const drops = earners.includes(uid) ? dropsFor(role, raid) : [];
    // Onlookers have no drops, so the kill doesn't count towards their tasks.
    if (drops.length > 0) did(role, DEEDS[raid.kind]);
    const killAwards = isPresent && role === killer ? grant(role, rewardItems(role, row.killreward)) : [];
    const letter = { id: BOSS_SPOILS_MAIL, params: [row.plainName, killer.nick], awards: drops };
    const awards = payOrMail(role, letter, isPresent);
    if (isPresent) role.push(wires.dead, { bossId: state.bossId, killerUid: killer.uid, awards, killAwards });
  }
  // A robot's kill ends here: no first kill, no box, no announcement.
  if (killer.robot) return;
  if (raid.kind === BossType.MingYuBoss) noteFirstKill(killer, state.bossId);
  // A world boss gets 'mingyu' here too, but paysAll keeps that box from being given. A shenyu
  // boss of a series without an entry in SERIES_BOXES gives none.
  const box = raid.kind === BossType.ShenYuBoss ? SERIES_BOXES[row.type] : 'mingyu';
  if (!paysAll && box) giveBossBox(killer, box, row.level);

  announce(killer, { id: BOSS_SLAIN_LINE, params: [killer.nick, row.plainName], about: killer });
}

function dropsFor(role: Role, { row }: Raid): ItemRef[] {
  const { reward, probreward, coupons } = row.cfgData;
  const times = couponFactor(role);
  return [
    ...(reward ? rewardItems(role, reward) : []),
    luckyDrop(role, probreward),
    ...(coupons ? [{ t: MaterialType.Award, id: coupons, n: times }] : []),
  ];
}

/** One thing of a package; each quality is half as likely as the one below. */
function luckyDrop(role: Role, rewardId: number): ItemRef {
  const qualityOf = ({ t, id }: ItemRef) =>
    role.tables.materialContainer.getItemOfAnyKind(t, id)!.cfgData.qual;
  // The weight belongs to each thing, not to its quality as a whole: quality 1 weighs 0.5 and
  // quality 3 weighs 0.125, so one thing of the first is four times as likely as one of the other.
  return pickByLots(rewardItems(role, rewardId), item => 0.5 ** qualityOf(item));
}

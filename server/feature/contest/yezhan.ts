/*
 * Matches a player with opponents of fitting power and lets him fight one of them for a reward.
 * The targets are kept per player: the match request fills them when empty, the battle request
 * accepts only a uid from among them and then draws a new set, won or lost. Difficulty is fixed at
 * the draw and decides the reward later.
 */
import { FIELD_FUNCTION } from '@/core/const/contest/yezhan';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { msgYezhan } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { grantReward } from '../../ledger/grant';
import { powerOfRole } from '../../ledger/power';
import { did } from '../../ledger/progress';
import { spendTimes } from '../../ledger/times';
import { couponFactor } from '../../ledger/trade/cards';

/**
 * The difficulty is the id of a grade row, by which reap finds the reward again.
 */
interface Target {
  uid: string;
  difficulty: number;
}

/** A target is one of so many whose power suits its difficulty best. */
const CANDIDATES = 3;

const match = roleState('yezhan', () => ({ targets: [] as Target[] }));

/** Field battles against robots and other players, who lose nothing by them. Only a fight brings new targets. */
export default feature({
  requests: [
    answer(msgYezhan.CSYezhanMatch, role => {
      requireFunction(role, FIELD_FUNCTION);
      // Targets already drawn are shown again, so repeated asking cannot reroll them.
      return match(role).targets.length > 0 ? match(role) : matchAnew(role);
    }),

    answer(msgYezhan.CSYezhenBattle, (role, { uid }) => {
      // Found before an attempt is spent, so a stale or invented uid costs nothing.
      const target = match(role).targets.find(other => other.uid === uid) ?? refuse(ResultCode.NotFound);
      spendTimes(role, TimesId.Yezhan);
      const { battle, isWon } = fight(role.tables, fightersOf(role), fightersOf(role.turn.role(uid)!));
      // The fields are evaluated in order: the reward is paid for the old target before matchAnew
      // replaces the list.
      return { battle, awards: isWon ? reap(role, target) : [], ...matchAnew(role) };
    }),
  ],
});

function reap(role: Role, { difficulty }: Target) {
  const { reward, coupons } = role.tables.copyContainer.getYeZhanDefine(difficulty)!.cfgData;
  did(role, TaskType.FieldWin);
  return [...grantReward(role, reward), ...grantReward(role, coupons, couponFactor(role))];
}

/** Whoever is drawn, the stronger gets the higher difficulty. */
function matchAnew(role: Role) {
  const { turn, sid } = role;
  const grades = role.tables.copyContainer.getYeZhanDefines().map(grade => grade.cfgData);
  const others = [
    ...turn.robots(sid).map(robot => ({ uid: robot.uid, power: robot.card.power! })),
    ...turn
      .players(sid)
      .flatMap(player => (player === role ? [] : { uid: player.uid, power: powerOfRole(player) })),
  ];
  const drawn = grades.map(({ might }) => {
    const wanted = might * powerOfRole(role);
    // With power 1000 and might 0.9 the wanted power is 900. The opponents are sorted by distance
    // from it, one of the nearest three is picked, and splice takes him out so that no later grade
    // draws him again. There must be at least as many opponents as grades.
    others.sort((a, b) => Math.abs(a.power - wanted) - Math.abs(b.power - wanted));
    return others.splice(others.indexOf(pick(others.slice(0, CANDIDATES))), 1)[0];
  });
  // Relies on the grades being listed from easy to hard: powers 950, 700 and 1200 become 700, 950,
  // 1200 and take the first, second and third grade.
  match(role).targets = drawn
    .sort((a, b) => a.power - b.power)
    .map(({ uid }, index) => ({ uid, difficulty: grades[index].id }));
  return match(role);
}

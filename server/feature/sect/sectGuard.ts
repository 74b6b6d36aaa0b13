/*
 * Runs the daily event in which sect members beat invading monsters for score, devotion and boxes,
 * and may duel members of other sects. A standing kept by the activity for each role holds score,
 * kills, claimed boxes and the time of rising; players and robots use the same shape. Requests
 * first fetch that standing, which also refuses when the event is closed, then fight and write the
 * outcome back into it. Robots join in through the field's onBlow, where they either turn on a
 * player or slay the monster before them.
 */
import type { CropsGuareBoxDefine } from '@/config/rows/sect';
import { ActType } from '@/core/const/activity/activity';
import { BossRefusal } from '@/core/const/contest/boss';
import { GameConst } from '@/core/const/GameConst';
import { Quality } from '@/core/const/items';
import { GUARD, SectRefusal } from '@/core/const/sect/sect';
import { msgSectguard } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { prizes } from '../../activities/prizes';
import type { Battle } from '../../battle/Fighter';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { isDown, relive, requireAlive, rivalsFor, strikeDown } from '../../field/contenders';
import { EventField, type Place } from '../../field/EventField';
import { dayOf } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { rewardItems } from '../../ledger/grant';
import { powerOfRole } from '../../ledger/power';
import { addDevote, grantForSect, requireSect, sectOf } from '../../ledger/sect/sects';
import { foesOn, invadersOn, slay } from '../../sects/horde';

/** A pack's power as a share of its attacker's, by grade: young and old guard the same gate. */
const MIGHT: Record<number, number> = { 2: 0.25, 3: 0.4, 4: 0.55, 5: 0.75 };
const PACK = 3;
const ROBOTS = { count: 6, power: 90_000 };
/** How often a robot turns on a player of another sect, and how often it beats its monster. */
const [SPITE, LUCK] = [0.02, 0.5];

const guard = new ActivityKind(ActType.ActType6, {
  start: () => ({
    score: 0,
    devote: 0,
    killDict: {} as Record<number, number>,
    boxIds: [] as number[],
    reliveTime: undefined as number | undefined,
  }),
  // The boxes here are judged by the same hasEarned and the same boxIds as the claim request, so a
  // box taken by hand isn't paid again at the end.
  prizes: (own, role) => [
    prizes(role.tables.sectContainer.getSectGuardBoxDefines(), own.boxIds, box => hasEarned(own, box)),
  ],
});

const field = new EventField({
  isMap: mapId => mapId === GUARD.map,
  foes: foesOn,
  // Robots are fielded only while there are invaders left. The last argument changes with the day.
  robots: place =>
    invadersOn(place).length > 0
      ? rivalsFor(place, ROBOTS.power, ROBOTS.count, `guard ${dayOf(place.turn.now)}`)
      : [],
  onBlow: robotActs,
});

/** The daily guard of the sects: monsters for score and contribution, and duels between sects. */
export default feature({
  activities: [guard],

  requests: [
    answer(msgSectguard.CSSectguardEnter, role => memberStanding(role)),

    answer(msgSectguard.CSSectguardBattle, (role, { npcUid }) => {
      const own = fighterStanding(role);
      const key = field.foeKey(role, npcUid);
      // The monster may have been slain by someone else since the client saw it; then the fight is
      // refused before it costs anything.
      const { cid, grade } =
        invadersOn(role).find(invader => invader.key === key) ?? refuse(BossRefusal.RivalIsGone);
      const pack = { monsters: Array<number>(PACK).fill(cid), power: MIGHT[grade] * powerOfRole(role) };
      const { battle, isWon } = fight(role.tables, fightersOf(role), monstersOf(role.tables, pack));
      field.showBlow(role, key);
      if (isWon) {
        const { score, contribu } = role.tables.sectContainer.getSectGuardDefine(grade)!.cfgData;
        // Trimmed to what is left under the daily cap: with 5 left, a monster worth 20 gives 5. At
        // the cap it gives 0, while score and kills go on counting.
        const devote = Math.min(contribu, GameConst.crops_guare_contribu_max - own.devote);
        own.score += score;
        own.devote += devote;
        own.killDict[cid] = (own.killDict[cid] ?? 0) + 1;
        addDevote(role, devote);
        // Slain first and synced afterwards, so that the field is brought in line with the horde
        // as it is now.
        slay(role, key);
        field.sync(role.turn);
      } else {
        defeat(role, battle);
      }
      return { ...own, battle };
    }),

    answer(msgSectguard.CSSectguardPK, (role, { tarUid }) => {
      // Called for its refusals alone: someone who is down or whose score is full may not start a
      // duel.
      fighterStanding(role);
      const rival = field.opponent(role, tarUid);
      if (sectOf(rival) === sectOf(role)) refuse(SectRefusal.SameSect);
      if (isDown(standingOf(rival), role.now)) refuse(BossRefusal.RivalIsDown);
      return { battle: duel(role, rival) };
    }),

    answer(msgSectguard.CSSectguardRelive, role => {
      relive(role, memberStanding(role), [GameConst.crops_guare_revive_cost]);
      role.push(msgSectguard.SCSectguardRelive, { reliveTime: 0 });
    }),

    answer(msgSectguard.CSSectguardCliam, (role, { boxId }) => {
      const own = memberStanding(role);
      const box = role.tables.sectContainer.getSectGuardBoxDefine(boxId) ?? refuse(ResultCode.NotFound);
      if (!hasEarned(own, box.cfgData)) refuse(ResultCode.ConditionNotMet);
      if (own.boxIds.includes(boxId)) refuse(ResultCode.AlreadyClaimed);
      own.boxIds.push(boxId);
      return { ...own, awards: grantForSect(role, rewardItems(role, box.cfgData.reward)) };
    }),
  ],
});

/** Of a player or a robot; refuses while the event is closed. */
function standingOf(role: Role) {
  return guard.stateOf(role, GUARD.activity);
}

function memberStanding(role: Role) {
  requireSect(role);
  return standingOf(role);
}

/** Of a member who lives, and can still score. */
function fighterStanding(role: Role) {
  const own = memberStanding(role);
  requireAlive(own, role.now);
  // The last box's score counts as full, which relies on the boxes rising by score.
  const fullScore = role.tables.sectContainer.getSectGuardBoxDefines().at(-1)!.cfgData.score;
  return own.score < fullScore ? own : refuse(ResultCode.AtTheLimit);
}

function hasEarned(
  { score, killDict }: { score: number; killDict: Record<number, number> },
  box: CropsGuareBoxDefine['cfgData'],
): boolean {
  // A box may also ask for kills by monster id. If it wants 3 of one kind and 2 are noted, it
  // stays shut whatever the score; without such a list the score decides.
  const kills = Object.entries(box.monster ?? {});
  return score >= box.score && kills.every(([id, least]) => (killDict[Number(id)] ?? 0) >= least);
}

function defeat(loser: Role, shown?: Battle): void {
  const own = standingOf(loser);
  // strikeDown has to run first, as the message below sends the reliveTime it leaves in the
  // standing.
  strikeDown(own, { now: loser.now, seconds: GameConst.crops_guare_revive_cd, shown });
  loser.push(msgSectguard.SCSectguardRelive, { reliveTime: own.reliveTime });
}

function duel(attacker: Role, defender: Role): Battle {
  // The loser is put down, whichever side that is. The battle is handed on only for a beaten
  // attacker. No score changes hands.
  const { battle, isWon } = field.duel(attacker, defender);
  if (isWon) defeat(defender);
  else defeat(attacker, battle);
  return battle;
}

/** Robots leave the finest monsters to people. */
function robotActs(place: Place, robot: Role, key: number): void {
  const invader = invadersOn(place).find(other => other.key === key);
  // Robots can lose duels too, and one that is down does nothing until it rises.
  if (!invader || isDown(standingOf(robot), robot.now)) return;
  // Bystanders without a score are left alone, and so are the fallen, who would otherwise be
  // struck again before they could rise.
  const isFairGame = (person: Role) =>
    sectOf(person) !== sectOf(robot) &&
    standingOf(person).score > 0 &&
    !isDown(standingOf(person), robot.now);
  const victim = pick(field.people(place).filter(isFairGame));
  // With a victim at hand, 2 in 100 blows become a duel and about 49 slay a monster below Orange;
  // without one, 50 do. An Orange monster is left standing.
  if (victim && Math.random() < SPITE) duel(robot, victim);
  else if (invader.grade < Quality.Orange && Math.random() < LUCK) slay(place, key);
}

/** The nine floors of one server: who climbs them, and which guards stand. */
import { ActType } from '@/core/const/activity/activity';
import { DNTG_MAIL, DNTGNpc } from '@/core/const/contest/dntg';
import { GameConst } from '@/core/const/GameConst';
import { TitleId } from '@/core/const/lineup/attire';
import { msgTiangong } from '@/generated/messages';
import { type Contender, isDown } from '../field/contenders';
import { Contest, payRank } from '../field/contest';
import type { Foe } from '../field/EventField';
import { LAIR, POSTS } from '../field/posts';
import type { Role } from '../kit/Role';
import type { Server } from '../kit/state';
import { grantReward } from '../ledger/grant';
import { giveTitle } from '../ledger/lineup/titles';
import { scenes } from '../scene/Scenes';

/** `hurt` is the score of the whole event. */
export interface Climber extends Omit<Contender, 'inspire'> {
  floor: number;
  /**
   * Raised by addScore alone, so that a floor climbed a second time doesn't pay its reward again.
   */
  highest: number;
  /** Of this floor. */
  score: number;
  beKilledNum: number;
  /** The floor is a new highest, and hasn't been entered yet. */
  isFirstEnter?: boolean;
  /**
   * Needed for the title at the end, which goes to the best placed climber who has this mark.
   */
  hasSlainBoss?: boolean;
}

interface Wave {
  number: number;
  /** The keys of its guards that are beaten. */
  fallen: number[];
  /** Of the next wave, once all have fallen. */
  refreshTime?: number;
}

interface Palace {
  contenders: Record<string, Climber>;
  rivals: string[];
  /** By floor. */
  waves: Record<number, Wave>;
}

const RIVALS_A_FLOOR = 2;
const FLOORS = 9;
const PLACES_TOLD = 10;
/**
 * One key for each post and one for the boss, so keys of different waves never meet. With 5 posts
 * a wave would have 6 keys, and wave 2 would own 12 to 17.
 */
const KEYS_A_WAVE = POSTS.length + 1;

export const dntg: Contest<Palace> = new Contest<Palace>('dntg', {
  type: ActType.ActType4,
  rivals: FLOORS * RIVALS_A_FLOOR,
  start: () => ({ contenders: {}, rivals: [], waves: {} }),
  onClose: settle,
});

export function floorRow({ turn }: Server, floor: number) {
  return turn.world.tables.activityContainer.getTiangongDefine(floor)!.cfgData;
}

export function climberOf(role: Role): Climber {
  const { contenders } = dntg.state(role);
  // The entry is made at the first request, so even reading a record through recordOf puts
  // somebody among the contenders.
  contenders[role.uid] ??= { floor: 1, highest: 1, score: 0, hurt: 0, beKilledNum: 0 };
  return contenders[role.uid];
}

/** The weaker a robot, the lower the floor on which it stays: so every floor has company. */
export function ceilingOf(role: Role): number {
  // Two robots share each ceiling: places 0 and 1 in the list stay on floor 1, places 16 and 17
  // may reach floor 9. A robot that isn't in the list gets 0 and so doesn't rise at all.
  return role.robot ? 1 + Math.floor(dntg.state(role).rivals.indexOf(role.uid) / RIVALS_A_FLOOR) : FLOORS;
}

export function recordOf(role: Role) {
  const climber = climberOf(role);
  const { floor, score, hurt, beKilledNum, reliveTime, killerName } = climber;
  // False while he is up, and spreading false adds no fields.
  const death = isDown(climber, role.now) && { reliveTime, killerName };
  return { tiangongId: floor, score, allScore: hurt, beKilledNum, ...death };
}

export function waveOn(server: Server, floor: number): Wave {
  const { waves } = dntg.state(server);
  // Callers get the stored wave itself, so what they change in it lasts.
  waves[floor] ??= { number: 1, fallen: [] };
  return waves[floor];
}

export function guardsOn(server: Server, floor: number): Foe[] {
  const { number, fallen } = waveOn(server, floor);
  const { group, boss } = floorRow(server, floor);
  const guards = POSTS.map(pos => ({ npcCid: DNTGNpc.Guard, pos, fields: { heroCid: group![0] } }));
  // The boss joins the guards in every wave whose number is a multiple of the constant, if the
  // floor has one.
  const hasBoss = boss && number % GameConst.tiangong_boss_group_num === 0;
  // Keys are dealt before the fallen are taken out. The other way round, the remaining guards
  // would move up and take over the keys of beaten ones.
  return [...guards, ...(hasBoss ? [{ npcCid: DNTGNpc.Boss, pos: LAIR, fields: { heroCid: boss } }] : [])]
    .map((guard, index) => ({ ...guard, key: number * KEYS_A_WAVE + index }))
    .filter(({ key }) => !fallen.includes(key));
}

/** Enough of it leads one floor up. */
export function addScore(role: Role, score: number): void {
  const climber = climberOf(role);
  const { promotion } = floorRow(role, climber.floor);
  climber.hurt += score;
  climber.score += score;
  // A floor without promotion is the last. At the ceiling the score goes on growing without
  // effect.
  if (!promotion || climber.score < promotion || climber.floor >= ceilingOf(role)) return;
  // One call leads up one floor at most, and the surplus is lost: at 90 of 100, a gain of 30
  // starts the next floor at 0, while hurt keeps all 30.
  moveTo(climber, climber.floor + 1);
  // Back on a floor he had reached before, he gets neither the mark nor the reward.
  if (climber.floor <= climber.highest) return;
  climber.highest = climber.floor;
  climber.isFirstEnter = true;
  if (!role.robot) grantReward(role, floorRow(role, climber.floor).reward!);
}

export function moveTo(climber: Climber, floor: number): void {
  Object.assign(climber, { floor, score: 0 });
}

export function floorOfMap({ turn }: Pick<Server, 'turn'>, mapId: number | undefined): number | undefined {
  const floors = turn.world.tables.activityContainer.getTiangongDefines(true);
  return floors.find(({ cfgData }) => cfgData.map === mapId)?.cfgData.id;
}

/** The people on any of the floors. */
export function visitors({ turn, sid }: Server): Role[] {
  // The floor number serves as the test, which works because floors count from 1; a map outside
  // the palace gives undefined.
  return turn.onlinePlayers(sid).filter(role => floorOfMap(role, scenes(turn).of(role)?.map.cfgData.id));
}

function settle(server: Server): void {
  const { turn, sid } = server;
  const { contenders } = dntg.state(server);
  const standings = dntg.standings(server);
  const present = visitors(server);
  // Standings are in order of rank, so a third place takes the title if the first two haven't
  // slain a boss. Robots aren't left out here.
  const slayer = standings.find(({ uid }) => contenders[uid].hasSlainBoss);
  const titler = slayer && turn.role(slayer.uid)!;
  if (titler) giveTitle(titler, TitleId.DNTGFirst);
  for (const mine of standings) {
    const role = turn.role(mine.uid)!;
    // Robots take up ranks but are neither paid nor told.
    if (role.robot) continue;
    const bands = role.tables.activityContainer.getTiangongRankDefines();
    // The awards are paid while the message is being built; presence is passed on to payRank along
    // with the mail to use.
    role.push(msgTiangong.SCTiangongStat, {
      tiangongId: contenders[role.uid].highest,
      mine,
      ranks: standings.slice(0, PLACES_TOLD),
      awards: payRank(role, mine.rank, { bands, isPresent: present.includes(role), mailId: DNTG_MAIL }),
      titlerNick: titler?.nick,
    });
  }
  // Reaches online contenders wherever they are, even off the floors.
  for (const role of turn.onlinePlayers(sid))
    if (contenders[role.uid]) role.push(msgTiangong.SCTiangongChange, {});
}

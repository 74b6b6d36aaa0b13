/** A team's fight, and what it pays. */
import type { TeamDungeonDefine } from '@/config/rows/copy';
import { powerOf } from '@/config/rows/properties';
import { TEAM_SIZE } from '@/core/const/adventure/teamdungeon';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { msgTeamdungeon } from '@/generated/messages';
import type { Fighter } from '../battle/Fighter';
import { fight } from '../battle/fight';
import { fightersOf, monstersOf } from '../battle/fighters';
import { ZONE_OFFSET } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import type { Server } from '../kit/state';
import { grant, rewardItems } from '../ledger/grant';
import { spendTimes, timesLeft } from '../ledger/times';
import { clears, disband, membersOf, type Team, tellOf } from './lobby';

type Copy = TeamDungeonDefine['cfgData'];

/** That a later clear drops one of the copy's pieces. */
const CHANCE_OF_GEAR = 0.4;

/** Fights for all members, and ends the team. */
export function raid(server: Server, team: Team): void {
  const { tables } = server.turn.world;
  const copy = tables.teamdungeonContainer.getTeamDungeonMapById(team.dungeonId)!.cfgData;
  const members = membersOf(server, team);
  // There is one fight for the whole team: every player is shown the same `battle`, and only the
  // awards differ.
  const { battle, isWon } = fight(tables, lineUpOf(members), monstersOf(tables, { ...copy, hasBoss: true }));
  for (const player of members.filter(member => !member.robot)) {
    // Read before spending, or a player's last try would count as none. A lost fight costs a try
    // too; whoever has none left still fights and sees the battle, but gets nothing.
    const hasTry = timesLeft(player, TimesId.Teamdungeon) > 0;
    if (hasTry) spendTimes(player, TimesId.Teamdungeon);
    // Robots get no awards, but they count among the members for the full team's bonus.
    const awards = isWon && hasTry ? reap(player, copy, bonusOf(player.now, members.length)) : [];
    player.push(msgTeamdungeon.SCTeamdungeonBattlePush, { battle, awards });
  }
  // The team must be gone before the news goes out, so that the records sent no longer list it.
  // `tellOf` still finds the former members through the uids of the team object.
  disband(server, team);
  tellOf(server, team);
}

/** There are places for ten: the members themselves, and then the strongest whom they bring. */
function lineUpOf(members: Role[]): Fighter[] {
  const isLead = (fighter: Fighter) => Number(fighter.kind === 'lead');
  // Leads come first whatever their power: a lead against another gives 1 or -1, and only a tie of
  // 0 falls through to the power, highest first.
  return members
    .flatMap(member => fightersOf(member))
    .sort((a, b) => isLead(b) - isLead(a) || powerOf(b.prop) - powerOf(a.prop));
}

export function bonusOf(now: number, members: number): number {
  const hour = new Date(now - ZONE_OFFSET).getUTCHours();
  // `begin` counts and `end` doesn't: a period from 12 to 14 covers the hours 12 and 13. Where
  // periods overlap, the first one listed holds.
  const period = GameConst.teamdungeon_addition_time.find(({ begin, end }) => begin <= hour && hour < end);
  return 1 + (period?.rate ?? 0) + (members === TEAM_SIZE ? GameConst.teamdungeon_full_load_rate : 0);
}

/** The bonus multiplies materials, and the chance of a piece. */
function reap(role: Role, copy: Copy, bonus: number): ItemRef[] {
  const { passIds } = clears(role);
  // Settled before the id is added below, since the choice of reward and of gear both hang on it.
  const isFirst = !passIds.includes(copy.id);
  const items = rewardItems(role, isFirst ? copy.firstreward : copy.reward);
  const gear = items.filter(({ t }) => t !== MaterialType.Props && t !== MaterialType.Resource);
  // With a bonus of 1.5, 3 pieces of a material become 4.5 and are rounded to 5.
  const materials = items
    .filter(item => !gear.includes(item))
    .map(item => ({ ...item, n: Math.round(item.n * bonus) }));
  if (isFirst) passIds.push(copy.id);
  // A bonus of 1.5 lifts the chance from 0.4 to 0.6; from 2.5 on a piece is certain.
  const dropped = Math.random() < CHANCE_OF_GEAR * bonus ? [pick(gear)] : [];
  // The first clear gives all the gear of its reward, a later one a single piece at most. Gear
  // keeps its listed number, without the bonus.
  return grant(role, [...(isFirst ? gear : dropped), ...materials]);
}

/** Who is in which sect. Whatever changes one through here is told to its members at the end of the turn. */
import type { SectPowerDefine } from '@/config/rows/sect';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { SectRefusal } from '@/core/const/sect/sect';
import { SectJob } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState, type Server } from '../../kit/state';
import type { Turn } from '../../kit/Turn';
import { type Member, masterOf, register, type Sect } from '../../sects/register';
import { grant, resource } from '../grant';
import { looksChanged } from '../lineup/looks';
import { recompute } from '../power';
import { did, has } from '../progress';

export type { Sect };

type Right = Exclude<keyof SectPowerDefine['cfgData'], 'id' | 'name'>;

/** Wealth and contribution travel as int32. */
const HIGHEST_SUM = 2 ** 31 - 1;

/** When a role last founded a sect, and last left one. */
export const sectTimes = roleState('sectTimes', (): { createTime?: number; quitTime?: number } => ({}));

/** Those of players and robots, and the system's own. */
export function sectsOn(server: Server): readonly Sect[] {
  return register(server).sects;
}

/** The sect of a player or a robot. */
export function sectOf(role: Role): Sect | undefined {
  return sectsOn(role).find(sect => sect.members.some(({ uid }) => uid === role.uid));
}

export function memberOf(role: Role): Member | undefined {
  return sectOf(role)?.members.find(({ uid }) => uid === role.uid);
}

/** The role's sect; refuses one who has none, or whose job lacks the right. */
export function requireSect(role: Role, right?: Right): Sect {
  const sect = sectOf(role) ?? refuse(SectRefusal.NoSect);
  const rights = role.tables.sectContainer.getSectPowerDefine(memberOf(role)!.job)!.cfgData;
  return !right || rights[right] ? sect : refuse(ResultCode.NoRight);
}

/** Players and robots. */
export function membersOf(turn: Turn, sect: Sect): Role[] {
  return sect.members.map(({ uid }) => turn.role(uid)!);
}

/** The players who are logged in. */
export function onlineMembersOf(turn: Turn, sect: Sect): Role[] {
  return membersOf(turn, sect).filter(member => member.isOnline);
}

/** Everybody in the role's sect, itself too; nobody where it has none. */
export function sectMatesOf(role: Role): Role[] {
  const sect = sectOf(role);
  return sect ? membersOf(role.turn, sect) : [];
}

export function hasRoom(turn: Turn, sect: Sect): boolean {
  return sect.members.length < turn.world.tables.sectContainer.getSectDefine(sect.level)!.cfgData.max;
}

export function joinSect(role: Role, sect: Sect, job = SectJob.Slave): void {
  sect.members.push({ uid: role.uid, job, totalDevete: 0 });
  sectChanged(role.turn, sect, role);
  standingChanged(role);
}

/** `by` is the one whose request it is, and whom the reply tells. */
export function leaveSect(role: Role, by: Role): void {
  const sect = requireSect(role);
  sect.members = sect.members.filter(({ uid }) => uid !== role.uid);
  sectChanged(role.turn, sect, by);
  standingChanged(role);
  if (role.robot) return;
  sectTimes(role).quitTime = role.now;
  if (role !== by) role.push(msgSect.SCScetQuitPush, { quitTime: role.now });
}

export function setJob(role: Role, job: SectJob): void {
  memberOf(role)!.job = job;
  sectChanged(role.turn, requireSect(role));
  standingChanged(role);
}

export function addWealth(turn: Turn, sect: Sect, wealth: number): void {
  if (sect.wealth + wealth < 0) refuse(SectRefusal.NoWealth);
  sect.wealth = Math.min(sect.wealth + wealth, HIGHEST_SUM);
  sectChanged(turn, sect);
}

/** As `grant`, for what is earned in the sect's service: the contribution in it counts on the member list too. */
export function grantForSect(role: Role, items: readonly ItemRef[]): ItemRef[] {
  const awards = grant(role, items);
  creditDevote(role, awards.find(({ id }) => id === ResourceId.SectDevote)?.n ?? 0);
  return awards;
}

/** Pays contribution to a player; of a robot it is only written down. */
export function addDevote(role: Role, devote: number): void {
  if (role.robot) creditDevote(role, devote);
  else grantForSect(role, [resource(ResourceId.SectDevote, devote)]);
}

export function sectChanged(turn: Turn, sect: Sect, except?: Role): void {
  for (const member of onlineMembersOf(turn, sect)) if (member !== except) member.atEnd(pushSect);
}

/** A sect as the list shows it. */
export function plainRecordOf(turn: Turn, sect: Sect) {
  const { uid, name, level, flag, flagName, applyPower, isSystem, members } = sect;
  const leaderUid = masterOf(sect)?.uid;
  const leader = { leaderUid, leaderName: leaderUid && turn.role(leaderUid)!.nick };
  const names = { sectUid: uid, sectName: name, sectLevel: level };
  return { ...names, ...leader, flag, flagName, applyPower, isSystem, memberNum: members.length };
}

/** A sect as its members know it. */
export function sectRecordOf(turn: Turn, sect: Sect) {
  const { wealth, notice, members } = sect;
  return {
    ...plainRecordOf(turn, sect),
    wealth,
    notice,
    members: { members },
    memberPower: powerOfSect(turn, sect),
  };
}

function powerOfSect(turn: Turn, sect: Sect): number {
  return membersOf(turn, sect).reduce((sum, member) => sum + (member.card.power ?? 0), 0);
}

function pushSect(role: Role): void {
  const sect = sectOf(role);
  role.push(msgSect.SCScetChange, { sect: sect && sectRecordOf(role.turn, sect) });
}

function creditDevote(role: Role, devote: number): void {
  const member = memberOf(role);
  if (!member || devote === 0) return;
  member.totalDevete = Math.min(member.totalDevete + devote, HIGHEST_SUM);
  did(role, TaskType.SectDevote, devote);
  sectChanged(role.turn, requireSect(role));
}

function standingChanged(role: Role): void {
  if (role.robot) return;
  has(role, TaskType.InSect, sectOf(role) ? 1 : 0);
  looksChanged(role);
  recompute(role);
}

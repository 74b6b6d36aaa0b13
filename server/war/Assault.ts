/** A battle through waves of guards, as that for a city and that for the hall: who is left, and who has scored. */
import type { JZLXLingxiaoDefine } from '@/config/rows/jzlx';
import { WarNpc } from '@/core/const/sect/jzlx';
import type { Cell } from '@/core/map/MapPathUtil';
import { fight } from '../battle/fight';
import { fightersOf, monstersOf } from '../battle/fighters';
import { type Contenders, contenderOf, ranked } from '../field/contenders';
import type { Foe } from '../field/EventField';
import type { Role } from '../kit/Role';
import type { Server } from '../kit/state';
import { type Sect, sectOf } from '../ledger/sect/sects';

export type Stronghold = JZLXLingxiaoDefine['cfgData'];

export interface Assault {
  round: number;
  /** The keys of those who stand; none once it is won. */
  left: number[];
  contenders: Contenders;
  /** Before this time no robot fells anybody. */
  nextBlow: number;
}

/** Cells of the great clearing, which every field has. */
export const POSTS: Cell[] = [
  { x: 17, y: 17 },
  { x: 23, y: 17 },
  { x: 16, y: 20 },
  { x: 24, y: 20 },
  { x: 17, y: 23 },
  { x: 23, y: 23 },
];
export const THRONE: Cell = { x: 20, y: 18 };

const BOSS_KEY = 0;
const GUARD = { score: 100, might: 1 };
const BOSS = { score: 300, might: 1.4 };
const LISTED = 50;

const wave = (round: number) => POSTS.map((_, post) => round * POSTS.length + post);

export const beginAssault = (now: number): Assault => ({
  round: 1,
  left: wave(1),
  contenders: {},
  nextBlow: now,
});

export const isWon = (assault: Assault) => assault.left.length === 0;

export function foesOf(assault: Assault, { monsterrole, bossrole }: Stronghold): Foe[] {
  return assault.left.map(key =>
    key === BOSS_KEY
      ? { key, npcCid: WarNpc.Boss, pos: THRONE, fields: { heroCid: bossrole[0], isBoss: true } }
      : { key, npcCid: WarNpc.Monster, pos: POSTS[key % POSTS.length], fields: { heroCid: monsterrole[0] } },
  );
}

/** After a wave comes the next, and after the last one the boss. */
export function fell(assault: Assault, row: Stronghold, victor: Role, key: number): void {
  contenderOf(assault.contenders, victor).hurt += (key === BOSS_KEY ? BOSS : GUARD).score;
  assault.left = assault.left.filter(other => other !== key);
  if (assault.left.length > 0 || key === BOSS_KEY) return;
  assault.left = assault.round < row.number ? wave(++assault.round) : [BOSS_KEY];
}

/** A player's fight. A lost one scores up to half, by the life that it took. */
export function storm(assault: Assault, row: Stronghold, role: Role, key: number) {
  const { score, might } = key === BOSS_KEY ? BOSS : GUARD;
  const monsters = key === BOSS_KEY ? row.bossrole : row.monsterrole;
  const foes = monstersOf(role.tables, { monsters, power: row.power * might, hasBoss: key === BOSS_KEY });
  const outcome = fight(role.tables, fightersOf(role), foes);
  const taken = 1 - outcome.defenders.fighters.reduce((sum, { life }) => sum + life, 0) / foes.length;
  if (outcome.isWon) fell(assault, row, role, key);
  else contenderOf(assault.contenders, role).hurt += Math.ceil((score * taken) / 2);
  return outcome;
}

/** Everybody who has scored, the best first, with the sect that he is in now. */
export function standings({ turn }: Server, assault: Assault) {
  return ranked(assault.contenders).map(({ uid, rank, hurt }) => {
    const role = turn.role(uid)!;
    return { role, rank, score: hurt, sect: sectOf(role) };
  });
}

export function sectStandings(server: Server, assault: Assault): { sect: Sect; score: number }[] {
  const scores = new Map<Sect, number>();
  for (const { sect, score } of standings(server, assault))
    if (sect) scores.set(sect, (scores.get(sect) ?? 0) + score);
  return [...scores].map(([sect, score]) => ({ sect, score })).sort((a, b) => b.score - a.score);
}

/** What both screens show a player. */
export function assaultRecord(role: Role, assault: Assault) {
  const sects = sectStandings(role, assault);
  const own = sectOf(role);
  return {
    sectLeaderboard: sects
      .slice(0, LISTED)
      .map(({ sect, score }, index) => ({ rank: index + 1, sectName: sect.name, score })),
    sectJoin: own?.members.filter(({ uid }) => uid in assault.contenders).length,
    sectScore: sects.find(({ sect }) => sect === own)?.score,
    score: assault.contenders[role.uid]?.hurt,
    round: assault.round,
    monsterNum: assault.left.length,
  };
}

export function scoreBoard(server: Server, assault: Assault | undefined, only?: Sect) {
  return (assault ? standings(server, assault) : [])
    .filter(({ sect }) => !only || sect === only)
    .slice(0, LISTED)
    .map(({ role, score, sect }, index) => ({
      rank: index + 1,
      nick: role.nick,
      sectName: sect?.name,
      score,
    }));
}

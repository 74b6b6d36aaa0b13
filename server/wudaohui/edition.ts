import { WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { msgWudaohui } from '@/generated/messages';
import type { Role } from '../kit/Role';
import { seededRandom } from '../kit/random';
import { type Server, serverState } from '../kit/state';

export interface Entrant {
  uid: string;
  score: number;
  battleNum: number;
  hot: number;
  /** The last calendar day on which he fought by his own hand. */
  ownDay?: number;
}

export interface Match {
  attUid: string;
  defUid: string;
  logs: { winUid: string; reportId: number }[];
}

export interface Forecast {
  idol8Dict: Record<string, number>;
  idolKing?: string;
}

/** Everybody comes with some admirers. */
const MOST_HOT_AT_ENTRY = 300;

/** What every week begins with. */
export const emptyWeek = () => ({
  /** How many steps of the week are done. */
  step: 0,
  entrants: [] as Entrant[],
  /** The rounds of the knockout that have been drawn; `round` counts their games. */
  rounds: [] as { round: number; maths: Match[] }[],
  /** By the uid of who made them. */
  forecasts: {} as Record<string, Forecast>,
});

const stored = serverState('wudaohui', () => ({
  ...emptyWeek(),
  /** The midnight with which its week begins; 0 until somebody has looked. */
  monday: 0,
  status: WudaohuiStatus.Unopen,
  kingUid: '',
  lastReportId: 0,
}));

/** Two neighbouring servers hold the tournament together. */
export const teamOf = ({ sid }: Server) => Math.ceil(Number(sid) / 2);

/** The older first; it keeps what they share. */
export function serversOfTeam(server: Server): Server[] {
  return [2 * teamOf(server) - 1, 2 * teamOf(server)].map(sid => ({ turn: server.turn, sid: String(sid) }));
}

export function editionOf(server: Server) {
  return stored(serversOfTeam(server)[0]);
}

/** Those of both servers who are online. */
export function audienceOf(server: Server): Role[] {
  return serversOfTeam(server).flatMap(({ turn, sid }) => turn.onlinePlayers(sid));
}

export function setStatus(server: Server, status: WudaohuiStatus): void {
  editionOf(server).status = status;
  for (const role of audienceOf(server)) role.push(msgWudaohui.SCWudaohuiStatus, { status });
}

export function entrantOf(server: Server, uid: string): Entrant | undefined {
  return editionOf(server).entrants.find(entrant => entrant.uid === uid);
}

export function enter(role: Role): Entrant {
  const known = entrantOf(role, role.uid);
  if (known) return known;
  const entrant = { uid: role.uid, score: 0, battleNum: 0, hot: 0 };
  editionOf(role).entrants.push(entrant);
  addHot(role, Math.floor(seededRandom(`${role.uid} ${editionOf(role).monday}`)() * MOST_HOT_AT_ENTRY));
  return entrant;
}

export function addHot(role: Role, gain: number): void {
  const entrant = entrantOf(role, role.uid)!;
  entrant.hot += gain;
  role.push(msgWudaohui.SCWudaohuiHot, { hot: entrant.hot });
}

/** All who have any points or popularity, the best first; among equals he who entered first. */
export function standingsBy(server: Server, measure: 'score' | 'hot') {
  return editionOf(server)
    .entrants.filter(entrant => entrant[measure] > 0)
    .sort((a, b) => b[measure] - a[measure])
    .map((entrant, index) => ({
      uid: entrant.uid,
      rank: index + 1,
      score: entrant[measure],
      battleNum: entrant.battleNum,
    }));
}

import { ServerStatus } from '@/core/const/login';
import { ResultCode } from '@/net/ResultCode';
import { dayOf, startOfDay } from '../kit/calendar';
import { refuse } from '../kit/refuse';
import type { Turn } from '../kit/Turn';

export interface GameServer {
  sid: string;
  name: string;
  status: ServerStatus;
  openTime: number;
}

/** Name, status, and the day of opening, counted from the day on which the world first ran. */
const SERVERS: [name: string, status: ServerStatus, day: number][] = [
  ['青云初见', ServerStatus.Hot, -90],
  ['蓬莱问道', ServerStatus.Hot, -75],
  ['昆仑踏雪', ServerStatus.Close, -60],
  ['瑶池月影', ServerStatus.Hot, -45],
  ['太虚幻境', ServerStatus.Hot, -30],
  ['碧海潮生', ServerStatus.Close, -21],
  ['桃源春晓', ServerStatus.Hot, -14],
  ['紫霄听雷', ServerStatus.Hot, -7],
  ['星河垂钓', ServerStatus.New, -2],
  ['云海仙踪', ServerStatus.New, 0],
  ['扶摇九天', ServerStatus.Unopen, 7],
  ['长生未央', ServerStatus.Unopen, 14],
];
const SERVERS_IN_GROUP = 6;

/** The newest server that is open: new players are sent there, and the prepared accounts live there. */
export const HOME_SID = String(SERVERS.findLastIndex(([, status]) => status === ServerStatus.New) + 1);

export const SIDS = SERVERS.map((_server, index) => String(index + 1));

/** All game servers, the oldest first. */
export function serversOf(turn: Turn): GameServer[] {
  return SIDS.map(sid => serverOf(turn, sid)!);
}

export function serverOf(turn: Turn, sid: string): GameServer | undefined {
  const index = SIDS.indexOf(sid);
  if (index < 0) return undefined;
  const [name, status, day] = SERVERS[index];
  const openTime = startOfDay(dayOf(turn.foundedAt) + day);
  return { sid, name: `${index + 1}区 ${name}`, status, openTime };
}

/** The tabs of the server list, the newest first. */
export function groupsOf(servers: GameServer[]): { gid: number; name: string; sids: string[] }[] {
  const groups = [];
  for (let first = 0; first < servers.length; first += SERVERS_IN_GROUP) {
    const sids = servers.slice(first, first + SERVERS_IN_GROUP).map(server => server.sid);
    groups.push({ gid: groups.length + 1, name: `${sids[0]}-${sids.at(-1)}区`, sids });
  }
  return groups.reverse();
}

export function checkServerOpen(turn: Turn, sid: string): void {
  const { status } = serverOf(turn, sid) ?? refuse(ResultCode.WrongServer);
  if (status === ServerStatus.Close || status === ServerStatus.Unopen) refuse(ResultCode.Maintenance);
}

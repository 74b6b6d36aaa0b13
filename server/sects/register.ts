import { SectJob } from '@/core/const/social/social';
import { type Server, serverState } from '../kit/state';
import { robotsOn } from '../robots/robots';

export interface Member {
  uid: string;
  job: SectJob;
  totalDevete: number;
}

export interface Beast {
  id: number;
  level: number;
  exp: number;
}

export interface Sect {
  /** Unique over all servers. */
  uid: string;
  sid: string;
  name: string;
  level: number;
  wealth: number;
  flag: number;
  flagName: string;
  /** In ten thousands. */
  applyPower: number;
  notice: string;
  /** Kept by the world for those whom nobody else takes; it has no master. */
  isSystem: boolean;
  members: Member[];
  beasts: Beast[];
  guardId?: number;
  /** Robots that were sent away, and don't ask again. */
  expelled: string[];
  /** When the next robot asks to join. */
  applicantAt?: number;
  /** That of the last game day on which anybody looked. */
  feast?: { day: number; score: number; logs: { uid: string; partyId: number; time: number }[] };
}

type Charter = Pick<Sect, 'name' | 'flag' | 'flagName'> & Partial<Sect>;

const UIDS_A_SERVER = 1_000_000;

/** The robots' sects of a server, the strongest first. */
const ROBOT_SECTS: Partial<Sect>[] = [
  {
    level: 3,
    wealth: 386_000,
    applyPower: 20,
    guardId: 1,
    notice: '本门只收勤修之士。守卫宗门每日午时开启，务必到场。',
  },
  { level: 2, wealth: 2400, applyPower: 1, notice: '入我山门，便是一家。每日记得赴蟠桃会、接宗门任务。' },
  { level: 2, wealth: 6800, applyPower: 5, notice: '闲时品茶论道，战时同进同退。' },
  { level: 1, wealth: 41_500, notice: '山门初立，广纳四方道友，不问出身。' },
];

/** Every sect of a server. */
export const register = serverState('sects', (_turn, sid) => {
  const robots = robotsOn(sid);
  const names = new Set(robots.flatMap(robot => robot.sect?.name ?? []));
  const charters: Charter[] = [...names].map((name, index) => ({
    ...ROBOT_SECTS[index],
    name,
    flag: index + 1,
    flagName: name[0],
    beasts: ROBOT_SECTS[index].guardId ? [{ id: 1, level: 1, exp: 31_200 }] : [],
    members: robots.flatMap(({ uid, sect, strength }) =>
      sect?.name === name ? { uid, job: sect.job, totalDevete: 10 * Math.round(2400 * strength ** 2) } : [],
    ),
  }));
  charters.push({
    name: '散修盟',
    flag: 2,
    flagName: '散',
    isSystem: true,
    notice: '天下散修，皆可在此歇脚。',
  });
  return {
    founded: charters.length,
    sects: charters.map((charter, index) => sectFrom(charter, sid, index + 1)),
  };
});

/** Enters a sect that has no members yet. */
export function foundSect(server: Server, charter: Charter): Sect {
  const sect = sectFrom(charter, server.sid, ++register(server).founded);
  register(server).sects.push(sect);
  return sect;
}

export function masterOf(sect: Sect): Member | undefined {
  return sect.members.find(({ job }) => job === SectJob.Boss);
}

function sectFrom(charter: Charter, sid: string, serial: number): Sect {
  const uid = String(Number(sid) * UIDS_A_SERVER + serial);
  const beginning = { level: 1, wealth: 0, applyPower: 0, notice: '', isSystem: false };
  return { uid, sid, ...beginning, members: [], beasts: [], expelled: [], ...charter };
}

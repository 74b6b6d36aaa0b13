import { Gender } from '@/core/const/login';
import { SectJob } from '@/core/const/social/social';
import { randomName } from '../gate/names';
import { SIDS } from '../gate/servers';
import { seededRandom } from '../kit/random';
import type { RoleRow } from '../kit/Store';

/** A made-up player that fills maps, ranks and sects. It is the same in every world and never stored. */
export interface Robot extends RoleRow {
  /** From 1 for a server's strongest robot down to nearly 0. */
  strength: number;
  /** Where it begins; `ledger/sect/sects.ts` knows where it stands now. */
  sect: { name: string; job: SectJob } | undefined;
}

const ROBOTS_ON_A_SERVER = 60;

const SECTS_ON_A_SERVER = 4;
/** Neighbouring servers meet in war, so each takes other names. */
const SECT_NAMES = `天剑宗 落霞谷 玄冰殿 丹鼎派 紫阳观 百花坞 御风堂 沧澜阁 赤霄门 忘忧岛 金乌教 揽月楼
  凌霄阁 青云门 听雨轩 碧落宫 太玄宗 星罗殿 寒松院 栖凤台 万象门 烟波庄 问天阁 九华宫`.split(/\s+/);
/** The jobs in a sect by strength; the rest are plain members. */
const JOBS = [SectJob.Boss, SectJob.Manager, SectJob.Leader, SectJob.Leader, SectJob.Worker, SectJob.Worker];
/** The weakest have not joined one yet. */
const ROBOTS_IN_SECTS = 48;

const bySid = new Map(SIDS.map(sid => [sid, populate(sid)]));
const byUid = new Map([...bySid.values()].flat().map(robot => [robot.uid, robot]));

/** The strongest first. */
export function robotsOn(sid: string): readonly Robot[] {
  return bySid.get(sid) ?? [];
}

export function robotByUid(uid: string): Robot | undefined {
  return byUid.get(uid);
}

function populate(sid: string): Robot[] {
  const random = seededRandom(`robots of ${sid}`);
  const sexes = new Map<string, Gender>();
  while (sexes.size < ROBOTS_ON_A_SERVER) {
    const sex = random() < 0.5 ? Gender.Male : Gender.Female;
    sexes.set(randomName(sex, random), sex);
  }
  return [...sexes].map(([nick, leadid], place) => ({
    // Digits, as a player's uid, but far above any of those.
    uid: String(9_000_000 + Number(sid) * 1000 + place),
    account: '',
    sid,
    nick,
    leadid,
    createTime: 0,
    strength: 1 - place / ROBOTS_ON_A_SERVER,
    sect: place < ROBOTS_IN_SECTS ? sectAt(sid, place) : undefined,
  }));
}

function sectAt(sid: string, place: number): Robot['sect'] {
  const job = JOBS[Math.floor(place / SECTS_ON_A_SERVER)] ?? SectJob.Slave;
  const index = SIDS.indexOf(sid) * SECTS_ON_A_SERVER + (place % SECTS_ON_A_SERVER);
  return { name: SECT_NAMES[index % SECT_NAMES.length], job };
}

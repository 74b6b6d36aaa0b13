/** Robots drive cars, rob them, call their sects and answer the calls of players. */

import { eventOf } from '../activities/runs';
import { MINUTE } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { pick, seededRandom } from '../kit/random';
import { runOf } from '../kit/schedule';
import { type Server, serverState } from '../kit/state';
import { sectMatesOf, sectOf } from '../ledger/sect/sects';
import { arrive, carRow, ESCORT_ACTIVITY, type Run, road, runOfOwner, setOut } from './road';
import { callForHelp, type Log, logsOf, rob, seize } from './robbery';

/** One sets out in each turn of this length. */
const TURN_MS = 100_000;
/** So many places further down the robots comes the next driver: strong and weak are on the road together. */
const STRIDE = 19;
const QUALITIES = [1, 2, 2, 3, 3, 3, 4, 4, 5];
const LIKELIHOOD_OF_A_RAID = { player: 0.5, robot: 0.25 };
/** A raider's power, as a share of the owner's. */
const RAIDER_MIGHT = 1.15;
/** People have so long to answer a call first. */
const ANSWER_MS = 15_000;

const calls = serverState('escortCalls', (): { uid: string; time: number; dueAt: number }[] => []);

const powerOf = (role: Role) => role.card.power ?? 0;

/** Lets all happen that is due by now, also to the cars of those who are away. */
export function moveRoad(server: Server): void {
  const { turn } = server;
  sendRobotsOut(server);
  for (const [uid, run] of Object.entries(road(server).runs)) {
    if (run.raidTime && run.raidTime <= turn.now) raid(turn.role(uid)!, run);
    if (!run.hasArrived && run.endTime <= turn.now) arrive(turn.role(uid)!, run);
  }
  while (calls(server)[0]?.dueAt <= turn.now) {
    const { uid, time } = calls(server).shift()!;
    answerCall(turn.role(uid)!, time);
  }
}

export function planRaid(owner: Role, run: Run, random = Math.random): void {
  if (carRow(owner, run.id).isTop || random() >= LIKELIHOOD_OF_A_RAID[owner.robot ? 'robot' : 'player'])
    return;
  run.raidTime = run.endTime - Math.round((3 + 10 * random()) * MINUTE);
}

export function awaitAnswer(owner: Role, { time }: Log): void {
  calls(owner).push({ uid: owner.uid, time, dueAt: owner.now + ANSWER_MS });
}

/** The robots of other sects, the strongest first. */
export function raidersOf(owner: Role, run: Run): Role[] {
  return owner.turn.robots(owner.sid).filter(robot => {
    const sect = sectOf(robot);
    return sect && sect.uid !== run.sectUid && sect !== sectOf(owner);
  });
}

/** Of a time in which nobody looked, only those are made up for that would still be on the road. */
function sendRobotsOut(server: Server): void {
  const { turn, sid } = server;
  const present = Math.floor(turn.now / TURN_MS);
  if (road(server).lastTurn === present || !runOf(server, eventOf(ESCORT_ACTIVITY))) return;
  const turnsARun = (carRow(server, 1).cfgData.time * 1000) / TURN_MS;
  const drivers = turn.robots(sid).filter(sectOf);
  for (let next = Math.max(road(server).lastTurn + 1, present - turnsARun + 1); next <= present; next++) {
    const driver = drivers[(next * STRIDE) % drivers.length];
    const random = seededRandom(`escort ${sid} ${next}`);
    if (!driver || (runOfOwner(driver)?.endTime ?? 0) > turn.now) continue;
    planRaid(driver, setOut(driver, pick(QUALITIES, random), next * TURN_MS), random);
  }
  road(server).lastTurn = present;
}

function raid(owner: Role, run: Run): void {
  run.raidTime = undefined;
  if (run.beRob) return;
  const wanted = RAIDER_MIGHT * powerOf(owner);
  const raiders = raidersOf(owner, run);
  const raider = raiders.findLast(robot => powerOf(robot) >= wanted) ?? raiders[0];
  const log = raider && rob(raider, owner, run).log;
  if (log && owner.robot && sectOf(owner)) callForHelp(owner, log);
}

/** The strongest robot of the sect tries. */
function answerCall(owner: Role, time: number): void {
  const log = logsOf(owner).find(other => other.time === time);
  if (!log || log.isSeize) return;
  const [helper] = sectMatesOf(owner)
    .filter(mate => mate.robot && mate.uid !== log.uid)
    .sort((a, b) => powerOf(b) - powerOf(a));
  if (helper) seize(helper, owner, log);
}

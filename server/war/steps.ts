/** The GM's way through the phases of a war, without waiting for the clock. */
import { ResultCode } from '@/net/ResultCode';
import { DAY, MINUTE } from '../kit/calendar';
import type { GmCommand } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { closeEvent, openEvent } from '../kit/schedule';
import { gmNumbers } from '../ledger/gmNumbers';
import { sendRaidOff } from './attack';
import { endDay } from './calendar';
import { breakOffCity, noteCityBegun, openCity, robotsStormCity } from './city';
import { raiseBoss } from './guardian';
import { beRaided } from './guards';
import { contestHall, robotsFightForHall } from './hall';
import { addRobotCity, isComplete, islandChanged, islandOf, rivalsOf } from './islands';
import { robotsGather } from './raids';
import { tablesOf, WAR_DAYS, WAR_EVENT, warOf } from './war';

/**
 * Lets a GM command jump to a chosen phase of the war. `run` looks its first word up in STEPS,
 * opens the war if need be, and calls the step with the role, which also serves as server and
 * moment, and a number. The steps call the functions of the war itself or set its sign-up fields,
 * so they change the same state as normal play.
 */
const SIGNUP_MS = 30 * MINUTE;

/**
 * Most steps ignore the number. `open` does nothing itself, because the command has opened the war
 * before the step runs.
 */
const STEPS: Record<string, [desc: string, run: (role: Role, number: number) => unknown]> = {
  open: ['开战', () => {}],
  city: ['本服占领至第几座宫殿', holdCities],
  blow: ['同服道友击败一名守卫', robotsStormCity],
  boss: ['守护BOSS现身', raiseBoss],
  gather: ['同服道友发起集结', robotsGather],
  attack: ['集结的人马立即出发', sendRaidOff],
  raided: ['他服来袭', beRaided],
  signup: ['开放报名', role => Object.assign(warOf(role), { signupEnd: role.now + SIGNUP_MS })],
  enrol: ['本服报名', role => Object.assign(warOf(role), { isSignup: true })],
  hall: ['报名截止，决战凌霄殿', contestHall],
  throne: ['决战打完', role => robotsFightForHall(role, true)],
  day: ['零点结算', role => [endDay(role), noteCityBegun(role)]],
  close: ['结束', role => closeEvent(role, WAR_EVENT)],
};

export const warCommand: GmCommand = {
  param: 'city 2',
  desc: `决战凌霄，未开则先开战：${Object.entries(STEPS)
    .map(([word, [desc]]) => `${word} ${desc}`)
    .join('，')}`,
  run(role, param) {
    // "city 2" gives the word "city" and the number 2; a missing number becomes 1.
    const [word, rest = ''] = param.split(/\s+/);
    // The own-property check keeps a word such as "toString" from finding an inherited member.
    const [desc, run] = Object.hasOwn(STEPS, word) ? STEPS[word] : refuse(ResultCode.BadRequest);
    // Closing is the one step that doesn't open a war first.
    if (!warOf(role).isOpen && word !== 'close') openEvent(role, WAR_EVENT, role.now + WAR_DAYS * DAY);
    run(role, gmNumbers(rest, 0)[0] ?? 1);
    return desc;
  },
};

/** The other servers keep pace, each a city behind the one before it. */
function holdCities(role: Role, count: number): void {
  if (count < 0 || count > tablesOf(role).cityMap.size) refuse(ResultCode.BadRequest);
  const own = islandOf(role);
  // Cities are never taken away: an island that holds more than its due keeps them. Only if the
  // own island gains some is the current city broken off before and a new one opened after the
  // loop.
  const isNew = own.holders.length < count;
  if (isNew) breakOffCity(role);
  for (const [place, island] of [own, ...rivalsOf(role)].entries()) {
    // For a count of 3 the own island and the first rival are due 3 cities, the second rival 2 and
    // the third 1.
    const due = count - Math.max(0, place - 1);
    while (island.holders.length < due && !isComplete(role, island)) addRobotCity(role, island);
    islandChanged(role, island);
  }
  if (isNew) openCity(role);
}

/*
 * Runs the escort requests: raising a car, sending it out, claiming its load, robbing others and
 * taking loads back. A role's idle car is in `garage`; once `setOut` is called, the run on the
 * server's shared road is what counts, until the claim deletes it and resets the garage. The road
 * is moved on before queries and claims, and on ticks while somebody online is watching. Raising,
 * starting and robbing go through `requireBusiness`.
 */
import { ESCORT, EscortRefusal } from '@/core/const/sect/escort';
import { TimesId } from '@/core/const/TimesId';
import { msgEscort } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ESCORT_TOKEN, priceOfRaise } from '@/services/escort/formulas';
import {
  carRow,
  ESCORT_ACTIVITY,
  escortHours,
  type Run,
  road,
  runOfOwner,
  setOut,
  watchers,
} from '../../escort/road';
import { callForHelp, logAt, logsOf, lossOf, replay, rob, seize } from '../../escort/robbery';
import { awaitAnswer, moveRoad, planRaid, raidersOf } from '../../escort/robots';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { gmNumbers } from '../../ledger/gmNumbers';
import { rewardItems } from '../../ledger/grant';
import { countOf, pay } from '../../ledger/pay';
import { grantForSect, requireSect, sectOf } from '../../ledger/sect/sects';
import { announce } from '../../ledger/social/chat';
import { spendTimes } from '../../ledger/times';

/** The luck of one raise. */
const CRIT_RATES = [1, 1, 1, 1, 1, 1, 1, 2, 2, 3];
const MOST_CARS_SHOWN = 30;

const NEW_CAR = { id: 1, lucky: 0 };
/**
 * Copied for each role, because raising a car changes the object in place.
 */
const garage = roleState('escort', () => ({ ...NEW_CAR }));

/** Escort runs: a car is raised, driven, perhaps robbed, and claimed. Claims and revenge outlast the opening hours. */
export default feature({
  activities: [escortHours],

  requests: [
    answer(msgEscort.CSEscortQuery, role => {
      moveRoad(role);
      // Enters the role among the watchers, by which `onTick` picks the servers whose road it
      // moves.
      watchers(role.turn).add(role.uid);
      const logDict = Object.fromEntries(logsOf(role).map(log => [log.time, log]));
      return { ...roadOf(role), logDict };
    }),

    answer(msgEscort.CSEscortUpgrade, (role, { isTop }) => {
      const car = idleCar(role);
      const row = carRow(role, car.id);
      // Stands before the payment, so nothing is charged for a car that cannot be raised further.
      if (row.isTop) refuse(ResultCode.AtTheLimit);
      pay(role, [priceOfRaise(row, isTop, countOf(role, ESCORT_TOKEN))]);
      const critRate = isTop ? 1 : pick(CRIT_RATES);
      car.lucky += critRate;
      // If the row asks for 10 and the car has 9, a roll of 3 makes 12: the car moves up one id
      // and its luck restarts at 0, with the 2 left over dropped. `isTop` skips this and goes
      // straight to the last row.
      if (isTop || car.lucky >= row.cfgData.lucky) {
        car.id = isTop ? role.tables.sectContainer.getEscortDefines().at(-1)!.cfgData.id : car.id + 1;
        car.lucky = 0;
      }
      return { car: ownCar(role), critRate };
    }),

    answer(msgEscort.CSEscortStart, role => {
      const { id } = idleCar(role);
      // Spent before the car sets out, so a role with no times left starts no run.
      spendTimes(role, TimesId.EscortStart);
      planRaid(role, setOut(role, id));
      if (carRow(role, id).isTop) announce(role, { id: ESCORT.topCarLine, params: [role.nick], about: role });
      return roadOf(role);
    }),

    answer(msgEscort.CSEscortClaim, role => {
      moveRoad(role);
      const run = runOfOwner(role) ?? refuse(ResultCode.AlreadyClaimed);
      if (run.endTime > role.now) refuse(EscortRefusal.NotArrived);
      // Deleted before the load is worked out, so a second claim finds no run and gets
      // AlreadyClaimed. The local `run` still holds the id and `beRob` used below.
      delete road(role).runs[role.uid];
      Object.assign(garage(role), NEW_CAR);
      const loss = run.beRob ? lossOf(role, run.id) : [];
      const load = rewardItems(role, carRow(role, run.id).cfgData.reward);
      // Loss and load are matched by position: a load of 100 with a loss of 20 leaves 80, and an
      // item without a loss entry stays whole.
      const left = load.map((item, index) => ({ ...item, n: item.n - (loss[index]?.n ?? 0) }));
      return { car: ownCar(role), awards: grantForSect(role, left) };
    }),

    answer(msgEscort.CSEscortRob, (role, { uid }) => {
      const sect = requireBusiness(role);
      const owner = neighbour(role, uid);
      const run = runOfOwner(owner);
      // An arrived car can no longer be robbed, even though its run stays on the road until it is
      // claimed.
      if (!run || run.endTime <= role.now) refuse(EscortRefusal.CarGone);
      // Checks the sect noted in the run as well as the one the owner is in now; either match
      // rules the robbery out.
      if (sect.uid === run.sectUid || sect === sectOf(owner)) refuse(EscortRefusal.SameSect);
      if (carRow(role, run.id).isTop) refuse(EscortRefusal.Guarded);
      if (run.beRob) refuse(EscortRefusal.Robbed);
      // The attempt is used up only once the checks above have passed.
      spendTimes(role, TimesId.EscortRob);
      const { battle, log } = rob(role, owner, run);
      // Without a log the robber gets the battle to watch but no awards.
      return { battle, awards: log ? grantForSect(role, lossOf(role, run.id)) : [] };
    }),

    answer(msgEscort.CSEscortSeize, (role, { uid, time }) => {
      const owner = neighbour(role, uid);
      const log = logAt(owner, time);
      // The owner may act on its own log even without a sect, since `requireSect` is evaluated
      // only for others. A helper has to share the owner's sect and must not be the one the log
      // names.
      if (owner !== role && (requireSect(role) !== sectOf(owner) || log.uid === role.uid))
        refuse(EscortRefusal.NotAMate);
      return seize(role, owner, log);
    }),

    answer(msgEscort.CSEscortReplay, (role, { time }) => ({ battle: replay(role, time) })),

    answer(msgEscort.CSEscortGetHelp, (role, { time }) => {
      const log = logAt(role, time);
      callForHelp(role, log);
      awaitAnswer(role, log);
    }),
  ],

  onTick(turn) {
    const watching = turn.onlinePlayers().filter(player => watchers(turn).has(player.uid));
    for (const sid of new Set(watching.map(player => player.sid))) moveRoad({ turn, sid });
  },

  gm: {
    escort: {
      param: '3 600 1',
      desc: '派出镖车：星级 剩余秒数 是否被劫（1 为是）',
      run(role, param) {
        const [quality, seconds, isRobbed] = gmNumbers(param, 2);
        if (!role.tables.sectContainer.getEscortDefine(quality)) refuse(ResultCode.NotFound);
        garage(role).id = quality;
        // Overrides the arrival time of the new run: 600 seconds put it 600,000 milliseconds from
        // now.
        const run = Object.assign(setOut(role, quality), { endTime: role.now + seconds * 1000 });
        if (isRobbed) rob(raidersOf(role, run)[0], role, run);
        // Reads the run instead of the parameter, because an ordered robbery need not have
        // succeeded.
        return run.beRob ? '镖车已被劫' : '镖车已出发';
      },
    },
  },
});

/** The role's sect; refuses one without, and everybody outside the opening hours. */
function requireBusiness(role: Role) {
  escortHours.stateOf(role, ESCORT_ACTIVITY);
  return requireSect(role);
}

/**
 * Returns the stored car itself, not a copy; CSEscortUpgrade relies on that when it changes
 * `lucky` and `id`.
 */
function idleCar(role: Role) {
  requireBusiness(role);
  return runOfOwner(role) ? refuse(EscortRefusal.OnTheRoad) : garage(role);
}

function neighbour(role: Role, uid: string): Role {
  const other = role.turn.role(uid);
  // An unknown uid has no `sid` to match, so it ends in NotFound just like a role of another
  // server.
  return other?.sid === role.sid ? other : refuse(ResultCode.NotFound);
}

const carOf = ({ id, carUid, endTime, beRob, sectUid }: Run) => ({ id, carUid, endTime, beRob, sectUid });

/** The client merges field by field, so an idle car takes back the marks of its last run. */
function ownCar(role: Role) {
  const run = runOfOwner(role);
  // The run is spread over the garage, so on the road its own id and marks win.
  return { ...garage(role), ...(run ? carOf(run) : { carUid: 0, beRob: false }) };
}

function roadOf(role: Role) {
  const { runs, reports } = road(role);
  // The own car is sent separately as `car`; those that have arrived are left out of the shared
  // picture.
  const others = Object.entries(runs).filter(([uid, run]) => uid !== role.uid && run.endTime > role.now);
  const carDict = Object.fromEntries(others.slice(0, MOST_CARS_SHOWN).map(([uid, run]) => [uid, carOf(run)]));
  return { car: ownCar(role), carDict, reports };
}

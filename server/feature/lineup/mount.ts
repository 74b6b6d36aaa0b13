/*
 * Serves the mount and the wings with one set of functions, each taking the `Ride` it works on;
 * wire messages, error codes and table rows are looked up by the ride's kind. Requests that change
 * something pass through `begin`, while queries only read. Growth covers grades and skins,
 * equipment covers worn pieces and their levels, and both live in the ride's state. The same rules
 * also give the board scores, for players from their state and for robots from their cards.
 */
import { Quality } from '@/core/const/items';
import { RankType } from '@/core/const/social/social';
import { ResultCode } from '@/net/ResultCode';
import { betterPiece, FIRST_EQUIP_GRADE, RIDE_PARTS, ridePieceId } from '@/services/mount/RideRules';
import { RIDE_CODES, RIDE_WIRES } from '@/services/mount/rideWires';
import { type Answer, answer, feature, type GmCommand } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { seededRandom } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { levelOf } from '../../ledger/level';
import { feed } from '../../ledger/lineup/feeding';
import { ownLook, showLook, wardrobe } from '../../ledger/lineup/looks';
import { mount, type Ride, wing } from '../../ledger/lineup/Ride';
import { pay, payForPress } from '../../ledger/pay';
import { recompute } from '../../ledger/power';
import { did } from '../../ledger/progress';
import type { Board } from '../../ledger/social/boards';

/**
 * There is no entry for a new account, which is why `onPrepare` leaves early for it.
 */
const PREPARED_GRADES = { lv30: { mount: 3, wing: 2 }, rich: { mount: 7, wing: 6 } };
const PREPARED_PART_LEVEL = 40;

/** The mount and the wings: grades, skins and equipment. */
export default feature({
  requests: [mount, wing].flatMap(ride => [...growthRequests(ride), ...equipRequests(ride)]),

  gm: { mountgrade: gradeCommand(mount, '坐骑'), winggrade: gradeCommand(wing, '翅膀') },

  boards: { [RankType.MountPower]: boardOf(mount), [RankType.WingPower]: boardOf(wing) },

  card(role) {
    const shown = (ride: Ride) => {
      // A ride with no skin on show is left off the card altogether.
      const skinShow = wardrobe(role, ride.kind).shown;
      return skinShow ? { level: ride.state(role).level, skinShow } : undefined;
    };
    return { mount: shown(mount), wing: shown(wing) };
  },

  onPrepare(role, account) {
    if (account === 'new') return;
    for (const ride of [mount, wing]) {
      const state = ride.state(role);
      state.level = PREPARED_GRADES[account][ride.kind];
      // Read after the level is set, so that the experience is 40 percent of the new grade's need
      // and not of the old one's.
      state.exp = Math.floor(gradeOf(role, ride).max * 0.4);
      if (account !== 'rich') continue;
      for (const part of RIDE_PARTS) {
        const id = ridePieceId(ride.kind, { part, qual: Quality.Orange, star: 1, grade: 4 });
        state.parts[part] = { level: PREPARED_PART_LEVEL, uid: ride.pieces.create(role, id).uid };
      }
    }
    recompute(role);
  },
});

function growthRequests(ride: Ride): Answer[] {
  const [wire, codes] = [RIDE_WIRES[ride.kind], RIDE_CODES[ride.kind]];
  // Shared by buying and showing, which want opposite answers from `isOwned`. An unknown skin is
  // refused before ownership is looked at.
  const askedSkin = (role: Role, skinId: number) => {
    begin(role, ride);
    const row = ride.rules(role).facts.skin(skinId) ?? refuse(codes.SKIN_NOTFOUND);
    return { cost: row.cfgData.cost, isOwned: ride.growth(role).skinIds.includes(skinId) };
  };
  return [
    answer(wire.query, role => ({
      ...ride.growth(role),
      skinShow: wardrobe(role, ride.kind).shown,
      partsDict: partsRecord(role, ride),
    })),

    answer(wire.upgrade, (role, { isBuy }) => {
      begin(role, ride);
      const grade = gradeOf(role, ride);
      // A `max` of 0 marks the last grade, which can't be fed any further.
      if (grade.max === 0) refuse(codes.LEVEL_MAX);
      const critRate = feed(role, ride.state(role), grade, isBuy);
      did(role, ride.tasks.feed);
      // The growth is read again here, so the answer carries the level and skins as they are after
      // feeding.
      return { ...ride.growth(role), critRate };
    }),

    answer(wire.skinActive, (role, { skinId }) => {
      const { cost, isOwned } = askedSkin(role, skinId);
      if (isOwned) refuse(codes.SKIN_HAS);
      // A skin without a cost in its row can't be bought; one with a cost is owned only once it is
      // paid for.
      pay(role, cost ?? refuse(ResultCode.ConditionNotMet));
      ownLook(role, ride.kind, skinId);
      return { skinIds: ride.growth(role).skinIds };
    }),

    answer(wire.skinShow, (role, { skinId }) => {
      if (!askedSkin(role, skinId).isOwned) refuse(codes.SKIN_UNOWN);
      showLook(role, ride.kind, skinId);
      return { skinShow: skinId };
    }),
  ];
}

function equipRequests(ride: Ride): Answer[] {
  const wire = RIDE_WIRES[ride.kind];
  // Wraps a change of the equipment with the common gate and minimum grade, and answers with the
  // parts as they stand afterwards.
  const changeParts = (change: (role: Role, ride: Ride) => void) => (role: Role) => {
    begin(role, ride);
    if (ride.state(role).level < FIRST_EQUIP_GRADE) refuse(ResultCode.ConditionNotMet);
    change(role, ride);
    return { partsDict: partsRecord(role, ride) };
  };
  return [
    answer(wire.equipQuery, role => ({ [wire.piecesField]: ride.pieces.records(role) })),
    answer(wire.putOn, changeParts(putOnBest)),
    answer(wire.strengthen, changeParts(strengthen)),
  ];
}

/** Of every request that changes a ride. */
function begin(role: Role, ride: Ride): void {
  // The function's id comes from the ride's own rules, so the mount and the wings can open at
  // different times.
  requireFunction(role, ride.rules(role).facts.funId);
  recompute(role);
}

function gradeOf(role: Role, ride: Ride) {
  return ride.rules(role).facts.grade(ride.state(role).level)!.cfgData;
}

function partsRecord(role: Role, ride: Ride) {
  // The field names differ between the two protocols, so the name is looked up and used as a
  // computed key.
  const { wornField } = RIDE_WIRES[ride.kind];
  const parts = Object.entries(ride.state(role).parts);
  return Object.fromEntries(
    parts.map(([part, { level, uid }]) => [part, { equipStre: level, [wornField]: uid }]),
  );
}

function putOnBest(role: Role, ride: Ride): void {
  const { level, parts } = ride.state(role);
  const { facts } = ride.rules(role);
  // Looks through all parts before changing one, so a refusal leaves the equipment as it was. A
  // part with nothing better adds an empty list and vanishes. The ride's level goes into the
  // comparison as well.
  const changes = ride.parts(role).flatMap(part => {
    const best = betterPiece(part, level, ride.pieces.all(role), ({ id }) => facts.piece(id)!.cfgData);
    return best ? { part: part.part, uid: best.uid } : [];
  });
  if (changes.length === 0) refuse(RIDE_CODES[ride.kind].NO_BETTER_EQUIP);
  // Only the uid is replaced: the strengthened level belongs to the part and carries over to the
  // new piece.
  for (const { part, uid } of changes) parts[part].uid = uid;
}

function strengthen(role: Role, ride: Ride): void {
  const steps = ride.rules(role).stepsOf(ride.parts(role), levelOf(role));
  // Only the steps returned by `payForPress` count, and each raises its part by one, so a part
  // that is listed three times rises three levels.
  for (const part of payForPress(role, steps)) ride.state(role).parts[part].level++;
}

function boardOf(ride: Ride): Board {
  return {
    score: player => ride.power(player),
    robotScore(robot) {
      const level = robot.card[ride.kind]?.level;
      // A robot whose card lacks this ride, or has it at level 0, scores nothing.
      if (!level) return 0;
      const rules = ride.rules(robot);
      // Seeded with uid and kind, the robot gets the same experience at every reading, so its
      // place doesn't jump about. A draw of 0.37 with a `max` of 1000 gives 370, and the result
      // stays below a `max` above zero.
      const exp = Math.floor(seededRandom(robot.uid + ride.kind)() * rules.facts.grade(level)!.cfgData.max);
      return rules.power({ level, exp, skinIds: [] });
    },
  };
}

function gradeCommand(ride: Ride, name: string): GmCommand {
  return {
    param: '5 0',
    desc: `设定${name}的阶数与经验（重新登录后显示）`,
    run(role, param) {
      const [level, exp = 0] = gmNumbers(param);
      const { max } = (ride.rules(role).facts.grade(level) ?? refuse(ResultCode.NotFound)).cfgData;
      // Experience must stay below the grade's need: with a `max` of 1000, 999 passes and 1000 is
      // refused. At the last grade `max` is 0, and the 1 still lets an experience of 0 through.
      if (exp < 0 || exp >= Math.max(max, 1)) refuse(ResultCode.BadRequest);
      Object.assign(ride.state(role), { level, exp });
      recompute(role);
      return `${name}已是${level}阶`;
    },
  };
}

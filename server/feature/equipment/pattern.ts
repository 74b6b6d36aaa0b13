/*
 * Lets seats and pets wear patterns, and strengthens or breaks up the patterns a role owns. A
 * wearer's record maps a slot to a pattern's uid, while the pattern with its level and second
 * properties lives in the ledger. Requests look patterns up through askedPattern, or through
 * askedSpare where the pattern must not be in use. Putting on and taking off share one signature,
 * so pets can pass either through changePets.
 */
import { TaskType } from '@/core/const/TaskType';
import { msgPattern, msgPet, msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import {
  addsSecondPro,
  NO_PATTERN_CHOSEN,
  PATTERN_FUN_ID,
  PATTERN_SLOTS,
  strengthenPress,
} from '@/services/pattern/patternRules';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import {
  allWearers,
  growSecondPros,
  patternFields,
  patternRow,
  patterns,
  petPatterns,
  seatPatterns,
  type WornPatterns,
} from '../../ledger/equipment/patterns';
import { requireFunction } from '../../ledger/functions';
import { grant, rewardItems } from '../../ledger/grant';
import { takenSeats } from '../../ledger/lineup/lineup';
import { addSeatFields, answerSeat } from '../../ledger/lineup/seats';
import { countOf, pay } from '../../ledger/pay';
import { addShare, recompute } from '../../ledger/power';
import { has } from '../../ledger/progress';

type Pattern = ReturnType<typeof askedPattern>;

addSeatFields((role, seat) => patternFields(role, seatPatterns(role, seat)));
addShare({
  onRecomputed(role) {
    const power = allWearers(role).reduce((sum, worn) => sum + patternFields(role, worn).patternPower, 0);
    has(role, TaskType.PatternPower, power);
  },
});

/** Wearing, strengthening and decomposing patterns, for the seats and the pets. */
export default feature({
  requests: [
    answer(msgPattern.CSPatternQuery, role => ({ patterns: patterns.records(role) })),

    answerSeat(msgSeat.CSSeatPatternPuton, (role, seat, { patternUid }) =>
      putOn(role, seatPatterns(role, seat), patternUid),
    ),
    answerSeat(msgSeat.CSSeatPatternTakeoff, (role, seat, { patternUid }) =>
      takeOff(role, seatPatterns(role, seat), patternUid),
    ),
    answer(msgPet.CSPetPatternPuton, (role, { patternUid }) => changePets(role, putOn, patternUid)),
    answer(msgPet.CSPetPatternTakeoff, (role, { patternUid }) => changePets(role, takeOff, patternUid)),

    answer(msgPattern.CSPatternStre, (role, { patternUid, isAuto }) => {
      const pattern = askedPattern(role, patternUid);
      // Works out how many levels this press buys and the price of them together. Without isAuto
      // the limit is 1; with it no limit is passed, and what the role holds is left to decide.
      const { levels, cost } =
        strengthenPress(
          role.tables.materialContainer,
          { define: patternRow(role, pattern.id)!, stre: pattern.stre ?? 0 },
          item => countOf(role, item),
          isAuto ? undefined : 1,
        ) ?? refuse(ResultCode.AtTheLimit);
      pay(role, cost);
      // The levels are raised one by one because any of them on the way may add a second property;
      // adding the sum at once would skip those.
      for (let level = 0; level < levels; level++) raise(role, pattern);
      recompute(role);
      return { pattern: patterns.record(role, pattern) };
    }),

    answer(msgPattern.CSPatternDecompose, (role, { patternUids }) => {
      if (patternUids.length === 0) refuse(NO_PATTERN_CHOSEN);
      const returns = patternUids.flatMap(uid => {
        // Each pattern is removed as soon as it is checked, so a uid listed twice isn't found the
        // second time and can't pay out twice. Its return is still read from the object held here,
        // and everything is granted together at the end.
        const pattern = askedSpare(role, uid);
        patterns.remove(role, pattern);
        return rewardItems(role, stepOf(role, pattern).return);
      });
      return { awards: grant(role, returns) };
    }),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    // Creates a pattern and strengthens it through raise, without payment, so that second
    // properties grow just as they do in play. The table must have a row for the suit, slot and
    // star asked for.
    const make = (suit: number, stype: number, star: number, level: number) => {
      const row = role.tables.materialContainer.patternMap.first({ suit, stype, star })!;
      const pattern = patterns.create(role, row.cfgData.id);
      for (let step = 0; step < level; step++) raise(role, pattern);
      return pattern.uid;
    };
    for (const slot of PATTERN_SLOTS) {
      // A slot 3 gets suit 101 with five stars at level 14 - 3 = 11, and a slot 6 gets suit 201
      // with four stars at level 8.
      seatPatterns(role, takenSeats(role)[0])[slot] = make(
        slot < 5 ? 101 : 201,
        slot,
        slot < 5 ? 5 : 4,
        14 - slot,
      );
      if (slot < 5) petPatterns(role)[slot] = make(301, slot, 3, 4);
      // These aren't put on anyone and stay at level 0. The remainder keeps the stars between 1
      // and 5: slot 3 gets 4, 5 and 1 for the three suits.
      for (const [index, suit] of [102, 202, 302].entries()) make(suit, slot, 1 + ((slot + index) % 5), 0);
    }
    recompute(role);
  },
});

/**
 * Also refuses a pattern whose table row is missing, which is why callers can use patternRow
 * without checking it again.
 */
function askedPattern(role: Role, uid: number) {
  requireFunction(role, PATTERN_FUN_ID);
  const pattern = patterns.get(role, uid);
  return pattern && patternRow(role, pattern.id) ? pattern : refuse(ResultCode.NotFound);
}

/**
 * Looks through all wearers, so a pattern in use can be neither put on a second time nor
 * decomposed.
 */
function askedSpare(role: Role, uid: number): Pattern {
  if (allWearers(role).some(worn => Object.values(worn).includes(uid))) refuse(ResultCode.ConditionNotMet);
  return askedPattern(role, uid);
}

/**
 * Rows are keyed by star and level, so a five-star pattern at level 11 reads '5-11'. An unset
 * level counts as 0.
 */
function stepOf(role: Role, { id, stre = 0 }: Pattern) {
  return role.tables.materialContainer.getPatternStrengDefine(
    `${patternRow(role, id)!.cfgData.star}-${stre}`,
  )!;
}

/**
 * Takes no payment; callers settle that first. The level is raised before the check, so
 * addsSecondPro judges the level just reached, and the list is created beforehand so that
 * growSecondPros gets the pattern's own array.
 */
function raise(role: Role, pattern: Pattern): void {
  pattern.stre = (pattern.stre ?? 0) + 1;
  pattern.secondPros ??= [];
  if (addsSecondPro(pattern.stre)) growSecondPros(role, pattern.id, pattern.secondPros);
}

/** What the slot held goes back to the bag. */
function putOn(role: Role, worn: WornPatterns, uid: number): void {
  // The slot comes from the pattern's row and not from the request, so a pattern can't end up in a
  // slot of another type.
  worn[patternRow(role, askedSpare(role, uid).id)!.cfgData.stype] = uid;
}

/**
 * The role is unused but keeps the signature equal to putOn's, as changePets needs. A uid that
 * this wearer doesn't have on is refused, even if another wearer does.
 */
function takeOff(_role: Role, worn: WornPatterns, uid: number): void {
  delete worn[PATTERN_SLOTS.find(slot => worn[slot] === uid) ?? refuse(ResultCode.NotFound)];
}

function changePets(role: Role, change: typeof putOn, uid: number) {
  change(role, petPatterns(role), uid);
  recompute(role);
  // Read after the change and the recompute, so the answer shows the new slots and power.
  const { patternUids, patternPower } = patternFields(role, petPatterns(role));
  return { patternUids, power: patternPower };
}

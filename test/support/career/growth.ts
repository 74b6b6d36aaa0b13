/** How an ordinary player spends what he has: on everything that is open, without a plan. */
import type { Role } from '@server/kit/Role';
import { equipRow, spareEquips, wornPiece } from '@server/ledger/equipment/equips';
import { allWearers, patternRow, patterns, seatPatterns } from '@server/ledger/equipment/patterns';
import { levelOf, vipOf } from '@server/ledger/level';
import { formOf, heroes, seatOf } from '@server/ledger/lineup/heroes';
import { LEAD_UID, takenSeats } from '@server/ledger/lineup/lineup';
import { petEquipRow, petEquips, petParts } from '@server/ledger/lineup/petEquips';
import { deployedPet } from '@server/ledger/lineup/pets';
import { countOf } from '@server/ledger/pay';
import { stacksOf } from '@server/ledger/stacks';
import { EQUIP_PARTS, EquipPart, MaterialType, Quality } from '@/core/const/items';
import {
  msgBag,
  msgEquip,
  msgFabao,
  msgHero,
  msgMount,
  msgPattern,
  msgPet,
  msgPlayer,
  msgSeat,
  msgShenbing,
  msgSpirit,
  msgWing,
  msgZhaohuan,
} from '@/generated/messages';
import { godActivationTarget } from '@/services/hero/formulas';
import { fitsCost } from '@/services/hero/recipes';
import { PARTNER_SEATS, vipOfSeat } from '@/services/seat/seats';
import { TAKES_MS, type Visit } from './Visit';

const PILLS = [1, 2, 3, 4, 5, 6];
const WASHES_AT_A_TIME = 5;

const seatsOf = (visit: Visit) => visit.see(role => takenSeats(role).map(({ id }) => id));

export async function grow(visit: Visit): Promise<void> {
  await unpack(visit);
  await gatherPartners(visit);
  await dress(visit);
  await trainSeats(visit);
  await feed(visit);
  await raisePet(visit);
  await wearPatterns(visit);
  await visit.try(msgPlayer.CSPlayerReincarnated);
}

async function unpack(visit: Visit): Promise<void> {
  for (const { t, id, n } of visit.see(stacksOf)) {
    const cost = visit.tables.recoveryContainer.getFusionDefine(id)?.cfgData.cost ?? Infinity;
    if (t === MaterialType.Gift && n > 0)
      await visit.try(msgBag.CSBagGift, { giftId: id, num: n, selectKey: 1 });
    if (n >= cost) await visit.try(msgBag.CSBugFusion, { fusionId: id, num: Math.floor(n / cost) });
  }
}

async function gatherPartners(visit: Visit): Promise<void> {
  await visit.repeat(msgZhaohuan.CSZhaohuanSuperbCall);
  await visit.repeat(msgZhaohuan.CSZhaohuanFriendlyCall);
  for (let step = visit.see(nextAdvance); step; step = visit.see(nextAdvance)) {
    const { heroUid, heroCid, heroUids } = step;
    const reply = heroUid
      ? await visit.try(msgHero.CSHeroAwaken, { heroUid, heroUids })
      : await visit.try(msgHero.CSHeroMix, { heroCid, heroUids });
    if (!reply) break;
  }
  const best = visit.see(bestPartners);
  if (best.some(hero => !hero.isSeated)) {
    const putOnDict = Object.fromEntries(best.map(({ uid }, place) => [PARTNER_SEATS[place], uid]));
    await visit.try(msgSeat.CSSeatPutOnHero, { putOnDict });
  }
  for (const { uid } of best.toSorted((a, b) => a.level - b.level))
    await visit.try(msgHero.CSHeroUpgrade, { heroUid: uid, isAuto: true });
}

function partnersOf(role: Role) {
  const partners = heroes.all(role).filter(({ uid }) => uid !== LEAD_UID);
  return partners
    .map(hero => ({ ...hero, form: formOf(role, hero), isSeated: seatOf(role, hero) !== undefined }))
    .sort((a, b) => worth(b.form) - worth(a.form) || b.level - a.level);
}

const worth = ({ cfgData: { qual, star } }: ReturnType<typeof formOf>) => 100 * qual + star;

function bestPartners(role: Role) {
  const all = partnersOf(role);
  const same = (hero: (typeof all)[number]) => hero.form.cfgData.same;
  const seats = PARTNER_SEATS.filter(seat => vipOfSeat(seat) <= vipOf(role));
  return all.filter(hero => hero === all.find(other => same(other) === same(hero))).slice(0, seats.length);
}

/** The best partner that can be merged or awakened at the cost of those who won't fight. */
function nextAdvance(role: Role) {
  const all = partnersOf(role);
  const kept = bestPartners(role).map(({ uid }) => uid);
  for (const { uid, id, form } of all.filter(({ form }) => form.canMerge || form.canAwaken)) {
    if (form.canAwaken && !kept.includes(uid)) continue;
    const spare = all
      .filter(hero => hero.uid !== uid && !hero.isSeated && !kept.includes(hero.uid))
      .reverse();
    const places = form.recipe.flatMap(entry => Array.from({ length: entry.num }, () => entry));
    const heroUids = places.flatMap((entry, place) => {
      if (place === 0 && form.canMerge) return uid;
      const index = spare.findIndex(hero => fitsCost(entry, hero.form));
      return index < 0 ? [] : spare.splice(index, 1)[0].uid;
    });
    if (heroUids.length === places.length)
      return { heroUid: form.canAwaken ? uid : 0, heroCid: id, heroUids };
  }
  return undefined;
}

async function dress(visit: Visit): Promise<void> {
  for (const seatId of seatsOf(visit)) {
    await visit.try(msgSeat.CSSeatPutOnEquip, { seatId }, TAKES_MS.repeat);
    await visit.try(msgSeat.CSSeatJewelPutOn, { seatId }, TAKES_MS.repeat);
  }
  await wearGodPieces(visit);
  const equipUids = visit.see(role =>
    spareEquips(role)
      .filter(({ id }) => equipRow(role, id)!.cfgData.wearLv <= levelOf(role))
      .filter(({ id }) => equipRow(role, id)!.cfgData.qual < Quality.Red)
      .map(({ uid }) => uid),
  );
  if (equipUids.length > 0) await visit.try(msgEquip.CSEquipDecompose, { equipUids });
  const equipUid = visit.see(role => wornPiece(role, takenSeats(role)[0], EquipPart.Weapon)?.uid);
  for (let washes = 0; washes < WASHES_AT_A_TIME; washes++)
    if (!(await visit.try(msgEquip.CSEquipWash, { equipUid }))) break;
}

/** He makes them for the lead, and lifts them as the fragments come. */
async function wearGodPieces(visit: Visit): Promise<void> {
  for (const part of EQUIP_PARTS) {
    const { equipUid, equipId } = visit.see(role => {
      const worn = wornPiece(role, takenSeats(role)[0], part);
      const buyer = { tables: role.tables, level: levelOf(role), countOf: countOf.bind(null, role) };
      return { equipUid: worn?.uid, equipId: godActivationTarget(buyer, part, equipRow(role, worn?.id)) };
    });
    if (!(await visit.try(msgSeat.CSSeatEquipCompose, { seatId: 0, equipId })))
      await visit.try(msgEquip.CSEquipUpgrade, { equipUid });
  }
}

/** Seat after seat, so that they rise together. */
async function trainSeats(visit: Visit): Promise<void> {
  const { CSSeatEquipStre, CSSeatEquipRefine, CSSeatEquipForge, CSSeatVein } = msgSeat;
  for (const step of [CSSeatEquipStre, CSSeatEquipRefine, CSSeatEquipForge, CSSeatVein]) {
    const waiting = seatsOf(visit).reverse();
    for (let seatId = waiting.shift(); seatId !== undefined; seatId = waiting.shift())
      if (await visit.try<{ seatId: number }, object>(step, { seatId }, TAKES_MS.repeat))
        waiting.push(seatId);
  }
  for (const seatId of seatsOf(visit))
    for (const medicineId of PILLS) await visit.repeat(msgSeat.CSSeatMedicine, { seatId, medicineId });
  await visit.try(msgHero.CSHeroTalen);
}

async function feed(visit: Visit): Promise<void> {
  await visit.repeat(msgMount.CSMountUpgrade);
  await visit.repeat(msgWing.CSWingUpgrade);
  for (const step of [msgMount.CSMountequipPuton, msgWing.CSWingequipPuton])
    await visit.try<object, object>(step);
  for (const step of [msgMount.CSMountequipStre, msgWing.CSWingequipStre]) await visit.repeat<object>(step);
  const spiritId = (await visit.try(msgSpirit.CSSpiritQuery, {}, 0))?.putonSpiritId;
  await visit.repeat(msgSpirit.CSSpiritUpgrade, { spiritId });
  await visit.repeat(msgFabao.CSFabaoUpgrade, { seatId: 0 });
  const [weapon] = (await visit.try(msgShenbing.CSShenbingQuery, {}, 0))?.shenbings ?? [];
  if (weapon) await visit.repeat(msgShenbing.CSShenbingUpgrade, { shenbingId: weapon.id });
}

async function raisePet(visit: Visit): Promise<void> {
  const petUid = visit.see(deployedPet)?.uid;
  if (petUid === undefined) return;
  while (await visit.try(msgPet.CSPetUpgrade, { petUid, isBuy: visit.hasIngotsToSpare }, TAKES_MS.repeat));
  await visit.try(msgPet.CSPetequipStre);
  const pieces = visit.see(role =>
    petEquips.all(role).filter(({ id }) => !petParts(role)[petEquipRow(role, id)!.stype].petequipUid),
  );
  for (const { uid } of pieces) await visit.try(msgPet.CSPetequipPuton, { petequipUid: uid });
}

async function wearPatterns(visit: Visit): Promise<void> {
  for (let next = visit.see(nextPattern); next; next = visit.see(nextPattern))
    if (!(await visit.try(msgSeat.CSSeatPatternPuton, next))) break;
  for (const patternUid of visit.see(role => Object.values(seatPatterns(role, takenSeats(role)[0]))))
    await visit.try(msgPattern.CSPatternStre, { patternUid, isAuto: true });
}

/** A spare pattern, and a seat whose slot for it is empty. */
function nextPattern(role: Role) {
  const worn = allWearers(role).flatMap(Object.values);
  for (const { id, uid } of patterns.all(role).filter(({ uid }) => !worn.includes(uid))) {
    const seat = takenSeats(role).find(
      seat => !seatPatterns(role, seat)[patternRow(role, id)!.cfgData.stype],
    );
    if (seat) return { seatId: seat.id, patternUid: uid };
  }
  return undefined;
}

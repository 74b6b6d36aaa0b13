/*
 * Proposes field values for single requests, made from what the role holds and from the tables it
 * reads. Each entry lists candidates for the caller to send in turn; nothing is sent or changed
 * here. Where a request uses things up, the entry starts from the spare ones and `filled` chooses
 * the uids for the recipe. A recipe that cannot be filled adds no candidate, so a list may be
 * empty.
 */
import { CUSTOM_GIFT_CHOICES } from '@/core/const/activity/activity';
import { EquipPart } from '@/core/const/items';
import { BuyType, MarketType } from '@/core/const/trade/market';
import { FABAO_SLOTS } from '@/services/fabao/fabaoRules';
import { fitsCost } from '@/services/hero/recipes';
import { fitsAdvance } from '@/services/pet/equipRules';
import { humblestParty } from '@/services/task/offerRules';
import type { Role } from '../../kit/Role';
import { fabaoEquips, fabaoOf, isWorn, pieceRow } from '../../ledger/equipment/fabaos';
import { formOf, heroes, seatOf } from '../../ledger/lineup/heroes';
import { LEAD_UID, takenSeats } from '../../ledger/lineup/lineup';
import { isOnPets, petEquipRow, petEquips } from '../../ledger/lineup/petEquips';
import { deployedPet, pets } from '../../ledger/lineup/pets';
import { listingsOn, lotOf } from '../../market/auctions';
import type { Values } from './Sandbox';

/**
 * Values for requests that no guess would satisfy, mostly since what they use up must fit a recipe entry by entry.
 * The first that is accepted will do.
 */
export const FITTING: Partial<Record<string, (role: Role) => Values[]>> = {
  CSHeroMix(role) {
    // The request names the kind of hero and not one hero, so the hero whose form is looked at may
    // itself be among the uids.
    const spare = spareHeroes(role);
    return spare.flatMap(({ form }) => {
      const heroUids =
        form.canMerge && filled(form.recipe, spare, (entry, other) => fitsCost(entry, other.form));
      return heroUids ? { heroCid: form.cfgData.id, heroUids } : [];
    });
  },

  CSHeroAwaken(role) {
    const spare = spareHeroes(role);
    return spare.flatMap(hero => {
      // The hero to awaken must not be counted among those it uses up.
      const others = spare.filter(other => other !== hero);
      const { canAwaken, recipe } = hero.form;
      const heroUids = canAwaken && filled(recipe, others, (entry, other) => fitsCost(entry, other.form));
      return heroUids ? { heroUid: hero.uid, heroUids } : [];
    });
  },

  CSPetCompose(role) {
    // The first two pets that are not deployed; with fewer, a uid stays undefined and the
    // candidate is still sent.
    const [mainPetUid, pvicPetUid] = pets
      .all(role)
      .filter(pet => pet !== deployedPet(role))
      .map(pet => pet.uid);
    return [{ mainPetUid, pvicPetUid }];
  },

  CSPetequipMix(role) {
    const spare = petEquips.all(role).filter(({ uid }) => !isOnPets(role, uid));
    return spare.flatMap(piece => {
      const others = spare.filter(other => other !== piece);
      // A missing `mixCost` counts as an empty recipe, which `filled` answers with an empty list.
      // That list is truthy, so the piece is still proposed; a piece without `mixId` is not.
      const { mixId, mixCost = [] } = petEquipRow(role, piece.id)!;
      const petequipUids =
        mixId && filled(mixCost, others, (entry, { id }) => fitsAdvance(petEquipRow(role, id)!, entry));
      return petequipUids ? { petequipUid: piece.uid, petequipUids } : [];
    });
  },

  CSFabaoequipMix(role) {
    const spare = spareFabaos(role);
    return spare.flatMap(piece => {
      // As with pet pieces, the piece to be mixed is kept out of its own cost.
      const others = spare.filter(other => other !== piece);
      const { mixId, mixCost = [] } = pieceRow(role, piece.id)!.cfgData;
      const fabaoequipUids =
        mixId && filled(mixCost, others, (entry, { id }) => pieceRow(role, id)!.meets(entry));
      return fabaoequipUids ? { fabaoequipUid: piece.uid, fabaoequipUids } : [];
    });
  },

  /** The rich account's weapon is a step from its first inner part. */
  CSLeimingQuench: () => [{ seatId: 0, partsId: EquipPart.Weapon }],
  CSLeimingPartsQuench: () => [{ seatId: 0, partsId: EquipPart.Weapon, leimingPartsId: 1 }],

  /** One treasure's pieces, for a seat that has none yet. */
  CSFabaoPuton(role) {
    const seats = takenSeats(role).filter(seat => !fabaoOf(role, seat).fabaoId);
    return seats.flatMap(seat => {
      // The first empty slot of the seat. With none empty, `slot` is undefined and is matched
      // against the pieces like any other value.
      const slot = FABAO_SLOTS.find(each => !fabaoOf(role, seat).putonDict[each]);
      const fitting = spareFabaos(role).filter(({ id }) => {
        const { stype, ascription } = pieceRow(role, id)!.cfgData;
        return stype === slot && ascription === 2;
      });
      return fitting.map(({ uid }) => ({ seatId: seat.id, fabaoequipUid: uid }));
    });
  },

  CSOfferStart(role) {
    // The hero's `uid` comes last in the spread, so no field of the table row can replace it.
    const envoys = spareHeroes(role).map(({ uid, form }) => ({ ...form.cfgData, uid }));
    return role.tables.coreContainer.offerTaskMap.values().flatMap(({ cfgData }) => {
      const heroUids = humblestParty(envoys, cfgData)?.map(({ uid }) => uid);
      // Which index holds which task is not looked up, so each party is proposed for all three:
      // two tasks with a party give six candidates.
      return heroUids ? [0, 1, 2].map(taskIdx => ({ taskIdx, heroUids })) : [];
    });
  },

  CSActivityAct26Claims: ({ tables }) =>
    tables.activityContainer.act26Map
      .values()
      .map(({ cfgData: { actid: actId, id } }) => ({ actId, act26Id: `${id}` })),

  CSActivityAct34Claims: ({ tables }) =>
    tables.activityContainer.act34Map.values().map(({ cfgData }) => ({
      actId: cfgData.id,
      optionalIdxs: [...cfgData.optional.keys()].slice(0, CUSTOM_GIFT_CHOICES),
    })),

  CSActivityAct45Buy: ({ tables }) =>
    tables.activityContainer.act45Map
      .values()
      .map(({ cfgData: { actid: actId, id: act45Id } }) => ({ actId, act45Id, num: 1 })),

  CSMarketBuy(role) {
    return listingsOn(role).map(({ goodsUid, itemCid }) => {
      // The price comes from the lot of the item, not from the listing.
      const { price } = lotOf(role, itemCid);
      return { marketType: MarketType.Server, goodsUid, buyType: BuyType.BuyOut, price };
    });
  },
};

/**
 * Heroes that may be used up: neither the lead nor seated. The form is worked out once here, as
 * the recipes compare it many times.
 */
function spareHeroes(role: Role) {
  return heroes
    .all(role)
    .filter(hero => hero.uid !== LEAD_UID && !seatOf(role, hero))
    .map(hero => ({ uid: hero.uid, form: formOf(role, hero) }));
}

const spareFabaos = (role: Role) => fabaoEquips.all(role).filter(({ uid }) => !isWorn(role, uid));

/** The uids that fill a recipe in its order; none where something is missing. */
function filled<Entry extends { num: number }, Piece extends { uid: number }>(
  recipe: readonly Entry[],
  owned: readonly Piece[],
  fits: (entry: Entry, piece: Piece) => boolean,
): number[] | undefined {
  const uids: number[] = [];
  for (const entry of recipe) {
    // Takes pieces in the order they are held, and none twice. With pieces 11, 12 and 13 that fit
    // everything, entries of 2 and 1 take 11 and 12, then 13. Earlier choices are not
    // reconsidered.
    const fitting = owned
      .filter(piece => !uids.includes(piece.uid) && fits(entry, piece))
      .slice(0, entry.num);
    // All or nothing: a single entry that falls short drops the whole recipe, so callers never get
    // a partial list.
    if (fitting.length < entry.num) return undefined;
    uids.push(...fitting.map(({ uid }) => uid));
  }
  return uids;
}

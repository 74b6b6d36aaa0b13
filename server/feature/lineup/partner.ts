/*
 * Answers the requests that level, awaken, merge, reset, decompose and show a player's partners.
 * Uids are first turned into the player's own heroes, lists are held against a recipe where there
 * is one, and `giveUp` then removes what is consumed and returns the experience owed. A hero is
 * changed in place and keeps its uid, and `grown` comes last in each request that changes one,
 * since it refreshes the power before the reply is read.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { ChatLineId } from '@/core/const/social/chat';
import { TaskType } from '@/core/const/TaskType';
import { msgHero } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { fitsCost } from '@/services/hero/recipes';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { smeltYield } from '../../ledger/equipment/smelting';
import { requireFunction } from '../../ledger/functions';
import { grant, resource } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { askedPartner, formOf, type Hero, heroes, seatOf, useUp } from '../../ledger/lineup/heroes';
import { countOf, pay } from '../../ledger/pay';
import { recompute } from '../../ledger/power';
import { did } from '../../ledger/progress';
import { showOff } from '../../ledger/social/showOff';

const MERGING = 2020012;

/** How partners grow, and what becomes of those that are given up. Experience spent on one always comes back. */
export default feature({
  requests: [
    answer(msgHero.CSHeroUpgrade, (role, { heroUid, isAuto }) => {
      const hero = askedPartner(role, heroUid);
      // The cap depends on both the form and the player's level, so it can rise without any change
      // to the partner.
      const cap = formOf(role, hero).levelCap(levelOf(role));
      if (hero.level >= cap) refuse(HeroCode.HERO_MAX_LEVEL);
      const from = hero.level;
      const canPay = ({ n, ...item }: ItemRef) => countOf(role, item) >= n;
      // The price belongs to the level being left: going from 1 to 2 pays row 1. The first round
      // does not ask `canPay`, so missing means lead to a refusal, while later automatic rounds
      // simply stop.
      do pay(role, [priceOfLevel(role, hero.level++)]);
      while (isAuto && hero.level < cap && canPay(priceOfLevel(role, hero.level)));
      did(role, TaskType.HeroUpgrade, hero.level - from);
      return { hero: grown(role, hero) };
    }),

    answer(msgHero.CSHeroAwaken, (role, { heroUid, heroUids }) => {
      const hero = askedPartner(role, heroUid);
      const form = formOf(role, hero);
      if (!form.canAwaken) refuse(ResultCode.AtTheLimit);
      // Without this the hero could fill a place in its own recipe and be used up by its own
      // awakening.
      if (heroUids.includes(heroUid)) refuse(HeroCode.HERO_COST);
      const awards = grant(role, giveUp(role, ingredients(role, form, heroUids)));
      hero.id = form.nextHeroId!;
      did(role, TaskType.HeroAwaken);
      return { hero: grown(role, hero), awards };
    }),

    answer(msgHero.CSHeroMix, (role, { heroCid, heroUids }) => {
      requireFunction(role, MERGING);
      const form = role.tables.materialContainer.getHeroDefine(heroCid);
      // The client names the form that is merged, not the one that results; the latter is
      // `nextHeroId`.
      if (!form?.canMerge) refuse(ResultCode.NotFound);
      const offered = ingredients(role, form, heroUids);
      // Any copy within the first recipe entry may survive. A seated one is preferred so that the
      // lineup keeps its uid; otherwise the first offered stays. With an entry of two and [spare,
      // seated, ...], the seated one is kept.
      const hero = offered.slice(0, form.recipe[0].num).find(copy => seatOf(role, copy)) ?? offered[0];
      const others = offered.filter(other => other !== hero);
      const refund = grant(role, giveUp(role, others));
      hero.id = form.nextHeroId!;
      did(role, TaskType.HeroMerge);
      return { hero: grown(role, hero), awards: [{ t: MaterialType.Hero, id: hero.id, n: 1 }, ...refund] };
    }),

    answer(msgHero.CSHeroReborn, (role, { heroUid }) => {
      const hero = askedPartner(role, heroUid);
      if (hero.level <= 1) refuse(ResultCode.LevelTooLow);
      pay(role, [GameConst.hero_reborn_cost]);
      // The refund is worked out from the level, so it has to come before the reset to 1.
      const awards = grant(role, spentOn(role, hero));
      hero.level = 1;
      return { hero: grown(role, hero), awards };
    }),

    answer(msgHero.CSHeroDecompose, (role, { heroUids }) => {
      const partners = askedPartners(role, heroUids);
      const yields = partners.flatMap(({ id }) => smeltYield(role, id));
      return { awards: grant(role, [...yields, ...giveUp(role, partners)]) };
    }),

    answer(msgHero.CSHeroShow, (role, { heroUid }) => {
      showOff(role, ChatLineId.HeroShow, { hero: heroes.record(role, askedPartner(role, heroUid)) });
    }),
  ],
});

/** The record for a reply. That comes after the notices, so it must not tell an older strength than they. */
function grown(role: Role, hero: Hero) {
  heroes.changed(role, hero);
  recompute(role);
  role.turn.settle();
  return heroes.record(role, hero);
}

/**
 * Repeated uids are refused before any lookup, because a hero named twice would fill two places or
 * be refunded twice. An empty list is refused as well.
 */
function askedPartners(role: Role, uids: readonly number[]): Hero[] {
  if (uids.length === 0 || new Set(uids).size < uids.length) refuse(ResultCode.BadRequest);
  return uids.map(uid => askedPartner(role, uid));
}

/** The partners that fill a form's recipe exactly, entry after entry. */
function ingredients(role: Role, { recipe }: HeroDefine, uids: readonly number[]): Hero[] {
  // Spreads the entries into single places: amounts of 2 and 3 become five places, and the uid at
  // index 3 must fit the second entry.
  const places = recipe.flatMap(entry => Array.from({ length: entry.num }, () => entry));
  if (uids.length !== places.length) refuse(HeroCode.HERO_COST);
  const partners = askedPartners(role, uids);
  if (!partners.every((hero, place) => fitsCost(places[place], formOf(role, hero))))
    refuse(HeroCode.HERO_COST);
  return partners;
}

/** Uses partners up, and returns what is owed for their levels. */
function giveUp(role: Role, partners: readonly Hero[]): ItemRef[] {
  // The hero objects stay readable after removal, so their levels can still be priced below.
  for (const hero of partners) useUp(role, hero);
  return partners.flatMap(hero => spentOn(role, hero));
}

/**
 * Adds up what the levels cost by today's table and not by a stored sum. Level 4 yields the prices
 * of levels 1, 2 and 3; level 1 yields nothing.
 */
function spentOn(role: Role, { level }: Hero): ItemRef[] {
  return Array.from({ length: level - 1 }, (_, index) => priceOfLevel(role, index + 1));
}

function priceOfLevel(role: Role, level: number): ItemRef {
  const row = role.tables.materialContainer.getHeroExp(level) ?? refuse(HeroCode.HERO_MAX_LEVEL);
  return resource(ResourceId.HeroExp, row.cfgData.exp);
}

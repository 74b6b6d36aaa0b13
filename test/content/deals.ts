import type { Containers } from '@/config/Containers';
import { HeroKind } from '@/config/rows/hero';
import { GiftKind } from '@/config/rows/item';
import { HUNT_POINTS } from '@/core/const/activity/draws';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { CallKind } from '@/core/const/lineup/call';
import { ShopType } from '@/core/const/trade/shop';
import { godPrice } from '@/services/equip/godEquipCost';
import { fitsCost } from '@/services/hero/recipes';
import { worthOf } from '@/services/jewel/jewelRules';
import { fitsAdvance } from '@/services/pet/equipRules';
import { coreItems } from '@/services/pet/formulas';

type Amount = [id: number, n: number];

/** One way of turning goods into others. */
export interface Deal {
  name: string;
  /** Of each entry any of the ids will do. */
  price: [ids: number[], n: number][];
  /** Where luck decides, what it brings on average. */
  goods: Amount[];
}

/** How often a merge of jewels makes double. */
const JEWEL_CRITS = 0.05;

/** The longest chain of deals that is followed. */
const MOST_STEPS = 30;
const ROUNDING = 1.000001;

const one = (...ids: number[]): Deal['price'][number] => [ids, 1];
const given = ({ id, n }: ItemRef): Deal['price'][number] => [[id], n];
const times = (factor: number, amounts: Amount[]) => amounts.map(([id, n]): Amount => [id, n * factor]);
const dataOf = <Data>(table: { values(): { cfgData: Data }[] }) => table.values().map(row => row.cfgData);

/** All deals that a player can come back to, by what he buys, opens, merges, makes and takes apart. */
export function dealsOf(cfg: Containers): Deal[] {
  const {
    materialContainer: items,
    recoveryContainer: rewards,
    sectContainer: sects,
    shopContainer: shops,
  } = cfg;
  const unpacked = ({ t, id, n }: ItemRef): Amount[] =>
    t === MaterialType.Award ? times(n, packageOf(id)) : [[id, n]];
  const packageOf = (rewardId: number) => {
    const { reward, show = [] } = rewards.getRewardDefine(rewardId)!.cfgData;
    return (reward ?? show).flatMap(unpacked);
  };
  const deals: Deal[] = [];
  const add = (name: string, price: Deal['price'], goods: Amount[]) => deals.push({ name, price, goods });

  add('diamonds', [one(ResourceId.Diamond)], [[ResourceId.Gold, GameConst.common_diamonds_to_gold]]);
  for (const shop of Object.values(ShopType).filter(shop => typeof shop === 'number')) {
    for (const { goodsDefine } of shops.getOffers(shop))
      add(`goods ${goodsDefine.cfgData.id}`, [given(goodsDefine.cost)], unpacked(goodsDefine.goods));
  }
  for (const { id, stype, item, itemnum, price, floor } of dataOf(items.marketMap)) {
    const goods = unpacked({ t: stype, id: item, n: itemnum });
    add(`lot ${id} kept`, [one(id)], goods);
    add(`lot ${id} sold`, [one(id)], [[ResourceId.Gold, price]]);
    add(`lot ${id} won`, [[[ResourceId.Gold], floor]], goods);
  }

  for (const { id, stype, reward } of dataOf(items.giftMap)) {
    for (const rewardId of typeof reward === 'number' ? [reward] : Object.values(reward)) {
      const content = packageOf(rewardId);
      add(`gift ${id}`, [one(id)], stype === GiftKind.Chance ? times(1 / content.length, content) : content);
    }
  }
  for (const kind of [CallKind.Friendly, CallKind.Senior]) {
    const row = cfg.activityContainer.getCallDefine(kind)!;
    const { pools, prob } = row.cfgData;
    const drawn = pools.flatMap((pool, index) =>
      times(prob[index] / 100 / pool.length, pool.flatMap(unpacked)),
    );
    add(`summons ${kind}`, [given(row.priceOf(true))], times(10, drawn));
  }

  const { act15Map, act15LuckyMap, act15RewardMap, act23Map } = cfg.activityContainer;
  for (const hunt of dataOf(act15Map)) {
    const isOfHunt = ({ id }: { id: string }) => id.startsWith(`${hunt.id}-`);
    const lots = dataOf(act15RewardMap)
      .filter(isOfHunt)
      .flatMap(({ reward }) => Object.entries(reward));
    const all = lots.reduce((sum, [, n]) => sum + n, 0);
    const wins = lots.flatMap(([rewardId, n]) => times(n / all, packageOf(Number(rewardId))));
    const luck = dataOf(act15LuckyMap)
      .filter(isOfHunt)
      .flatMap(({ reward }) => times(hunt.lucky / hunt.maxlucky, packageOf(reward)));
    for (const { num, cost } of hunt.cost)
      add(`hunt ${hunt.id}`, [given(cost)], times(num, [...wins, ...luck, [HUNT_POINTS.id, HUNT_POINTS.n]]));
  }
  const topLevel = Math.max(...dataOf(cfg.userContainer.userlvMap).map(({ id }) => id));
  for (const shake of act23Map.values()) {
    const { id, cost, crit } = shake.cfgData;
    const best = Math.max(...Object.keys(crit).map(Number)) * shake.coinsAt(topLevel);
    if (cost) add(`shake ${id}`, [given(cost)], [[ResourceId.Coin, best]]);
  }

  for (const [fruit, devote] of Object.entries(GameConst.crops_beast_contribute))
    add(`fruit ${fruit}`, [one(Number(fruit))], [[ResourceId.SectDevote, devote]]);
  for (const { id, cost, contribute } of dataOf(sects.sectPartyMap))
    add(`dish ${id}`, [given(cost)], [[ResourceId.SectDevote, contribute]]);

  const partners = items.heroMap.where({ stype: HeroKind.Partner });
  for (const hero of partners.filter(hero => hero.nextHeroId)) {
    const { id } = hero.cfgData;
    const fits = hero.recipe.map((entry): Deal['price'][number] => [
      partners.filter(other => fitsCost(entry, other)).map(other => other.cfgData.id),
      entry.num,
    ]);
    add(`next form of ${id}`, hero.canAwaken ? [one(id), ...fits] : fits, [[hero.nextHeroId!, 1]]);
  }
  for (const { id, cost, reward } of dataOf(rewards.mFusionMap))
    add(`fusion of ${id}`, [[[id], cost]], packageOf(reward));
  for (const { id, next } of dataOf(items.jewelMap))
    if (next) add(`merge of ${id}`, [[[id], worthOf(2)]], [[next, 1 + JEWEL_CRITS]]);
  for (const core of items.getAllNeidanDefines()) {
    const [own, essence] = coreItems(core);
    add(`core ${core.cfgData.id} forgotten`, [given(own)], [[essence.id, 1]]);
  }

  const petPieces = dataOf(items.petEquipMap);
  for (const { id, mixId, mixCost = [] } of petPieces) {
    const fits = mixCost.map((entry): Deal['price'][number] => [
      petPieces.filter(other => fitsAdvance(other, entry)).map(other => other.id),
      entry.num,
    ]);
    if (mixId) add(`advance of ${id}`, [one(id), ...fits], [[mixId, 1]]);
  }
  const treasures = items.fabaoEquipMap.values();
  for (const { id, mixId, mixCost = [] } of dataOf(items.fabaoEquipMap)) {
    const fits = mixCost.map((entry): Deal['price'][number] => [
      treasures.filter(other => other.meets(entry)).map(other => other.cfgData.id),
      entry.num,
    ]);
    if (mixId) add(`advance of ${id}`, [one(id), ...fits], [[mixId, 1]]);
  }
  const gods = items.equipMap.where({ isGod: 1 });
  for (const god of gods.filter(({ cfgData }) => cfgData.wearLv >= GameConst.equip_initial_level)) {
    const { id, stype, wearLv } = god.cfgData;
    add(`god piece ${id}`, [given(godPrice(cfg.forgetContainer, god))], [[id, 1]]);
    for (const from of gods.filter(({ cfgData }) => cfgData.stype === stype && cfgData.wearLv < wearLv))
      add(
        `god piece ${id}`,
        [one(from.cfgData.id), given(godPrice(cfg.forgetContainer, god, from))],
        [[id, 1]],
      );
  }

  for (const { id, reward } of dataOf(rewards.mRecoveryMap))
    add(`remains of ${id}`, [one(id)], packageOf(reward));
  for (const { id, star } of dataOf(items.patternMap)) {
    const spent: Deal['price'] = [one(id)];
    for (let level = 0; ; level++) {
      const step = items.getPatternStrengDefine(`${star}-${level}`)?.cfgData;
      if (!step) break;
      add(`pattern ${id} at ${level}`, [...spent], packageOf(step.return));
      spent.push(...(step.cost ?? []).map(given));
    }
  }
  return deals;
}

/** What a currency can buy and then turn into more of itself, with what it costs and what it brings. */
export function gainsOf(currency: number, deals: readonly Deal[]): string[] {
  const costs = new Map([[currency, 1]]);
  const worths = new Map([[currency, 1]]);
  const costOf = (id: number) => costs.get(id) ?? Number.POSITIVE_INFINITY;
  const worthOf = (id: number) => worths.get(id) ?? 0;
  for (let isSettled = false, round = 0; !isSettled && round < MOST_STEPS; round++) {
    isSettled = true;
    const settle = (values: Map<number, number>, id: number, value: number) => {
      if (id === currency) return;
      isSettled = false;
      values.set(id, value);
    };
    for (const { price, goods } of deals) {
      const cost = price.reduce((sum, [ids, n]) => sum + n * Math.min(...ids.map(costOf)), 0);
      for (const [id, n] of goods) if (cost / n < costOf(id) / ROUNDING) settle(costs, id, cost / n);
      const [[ids, n], ...others] = price;
      if (others.length > 0 || ids.length > 1) continue;
      const worth = goods.reduce((sum, [id, count]) => sum + count * worthOf(id), 0) / n;
      if (worth > worthOf(ids[0]) * ROUNDING) settle(worths, ids[0], worth);
    }
  }
  const gaining = [...worths].filter(([id, worth]) => worth > costOf(id) * ROUNDING);
  return gaining.map(([id, worth]) => `item ${id} for ${costOf(id)} brings ${worth}`);
}

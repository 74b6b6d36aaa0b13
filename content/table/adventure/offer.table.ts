/*
 * Defines the five offers that partners can be sent on and the eight level tiers that decide how
 * many offers appear and which. The keys of a tier's `task` match the offers' `id`, not their
 * `qual`, which starts at 2. The weights in each tier add up to 100, so raising one means lowering
 * another.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, ingots, props, resource } from '../amounts';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { Rewards } from '../shared';

/**
 * Filled while the export below is being evaluated. `cfgReward` stands after `cfgOfferList`, so
 * all five bundles have been added by the time the rows are read.
 */
const rewards = new Rewards(LocationIds.Task.OfferTaskView);
/**
 * One array shared by all eight tiers, so a new price applies to each of them.
 */
const refresh = [ingots(50)];

// biome-ignore format: a table
export default defineTables({
  cfgOfferList: [
    { id: 1, name: '江湖平乱', qual: 2, time: 7200, hero: [4, 2, 2], star: 0, des: '至少1个SR品质伙伴', reward: rewards.add(coins(30_000)) },
    { id: 2, name: '护送镖车', qual: 3, time: 7200, hero: [4, 2, 2], star: 1, des: '至少1个SR品质伙伴且觉醒星数1星以上', reward: rewards.add(resource(ResourceId.HeroExp, 10_000)) },
    { id: 3, name: '炼制仙丹', qual: 4, time: 10_800, hero: [5, 2, 2], star: 0, des: '至少1个SSR品质伙伴', reward: rewards.add(ingots(30)) },
    { id: 4, name: '降妖除魔', qual: 5, time: 14_400, hero: [5, 5, 2], star: 1, des: '至少2个SSR品质伙伴且觉醒星数1星以上', reward: rewards.add(ingots(60)) },
    { id: 5, name: '镇守天门', qual: 5, time: 21_600, hero: [5, 5, 2], star: 4, des: '至少2个SSR品质伙伴且觉醒星数4星以上', reward: rewards.add(props(PropsId.SummonCharm, 1)) },
  ],
  cfgOffer: [
    { id: 1, level: 50, total: 4, task: { 1: 50, 2: 30, 3: 20 }, refresh },
    { id: 2, level: 80, total: 5, task: { 1: 35, 2: 40, 3: 25 }, refresh },
    { id: 3, level: 100, total: 5, task: { 1: 20, 2: 40, 3: 30, 4: 10 }, refresh },
    { id: 4, level: 120, total: 6, task: { 2: 40, 3: 40, 4: 20 }, refresh },
    { id: 5, level: 135, total: 6, task: { 2: 20, 3: 50, 4: 25, 5: 5 }, refresh },
    { id: 6, level: 150, total: 7, task: { 3: 62, 4: 30, 5: 8 }, refresh },
    { id: 7, level: 165, total: 7, task: { 3: 53, 4: 35, 5: 12 }, refresh },
    { id: 8, level: 180, total: 8, task: { 3: 45, 4: 40, 5: 15 }, refresh },
  ],
  cfgReward: rewards.rows,
});

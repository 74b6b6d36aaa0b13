/*
 * Sets the rewards for sharing and for two further entries of cfgAct46, with hand-numbered reward
 * rows that each table refers to by id.
 */
import { ActId } from '@/core/const/activity/activity';
import { coins, ingots, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { prize as p } from './drawPrizes';

/**
 * A key, not a count: cfgAct32 points with it to the cfgFrequency row, whose max is 3.
 */
const SHARES = 78;

export default defineTables({
  cfgAct32: [{ id: ActId.ActShare, reward: 32210001, times: SHARES, cd: 900 }],
  cfgAct46: [
    { id: 24002, reward: 32210003 },
    { id: 24003, reward: 32210004 },
  ],
  cfgFrequency: [{ id: SHARES, max: 3, value: { dayReset: 1 } }],
  cfgReward: [
    rewardOf(32210001, ingots(20), coins(20_000), p.feed(10)),
    rewardOf(32210003, ingots(100), p.summons(1), p.feed(30)),
    rewardOf(32210004, ingots(100), p.charms(2), p.feathers(30)),
  ],
});

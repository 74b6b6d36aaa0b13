/*
 * Defines the ghosts that roam the story map, what beating them pays, the map figure that opens
 * their window, and the daily task that counts the fights. A ghost's star is its position in one
 * list, and that position gives its id, its reward and its percentage. The same formula yields
 * both the reward and the text that announces it.
 */
import { GHOST_FUNCTION } from '@/core/const/activity/activity';
import { NpcType, PreyNpc } from '@/core/const/adventure/map';
import { Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { dailyTasks } from '../adventure/dailyTasks';
import { coins, resource, rewardOf } from '../amounts';
import { monsterId } from '../battle/monster.table';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';

/**
 * Rewards run on from here by star, so the six ghosts use 17000001 to 17000006.
 */
const FIRST_REWARD = 17000001;

/** By star. */
const GHOSTS = [
  monsterId('提灯鬼', Quality.Blue),
  monsterId('提灯鬼', Quality.Blue),
  monsterId('业火判官', Quality.Blue),
  monsterId('业火判官', Quality.Blue),
  monsterId('赤炎鬼王', Quality.Purple),
  monsterId('赤炎鬼王', Quality.Orange),
];

/**
 * The index starts at 0, so one star is 100 and six stars are 200. At 100 the spoils are 500 Exp,
 * 250 HeroExp and 5 coins; at 200 they are double.
 */
const percentOf = (index: number) => 100 + 20 * index;

/** Before the factors of the player's level; a ghost of one star is worth some fifteen idle fights. */
const spoils = (percent: number) => [
  resource(ResourceId.Exp, 5 * percent),
  resource(ResourceId.HeroExp, 2.5 * percent),
  coins(percent / 20),
];

/**
 * The daily task sets each yield to 1 because it names the kinds of reward, not their amounts.
 * dailyTasks is spread last, so a table it returned under a name already used above would replace
 * that one whole instead of adding to it.
 */
export default defineTables({
  cfgGrabGhost: GHOSTS.map((role, index) => ({
    id: index + 1,
    role,
    reward: FIRST_REWARD + index,
    des: `${percentOf(index)}%经验灵元奖励`,
  })),
  cfgReward: GHOSTS.map((_, index) => rewardOf(FIRST_REWARD + index, ...spoils(percentOf(index)))),
  cfgNpc: [
    {
      id: PreyNpc.Ghost,
      type: NpcType.Placed,
      name: '抓鬼NPC',
      direction: 1,
      openParam: { loc: LocationIds.Activity.GrabGhostInfoView },
    },
  ],
  ...dailyTasks({
    id: 10,
    name: '抓鬼',
    way: JumpId.GhostHunt,
    open: GHOST_FUNCTION,
    counts: { frequency: TimesId.Hunts },
    active: 2,
    max: 10,
    retrieve: { id: 4, cost: 3 },
    des: '主线路上有鬼怪出没，星级越高，经验与灵元越多。',
    yields: spoils(100).map(item => ({ ...item, n: 1 })),
  }),
});

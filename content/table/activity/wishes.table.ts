/*
 * Sets out eight wishes in turn, each with its recharge sum and the pool it draws from, and turns
 * the three pools into odds rows and prize packages. Wishes, odds and packages are joined only by
 * the pool's position in `POOLS`, counted from 1. In each pool the seven materials weigh 70 and
 * the prizes before them 30, so the weights add up to 100.
 */
import { coins, ingots, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { type Chance, oddsOf, prize as p } from './drawPrizes';

/**
 * Pool 1 has this id and pool 3 has 32220003; reordering the pools changes what each package
 * holds.
 */
const FIRST_PACKAGE = 32220001;

/** What every pool ends with, `n` times over. */
const materials = (n: number): Chance[] => [
  [p.refine(40 * n), 10],
  [p.wash(20 * n), 10],
  [p.feed(50 * n), 10],
  [p.feathers(50 * n), 10],
  [p.petPills(50 * n), 10],
  [p.sweets(50 * n), 10],
  [coins(100_000 * n), 10],
];

/** A pool's package shows its prizes in the order of its odds. */
const POOLS: Chance[][] = [
  [
    [p.partner(), 1],
    [ingots(888), 1],
    [p.jewelBox(), 3],
    [p.fragments(5), 5],
    [p.summons(2), 6],
    [p.charms(3), 6],
    [ingots(188), 8],
    ...materials(1),
  ],
  [
    [p.rareEgg(), 2],
    [ingots(1888), 1],
    [p.jewelBox(), 4],
    [p.fragments(10), 5],
    [p.summons(3), 6],
    [p.greatCharms(2), 6],
    [ingots(288), 6],
    ...materials(2),
  ],
  [
    [p.greatPartner(), 1],
    [p.divineEgg(), 1],
    [ingots(2888), 2],
    [p.jewelBox(2), 4],
    [p.fragments(20), 5],
    [p.summons(5), 5],
    [p.greatCharms(4), 6],
    [ingots(588), 6],
    ...materials(3),
  ],
];

/**
 * The position gives `times`, so the two rows of 198 are separate wishes, the seventh and the
 * eighth.
 */
const WISHES: [rmb: number, pool: number][] = [
  [0, 1],
  [6, 2],
  [12, 2],
  [30, 2],
  [50, 2],
  [98, 3],
  [198, 3],
  [198, 3],
];

export default defineTables({
  cfgAct33: WISHES.map(([rmb, prob], index) => ({
    id: 10001 + index,
    actid: 25001,
    times: index + 1,
    rmb,
    reward: FIRST_PACKAGE + prob - 1,
    cost: [ingots(100)],
    prob,
  })),
  cfgAct33_explain: POOLS.flatMap((chances, index) => oddsOf(index + 1, chances)),
  cfgReward: POOLS.map((chances, index) => rewardOf(FIRST_PACKAGE + index, ...chances.map(([item]) => item))),
});

/*
 * Lists the counters that limit how often something can be done, most of them reset daily. Two
 * small builders make the usual rows, and a counter with paid extra uses becomes a pair: the
 * counter itself and another that limits the purchases. The two are linked only by `buyId`, so
 * that number must match the id of the second row.
 */
import type { VipLimit } from '@/config/rows/vip';
import { ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { diamonds, ingots, props } from './amounts';
import { defineTables, type RawRows } from './defineTables';
import { PropsId } from './ids';

type Counter = RawRows['cfgFrequency'];

/** A counter that starts afresh each day; a text names the VIP column that holds its maximum. */
function daily(id: number, max: number | VipLimit, more?: Partial<Counter>): Counter {
  // A number becomes a fixed `max`, a text goes to `vipMax`. `more` is spread last and replaces
  // whole fields, so a caller that passes its own `value` has to repeat `dayReset`, or the counter
  // would lose its daily reset.
  return { id, ...(typeof max === 'number' ? { max } : { vipMax: max }), value: { dayReset: 1 }, ...more };
}

/** A counter whose further uses are bought for ingots, with the counter of those purchases. */
function buyable(
  counter: Counter,
  { price, buyId, most }: { price: number; buyId: number; most: number },
): Counter[] {
  // The arena, for example, yields two rows: its own, with a price of 10 ingots and the link, and
  // the purchase counter with a daily maximum of 20. A `firstCost` already on the counter would be
  // overwritten.
  return [{ ...counter, firstCost: [ingots(price)], buyId }, daily(buyId, most)];
}

/**
 * In seconds.
 */
const TWO_HOURS = 7200;

/** The free and the paid tries of each material copy. */
const materialCopies: [free: number, paid: number, limit: VipLimit][] = [
  [36, 45, 'vein'],
  [37, 46, 'candy'],
  [40, 49, 'feather'],
  [41, 50, 'grass'],
  [42, 51, 'stone'],
];

/**
 * These three share the same settings: two uses a day and the same `zhizun` column.
 */
const SHENYU_SERIES = [30, 31, 32];

/**
 * Where a use costs a ticket first, the row is written out with `firstCost` for the ticket and
 * `cost` for the ingots, as `buyable` sets only an ingot price. The bare numbers 55, 56, 72 and 76
 * each occur twice, as a link and as the id of a row, and must change in pairs. The rename row is
 * built without `daily` because its single use must not come back the next day. Each material copy
 * adds two rows: 36 with one free try, 45 with the maximum from the `vein` column.
 */
export default defineTables({
  cfgFrequency: [
    ...buyable(daily(TimesId.AreanChallenge, 'arena'), { price: 10, buyId: TimesId.ArenaBuy, most: 20 }),
    daily(TimesId.XtqjChallenge, 1),
    daily(TimesId.Worldboss, 5, {
      value: { dayReset: 1, recover: TWO_HOURS },
      firstCost: [props(PropsId.WorldBossTicket, 1)],
      cost: [ingots(80)],
      buyId: 76,
    }),
    daily(76, 15),
    daily(TimesId.Longgong, 1, { zhizun: 'longgong' }),
    ...SHENYU_SERIES.map(id => daily(id, 2, { zhizun: 'shenyu' })),
    daily(TimesId.Exdungeon, 'expdungeon', {
      firstCost: [props(PropsId.ExpTicket, 1)],
      eternal: 'expdungeon',
    }),
    ...materialCopies.flatMap(([free, paid, limit]) => [daily(free, 1), daily(paid, limit)]),
    ...buyable(
      daily(TimesId.Yezhan, 'yezhanfree', { value: { dayReset: 1, recover: TWO_HOURS, recoverid: 56 } }),
      { price: 10, buyId: 55, most: 20 },
    ),
    daily(56, 6),
    daily(TimesId.XunwudaoBattle, 'xuanwudao'),
    daily(TimesId.XuanwudaoGrab, 3, {
      firstCost: [props(ResourceId.XuanwudaoGrab, 1)],
      cost: [ingots(120)],
      buyId: 72,
    }),
    daily(72, 10),
    daily(TimesId.Sectparty, 1),
    daily(TimesId.Teamdungeon, 9),
    daily(TimesId.GrabFree, 5, { firstCost: [props(ResourceId.Grap, 1)], cost: [ingots(20)] }),
    daily(TimesId.Hunts, 10),
    daily(TimesId.EscortStart, 3),
    daily(TimesId.EscortRob, 5),
    daily(TimesId.WudaohuiFree, 10, { firstCost: [ingots(5)] }),
    { id: TimesId.WudaohuiBuy },
    daily(TimesId.Mingyuboss, 3, { firstCost: [props(PropsId.MingyuTicket, 1)] }),
    daily(TimesId.SectTask, 4),
    ...buyable(daily(TimesId.ImmortalSaodangFree, 1), {
      price: 100,
      buyId: TimesId.ImmortalSaodangBuy,
      most: 1,
    }),
    { id: TimesId.Rename, max: 1, firstCost: [diamonds(200)] },
    daily(TimesId.Act23, 30),
    daily(TimesId.SumerutowerSaodangFree, 2, { buyId: TimesId.SumerutowerSaodangBuy }),
    daily(TimesId.SumerutowerSaodangBuy, 2),
    daily(TimesId.JuezhanlingxiaoCityRelive, 2, { firstCost: [ingots(200)] }),
  ],
});

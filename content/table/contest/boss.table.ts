/*
 * Builds everything the boss features read: heroes, boss rows, maps, rewards, daily tasks, rules
 * and messages. The lists of bosses are made first, and while they are made they fill two shared
 * collections, `rewards` and `maps`, which the export at the end hands over. Levels follow from a
 * boss's place in its cast list, and power, life and most drops follow from the level, so
 * reordering a cast list changes the bosses' strength as well as their ids.
 */
import { NpcType } from '@/core/const/adventure/map';
import {
  BOSS_NPC,
  BOSS_SLAIN_LINE,
  BOSS_SPOILS_MAIL,
  BossFunction,
  BossRefusal,
  BossSeriesType,
  BossType,
  VAULT_MAP,
} from '@/core/const/contest/boss';
import { type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, tinted } from '@/core/const/palette';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { bossRes } from '../../map/places';
import { dailyTasks } from '../adventure/dailyTasks';
import { backdrop, field } from '../adventure/map.table';
import { coins, coupons, ingots, props, range, rounded } from '../amounts';
import { incomeAt, powerAt } from '../curve';
import { defineTables, type RawRows } from '../defineTables';
import { equipId, SEAT_PARTS } from '../equipment/equipParts';
import { WEAR_LEVELS } from '../equipment/pieces';
import { JumpId, PropsId } from '../ids';
import { marked, ownId, Rewards, rules } from '../shared';
import { chatLine, Heard, link, stressed } from '../social/chatLines';
import { param } from '../social/mail.table';
import market from '../trade/market.table';
import {
  bossHeroes,
  LINGXIAO_BOSSES,
  MINGYU_BOSSES,
  SHENJING_BOSSES,
  SHENYUAN_BOSSES,
  VIP_BOSSES,
  WORLD_BOSSES,
} from './bossCast';

const { Boss } = LocationIds;
const { LinXiaoBoss, ShenJingBoss, ShenYuanBoss } = BossSeriesType;
/** Of the power that is expected at a boss's level. With this life, such a player takes an eighth of it in one fight. */
const MIGHT = { vip: 0.6, field: 1.2, life: 2 };
const STONE = {
  [LinXiaoBoss]: PropsId.LingxiaoStone,
  [ShenJingBoss]: PropsId.LeimingStone,
  [ShenYuanBoss]: PropsId.LeimingStone,
};
/**
 * The first id of eight in a row. The last two series drop the same set.
 */
const FIRST_SET_PIECE = { [LinXiaoBoss]: 120600001, [ShenJingBoss]: 120700001, [ShenYuanBoss]: 120700001 };
const LUCKY_SHOWN = 3;
/** So near that a phone shows the boss whole. Whoever came from below would stand in front of it. */
export const BESIDE_THE_LAIR = { x: 22, y: 22 };

const rewards = new Rewards(Boss.BossMainView);
/**
 * Filled by `fieldBoss`, so every list of field bosses has to be built before the export reads it.
 */
const maps: RawRows['cfgMap'][] = [];

/** A package of which one thing drops; it shows the first few. */
function oneOf(...items: ItemRef[]): number {
  const id = rewards.add(...items);
  // Relies on `add` having just put its row last, so no other package may be added in between. The
  // order of the items matters to callers, as only the first three are shown.
  rewards.rows.at(-1)!.show = items.slice(0, LUCKY_SHOWN);
  return id;
}

function suit(qual: Quality, level: number): ItemRef[] {
  // Takes the highest wear level that the boss's level reaches, which needs `WEAR_LEVELS` in
  // ascending order. A level below the first entry would find nothing.
  const wearLv = WEAR_LEVELS.findLast(from => from <= level)!;
  return SEAT_PARTS.map(({ part }) => ({ t: MaterialType.Equip, id: equipId(qual, part, wearLv), n: 1 }));
}

/**
 * Points to the first market lot that sells the item. The market must offer it: otherwise `find`
 * gives undefined and reading `id` throws while the tables load.
 */
export const lotOf = (itemId: number): ItemRef => ({
  t: MaterialType.Market,
  id: market.cfgItem5!.find(lot => lot.item === itemId)!.id,
  n: 1,
});

/**
 * Both ends count, so this gives eight pieces, for the first series 120600001 to 120600008.
 */
const setPieces = (series: BossSeriesType) =>
  range(0, 7).map(part => props(FIRST_SET_PIECE[series] + part, 1));

/**
 * Gives what all field bosses share, and adds the boss's own map to `maps` on the way, so it must
 * be called once for each boss. Callers spread the result first and may then replace a field. The
 * shield at a fifth of life, its 20 seconds and the 180 seconds until revival are also told in the
 * rules text at the end, and have to change together with it.
 */
function fieldBoss(
  who: (typeof WORLD_BOSSES)[number],
  level: number,
  map: number,
  place: string,
  land: keyof typeof bossRes,
) {
  maps.push(field(map, place, 'marsh', { resId: bossRes[land], synchro: 1, bron: [BESIDE_THE_LAIR] }));
  return {
    ...who,
    bossLv: level,
    map,
    power: rounded(MIGHT.field * powerAt(level)),
    hpmax: rounded(MIGHT.life * powerAt(level)),
    restrict: { level },
    coupons: rewards.add(coupons(Math.round(level / 10))),
    cost: ingots(10),
    immunetime: 20,
    immunehp: [0.2],
    bossrevive: 180,
    playerrevive: 18,
  };
}

const worldBosses = WORLD_BOSSES.map((who, index) => {
  // Levels are 30, 40, 50 and so on; being multiples of ten, they make `level / 5` a whole number
  // of stones, 6 for the first boss.
  const level = 30 + 10 * index;
  // The two extra drops are inserted behind the first orange piece so that they fall within the
  // three that are shown: one piece, the pill and the stone's market lot. Appended at the end,
  // they would drop but not be seen.
  return {
    ...fieldBoss(who, level, 13000 + index, '焚妖谷', 'scorchedVale'),
    id: 10000 + 100 * index,
    type: BossType.WorldBoss,
    killreward: rewards.add(ingots(20), props(PropsId.RebirthPill, 1)),
    reward: rewards.add(props(PropsId.RefineStone, level / 5), coins(incomeAt(level, 30).coins)),
    probreward: oneOf(
      ...suit(Quality.Orange, level).toSpliced(
        1,
        0,
        props(PropsId.RebirthPill, 1),
        lotOf(PropsId.RefineStone),
      ),
      ...suit(Quality.Purple, level),
    ),
  };
});

const mingyuBosses = MINGYU_BOSSES.map((who, index) => {
  const level = 50 + 20 * index;
  // Replaces the plain `restrict` of `fieldBoss` with a band of twenty levels. The bands join
  // without a gap or an overlap, 50 to 69 and then 70 to 89, because the step between bosses is 20
  // as well; the two numbers must change together.
  return {
    ...fieldBoss(who, level, 13050 + index, '幽冥鬼域', 'underworld'),
    id: 10000 + 100 * index,
    type: BossType.MingYuBoss,
    restrict: { level, minlv: level, maxlv: level + 19 },
    killreward: rewards.add(props(PropsId.GodFragment, 2 + index), coins(incomeAt(level, 40).coins)),
    probreward: oneOf(
      lotOf(PropsId.GodFragment),
      lotOf(equipId(Quality.Red, 2, 50)),
      ...suit(Quality.Orange, level),
    ),
  };
});

/**
 * The first series has a single material; the others give as much thunder sand as stones.
 */
const stonesOf = (series: BossSeriesType, n: number) => [
  props(STONE[series], n),
  ...(series === LinXiaoBoss ? [] : [props(PropsId.ThunderSand, n)]),
];

/**
 * Each series starts at its own level and climbs by ten with each boss. Ids are spaced by 10000
 * for each step of the series number and maps by 20, so a series can't grow beyond twenty bosses
 * without reaching the next number's maps. `as const` keeps each line a tuple, so that its parts
 * have their own types.
 */
const shenyuBosses = (
  [
    [LinXiaoBoss, LINGXIAO_BOSSES, 60, '凌霄云台', 'skyTerrace'],
    [ShenJingBoss, SHENJING_BOSSES, 100, '神禁雷池', 'stormTerrace'],
    [ShenYuanBoss, SHENYUAN_BOSSES, 170, '无底深渊', 'underworld'],
  ] as const
).flatMap(([series, bosses, firstLevel, place, land]) =>
  bosses.map((who, index) => ({
    ...fieldBoss(who, firstLevel + 10 * index, 13080 + 20 * series + index, place, land),
    id: 10000 * series + 100 * index,
    type: series,
    killreward: rewards.add(...stonesOf(series, 12 + 2 * index)),
    probreward: oneOf(...setPieces(series), props(STONE[series], 10)),
  })),
);

const good = (words: string) => tinted(words, onLacquer.good);

/**
 * The packages here hold one of each material, two set pieces and one coupon, apart from what the
 * single bosses give. `num` is derived from the series number: for series 1 it is 30, the
 * frequency that the daily task of 凌霄 counts below. `tips` must match the id of a row in
 * `cfgRuleTips`, which is made from this same list.
 */
const series = (
  [
    [LinXiaoBoss, '凌霄', BossFunction.Lingxiao, '凌霄套装'],
    [ShenJingBoss, '神禁', BossFunction.Shenjing, '雷鸣套装'],
    [ShenYuanBoss, '深渊', undefined, '雷鸣套装'],
  ] as const
).map(([id, name, funId, set]) => ({
  id,
  name: `${name}BOSS`,
  funId,
  killreward: rewards.add(...stonesOf(id, 1)),
  probreward: rewards.add(...setPieces(id).slice(0, 2)),
  vipreward: rewards.add(coupons(1)),
  num: 29 + id,
  right: Math.min(id, 2),
  des: `掉落${good(set)}的部件与淬炼石`,
  fightdes: `至尊特权：金券${good('5倍')}<br/>每日击杀次数${good('+1')}`,
  tips: 1001 + id,
}));

const vipBosses = VIP_BOSSES.map((who, index) => {
  const vip = 1 + Math.floor(index / 2);
  // Two bosses for each VIP rank, ten levels apart, and the second is level with the first of the
  // next rank: 15 and 25 for VIP 1, 25 and 35 for VIP 2.
  const level = 10 * vip + 10 * (index % 2) + 5;
  // Walks through the seats with the index and starts over after the last, so neighbouring bosses
  // drop different parts. VIP 1 gets purple pieces, higher ranks orange.
  const piece = suit(vip === 1 ? Quality.Purple : Quality.Orange, level)[index % SEAT_PARTS.length];
  // The first two are what the boss shows, so the coins stay last.
  const drops = [piece, props(ResourceId.Wash, 2 + 2 * vip), coins(incomeAt(level, 30).coins)];
  return {
    ...who,
    id: index + 1,
    vip,
    num: ownId(Boss.BossMainView, index),
    power: rounded(MIGHT.vip * powerAt(level)),
    show: drops.slice(0, 2),
    reward: rewards.add(...drops),
  };
});

/**
 * The first task counts kills by task type, the others count a frequency. The bare 30 and 31 stand
 * in for no constant, so they have to be kept in step with the `num` of the series by hand.
 */
const daily = dailyTasks(
  {
    id: 1,
    name: 'VIPBOSS',
    way: JumpId.VipBoss,
    open: BossFunction.Vip,
    des: '击败VIP专属BOSS，独享掉落。',
    counts: { taskType: TaskType.VipBossKill, taskMax: 1 },
    active: 1,
    max: 2,
    yields: [props(ResourceId.Wash, 1)],
  },
  {
    id: 7,
    name: '世界BOSS',
    way: JumpId.WorldBoss,
    open: BossFunction.World,
    des: '群仙共讨大妖，参战即有奖励。',
    counts: { frequency: TimesId.Worldboss },
    active: 2,
    max: 20,
    retrieve: { id: 8, cost: 3 },
    yields: [props(PropsId.RebirthPill, 1), props(PropsId.RefineStone, 1)],
  },
  {
    id: 15,
    name: '冥域BOSS',
    way: JumpId.MingyuBoss,
    open: BossFunction.Mingyu,
    des: '深入幽冥，斩鬼王夺神装。',
    counts: { frequency: TimesId.Mingyuboss },
    active: 3,
    max: 5,
    retrieve: { id: 9, cost: 5 },
    yields: [props(PropsId.GodFragment, 1)],
  },
  {
    id: 20,
    name: '凌霄BOSS',
    way: JumpId.ShenyuBoss,
    open: BossFunction.Lingxiao,
    des: '挑战天将，集齐凌霄套装。',
    counts: { frequency: 30 },
    active: 3,
    max: 2,
    retrieve: { id: 10, cost: 5 },
    yields: stonesOf(LinXiaoBoss, 1),
  },
  {
    id: 21,
    name: '神禁BOSS',
    way: JumpId.ShenjingBoss,
    open: BossFunction.Shenjing,
    des: '破开神禁，夺取雷鸣套装。',
    counts: { frequency: 31 },
    active: 3,
    max: 2,
    retrieve: { id: 11, cost: 5 },
    yields: stonesOf(ShenJingBoss, 1),
  },
);

/**
 * `daily` is spread first, so a table named below would replace one of the same name in it instead
 * of adding to it. Each VIP boss gets a frequency of its own, with a maximum of one and a daily
 * reset, under the `num` in its row.
 */
export default defineTables({
  ...daily,
  cfgHero: bossHeroes,
  cfgVipBoss: vipBosses,
  cfgWorldBoss: worldBosses,
  cfgMingyuBoss: mingyuBosses,
  cfgShenyuBoss: shenyuBosses,
  cfgShenyuBossSeries: series,
  cfgFrequency: vipBosses.map(({ num: id }) => ({ id, max: 1, value: { dayReset: 1 } })),
  cfgReward: rewards.rows,
  cfgMap: [...maps, field(VAULT_MAP, '藏宝洞天', 'quarry', backdrop)],
  cfgNpc: Object.values(BOSS_NPC).map(id => ({
    id,
    type: NpcType.Placed,
    scale: 1.35,
    direction: 1,
    openParam: { evt: SceneEventKey.Boss },
  })),
  cfgRuleTips: series.map(({ name, tips }) => ({
    id: tips,
    title: name,
    content: rules(
      `众人同伐一个BOSS，奖励只归${marked('最后一击')}者，击杀时才扣除次数。`,
      `每日可击杀${marked('2次')}，5点重置；至尊特权多${marked('1次')}，金券掉落${marked('5倍')}。`,
      `BOSS血量降到两成时开启护盾，${marked('20秒')}内不受攻击。`,
      '点击其他玩家可以发起PK，战败者须等待复活，也可花费元宝立即复活。',
      `BOSS被击杀${marked('3分钟')}后复活。`,
    ),
  })),
  cfgChat: [
    chatLine(BOSS_SLAIN_LINE, Heard.System, `${link('player', '{p0}')}力挫群雄，斩杀了${stressed('{p1}')}！`),
  ],
  cfgMail: [
    {
      id: BOSS_SPOILS_MAIL,
      title: '世界BOSS奖励',
      body: `道友讨伐过的${param(0)}已被${param(1)}击杀，参战奖励随信奉上，请查收。`,
    },
  ],
  cfgErrorCode: [
    { key: 'BOSS_IS_DOWN', code: BossRefusal.BossIsDown, desc: 'BOSS已被击败' },
    { key: 'BOSS_SHIELDED', code: BossRefusal.Shielded, desc: 'BOSS护盾未消，暂时无法攻击' },
    { key: 'FIELD_PLAYER_DOWN', code: BossRefusal.PlayerIsDown, desc: '你已阵亡，请等待复活' },
    { key: 'FIELD_PLAYER_ALIVE', code: BossRefusal.PlayerIsAlive, desc: '你已复活' },
    { key: 'FIELD_ELSEWHERE', code: BossRefusal.NotOnTheField, desc: '你已不在战场之中' },
    { key: 'FIELD_RIVAL_GONE', code: BossRefusal.RivalIsGone, desc: '目标已离开战场' },
    { key: 'FIELD_RIVAL_DOWN', code: BossRefusal.RivalIsDown, desc: '对方正在等待复活' },
  ],
});

/*
 * Lays out a walk through nine palaces, each with a map, a guard, exits, a reward and blessings
 * for its foes. `ROOMS` sets the order of the walk, while maps, guards and exits are numbered by
 * room id and rewards by step. Every blessing comes from the same list, scaled by strength,
 * whether it is offered to the player or helps a guard. The export joins rooms, blessings, figures
 * and rewards through these ids.
 */
import { CopyPreview, DRAGON_KING_PALACE } from '@/core/const/adventure/copy';
import { NpcType } from '@/core/const/adventure/map';
import { RuleTipsId } from '@/core/const/battle/battle';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, coupons, gift, honour, ingots, props, range, rewardOf, rounded } from '../amounts';
import { type MonsterName, monsterId } from '../battle/monster.table';
import { incomeAt } from '../curve';
import { defineTables } from '../defineTables';
import { PATTERN_BOX } from '../equipment/patternIds';
import { PropsId } from '../ids';
import { marked, rules } from '../shared';
import { field, type Land } from './map.table';
import { BLESSINGS, FIRST_BLESSING_ICON } from './palaceBlessings';

/**
 * Ids are counted up from these bases: room 3 has map 14003, guard 14103 and exit 14203. As the
 * second room of the walk its reward is 24200002, so moving a room changes its reward id but not
 * its map.
 */
const FIRST = { map: 14001, guard: 14101, exit: 14201, reward: 24200001, guardBlessing: 20101 };
const EXIT_FIGURE = 9001;
/** From here the guard and the exits are seen under the screen's panels. */
const ENTRANCE = { x: 20, y: 22 };
/** The way on, and the short cut to the king; clear of the pet at the entrance. */
const EXIT_CELLS = [
  { x: 23, y: 19 },
  { x: 17, y: 19 },
];
/** The room in the middle of the plan, which has a treasure chest and the short cut. */
const CRYSTAL_PALACE = 5;
/** At which the copy opens. */
const LEVEL = 55;
/** Of the run's power. Who keeps pace with the story needs good blessings for the last rooms. */
const MIGHT = { first: 0.5, last: 1.9 };

/** In the order of the walk. */
const ROOMS: [id: number, name: string, land: Land, ...foes: MonsterName[]][] = [
  [1, '赤礁宫', 'coralPalace', '石灵', '青鳞蛇妖', '青鳞蛇妖'],
  [3, '绿藻宫', 'kelpPalace', '青鳞蛇妖', '碧毒蛛', '老鼋'],
  [6, '琉璃宫', 'seaPalace', '九尾妖后', '提灯鬼', '石灵', '提灯鬼'],
  [8, '玉蚌宫', 'coralPalace', '盘丝蛛后', '老鼋', '碧毒蛛', '碧毒蛛'],
  [5, '水晶宫', 'seaPalace', '墨麒麟', '天兵', '石灵', '石灵', '天兵'],
  [2, '珊瑚宫', 'coralPalace', '熔岩巨灵', '山魈', '青鳞蛇妖', '提灯鬼'],
  [4, '碧水宫', 'kelpPalace', '幽冥蛇皇', '青鳞蛇妖', '老鼋', '青鳞蛇妖', '提灯鬼'],
  [7, '龟仙宫', 'seaPalace', '老鼋', '天兵', '石灵', '青鳞蛇妖', '天兵'],
  [9, '龙王宫', 'kingsPalace', '孽龙', '天兵', '老鼋', '天兵', '青鳞蛇妖', '青鳞蛇妖'],
];

/** The essence of one of the three god weapons, in one of three grades. */
const essence = (weapon: number, grade: number, n: number) => props(120401001 + 1000 * weapon + grade, n);

/**
 * `step` counts from 0 along the walk. Dew rises from 6 to 14 and the coins from the worth of 12
 * fights to that of 36.
 */
function spoils(id: number, step: number): ItemRef[] {
  const purse = coins(rounded(incomeAt(LEVEL, 12 + 3 * step).coins, 2));
  const usual = [props(PropsId.FabaoDew, 6 + step), purse];
  // Holds one essence of each of the three weapons, in the grade given: 1 in the middle palace and
  // 2 at the king, where other rooms pay grade 0.
  const chest = (grade: number) => [
    ...range(0, 2).map(i => essence(i, grade, 1)),
    gift(PATTERN_BOX),
    coupons(50),
  ];
  if (id === DRAGON_KING_PALACE) return [ingots(50), ...chest(2), ...usual];
  if (id === CRYSTAL_PALACE) return [ingots(20), ...chest(1), ...usual];
  // The weapon changes with each step and the amount grows every third: step 1 pays 2 for weapon
  // 1, step 7 pays 4 for the same one.
  return [essence(step % 3, 0, 2 + Math.floor(step / 3)), honour(20), ...usual];
}

/**
 * `kind` is an index into `BLESSINGS`. `lots` stays 0 unless given, which leaves only the offered
 * blessings with a number above it.
 */
function blessing(id: number, kind: number, qual: number, strength: number, lots = 0) {
  const [name, , , effect, least] = BLESSINGS[kind];
  // Rounded once here and used for both the text and the boosts, so that the two agree: 8 at
  // strength 2.2 is 17.6 and becomes 18 in each.
  const boosts = Object.entries(least).map(
    ([key, percent]) => [key, Math.round(percent * strength)] as const,
  );
  const percents = boosts.map(([, percent]) => `${percent}%`);
  // Each "#" takes the next percentage from the front of the list. With more marks than boosts,
  // the text would read "undefined".
  const des = `全体${effect.replaceAll('#', () => percents.shift()!)}`;
  return {
    id,
    name: `${name}之佑`,
    qual,
    icon: FIRST_BLESSING_ICON + kind,
    des,
    boosts: Object.fromEntries(boosts),
    lots,
  };
}

/**
 * The index of a grade becomes the end of an offered blessing's id, so the order must stay.
 */
const GRADES = [
  { qual: 3, strength: 1, lots: 6 },
  { qual: 4, strength: 1.5, lots: 3 },
  { qual: 5, strength: 2.2, lots: 1 },
];

/**
 * Three for each kind: the first has ids 10101 to 10103, the last 12301 to 12303, well below those
 * of the guards at 20101.
 */
const offered = BLESSINGS.flatMap((_, kind) =>
  GRADES.map(({ qual, strength, lots }, grade) =>
    blessing((101 + kind) * 100 + grade + 1, kind, qual, strength, lots),
  ),
);
const ofGuards = BLESSINGS.map((_, kind) => blessing(FIRST.guardBlessing + kind, kind, 4, 1.5));
/**
 * Numbered straight after those of the guards, now 20124 and 20125. A new entry in `BLESSINGS`
 * moves both ids on by one.
 */
const ofTheKing = [0, 1].map(kind => blessing(FIRST.guardBlessing + BLESSINGS.length + kind, kind, 5, 2.2));
/** Never drawn: strong enough to be seen at once when a change to the fights is tried. */
const forTrials = range(1, 4).map(id => blessing(id, id - 1, 5, 10));

const rooms = ROOMS.map(([id, name, land, ...foes], step) => {
  // The slice is empty after the last room, which gives it an empty `nextid` and no exits, where
  // reading `ROOMS[step + 1]` directly would fail.
  const nextid = ROOMS.slice(step + 1, step + 2).map(([next]) => next);
  // The short cut is an exit only and stays out of `nextid`. It comes second, so it takes the
  // second cell, and the usual way on stands in the same place everywhere.
  const exits = id === CRYSTAL_PALACE ? [...nextid, DRAGON_KING_PALACE] : nextid;
  // The first foe has quality 5 and its company 3. Before rounding, `might` runs in a straight
  // line over the walk: 0.5 in the first room, 1.2 in the fifth and 1.9 in the last.
  const row = {
    id,
    name,
    nextid,
    map: FIRST.map + id - 1,
    npc: FIRST.guard + id - 1,
    transfer: exits.map(to => FIRST.exit + to - 1),
    transferpos: EXIT_CELLS.slice(0, exits.length),
    reward: FIRST.reward + step,
    monsters: foes.map((foe, place) => monsterId(foe, place === 0 ? 5 : 3)),
    might: rounded(100 * (MIGHT.first + ((MIGHT.last - MIGHT.first) * step) / (ROOMS.length - 1))) / 100,
    blessings: (id === DRAGON_KING_PALACE ? ofTheKing : ofGuards).map(({ id }) => id),
  };
  return { row, land, step };
});

/**
 * An exit figure belongs to the room it leads to, not to the one it stands in: `transfer` of a
 * room names the figure of the next one, which bears that room's name and passes its id as `lgId`.
 */
export default defineTables({
  cfgLonggong: rooms.map(({ row }) => row),
  cfgLonggongBlessing: [...forTrials, ...offered, ...ofGuards, ...ofTheKing],
  cfgMap: rooms.map(({ row, land }) => field(row.map, row.name, land, { bron: [ENTRANCE] })),
  cfgNpc: rooms.flatMap(({ row: { id, name, npc, monsters } }) => [
    { id: npc, type: NpcType.Placed, heroId: monsters[0], scale: 1.25, direction: 1 },
    {
      id: FIRST.exit + id - 1,
      type: NpcType.Exit,
      name,
      avatar: EXIT_FIGURE,
      openParam: { loc: LocationIds.Treasure.TreasureMapUIView, param: { lgId: id } },
    },
  ]),
  cfgReward: [
    ...rooms.map(({ row, step }) => rewardOf(row.reward, ...spoils(row.id, step))),
    {
      id: CopyPreview.Treasure,
      show: [ingots(1), ...range(0, 2).map(weapon => essence(weapon, 2, 1)), props(PropsId.FabaoDew, 1)],
    },
  ],
  cfgRuleTips: [
    {
      id: RuleTipsId.Treasure,
      title: '龙宫寻宝',
      content: rules(
        `龙宫共有${marked('九座宫殿')}，击败守卫后由传送阵前往下一座。`,
        `每胜一场可挑选一个${marked('深海祝福')}，本次寻宝内一直生效；守卫也有法阵相助。`,
        `阵亡的成员不再出战，每次寻宝可${marked('复活1名')}。`,
        `战败或击败龙王，寻宝即告结束。中途离开会保留进度，每天${marked('5点')}重置。`,
      ),
    },
  ],
});

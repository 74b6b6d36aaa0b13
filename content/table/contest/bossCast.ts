/** Who the bosses are. Each is a monster's kin, with a name and mostly a figure of its own. */
import { HeroKind } from '@/config/rows/hero';
import { Quality } from '@/core/const/items';
import monsters, { type MonsterName, monsterId } from '../battle/monster.table';
import type { RawRows } from '../defineTables';
import { heroId } from '../lineup/heroIds';

/**
 * The look serves as both icon and avatar. The last entry names the monster whose orange row is
 * copied, so that monster must have an orange row in `cfgHero`.
 */
type Member = [name: string, look: number, fightsLike: MonsterName];

/**
 * World bosses take families 701 to 716 and the Mingyu ones 717 to 724; the lord of the top floor
 * comes last with 775. A boss inserted in an earlier list shifts the ids of those after it.
 */
const FIRST_FAMILY = 701;

/** Every boss as a hero row, which gives its figure on the map and its arts in a fight. */
export const bossHeroes: RawRows['cfgHero'][] = [];

/**
 * Adds a full hero row to the shared `bossHeroes` for each member and returns the short form that
 * the contests refer to. The calls run from top to bottom as the module loads, and that order
 * fixes the ids.
 */
function cast(...members: Member[]) {
  return members.map(([name, look, fightsLike]) => {
    const kin = monsters.cfgHero!.find(row => row.id === monsterId(fightsLike, Quality.Orange))!;
    // The length is read before the push, so each member gets the next free family, also across
    // separate calls.
    const id = heroId(HeroKind.Monster, FIRST_FAMILY + bossHeroes.length, { qual: Quality.Orange, star: 0 });
    // The kin is spread first so that the boss's own id, name and figure replace the copied ones,
    // while the other columns stay those of the kin.
    bossHeroes.push({ ...kin, id, name, icon: look, avatarId: look });
    return { name, icon: look, role: id };
  });
}

export const WORLD_BOSSES = cast(
  ['撼山魔猿', 4101, '赤炎鬼王'],
  ['熔岩巨灵', 4007, '熔岩巨灵'],
  ['吞天金蟒', 4103, '孽龙'],
  ['吼天虎尊', 4109, '白额虎王'],
  ['盘丝蛛后', 4009, '盘丝蛛后'],
  ['玄冰巨灵', 4102, '幽冥蛇皇'],
  ['赤炎鬼王', 4006, '赤炎鬼王'],
  ['九尾妖后', 4113, '九尾妖后'],
  ['血月蛛皇', 4104, '盘丝蛛后'],
  ['焚天麒麟', 4110, '毕方'],
  ['九幽蛇皇', 4010, '幽冥蛇皇'],
  ['九霄雷鹏', 4112, '九天玄女'],
  ['烛阴古龙', 4111, '孽龙'],
  ['青面修罗', 4106, '赤炎鬼王'],
  ['太古石祖', 4107, '熔岩巨灵'],
  ['混沌魔尊', 4108, '九天玄女'],
);

export const MINGYU_BOSSES = cast(
  ['骷髅兵', 4114, '业火判官'],
  ['青面夜叉', 4106, '赤炎鬼王'],
  ['业火判官', 4008, '业火判官'],
  ['忘川蛇母', 4010, '幽冥蛇皇'],
  ['冥府妖狐', 4113, '九尾妖后'],
  ['噬魂鬼蛛', 4009, '盘丝蛛后'],
  ['幽都龙君', 4111, '孽龙'],
  ['转轮冥王', 2028, '毕方'],
);

export const LINGXIAO_BOSSES = cast(
  ['金甲神将', 4107, '熔岩巨灵'],
  ['南天力士', 4101, '白额虎王'],
  ['腾蛇星君', 4103, '孽龙'],
  ['寒宫玉卫', 4102, '幽冥蛇皇'],
  ['火德麒麟', 4110, '毕方'],
  ['镇殿灵官', 4106, '赤炎鬼王'],
  ['啸风虎君', 4109, '白额虎王'],
  ['天罗织女', 4104, '盘丝蛛后'],
  ['赤发天丁', 4006, '赤炎鬼王'],
  ['太阴狐使', 4113, '九尾妖后'],
  ['巨灵神', 4007, '熔岩巨灵'],
  ['垂云鹏君', 4112, '毕方'],
  ['天罡战神', 4108, '九天玄女'],
  ['凌霄龙尊', 4111, '九天玄女'],
);

export const SHENJING_BOSSES = cast(
  ['紫霄雷君', 4108, '九天玄女'],
  ['封禁石傀', 4102, '熔岩巨灵'],
  ['紫电妖蛇', 4010, '幽冥蛇皇'],
  ['刑雷判官', 4105, '业火判官'],
  ['堕天魔将', 4106, '赤炎鬼王'],
  ['缚神蛛母', 4009, '盘丝蛛后'],
  ['雷池金傀', 4107, '九天玄女'],
  ['裂天狂虎', 4109, '白额虎王'],
  ['劫雷神鹏', 4112, '毕方'],
  ['九霄雷龙', 4111, '九天玄女'],
);

export const SHENYUAN_BOSSES = cast(
  ['深渊蛛魔', 4104, '盘丝蛛后'],
  ['归墟蛇神', 4010, '孽龙'],
  ['无间魔主', 4106, '赤炎鬼王'],
);

/**
 * Second halves of the VIP bosses' names, with figure and kin. They become bosses only once a
 * greedy prefix is put before them.
 */
const TREASURERS: Member[] = [
  ['魔猿', 4101, '赤炎鬼王'],
  ['金蟒', 4103, '孽龙'],
  ['鬼王', 4006, '赤炎鬼王'],
  ['石傀', 4107, '熔岩巨灵'],
  ['妖狐', 4113, '九尾妖后'],
  ['猛虎', 4109, '白额虎王'],
  ['神鹏', 4112, '毕方'],
  ['麒麟', 4110, '墨麒麟'],
];

/** Two for each VIP level. */
export const VIP_BOSSES = cast(
  ...['贪财', '吞金', '盗宝', '守藏', '聚灵', '噬玉', '镇库', '夺珠', '藏珍', '万宝'].flatMap(
    (greed, level) =>
      [2 * level, 2 * level + 1].map((index): Member => {
        // Twenty bosses share eight treasurers, so the index wraps: level 4 has indices 8 and 9,
        // which give 聚灵魔猿 and 聚灵金蟒, the same two figures as level 0 under another prefix.
        const [name, ...figure] = TREASURERS[index % TREASURERS.length];
        return [greed + name, ...figure];
      }),
  ),
);

export const SECT_BOSSES = cast(
  ['牛魔王', 4006, '赤炎鬼王'],
  ['九天玄女', 2029, '九天玄女'],
  ['玉皇大帝', 3012, '九天玄女'],
);

/** The lord of the top floor of the havoc in heaven. */
export const [DNTG_BOSS] = cast(['九天仙尊', 2027, '九天玄女']);

/*
 * Produces the same set of tables twice, once for mounts and once for wings: grades, skins, the
 * items that unlock bought skins, skills and refusal texts. Everything in which the two differ is
 * passed to rowsOf as one description, and the export merges the parts that share a table. Skins
 * have one run of ids, bought ones first and those of the grades after them, and the grade rows
 * point into the second part.
 */
import { MOUNT_POS, MOUNTS, WINGS } from '@content/art/figure/cast';
import type { Boosts } from '@/config/rows/skillRules';
import { RIDE_CODES } from '@/services/mount/rideWires';
import { props } from '../amounts';
import { sidePassive } from '../battle/skills';
import { defineTables, type RawRows } from '../defineTables';
import { JumpId, PropsId, rideSkinItemId } from '../ids';
import { propsRow } from '../items';
import { GRADES } from './rides';

/** The first skin that comes with the grades; those below it are bought. */
const GRADE_SKIN = 7;

/** By pairs of bought skins, from purple to red. */
const SKIN_SHOPS = [JumpId.CouponShop, JumpId.HonorShop, JumpId.DiscountShop];
/**
 * One for each bought skin, in the order of boughtLooks. With ids 1 to 6 they fill the space below
 * GRADE_SKIN; a seventh would collide with the first grade skin.
 */
const SKIN_ATTACKS = [80, 120, 240, 320, 600, 800];

/** Mounts and wings grow and dress alike. */
interface Kind<Look extends { id: number; name: string }> {
  ride: 'mount' | 'wing';
  title: string;
  /** What the server says at the highest grade. */
  fullyGrown: string;
  /**
   * Names separated by single spaces, split and read by grade index, so a name cannot contain a
   * space itself.
   */
  gradeNames: string;
  /** By grade; the last also serves all higher ones. */
  gradeLooks: readonly Look[];
  boughtLooks: readonly Look[];
  /** What its skins give besides life, attack and defence. */
  rates: readonly [string, string];
  feed: PropsId;
  firstSkill: number;
  firstSkillIcon: number;
  /**
   * Key order decides which grade grants a skill: the first comes with grade 2, the second with
   * grade 4, and so on.
   */
  skills: Record<string, Boosts>;
  skinColumns(look: Look): Partial<RawRows['cfgMountSkin']>;
}

/**
 * Life, attack and defence in the ratio 4.8 : 1 : 0.5, the same as the bases of a hero. An attack
 * of 20 brings 96 life and 10 defence.
 */
const worth = (attack: number) => ({
  hpmax: Math.round(4.8 * attack),
  att: Math.round(attack),
  def: Math.round(attack / 2),
});

function rowsOf<Look extends { id: number; name: string }>(kind: Kind<Look>) {
  // The grades and the skill rows both take ids from here, so they agree. The first mount skill is
  // 9000011, the second 9000021.
  const skillId = (index: number) => kind.firstSkill + 10 * index;
  const skin = (id: number, look: Look) => ({
    id,
    name: look.name,
    res: look.id,
    icon: look.id,
    ...kind.skinColumns(look),
  });
  // The two extra rates get half the attack figure each: the first bought skin, at 80, has 384
  // life, 80 attack, 40 defence and 40 of either rate.
  const skinWorth = (attack: number) => ({
    ...worth(attack),
    ...Object.fromEntries(kind.rates.map(key => [key, attack / 2])),
  });
  const codes = RIDE_CODES[kind.ride];
  // Typed by the codes of this ride, so a code without a text does not compile. The key gets the
  // ride as a prefix, as in MOUNT_SKIN_HAS.
  const refusals: Record<keyof typeof codes, string> = {
    LEVEL_MAX: kind.fullyGrown,
    SKIN_HAS: '已有该皮肤',
    SKIN_NOTFOUND: '皮肤不存在',
    SKIN_UNOWN: '皮肤未激活',
    NO_BETTER_EQUIP: '没有更好的装备可以替换',
  };

  // A bought skin's cost and its item row both call rideSkinItemId with index + 1; change them
  // together. Items go by pairs, so indexes 2 and 3 have quality 5 and the second shop. In the
  // grades, only odd indexes grant a skill: index 3 is grade 4 and takes skill 1.
  return {
    grades: GRADES.map(({ max, streng }, index) => ({
      id: index + 1,
      name: kind.gradeNames.split(' ')[index],
      skin: GRADE_SKIN + Math.min(index, kind.gradeLooks.length - 1),
      max,
      streng,
      cost: [props(kind.feed, streng)],
      baseprop: index === 0 ? worth(20) : undefined,
      prop: worth(max * 0.3),
      extraProp: worth(max * 0.6),
      ...(index % 2 === 1 && { skill: skillId((index - 1) / 2) }),
    })),
    skins: [
      ...kind.boughtLooks.map((look, index) => ({
        ...skin(index + 1, look),
        type: 2,
        cost: [props(rideSkinItemId(kind.ride, index + 1), 1)],
        ...skinWorth(SKIN_ATTACKS[index]),
      })),
      ...kind.gradeLooks.map((look, index) => ({
        ...skin(GRADE_SKIN + index, look),
        type: 1,
        ...skinWorth(10 * (index + 1)),
      })),
    ],
    skinItems: kind.boughtLooks.map(({ id, name }, index) =>
      propsRow(rideSkinItemId(kind.ride, index + 1), name, {
        qual: 4 + Math.floor(index / 2),
        icon: id,
        des: `用于激活${kind.title}幻化「${name}」。`,
        from: [SKIN_SHOPS[Math.floor(index / 2)]],
      }),
    ),
    skills: Object.entries(kind.skills).flatMap(([name, boosts], index) =>
      sidePassive({ id: skillId(index), name, icon: kind.firstSkillIcon + index }, boosts),
    ),
    codes: Object.entries(refusals).map(([key, desc]) => ({
      key: `${kind.ride.toUpperCase()}_${key}`,
      code: codes[key as keyof typeof codes],
      desc,
    })),
  };
}

/**
 * With a single look, the minimum in rowsOf gives every grade skin 7. The second entry of MOUNTS
 * is in neither list.
 */
const mount = rowsOf<(typeof MOUNTS)[number]>({
  ride: 'mount',
  title: '坐骑',
  fullyGrown: '坐骑阶级已达上限',
  gradeNames: '初驯 通灵 踏风 逐电 啸林 镇岳 腾云 破浪 追星 揽月 凌霄 御天',
  gradeLooks: [MOUNTS[0]],
  boughtLooks: MOUNTS.slice(2),
  rates: ['hit', 'acrit'],
  feed: PropsId.MountFeed,
  firstSkill: 9000011,
  firstSkillIcon: 401,
  skills: {
    龙马精神: { hpmax: 3 },
    铁蹄踏岳: { att: 3 },
    披坚执锐: { def: 6 },
    追风逐电: { speed: 6 },
    一骑当千: { counter: 8 },
    万兽来朝: { ahurt: 6 },
  },
  skinColumns: ({ pieces }) => ({ avatarType: pieces }),
});

/**
 * The look at index 7 is moved to the end so that it serves the last grade with a look of its own
 * and those above. Indexes 1 to 6 are the bought ones, matching the six attack figures.
 */
const wing = rowsOf<(typeof WINGS)[number]>({
  ride: 'wing',
  title: '翅膀',
  fullyGrown: '神翼阶级已达上限',
  gradeNames: '新羽 振翅 乘风 掠云 流光 焕日 垂天 凌虚 扶摇 蔽月 九霄 羽化',
  gradeLooks: [WINGS[0], ...WINGS.slice(8), WINGS[7]],
  boughtLooks: WINGS.slice(1, 7),
  rates: ['crit', 'ahit'],
  feed: PropsId.WingFeather,
  firstSkill: 9001011,
  firstSkillIcon: 411,
  skills: {
    羽化生息: { hpmax: 3 },
    鹰击长空: { crit: 3 },
    垂天之云: { def: 6 },
    凌虚御风: { dodge: 4 },
    扶摇直上: { combo: 8 },
    翼蔽九霄: { hurt: 6 },
  },
  skinColumns: () => ({ mountPos: MOUNT_POS }),
});

export default defineTables({
  cfgMount: mount.grades,
  cfgMountSkin: mount.skins,
  cfgWing: wing.grades,
  cfgWingSkin: wing.skins,
  cfgItem3: [...mount.skinItems, ...wing.skinItems],
  cfgSkills: [...mount.skills, ...wing.skills],
  cfgErrorCode: [...mount.codes, ...wing.codes],
});

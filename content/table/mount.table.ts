/*
 * Builds the grades, skins, skin items and skills of mounts and of wings with one function,
 * `rowsOf`, which gets a `Kind` for each of the two. The rows are joined by ids worked out from
 * the same first numbers: a grade names its skin and its skill, and a bought skin costs the item
 * that is made for it. The results then go into separate tables for grades and skins and shared
 * ones for items and skills.
 */
import { MOUNT_POS, MOUNTS, WINGS } from '@content/art/figure/cast';
import { props } from './amounts';
import { defineTables, type RawRows } from './defineTables';
import { JumpId, PropsId } from './ids';
import { propsRow } from './items';
import { sidePassive } from './skills';

/** By grade: the experience that fills it, 0 at the top, and what one upgrade adds. */
const GRADES = [
  [60, 1],
  [180, 2],
  [350, 3],
  [710, 5],
  [1770, 10],
  [4010, 20],
  [9160, 30],
  [15460, 40],
  [20610, 40],
  [27480, 50],
  [34350, 50],
  [0, 50],
];

/** The skin that comes with the grades; those below it are bought. */
const GRADE_SKIN = 7;

/**
 * A skill raises the property at its own index by 3, so `skillNames` must not grow longer than
 * this list.
 */
const SKILL_BOOSTS = ['hpmax', 'att', 'def', 'hit', 'crit', 'ahurt'] as const;

/** Mounts and wings grow and dress alike. */
interface Kind<Look extends { id: number; name: string }> {
  title: string;
  /** The grades' own look first. */
  looks: readonly Look[];
  /**
   * One upgrade costs as many of these as the experience it adds, for instance 5 at grade 4.
   */
  feed: PropsId;
  /**
   * The items of the bought skins count up from here, in the order of the skins.
   */
  firstSkinItem: number;
  /**
   * Skill ids rise by ten, so the mount's six run from 9000011 to 9000061.
   */
  firstSkill: number;
  firstSkillIcon: number;
  skillNames: string[];
  /**
   * Supplies the columns that differ between the two kinds; they are spread last in `skin`, so
   * they win over the common ones.
   */
  skinColumns(look: Look): Partial<RawRows['cfgMountSkin']>;
}

/**
 * Spreads one attack value over three properties: 50 gives 240 health, 50 attack and 25 defence.
 */
const worth = (attack: number) => ({
  hpmax: Math.round(4.8 * attack),
  att: Math.round(attack),
  def: Math.round(attack / 2),
});

function rowsOf<Look extends { id: number; name: string }>(kind: Kind<Look>) {
  const [ownLook, ...otherLooks] = kind.looks;
  // Takes at most the last six of the other looks. They get the skin ids 1 to 6, just below the 7
  // of the own look; looks earlier in the list are left out.
  const bought = otherLooks.slice(-(GRADE_SKIN - 1));
  const skillId = (index: number) => kind.firstSkill + 10 * index;
  const skin = (id: number, look: Look) => ({
    id,
    name: look.name,
    res: look.id,
    icon: look.id,
    ...kind.skinColumns(look),
  });

  // Grades with an even id carry a skill: grade 4 has index 3 and takes skill 1, so twelve grades
  // use up six skills. Properties follow `max`: grade 1 with 60 gets the worth of 24 attack in
  // `prop` and of 48 in `extraProp`, while the top grade, whose `max` is 0, gets zeros. The
  // quality of skin items rises by one every two skins, from 4 to 6.
  return {
    grades: GRADES.map(([max, streng], index) => ({
      id: index + 1,
      name: ownLook.name,
      skin: GRADE_SKIN,
      max,
      streng,
      cost: [props(kind.feed, streng)],
      baseprop: index === 0 ? worth(50) : undefined,
      prop: worth(max * 0.4),
      extraProp: worth(max * 0.8),
      ...(index % 2 === 1 && { skill: skillId((index - 1) / 2) }),
    })),
    skins: [
      ...bought.map((look, index) => ({
        ...skin(index + 1, look),
        type: 2,
        cost: [props(kind.firstSkinItem + index, 1)],
        ...worth(500 * (index + 1)),
      })),
      { ...skin(GRADE_SKIN, ownLook), type: 1 },
    ],
    skinItems: bought.map(({ id, name }, index) =>
      propsRow(kind.firstSkinItem + index, name, {
        qual: 4 + Math.floor(index / 2),
        icon: id,
        des: `用于激活${kind.title}幻化「${name}」。`,
        from: [JumpId.Activities, JumpId.TreasureHunt],
      }),
    ),
    skills: kind.skillNames.flatMap((name, index) =>
      sidePassive(
        { id: skillId(index), name, icon: kind.firstSkillIcon + index },
        { [SKILL_BOOSTS[index]]: 3 },
      ),
    ),
  };
}

const mount = rowsOf<(typeof MOUNTS)[number]>({
  title: '坐骑',
  looks: MOUNTS,
  feed: PropsId.MountFeed,
  firstSkinItem: 120902001,
  firstSkill: 9000011,
  firstSkillIcon: 401,
  skillNames: ['龙马精神', '铁蹄踏岳', '披坚执锐', '追风逐电', '一骑当千', '万兽来朝'],
  skinColumns: ({ pieces }) => ({ avatarType: pieces }),
});

const wing = rowsOf<(typeof WINGS)[number]>({
  title: '神翼',
  looks: WINGS,
  feed: PropsId.WingFeather,
  firstSkinItem: 120901001,
  firstSkill: 9001011,
  firstSkillIcon: 411,
  skillNames: ['羽化生息', '鹰击长空', '垂天之云', '凌虚御风', '扶摇直上', '翼蔽九霄'],
  // The wings share one position, so the look is ignored.
  skinColumns: () => ({ mountPos: MOUNT_POS }),
});

/**
 * Mounts and wings meet in the item and skill tables, so their first ids must stay far enough
 * apart for the ranges not to overlap.
 */
export default defineTables({
  cfgMount: mount.grades,
  cfgMountSkin: mount.skins,
  cfgWing: wing.grades,
  cfgWingSkin: wing.skins,
  cfgItem3: [...mount.skinItems, ...wing.skinItems],
  cfgSkills: [...mount.skills, ...wing.skills],
});

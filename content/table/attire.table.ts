/*
 * Builds the rows for clothes, weapon looks, their fragments and head pictures from the cast of
 * figures. A look's place in its wardrobe or in `WEAPONS` is its `number`, and look ids and
 * fragment ids are computed from it, so reordering the cast renumbers them. Fragments start at
 * number 1, since the default look needs none.
 */
import type { Member } from '@content/art/figure/cast';
import { CLOTHES, MOUNT_POS, WEAPONS } from '@content/art/figure/cast';
import { MaterialType, Quality } from '@/core/const/items';
import { range } from './amounts';
import { defineTables } from './defineTables';
import { LEAD_IDS, PARTNERS } from './heroIds';
import { foundAt, JumpId } from './ids';

const SEXES = [0, 1];
const WEAPON_FRAGMENT = 1;
const CLOTHES_FRAGMENT = 2;

/** Looks of men count from 100 and those of women from 200; number 0 is the default one. */
const lookId = (lead: number, number: number) => 100 * (lead + 1) + number;
/**
 * One fragment serves both sexes: 220100003 is the price of look 103 and of look 203 alike.
 */
const clothesFragment = (number: number) => 220100000 + number;
const weaponFragment = (number: number) => 220200000 + number;

/** A default look has no fragment and no price. */
function unlockedBy(item: number, number: number) {
  return number === 0 ? {} : { item, cost: [{ t: MaterialType.Fashion, id: item, n: 1 }] };
}

/** By sex, the default first. */
const WARDROBES = [
  [1001, 1011, 1012, 1013, 1014],
  [1002, 1021, 1022, 1023, 1024],
].map(ids => CLOTHES.filter(({ id }) => ids.includes(id)));
/**
 * Counted on the men's wardrobe alone, so the women's must be as long: each number is looked up in
 * both.
 */
const COSTUMES = range(1, WARDROBES[0].length - 1);

const clothes = SEXES.flatMap(lead => {
  const look = ({ id: res, name }: Member) => ({ name, lead, res, icon: res });
  const [plain] = WARDROBES[lead];
  return [
    ...WARDROBES[lead].map((member, number) => ({
      id: lookId(lead, number),
      ...look(member),
      isshow: 1,
      ...unlockedBy(clothesFragment(number), number),
    })),
    // What a figure wears when its record names no clothes.
    { id: plain.id, ...look(plain), isshow: 0 },
  ];
});

const weapons = SEXES.flatMap(lead =>
  WEAPONS.map(({ id: res, name }, number) => ({
    id: lookId(lead, number),
    name,
    lead,
    res,
    show: res,
    icon: res,
    mountPos: MOUNT_POS,
    ...unlockedBy(weaponFragment(number), number),
  })),
);

const fragment = {
  type: MaterialType.Fashion,
  max: 9999,
  jump: foundAt(JumpId.Activities, JumpId.TreasureHunt),
};

/**
 * Costumes 1 and 2 are orange and later ones red, while weapons rise one quality with every three.
 * Weapons sort from 11 on, behind the costumes. `slice(1)` drops the default weapon, so `index +
 * 1` restores the number that the looks use.
 */
const fragments = [
  ...COSTUMES.map(number => {
    const [his, hers] = WARDROBES.map(wardrobe => wardrobe[number]);
    return {
      ...fragment,
      id: clothesFragment(number),
      name: `${his.name.slice(0, 2)}·${hers.name.slice(0, 2)}`,
      icon: his.id,
      stype: CLOTHES_FRAGMENT,
      qual: number > 2 ? Quality.Red : Quality.Orange,
      sort: number,
      des: `用于激活或升级时装：少侠可得「${his.name}」，仙子可得「${hers.name}」。`,
    };
  }),
  ...WEAPONS.slice(1).map(({ id: icon, name }, index) => ({
    ...fragment,
    id: weaponFragment(index + 1),
    name,
    icon,
    stype: WEAPON_FRAGMENT,
    qual: Quality.Purple + Math.floor(index / 3),
    sort: 11 + index,
    des: `用于激活或升级武器外观「${name}」。`,
  })),
];

/**
 * Three blocks of ids: 1 and 2 for the default looks, from 101 for partners of purple quality or
 * better, and from 1001 and 2001 for costumes. A partner's id follows its place among those that
 * pass the filter, so a new one in the middle shifts the rest.
 */
const heads = [
  ...SEXES.map(lead => ({ id: lead + 1, res: WARDROBES[lead][0].id, hero: LEAD_IDS[lead], lead })),
  ...PARTNERS.filter(({ qual }) => qual >= Quality.Purple).map(({ id, look }, index) => ({
    id: 101 + index,
    res: look,
    hero: id,
  })),
  ...SEXES.flatMap(lead =>
    COSTUMES.map(number => ({
      id: 1000 * (lead + 1) + number,
      res: WARDROBES[lead][number].id,
      clothes: lookId(lead, number),
      lead,
    })),
  ),
];

export default defineTables({
  cfgUserClothes: clothes,
  cfgUserWeapon: weapons,
  cfgFashion: fragments,
  cfgUserHead: heads,
});

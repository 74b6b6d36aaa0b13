/*
 * Builds the tables for the outfits of the two leads: clothes, weapons, their levels, fragments,
 * suits, heads and refusal texts, and exports the wares that sell the fragments. A look is known
 * by sex and number, its fragment by number alone, so one fragment serves both sexes. The number
 * is the place in the wardrobe or in WEAPONS, and the terms lists start at number 1, so these
 * orders must match. termsOfFragment then links a fragment to its shop, price and essence.
 */
import type { Member } from '@content/art/figure/cast';
import { CLOTHES, MOUNT_POS, WEAPONS } from '@content/art/figure/cast';
import { strikeOf } from '@content/art/figure/gear/wielding';
import { WEAPON_LOOKS } from '@content/art/figure/looks/gear';
import { MaterialType, Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { AttireRefusal, FragmentKind } from '@/core/const/lineup/attire';
import { props, range } from '../amounts';
import { defineTables } from '../defineTables';
import { foundAt, JumpId, PropsId } from '../ids';
import { Rewards } from '../shared';
import type { Ware } from '../trade/wares';
import { LEAD_IDS, PARTNERS } from './heroIds';
import { ATTACK_OF_WEAPON } from './heroSkills.table';

/**
 * These numbers are also indexes into WARDROBES and LEAD_IDS, men first.
 */
const SEXES = [0, 1];

/** Looks of men count from 100 and those of women from 200; number 0 is the default one. */
const lookId = (lead: number, number: number) => 100 * (lead + 1) + number;
/**
 * The number leaves out the sex: looks 101 and 201 both take fragment 220100001.
 */
const clothesFragment = (number: number) => 220100000 + number;
export const weaponFragment = (number: number) => 220200000 + number;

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
 * The numbers after the default, 1 to 4 for a wardrobe of five. Only the first wardrobe is
 * measured, so the second must be as long. Order within a wardrobe is that of CLOTHES, not of the
 * id lists, because the filter walks CLOTHES.
 */
const COSTUMES = range(1, WARDROBES[0].length - 1);

const clothes = SEXES.flatMap(lead => {
  // Moves the figure's id to res, which leaves id free: the wardrobe rows put a look id there, the
  // hidden last row the figure's own id.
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

/**
 * Both sexes get the same weapons, and the rows differ only in id and lead: weapon 1 is 101 and
 * 201. Each figure in WEAPONS needs an entry in WEAPON_LOOKS, or reading its kind throws.
 */
const weapons = SEXES.flatMap(lead =>
  WEAPONS.map(({ id: res, name }, number) => ({
    id: lookId(lead, number),
    name,
    lead,
    res,
    show: res,
    icon: res,
    mountPos: MOUNT_POS,
    manner: strikeOf(WEAPON_LOOKS[res]),
    attack: ATTACK_OF_WEAPON[WEAPON_LOOKS[res].kind],
    ...unlockedBy(weaponFragment(number), number),
  })),
);

const { CouponShop, DiscountShop, HonorShop } = JumpId;
/**
 * levelRows makes rows for levels 1 to 5, so an hpmax of 3080 grows to 4620, 6160, 7700 and 9240.
 * Below the top, level 3 costs 3 fragments, or 30 essence where one fragment is worth 10; the top
 * row has no cost.
 */
const TOP_LEVEL = 5;

/** What a look gives at each level, the essence that stands in for a fragment, and where that is sold. */
type Terms = [gives: Record<string, number>, essence: number, shop: Ware['shop'], price: number];

/**
 * The first line belongs to look 1, as the default has no terms. Keep the values even: an odd one
 * would give halves at levels 2 and 4.
 */
const CLOTHES_TERMS: Terms[] = [
  [{ hpmax: 3080, def: 640, ahurt: 1000 }, 10, DiscountShop, 2400],
  [{ hpmax: 3600, def: 760, acrit: 2000 }, 15, HonorShop, 4200],
  [{ hpmax: 4800, def: 1000, ahurt: 1200, ahit: 1500 }, 20, CouponShop, 4200],
  [{ hpmax: 6000, def: 1260, ahurt: 1500, acrithurt: 1500 }, 20, DiscountShop, 4800],
];

/**
 * Each weapon after the default needs a line here, since its fragment looks up its shop through
 * these terms. The suits below use looks up to 7.
 */
const WEAPON_TERMS: Terms[] = [
  [{ hpmax: 500, att: 220, hit: 400 }, 4, CouponShop, 500],
  [{ hpmax: 700, att: 300, crit: 300 }, 4, HonorShop, 900],
  [{ hpmax: 900, att: 420, hurt: 240 }, 6, DiscountShop, 1000],
  [{ hpmax: 1400, att: 640, hit: 800, crit: 400 }, 10, CouponShop, 1600],
  [{ hpmax: 1700, att: 780, cure: 1000, hurt: 320 }, 10, CouponShop, 2000],
  [{ hpmax: 2000, att: 940, crit: 700, crithurt: 800 }, 15, HonorShop, 3200],
  [{ hpmax: 3000, att: 1400, crit: 800, hurt: 700 }, 20, DiscountShop, 3600],
];

/** Every level after the first adds half of the first. */
const levelRows = (terms: Terms[], fragmentOf: (number: number) => number) =>
  SEXES.flatMap(lead =>
    terms.flatMap(([gives, essence], index) =>
      range(1, TOP_LEVEL).map(level => ({
        id: `${lookId(lead, index + 1)}-${level}`,
        ...Object.fromEntries(Object.entries(gives).map(([key, value]) => [key, (value * (level + 1)) / 2])),
        ...(level < TOP_LEVEL && {
          cost1: [{ t: MaterialType.Fashion, id: fragmentOf(index + 1), n: level }],
          cost2: [props(PropsId.AttireEssence, level * essence)],
        }),
      })),
    ),
  );

/**
 * Clothes and weapons can share one map because their fragment ids lie in separate ranges. Its
 * order, clothes first, is also that of the wares and of cfgRecovery.
 */
const termsOfFragment = new Map([
  ...CLOTHES_TERMS.map((terms, index) => [clothesFragment(index + 1), terms] as const),
  ...WEAPON_TERMS.map((terms, index) => [weaponFragment(index + 1), terms] as const),
]);

export const wares: Ware[] = [
  ...[...termsOfFragment].map(([id, [, , shop, price]]) => ({
    item: { t: MaterialType.Fashion, id, n: 1 },
    shop,
    price,
    weekly: 1,
  })),
  { item: props(PropsId.AttireEssence, 1), shop: CouponShop, price: 200, weekly: 10 },
];

/**
 * Throws for an id without terms. The shop is the only source and so the recommended one: clothes
 * fragment 1, sold in DiscountShop, gets { 52: 11 }.
 */
const fragment = (id: number) => ({
  id,
  type: MaterialType.Fashion,
  max: 9999,
  jump: foundAt(termsOfFragment.get(id)![2]),
});

/**
 * Clothes 1 and 2 are orange, 3 and 4 red. Weapons 1 to 3 are purple and each further three rank
 * one quality higher, so the seventh is two above purple. Their sort starts at 11 to come after
 * the clothes.
 */
const fragments = [
  ...COSTUMES.map(number => {
    // One fragment stands for a look of each sex, so its name joins the first two characters of
    // both names, while the icon is the man's.
    const [his, hers] = WARDROBES.map(wardrobe => wardrobe[number]);
    return {
      ...fragment(clothesFragment(number)),
      name: `${his.name.slice(0, 2)}·${hers.name.slice(0, 2)}`,
      icon: his.id,
      stype: FragmentKind.Clothes,
      qual: number > 2 ? Quality.Red : Quality.Orange,
      sort: number,
      des: `用于激活或升级时装：少侠可得「${his.name}」，仙子可得「${hers.name}」。`,
    };
  }),
  ...WEAPONS.slice(1).map(({ id: icon, name }, index) => ({
    ...fragment(weaponFragment(index + 1)),
    name,
    icon,
    stype: FragmentKind.Weapon,
    qual: Quality.Purple + Math.floor(index / 3),
    sort: 11 + index,
    des: `用于激活或升级武器外观「${name}」。`,
  })),
];

/**
 * Three id ranges are kept apart: 1 and 2 for the leads, 101 onwards for partners, 1001 and 2001
 * onwards for costumes. Partner ids follow the place after filtering, so a new one in the middle
 * shifts those behind it.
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

/** The first two have no clothes. */
const suits = ['山河如画', '烈焰焚天', '碧海潮生', '落英广寒', '太乙青丘', '九天至尊'].map((name, index) => {
  const id = index + 1;
  // Clothes run two behind the suit: suit 3 wears looks 101 and 201. The weapon number equals the
  // id, except that suit 6 takes look 7. Odd suits give pvehurt and even ones pvphurt, 1500 for
  // suit 3.
  return {
    id,
    name,
    icon: `suit_${id}`,
    weapon: SEXES.map(lead => lookId(lead, id < 6 ? id : 7)),
    clothes: id > 2 ? SEXES.map(lead => lookId(lead, id - 2)) : undefined,
    mount: id,
    wing: id,
    spirit: id + 1,
    hpmax: 1500 * id,
    att: 320 * id,
    def: 160 * id,
    [id % 2 ? 'pvehurt' : 'pvphurt']: 500 * id,
  };
});

const rewards = new Rewards(LocationIds.Attire.AttireMainView);

/**
 * The ATTIRE_ prefix added below keeps these keys apart from the general ones in the same
 * cfgErrorCode table.
 */
const REFUSALS: Record<keyof typeof AttireRefusal, string> = {
  TitleNotFound: '称号不存在',
  TitleActivated: '称号已激活',
  TitleNotActivatable: '称号不能激活',
  LookActivated: '皮肤已激活',
  LookOfOtherSex: '皮肤性别不符',
  LookNotFound: '皮肤不存在',
  LookAtTop: '皮肤等级已达上限',
  SuitActivated: '套装已激活',
  SuitNotFound: '套装不存在',
  LookNotActivated: '皮肤未激活',
  SuitIncomplete: '套装缺少部件',
};

/**
 * Properties are evaluated from top to bottom, so cfgRecovery adds its packages before cfgReward
 * reads rewards.rows; keep that order. A fragment gives back half its essence, rounded up: 15
 * returns 8.
 */
export default defineTables({
  cfgUserClothesUpgrade: levelRows(CLOTHES_TERMS, clothesFragment),
  cfgUserWeaponUpgrade: levelRows(WEAPON_TERMS, weaponFragment),
  cfgUserSuit: suits,
  cfgRecovery: [...termsOfFragment].map(([id, [, essence]]) => ({
    id,
    type: MaterialType.Fashion,
    reward: rewards.add(props(PropsId.AttireEssence, Math.ceil(essence / 2))),
  })),
  cfgReward: rewards.rows,
  cfgErrorCode: Object.entries(REFUSALS).map(([key, desc]) => ({
    key: `ATTIRE_${key}`,
    code: AttireRefusal[key as keyof typeof REFUSALS],
    desc,
  })),
  cfgUserClothes: clothes,
  cfgUserWeapon: weapons,
  cfgFashion: fragments,
  cfgUserHead: heads,
});

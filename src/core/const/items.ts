/** The kind of an item: the `t` of every item reference. */
export enum MaterialType {
  /** A reward package; it has neither a service nor a table. */
  Award = 0,
  Hero = 1,
  /** A currency or another counted resource. */
  Resource = 2,
  /** An ordinary item: material, pill, token. */
  Props = 3,
  Gift = 4,
  Equip = 5,
  Jewel = 6,
  Pet = 7,
  PetEquip = 8,
  /** A piece of a magic treasure. */
  FabaoEquip = 9,
  WingEquip = 10,
  MountEquip = 11,
  Market = 12,
  /** A weapon or armour skin. */
  Fashion = 13,
  /** A pattern, worn in suits of six. */
  Pattern = 14,
}

/** So many of one item: a cost, a reward, a stack. */
export interface ItemRef {
  t: MaterialType;
  id: number;
  n: number;
}

/** The items that code names. */
export enum ResourceId {
  /** Gold coins, the common currency. */
  Coin = 100000001,
  /** Ingots, the rare currency spent on most purchases. */
  Gold = 100000002,
  /** Diamonds, the recharge currency. */
  Diamond = 100000003,
  Exp = 100000004,
  /** Talent crystals. */
  Talent = 100000005,
  Honour = 100000008,
  /** Sect contribution. */
  SectDevote = 100000009,
  /** Spirit essence that levels partners. */
  HeroExp = 100000010,
  /** Gold coupons of the coupon shop. */
  Jinquan = 100000011,
  /** Cultivation points of the soaring pass. */
  Act8Exp = 100000012,
  HuntPoints = 100000013,
  /** Merit of the sect war. */
  Merit = 100000014,
  /** Fortune cats of the fortune draw. */
  Act36Loot = 100000015,
  /** Pet experience pill. */
  PetExp = 120000005,
  /** Catching net used to capture heroes. */
  Grap = 120000006,
  /** Washing stone for equipment washing. */
  Wash = 120000015,
  /** Marrow pill for pet aptitude washing. */
  PetZizhi = 120000020,
  /** Pill for experience refining. */
  ExpRefine = 120000023,
  /** Flowers given in the tournament. */
  Flower = 120000024,
  /** Net for catching pets on the xuanwudao map. */
  XuanwudaoGrab = 120000029,
  Escort = 120000030,
  /** Draw token of the weekend draw. */
  Act31Loot = 120000037,
  /** Festival card. */
  Act35Loot = 120000039,
  HeroGift = 130100010,
}

/** Second names of some currencies; they are paid from the same balances. */
export const CurrencyId = {
  Token: ResourceId.Coin,
  Money: ResourceId.Gold,
  Diamond: ResourceId.Diamond,
  Exp: ResourceId.Exp,
  Friendship: 100000006,
  /** Soul crystals. */
  Soul: 100000007,
  SectGongXian: ResourceId.SectDevote,
  LingYuan: ResourceId.HeroExp,
  Choujangling: ResourceId.Act31Loot,
} as const;

/** The `qual` column of items and heroes. */
export enum Quality {
  White = 1,
  Green = 2,
  Blue = 3,
  Purple = 4,
  Orange = 5,
  Red = 6,
}

/** The same grades, by the name that the glow of item icons uses. */
export { Quality as QualityLevel };

/** The eight equipment slots of a line-up seat. */
export enum EquipPart {
  Helmet = 1,
  Weapon = 2,
  Necklace = 3,
  Wrister = 4,
  Ring = 5,
  Boots = 6,
  Belt = 7,
  Armour = 8,
}

export const EQUIP_PARTS: readonly EquipPart[] = [1, 2, 3, 4, 5, 6, 7, 8];

/** The four slots that all pets share. Their order differs from `EquipPart`. */
export enum PetEquipPart {
  Helmet = 1,
  Armour = 2,
  Weapon = 3,
  Necklace = 4,
}

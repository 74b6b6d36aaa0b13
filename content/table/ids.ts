/** The ordinary items that tables name but the client's code does not. */
export enum PropsId {
  MountFeed = 120000002,
  WingFeather = 120000003,
  GodFragment = 120000004,
  GreatCoreEssence = 120000007,
  CoreEssence = 120000008,
  SpiritSweet = 120000009,
  MeridianPill = 120000010,
  MindScroll = 120000011,
  RebirthPill = 120000012,
  RefineStone = 120000013,
  ForgeStone = 120000014,
  LingxiaoStone = 120000016,
  LeimingStone = 120000017,
  ThunderSand = 120000018,
  FabaoDew = 120000019,
  WuxingPill = 120000021,
  GenguPill = 120000022,
  GreenFruit = 120000025,
  RedFruit = 120000026,
  GoldenFruit = 120000027,
  SummonCharm = 120000028,
  AttireEssence = 120000031,
  WorldBossTicket = 120000032,
  MingyuTicket = 120000033,
  GreatHuntCharm = 120000034,
  ExpTicket = 120000035,
  HuntCharm = 120000036,
  PatternEssence = 120000038,
  SumeruCrystal = 120000040,
}

/** The gifts that any table may hand out. */
export enum GiftId {
  Starter = 130100001,
  CoinBag = 130100002,
  IngotBox = 130100003,
  EssenceFlask = 130100004,
  ForgeBox = 130100005,
  GrowthBox = 130100006,
  JewelBag = 130100007,
  JewelBox = 130100008,
  PartnerPouch = 130100009,
}

/** The ways to where items come from. */
export enum JumpId {
  Recharge = 1,
  Story = 2,
  VipBoss = 3,
  WorldBoss = 4,
  MingyuBoss = 5,
  ShenyuBoss = 6,
  FieldBattle = 7,
  Arena = 8,
  MaterialCopy = 9,
  DNTG = 10,
  TeamDungeon = 11,
  Tower = 12,
  MonsterAttack = 13,
  SectBoss = 14,
  Sect = 15,
  DragonPalace = 16,
  West = 17,
  Summon = 18,
  DailyTasks = 19,
  Activities = 20,
  PetIsland = 21,
  GhostHunt = 22,
  Capture = 23,
  Market = 25,
  ExpCopy = 26,
  StarTower = 27,
  SumeruTower = 28,
  ShenjingBoss = 29,
  Shop = 30,
  SpendIngots = 31,
  TreasureHunt = 33,
  Friends = 34,
  SectWar = 35,
  SectDevote = 42,
  Competition = 47,
  Soaring = 48,
  CouponShop = 51,
  DiscountShop = 52,
  HonorShop = 53,
  SoulShop = 54,
  SectShop = 55,
  SystemShop = 56,
  HuntShop = 57,
  LingxiaoShop = 58,
  MoneyTree = 70,
  Carnival = 71,
  Feast = 72,
  LingxiaoHunt = 73,
  JiutianHunt = 74,
  SectGuard = 75,
}

/** Jewels of three kinds, from level 1. */
export function jewelId(kind: number, level: number): number {
  return 150000000 + kind * 1000 + level;
}

/** The items of the six pills, from 1. */
export const pillItemId = (pill: number) => 120300000 + pill;

/** The items that activate the bought skins of the mount and the wings, from 1. */
export const rideSkinItemId = (ride: 'mount' | 'wing', skin: number) =>
  (ride === 'mount' ? 120902000 : 120901000) + skin;

const RECOMMENDED = 11;

/** The `jump` column of an item: its sources from the best down, the first being the recommended one. */
export function foundAt(...sources: JumpId[]): Record<number, number> {
  return Object.fromEntries(sources.map((id, place) => [id, place === 0 ? RECOMMENDED : 9 - place]));
}

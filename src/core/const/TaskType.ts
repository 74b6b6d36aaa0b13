/**
 * The `taskType` column of every task table: what the server counts. A kind is a deed, which adds up, or a holding,
 * which is the player's present value. A feature that needs a kind of its own numbers it from 20000 on, in its own file.
 */
export enum TaskType {
  // Holdings.
  Level = 1,
  Power = 2,
  Vip = 3,
  Rebirths = 4,
  /** Partners owned, without the lead. */
  Heroes = 5,
  /** Partners on seats, without the lead. */
  SeatedHeroes = 6,
  /** The highest level of a partner. */
  HeroLevel = 7,
  /** The most stars of a partner. */
  HeroStar = 8,
  HeroPower = 9,
  /** Pieces worn, over all seats. */
  WornEquips = 10,
  /** The sum of these levels over all parts and seats. */
  StrengthenLevels = 11,
  RefineLevels = 12,
  ForgeLevels = 13,
  JewelLevels = 14,
  WornGodEquips = 15,
  MountGrade = 16,
  MountPower = 17,
  WingGrade = 18,
  WingPower = 19,
  Pets = 20,
  PetLevel = 21,
  PetPower = 22,
  /** The story stages cleared. */
  StoryStage = 23,
  SpiritPower = 24,
  PatternPower = 25,
  FabaoPower = 26,
  GodWeaponPower = 27,
  /** Floors cleared of the tongtian, star and sumeru towers. */
  ImmortalFloor = 28,
  StartowerFloor = 29,
  SumeruFloor = 30,
  WestStage = 31,
  Friends = 32,
  /** 1 while in a sect. */
  InSect = 33,
  Titles = 34,
  Fashions = 35,
  /** The power of all mental arts. */
  XinfaPower = 36,
  SoaringTitle = 91,
  /** 1 once the supreme card is held. */
  ZhizunCard = 92,

  // Deeds.
  StoryFight = 10001,
  StoryAutoFight = 10002,
  StoryBossWin = 10003,
  VipBossKill = 10006,
  WorldBossKill = 10007,
  MingyuBossKill = 10008,
  ShenyuBossKill = 10009,
  ArenaFight = 10010,
  ArenaWin = 10011,
  FieldWin = 10012,
  /** Partners that took a seat, having had none. */
  HeroSeat = 10018,
  HeroMerge = 10019,
  HeroUpgrade = 10020,
  HeroAwaken = 10021,
  SkillUpgrade = 10022,
  EquipWear = 10023,
  EquipStrengthen = 10024,
  EquipRefine = 10025,
  EquipForge = 10026,
  EquipWash = 10027,
  /** By the piece. */
  EquipSmelt = 10028,
  JewelInlay = 10029,
  GreatSummon = 10030,
  /** Summons of any kind, the great ones too. */
  Summon = 10031,
  MaterialCopy = 10032,
  /** Tries, whether or not the net holds. */
  HeroCapture = 10039,
  /** Against a guard of the dragon palace, won or lost. */
  TreasureFight = 10033,
  MountFeed = 10040,
  WingFeed = 10041,
  PetUpgrade = 10042,
  SpiritUpgrade = 10043,
  PillTaken = 10044,
  ShopBuy = 10070,
  MarketSell = 10071,
  MarketBuy = 10072,
  IngotsSpent = 10073,
  DiamondsSpent = 10074,
  /** In yuan. */
  Recharge = 10075,
  /** Diamonds that stood in for ingots; they count as spent, and so do the ingots. */
  DiamondsChanged = 10076,
  MoneyTree = 10102,
  CouponsSpent = 10103,
  ChatLine = 10104,
  FriendGift = 10105,
  Worship = 10106,
  SectDevote = 10107,
  DailyTaskClaim = 10108,
  OfferDispatch = 10109,
  /** Once a game day. */
  LoginDay = 10112,
}

/** The deed of spending a use of this counter (`TimesId`); every counter has one. */
export function timesSpent(timesId: number): number {
  return 11_000 + timesId;
}

/** The deed of calling on this NPC. */
export function visitTo(npcId: number): number {
  return 1_000_000 + npcId;
}

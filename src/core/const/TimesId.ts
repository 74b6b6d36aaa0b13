/** The use counters that the server keeps per player; each is a row of cfgFrequency. */
export enum TimesId {
  /** Arena challenges. */
  AreanChallenge = 1,
  /** Bought arena challenges. */
  ArenaBuy = 2,
  /** West copy challenges. */
  XtqjChallenge = 3,
  /** World boss fights. */
  Worldboss = 28,
  /** Dragon palace (treasure copy) runs. */
  Longgong = 29,
  /** Experience copy runs. */
  Exdungeon = 35,
  /** Field battles. */
  Yezhan = 54,
  /** Xuanwudao fights. */
  XunwudaoBattle = 57,
  /** Xuanwudao pet catches. */
  XuanwudaoGrab = 58,
  /** Sect feast meals. */
  Sectparty = 59,
  /** Team dungeon runs. */
  Teamdungeon = 60,
  /** Free hero captures. */
  GrabFree = 61,
  /** Ghost hunts. */
  Hunts = 62,
  /** Escort runs started. */
  EscortStart = 63,
  /** Escort robberies. */
  EscortRob = 64,
  /** Free tournament actions. */
  WudaohuiFree = 65,
  /** Bought tournament actions. */
  WudaohuiBuy = 66,
  /** Mingyu boss fights. */
  Mingyuboss = 67,
  /** Sect tasks. */
  SectTask = 68,
  /** Free tongtian tower sweeps. */
  ImmortalSaodangFree = 69,
  /** Bought tongtian tower sweeps. */
  ImmortalSaodangBuy = 70,
  /** Renames of the role. */
  Rename = 74,
  /** Uses of the money tree activity. */
  Act23 = 77,
  /** Free sumeru tower sweeps. */
  SumerutowerSaodangFree = 79,
  /** Bought sumeru tower sweeps: the `buyId` of the free ones. */
  SumerutowerSaodangBuy = 80,
  /** Revivals in a sect war city. */
  JuezhanlingxiaoCityRelive = 81,
}

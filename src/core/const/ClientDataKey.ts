/** Keys of the text map that the server keeps for the client of each player. */
export enum ClientDataKey {
  /** Flag: buy missing upgrade items without asking. Likewise for mounts and wings. */
  PetAutoBuy = 'PetAutoBuy',
  MountAutoBuy = 'MountAutoBuy',
  WingAutoBuy = 'WingAutoBuy',
  /** Flag: music is off. */
  CommonCloseMusic = 'CommonCloseMusic',
  /** Flag: sound effects are off. */
  CommonCloseSound = 'CommonCloseSound',
  /** JSON: `remindTypeMap`, boss kind to boss id to 1 (remind) or 0. */
  BossInfo = 'bossInfo',
  /** JSON: boss group to the highest boss whose reminder was switched on by itself. */
  BossMaxLevelInfo = 'BossMaxLevelInfo',
  /** Server time in ms of the last entry into a mingyu boss fight. */
  MingyuBossTimeInfo = 'MingyuBossTimeInfo',
  /** Flag: the opening cut-scene has been seen. */
  GameCG = 'GameCG',
  /** The NPC last chosen in the finder. */
  LastNpc = 'LastNpc',
  /** The day (`getNowDateStr`) on which releasing a pet needs no confirmation. */
  PetFangShenNoTip = 'petfangshenNotip',
  /** The day on which diamonds stand in for ingots without confirmation. */
  YuanBaoNotEnough = 'yuanbaonotenough',
  /** Flag: the first ghost hunt has been fought. */
  GrabGhostFirstBattle = 'GrabGhostFirstBattle',
}

/** How flags are stored in client data. Anything but `TRUE` counts as not set. */
export enum BoolString {
  TRUE = 'true',
  FALSE = 'false',
}

export enum ChatChannel {
  World = 0,
  /** Private chat. */
  Player = 1,
  System = 2,
  Sect = 3,
  Global = 4,
  /** The scrolling notice line. */
  Lamp = 5,
}

/** Links in chat messages. A link's text is the name of its kind. */
export enum ChatLinkType {
  player = 0,
  hero = 1,
  pet = 2,
  /** An escort's call for help. */
  jiebiaohanren = 3,
  /** An escort fight; a click does nothing. */
  jiebiaozhandou = 4,
  /** Runs the jump steps of the message's chat row. */
  jump = 5,
  /** Joins a team-dungeon team. */
  zuduifuben = 6,
  /** The sect-war city of the linked server. */
  jzlxgonglve = 7,
  /** The sect-war city of the main server. */
  jzlxboss = 8,
}

/** The ranks in a sect, from its master down. */
export enum SectJob {
  Boss = 5,
  Manager = 4,
  Leader = 3,
  Worker = 2,
  Slave = 1,
}

/** The tabs of the friends window. */
export enum FriendListType {
  Friend = 0,
  Recommend = 1,
  Apply = 2,
  Block = 3,
}

/** The id by which the server is asked for a rank list. */
export enum RankType {
  Level = 'level',
  Power = 'power',
  Startower = 'startower',
  /** Floors of the tongtian tower. */
  Immortal = 'immortal',
  /** Havoc in heaven. */
  Tiangong = 'tiangong',
  /** Damage in the monster siege. */
  Gongcheng = 'gongcheng',
  HeroPower = 'heroPower',
  PetPower = 'petPower',
  SpiritPower = 'spiritPower',
  MountPower = 'mountPower',
  WingPower = 'wingPower',
}

export enum RankRefusal {
  NotFound = 1401,
  IsWorship = 1402,
}

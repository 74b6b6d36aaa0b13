/** The progress that is reported to the platform adapter. */
export enum GameStatus {
  SelectServer = 1,
  CreateRole = 2,
  LoginComplete = 3,
  EnterGame = 4,
  RoleLevelUp = 5,
}

/** A game server's state in the gate's list. */
export enum ServerStatus {
  Close = 0,
  Hot = 1,
  New = 3,
  Unopen = 4,
}

export enum Gender {
  Male = 0,
  Female = 1,
}

export enum LocalStorageKey {
  /** The account last entered in the form. */
  AccountJson = 'accountJson',
}

/** Main-screen entrances that show only where the platform offers them. */
export enum PlatformFuncId {
  Share = 20119,
  AddToDesk = 20121,
  Subscribe = 20122,
  SVIP = 20123,
}

/** Where a shared link came from: its "from" parameter. */
export enum BehaviorFrom {
  Resource = 'resource',
  Achievement = 'achievement',
}

/** The steps of a share that WeChat's analytics follow. */
export enum BranchStep {
  Shown = 1,
  Asked = 2,
  /** The game was opened from a share. */
  Followed = 3,
}

/** The `group` column of location rows: at most one view of a group is shown. */
export enum LocationGroup {
  MapUI = 'mapUI',
  BattleUI = 'battleUI',
  Map = 'map',
  Battle = 'battle',
}

/** The display layers of the game scene, bottom to top; the value is the child index. */
export enum LayerType {
  Map = 0,
  MapUI = 1,
  Battle = 2,
  BattleUI = 3,
  MainTitle = 4,
  MainUI = 5,
  /** The guide, while its target lies in a map, a battle or the main UI. */
  Guide0 = 6,
  View = 7,
  ControlUI = 8,
  /** The guide, while its target lies in a window, the control bar or the title bar. */
  Guide1 = 9,
  Dialog = 10,
  /** The guide, while its target lies in a dialog. */
  Guide2 = 11,
  Alert = 12,
  /** Floating tips and the loading overlay. */
  Tips = 13,
}

/** Page globals that name the window opened last, for error reports. */
export enum WindowKey {
  LastLocId = '_LastLocId',
  LastScriptName = '_LastScriptName',
}

export const ScreenAdapterConst = {
  DesignWidth: 720,
  DesignHeight: 1278,
  /** Taller screens keep the design width, wider ones the design height. */
  DesignRatio: 1278 / 720,
  MaxDesignWidth: 3000,
  /** Above this stage width views lay themselves out for a wide screen. */
  MaxFixWidth: 900,
  /** Added to bottom margins on stages no wider than `MaxFixWidth`. */
  BottomMoveDownHeight: 80,
} as const;

export enum LoadingStyle {
  /** A small waiting box, shown after a delay. */
  Nomal = 1,
  /** The whole screen, with a progress bar. */
  FullScene = 2,
}

export enum AlertStyle {
  /** Confirm and cancel. */
  Nomal = 1,
  SingleButton = 2,
}

export enum ListDirection {
  Horizontal = 0,
  Vertical = 1,
}

/** Whose skill the common skill view describes. */
export enum SkillShowSource {
  None = 0,
  Mount = 1,
  Wing = 2,
  Sprite = 3,
}

/** The appearance slots of a role. */
export enum AppearanceType {
  Weapon = 0,
  Clothes = 1,
  Mount = 2,
  Wing = 3,
  Spirit = 4,
}

/** The `type` column of location rows: the layer that a window goes on. */
export enum LocationType {
  Map = 1,
  MapUI = 2,
  Battle = 3,
  BattleUI = 4,
  View = 9,
  Dialog = 10,
  Alert = 11,
}

/** Tile (col, row), both counted from 1, lies at ((col − 1) × width, (row − 1) × height). */
export const MapTileConst = {
  MapTileWidth: 512,
  MapTileHeight: 512,
} as const;

export const MapGridConst = {
  /** Side of a path-finding cell, in pixels. */
  NodeSize: 64,
} as const;

export const MainCityMapID = 10000;

/** The `t` of those `grabHero` points of a map row on which players stand. */
export const PLAYER_POINT = 4;

/** The `ai` column of a map row. */
export enum AutoMoveMode {
  None = 0,
  /** Every player figure wanders on its own. */
  AllPlayerAutoMove = 1,
  RoleAutoFindNPC = 2,
}

export enum SceneElementType {
  Player = 1,
  Partner = 2,
  NPC = 3,
  Pet = 4,
}

/** The `type` column of an NPC row. */
export enum NpcType {
  /** Scenery that moves. */
  Effect = 0,
  /** Stands on the map for good and opens a function. */
  Base = 1,
  /** Placed by the server: a monster, a boss, a guard. */
  Placed = 2,
  Exit = 3,
  WuDaoHui = 4,
}

export enum SceneElementStatus {
  Common = 1,
  Battle = 2,
  Dead = 3,
}

/** How a mount is drawn. */
export enum MountLookType {
  None = 0,
  /** One figure under the rider. */
  Stand = 1,
  /** A head in front of the rider and a body behind. */
  HeadBody = 2,
}

/** What an avatar is used for, which picks its set of actions. */
export enum AvatarType {
  Map = 0,
  BattleAtt = 1,
  BattleDef = 2,
}

/** The layers of an avatar. */
export enum AvatarPart {
  Body = 0,
  /** The wing. */
  Wind = 1,
  MountHead = 2,
  MountBody = 3,
  Sprite = 4,
  Weapon = 5,
}

export enum MapCellType {
  Nomal = 0,
  /** Walkable; whoever stands here is half transparent. */
  Alpha = 1,
  Block = 2,
}

/** The corner group of a main-screen entrance. */
export enum EnterLayout {
  LeftTop = 1,
  LeftUp = 2,
  LeftDown = 3,
  RightTop = 4,
  RightUp = 5,
  RightDown = 6,
}

/** The NPC rows of what can be caught on the story map. */
export enum PreyNpc {
  Hero = 10001,
  Ghost = 10002,
}

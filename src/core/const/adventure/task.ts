/** The state of a target task. */
export enum TaskState {
  UnLock = 0,
  UnComplete = 1,
  /** Complete, reward not taken. */
  ComleteUnReceive = 2,
  Received = 3,
}

/** While this target task is guided, the role neither walks nor fights by itself. */
export const FirstTaskId = 1;

/** The `type` column of guide steps. */
export enum GuideType {
  Free = 1,
  /** Only the target can be touched. */
  Blocking = 2,
}

/** How a guide step points; the arrows are named by the side of the target on which they stand. */
export enum GuidePointer {
  OpenLocation = 0,
  Up = 1,
  Down = 2,
  Left = 3,
  Right = 4,
  Bubble = 5,
  Finger = 6,
}

/** The `act` of a jump step: something to do in the story copy. */
export enum StoryAction {
  FirstFight = 1,
  FightBoss = 2,
  CatchMonsters = 3,
  CatchGhosts = 4,
}

/** The `icon` of a line of the opening story that the player speaks. */
export const PlayerSpeaker = 10000;

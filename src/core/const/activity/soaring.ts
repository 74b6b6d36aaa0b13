/** The entrances of the pass's two editions. */
export enum SoaringEntrance {
  One = 70103,
  Two = 70104,
}

/** The `type` column of the tasks; each has a tab. */
export const SOARING_TASK_TYPES = [1, 2, 3, 4];

/** The tab of the stage road, after those of the tasks. Only the first edition has it. */
export const ROAD_TAB = SOARING_TASK_TYPES.length;

/** The `index` that opens the window on the stage road. */
export const ROAD_INDEX = ROAD_TAB + 1;

export const SOARING_STAGES = 30;
export const SOARING_RULE = 1021;
export const FIRST_SOARING_TITLE = 100100001;

/** A title holds for so many levels of the pass. */
export const LEVELS_A_TITLE = 8;

/** The points that the card gives at once, and the share that it adds to what the story pays. */
export const SOARING_CARD = { points: 1000, storyBonus: 0.2 };

/** Brings what a card would have brought whose payment came after its season. */
export const LATE_CARD_MAIL = 870003000;

/** The target task that shows the stage road, and the deed that it counts. */
export const ROAD_LESSON = { task: 47, kind: 21201 };

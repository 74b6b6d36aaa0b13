export const VEIN_FUN_ID = 2000014;
export const XINFA_FUN_ID = 2000015;

/** The row of the first point. It is its own price, and then that of the second. */
export const FIRST_VEIN = 110101;
/** The points of a vein's grade, and the stars of an art's. */
export const STEPS_A_GRADE = 10;

/** The task kind of the points opened, over all seats. */
export const VEIN_POINTS = 20066;
/** The deed of activating a mental art. */
export const ART_LEARNED = 20067;

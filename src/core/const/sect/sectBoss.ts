/**
 * Fixed numeric ids for the sect boss, without any logic.
 */
export const SECT_BOSS_NPC = 11005;
export const SECT_BOSS_RULE = 1024;
export const SECT_BOSS_MAIL = 710009000;

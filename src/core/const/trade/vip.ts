/** A VIP task's id is the level it leads to, times this, plus its number. */
export const TASKS_A_VIP_LEVEL = 100;

/** The deed of claiming a VIP task's reward. */
export const VIP_TASK_CLAIM = 28_500;

/** The immortal who gives the first VIP card away. */
export const IMMORTAL_NPC = 109;

/** No sect task that is drawn for a VIP has fewer stars. */
export const VIP_SECT_TASK_STARS = 2;

/** The product that pays ingots for a week; it is also its row of cfgAct37. */
export const INGOT_PACK = 9;

/** The item of the title that comes with the forever card. */
export const FOREVER_TITLE_ITEM = 121000040;

/** Brings the price of a thing back that was paid for twice. */
export const PAID_TWICE_MAIL = 850003000;

export enum RechargeRefusal {
  AlreadyBought = 8501,
}

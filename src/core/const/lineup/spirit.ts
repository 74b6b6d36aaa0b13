/** Everybody has it from the start. */
export const FIRST_SPIRIT = 1;

/** The holdings of spirits that tasks count. */
export enum SpiritTask {
  Worn = 27501,
  /** The highest. */
  Grade,
}

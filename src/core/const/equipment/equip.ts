/** A row of cfgFunOpen: breaking up spare equipment. */
export const SMELT_FUNCTION = 2010011;

/** What a red check asks of an equipment part. */
export enum PartCheck {
  /** It is bare, and a spare piece would fit. */
  Bare = 1,
  /** A spare piece is better than the one it holds. */
  Better = 2,
}

/** The rows of the summon table. */
export enum CallKind {
  Friendly = 1,
  Senior = 2,
}

/** Why the server refuses a summon, or a reward of the book. */
export enum CallCode {
  ZHAOHUAN_NO_SCORE = 5101,
  ZHAOHUAN_NO_ACTIVATE = 5102,
  ZHAOHUAN_GOT_ACTIVATE = 5103,
  ZHAOHUAN_NO_GOT = 5104,
  ZHAOHUAN_NO_FRISTRECHARGE = 5105,
}

export const pullsOf = (isTan: boolean) => (isTan ? 10 : 1);

/** What the lookups that order activity rows need of the player's record of one activity. */
export interface ActivityClaims {
  act24?: { taskDict: Record<number, { claimed?: boolean } | undefined> };
  act30?: { gotIds: readonly number[] };
  act35?: {
    onlineGotIds: readonly number[];
    rechargeGotDict: Record<number, number>;
    consumeGotIds: readonly number[];
  };
  act38?: { signIds: readonly number[] };
  act40?: { buyDict: Record<number, number> };
  act41?: { buyDict: Record<number, number> };
  act42?: { gotIds: readonly number[] };
  act43?: { gotIds: readonly number[] };
}

export interface FlowerClaims {
  flowerGotIds: readonly number[];
  todayFlowerGotIds: readonly number[];
}

const unset = (question: keyof LiveState) => (): never => {
  throw new Error(`A lookup asks for live.${question}, which no service has set`);
};

/**
 * The few things about the running game that rows and lookups consult. They lie in higher rooms, so the service that
 * knows an answer sets it here as it starts. Until then the question throws: a default would pass for an answer.
 */
export class LiveState {
  vip: () => number = unset('vip');
  level: () => number = unset('level');
  /** On the server's clock, Sunday being 0. */
  weekday: () => number = unset('weekday');
  isFunOpened: (funId: number) => boolean = unset('isFunOpened');
  /** The id of the strongest boss of a kind that the player may fight now. */
  strongestBoss: (bossType: number) => number | undefined = unset('strongestBoss');
  isActivityOpen: (actId: number) => boolean = unset('isActivityOpen');
  activityClaims: (actId: number) => ActivityClaims | undefined = unset('activityClaims');
  flowerClaims: () => FlowerClaims | undefined = unset('flowerClaims');
}

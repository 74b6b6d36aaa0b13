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

/**
 * The few things about the running game that rows and lookups consult. They lie in higher rooms, so the
 * service that knows an answer sets it here; until then it is that of a player who has nothing yet.
 */
export class LiveState {
  vip = (): number => 0;
  level = (): number => 1;
  /** On the server's clock, Sunday being 0. */
  weekday = (): number => new Date().getDay();
  isFunOpened = (_funId: number): boolean => false;
  /** The id of the strongest boss of a kind that the player may fight now. */
  strongestBoss = (_bossType: number): number | undefined => undefined;
  isActivityOpen = (_actId: number): boolean => false;
  activityClaims = (_actId: number): ActivityClaims | undefined => undefined;
  flowerClaims = (): FlowerClaims | undefined => undefined;
}

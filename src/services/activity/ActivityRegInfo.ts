type ActivityFunc<Result> = (actId: number) => Result;

/** How one type of activity tells whether it has a red dot, and how its rewards are claimed. */
export class ActivityRegInfo {
  readonly #typeId: number;
  readonly #redPointState: ActivityFunc<boolean>;
  readonly #claim: ActivityFunc<unknown> | undefined;
  readonly #owner: object | undefined;

  /** Both functions are called on `owner`. */
  constructor(
    typeId: number,
    redPointState: ActivityFunc<boolean>,
    { claim, owner }: { claim?: ActivityFunc<unknown>; owner?: object } = {},
  ) {
    this.#typeId = typeId;
    this.#redPointState = redPointState;
    this.#claim = claim;
    this.#owner = owner;
  }

  getTypeId(): number {
    return this.#typeId;
  }

  getRedPointStateFunc(): ActivityFunc<boolean> {
    return this.#redPointState;
  }

  getActClaimFunc(): ActivityFunc<unknown> | undefined {
    return this.#claim;
  }

  getThisObj(): object | undefined {
    return this.#owner;
  }
}

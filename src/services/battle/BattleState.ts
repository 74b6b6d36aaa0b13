import { BattleRequestState, BattleType } from '@/core/const/battle/battle';

/** Where the player's battle stands, what kind it is, and how fast battles play. */
export class BattleState {
  static readonly #instance = new BattleState();

  /** How many battle scenes have closed. */
  static id = 0;

  state = BattleRequestState.None;
  /** Of the battle opened last, like `isBoss`. */
  battleFrom: BattleType | undefined = BattleType.None;
  isBoss = false;
  /** Speeds up figures and effects, and divides the delays of skills. */
  battlePlayRate = 1.35 * 1.3;

  static getInstance(): BattleState {
    return BattleState.#instance;
  }

  /** One of the story's fights that come by themselves. */
  get isIdleFight(): boolean {
    return this.battleFrom === BattleType.MainCopy && !this.isBoss;
  }

  request(): void {
    this.state = BattleRequestState.Reqest;
  }

  battle(): void {
    this.state = BattleRequestState.BattleIng;
  }

  exit(): void {
    this.state = BattleRequestState.None;
  }

  /** Whether a battle is asked for or shown. */
  isBattle(): boolean {
    return this.state !== BattleRequestState.None;
  }
}

import type { Role } from '@server/kit/Role';
import { stackCount } from '@server/ledger/stacks';
import { TestClient } from '@server/testing/TestClient';
import type { World } from '@server/World';
import { BattleResult } from '@/core/const/battle/battle';
import { ResourceId } from '@/core/const/items';
import type { msgBattle } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { RequestError } from '@/net/RequestError';
import { ResultCode } from '@/net/ResultCode';
import { isUntaught, mayBeUntaught } from './untaught';

/** What things take a player: a request that is granted, each further one of a button held down, a fight that he skips. */
export const TAKES_MS = { tap: 2000, repeat: 200, fight: 10_000 };

export const isWon = (reply?: { battle?: msgBattle.Battle }) => reply?.battle?.result === BattleResult.Win;

const INGOTS_PUT_BY = 2000;

const claimsIn = new WeakMap<World, Set<string>>();

/** One stay in the game without a screen: plain requests, each of which takes its time. */
export class Visit {
  private constructor(
    private readonly world: World,
    private readonly client: TestClient,
    readonly spend: (ms: number) => void,
  ) {}

  static async begin(world: World, account: string, spend: (ms: number) => void): Promise<Visit> {
    return new Visit(world, await TestClient.enter(world, account), spend);
  }

  get tables() {
    return this.world.tables;
  }

  get hasIngotsToSpare(): boolean {
    return this.see(role => stackCount(role, ResourceId.Gold)) > INGOTS_PUT_BY;
  }

  /** Reads what his windows would show him. */
  see<T>(read: (role: Role) => T): T {
    return this.client.act(read);
  }

  /** The reply, or nothing. What is refused takes no time, as a player would have seen that it can't be done. */
  async try<Request extends object, Reply extends object | undefined>(
    type: RequestType<Request, Reply>,
    fields?: Fields<Request>,
    ms = TAKES_MS.tap,
  ): Promise<NonNullable<Reply> | undefined> {
    if (this.#isUntaught(type)) return undefined;
    try {
      const reply = await this.client.ask(type, fields);
      this.spend(ms);
      return (reply ?? {}) as NonNullable<Reply>;
    } catch (error) {
      if (error instanceof RequestError) return undefined;
      throw error;
    }
  }

  /** Whether the reward is his, since now or earlier. He doesn't ask for it again. */
  async claim(type: RequestType<object>, fields: object): Promise<boolean> {
    const key = type.command + JSON.stringify(fields);
    const claimed = claimsIn.get(this.world) ?? new Set();
    if (claimed.has(key)) return true;
    if (this.#isUntaught(type)) return false;
    const code = await this.client.codeOf(type, fields);
    if (code === 0) this.spend(TAKES_MS.tap);
    else if (code !== ResultCode.AlreadyClaimed) return false;
    claimsIn.set(this.world, claimed.add(key));
    return true;
  }

  /** Asks until it is refused. */
  async repeat<Request extends object>(type: RequestType<Request>, fields?: Fields<Request>): Promise<void> {
    for (let ms = TAKES_MS.tap; await this.try(type, fields, ms); ) ms = TAKES_MS.repeat;
  }

  /** Fights until one is lost or refused. */
  async climb<Request extends object>(
    type: RequestType<Request, { battle?: msgBattle.Battle }>,
    fields?: Fields<Request>,
  ): Promise<void> {
    while (isWon(await this.try(type, fields, TAKES_MS.fight)));
  }

  end(): void {
    this.client.close();
  }

  #isUntaught(request: object): boolean {
    return mayBeUntaught(request) && this.see(role => isUntaught(role, request));
  }
}

/** The services alone, without engine and windows, logged in to a world in the same process. */
import { openTestWorld } from '@server/testing/openTestWorld';
import type { World } from '@server/World';
import { onTestFinished, vi } from 'vitest';
import { clock } from '@/engine';
import { msgGm, type Notices, noticeTypes } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { NetManager } from '@/net/NetManager';
import '@/services/allServices';
import { EnvManager } from '@/core/EnvManager';
import { LoginLogic } from '@/services/login/LoginLogic';
import { ServiceCenter } from '@/services/ServiceCenter';
import { Game } from './game';
import { LOCAL_ORIGIN, lineIsQuiet, plugIn } from './localLine';

export class Session {
  /** The console's warnings, a line each. */
  readonly warnings: string[] = [];
  readonly #requests = vi.spyOn(NetManager.getInstance().socketClient, 'request');

  constructor(readonly world: World) {}

  async logIn(account: string): Promise<void> {
    await new Game(this.world, account).connect();
  }

  /** Starts the services; answers with the shares that the loading bar was told. */
  start(): Promise<number[]> {
    const shares: number[] = [];
    return new Promise(resolve =>
      ServiceCenter.instance.startUpUserServices(share => {
        shares.push(share);
        if (share === 1) resolve(shares);
      }),
    );
  }

  /** Ends the frame, lets game time pass, and lets what was sent meanwhile be answered. */
  async settle(ms = 0): Promise<void> {
    await lineIsQuiet();
    clock.step(0);
    clock.pass(ms);
    await lineIsQuiet();
  }

  async gm(...words: unknown[]): Promise<void> {
    const [order, ...params] = words.join(' ').split(' ');
    await NetManager.asyncRequest(msgGm.CSGmDo, { order, param: params.join(' ') });
  }

  /** Has the world push a notice that none of its features would. */
  async push<Name extends keyof Notices>(name: Name, fields: Fields<Notices[Name]>): Promise<void> {
    const { uid } = LoginLogic.getInstance().userInfo;
    this.world.turn(turn => turn.role(uid)!.push(noticeTypes[name], fields));
    await lineIsQuiet();
  }

  /** The fields of each request of a command that went out so far. */
  sent(command: string): unknown[] {
    return this.#requests.mock.calls.filter(([type]) => type.command === command).map(([, fields]) => fields);
  }
}

/** A session for the running test, logged in but not yet started. It ends with the test, and so do all spies. */
export async function openSession(account = 'new'): Promise<Session> {
  const session = new Session(await openTestWorld());
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation((...words) => session.warnings.push(words.join(' ')));
  plugIn(session.world);
  onTestFinished(async () => {
    ServiceCenter.instance.clear();
    LoginLogic.getInstance().clear();
    NetManager.getInstance().socketClient.disconnect();
    await session.settle();
    vi.restoreAllMocks();
  });
  EnvManager.getInstance().parseJson({
    centerUrl: LOCAL_ORIGIN,
    connectKey: session.world.settings.connectKey,
  });
  await session.logIn(account);
  session.warnings.length = 0;
  return session;
}

export async function startSession(account = 'new'): Promise<Session> {
  const session = await openSession(account);
  await session.start();
  return session;
}

import { inspect } from 'node:util';
import { openTestWorld } from '@server/testing/openTestWorld';
import type { World } from '@server/World';
import { onTestFinished, vi } from 'vitest';
import { SceneUrl } from '@/core/const/ResPath';
import type { Settings } from '@/core/EnvManager';
import { LaunchManager } from '@/core/LaunchManager';
import { Moment } from '@/core/util/Moment';
import { type Call, Desk } from '@/dev/platforms/Desk';
import { FAKE_SETTINGS, fakePlatform } from '@/dev/platforms/fakePlatform';
import { loader, scenes } from '@/engine';
import { GameManager } from '@/game/GameManager';
import { leaveGame } from '@/game/sdk/restartGame';
import type { SdkBase } from '@/game/sdk/SdkBase';
import { LoginLogic } from '@/services/login/LoginLogic';
import { UserInfo } from '@/services/player/UserInfo';
import { ServiceBase } from '@/services/ServiceBase';
import { Game, startEngine } from '../support/game';
import { LOCAL_ORIGIN, plugIn } from '../support/localLine';

const MOST_FRAMES = 600;

interface Requester {
  ask(type: { command: string }, fields?: object): Promise<unknown>;
}

/** A page on one fake platform, against a world in the same process. */
export class Visit extends Game {
  /** All that went to the console. */
  readonly log: string[] = [];
  /** The extension of each order that the player has paid. */
  readonly paid: string[] = [];
  readonly desk: Desk;
  /** Heard before the twin of an ask under way is left out. */
  readonly #requests = vi.spyOn(ServiceBase.prototype as unknown as Requester, 'ask');

  constructor(world: World, channel: string) {
    super(world, 'alice');
    this.desk = new Desk({ account: this.account, channel, onPaid: ext => this.paid.push(ext) });
  }

  get sdk(): SdkBase {
    return GameManager.getInstance().currentSDK!;
  }

  async start(): Promise<void> {
    await scenes.open(SceneUrl.StartScene, { closeOthers: true });
    await this.pass(100);
  }

  async waitFor(target: string): Promise<void> {
    for (let frame = 0; !this.find(target); frame++) {
      if (frame > MOST_FRAMES) throw new Error(`${target} never came:\n${this.log.join('\n')}`);
      await this.pass(16);
    }
  }

  /** Keeps a login screen on its way until the answer is called. */
  holdBack(screen: string): () => void {
    const { loadView } = LaunchManager.prototype;
    const arrival = new Moment();
    vi.spyOn(LaunchManager.prototype, 'loadView').mockImplementation(async function (
      this: LaunchManager,
      url,
    ) {
      if (url.includes(screen)) await arrival.passed;
      return loadView.call(this, url);
    });
    return () => arrival.happen();
  }

  /** What the platform was asked since the last look, once all answers have come. */
  async heard(): Promise<Call[]> {
    await this.settle();
    return this.desk.calls.splice(0);
  }

  /** The activities whose reward the server was asked for since the last look. */
  async rewards(): Promise<unknown[]> {
    await this.settle();
    const asked = this.#requests.mock.calls.filter(([type]) => /Invite|PromotionSuccess/.test(type.command));
    this.#requests.mockClear();
    return asked.flatMap(([, fields]) => Object.values(fields ?? {}));
  }
}

/** Sets the page up for the running test, as if it had just been loaded there. */
export async function visit(
  platform: string,
  { channel = 'brelan', ...settings }: Partial<Settings> & { channel?: string } = {},
): Promise<Visit> {
  const page = new Visit(await openTestWorld({ settings: { trustsPlatforms: true } }), channel);
  for (const level of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, level).mockImplementation((...words) => page.log.push(inspect(words, { depth: 8 })));
  }
  plugIn(page.world);
  await startEngine();
  loader.supply('env.json', { centerUrl: LOCAL_ORIGIN, connectKey: page.world.settings.connectKey });
  const globals = { ...fakePlatform(platform, page.desk), gEnv: { ...FAKE_SETTINGS, platform, ...settings } };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  // Both last as long as a page does.
  vi.spyOn(GameManager, 'getInstance').mockReturnValue(new GameManager());
  Object.assign(LoginLogic.getInstance(), { userInfo: new UserInfo() });

  onTestFinished(async () => {
    leaveGame();
    await page.settle();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });
  return page;
}

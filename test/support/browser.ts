import { type RunningWorld, type StartOptions, startWorld } from '@server/startWorld';
import { TEST_TIME } from '@server/testing/testTime';
import type { World } from '@server/World';
import { findChromium } from '@tools/chromium';
import { ASSETS } from '@tools/project';
import { type Browser, type BrowserContextOptions, chromium } from 'playwright-core';
import { MainCityMapID } from '@/core/const/adventure/map';
import { Player } from './Player';

const PHONE = {
  isMobile: true,
  hasTouch: true,
  userAgent:
    'Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Mobile Safari/537.36',
};

export const screenOf = (width: number, height: number): BrowserContextOptions => ({
  viewport: { width, height },
});

/** The screens on which everything must look right. */
export const SCREENS = {
  phone: { ...screenOf(360, 740), deviceScaleFactor: 2, ...PHONE },
  design: screenOf(720, 1278),
  tall: { ...screenOf(1080, 2340), ...PHONE },
  desktop: screenOf(1920, 1080),
} satisfies Record<string, BrowserContextOptions>;

/** Where only the road counts: few pixels are drawn fast. */
const SMALL_SCREEN = screenOf(360, 639);

/**
 * For a page whose calendar is to run ahead of the machine's. It goes there as text, so it has methods only: for an arrow
 * with a name `tsx` would call a helper that the page doesn't have.
 */
function shiftDate(aheadMs: number): void {
  const { now } = Date;
  const ahead = {
    now() {
      return now() + aheadMs;
    },
  };
  globalThis.Date = new Proxy(Date, {
    construct(date, given) {
      return Reflect.construct(date, given.length > 0 ? given : [ahead.now()]);
    },
    get(date, key) {
      return Reflect.get(key === 'now' ? ahead : date, key);
    },
  });
}

/** A local world on a real port and a real Chromium to play against it. */
export class Playground {
  private constructor(
    private running: RunningWorld,
    private readonly browser: Browser,
    private readonly options: StartOptions & { realTime(): number },
  ) {}

  static async open(given: StartOptions = {}): Promise<Playground> {
    const staticFolders = [process.env.TEST_PAGE!, ASSETS];
    const start = Date.now();
    // Nothing may hang on the hour or the weekday at which it runs.
    const realTime = () => TEST_TIME + Date.now() - start;
    const options = { port: 0, skipsTasks: true, staticFolders, realTime, ...given };
    const browser = await chromium.launch({
      executablePath: findChromium(),
      args: ['--autoplay-policy=no-user-gesture-required', '--disable-background-networking'],
    });
    return new Playground(await startWorld(options), browser, options);
  }

  get world(): World {
    return this.running.world;
  }

  get url(): string {
    return this.running.url;
  }

  /** A new player with a browser profile of their own, at the game's address with this query: "?as=rich". */
  async join(query = '', screen: BrowserContextOptions = SMALL_SCREEN): Promise<Player> {
    const player = await this.seat(screen);
    await player.visit(`${this.url}/${query}`);
    return player;
  }

  /** A player who stands in the city. His page draws only when it is asked to, which leaves the cores to others. */
  async arrive(account: string): Promise<Player> {
    const player = await this.join(`?as=${account}&map=${MainCityMapID}`);
    await player.page.evaluate(() => vantreth.drawEvery(60_000));
    await player.until('the game stands', () => globalThis.addressOpened);
    return player;
  }

  /** A player who hasn't opened any address yet. */
  async seat(screen: BrowserContextOptions = SMALL_SCREEN): Promise<Player> {
    const context = await this.browser.newContext(screen);
    await context.addInitScript(shiftDate, this.options.realTime() - Date.now());
    return new Player(await context.newPage());
  }

  /** Sends all players home and sets the world's switches back. */
  async clear(): Promise<void> {
    await Promise.all(this.browser.contexts().map(context => context.close()));
    this.world.resetSwitches();
  }

  /** Stops the world and starts it again at the same address; it remembers only with a `dataFile`. */
  async restartWorld(): Promise<void> {
    await this.running.close();
    this.running = await startWorld({ ...this.options, port: Number(new URL(this.url).port) });
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.running.close();
  }
}

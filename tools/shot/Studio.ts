import type { Playground } from '@test/support/browser';
import type { Player } from '@test/support/Player';
import type { BrowserContextOptions } from 'playwright-core';
import { MainCityMapID } from '@/core/const/adventure/map';
import type {} from '@/dev/open.dev';
import type { SampleState } from '@/game/view/ViewArgs';

/** Opening movements are over by then. */
const SETTLE_MS = 1200;

/** One picture to take: the main screen or a window, in a state of the world, after some taps. */
export interface Pose extends Required<SampleState> {
  id?: number;
  sample?: string;
  /** Names or texts of nodes; a number lets so many milliseconds pass. */
  taps: string[];
}

/** One page that takes picture after picture, and logs in anew only for another state of the world. */
export class Studio {
  #state = '';

  private constructor(
    private readonly playground: Playground,
    readonly player: Player,
  ) {}

  static async open(playground: Playground, screen: BrowserContextOptions): Promise<Studio> {
    return new Studio(playground, await playground.seat(screen));
  }

  /** Sets the page up for a pose. */
  async arrange({ id, sample, taps, ...state }: Pose): Promise<void> {
    const { page } = this.player;
    await this.enter(state);
    await page.evaluate(() => windows.closeAll());
    if (id) await page.evaluate(([id, sample]) => windows.open(id, sample), [id, sample] as const);
    await this.tap(taps);
  }

  async tap(taps: string[]): Promise<void> {
    await this.#settle(SETTLE_MS);
    for (const tap of taps) {
      const isPause = /^\d{3,}$/.test(tap);
      if (!isPause) await this.#tapNow(tap);
      await this.#settle(isPause ? Number(tap) : SETTLE_MS);
    }
  }

  async enter({ as, gm }: Required<SampleState>): Promise<void> {
    const state = [as, gm].join();
    if (state === this.#state) return;
    // In the story, fights would come between a pose and its picture.
    await this.visit(`?as=${as}&map=${MainCityMapID}`);
    await this.player.until('the game stands', () => globalThis.addressOpened);
    await this.player.page.evaluate(gm => windows.prepareState({ gm }), gm);
    this.#state = state;
  }

  /** Opens the page on a new world. */
  async visit(query: string): Promise<void> {
    this.#state = '';
    await this.player.page.goto('about:blank');
    await this.playground.restartWorld();
    await this.player.visit(`${this.playground.url}/${query}`);
    // Without a GPU, drawing is nearly all the work, and only the pictures need it.
    await this.player.page.evaluate(() => {
      vantreth.stage.draw = () => {};
    });
  }

  async #tapNow(target: string): Promise<void> {
    if (await this.player.page.evaluate(name => Boolean(vantreth.find(name)), target))
      return this.player.tap(target);
    this.player.errors.push(`There is no "${target}" among: ${(await this.player.texts()).join(' | ')}`);
  }

  async #settle(ms: number): Promise<void> {
    await this.player.hasLoaded();
    await this.player.pass(ms);
  }
}

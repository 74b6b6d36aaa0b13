import type { Playground } from '@test/support/browser';
import type { Player } from '@test/support/Player';
import type { WebGLRenderer } from 'pixi.js';
import type {} from '@/dev/open.dev';
import type { SampleState } from '@/game/view/ViewArgs';
import { newPhone } from './phone';
import { timePlainList } from './plainList';
import { type LongestTask, longestTask } from './Tasks';

/** How long a hasty player looks at a window, or at a place on a map. */
const GLANCE_MS = 2000;
const ARRIVAL_MS = 6000;
/** Less than a phone's width, so that no tile is left out. */
const STRIDE = 700;
/** A cheap phone, beside the machine that measures. */
export const SLOWED = 4;

type Account = NonNullable<SampleState['as']>;

export interface Frame {
  what: string;
  drawCalls: number;
  /** Bytes of pixels: of each loaded picture, and of all that the renderer has made itself. */
  textures: [file: string, bytes: number][];
}

/** A window, and the prepared account that its first sample asks for. */
export interface Visit {
  id: number;
  as: Account;
}

export interface Opening extends Frame, Visit {
  /** As long as it would be on a slow phone, and so is the plain list beside it. */
  longestTask: LongestTask;
  plainListMs: number;
}

declare global {
  /** Counted up by the page in `paintNothing`. */
  var drawCalls: number;
}

/** Opens windows on fresh pages, one for each account that they ask for. */
export async function openAnew(playground: Playground, visits: Visit[]): Promise<Opening[]> {
  const openings: Opening[] = [];
  for (const as of new Set(visits.map(visit => visit.as))) {
    await playground.clear();
    openings.push(...(await (await Tour.begin(playground, as)).windows(visits)));
  }
  return openings;
}

/** Goes through the running game, and draws a frame at each stop. */
export class Tour {
  private constructor(
    private readonly player: Player,
    private readonly as: Account,
  ) {}

  /** Waits until the first scene has all its figures and tiles. */
  static async begin(playground: Playground, as: Account, player?: Player): Promise<Tour> {
    const tour = new Tour(player ?? (await newPhone(playground)), as);
    await tour.player.visit(`${playground.url}/?as=${as}`);
    await tour.#arrive();
    return tour;
  }

  async #arrive(): Promise<void> {
    await this.player.page.evaluate(paintNothing, SLOWED);
    await this.player.until('the first scene is complete', () => {
      const scene = vantreth.byName('GameMainScript')?.shared?.mapScene;
      return scene?.isWakeUp() && windows.isQuiet();
    });
  }

  /** Stays until the preloads have come, and the first fight. */
  async settle(): Promise<Frame> {
    await this.#linger(ARRIVAL_MS);
    return this.glance('first scene');
  }

  /** The windows with one of these words in their path, or as their id. */
  windowsMeantBy(words: string[]): Promise<Visit[]> {
    return this.player.page.evaluate(async words => {
      const ids = new Set(words.flatMap(word => windows.meantBy(word)));
      return Promise.all([...ids].map(async id => ({ id, as: (await windows.samplesOf(id))[0].as })));
    }, words);
  }

  /** Opens those that ask for this account, each for the first time. */
  async windows(visits: Visit[]): Promise<Opening[]> {
    const { page } = this.player;
    const openings: Opening[] = [];
    for (const { id, as } of visits.filter(visit => visit.as === this.as)) {
      try {
        await page.evaluate(async id => windows.prepareState((await windows.samplesOf(id))[0]), id);
        // What the game itself opens upon such news.
        await this.player.until('all has loaded', () => windows.isQuiet());
        await page.evaluate(() => windows.closeAll());
        const plainListMs = SLOWED * (await timePlainList(page));
        // What stands already has been drawn in play.
        await page.evaluate(drawFrame);
        const { ms, functions } = await longestTask(page, () => page.evaluate(openWindow, id));
        const frame = await this.glance(String(id));
        openings.push({ ...frame, id, as, longestTask: { ms: SLOWED * ms, functions }, plainListMs });
      } catch (error) {
        console.error(`Window ${id} is left out: ${String(error).split('\n')[0]}`);
      }
      await page.evaluate(() => windows.closeAll());
    }
    return openings;
  }

  /** Carries the role across every map, from corner to corner. */
  async maps(): Promise<Frame[]> {
    const { page } = this.player;
    const frames: Frame[] = [];
    for (const id of await page.evaluate(() => windows.mapIds())) {
      await page.evaluate(id => windows.goToMap(id), id);
      frames.push(await this.glance(`map ${id}`));
      for (let way = STRIDE; await page.evaluate(carryRole, way); way += STRIDE) {
        frames.push(await this.glance(`map ${id}`));
      }
    }
    return frames;
  }

  async glance(what: string): Promise<Frame> {
    await this.#linger(GLANCE_MS);
    return { what, ...(await this.player.page.evaluate(drawFrame)) };
  }

  async #linger(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= 1000) {
      await this.player.until('all has loaded', () => windows.isQuiet());
      await this.player.pass(1000);
    }
    await this.player.until('all has loaded', () => windows.isQuiet());
  }
}

/**
 * Runs in the page, which from now on draws only when it is asked to, and then does all of a frame's work but the
 * painting: without a GPU that would be nearly everything. Long work is cut into slices as on a slow phone.
 */
function paintNothing(slowed: number): void {
  globalThis.drawCalls = 0;
  Object.assign(WebGL2RenderingContext.prototype, {
    clear() {},
    drawArrays() {
      globalThis.drawCalls += 1;
    },
    drawElements() {
      globalThis.drawCalls += 1;
    },
  });
  vantreth.stage.draw = () => {};
  vantreth.host.now = () => slowed * performance.now();
}

/** Runs in the page. */
async function openWindow(id: number): Promise<void> {
  const { stage } = vantreth;
  const { draw } = stage;
  stage.draw = vantreth.draw;
  await windows.open(id);
  // Lists fill, and texts are drawn, in the frames that follow.
  await new Promise(resolve => setTimeout(resolve, 300));
  stage.draw = draw;
}

/** Runs in the page; false beyond the map's end. */
function carryRole(way: number): boolean {
  const scene = vantreth.byName('GameMainScript')?.shared?.mapScene;
  const role = scene?.getMainPlayer();
  if (!scene || !role || way >= Math.min(scene.cameraNode.width, scene.cameraNode.height)) return false;
  role.position.set(way, way);
  return true;
}

/** Runs in the page. */
function drawFrame(): Omit<Frame, 'what'> {
  const before = globalThis.drawCalls;
  vantreth.draw();
  const drawCalls = globalThis.drawCalls - before;

  const { loader } = vantreth;
  // A skeleton weighs what its atlas does.
  const pictures: Frame['textures'] = loader.paths
    .filter(path => loader.weightOf(path) > 0 && !path.endsWith('.sk'))
    .map(path => [path, loader.weightOf(path)]);
  const made = (vantreth.stage.renderer as WebGLRenderer).texture.managedTextures.filter(
    source => source && !(source.resource instanceof ImageBitmap),
  );
  const bytes = made.reduce((sum, source) => sum + source.pixelWidth * source.pixelHeight * 4, 0);
  return { drawCalls, textures: [...pictures, ['texts and filters', bytes]] };
}

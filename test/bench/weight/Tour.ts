import type { Player } from '@test/support/Player';
import type { WebGLRenderer } from 'pixi.js';
import type {} from '@/dev/open.dev';

/** How long a hasty player looks at a window, or at a place on a map. */
const GLANCE_MS = 2000;
const ARRIVAL_MS = 6000;
/** Less than a phone's width, so that no tile is left out. */
const STRIDE = 700;
/** A cheap phone, beside the machine that measures. */
export const SLOWED = 4;

export interface Frame {
  what: string;
  drawCalls: number;
  /** Bytes of pixels: of each loaded picture, and of all that the renderer has made itself. */
  textures: [file: string, bytes: number][];
}

export interface Opening extends Frame {
  /** 0 where none took the 50 ms from which the browser tells of a task. */
  longestTaskMs: number;
}

/** Goes through the running game, and draws a frame at each stop. */
export class Tour {
  constructor(private readonly player: Player) {}

  /** Waits until the first scene has all its figures and tiles. */
  async arrive(): Promise<void> {
    await this.player.page.evaluate(() => {
      vantreth.stage.draw = () => {};
    });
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

  /** Opens each window for the first time, on a slowed processor. */
  async windows(): Promise<Opening[]> {
    const { page } = this.player;
    const devTools = await page.context().newCDPSession(page);
    const slowBy = (rate: number) => devTools.send('Emulation.setCPUThrottlingRate', { rate });
    const openings: Opening[] = [];
    for (const id of await page.evaluate(() => windows.meantBy('/'))) {
      let longestTaskMs = 0;
      try {
        await page.evaluate(async id => windows.prepareState((await windows.samplesOf(id))[0]), id);
        await slowBy(SLOWED);
        longestTaskMs = await page.evaluate(longestTaskOfOpening, id);
      } catch (error) {
        console.error(`Window ${id} is left out: ${String(error).split('\n')[0]}`);
      }
      await slowBy(1);
      openings.push({ ...(await this.glance(String(id))), longestTaskMs });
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

/** Runs in the page. */
async function longestTaskOfOpening(id: number): Promise<number> {
  const tasks: PerformanceEntry[] = [];
  const observer = new PerformanceObserver(list => tasks.push(...list.getEntries()));
  observer.observe({ type: 'longtask' });
  await new Promise(resolve => setTimeout(resolve));
  await windows.open(id);
  // Lists fill, and texts are laid out, in the frames that follow.
  await new Promise(resolve => setTimeout(resolve, 300));
  tasks.push(...observer.takeRecords());
  observer.disconnect();
  return Math.max(0, ...tasks.map(task => task.duration));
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
  const gl = WebGL2RenderingContext.prototype;
  const { drawElements, drawArrays } = gl;
  let drawCalls = 0;
  for (const [name, draw] of Object.entries({ drawElements, drawArrays })) {
    Reflect.set(gl, name, function (this: unknown, ...args: unknown[]) {
      drawCalls += 1;
      Reflect.apply(draw, this, args);
    });
  }
  vantreth.draw();
  Object.assign(gl, { drawElements, drawArrays });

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

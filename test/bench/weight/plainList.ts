import { inProject } from '@tools/project';
import type { Page } from 'playwright-core';
import { usualTask } from './Tasks';

/** Whatever becomes of the game's own renderer, this one stays as it is. */
const RENDERER = inProject('node_modules/pixi.js/dist/pixi.min.js');
const ROWS = 200;
const TIMES = 9;
/** By then the browser has made its code as fast as it gets. */
const WARM_UP_TIMES = 30;

declare global {
  var PIXI: typeof import('pixi.js') | undefined;
}

/**
 * Milliseconds for the plainest thing that does the work of a window's longest task: a list of the renderer's own nodes
 * is built, and its texts are measured.
 */
export async function timePlainList(page: Page): Promise<number> {
  if (!(await page.evaluate(() => globalThis.PIXI !== undefined))) {
    await page.addScriptTag({ path: RENDERER });
    await page.evaluate(buildLists, [WARM_UP_TIMES, ROWS]);
  }
  return usualTask(page, TIMES, () => page.evaluate(buildLists, [TIMES, ROWS]));
}

/** Runs in the page, and makes each list in a task of its own. */
async function buildLists([times, rows]: number[]): Promise<void> {
  const { Container, Sprite, Text, Texture } = globalThis.PIXI!;
  const style = { fontFamily: ['Game', 'sans-serif'], fontSize: 24 };
  for (let time = 0; time < times; time++) {
    await new Promise(resolve => setTimeout(resolve, 10));
    const list = new Container();
    for (let index = 0; index < rows; index++) {
      const row = list.addChild(new Container({ y: 90 * index }));
      row.addChild(new Sprite(Texture.WHITE), new Sprite({ texture: Texture.WHITE, x: 80 }));
      // A text that has been measured before would cost nothing.
      row.addChild(new Text({ text: `道友${Math.random().toFixed(6)}`, x: 100, style }));
    }
    list.getBounds();
    list.destroy({ children: true });
  }
  // The last task is told of only once it has ended.
  await new Promise(resolve => setTimeout(resolve, 10));
}

import { setTimeout as sleep } from 'node:timers/promises';
import { shortName } from '@tools/project';
import Database from 'libsql';
import { FirstTaskId } from '@/core/const/adventure/task';
import { Playground } from './browser';
import { followFinger } from './followFinger';
import { PASSWORD, signIn } from './login';
import buildTestPage from './testPage';

type Place = { x: number; y: number };

const MOST_TRIES = 180;

/**
 * Plays a published page, whose world keeps its accounts in `dataFile`, from the account form through the first fight to
 * its claimed task. That page can't be asked where its buttons are, so a test page on a screen of the same size goes
 * first and shows the way.
 */
export async function playPublished(url: string, dataFile: string): Promise<void> {
  const removePage = await buildTestPage();
  const playground = await Playground.open({ skipsTasks: false, realTime: Date.now });
  try {
    const guide = await playground.join();
    const account = await guide.locate('inputAccount');
    const password = await guide.locate('inputPassword');
    const logIn = await guide.locate('btnLogin');
    await signIn(guide, 'guide');
    await guide.finds('inputName');
    const enter = await guide.locate('CreateRoleView/btnStart');
    await guide.tap('CreateRoleView/btnStart');
    const { places } = await followFinger(guide, FirstTaskId);
    await playground.clear();

    const player = await playground.seat();
    const { page } = player;
    const loaded: string[] = [];
    page.on('response', response => loaded.push(response.url()));

    /** A screen that isn't there yet takes no clicks, so they are repeated until they have had their effect. */
    const clickUntil = async (inTurn: Place[], what: string, done: () => unknown) => {
      for (let tries = 0; tries < MOST_TRIES; tries++) {
        const { x, y } = inTurn[tries % inTurn.length];
        await page.mouse.click(x, y);
        await sleep(1000);
        if (await done()) return;
      }
      throw new Error([`The published page never got so far that ${what}.`, ...player.errors].join('\n'));
    };
    const typeAt = async (place: Place, text: string) => {
      await clickUntil([place], 'a field takes the keyboard', () => page.locator('input:focus').count());
      await page.keyboard.insertText(text);
      await page.locator('input:focus').blur();
    };

    await page.goto(url);
    await typeAt(account, 'smoke');
    await typeAt(password, PASSWORD);
    // The next screen has its own button in the same place, which must not be pressed before it has a name.
    const named = page.waitForResponse('**/gate/randomName*', { timeout: MOST_TRIES * 1000 });
    await page.mouse.click(logIn.x, logIn.y);
    await (await named).finished();
    await sleep(1000);
    await clickUntil([enter], 'the map is loaded', () =>
      loaded.some(url => /texture\/map\/\d+\/\d+_\d+-/.test(url)),
    );
    await clickUntil(places, 'the first task is claimed', () => currentTask(dataFile) > FirstTaskId);

    const picture = shortName(await player.shot('production'));
    if (player.errors.length > 0)
      throw new Error(`The published page logged errors:\n${player.errors.join('\n')}`);
    console.log(`It won its first fight and claimed its task, with ${loaded.length} requests: ${picture}`);
  } finally {
    await playground.close();
    removePage();
  }
}

/** That of the only player. */
function currentTask(dataFile: string): number {
  const database = new Database(dataFile, { readonly: true });
  try {
    const state = database.prepare("SELECT json FROM states WHERE key = 'goaltask'").get();
    return state ? JSON.parse((state as { json: string }).json).id : 0;
  } finally {
    database.close();
  }
}

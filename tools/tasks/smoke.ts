/**
 * Plays the production build once, from the account form through the first fight to its claimed task. That page can't
 * be asked where its buttons are, so a test page on a screen of the same size goes first and shows the way.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { goal } from '@server/ledger/chain';
import { Playground } from '@test/support/browser';
import { followFinger } from '@test/support/followFinger';
import { PASSWORD, signIn } from '@test/support/login';
import buildTestPage from '@test/support/testPage';
import { FirstTaskId } from '@/core/const/adventure/task';
import { DIST, shortName } from '../project';

type Place = { x: number; y: number };

const MOST_TRIES = 180;

const removePage = await buildTestPage();
const guides = await Playground.open({ skipsTasks: false });
const published = await Playground.open({ staticFolders: [DIST], skipsTasks: false });
try {
  const guide = await guides.join();
  const account = await guide.locate('inputAccount');
  const password = await guide.locate('inputPassword');
  const logIn = await guide.locate('btnLogin');
  await signIn(guide, 'guide');
  await guide.finds('inputName');
  const enter = await guide.locate('CreateRoleView/btnStart');
  await guide.tap('CreateRoleView/btnStart');
  const { places } = await followFinger(guide, FirstTaskId);
  await guides.clear();

  const player = await published.seat();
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
    throw new Error([`The production build never got so far that ${what}.`, ...player.errors].join('\n'));
  };
  const typeAt = async (place: Place, text: string) => {
    await clickUntil([place], 'a field takes the keyboard', () => page.locator('input:focus').count());
    await page.keyboard.insertText(text);
    await page.locator('input:focus').blur();
  };

  await page.goto(published.url);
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
  await clickUntil(places, 'the first task is claimed', () =>
    published.world.turn(turn => turn.onlinePlayers().some(role => goal(role).id !== FirstTaskId)),
  );

  const picture = shortName(await player.shot('production'));
  if (player.errors.length > 0)
    throw new Error(`The production build logged errors:\n${player.errors.join('\n')}`);
  console.log(
    `The production build won its first fight and claimed its task, with ${loaded.length} requests: ${picture}`,
  );
} finally {
  await guides.close();
  await published.close();
  removePage();
}

/**
 * `npm run shot -- <what>… [width height | screen names]` writes pictures to build/shots.
 * What: a view id ("500012"), with one of its samples ("500012:long"), "game" or "login".
 * Screens: phone, design, tall, desktop, or "all".
 */
import { Playground, SCREENS, screenOf } from '@test/support/browser';
import buildTestPage from '@test/support/testPage';
import { ensureChromium } from '../chromium';
import { rebuildContent } from '../develop/rebuildContent';
import { shortName } from '../project';

/** Opening movements are over by then. */
const SETTLE_MS = 1200;

const words = process.argv.slice(2);
const size =
  words.length > 2 && words.slice(-2).every(word => /^\d{3,4}$/.test(word)) ? words.splice(-2) : undefined;
const named = Object.entries(SCREENS).filter(([name]) => words.includes(name) || words.includes('all'));
const screens = size ? [[size.join('x'), screenOf(Number(size[0]), Number(size[1]))] as const] : named;
const subjects = words.filter(word => word !== 'all' && !(word in SCREENS));

function queryOf(subject: string): string {
  if (subject === 'login') return '';
  if (subject === 'game') return '?as=rich';
  const [id, sample] = subject.split(':');
  return `?as=rich&open=${id}${sample ? `&sample=${sample}` : ''}`;
}

ensureChromium();
await rebuildContent();
const removePage = await buildTestPage();
const playground = await Playground.open();
try {
  for (const [name, screen] of screens.length > 0 ? screens : [['design', SCREENS.design] as const]) {
    for (const subject of subjects) {
      const player = await playground.join(queryOf(subject), screen);
      if (subject === 'login') await player.finds('LoginView');
      else await player.until('the address is opened', () => globalThis.addressOpened);
      await player.pass(SETTLE_MS);
      console.log(shortName(await player.shot(`${subject.replace(':', '-')}-${name}`)));
      for (const error of player.errors) console.error(`  ${error}`);
      await playground.clear();
    }
  }
} finally {
  await playground.close();
  removePage();
}

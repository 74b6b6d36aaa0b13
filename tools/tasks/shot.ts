/**
 * `npm run shot -- <what>… [screens | width height]` writes pictures to build/shots, and several also onto sheets.
 *
 *     500012  500012:long  500012:all   a window with its first sample, with one, with all
 *     shop  shop:empty                  every window with that word in its path, with all samples or one
 *     game  login                       the main screen; the account form
 *     500012:long@lv30                  on that account, whatever the sample says
 *     game+ImageBag+确定+3000             after taps on names or texts; a number lets milliseconds pass
 *     as=new  "gm=level 30"             for all: the account unless a sample names one; a GM command
 *
 * Screens: phone, design, tall, desktop, or "all".
 */
import { Playground, SCREENS, screenOf } from '@test/support/browser';
import buildTestPage from '@test/support/testPage';
import { ensureChromium } from '../chromium';
import { rebuildContent } from '../develop/rebuildContent';
import { shortName } from '../project';
import { type Pose, Studio } from '../shot/Studio';
import { writeSheets } from '../shot/sheets';

const words = process.argv.slice(2);
const size =
  words.length > 2 && words.slice(-2).every(word => /^\d{3,4}$/.test(word)) ? words.splice(-2) : undefined;
const named = Object.entries(SCREENS).filter(([name]) => words.includes(name) || words.includes('all'));
const screens = size ? [[size.join('x'), screenOf(Number(size[0]), Number(size[1]))] as const] : named;
const valuesOf = (key: string) =>
  words.filter(word => word.startsWith(key)).map(word => word.slice(key.length));
const usual = { as: (valuesOf('as=')[0] ?? 'rich') as Pose['as'], gm: valuesOf('gm=') };
const subjects = words
  .filter(word => word !== 'all' && !(word in SCREENS) && !/^(as|gm)=/.test(word))
  .map(word => {
    const [head, ...taps] = word.split('+');
    const [, what, sample, as] = /^([^:@]*)(?::([^@]*))?(?:@(.*))?$/.exec(head)!;
    return { what, sample: sample as string | undefined, as: as as Pose['as'] | undefined, taps };
  });

type Subject = (typeof subjects)[number];

async function posesOf({ what, sample, as, taps }: Subject, { player }: Studio): Promise<Pose[]> {
  if (what === 'game') return [{ ...usual, as: as ?? usual.as, taps }];
  const isId = /^\d+$/.test(what);
  const poses: Pose[] = [];
  for (const id of await player.page.evaluate(word => windows.meantBy(word), what)) {
    const all = await player.page.evaluate(([id, as]) => windows.samplesOf(id, as), [id, usual.as] as const);
    const wanted = sample ?? (isId ? all[0].name : 'all');
    for (const { name, ...state } of all) {
      if (wanted === 'all' ? name.startsWith('refused') : name !== wanted) continue;
      poses.push({ id, sample: name, as: as ?? state.as, gm: [...usual.gm, ...state.gm], taps });
    }
  }
  if (poses.length === 0)
    console.error(`There is no window "${what}"${sample ? ` with a sample "${sample}"` : ''}.`);
  return poses;
}

async function shootAll(studio: Studio, screen: string): Promise<void> {
  const { player } = studio;
  const files: string[] = [];
  const shoot = async (name: unknown[], arrange: () => Promise<void>) => {
    await arrange().catch(error => player.errors.push(error.message));
    files.push(
      await player.shot(
        [...name, screen]
          .filter(Boolean)
          .join('-')
          .replace(/[/#\s]/g, '_'),
      ),
    );
    console.log(shortName(files.at(-1)!));
    for (const error of player.errors.splice(0)) console.error(`  ${error}`);
  };

  for (const { taps } of subjects.filter(({ what }) => what === 'login')) {
    await shoot(['login', ...taps], async () => {
      await studio.visit('');
      await player.finds('LoginView');
      await studio.tap(taps);
    });
  }
  const inGame = subjects.filter(({ what }) => what !== 'login');
  if (inGame.length > 0) {
    const first = { ...usual, as: inGame[0].as ?? usual.as };
    await studio.enter(first);
    const poses = (await Promise.all(inGame.map(subject => posesOf(subject, studio)))).flat();
    // The login that stands is used first.
    const groups = await player.page.evaluate(all => windows.byState(all), [
      { ...first, taps: [] },
      ...poses,
    ] as Pose[]);
    for (const pose of groups.flat().slice(1)) {
      const name = [pose.id ?? 'game', pose.sample, pose.as !== 'rich' && pose.as, ...pose.taps];
      await shoot(name, () => studio.arrange(pose));
    }
  }
  if (files.length > 1)
    for (const sheet of await writeSheets(`sheet-${screen}`, files)) console.log(shortName(sheet));
}

ensureChromium();
await rebuildContent();
const removePage = await buildTestPage();
const playground = await Playground.open();
try {
  for (const [name, screen] of screens.length > 0 ? screens : [['design', SCREENS.design] as const]) {
    await shootAll(await Studio.open(playground, screen), name);
    await playground.clear();
  }
} finally {
  await playground.close();
  removePage();
}

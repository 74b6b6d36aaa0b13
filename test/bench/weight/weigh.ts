/**
 * What the published page asks of a phone with a cold cache. The way to the account form is that of the production
 * build itself; for the rest it is built once more with the development helpers, whose bytes count against it.
 */
import { Playground, SCREENS, screenOf } from '@test/support/browser';
import { ensureChromium } from '@tools/chromium';
import { inProject } from '@tools/project';
import { publishPage } from '@tools/publish/publishPage';
import { line, verdict } from '../table';
import { type Frame, SLOWED, Tour } from './Tour';
import { Traffic } from './Traffic';
import { untilForm } from './untilForm';

type Files = [file: string, bytes: number][];

const PHONE = { ...SCREENS.phone, ...screenOf(390, 844) };
const FOLDER = inProject('build/bench');
const KB = 1000;
const MB = KB * KB;
/** Memory is counted in these. */
const MIB = 2 ** 20;
const LISTED = 40;
/** The ids of the battle screens. */
const BATTLE = /^200\d$/;

const sum = (files: Files) => files.reduce((all, [, bytes]) => all + bytes, 0);
const most = <Each extends Frame>(frames: Each[], of: (frame: Each) => number) =>
  frames.toSorted((a, b) => of(b) - of(a))[0];

function count(name: string, value: number, goal: number): void {
  line(name, String(value), '', '', verdict(value, goal, String(goal)));
}

function weigh(name: string, files: Files, goal: number, unit: number): void {
  const shown = (bytes: number) => `${Number((bytes / unit).toPrecision(3))} ${unit === KB ? 'kB' : 'MB'}`;
  line(
    name,
    shown(sum(files)),
    `${files.length} files`,
    '',
    verdict(sum(files), goal * unit, shown(goal * unit)),
  );
  if (!process.env.BENCH_FILES) return;
  for (const [file, bytes] of files.toSorted((a, b) => b[1] - a[1]).slice(0, LISTED))
    line(`  ${file}`, shown(bytes));
}

/** The worst of the stops, and all others that miss the goal. */
function countWorst<Each extends Frame>(
  name: string,
  frames: Each[],
  of: (frame: Each) => number,
  goal: number,
): void {
  const worst = most(frames, of);
  if (worst) count(`${name} (most: ${worst.what})`, of(worst), goal);
  for (const frame of frames.filter(other => of(other) > goal && other !== worst))
    count(`  ${frame.what}`, of(frame), goal);
}

function countDrawCalls(name: string, frames: Frame[], goal: number): void {
  countWorst(`draw calls: ${name}`, frames, frame => frame.drawCalls, goal);
}

async function play(mode: string, work: (playground: Playground) => Promise<void>): Promise<void> {
  await publishPage(FOLDER, undefined, mode);
  const playground = await Playground.open({ staticFolder: FOLDER });
  await work(playground).finally(() => playground.close());
}

process.env.NODE_ENV = 'production';
ensureChromium();

await play('production', async playground => {
  const { files, rounds } = await untilForm(await playground.seat(PHONE), playground.url);
  weigh('until the account form: bytes', files, 800, KB);
  weigh(
    '  of them JavaScript',
    files.filter(([file]) => file.endsWith('.js')),
    300,
    KB,
  );
  count('  requests that wait for one another', rounds, 4);
});

await play('test', async playground => {
  const player = await playground.seat(PHONE);
  const traffic = new Traffic(player.page);
  const tour = new Tour(player);
  await player.visit(`${playground.url}/?as=rich`);
  await tour.arrive();
  weigh('until the first scene is complete: bytes', await traffic.soFar(), 5, MB);
  const arrival = await tour.settle();
  line('  with the preloads and the first fight', `${(sum(await traffic.soFar()) / MB).toFixed(2)} MB`);
  weigh('textures on arrival', arrival.textures, 70, MIB);

  const windows = await tour.windows();
  const maps = [arrival, ...(await tour.maps())];
  for (const error of new Set(player.errors))
    console.error(`The page logged: ${error.split('\n').slice(0, 3).join(' ')}`);
  const peak = most([...windows, ...maps], frame => sum(frame.textures));
  weigh(`textures at the peak (${peak.what})`, peak.textures, 110, MIB);
  countWorst(
    `opening a window, slowed ${SLOWED} times: longest task in ms`,
    windows,
    opening => opening.longestTaskMs,
    100,
  );
  countDrawCalls('a map', maps, 15);
  countDrawCalls(
    'a window',
    windows.filter(({ what }) => !BATTLE.test(what)),
    30,
  );
  countDrawCalls(
    'a battle',
    windows.filter(({ what }) => BATTLE.test(what)),
    30,
  );
});

/**
 * What the published game asks of a phone with a cold cache. The way to the account form is that of the production
 * build itself; for the rest it is built once more with the development helpers, whose bytes count against it.
 */
import type { Playground } from '@test/support/browser';
import { ensureChromium } from '@tools/chromium';
import { inProject } from '@tools/project';
import { readDeployment } from '@tools/publish/deployment';
import { entrySize, publishMiniGame } from '@tools/publish/publishMiniGame';
import { line, verdict } from '../table';
import { weighOpenings } from './openings';
import { newPhone, publishFor } from './phone';
import { type Frame, openAnew, Tour } from './Tour';
import { Traffic } from './Traffic';
import { untilForm } from './untilForm';

type Files = [file: string, bytes: number][];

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
  if (!process.env.BENCH_DETAILS) return;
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

process.env.NODE_ENV = 'production';
ensureChromium();

async function weighForm(playground: Playground): Promise<void> {
  const { files, rounds } = await untilForm(await newPhone(playground), playground.url);
  weigh('until the account form: bytes', files, 800, KB);
  weigh(
    '  of them JavaScript',
    files.filter(([file]) => file.endsWith('.js')),
    300,
    KB,
  );
  count('  requests that wait for one another', rounds, 4);
}

async function weighMiniGame(): Promise<void> {
  const folder = inProject('build/bench-minigame');
  await publishMiniGame(folder, readDeployment('wechat', inProject('deploy/settings.example.jsonc')));
  weigh('mini-game entry package', [['', entrySize(folder)]], 2, MIB);
}

async function weighGame(playground: Playground): Promise<void> {
  const player = await newPhone(playground);
  const traffic = new Traffic(player.page);
  const tour = await Tour.begin(playground, 'rich', player);
  weigh('until the first scene is complete: bytes', await traffic.soFar(), 5, MB);
  const arrival = await tour.settle();
  line('  with the preloads and the first fight', `${(sum(await traffic.soFar()) / MB).toFixed(2)} MB`);
  weigh('textures on arrival', arrival.textures, 70, MIB);

  const visits = await tour.windowsMeantBy(['/']);
  const openings = await tour.windows(visits);
  const maps = [arrival, ...(await tour.maps())];
  for (const error of new Set(player.errors))
    console.error(`The page logged: ${error.split('\n').slice(0, 3).join(' ')}`);
  openings.push(
    ...(await openAnew(
      playground,
      visits.filter(({ as }) => as !== 'rich'),
    )),
  );
  const peak = most([...openings, ...maps], frame => sum(frame.textures));
  weigh(`textures at the peak (${peak.what})`, peak.textures, 110, MIB);
  const isBattle = ({ what }: Frame) => BATTLE.test(what);
  countDrawCalls('a map', maps, 15);
  countDrawCalls(
    'a window',
    openings.filter(frame => !isBattle(frame)),
    30,
  );
  countDrawCalls('a battle', openings.filter(isBattle), 30);
  await weighOpenings(playground, openings);
}

/** Only how some windows open, by their ids or by words in their paths. */
async function weighWindows(playground: Playground, words: string[]): Promise<void> {
  const tour = await Tour.begin(playground, 'rich');
  await weighOpenings(playground, await openAnew(playground, await tour.windowsMeantBy(words)));
}

const words = (process.env.BENCH_WINDOWS ?? '').split(' ').filter(Boolean);
if (words.length > 0) await publishFor('test', playground => weighWindows(playground, words));
else {
  await publishFor('production', weighForm);
  await weighMiniGame();
  await publishFor('test', weighGame);
}

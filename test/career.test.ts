/**
 * A new role's first weeks, with nothing but what he earns. It prints when each function opened, and how he stood
 * against the curve. `CAREER=word npm test -- career` plays with other luck than the usual.
 */
import { powerAt } from '@content/table/curve';
import { DAY, HOUR, MINUTE } from '@server/kit/calendar';
import { dealLuck } from '@server/testing/luck';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Career, type Mark } from './support/career/Career';
import { openGame } from './support/game';

const FIRST_WEEKS = 28 * DAY;
const LONGEST_TASK = 2 * DAY;
/** Of the curve's power. Below that level, who strengthens all he can has thrice as much as who only follows the finger. */
const AT_PAR = { least: 0.55, most: 2, fromLevel: 30 };
/** A press on the task box that is repeated on the way to an NPC asks for his window twice. */
const ASKED_TWICE = '定位已经打开';

const parOf = ({ power, level }: Mark) => power / powerAt(level);

function told(mark: Mark): string {
  const { time, task, level, vip, stages } = mark;
  const clock = `${Math.floor(time / DAY)}d ${new Date(time).toISOString().slice(11, 16)}`;
  return `${clock}  task ${task || 'none'}, level ${level}, VIP ${vip}, ${stages} stages, ${parOf(mark).toFixed(1)} of par`;
}

test('a new role climbs the whole chain, and every function opens to him', { timeout: HOUR }, async () => {
  dealLuck(process.env.CAREER ?? 'vantreth');
  // A server's age is counted in the device's midnights.
  vi.stubEnv('TZ', 'Asia/Shanghai');
  onTestFinished(() => void vi.unstubAllEnvs());
  const game = await openGame('new', { skipsTasks: false, inStory: true });
  const career = new Career(game);
  const isStuck = () =>
    career.mark.task > 0 && career.time - (career.claims.at(-1)?.time ?? 0) > LONGEST_TASK;
  while (!career.isOver && !isStuck() && career.time < FIRST_WEEKS) await career.step();

  const lines = [...career.functions].map(([id, mark]) => `${String(id).padStart(8)}  ${told(mark)}\n`);
  process.stdout.write(`Functions, by the time since his first login:\n${lines.join('')}`);
  const early = (marks: Mark[]) => marks.filter(({ time }) => time < 30 * MINUTE).map(told);
  const marks = [...career.claims, ...career.waits].filter(({ level }) => level >= AT_PAR.fromLevel);
  expect({
    stuckAt: career.mark.task ? told(career.mark) : undefined,
    stillClosed: career.closedFunctions,
    earlyWaits: early(career.waits),
    earlyWalls: early(career.defeats),
    offTheCurve: marks.filter(mark => parOf(mark) < AT_PAR.least || parOf(mark) > AT_PAR.most).map(told),
    errors: game.errors.filter(line => !line.startsWith(ASKED_TWICE)),
  }).toEqual({ stillClosed: [], earlyWaits: [], earlyWalls: [], offTheCurve: [], errors: [] });
});

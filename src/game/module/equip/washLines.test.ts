/*
 * Checks the rating of wash lines, and the lock limit and perfection of each face, against two
 * made-up rows, so the results don't hang on the game's own tables.
 */
import { startSession } from '@test/support/services';
import { expect, test } from 'vitest';
import { WashedPiece } from '@/services/equip/WashedPiece';
import { isPerfect, mostLocks, rateLines, WASH_FACES } from './washLines';

const ROWS = [
  { prop: 'att', min: 100, max: 200 },
  { prop: 'hpmax', min: 10, max: 30, percent: 10 },
];

class Piece extends WashedPiece {
  washRowOf({ id }: { id: number }) {
    return ROWS[id];
  }
}

const rated = (...lines: [id: number, val: number][]) =>
  rateLines(
    new Piece(),
    lines.map(([id, val]) => ({ id, val })),
  );

test('a line is graded by its place in its own range', async () => {
  await startSession();
  // In the second row 16 lies at (16 - 10) / (30 - 10) = 0.3, and its divisor of 10 turns it into
  // 1.6%.
  expect(rated([0, 130], [0, 131], [0, 171], [0, 200], [1, 16])).toMatchObject([
    { grade: 2, isFine: false },
    { grade: 3 },
    { grade: 5, isFine: true, isMax: false },
    { grade: 6, isMax: true, text: expect.stringMatching(/\+200$/) },
    { place: 0.3, text: expect.stringMatching(/\+1\.6%$/) },
  ]);
});

test.each([
  ['seat', [0, 2, 4], false],
  ['treasure', [0, 2, 2], false],
  ['pet', [0, 2, 4], true],
] as const)('the %s face offers %j locks on one, three and five lines', (name, locks, threeArePerfect) => {
  const face = WASH_FACES[name];
  expect([1, 3, 5].map(lines => mostLocks(face, lines))).toEqual(locks);
  // Three lines at their top suffice only where `perfectFrom` is 1; the other faces want five.
  expect(isPerfect(face, rated([0, 200], [0, 200], [1, 30]))).toBe(threeArePerfect);
});

/** Every test has the same luck each time, so that what fails can be made to fail again. `LUCK=word npm test` deals another. */
import { seededRandom } from '@server/kit/random';
import { beforeEach } from 'vitest';

beforeEach(({ task }) => {
  Math.random = seededRandom(`${process.env.LUCK ?? ''} ${task.name}`);
});

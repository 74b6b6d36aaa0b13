/**
 * Every test has the same luck at the same moment each time, so that what fails can be made to fail again.
 * `LUCK=word npm test` deals another.
 */
import { dealLuck } from '@server/testing/luck';
import { TEST_TIME } from '@server/testing/testTime';
import { beforeEach, vi } from 'vitest';

beforeEach(({ task }) => {
  dealLuck(`${process.env.LUCK ?? ''} ${task.name}`);
  vi.setSystemTime(TEST_TIME);
});

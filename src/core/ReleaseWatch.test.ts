/*
 * Steps the engine clock past both holding times and counts calls to a mocked release check.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '@/engine';
import { release } from '@/framework/adapter/platform/release';
import { ReleaseWatch } from './ReleaseWatch';

test('what the server says of a new release holds for a while, but hardly its silence', async () => {
  const isOutdated = vi.spyOn(release, 'isOutdated').mockResolvedValue(false);
  isOutdated.mockRejectedValueOnce(new Error('offline'));
  const watch = new ReleaseWatch();
  // The rejected check gives false, reused at 0 ms and forgotten after 1000; the answered false
  // outlasts the next 1000, so requests stay at 2.
  for (const [ms, requests] of [
    [0, 1],
    [0, 1],
    [1000, 2],
    [1000, 2],
  ]) {
    clock.pass(ms);
    watch.ask();
    expect([await watch.verdict, isOutdated.mock.calls.length]).toEqual([false, requests]);
  }
  isOutdated.mockResolvedValue(true);
  clock.pass(10_000);
  watch.ask();
  expect(await watch.verdict).toBe(true);
});

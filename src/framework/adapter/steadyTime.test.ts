/*
 * Fake timers let the test set the device's clock while the page's own measure runs on evenly.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { steadyTime } from './steadyTime';

const HOUR = 3_600_000;

afterEach(() => {
  vi.useRealTimers();
});

test("time goes on as before when the device's clock leaps, and its doubt is told once a leap", () => {
  vi.useFakeTimers();
  const onDoubt = vi.fn();
  const now = steadyTime(onDoubt);
  const began = now();
  for (const leap of [-5 * HOUR, 8 * HOUR]) {
    vi.setSystemTime(Date.now() + leap);
    vi.advanceTimersByTime(HOUR);
    now();
  }
  // Only the two advances of an hour count; the leaps of -5 and +8 hours don't.
  expect([now() - began, onDoubt.mock.calls.length]).toEqual([2 * HOUR, 2]);
});

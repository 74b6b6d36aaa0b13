import { afterEach, expect, test, vi } from 'vitest';
import { steadyTime } from './steadyTime';

const HOUR = 3_600_000;

function show(hidden: boolean): void {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(hidden);
  document.dispatchEvent(new Event('visibilitychange'));
}

afterEach(() => {
  vi.useRealTimers();
});

test("time goes on as before when the device's clock is set, and counts what the device slept through", () => {
  vi.useFakeTimers();
  const now = steadyTime();
  const began = now();
  vi.setSystemTime(Date.now() - 5 * HOUR);
  vi.advanceTimersByTime(HOUR);
  expect(now() - began).toBe(HOUR);

  show(true);
  vi.setSystemTime(Date.now() + HOUR);
  show(false);
  expect(now() - began).toBe(2 * HOUR);
});

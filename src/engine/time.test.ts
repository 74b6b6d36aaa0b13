/*
 * Drives the shared timers and tweens by moving the game clock by hand, so no test waits for real
 * time. Calls or tweens are set, the clock advances, and what ran is counted. Both schedulers are
 * single instances, so what stays pending would reach into the next test; hence the `clearAll` at
 * the end of some.
 */
import { expect, it, vi } from 'vitest';
import { Box, clock, host, timers, tweens } from './index';

it('replaces a timer that is set again, and merges calls for the end of the frame', () => {
  const owner = {};
  const run = vi.fn();
  timers.once(owner, 100, run, 'first');
  clock.pass(50);
  // Replaces the first call and counts from now: it is due 150 ms after the start of the test, and
  // 'first' never runs.
  timers.once(owner, 100, run, 'second');
  clock.pass(200);
  timers.later(owner, run, 'early');
  timers.later(owner, run, 'late');
  clock.pass(50);
  expect(run.mock.calls).toEqual([['second'], ['late']]);
});

it('does before the frame is drawn what a call at its end asks for, but each call only once', () => {
  const owner = {};
  const drawn = vi.fn();
  const again = vi.fn(() => {
    // This request stays pending, because a function served once in a frame waits for the next,
    // while `drawn` still runs in the following round.
    timers.later(owner, again);
    timers.later(owner, drawn);
  });
  timers.later(owner, again);
  clock.step();
  expect([again.mock.calls.length, drawn.mock.calls.length]).toEqual([1, 1]);
  timers.clearAll(owner);
});

it('draws a countdown at the end of the frame although its timer is set as well', () => {
  const owner = {};
  const draw = vi.fn();
  timers.later(owner, draw);
  timers.every(owner, 1000, draw);
  clock.step();
  expect(draw).toHaveBeenCalledOnce();
  timers.clearAll(owner);
});

it('sets no timer for an owner that is gone', () => {
  const closed = new Box();
  const run = vi.fn();
  closed.destroy();
  timers.every(closed, 10, run);
  timers.later(closed, run);
  clock.pass(100);
  expect(run).not.toHaveBeenCalled();
});

it('goes on with the frame when a callback fails', () => {
  const reported = vi.spyOn(host, 'reportError').mockImplementationOnce(() => {});
  const next = vi.fn();
  timers.once({}, 0, () => {
    throw new Error('broken');
  });
  timers.once({}, 0, next);
  clock.step();
  expect(reported).toHaveBeenCalledOnce();
  expect(next).toHaveBeenCalledOnce();
});

it('breaks an endless chain of tweens, also from another completion in the same frame', () => {
  const [bobbing, other] = [new Box(), new Box()];
  const bob = vi.fn(() => tweens.to(bobbing, { y: 10 - bobbing.y }, 100, { done: bob }));
  // `other` is registered first, so at 200 ms its completion clears the second bob before that
  // one, due in the same frame, has its step.
  tweens.to(other, { x: 1 }, 200, { done: () => tweens.clear(bobbing) });
  bob();
  clock.pass(1000, 50);
  expect(bob).toHaveBeenCalledTimes(2);
  expect(tweens.count).toBe(0);
});

it('finishes a delayed tween at once with its completion', () => {
  const node = new Box();
  const done = vi.fn();
  tweens.to(node, { alpha: 0 }, 1500, { delay: 500, done });
  // The infinite step lifts the elapsed time from -500 past the delay, and the progress is capped
  // at 1.
  tweens.finish(node);
  expect(node.alpha).toBe(0);
  clock.pass(3000);
  expect(done).toHaveBeenCalledOnce();
});

/*
 * Checks who gets called when listeners are added, removed or stopped, above all while a dispatch
 * is running. Each test builds its own dispatcher and reads the outcome from mock functions, so no
 * listeners are shared between tests.
 */
import { expect, test, vi } from 'vitest';
import { EventDispatcher } from './EventDispatcher';

test('a listener added twice is called twice, and only its own owner takes both away', () => {
  const [source, owner, listener] = [new EventDispatcher(), {}, vi.fn()];
  source.addEventListener('a', listener, owner);
  source.addEventListener('a', listener, owner);
  // Owners are compared by identity: neither a missing owner nor a fresh `{}` matches, so both
  // entries stay.
  source.removeEventListener('a', listener);
  source.removeEventListener('a', listener, {});
  source.dispatchEvent('a', 7);
  expect(listener.mock.contexts).toEqual([owner, owner]);
  expect(listener.mock.calls[0][0]).toMatchObject({ type: 'a', data: 7, currentTarget: source });

  source.removeEventListener('a', listener, owner);
  source.dispatchEvent('a');
  expect(listener).toHaveBeenCalledTimes(2);
  expect(source.hasType('a')).toBe(true);
});

// The number is how often the later listener runs. Forgetting all types clears only the
// dispatcher's map, so the running delegate keeps its list.
test.each<[string, (source: EventDispatcher, second: () => void) => void, number]>([
  ['removed is skipped', (source, second) => source.removeEventListener('a', second), 0],
  ['added again is not called twice', (source, second) => source.addEventListener('a', second), 1],
  ['whose type is emptied is skipped', source => source.removeEventListenerByType('a'), 0],
  ['whose dispatcher forgets all types is still called', source => source.removeEventListeners(), 1],
])('during a dispatch, a later listener %s', (_, meddle, calls) => {
  const [source, second] = [new EventDispatcher(), vi.fn()];
  // Added first, so it meddles before `second` has its turn.
  source.addEventListener('a', () => meddle(source, second));
  source.addEventListener('a', second);
  source.dispatchEvent('a');
  expect(second).toHaveBeenCalledTimes(calls);
});

test('a stopped event spends only the one-time listeners that it reached', () => {
  const [source, before, after] = [new EventDispatcher(), vi.fn(), vi.fn()];
  source.onceEventListener('a', before);
  source.onceEventListener('a', event => event.stopImmediatePropagation());
  source.onceEventListener('a', after);
  source.dispatchEvent('a');
  expect(after).not.toHaveBeenCalled();
  // `after` is still listed and runs now; the third dispatch finds nobody left.
  source.dispatchEvent('a');
  source.dispatchEvent('a');
  expect([before.mock.calls.length, after.mock.calls.length]).toEqual([1, 1]);
});

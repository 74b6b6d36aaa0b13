/*
 * Plays clips through the engine's own loader and clock, and checks when they complete, what the
 * pool resets and how long a template lives. Cache, loader and clock are shared by the tests, so
 * each test recovers its clips and the cache is emptied in between.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock, loader } from '@/engine';
import { EffectRes } from '../const/ResPath';
import { DragonBonesRes } from './DragonBonesRes';
import { MovieClip } from './MovieClip';

const EFFECT = EffectRes.EquipTuPo;
const cache = DragonBonesRes.shared;
const loaded = () => vi.waitFor(() => expect(loader.busy).toBe(false), 10_000);

loader.retries = 0;
afterEach(() => cache.clearAll());

test.each([
  ['an action asked for before its template came', EFFECT, 'mc'],
  ['an action that the template lacks', EFFECT, 'none'],
  ['a template that does not exist', 'dragonbone/none.sk', 'mc'],
])('%s completes, once', async (_, url, action) => {
  const [clip, done] = [MovieClip.create(url, 'test'), vi.fn()];
  clip.showAction(action, false, done);
  clock.pass(100);
  // The action is only remembered so far: without a skeleton or a failure, playing does nothing
  // until the load is answered.
  expect(done).not.toHaveBeenCalled();
  await loaded();
  expect(clip.skeleton !== undefined).toBe(url === EFFECT);
  clock.pass(10_000);
  // The handler is cleared before it runs, so a later end can't call it again.
  expect(done.mock.calls).toEqual([[clip]]);
  clip.recover();
});

test('a clip that went back to the pool gets no late template, and nothing is kept for it', async () => {
  const clip = MovieClip.create(EFFECT, 'test', { x: 5, y: 5 });
  clip.setPlayRate(2);
  clip.recover();
  await loaded();
  // Recovering called off the only wait, so the loaded file is released instead of cached.
  expect([clip.skeleton, cache.getTemplet(EFFECT), loader.has(EFFECT)]).toEqual([undefined, null, false]);

  expect(MovieClip.create(EFFECT, 'test')).toBe(clip);
  await loaded();
  expect([clip.getPlayRate(), clip.skeleton?.x]).toEqual([1, 0]);
  clip.recover();
});

test('a released template lives until the last clip that shows it has gone', async () => {
  const clips = [MovieClip.create(EFFECT, 'battle'), MovieClip.create(EFFECT, 'window')];
  await loaded();
  // The first request named the group, so this drops the template for the "window" clip too.
  cache.clearGroup('battle');
  clips[0].recover();
  expect(clips[1].skeleton?.template?.destroyed).toBe(false);
  clips[1].recover();
  expect(loader.has(EFFECT)).toBe(false);
});

/*
 * Runs the opening story's talks, its closing captions and the guide's greeting in a game started
 * from a named save. The tests drive them with taps and passed time, then read back texts, open
 * windows and stored data.
 */
import { play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { LocationIds } from '@/core/const/LocationIds';
import type { Image } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

const { CGBattleMain, CGMapUIView } = LocationIds.Battle;
const { FirstGuideView, GuideCGEndView, GuideTalkView } = LocationIds.Guide;

test('a line yields to a tap once it has slid in or shaken, and to its countdown in any case', async () => {
  const game = await play('new', { mainScreen: true });
  const handler = vi.fn();
  const speaker = () => game.read('names')[0];
  await game.open(GuideTalkView, { round: 1, handler });
  const speakers = [];
  // The third tap comes 300 ms into a slide of 600 ms and is ignored; the fourth, at 700 ms, gets
  // through. So four taps move on by three lines.
  for (const ms of [1000, 1100, 300, 400]) {
    await game.pass(ms, 100);
    await game.tap('boxTouch');
    speakers.push(speaker());
  }
  expect(speakers).toEqual(['赤炎鬼王', '轩辕昭', '轩辕昭', '初入仙途']);
  // The one-second timer isn't restarted by a new line, so five ticks fit into 4.9 s and the count
  // stands at 0. The next tick finds no further line, closes the window and runs the handler.
  await game.pass(4900, 100);
  expect([game.read('times'), handler.mock.calls.length]).toEqual([['0s'], 0]);
  await game.pass(3000, 100);
  expect([game.isOpen(GuideTalkView), handler.mock.calls.length]).toEqual([false, 1]);
});

test('the opening story plays its three talks and ends; its captions close on the second touch', async () => {
  const game = await play('new', { mainScreen: true });
  const endHandler = vi.fn();
  LocationUtil.shared.switchMapUI(CGMapUIView, { endHandler });
  // Nobody taps here, so the talks move on by their countdowns alone.
  for (let second = 0; second < 200 && endHandler.mock.calls.length === 0; second++)
    await game.pass(1000, 100);
  const talks = game.triggers.filter(trigger => trigger.endsWith(`open_${GuideTalkView}`));
  expect([talks.length, endHandler.mock.calls, game.isOpen(CGBattleMain)]).toEqual([3, [[true]], false]);

  await game.open(GuideCGEndView);
  const standing = () => [
    game.isOpen(GuideCGEndView),
    ServiceCenter.playerService.getClientData(ClientDataKey.GameCG) === 'true',
  ];
  // The first touch brings up the last caption but stores nothing; the flag is set with the
  // closing touch.
  await game.tap('boxBg');
  expect([standing(), game.read('boxLines').at(-1)]).toEqual([[true, false], '初入仙途']);
  await game.tap('boxBg');
  expect(standing()).toEqual([false, true]);
});

test('a woman is greeted as a woman', async () => {
  const game = await play('lv30');
  await game.open(FirstGuideView);
  expect((game.find('imageLead') as Image).skin).toContain('Half_3');
});

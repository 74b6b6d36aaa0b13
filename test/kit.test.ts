/** The kit's pieces, each built from its tag and worked by its script. */
import { Countdown, Page, PropertyRows, RewardTrack, TabWindow, Text, VirtualList } from '@content/kit';
import { nodesIn } from '@tools/content/steps/descriptions';
import { expect, onTestFinished, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, onPaper } from '@/core/const/palette';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Box, type Class, registry, stage, Template } from '@/engine';
import type { NodeDescription } from '@/engine/description';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CountdownScript } from '@/game/module/kit/CountdownScript';
import { claimState } from '@/game/module/kit/claims';
import { PropertyRowsScript } from '@/game/module/kit/PropertyRowsScript';
import { RewardTrackScript } from '@/game/module/kit/RewardTrackScript';
import { TabsScript } from '@/game/module/kit/TabsScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { play } from './support/play';

async function show<T>(root: NodeDescription, type: Class<T>, ...path: string[]): Promise<T> {
  await registry.load(nodesIn(root).flatMap(node => node.runtime ?? []));
  const holder = Object.assign(new Box(), { width: 720, height: 1278 });
  const node = holder.addChild(new Template('view/Trial.scene', { requires: [], root }).create());
  stage.addChildAt(holder, 0);
  onTestFinished(() => holder.destroy());
  return node.child(...path)!.getComponent(type)!;
}

test('tabs turn pages and titles, share a page where they have none, and keep a locked one shut', async () => {
  const game = await play('new');
  const page = (text: string) => Page({ children: Text({ text }) });
  const VIP_ONLY = 11;
  const specs = [
    { caption: '甲', page: page('首页') },
    { caption: '乙', title: '别名' },
    { caption: '丙', page: page('末页'), funcId: VIP_ONLY },
  ];
  const tabs = await show(TabWindow({ title: '本名', trigger: 'turned', tabs: specs }), TabsScript, 'tabs');
  const draw = vi.fn();
  tabs.open(7, draw);
  const shown = () => game.texts().filter(text => /^(本名|别名|首页|末页)$/.test(text));
  await game.settle();
  expect(shown()).toEqual(['首页', '本名']);

  for (const caption of ['乙', '乙', '丙']) await game.tap(caption);
  expect(shown()).toEqual(['首页', '别名']);
  expect(game.tips()).toEqual([ServiceCenter.functionOpenService.closedText(VIP_ONLY)]);
  expect(game.find('tabLock')).toBeDefined();

  vi.spyOn(LocationUtil.shared, 'isFunOpened').mockReturnValue(true);
  await game.tap('丙');
  expect(shown()).toEqual(['末页', '本名']);
  expect([draw.mock.calls.flat(), game.triggers]).toEqual([
    [0, 1, 2],
    ['turned 0', 'turned 1', 'turned 2'],
  ]);
});

test('property rows show the gain, and the top where there is no next', async () => {
  const game = await play('new');
  const rows = await show(PropertyRows({}), PropertyRowsScript);
  rows.show({ att: 10 }, { att: 25, def: 3 }, ['att', 'def']);
  expect(game.texts()).toEqual(['攻击', '10', '25', '15', '防御', '0', '3', '3']);
  rows.show({ att: 25 }, undefined, ['att']);
  expect(game.texts()).toEqual(['攻击', '25', '已满级']);
});

test('a track fills chest by chest; a ready chest is claimed and any other previewed', async () => {
  const game = await play('new');
  const track = await show(RewardTrack({}), RewardTrackScript);
  const claim = vi.fn();
  const chests = [10, 110].map(need => ({ need, state: claimState(need <= 60, false), reward: [], claim }));
  track.show(60, chests);
  expect(track.bar.value).toBe(0.75);
  await game.tap('chests#0');
  await game.tap('chests#1');
  expect([claim.mock.calls.length, game.isOpen(LocationIds.Common.CommonAwardPreview)]).toEqual([1, true]);
});

test('a countdown ends once, never for a time gone by, and not after it was put away', async () => {
  const game = await play('new');
  const now = vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(0);
  const countdown = await show(Countdown({ pattern: '剩{p0}' }), CountdownScript);
  const done = vi.fn();
  countdown.until(90_061_000, { done });
  expect(game.texts()).toEqual(['剩1天01:01:01']);
  now.mockReturnValue(1e9);
  await game.pass(1000);
  countdown.until(5, { done });
  await game.pass(1000);
  expect([game.texts(), done.mock.calls.length]).toEqual([['剩00:00:00'], 1]);

  countdown.until(2e9, { done });
  const late = countdown.whileEnabled(done);
  countdown.node.active = false;
  countdown.node.active = true;
  now.mockReturnValue(3e9);
  late();
  await game.pass(1000);
  expect(done).toHaveBeenCalledOnce();
});

test('a list tells that it is empty only while it is', async () => {
  const game = await play('new');
  const root = VirtualList({ item: 'prefab/none', cell: [9, 9], size: [400, 400], empty: '暂无' });
  const list = await show(root, CustomListScript);
  list.setParam([1]);
  expect(game.texts()).toEqual([]);
  list.updateView([]);
  expect(game.texts()).toEqual(['暂无']);
});

test.each([
  ['paper', onPaper, '#F3E7CB'],
  ['lacquer', onLacquer, '#1E444B'],
])('every colour for %s can be read on it', (_, palette, ground) => {
  const light = (hex: string) =>
    [0.2126, 0.7152, 0.0722].reduce((sum, share, index) => {
      const value = Number.parseInt(hex.slice(1 + 2 * index, 3 + 2 * index), 16) / 255;
      return sum + share * ((value + 0.055) / 1.055) ** 2.4;
    }, 0.05);
  const contrast = (hex: string) => Math.max(light(hex) / light(ground), light(ground) / light(hex));
  expect(
    Object.values(palette)
      .flat()
      .filter(hex => contrast(hex) < 4),
  ).toEqual([]);
});

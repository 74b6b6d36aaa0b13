/*
 * Tests the main screen from its opening through a cut-scene, a shake and the cloud effect. Failed
 * and late loads are staged by wrapping `loadView` for one url, which has to happen before
 * `openGame`, since the views load while it runs. Results are read from the open location ids, the
 * visible texts and the nodes' positions.
 */
import { openGame } from '@test/support/game';
import { openMainScreen, standIn } from '@test/support/mainScreen';
import { expect, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { SceneUrl, ViewUrl } from '@/core/const/ResPath';
import { LayerType } from '@/core/const/views';
import { LaunchManager } from '@/core/LaunchManager';
import { LoadError } from '@/core/LoadError';
import { type Node, scenes } from '@/engine';
import { msgStory } from '@/generated/messages';
import { GuideManager } from '@/services/guide/GuideManager';
import { MainCopyService } from '@/services/maincopy/MainCopyService';
import { GameManager } from '../GameManager';
import { leaveGame } from '../sdk/restartGame';
import { LocationUtil } from '../view/LocationUtil';
import { GameLayerScript } from './GameLayerScript';

/**
 * Taken before a spy replaces it; a wrapper that called the method by name would call itself
 * without end.
 */
const { loadView } = LaunchManager.prototype;

function interceptLoad(url: ViewUrl, instead: (load: () => Promise<Node>) => Promise<Node>): void {
  // A plain function, not an arrow, because the real method needs the calling instance as `this`.
  vi.spyOn(LaunchManager.prototype, 'loadView').mockImplementation(function (this: LaunchManager, wanted) {
    const load = () => loadView.call(this, wanted);
    return wanted === url ? instead(load) : load();
  });
}

function failLoads(url: ViewUrl, times: number): void {
  // Compared before it is raised: with `times` 1 the first call sees 0 and fails, the second sees
  // 1 and loads.
  let failed = 0;
  interceptLoad(url, load => (failed++ < times ? Promise.reject(new LoadError(url)) : load()));
}

test('a fixed view that fails to load is tried again', async () => {
  failLoads(ViewUrl.ControlBar, 1);
  const game = await openGame();
  expect(LocationUtil.shared.isLoctionOpen(LocationIds.MainCity.MainCityMapView)).toBe(true);
  expect(game.errors).toEqual([]);
});

test('one that fails twice is named by the restart alert', async () => {
  // Two failures use up both the first attempt and the retry.
  failLoads(ViewUrl.NpcFindView, 2);
  const game = await openGame();
  // Replaced before the tap, so that the button's handler is counted without restarting anything.
  const restart = vi.spyOn(GameManager.getInstance(), 'restart').mockImplementation(() => {});
  expect(game.texts()).toContain(`资源加载失败：${ViewUrl.NpcFindView}`);
  await game.tap('btnOk');
  expect(restart).toHaveBeenCalledOnce();
});

test('a line that was lost as the game was about to open offers the restart', async () => {
  // Stops short of the main screen, so the line can be lost before the test opens the scene
  // itself.
  const game = await openGame('rich', { mainScreen: false });
  game.world.loseLines();
  await game.settle();
  await scenes.open(SceneUrl.GameScene, { closeOthers: true });
  await game.pass(500, 50);
  expect(game.texts().join()).toContain('已经断开连接');
});

test('a view that arrives after a restart is destroyed, and opens nothing', async () => {
  // Does nothing until the view is asked for; then it becomes the function that lets the load go
  // on.
  let arrive = () => {};
  let late: Node | undefined;
  interceptLoad(ViewUrl.MainChatView, async load => {
    await new Promise<void>(resolve => {
      arrive = resolve;
    });
    // The real load starts only after `arrive`, and so wholly after `leaveGame`.
    late = await load();
    return late;
  });
  const game = await openGame();
  leaveGame();
  arrive();
  await game.pass(100);
  expect([late?.destroyed, LocationUtil.shared.openIds, game.errors]).toEqual([true, [], []]);
});

test.for([
  { story: {}, asked: false },
  { story: { hook: {} }, asked: true },
])(
  'the offline reward is asked for after any absence that the server tells of: $story',
  async ({ story, asked }) => {
    // An empty `hook` still counts as an absence; only a missing one, turned from null into
    // undefined, asks for nothing.
    const { hook } = msgStory.SCStoryQuery.create(story);
    vi.spyOn(MainCopyService.prototype, 'hook', 'get').mockReturnValue(hook ?? undefined);
    // Set before the game opens, because the view is asked for during the opening.
    const show = vi.spyOn(LocationUtil.prototype, 'showLocationView');
    await openGame();
    expect(show.mock.calls.some(([id]) => id === LocationIds.Copy.OffLineRewardView)).toBe(asked);
  },
);

test('breaking off a cut-scene closes its views and leads to the story map, with the fights held back', async () => {
  const { game, root, bar } = await openMainScreen();
  const { Battle, Copy, Guide, Main, Map: Maps } = LocationIds;
  standIn({
    [Guide.GuideTalkView]: Main.UserInfoView,
    [Battle.CGBattleUIView]: Main.UserReNameView,
  });
  for (const id of [Guide.GuideTalkView, Battle.CGBattleUIView]) expect(await game.open(id)).toBeDefined();
  // Hidden by hand, so that finding it visible at the end proves that `breakStroy` brought it
  // back.
  bar.node.visible = false;

  root.breakStroy();
  await game.settle();
  // Compared as sets, since the order of opening does not matter; the equality also proves that
  // both cut-scene views are gone.
  expect(new Set(LocationUtil.shared.openIds)).toEqual(new Set([Copy.MainCopyMapUI, Maps.MapScene]));
  expect([bar.node.visible, GuideManager.getInstance().getLockAutoFight()]).toEqual([true, true]);
});

test('a shake ends after two seconds with the map in its place', async () => {
  const { game, root } = await openMainScreen();
  const map = GameLayerScript.shared!.getLayer(LayerType.Map);
  const ended = vi.fn();
  root.shakeBattleLayer(ended);
  // Just short of the two seconds the map is still 10 off its place, to either side, and the
  // callback has not run. The next 200 ms make 2150 and pass the end.
  await game.pass(1950, 50);
  expect([Math.abs(map.x), ended.mock.calls]).toEqual([10, []]);
  await game.pass(200, 50);
  expect([map.x, map.y, ended.mock.calls.length]).toEqual([0, 0, 1]);
});

test('the clouds part and leave the scene', async () => {
  const { game, root } = await openMainScreen();
  root.openCloudScript.playEffect();
  await game.pass(500, 50);
  // At 500 ms the left half has moved beyond x 0 but is still there; by 600 ms the whole box has
  // left the scene.
  expect(game.find('BoxLeft')?.x).toBeLessThan(0);
  await game.pass(100, 50);
  expect(game.find('BoxOpen')).toBeUndefined();
});

import { beforeEach, expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PrefabUrl } from '@/core/const/ResPath';
import { LayerType } from '@/core/const/views';
import { Tips } from '@/core/Tips';
import { clock, tweens } from '@/engine';
import { TipsPowerChangeScript } from '@/game/module/core/tips/TipsPowerChangeScript';
import { GameLayerScript } from '@/game/module/GameLayerScript';
import { CritEffectUtil } from '@/game/view/CritEffectUtil';
import { ResultCode } from '@/net/ResultCode';
import { type Game, openGame } from './support/game';

const tips = Tips.shared;
const layer = () => GameLayerScript.shared!.getLayer(LayerType.Tips);
const coins = (n: number) => ({ t: MaterialType.Resource, id: ResourceId.Coin, n });
/** How far above the middle of the screen each tip stands, in tip heights beyond its rise. */
const lines = () =>
  layer().nodes.map(tip => Math.round(((layer().height - tip.height) / 2 - 150 - tip.y) / tip.height) + 0);
let game: Game;

beforeEach(async () => {
  game = await openGame('rich', { mainScreen: false });
});

test('texts rise, stack with the oldest on top and are gone after 1050 ms', () => {
  for (const text of ['一', '二', '三']) tips.showTips(text);
  clock.pass(1000, 10);
  expect([game.tips(), lines()]).toEqual([
    ['一', '二', '三'],
    [2, 1, 0],
  ]);
  clock.pass(60, 10);
  expect(game.tips()).toEqual([]);
});

test('a long text stays on the screen, and the next short one is small again', () => {
  tips.showTips('背包已满，'.repeat(12));
  const [tip] = layer().nodes;
  const { width, height } = tip;
  expect(width).toBeLessThanOrEqual(720);
  clock.pass(1100);
  tips.showTips('元宝不足');
  expect([layer().nodes[0], tip.width < width, tip.height < height]).toEqual([tip, true, true]);
});

test('loot that is too long for a line tears no item apart', () => {
  tips.showLoot([coins(1), coins(2)]);
  expect(game.tips()).toEqual(['金币  x1　金币  x2']);
  tips.showLoot([1, 2, 3, 4].map(digit => coins(digit * 11_111_111)));
  expect(game.tips()).toEqual(['金币  x11111111　金币  x22222222\n金币  x33333333　金币  x44444444']);
});

test('items rise as a column, and a tip whose tween is lost still goes', () => {
  tips.showMaterials([coins(1), coins(20), coins(300)]);
  clock.pass(500);
  expect([game.tips().map(text => text.split('  ')[1]), lines()]).toEqual([
    ['x1', 'x20', 'x300'],
    [0, 1, 2],
  ]);
  tips.showMaterial(coins(4));
  tweens.clear(layer().nodes[3]);
  clock.pass(2050);
  expect(game.tips()).toEqual([]);
});

test('no tip lies on another at any time, whatever is told meanwhile', () => {
  const tell = [
    () => tips.showMaterials([coins(1), coins(20), coins(300)]),
    () => tips.showTips('一'),
    () => tips.showTips('背包已满，'.repeat(12)),
    () => tips.showLoot([coins(6), coins(7)]),
    () => tips.showMaterials([coins(4), coins(5)]),
  ];
  for (let frame = 0; frame < 100; frame++) {
    if (frame % 8 === 0) tell[frame / 8]?.();
    clock.pass(16);
    const column = layer().nodes.toSorted((a, b) => a.y - b.y);
    for (const [index, tip] of column.slice(1).entries())
      expect(tip.y - column[index].y, `frame ${frame}`).toBeGreaterThan(column[index].height - 0.01);
  }
});

test("loot lies at the role's feet, or at the foot of the screen while the player is in a window", async () => {
  const place = () => {
    tips.showLoot([coins(1), coins(2)]);
    const [tip, ...others] = layer().nodes;
    expect([others, game.tips()]).toEqual([[], [expect.stringMatching(/ {2}x1.* {2}x2$/)]]);
    return tip.y / layer().height;
  };
  const onMap = place();
  await game.open(LocationIds.Package.PackageMainView);
  expect([onMap, place()].map(share => Math.round(share * 10) / 10)).toEqual([0.5, 1]);
  clock.pass(1600);
  expect(game.tips()).toEqual([]);
});

test('texts wait for a prefab, and a login tip never comes back as an item tip', async () => {
  tips.clear();
  tips.showTips('请选择服务器');
  expect(game.tips()).toEqual([]);
  await tips.init(PrefabUrl.LoginPrefabUrl);
  expect(game.tips()).toEqual(['请选择服务器']);
  await tips.init(PrefabUrl.TipsPrefabUrl);
  clock.pass(1100);
  tips.showMaterial(coins(5));
  expect(game.tips()).toEqual([expect.stringMatching(/ {2}x5$/)]);
});

test('only a code with a row shows a text', () => {
  tips.error(987654);
  tips.error(ResultCode.Maintenance);
  expect(game.tips()).toEqual([expect.stringContaining('维护')]);
});

test.for([
  [1100, '+100', [1030, 1051, 1066, 1077, 1084, 1089, 1093, 1096, 1098, 1099, 1100]],
  [900, '-100', [970, 949, 934, 923, 916, 911, 907, 904, 902, 901, 900]],
  [1000, '0', [1000]],
] as const)('power counts from 1000 to %i and goes half a second later', ([power, change, steps]) => {
  tips.showPowerChange(1000, power);
  const counter = layer().nodes[0].getComponent(TipsPowerChangeScript)!;
  const seen = steps.map(() => {
    clock.step();
    return Number(counter.fontClipPower.value);
  });
  expect([seen, counter.fontClipChange.value]).toEqual([steps, change]);
  clock.pass(480);
  expect(layer().nodes).toHaveLength(1);
  clock.pass(40);
  expect(layer().nodes).toHaveLength(0);
});

test('the next change of power takes the place of a count that is still shown', () => {
  tips.showPowerChange(1000, 1100);
  clock.pass(300);
  tips.showPowerChange(1100, 1200);
  clock.pass(300);
  expect(game.texts()).toEqual(['1200', '+100']);
});

test('a critical rate lasts 550 ms and comes from the pool as new', async () => {
  await CritEffectUtil.showCritEffect(layer(), '2');
  const [effect] = layer().nodes;
  clock.pass(540, 10);
  expect(effect.y).toBeLessThan(-40);
  clock.pass(20, 10);
  expect(effect.parent).toBeNull();
  await CritEffectUtil.showCritEffect(layer(), '3');
  expect([layer().nodes[0], effect.y, effect.alpha, game.texts().at(-1)]).toEqual([effect, 0, 1, '3']);
});

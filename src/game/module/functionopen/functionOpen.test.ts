/*
 * Runs the function popup and the preview window on the main screen and checks them by texts,
 * ingots and sent messages. The first test drives the popup by task changes and lets timed passes
 * carry its queue on. The second claims through the guide node until no claim box is left, and the
 * third withholds one function and looks for its absence in the popup, the list and the red dot.
 */
import { openMainScreen } from '@test/support/mainScreen';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

const { FunctionOpenView, FunctionPreviewMainView } = LocationIds.Function;
const locations = LocationUtil.shared;

test('functions are shown in the order announced, also while the popup loads, and fly to their buttons', async () => {
  const { game, bar } = await openMainScreen();
  const functions = ServiceCenter.functionOpenService;
  const shown = () => game.texts().filter(text => /^(坐骑|翅膀|精灵|宠物)系统$/.test(text));
  // With another window loading, the popup has not even begun to.
  locations.showLocationView(LocationIds.Main.UserInfoView);
  for (const taskId of [24, 17, 37]) functions.checkTaskChange(taskId);
  await game.settle();
  // Told while the earlier functions still wait, so the pets of this task have to join behind
  // them.
  functions.checkTaskChange(73);

  await game.tap('BoxMask');
  await game.pass(1000, 50);
  expect(shown()).toEqual(['坐骑系统']);
  // Counted before the flight: an icon under way is one node more on imageJueSe, and later the
  // count is back to parts.
  const parts = bar.imageJueSe.nodes.length;
  await game.tap('BoxMask');
  await game.pass(650, 50);
  expect([shown(), bar.imageJueSe.nodes.length]).toEqual([[], parts + 1]);
  await game.pass(1100, 50);
  expect(shown()).toEqual(['翅膀系统']);
  // Nobody taps from here on, so the popup has to move on by itself.
  await game.pass(7000, 50);
  expect([shown(), bar.imageJueSe.nodes.length]).toEqual([['宠物系统'], parts]);
  await game.pass(7000, 50);
  expect(locations.isLoctionOpen(FunctionOpenView)).toBe(false);
});

test('the preview pays once for each open function, and tells what the closed ones take', async () => {
  const { game, session } = await openMainScreen();
  const ingots = () => ServiceCenter.resourceService.getUserCountById(ResourceId.Gold);
  const before = ingots();
  await game.tap('FunctionPreviewTips/boxMain');
  let claims = 0;
  const window = locations.getLocationView(FunctionPreviewMainView)!.getComponent(ViewScriptBase)!;
  expect(game.read('FunctionPreviewItem#0')).toContain('点击图标领取');
  while (game.find('boxClaim')) {
    await game.tap(window.getGuideNode(0)!);
    await game.pass(600, 100);
    // The bound ends a loop whose boxClaim never goes away: 22 claims pass, the 23rd fails.
    expect(++claims).toBeLessThan(23);
  }
  // Three claims, for instance, must bring 150 ingots and send 3 messages.
  expect([ingots() - before, session.sent('player.CSPlayerSystemOpenReward').length]).toEqual([
    50 * claims,
    claims,
  ]);
  expect(game.texts()).toContain('开服21天后开启');
  await game.tap('btnBack');
  await game.pass(400, 100);
  expect(locations.isLoctionOpen(FunctionPreviewMainView)).toBe(false);
  expect(game.find('FunctionPreviewTips/boxMain')!.nodes.at(-1)!.visible).toBe(false);
});

test('a withheld function is not announced, listed or dotted', async () => {
  const { game } = await openMainScreen();
  const { cfgService, functionOpenService, playerService } = ServiceCenter;
  const { funcContainer } = cfgService;
  const [PETS, PETS_TASK] = [2, 73];
  const others = funcContainer.getAllFunDesDefines().filter(row => row.cfgData.id !== PETS);
  // With the others marked as claimed, only the pets can still light the dot, which the next line
  // confirms.
  playerService.userInfo.systemOpenGotIds = others.map(row => row.cfgData.id);
  expect(playerService.checkSystemOpenRed()).toBe(true);

  const withheld = vi.spyOn(funcContainer, 'isWithheld').mockImplementation(id => id === PETS);
  onTestFinished(() => withheld.mockRestore());
  functionOpenService.checkTaskChange(PETS_TASK);
  locations.showLocationView(FunctionPreviewMainView);
  await game.settle();
  await game.pass(600, 100);
  expect([locations.isLoctionOpen(FunctionOpenView), playerService.checkSystemOpenRed()]).toEqual([
    false,
    false,
  ]);
  // Another preview must still be listed, or an empty window would pass the check on the pets.
  expect(game.texts()).toContain('捉妖玩法');
  expect(game.texts()).not.toContain('宠物系统');
});

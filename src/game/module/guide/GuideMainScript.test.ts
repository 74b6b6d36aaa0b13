/*
 * Tries the guide's overlay on a whole main screen: what it points at, when its four panels block
 * the rest, and where its words stand. openOverlay hands out point, which draws a step, and state,
 * which lets time pass and then reads the overlay back. The overlay follows its target frame by
 * frame, so a change has to be given some time before it is checked.
 */
import { equipId } from '@content/table/equipment/equipParts';
import { openMainScreen } from '@test/support/mainScreen';
import { resize } from '@test/support/resize';
import { expect, test, vi } from 'vitest';
import { GuideDefine } from '@/config/rows/task';
import type { RawRows } from '@/config/tables';
import { GuidePointer, GuideType } from '@/core/const/adventure/task';
import { EquipPart, Quality } from '@/core/const/items';
import { LocationIds, MainLocId } from '@/core/const/LocationIds';
import { LayerType } from '@/core/const/views';
import { type Node, type Panel, pointer, stage } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { rectIn } from '@/services/guide/guideNodes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../GameLayerScript';

const { ControlBarLocId, MainUILocId } = MainLocId;
const PREVIEW = LocationIds.Function.FunctionPreviewMainView;
const PET_BUTTON = 4;

async function openOverlay(account?: 'new') {
  const { game, root, bar, gm } = await openMainScreen(account);
  const overlay = root.mainGuide!;
  const panels = [overlay.boxTop, overlay.boxLeft, overlay.boxRight, overlay.boxBottom];
  return {
    game,
    bar,
    gm,
    overlay,
    async point(locId: number, nIdx: number, more: Partial<RawRows['cfgGuide']> = {}) {
      const row = { id: 1, type: GuideType.Blocking, locId, ...more };
      // Merged apart from the row, as a param in more would otherwise replace the defaults whole;
      // this way nIdx survives when a test gives only arraw and des.
      const param = { nIdx, arraw: GuidePointer.Finger, ...more.param };
      overlay.excultGuide(new GuideDefine({ ...row, param }, ServiceCenter.cfgService.cfg));
      await game.pass(50);
    },
    /** What is pointed at, and whether the rest is blocked. */
    async state(): Promise<[Node | undefined, boolean]> {
      await game.pass(50);
      return [overlay.pointedAt, panels.every(panel => panel.isShown)];
    },
  };
}

test('a blocking step leaves only its target free, wherever a resize moves that, and lets go after a tap on it', async () => {
  const { game, bar, overlay, point, state } = await openOverlay();
  await point(ControlBarLocId, PET_BUTTON);
  for (const [width, height] of [
    [390, 844],
    [1920, 1080],
  ]) {
    resize(width, height);
    expect(await state()).toEqual([bar.imagePet, true]);
    // Asked for after the resize, since the target has moved with it.
    const hole = GuideManager.getInstance().getGuideNodeRect(ControlBarLocId, PET_BUTTON);
    const { boxTop, boxLeft, boxRight, boxBottom } = overlay;
    // Edges are rounded after adding, as the overlay does it. With x 10.4 and width 20.3 the right
    // edge is 31; rounding each by itself would give 30.
    expect([boxLeft.width, boxTop.height, boxRight.x, boxBottom.y]).toEqual(
      [hole.x, hole.y, hole.x + hole.width, hole.y + hole.height].map(Math.round),
    );
    await game.tap('FunctionPreviewTips/boxMain');
    expect(LocationUtil.shared.isLoctionOpen(PREVIEW)).toBe(false);
  }
  // The button's own handler is dropped, so that the tap opens no window over the target and only
  // the overlay's answer is seen.
  bar.imagePet.offClick();
  bar.imagePet.touch = 'catch';
  await game.tap(bar.imagePet);
  // The pointer stays and only the block is gone: a release inside the hole ends the blocking
  // until another step is drawn.
  expect(await state()).toEqual([bar.imagePet, false]);
});

test('nothing is shown or blocked while the target is missing, hidden or under a window', async () => {
  const { game, bar, point, state } = await openOverlay();
  // The view is still closed, so there is no node to point at. The same step finds it once the
  // view opens, without being drawn again.
  await point(PREVIEW, 100);
  expect(await state()).toEqual([undefined, false]);
  await game.open(PREVIEW);
  expect(await state()).toEqual([game.find('btnBack'), true]);
  await game.open(LocationIds.Main.UserInfoView);
  expect(await state()).toEqual([undefined, false]);

  // The bar lies under the windows opened above, so the step waits until they are removed.
  await point(ControlBarLocId, PET_BUTTON);
  expect(await state()).toEqual([undefined, false]);
  for (const id of [LocationIds.Main.UserInfoView, PREVIEW]) LocationUtil.shared.removeLocationView(id);
  expect(await state()).toEqual([bar.imagePet, true]);
  bar.imagePet.visible = false;
  expect(await state()).toEqual([undefined, false]);
});

test('a tap on the target is heard, however lately a window has laid it bare by itself', async () => {
  const { game, bar, point } = await openOverlay();
  await point(ControlBarLocId, PET_BUTTON);
  const heard = vi.fn();
  bar.imagePet.offClick();
  bar.imagePet.onClick(bar, heard);
  await game.open(LocationIds.Main.UserInfoView);
  await game.pass(1000);
  LocationUtil.shared.removeLocationView(LocationIds.Main.UserInfoView);
  // Kept short on purpose: after a long wait the target would no longer count as laid bare lately,
  // and the test would prove nothing.
  await game.pass(100);
  const { x, y } = bar.imagePet.toGlobal({ x: bar.imagePet.width / 2, y: bar.imagePet.height / 2 });
  pointer.press(x, y);
  pointer.release(x, y);
  expect(heard).toHaveBeenCalledOnce();
});

test('a target beyond the edge of its list is scrolled to, and let go when the player scrolls away', async () => {
  const { game, point, state } = await openOverlay();
  const view = (await game.open(PREVIEW))!;
  const list = game.find('list') as Panel;
  const target = list.nodes[0].nodes[0].child('boxReward')!;
  // Replaces the view's own answer, so that the step points into the first row of the list.
  view.getComponent(ViewScriptBase)!.getGuideNode = () => target;
  // Moved away beforehand, so that a value of 0 shows that the overlay has scrolled back.
  list.value = 100;
  await point(PREVIEW, 0);
  expect([list.value, ...(await state())]).toEqual([0, target, true]);
  // The overlay scrolls only when its target changes, not at each frame, so it doesn't pull the
  // list back from the player.
  list.value = 100;
  expect(await state()).toEqual([undefined, false]);
});

test('words stay on the screen, on the layer above their view; a battle hides them unless the step says so', async () => {
  const { game, overlay, point } = await openOverlay();
  const layer = () => GameLayerScript.shared!.layer.children.indexOf(overlay.node.parent!);
  const param = { arraw: GuidePointer.Bubble, des: '看这里' };
  await point(ControlBarLocId, 5, { param });
  const tip = game.find('ImageTips')!;
  // Both right edges are taken to global coordinates, as the bubble and the stage measure in
  // different spaces.
  expect(tip.toGlobal({ x: tip.width, y: 0 }).x).toBeLessThanOrEqual(
    stage.toGlobal({ x: stage.width, y: 0 }).x,
  );
  expect(layer()).toBe(LayerType.Guide1);

  const seenInBattle = [];
  // With show 0 the map's guide layer is hidden and the words can't be read. With show 1 drawing
  // the step brings the layer back, and hideGuideView then leaves it alone.
  for (const show of [0, 1]) {
    await point(MainUILocId, 20102, { param, show });
    overlay.hideGuideView();
    seenInBattle.push(game.texts().filter(text => text === '看这里').length);
  }
  expect([layer(), seenInBattle]).toEqual([LayerType.Guide0, [0, 1]]);
});

test("a prompt rises above the guide's words, and goes back when they are gone", async () => {
  const { game, overlay, point, gm } = await openOverlay('new');
  resize(390, 844);
  await gm('task', 2);
  await gm('give', equipId(Quality.Blue, EquipPart.Weapon, 1), 1);
  await game.pass(1500, 50);
  const prompt = LocationUtil.shared.getLocationView(LocationIds.Equip.EquipQuickPutOnView)!;
  const home = prompt.y;
  await point(MainUILocId, 0, { type: GuideType.Free, param: { arraw: GuidePointer.Up, des: '点这里' } });
  await game.pass(700, 50);
  const words = rectIn(prompt.parent as Node, overlay.words!);
  // The first check makes sure that the prompt would reach into the words from its own place;
  // without that, the second could hold although nothing had moved.
  expect([home + prompt.height > words.y, prompt.y + prompt.height < words.y]).toEqual([true, true]);
  overlay.clearGuide();
  await game.pass(100, 50);
  expect(prompt.y).toBe(home);
});

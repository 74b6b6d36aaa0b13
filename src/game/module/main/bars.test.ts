/*
 * Exercises the main screen's title bar and lower bar: badges, experience, the city button, the
 * fit to the screen's width, and the forge's dot. Each test opens a screen of its own, changes the
 * state through gm commands, pushes, taps or direct calls, and reads what is shown. Where an
 * effect has to appear or run out, game.pass moves the time on.
 */
import { openMainScreen } from '@test/support/mainScreen';
import { expect, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { prepareState } from '@/dev/samples';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

test('the title bar gains its badges as the role does, but offers no payment where that is closed', async () => {
  const { gm, title } = await openMainScreen('new');
  const badges = () =>
    [title.nodeVip, title.imgZzCard, title.imageLabel, title.imageAdd].map(part => part.isShown);
  expect(badges()).toEqual([false, false, false, true]);

  await gm('vip', 1);
  await gm('level', 18);
  await gm('label', 100100002);
  expect(badges()).toEqual([true, true, true, true]);
  expect([title.clipVip.value, title.labelLevel.text]).toEqual(['1', '18']);
  expect(title.clipPower.value).toBe(String(ServiceCenter.playerService.userInfo.power));

  vi.spyOn(ServiceCenter.rechargeService, 'isCloseRecharge').mockReturnValue(true);
  title.updateView();
  // Another level makes sure that a later update does not bring the two payment badges back, while
  // the VIP and label badges stay.
  await gm('level', 19);
  expect(badges()).toEqual([true, false, true, false]);
});

test('gained experience fills the bar and floats up; a loss only empties it', async () => {
  const { game, gm, session, bar } = await openMainScreen('new');
  const floating = () => game.texts().filter(text => text.startsWith('+'));
  expect(floating()).toEqual([]);

  await gm('give', ResourceId.Exp, 75);
  await game.pass(100);
  // 75 of 100 fills three quarters of a bar 720 wide, which is 540.
  expect([bar.labelProgress.text, bar.imageBar.node.width, floating()]).toEqual(['75/100', 540, ['+75']]);
  // Lets the '+75' disappear, so that the empty list after the loss really speaks for the loss.
  await game.pass(700);

  await gm('give', ResourceId.Exp, -25);
  await game.pass(100);
  expect([bar.labelProgress.text, floating()]).toEqual(['50/100', []]);

  // The push carries no experience, so the 50 stays and only the need goes from 100 to 244.
  await session.push('SCPlayerChangeNotice', { level: 2 });
  await game.settle();
  expect(bar.labelProgress.text, 'a new level alone brings its own need').toBe('50/244');
});

test('the city button switches once, and says so when it is barred', async () => {
  const { game, bar } = await openMainScreen();
  const locations = LocationUtil.shared;
  locations.switchMapUI();
  bar.switch2MainCity();
  // Watched only from here on, so the swaps made above are not counted.
  const switches = vi.spyOn(locations, 'switchMapUI');

  // Just after the swap the button rests.
  await game.pass(1100);
  bar.setDisabledMainCityBtnState(true);
  await game.tap('ImageMainCity');
  await game.pass(300);
  expect(game.tips()).toEqual(['不能返回主城']);
  expect(switches).not.toHaveBeenCalled();

  bar.setDisabledMainCityBtnState(false);
  // Both taps are sent before either is awaited, and still just one switch may follow.
  await Promise.all([game.tap('ImageMainCity'), game.tap('ImageMainCity')]);
  expect(switches.mock.calls.map(([id]) => id)).toEqual([LocationIds.MainCity.MainCityMapView]);
  expect(game.find('ImageBattle')).toBeDefined();
});

test('the bars span a narrow screen again after a wide one', async () => {
  const { root, title, bar } = await openMainScreen();
  const shapes = () => [title, bar].map(({ main, imageBg }) => [main.x, main.width, imageBg.visible]);
  // 901 is the first width treated as wide. The content stays 720 across, with the title at the
  // left edge and the bar at the right: 901 - 720 = 181.
  root.node.setSize(901, 1278);
  expect(shapes()).toEqual([
    [0, 720, false],
    [181, 720, false],
  ]);
  // 900 still counts as narrow, so both bars start at 0 and take the full width.
  root.node.setSize(900, 1278);
  expect(shapes()).toEqual([
    [0, 900, true],
    [0, 900, true],
  ]);
});

test("the forge's dot is dark until the forge opens, and then lights by itself", async () => {
  const { game } = await openMainScreen();
  const litAt = async (task: number) => {
    await prepareState({ gm: [`task ${task}`] });
    return game.isLit('ImageDunzao');
  };
  // The two awaits run from left to right on the same screen, so the dot has to go from dark to
  // lit without being opened anew.
  expect([await litAt(2), await litAt(0)]).toEqual([false, true]);
});

/*
 * Plays the attire tabs from taps to results, and checks tips, owned items, sent messages and
 * power. Each test starts its own game, so nothing given in one reaches another. `gm` orders set
 * up items and progress. Several tests compare the rise of `power()` with the number on the
 * screen, so the preview and the player's real total must agree.
 */
import { TestClient } from '@server/testing/TestClient';
import { restart } from '@test/support/game';
import { openMap } from '@test/support/onMap';
import { type Play, play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { MainCityMapID } from '@/core/const/adventure/map';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { TaskType } from '@/core/const/TaskType';
import { DateUtil } from '@/core/util/DateUtil';
import type { Digits } from '@/engine';
import { msgFashion, msgScene, msgSpirit, msgTitle } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { AttireUtil } from '@/services/attire/AttireUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { RedBallScript } from '../core/redball/RedBallScript';
import { ElementExpressScript } from '../map/element/ElementExpressScript';

const { AttireMainView, AttireSuitInfoView, AttireUpgradeView } = LocationIds.Attire;
const CLOTHES = { t: MaterialType.Fashion, id: 220100001 };
const FAN = { t: MaterialType.Fashion, id: 220200001 };
const ESSENCE = { t: MaterialType.Props, id: 120000031 };
const [FIRST_TITLE_ITEM, TIMED_TITLE_ITEM] = [121000002, 121000029];

/**
 * The power on the screen for what is previewed, as against `power()`, the total of the player.
 */
const shownPower = (game: Play) => Number((game.find('fontPower') as Digits).value);
const attire = () => ServiceCenter.attireService.getAttireInfo();
const titles = () => ServiceCenter.attireService.getTitleInfo();

test('clothes are activated, raised by fragments or else by essence, and taken off; power is what was shown', async () => {
  const game = await play('new');
  // Taken before anything is gained, as the base for the later differences.
  const bare = power();
  await game.open(AttireMainView, { tab: AttireTab.Fashion });
  expect([shownPower(game), game.read('activation')]).toEqual([53820, ['0', '/1', '来源：', '折扣商店']]);
  await game.tap('btnWear');
  await game.tap('btnAction');
  // Both taps are turned down, in this order: the look is not activated, and the material is
  // short.
  expect(game.tips()).toEqual(['皮肤未激活', expect.stringMatching(/不足$/)]);
  await game.tap('closeImage');

  // One fragment pays for the activation, the other for the first upgrade.
  await game.gm('give', CLOTHES.id, 2);
  await game.gm('give', ESSENCE.id, 30);
  await game.doubleTap('btnAction');
  // The double tap must count once: one fragment is left, and the power has risen by exactly the
  // number shown. The button already offers to take off, so activating also puts the look on.
  expect([power() - bare, game.read('btnWear'), game.owned(CLOTHES)]).toEqual([53820, ['卸 下'], 1]);
  // The first round spends the last fragment, the second takes 20 of the 30 essence, and the third
  // can pay with neither and changes nothing.
  for (const left of [
    [0, 30],
    [0, 10],
    [0, 10],
  ]) {
    await game.tap('btnAction');
    await game.tap('确定');
    expect([game.owned(CLOTHES), game.owned(ESSENCE)]).toEqual(left);
  }
  // Two messages for three rounds: the third stops in the client, which opens the window for
  // lacking items.
  expect([
    game.isOpen(LocationIds.Common.PropLackView),
    game.sent(msgFashion.CSFashionArmourUpgarde).length,
  ]).toEqual([true, 2]);
  await game.tap('closeImage');
  await game.tap('btnWear');
  // Taking the look off costs no power; the gain belongs to the level reached.
  expect([attire().armourSkin, game.find('imageWorn'), power() - bare]).toEqual([
    undefined,
    undefined,
    shownPower(game),
  ]);
});

test('a title is earned by its task, listed early, activated and worn; a timed one ends before the eye', async () => {
  const game = await play('new');
  // Progress made before the timed title is used; it must still stand at 8 further down.
  await game.gm('progress', TaskType.HeroCapture, 8);
  await game.gm('give', TIMED_TITLE_ITEM, 1);
  await game.open(AttireMainView);
  const bare = power();
  await game.tap('btnActivate');
  expect([titles().titleShow, power() - bare]).toEqual([200029, shownPower(game)]);
  // Some time passes between activation and reading, so 29 days is as good as 30.
  expect(game.read('labelTime')[0]).toMatch(/^剩余时间：(29|30)天/);
  await game.tap('btnWear');
  expect(titles().titleShow).toBeUndefined();
  // One second beyond the thirty days; the 1100 ms of play then let the one-second timer of the
  // tab run and drop the title.
  game.skipServerTime(30 * DateUtil.TimeDay + 1000);
  await game.pass(1100);
  expect([game.find('btnWear'), game.read('activation')[0]]).toEqual([undefined, '0']);

  expect(titles().taskDict[200004].num).toBe(8);
  await game.gm('progress', TaskType.HeroCapture, 5);
  await game.gm('progress', TaskType.HeroCapture, 10);
  await game.gm('give', FIRST_TITLE_ITEM, 1);
  await game.gm('vip', 3);
  // Exactly one, so the repeated progress must not hand out the item twice.
  expect(game.owned({ t: MaterialType.Props, id: 121000004 })).toBe(1);
  // Only the first five places are compared; the order of the rest is left open.
  expect(
    AttireUtil.getTitleDefines()
      .slice(0, 5)
      .map(row => row.cfgData.id),
  ).toEqual([200029, 200030, 200002, 200004, 200003]);
});

test('a suit shows and explains its pieces, and adds what was shown', async () => {
  const game = await play('rich');
  await game.open(AttireMainView, { tab: AttireTab.Suit });
  // This suit has four pieces, so the fifth slot is hidden, and it is already activated, so the
  // button is gone.
  expect([game.find('slots#3'), game.find('slots#4'), game.find('btnActivate')].map(Boolean)).toEqual([
    true,
    false,
    false,
  ]);
  await game.tap('slots#3');
  expect([game.isOpen(AttireSuitInfoView), game.texts()]).toEqual([
    true,
    expect.arrayContaining(['玉兔', '金券商店']),
  ]);
  await game.tap('btnClose');

  await game.tap('碧海潮生');
  // Taken after the other suit is chosen, so that only its activation lies in the difference.
  const before = power();
  await game.doubleTap('btnActivate');
  expect([power() - before, game.find('btnActivate')]).toEqual([shownPower(game), undefined]);
});

test('an impatient finger activates a look, and is asked for no further step', async () => {
  const game = await play('new');
  await game.gm('give', CLOTHES.id, 2);
  await game.open(AttireMainView, { tab: AttireTab.Fashion });
  // The same button offers the upgrade once the look is active, so the second and third tap must
  // not open that window.
  await game.tapHastily('btnAction', 3);
  expect([game.read('btnAction'), game.isOpen(AttireUpgradeView)]).toEqual([['升级'], false]);
});

test('spare fragments are listed up to fifteen, yield what was shown, and stay ticked after a refusal', async () => {
  const game = await play('new');
  // One of the 21 goes into activating the weapon below, and the 20 left exceed the fifteen that
  // are listed.
  await game.gm('give', FAN.id, 21);
  await game.gm('give', CLOTHES.id, 3);
  await game.open(AttireMainView, { tab: AttireTab.Resolve });
  await game.tap('btnResolve');
  // With nothing listed and nothing ticked, no message may leave the client.
  expect([game.find('FashionResolveItem'), game.sent(msgFashion.CSBagFashionDecompose)]).toEqual([
    undefined,
    [],
  ]);
  await game.tap('tabs/武器');
  await game.tap('btnAction');
  await game.tap('tabs/分解');
  expect([true, false].map(top => AttireUtil.getRecommendFashions(top).length)).toEqual([0, 15]);
  // Unit 1 is tapped twice and so unticked again; units 0 and 2 remain, at 2 essence each, which
  // makes 4.
  for (const unit of [0, 1, 2, 1]) await game.tap(`FashionResolveItem#${unit}`);
  // A refusal brings no refill, so the ticks and the yield of 4 have to survive it.
  game.world.switches.refuse[msgFashion.CSBagFashionDecompose.command] = ResultCode.Maintenance;
  await game.tap('btnResolve');
  expect(game.read('labelYield')).toEqual(['4']);
  game.world.switches.refuse = {};
  await game.doubleTap('btnResolve');
  // 20 less 2 leaves 18, and the second tap of the pair must not spend any more.
  expect([game.owned(FAN), game.owned(ESSENCE), game.read('labelYield'), game.find('imageSelect')]).toEqual([
    18,
    4,
    ['0'],
    undefined,
  ]);
});

test('the dots of the tabs light with the last piece, and go out though the bag stays as it is', async () => {
  const game = await play('new');
  for (const order of ['mount', 'wing']) await game.gm(order, 1);
  await game.gm('spirit', 2);
  await restart(game);
  await game.gm('give', FAN.id, 1);
  await game.open(AttireMainView, { tab: AttireTab.Weapon });
  // The places of these four tabs are compared with `AttireTab` values, so both must share one
  // order.
  const tabs = game.find('AttireMainView/tabs')!.nodes.slice(0, 4);
  const lit = async () => {
    // The dots do not follow at once, so some time has to pass before they are read.
    await game.pass(1500);
    return tabs.flatMap((tab, index) =>
      tab.nodes.some(part => part.visible && part.getComponent(RedBallScript)) ? index : [],
    );
  };
  // The dot moves from the weapon to the suit that it completes, and goes out once the suit is
  // activated, a step that uses up no item.
  expect(await lit()).toEqual([AttireTab.Weapon]);
  await game.tap('btnAction');
  expect(await lit()).toEqual([AttireTab.Suit]);
  await game.tap(tabs[AttireTab.Suit]);
  await game.tap('btnActivate');
  expect(await lit()).toEqual([]);
});

test('what another player puts on and takes off is seen on the map at once', async () => {
  const map = await openMap(MainCityMapID, { crowd: false });
  // A second client in the same world, whose changes the first one must see.
  const other = await TestClient.enter(map.game.world, 'rich');
  await other.ask(msgScene.CSSceneEnter, { sceneId: MainCityMapID });
  const { userContainer: user, spiritContainer } = ServiceCenter.cfgService;
  // One id serves for both clothes and weapon, as both tables have a row for it.
  const look = Number(Object.keys((await other.ask(msgFashion.CSFashionQuery)).armourDict)[1]);
  // Left-out arguments take the thing off, so a call without any undresses the other player.
  const seenAfter = async (fashionId?: number, titleId?: number, spiritId?: number) => {
    await other.ask(msgFashion.CSFashionArmourShow, { fashionId });
    await other.ask(msgFashion.CSFashionWeaponShow, { fashionId });
    await other.ask(msgTitle.CSTitleShow, { titleId });
    await (spiritId
      ? other.ask(msgSpirit.CSSpiritPuton, { spiritId })
      : other.ask(msgSpirit.CSSpiritTakeoff));
    await map.game.pass(500);
    const figure = map.element(other.role.uid);
    const { avatarId, weaponAvatarId, spriteAvatarId } = figure.getElementVo();
    const title = figure.getComponent(ElementExpressScript)!.imageNpcTitle;
    // Gives the picture of a visible title, and false for a hidden one.
    return [avatarId, weaponAvatarId, spriteAvatarId, title.visible && title.skin];
  };

  expect(await seenAfter(look, 200003, 2)).toEqual([
    user.getUserClothesDefine(look)!.cfgData.res,
    user.getUserWeaponDefine(look)!.cfgData.res,
    spiritContainer.getSpiritById(2)!.avatar,
    user.getTitleDefine(200003)!.res,
  ]);
  // Without chosen clothes the figure falls back to those two ids lower, while weapon and spirit
  // become 0.
  expect(await seenAfter()).toEqual([user.getUserClothesDefine(look - 2)!.cfgData.res, 0, 0, false]);
});

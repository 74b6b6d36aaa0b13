/*
 * Plays the character window and its popups through taps and compares what is shown with what was
 * sent and what the services hold. Each test starts its own game from a named account and brings
 * it to the needed level or stock by commands. Several tests tap twice, or tap again before an
 * answer has come, to hold the windows to one request per intended action and to the right seat or
 * hero.
 */
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { loader, stage, type Template } from '@/engine';
import { msgHero, msgPlayer, msgSeat } from '@/generated/messages';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Common, General } = LocationIds;
const currentSeat = () => ServiceCenter.battleListService.currentListIndex;
const player = () => ServiceCenter.playerService.userInfo;

test('a head selects its seat only when somebody sits there, and says why not', async () => {
  const game = await play('lv30');
  await game.gm('vip', 3);
  await game.open(General.GeneralView);
  for (const seat of [1, 2, 3]) await game.tap(`headList/heads#${seat}`);
  // At VIP 3 seat 2 is open and merely lacks a partner, while seat 3 asks for VIP 5, so the two
  // refusals differ. Seat 1 stays selected through both.
  expect([currentSeat(), game.tips()]).toEqual([1, ['有伙伴可以上阵，请前往伙伴界面', 'VIP5开启']]);
  expect(game.triggers.filter(name => name.includes('change_icon'))).toEqual(['trigger_hero_change_icon 1']);
  await game.gm('level', 31);
  // Only the player's level was raised, so the partner's head must still read 30.
  expect([game.read('headList/heads#0'), game.read('headList/heads#1')]).toEqual([['31级'], ['30级']]);
});

test('a head list that closes gives the seat back to the one below, and the last to seat 0', async () => {
  const game = await play('rich');
  await game.open(General.GeneralView);
  await game.tap('headList/heads#2');
  // A second list on the stage starts at seat 0 and takes over the current seat until it is
  // destroyed.
  const above = stage.addChild((await loader.load<Template>('prefab/general/HeroHeadList.prefab'))!.create());
  expect(currentSeat()).toBe(0);
  above.destroy();
  expect(currentSeat()).toBe(2);
  await game.tap('btnClose');
  expect(currentSeat()).toBe(0);
});

test('where the partner of the shown seat is taken off, the window turns to the player', async () => {
  const game = await play('rich');
  await game.open(General.GeneralView);
  await game.tap('headList/heads#1');
  await ServiceCenter.battleListService.seatHeroPutOn({ 0: 0 });
  await game.settle();
  // The head list falls back to seat 0, where the upgrade button is hidden because it serves
  // partners only.
  expect([currentSeat(), game.find('btnUpgrade')]).toEqual([0, undefined]);
  await game.tap('btnProperties');
  expect([game.isOpen(Common.CommonPropertyShowView), game.errors]).toEqual([true, []]);
});

test('a partner rises by its preview, leads to more experience when short, and ends at the cap', async () => {
  const game = await play('lv30');
  await game.gm('level', 40);
  const uid = ServiceCenter.battleListService.getHeroUid(1)!;
  // Computes the power at a given level without raising the partner, so that the gain can be
  // checked against it.
  const powerAt = (level: number) =>
    GeneralUtil.calculateHeroPowerByMidAndLevel(
      ServiceCenter.heroService.getUserHeroByUid(uid)!.materialId,
      level,
    );
  const before = player().power;
  await game.open(General.GeneralPartnerUpgrade, { uid });
  const promised = game.read('labelNext#0');
  // Two quick taps may raise the partner by one level only, from 30 to 31, as the difference in
  // power below shows.
  await game.doubleTap('升一级');
  await game.pass(500);
  expect([game.read('labelNow#0'), player().power - before]).toEqual([promised, powerAt(31) - powerAt(30)]);

  await game.tapHastily('自动升级');
  expect(game.isOpen(Common.PropLackView)).toBe(false);
  await game.tap('自动升级');
  expect([game.sent(msgHero.CSHeroUpgrade).length, game.isOpen(Common.PropLackView)]).toEqual([2, true]);
  await game.tap('btnClose');
  await game.gm('give', ResourceId.HeroExp, 1_000_000);
  await game.tap('自动升级');
  await game.pass(500);
  // The partner stops at 40 because the player stands there, and the notice takes the place of the
  // button. One more player level brings the button back.
  expect([game.read('labelHeroLevel'), game.find('自动升级'), game.read('boxTop'), game.errors]).toEqual([
    ['40级'],
    undefined,
    ['伙伴等级不能超过主角'],
    [],
  ]);
  await game.gm('level', 41);
  expect(game.read('boxButtons')).toContain('自动升级');
});

test.each([
  [General.GeneralView, '一键装备', msgSeat.CSSeatPutOnEquip],
  [LocationIds.Forge.ForgeMainView, 'btnStep', msgSeat.CSSeatEquipStre],
])('on a slow line a second seat gets what the first does, in window %i by %s', async (id, button, type) => {
  const game = await play('rich');
  await game.open(id);
  // Both seats are tapped before the first answer comes. A lock shared by all seats would swallow
  // the request for seat 1.
  await game.beforeAnswers(async () => {
    for (const seat of [0, 1]) {
      await game.tap(`heads#${seat}`);
      await game.tap(button);
    }
  });
  expect(game.sent(type)).toEqual([{ seatId: 0 }, { seatId: 1 }]);
});

test('the late rise of a partner is celebrated under no other', async () => {
  const game = await play('rich');
  await game.gm('level', 125);
  const [first, second] = [1, 2].map(seat => ServiceCenter.battleListService.getHeroUid(seat)!);
  const { level } = ServiceCenter.heroService.getUserHeroByUid(first)!;
  await game.open(General.GeneralPartnerUpgrade, { uid: first });
  // The request for the first partner is answered only after the window has been opened anew for
  // the second.
  await game.beforeAnswers(async () => {
    await game.tap('btnOne');
    await game.tap('btnClose');
    await game.open(General.GeneralPartnerUpgrade, { uid: second });
  });
  const risen = ServiceCenter.heroService.getUserHeroByUid(first)!.level - level;
  const isCelebrated = () => game.find('topInfo/boxEffect') !== undefined;
  // The first partner did rise, so the missing effect is not due to a failed request.
  expect([risen, isCelebrated()]).toEqual([1, false]);
  await game.tap('btnOne');
  // The second partner's own rise shows the effect, which proves that the search above looks for
  // the right node.
  expect(isCelebrated()).toBe(true);
});

test('surplus experience is refined in whole portions, and a rebirth lifts the cap', async () => {
  const game = await play('rich');
  const pills = { t: MaterialType.Props, id: ResourceId.ExpRefine };
  await game.open(General.GeneralZhuangsheng);
  await game.tap('btnRebirth');
  await game.tap('btnRefine');
  await game.tap('最大');
  await game.tap('确定');
  // Even at the maximum the cost reads 500,000, the price of a single portion, and confirming it
  // is refused.
  expect([game.tips(), game.read('labelCost')]).toEqual([['等级不足', '炼制所需经验不足!'], ['50万']]);

  await game.gm('level', 124);
  // Brings the surplus to exactly 1,499,999, whatever it was: two portions of 500,000 and one
  // point short of a third. It is read after the level command, since the level may change it.
  await game.gm('give', ResourceId.Exp, 1_499_999 - ServiceCenter.playerService.surplusExp);
  for (const _ of [1, 2, 3]) await game.tap('btnMore');
  const before = game.owned(pills);
  await game.doubleTap('确定');
  // Three taps for more still end at 2, and the double tap on confirm sends one request.
  expect([game.sent(msgPlayer.CSPlayerExpRefine), game.owned(pills) - before]).toEqual([[{ num: 2 }], 2]);
  await game.pass(4000, 100);
  await game.tap('取消');

  await game.doubleTap('btnRebirth');
  expect([player().level, game.isOpen(General.GeneralZhuangsheng)]).toEqual([125, false]);
  expect(game.sent(msgPlayer.CSPlayerReincarnated)).toHaveLength(1);
});

test('talents are reset, learned one by one in their order, and spent automatically', async () => {
  const game = await play('rich');
  const openTalent = (talentId: number) => game.open(General.GeneralTalentInfo, { talentId });
  await game.open(General.GeneralView);
  await game.tap('天赋');
  await game.tap('天赋重置');
  await game.tap('确定');
  // The reset has to leave no point spent, or the counts below would start from somewhere else.
  expect(game.read('labelTotal')).toEqual(['0/116']);

  await openTalent(4);
  await game.tap('btnUpgrade');
  await game.tap('GeneralTalentInfo/btnClose');
  await game.tap('破空斩');
  for (const _ of [1, 2, 3, 4]) await game.tap('btnUpgrade');
  // Talent 4 is refused for want of the one before it. Of the four taps on the other talent three
  // succeed, and the fourth meets the level limit.
  expect([game.tips(), game.read('labelProgress')]).toEqual([
    ['前置天赋尚未学习', '角色等级需达到125级'],
    ['3/6'],
  ]);
  await game.tap('GeneralTalentInfo/btnClose');

  await game.tap('自动加点');
  // The automatic way names no talent in its message.
  expect(game.sent(msgHero.CSHeroTalen).at(-1)).toEqual({});
  await openTalent(4);
  // A full talent has nothing left to raise, so its button is gone.
  expect([game.read('labelProgress'), game.find('btnUpgrade'), game.errors]).toEqual([
    ['5/5'],
    undefined,
    [],
  ]);
});

/*
 * Plays the god weapon windows as a player would and checks the requests sent, the fodder left and
 * the texts shown. Each test starts from a new account whose clock has been moved on, then gives
 * itself materials by command.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { Digits } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgShenbing } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const [LOW, MIDDLE, HIGH, FIRST_BOOK] = [120401001, 120401002, 120401003, 120401101];
const LOW_OF_SECOND = 120402001;

/**
 * The counts come in the order low, middle, high, which the expected triples below follow.
 */
const held = (game: Play) => [LOW, MIDDLE, HIGH].map(id => game.owned({ t: MaterialType.Props, id }));

async function open(): Promise<Play> {
  const game = await play('new');
  await game.gm('time', '+2d');
  ServiceCenter.playerService.userInfo.serverOpenTime = 0;
  await game.open(LocationIds.General.GodWeaponView);
  return game;
}

/**
 * The second that passes lets the bar finish its run before the labels are read.
 */
async function feed(game: Play): Promise<void> {
  await game.doubleTap('btnUpgrade');
  await game.pass(1000);
}

test('a weapon is unsealed and raised, the picked fodder first and without loss; power is what was shown', async () => {
  const game = await open();
  const bare = power();
  await game.tap('解封神兵');
  expect([game.sent(msgShenbing.CSShenbingUpgrade), game.tips()]).toEqual([[], ['下品戟魂不足']]);
  await game.tap('closeImage');

  await game.gm('give', LOW, 3);
  await feed(game);
  // Three low ones make 60, so each is worth 20, and the weapon stays sealed short of 200.
  expect([game.read('labelExp'), game.read('tabLevels#0')]).toEqual([['60/200'], ['未解封']]);
  await game.gm('give', LOW, 2);
  await game.gm('give', HIGH, 2);
  // Two hasty taps must only pick the fodder. The single tap at the end, on fodder that is already
  // picked, does open its information.
  await game.tapHastily('fodder#2', 2);
  expect(game.isOpen(LocationIds.Material.MaterialSimpleInfoView)).toBe(false);
  await feed(game);
  // One of the two high ones is used, while both low ones stay: what was picked goes first.
  expect([held(game), game.read('tabLevels#0'), game.read('labelExp')]).toEqual([
    [2, 0, 1],
    ['4级'],
    ['140/280'],
  ]);
  expect([power() - bare, game.read('btnUpgrade')]).toEqual([
    Number((game.find('fontPower') as Digits).value),
    ['升级神兵'],
  ]);
  await game.tap('fodder#2');
  expect(game.isOpen(LocationIds.Material.MaterialSimpleInfoView)).toBe(true);
});

test('an impatient finger feeds what was picked, and nothing dearer once that has run out', async () => {
  const game = await open();
  await game.gm('give', LOW, 10);
  await game.gm('give', MIDDLE, 5);
  await game.tapHastily('btnUpgrade');
  // Ten low ones at 20 make exactly the 200 that unsealing takes, and the middle ones are left
  // alone.
  expect(held(game)).toEqual([0, 5, 0]);
});

test('on a slow line a second weapon is fed, too', async () => {
  const game = await open();
  for (const fodder of [LOW, LOW_OF_SECOND]) await game.gm('give', fodder, 1);
  // All three taps fall before the first answer, so the second weapon's request must not depend on
  // it.
  await game.beforeAnswers(async () => {
    for (const target of ['btnUpgrade', 'tabLevels#1', 'btnUpgrade']) await game.tap(target);
  });
  expect(game.sent(msgShenbing.CSShenbingUpgrade)).toMatchObject([{ shenbingId: 1 }, { shenbingId: 2 }]);
});

test('a skill waits for its level and its book; the top level takes no more than it needs', async () => {
  const game = await open();
  await game.gm('give', FIRST_BOOK, 1);
  await game.gm('give', MIDDLE, 99);
  await game.tap('places#0');
  await game.tap('解锁');
  // The book is in hand but the weapon is below level 10, so the tap sends nothing.
  expect([game.read('labelNeed'), game.sent(msgShenbing.CSShenbingSkillUpgrade)]).toEqual([['10级'], []]);
  LocationUtil.shared.removeLocationView(LocationIds.General.GodWeaponSkillView);

  await game.gm('godweapon', 1, 329);
  await feed(game);
  // Only 34 of the 99 middle ones are used. The other 65 stay, and the button is gone at the top
  // level.
  expect([held(game), game.read('labelExp'), game.find('btnUpgrade')]).toEqual([
    [0, 65, 0],
    ['100/100'],
    undefined,
  ]);
  expect(ServiceCenter.godWeaponService.checkUpgradeBtnRed(1)).toBe(false);
  await game.tap('places#0');
  await game.tap('解锁');
  expect([game.read('places#0'), game.read('labelCondition')]).toEqual([
    ['1级', '海纳百川'],
    ['【升级条件】'],
  ]);
});

test('the bar that runs full for one weapon stops for another', async () => {
  const game = await open();
  await game.gm('give', LOW, 99);
  await game.tap('btnUpgrade');
  // A tenth of a second leaves the bar in mid-run, so the change of tab has to stop it.
  await game.pass(100);
  await game.tap('tabLevels#1');
  expect([game.read('labelExp'), game.find('bar')!.width]).toEqual([['0/500'], 0]);
});

/** The loop that the game lives on, played by taps and with nothing but what a new role earns. */

import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { JumpUtil } from '@/game/view/JumpUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Play, play, power } from './support/play';
import { until } from './support/waiting';

const { Battle, Call, Common, Copy, MainCity } = LocationIds;
const BAR = { city: 0, role: 1, forge: 2, partner: 3, story: 6 };
const FAIRY = 104;
const FRAME_MS = 100;
const WALK_MS = 900;

const story = () => ServiceCenter.mainCopyService.mainCopyInfo;

async function press(game: Play, button: keyof typeof BAR): Promise<void> {
  await game.tap(mainScreen()!.controlBar!.getGuideNode(BAR[button])!);
  await game.pass(500, FRAME_MS);
}

/** Clears the way to the stage's boss and fights it; tells whether it fell. */
async function challengeBoss(game: Play): Promise<boolean> {
  const isOnMap = () => game.isOpen(Copy.MainCopyMapUI) && !game.isOpen(Battle.CoreBattleUI);
  await until(game, () => isOnMap() && story().canFightBoss);
  await game.tap('imageBoss');
  await until(game, () => [Common.CommonBattleResultView, Common.CommonBattleFailView].some(game.isOpen));
  const isWon = game.isOpen(Common.CommonBattleResultView);
  await until(game, isOnMap);
  return isWon;
}

test('a player whom a boss has beaten summons, seats, wears and strengthens, and beats it', {
  timeout: 300_000,
}, async () => {
  const game = await play('new', { inStory: true });
  const { battleListService, heroService } = ServiceCenter;
  while (await challengeBoss(game));
  const passed = story().passIds.length;

  await press(game, 'city');
  expect(game.isOpen(MainCity.MainCityMapView)).toBe(true);
  JumpUtil.runAction([{ npc: FAIRY }]);
  await until(game, () => game.isOpen(Call.CallMainView));
  await game.tap('seniorPanel/btnOne');
  await until(game, () => game.find('CallSuccessView/btnOk'));
  await game.tap('CallSuccessView/btnOk');
  await game.tap('btnClose');
  const partner = heroService.getUserHeroByUid(heroService.getNotMainHeroList()[0])!;

  await press(game, 'partner');
  await game.tap('btnLineup');
  await game.pass(300);
  const alone = power();
  await game.tap('PartnerPackItem#0');
  await game.tap('btnClose');
  expect(power() - alone).toBe(GeneralUtil.calculateHeroPowerByMidAndLevel(partner.materialId, 1));

  await press(game, 'role');
  // Some of his drops he has put on by himself.
  const ofGear = () =>
    battleListService.getOnlineEquips().reduce((sum, uid) => sum + GeneralUtil.getMaterialEquipPower(uid), 0);
  const bare = power() - ofGear();
  await game.tap('btnOneKey');
  await game.tap('btnClose');
  const dressed = power();
  expect([ofGear() > 0, dressed - ofGear()]).toEqual([true, bare]);

  await press(game, 'forge');
  for (const _step of [1, 2, 3, 4, 5]) {
    await game.tap('btnStep');
    await game.pass(WALK_MS, 50);
  }
  await game.tap('btnClose');
  expect(power()).toBeGreaterThan(dressed);

  await press(game, 'story');
  expect([await challengeBoss(game), story().passIds.length, game.errors]).toEqual([true, passed + 1, []]);
});

/*
 * Plays the sect's guard event from the hall to its end: the hunt for score, duels with other
 * players, revival and the closing of the event. `onGuard` starts the event by a gm command and
 * brings the player onto the map, and `enterField` sends rivals there who have no screen. As
 * fights take their time, the tests wait with `until` for a state instead of a fixed span, and
 * leap over long stretches with `skipServerTime`.
 */
import { scenes } from '@server/scene/Scenes';
import { TestClient } from '@server/testing/TestClient';
import { type Play, play } from '@test/support/play';
import { until } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { BossRefusal } from '@/core/const/contest/boss';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { GUARD, SectRefusal, SectTab } from '@/core/const/sect/sect';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { msgScene, msgSect, msgSectguard } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Battle, Boss, Common, MainCity, Sect } = LocationIds;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const DEVOTION = { t: MaterialType.Resource, id: ResourceId.SectDevote };
/**
 * Four minutes for a test, since whole fights are played out.
 */
const LONG = { timeout: 240_000 };
const FRAME_MS = 200;

const own = () => ServiceCenter.sectGuardService.getSectGuardInfo();

/**
 * The first entry is refused on purpose: the button has to work again after it, or no test here
 * would reach the map.
 */
async function onGuard(): Promise<Play> {
  const game = await play('lv30', { mainScreen: true });
  game.sendCrowdsAway();
  await game.gm('activity', GUARD.activity, 1);
  await game.open(Sect.SectMainView, { tab: SectTab.Guard });
  game.world.switches.refuse[msgSectguard.CSSectguardEnter.command] = ResultCode.Maintenance;
  await game.tap('加入战斗');
  game.world.resetSwitches();
  // Drops what the refused entry may have logged, so that the later checks for no errors speak of
  // the test's own steps.
  game.errors.length = 0;
  await game.tap('加入战斗');
  await until(game, () => game.isOpen(Sect.SectGuardMapUIView));
  await game.pass(1000, FRAME_MS);
  return game;
}

async function enterField(game: Play, account: string): Promise<TestClient> {
  const client = await TestClient.enter(game.world, account);
  await client.ask(msgScene.CSSceneEnter, { sceneId: GUARD.map });
  return client;
}

test(
  'the hunt takes the finest monsters until a box opens, and the way back leads to the hall',
  LONG,
  async () => {
    const game = await onGuard();
    const devotion = game.owned(DEVOTION);
    // Looks into the server's scene for posts of `aiMove` that can't be reached from the spawn;
    // one of them could leave the hunt stuck, so the list must be empty.
    const unreachable = game.world.turn(turn => {
      const scene = scenes(turn).all.find(({ map }) => map.cfgData.id === GUARD.map)!;
      return scene.map.cfgData.aiMove!.filter(post => !scene.canReach(scene.spawn, post));
    });
    expect(unreachable).toEqual([]);
    await game.tap('SectGuardMapUIView/box');
    expect([game.tips().at(-1), game.isOpen(Sect.SectGuardRewardView)]).toEqual(['积分不足', true]);
    await game.tap('btnClose');

    await game.tap('自动挑战');
    await until(game, () => own().score > 0);
    // Checked as soon as there is a score at all: the first prey must bring 50 or more, which
    // shows that the hunt does not begin with the lesser monsters.
    expect(own().score).toBeGreaterThanOrEqual(50);
    await until(game, () => own().score >= 200);
    // Waits for one more fight to begin and to end, so that the hunt is switched off between two
    // fights and not within one.
    await until(game, () => game.isOpen(Battle.BattleMain));
    await until(game, () => !game.isOpen(Battle.CoreBattleUI));
    await game.tap('自动挑战');
    await game.doubleTap('SectGuardMapUIView/box');
    expect([game.sent(msgSectguard.CSSectguardCliam), game.isOpen(Common.RewardPanel)]).toEqual([
      [{ boxId: 1 }],
      true,
    ]);
    // With the box at 200 claimed, the label turns to the next goal, 400. The devotion earned must
    // match what the event has counted.
    expect([game.read('SectGuardMapUIView/labelNeed'), game.owned(DEVOTION) - devotion]).toEqual([
      [`${own().score}/400`],
      own().devote,
    ]);

    LocationUtil.shared.removeLocationView(Common.RewardPanel);
    await game.tap('backImage');
    await until(game, () => game.isOpen(Sect.SectMainView));
    expect([game.isOpen(MainCity.MainCityMapView), game.errors]).toEqual([true, []]);
  },
);

test(
  'who is slain by another sect is offered revival again after a refusal, and pays once',
  LONG,
  async () => {
    const game = await onGuard();
    const { uid: tarUid } = ServiceCenter.playerService.userInfo;
    const [rival, brother] = [await enterField(game, 'rich'), await enterField(game, 'new')];
    const attack = (client: TestClient, uid = tarUid) =>
      client.codeOf(msgSectguard.CSSectguardPK, { tarUid: uid });
    // A player without a sect can't attack; once he has joined the rival's sect, the rival can't
    // attack him.
    expect(await attack(brother)).toBe(SectRefusal.NoSect);
    await brother.ask(msgSect.CSSectApply, { sectUid: (await rival.ask(msgSect.CSSectQuery)).sect!.sectUid });
    // The entries run one after the other, and the order counts: the second attack slays the
    // player, so the third finds him down.
    expect([await attack(rival, brother.role.uid), await attack(rival), await attack(rival)]).toEqual([
      SectRefusal.SameSect,
      0,
      BossRefusal.RivalIsDown,
    ]);

    const ingots = game.owned(INGOTS);
    await until(game, () => game.isOpen(Boss.BossReviveView));
    game.world.switches.refuse[msgSectguard.CSSectguardRelive.command] = ResultCode.AtTheLimit;
    await game.tap('imageReviveBtn');
    // The refused revival must bring the offer back; the double tap that follows costs 10 ingots,
    // not 20.
    await until(game, () => game.isOpen(Boss.BossReviveView));
    game.world.resetSwitches();
    await game.doubleTap('imageReviveBtn');
    await game.pass(1000, FRAME_MS);
    expect([game.isOpen(Boss.BossReviveView), game.find('maskBox'), ingots - game.owned(INGOTS)]).toEqual([
      false,
      undefined,
      10,
    ]);
  },
);

test('who loses a duel that he began lies down after it, and rises by himself', LONG, async () => {
  const game = await onGuard();
  const { role } = await enterField(game, 'rich');
  const map = () => mainScreen()!.mapScene!;
  const rival = () =>
    map()
      .getAllPlayers()
      .find(player => player.getElementVo().uid === role.uid);
  await until(game, rival);
  map().simulateClickElement(rival()!);
  await until(game, () => game.isOpen(Battle.BattleMain));
  // The duel is shown first; the offer of revival has to wait until the battle is over.
  expect([game.sent(msgSectguard.CSSectguardPK), game.isOpen(Boss.BossReviveView)]).toEqual([
    [{ tarUid: role.uid }],
    false,
  ]);
  await until(game, () => game.isOpen(Boss.BossReviveView));
  expect([game.isOpen(Battle.CoreBattleUI), !!game.find('maskBox')]).toEqual([false, true]);
  // Leaps over just what is left: with 20,000 ms to go until `reliveTime`, the clock moves on by
  // 20,000 ms.
  game.skipServerTime(own().reliveTime - ServerTimeUtil.now());
  await until(game, () => !game.isOpen(Boss.BossReviveView));
  expect([game.find('maskBox'), game.errors]).toEqual([undefined, []]);
});

test('the last three minutes are announced, and the end takes the player home', LONG, async () => {
  const game = await onGuard();
  const passMinutes = async (minutes: number) => {
    game.skipServerTime(minutes * 60_000);
    await game.pass(2000, FRAME_MS);
  };
  // After 56 minutes there is no announcement, after 57 there is, and three more minutes complete
  // the hour.
  await passMinutes(56);
  expect(game.find('活动即将结束')).toBeUndefined();
  await passMinutes(1);
  expect(game.find('活动即将结束')).toBeDefined();
  game.skipServerTime(3 * 60_000);
  await until(game, () => game.tips().includes('活动已结束'));
  expect(game.isOpen(MainCity.MainCityMapView)).toBe(true);
});

test('an event that ends in mid-fight lets the fight finish, and then stays shut', LONG, async () => {
  const game = await onGuard();
  await game.tap('自动挑战');
  await until(game, () => game.isOpen(Battle.BattleMain));
  await game.gm('activity', GUARD.activity, 0);
  // The event is over, but the fight under way must stay on screen; the player is taken home after
  // it.
  expect(game.isOpen(Battle.BattleMain)).toBe(true);
  await until(game, () => game.tips().includes('活动已结束'));
  expect([MainCity.MainCityMapView, Sect.SectGuardMapUIView, Battle.CoreBattleUI].map(game.isOpen)).toEqual([
    true,
    false,
    false,
  ]);

  await game.pass(1000, FRAME_MS);
  await game.open(Sect.SectMainView, { tab: SectTab.Guard });
  await game.tap('加入战斗');
  expect([game.tips().at(-1), game.errors]).toEqual(['活动未开启', []]);
});

/*
 * Plays the towers through the real window against a test server: climbs and how they end, sweeps
 * and their price, and the rank list. Most tests begin with atFloor, which sets the progress of
 * all three towers and opens the window at one tab; backAt then checks that a climb has returned
 * there. The refusal switches and spies stand in for cases that play alone would not bring about.
 */
import { DAY } from '@server/kit/calendar';
import { type Play, play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { describe, expect, test, vi } from 'vitest';
import { TOWER_WINDOW, TowerFunction, TowerTab } from '@/core/const/adventure/tower';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { RankType } from '@/core/const/social/social';
import { pointer } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgImmortal, msgRank, msgStartower, msgSumerutower } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { climb } from './climb';
import { damageText } from './sub/TongTianTowerRankItemScript';

const { Battle, Common, MainCity, Package, Tower } = LocationIds;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const CRYSTALS = { t: MaterialType.Props, id: 120000040 };
/**
 * Two minutes for a test, since these play through whole battles.
 */
const LONG = { timeout: 120_000 };

/**
 * The cleared text holds three numbers, the floors cleared in the tongtian, star and sumeru towers
 * in that order: '0 0 9' puts the sumeru tower at floor 10.
 */
async function atFloor(
  tab: TowerTab,
  cleared: string,
  { account = 'rich' as 'rich' | 'new', inStory = false } = {},
) {
  const game = await play(account, { mainScreen: true, inStory });
  // The star tower opens on the server's second day.
  await game.gm('time', '+1d');
  game.skipServerTime(DAY);
  await game.gm('towers', cleared);
  // A new height may bring the offer of a pack.
  LocationUtil.shared.removeLocationView(LocationIds.Core.AlertView);
  // The command has just changed the progress, so each service asks for it again before the window
  // reads it.
  ServiceCenter.tongTianTowerService.query();
  ServiceCenter.starTowerService.starTowerQuery();
  ServiceCenter.sumeruTowerService.querrySumerutower();
  await game.settle();
  await game.open(TOWER_WINDOW, { tab });
  await game.pass(100);
  return game;
}

/** Waits for the window over the city, and tells its tab. */
async function backAt(game: Play): Promise<TowerTab> {
  await opening(game, TOWER_WINDOW);
  await game.pass(100);
  // A climb is over only when the city lies under the window and no battle is open any more.
  expect([game.isOpen(MainCity.MainCityMapView), game.isOpen(Battle.CoreBattleUI)]).toEqual([true, false]);
  return game.find('tabs')!.getComponent(TabsScript)!.index;
}

describe('a climb', LONG, () => {
  test.for([
    ['tongtian, from the city', TowerTab.TongTian, 'btnStart', false, '第3层'],
    ['star, from the story', TowerTab.Star, 'btnStart', true, '通关第3层奖励'],
    ['sumeru, from the city', TowerTab.Sumeru, 'btnAct', false, '第3层'],
  ] as const)(
    '%s, goes on by itself until the player turns back',
    async ([, tab, button, inStory, words]) => {
      const game = await atFloor(tab, '0 0 0', { inStory });
      // The second tap must not start a second climb.
      await game.doubleTap(button);
      // From nothing cleared, word of floor 2 shows that the climb went on after floor 1 without a
      // tap. Turning back now leaves floor 3 as the next, which the words below expect.
      await until(game, () => game.texts().includes('恭喜通关第2层'));
      await game.pass(500);
      await game.tap('btnBack');
      expect(await backAt(game)).toBe(tab);
      expect(game.texts()).toContain(words);
      expect(game.errors).toEqual([]);
    },
  );

  test('ends in the city at the top, where the tower then offers only sweeps', async () => {
    const game = await atFloor(TowerTab.Sumeru, '0 0 9');
    // Replaces the power that the table gives for floor 10, the one to be fought after 9 cleared.
    vi.spyOn(
      game.world.tables.copyContainer.getSumeruTowerDefine(10)!.cfgData,
      'power',
      'get',
    ).mockReturnValue(1000);
    await game.tap('btnAct');
    await opening(game, Common.CommonBattleResultView);
    await opening(game, MainCity.MainCityMapView);
    // Time for a window that should stay closed to show itself: at its top the sumeru tower does
    // not lead back, unlike the star tower.
    await game.pass(1000);
    expect(game.isOpen(TOWER_WINDOW)).toBe(false);

    await game.open(TOWER_WINDOW, { tab: TowerTab.Sumeru });
    const crystals = game.owned(CRYSTALS);
    // Three rounds of double taps may send only two sweeps, which together bring 86 crystals; the
    // third round meets the daily limit.
    for (let sweeps = 0; sweeps < 3; sweeps++) {
      await game.doubleTap('btnAct');
      await until(game, () => !game.isOpen(Common.RewardPanel));
    }
    expect([game.sent(msgSumerutower.CSSumerutowerSaodang).length, game.owned(CRYSTALS) - crystals]).toEqual([
      2, 86,
    ]);
    expect(game.read('labelSweepTip')).toEqual(['今日已达上限']);
  });

  test('that the countdown and the button ask for at once is shown once', async () => {
    const game = await atFloor(TowerTab.Star, '0 0 0');
    const battles = vi.spyOn(CommonViewUtil, 'showBattleMapUIView');
    // Not awaited, so that the button is tapped while this climb is still under way.
    void climb(TowerTab.Star);
    await game.tap('btnStart');
    // One request and one battle, though two callers asked.
    expect([battles.mock.calls.length, game.sent(msgStartower.CSStartowerBattle).length]).toEqual([1, 1]);
  });

  test('that is lost leaves the floor as it was, and leads back once the player has closed his bag', async () => {
    const game = await atFloor(TowerTab.TongTian, '300 0 0', { account: 'new' });
    await game.tap('btnStart');
    await opening(game, Battle.BattleMain);
    // The open bag holds back the return to the tower window, which comes only after the bag is
    // removed.
    await game.open(Package.PackageMainView);
    await opening(game, MainCity.MainCityMapView);
    await game.pass(1000, 100);
    expect(game.isOpen(TOWER_WINDOW)).toBe(false);
    LocationUtil.shared.removeLocationView(Package.PackageMainView);
    // With 300 floors cleared the tower stands at 301, and the lost fight must not move it.
    expect([await backAt(game), ServiceCenter.tongTianTowerService.getId]).toEqual([TowerTab.TongTian, 301]);
  });

  test('whose next floor is refused comes back to the window', async () => {
    const game = await atFloor(TowerTab.TongTian, '0 0 0');
    await game.tap('btnStart');
    // Switched on after the tap, so that floor 1 is still fought and only the request for floor 2
    // is refused.
    game.world.switches.refuse[msgImmortal.CSImmortalBattle.command] = ResultCode.Maintenance;
    expect([await backAt(game), ServiceCenter.tongTianTowerService.getId]).toEqual([TowerTab.TongTian, 2]);
  });
});

describe('the tongtian sweep', LONG, () => {
  test('opens above the tenth floor', async () => {
    // Nine floors are one short of the ten needed, so the tap brings a tip and sends nothing.
    const game = await atFloor(TowerTab.TongTian, '9 0 0');
    await game.tap('btnSweep');
    expect([game.tips().at(-1), game.sent(msgImmortal.CSImmortalSaodang)]).toEqual(['通关10层后开启', []]);
  });

  test('is free once, then costs a hundred ingots once', async () => {
    const game = await atFloor(TowerTab.TongTian, '10 0 0');
    const ingots = game.owned(INGOTS);
    // The cost box counts while it is on screen; otherwise the tip tells that the sweep is free or
    // the limit reached.
    const shown = () => game.read(game.find('boxCost') ? 'boxCost' : 'labelSweepTip')[0];
    const terms = [];
    for (let sweeps = 0; sweeps < 3; sweeps++) {
      // Read before the tap, so each entry is what the coming sweep would cost.
      terms.push(shown());
      await game.doubleTap('btnSweep');
      // The rewards would otherwise still be open at the next tap.
      LocationUtil.shared.removeLocationView(Common.RewardPanel);
    }
    expect([terms, ingots - game.owned(INGOTS)]).toEqual([['本次免费', '100', '今日已达上限'], 100]);
  });
});

test('an impatient finger sweeps for free, and pays for no other once the rewards are closed', async () => {
  const game = await atFloor(TowerTab.TongTian, '10 0 0');
  await game.tapHastily('btnSweep', 20);
  expect(game.sent(msgImmortal.CSImmortalSaodang)).toHaveLength(1);
});

test('who taps the rewards of the free sweep away has time to see what the next one costs', async () => {
  const game = await atFloor(TowerTab.TongTian, '10 0 0');
  await game.tap('btnSweep');
  // Later presses fall on the spot of the sweep button, whatever lies over it by then.
  const { x, y } = pointer.position;
  const sweeps = [];
  // The first press, after two seconds, closes the rewards, and the one 600 ms later must not pay
  // yet; only the third sends the second sweep.
  for (const pause of [2000, 600, 600]) {
    await game.pass(pause, 50);
    pointer.press(x, y);
    pointer.release(x, y);
    await game.settle();
    sweeps.push(game.sent(msgImmortal.CSImmortalSaodang).length);
  }
  expect(sweeps).toEqual([1, 1, 2]);
});

// Each row holds the floors cleared, the first floor shown and the floor of the reward. After 7
// cleared the window still shows 5 to 8, with the reward of 8; at 600, the top, it stays at 597 to
// 600.
test.for([
  [0, 1, 1],
  [4, 5, 5],
  [7, 5, 8],
  [600, 597, 600],
])(
  'with %i floors cleared the star tower shows four from %i and the reward of %i',
  async ([cleared, first, next]) => {
    const game = await atFloor(TowerTab.Star, `0 ${cleared} 0`);
    expect([game.read('slots#0'), game.read('labelRewardTitle')]).toEqual([
      [`第${first}层`],
      [`通关第${next}层奖励`],
    ]);
  },
);

test('a closed tab is not opened by its argument', async () => {
  const game = await play('rich');
  // Only the star tower counts as closed, so the window has to settle on tab 0.
  vi.spyOn(LocationUtil.shared, 'isFunOpened').mockImplementation(id => id !== TowerFunction.Star);
  await game.open(TOWER_WINDOW, { tab: TowerTab.Star });
  expect(game.triggers).toContain('trigger_tower_tab_change 0');
});

test('the rank window shows the own place, and does not open when refused', async () => {
  const game = await play('rich');
  expect(await game.open(Tower.TongTianTowerRankView, { rankId: RankType.Immortal })).toBeDefined();
  expect(game.read('labelScore')).toEqual(['第180层']);
  await game.tap('btnClose');
  // Refused from here on, so the same window is seen both to open and to stay shut.
  game.world.switches.refuse[msgRank.CSRankLeaderboard.command] = ResultCode.Maintenance;
  expect(await game.open(Tower.TongTianTowerRankView, { rankId: RankType.Startower })).toBeUndefined();
  expect([99_999, 123_456, 123_456_789, 110_000_000].map(damageText)).toEqual([
    '99999',
    '12万',
    '1.23亿',
    '1.1亿',
  ]);
});

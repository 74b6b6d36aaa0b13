/*
 * Plays whole encounters on a pet island and checks what the player sees, owns and has sent.
 * sailTo gives the orders that decide what is met, opens the chart and enters an island, after
 * which the requests for encounters go out by themselves. The tests then disturb that roaming by
 * refusing messages, emptying the bag, holding back replies or starting a field battle over it.
 * Waits are tied to sent requests and open windows, so the order of the steps within a test
 * matters.
 */
import { pets } from '@server/ledger/lineup/pets';
import { pay } from '@server/ledger/pay';
import { standIn } from '@test/support/mainScreen';
import { type Play, play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { describe, expect, test, vi } from 'vitest';
import { FIELD_WINDOW } from '@/core/const/contest/yezhan';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { host, pointer } from '@/engine';
import { BattleFieldScript } from '@/game/module/battle/BattleFieldScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgShop, msgXuanwudao } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Battle, Common, MainCity, XuanWuDao } = LocationIds;
const { CSXuanwudaoBattle: Encounter, CSXuanwudaoGrabEnd: Catch } = msgXuanwudao;
const NETS = { t: MaterialType.Props, id: ResourceId.XuanwudaoGrab };
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const PILLS = { t: MaterialType.Props, id: ResourceId.PetExp };
/**
 * Orders for game.gm that settle what the next encounter holds; game.gm('island', 2) is the same
 * order as STAYS, given in two parts.
 */
const [MONSTERS, FLEES, STAYS] = ['island 0', 'island 1', 'island 2'];

/**
 * The orders run before the chart opens, so the very first encounter already obeys them. It
 * returns once the island's map window is open, which may be before the first encounter has begun.
 */
async function sailTo(
  island: string,
  orders: string[],
  { account = 'rich' as 'rich' | 'new', inStory = false } = {},
) {
  const game = await play(account, { mainScreen: true, inStory });
  for (const line of orders) await game.gm(line);
  await game.open(XuanWuDao.XuanWuDaoView);
  await game.doubleTap(island);
  await opening(game, XuanWuDao.XuanWuDaoMapUIView);
  return game;
}

/** Waits until the screen asks again, with nothing left of the encounter before. */
async function expectToGoOn(game: Play): Promise<void> {
  // The count is taken before the refusal is set, so only a request sent from here on ends the
  // wait. Refusing that request keeps a new encounter from opening a scene, so a battle or catch
  // window found below could only be a leftover. The refusal stays switched on afterwards.
  const asked = game.sent(Encounter).length;
  game.world.switches.refuse[Encounter.command] = ResultCode.Maintenance;
  await until(game, () => game.sent(Encounter).length > asked);
  expect([game.isOpen(Battle.CatchMain), game.isOpen(Battle.CoreBattleUI)]).toEqual([false, false]);
}

/**
 * Counts in the server's ledger rather than on the screen, so a pet counts even where no window
 * has told of it.
 */
const petCount = (game: Play) => game.world.turn(turn => pets.all(turn.onlinePlayers()[0]).length);

describe('on a pet island', { timeout: 120_000 }, () => {
  test.for([false, true])('a pet is caught for a free try (coming from the story: %s)', async inStory => {
    const game = await sailTo('金沙滩', [STAYS], { inStory });
    // Taken before the catch scene opens, so that the caught pet can't be in the count yet.
    const before = petCount(game);
    await opening(game, Battle.CatchMain);
    await game.doubleTap('btnStart');
    await opening(game, Common.CommonGetHeroView);
    expect([petCount(game), game.isOpen(XuanWuDao.XuanWuDaoView), game.errors]).toEqual([
      before! + 1,
      false,
      [],
    ]);
    await expectToGoOn(game);
    // One try is gone from a full count, whichever of the two maxima applies: 3 leaves 2/3, 6
    // leaves 5/6.
    expect(game.read('labelCost')[0]).toMatch(/^(2\/3|5\/6)$/);
  });

  test('the missing nets are bought by themselves where the player asks for it', async () => {
    // The times order uses up the free catches, so nets are needed. Giving one net first makes
    // sure that the amount paid away below, all but one, is never negative.
    const game = await sailTo('落霞礁', [STAYS, `times ${TimesId.XuanwudaoGrab} 6`, `give ${NETS.id} 1`], {});
    game.world.turn(turn => pay(turn.onlinePlayers()[0], [{ ...NETS, n: game.owned(NETS) - 1 }]));
    await game.tap('checkAutoBuy');
    await opening(game, Common.CommonGetHeroView);
    // One net is held and one is bought, and none is left, so this catch costs two: 1 + 1 - 2 = 0.
    expect([game.sent(msgShop.CSSystemShopBuy), game.owned(NETS)]).toMatchObject([[{ num: 1 }], 0]);
  });

  test('nets that the player buys himself as a pet comes are not bought twice', async () => {
    const game = await sailTo('落霞礁', [STAYS, `times ${TimesId.XuanwudaoGrab} 6`]);
    // All nets go, so the next catch depends on a purchase.
    game.world.turn(turn => pay(turn.onlinePlayers()[0], [{ ...NETS, n: game.owned(NETS) }]));
    const asked = game.sent(Encounter).length;
    // Automatic buying is switched on first, then the shop is opened by hand, so both ways of
    // buying are ready at once.
    for (const button of ['checkAutoBuy', 'btnAdd', 'addOneImage']) await game.tap(button);
    await game.beforeAnswers(async () => {
      // The player's own purchase is tapped only after a new encounter has been requested, which
      // is the moment when the automatic one could buy as well.
      await until(game, () => game.sent(Encounter).length > asked);
      await game.tap('buyButton');
    });
    await opening(game, Common.CommonGetHeroView);
    // One encounter and one purchase: a second purchase would show that the automatic one had
    // ignored the player's.
    expect([game.sent(Encounter).length - asked, game.sent(msgShop.CSSystemShopBuy).length]).toEqual([1, 1]);
  });

  test('nets that the player has ordered are bought while he taps about', async () => {
    const game = await sailTo('落霞礁', [STAYS, `times ${TimesId.XuanwudaoGrab} 6`]);
    game.world.turn(turn => pay(turn.onlinePlayers()[0], [{ ...NETS, n: game.owned(NETS) }]));
    await ServiceCenter.shopService.systemShopBuy(7, 1);
    await game.tap('checkAutoBuy');
    // The taps below repeat at the pointer's last place, so they need no node to aim at.
    const { x, y } = pointer.position;
    const asked = game.sent(Encounter).length;
    // A press and release every 16 ms keeps the player busy until the next request leaves; the
    // purchase has to get through in spite of them.
    while (game.sent(Encounter).length === asked) {
      pointer.press(x, y);
      pointer.release(x, y);
      await game.pass(16);
    }
    await opening(game, Common.CommonGetHeroView);
    // Exactly one more request, so the taps have neither doubled the encounter nor started another
    // before the pet was caught.
    expect(game.sent(Encounter)).toHaveLength(asked + 1);
  });

  test('nets that the player has ordered, but can’t pay, are offered for diamonds while he taps about', async () => {
    const game = await sailTo('落霞礁', [STAYS, `times ${TimesId.XuanwudaoGrab} 6`]);
    game.world.turn(turn => {
      const player = turn.onlinePlayers()[0];
      // Without ingots the automatic purchase can't be paid either, which is what brings up the
      // question.
      for (const item of [NETS, INGOTS]) pay(player, [{ ...item, n: game.owned(item) }]);
    });
    // Counted before automatic buying is switched on, so a request that the switch itself brings
    // about is not missed.
    const asked = game.sent(Encounter).length;
    await game.tap('checkAutoBuy');
    const { x, y } = pointer.position;
    while (game.sent(Encounter).length === asked) {
      pointer.press(x, y);
      pointer.release(x, y);
      await game.pass(16);
    }
    await opening(game, LocationIds.Core.AlertNoTipsView);
    // While the question is open the roaming must wait, so no second request may follow.
    expect(game.sent(Encounter)).toHaveLength(asked + 1);
  });

  test('the map that was out of reach at first comes once the catch is over that it would wake up under', async () => {
    // The real method is kept before the spy replaces it; calling host.read inside the mock would
    // call the mock again.
    const { read } = host;
    const line = vi
      .spyOn(host, 'read')
      .mockImplementation((url, ...more) =>
        url.includes('texture/map/') ? Promise.reject(new Error('offline')) : read(url, ...more),
      );
    const game = await sailTo('金沙滩', [STAYS]);
    await opening(game, Battle.CatchMain);
    // From here the map could load, yet it has to stay away while the catch and its result are
    // shown.
    line.mockRestore();
    await opening(game, Common.CommonGetHeroView);
    expect(game.isOpen(LocationIds.Map.MapScene)).toBe(false);
    // Closing the result ends the catch, and the map must come by itself within the next second.
    LocationUtil.shared.removeLocationView(Common.CommonGetHeroView);
    await game.pass(1000, 100);
    expect(game.isOpen(LocationIds.Map.MapScene)).toBe(true);
  });

  test('a pet that flees costs nothing', async () => {
    const game = await sailTo('金沙滩', [FLEES]);
    await opening(game, Common.CommonGetHeroFailView);
    // The popup is closed by hand, since the roaming is expected to go on after it.
    LocationUtil.shared.removeLocationView(Common.CommonGetHeroFailView);
    await expectToGoOn(game);
    // No message for the end of a catch was sent, so nothing could be charged for the lost pet.
    expect(game.sent(Catch)).toEqual([]);
  });

  test('the roaming outlasts a full bag, a refused catch and a refused encounter', async () => {
    const game = await sailTo('金沙滩', [STAYS]);
    // Only the next question about the bag is answered with full; later ones get the real answer,
    // so the roaming can go on to a catch.
    vi.spyOn(ServiceCenter.petService, 'isPackFull').mockReturnValueOnce(true);
    await until(game, () => game.tips().includes('宠物背包已满'));
    await game.gm('island', 2);
    // This refusal hits the end of the catch, not the encounter, so a pet still appears and is
    // caught before the server says no.
    game.world.switches.refuse[Catch.command] = ResultCode.Maintenance;
    await until(game, () => game.sent(Catch).length > 0);
    // The first call proves that the refused catch is survived. It leaves encounters refused, so
    // the second proves that a refused encounter is followed by another request too.
    await expectToGoOn(game);
    await expectToGoOn(game);
  });

  test('monsters pay while uses last, and are passed by afterwards', async () => {
    // The order leaves two paid fights, as the end of the test shows: two battles open and the
    // label reads 0.
    const game = await sailTo('金沙滩', [MONSTERS, `times ${TimesId.XunwudaoBattle} 98`]);
    const pills = game.owned(PILLS);
    await opening(game, Common.CommonBattleResultView);
    // These are totals of requests, with the one from the first fight included. The second
    // encounter still opens a battle, the third is requested but passed by.
    for (const asked of [2, 3]) {
      await game.gm('island', 0);
      await until(game, () => game.sent(Encounter).length === asked);
      // Gives a battle time to open, without which its absence in the third round would prove
      // nothing.
      await game.pass(500);
      expect(game.isOpen(Battle.CoreBattleUI)).toBe(asked === 2);
    }
    // Two fights bring 4 pills in all; the third encounter adds nothing.
    expect([game.owned(PILLS) - pills, game.read('labelFights')]).toEqual([4, ['0次']]);
  });

  // Rows without an account fall back to the rich one, because a default in sailTo also replaces
  // undefined. A row without tells expects no tip at all.
  test.for([
    { end: 'a won one pays without a popup', meets: [MONSTERS], scene: Battle.BattleMain, tells: true },
    {
      end: 'a lost one has no consequences',
      account: 'new',
      meets: ['level 75', MONSTERS],
      scene: Battle.BattleMain,
    },
    { end: 'a pet has not escaped', meets: [STAYS], scene: Battle.CatchMain },
  ] as const)(
    'a fight that the player asks for ends an encounter: $end',
    async ({ account, meets, scene, tells }) => {
      const game = await sailTo(account ? '落霞礁' : '金沙滩', [...meets], { account });
      await game.open(FIELD_WINDOW);
      // The encounter must be running behind the window before the field battle is tapped, or
      // there would be nothing to end.
      await opening(game, scene);
      await game.tap('YeZhanItem#0/btnBattle');
      await game.pass(1000, 100);
      const popups = [
        Common.CommonBattleResultView,
        Common.CommonBattleFailView,
        Common.CommonGetHeroFailView,
      ];
      // Neither a result, a defeat nor an escaped pet may pop up over the new fight; only the won
      // encounter reports itself, by a tip.
      expect([popups.filter(game.isOpen), game.tips().length > 0]).toEqual([[], tells === true]);
      await opening(game, FIELD_WINDOW);
      // After the field battle the window returns with the island map still beneath it, so the
      // roaming has not been left.
      expect([game.isOpen(XuanWuDao.XuanWuDaoMapUIView), game.errors]).toEqual([true, []]);
    },
  );

  test("a pet that the net holds is the player's, also while his next fight loads", async () => {
    const game = await sailTo('金沙滩', [STAYS]);
    const before = petCount(game)!;
    await game.open(FIELD_WINDOW);
    await opening(game, Battle.CatchMain);
    // A promise that never settles keeps the next fight loading for the rest of the test. It is
    // set once the catch scene is open, so the catch itself has already started.
    vi.spyOn(BattleFieldScript.prototype, 'makeReady').mockReturnValue(new Promise(() => {}));
    await game.tap('YeZhanItem#0/btnBattle');
    await game.pass(25_000, 100);
    // The pet is in the ledger although its popup never came: the catch was settled without
    // waiting for the fight.
    expect([petCount(game), game.isOpen(Common.CommonGetHeroView)]).toEqual([before + 1, false]);
  });

  // Each row gives the window to be found after the encounter and words its tip must hold: a win
  // stays on the island map, a defeat leads to the city.
  test.for([
    ['金沙滩', 'rich', MONSTERS, XuanWuDao.XuanWuDaoMapUIView, '驭兽丸'],
    ['落霞礁', 'new', 'level 75', MainCity.MainCityMapView, '战斗失败，已返回主城'],
  ] as const)(
    'an encounter that ends behind an open window is told without covering it, and holds up no fight (%s)',
    async ([island, account, order, home, words]) => {
      const game = await sailTo(island, [order, MONSTERS], { account });
      await game.open(FIELD_WINDOW);
      await opening(game, Battle.BattleMain);
      const { yeZhanService } = ServiceCenter;
      // The real reply is fetched before the service is replaced. The mock then hands it out only
      // after answer() is called, so the fight stays requested but unanswered for as long as the
      // test likes.
      const reply = yeZhanService.yezhenBattle(yeZhanService.getTargets()[0].uid);
      let answer = () => {};
      // The executor runs at once, so answer already resolves this promise when the next line is
      // reached.
      const isAnswered = new Promise<void>(resolve => (answer = resolve));
      vi.spyOn(yeZhanService, 'yezhenBattle').mockImplementation(() => isAnswered.then(() => reply));
      await game.tap('YeZhanItem#0/btnBattle');
      // The encounter has to end and its home screen to open while the field battle still waits
      // for its reply.
      await until(game, () => !game.isOpen(Battle.CoreBattleUI) && game.isOpen(home));
      const popups = [Common.CommonBattleResultView, Common.CommonBattleFailView];
      expect([popups.filter(game.isOpen), game.isOpen(FIELD_WINDOW)]).toEqual([[], true]);
      // Tips are read before and after the answer and joined, so it doesn't matter on which side
      // of it the words appear.
      const told = game.tips();
      answer();
      await game.pass(500, 100);
      expect([game.isOpen(Battle.BattleMain), [...told, ...game.tips()].join()]).toEqual([
        true,
        expect.stringContaining(words),
      ]);
      await opening(game, FIELD_WINDOW);
      expect(game.isOpen(home)).toBe(true);
    },
  );

  test('what an encounter has won is told also where another fight has begun before its answer', async () => {
    const game = await sailTo('金沙滩', [MONSTERS]);
    await game.open(FIELD_WINDOW);
    const { xuanWuDaoService } = ServiceCenter;
    // This reply carries the won encounter. It is asked for before the spy is set, and the
    // roaming's own request then receives it late.
    const reply = xuanWuDaoService.xuanwudaoBattle();
    let answer = () => {};
    const isAnswered = new Promise<void>(resolve => (answer = resolve));
    const asked = vi
      .spyOn(xuanWuDaoService, 'xuanwudaoBattle')
      .mockImplementation(() => isAnswered.then(() => reply));
    // The roaming must have asked before the field battle starts, so that two fights are under way
    // and the older answer comes last.
    await until(game, () => asked.mock.calls.length > 0);
    await game.tap('YeZhanItem#0/btnBattle');
    await opening(game, Battle.BattleMain);
    answer();
    await game.pass(100);
    // The encounter no longer gets a scene, so a tip is the one place where its winnings can be
    // told.
    expect(game.tips()).toContainEqual(expect.stringContaining('驭兽丸'));
  });

  test('a lost fight sends the player back to the city, also where that fails to open at first', async () => {
    const game = await sailTo('落霞礁', ['level 75', MONSTERS], { account: 'new' });
    await opening(game, Common.CommonBattleFailView);
    // An entry of undefined makes the city's window fail to open. The object is shared with
    // standIn, so deleting the entry later brings the window back.
    const missing: Record<number, undefined> = { [MainCity.MainCityMapView]: undefined };
    standIn(missing);
    LocationUtil.shared.removeLocationView(Common.CommonBattleFailView);
    await game.pass(1000, 100);
    delete missing[MainCity.MainCityMapView];
    await opening(game, MainCity.MainCityMapView);
    await game.pass(11_000, 100);
    // Still the single request from before the defeat: eleven seconds in the city start no further
    // encounter.
    expect(game.sent(Encounter)).toHaveLength(1);
  });
});

// The island's text names the condition, and the empty list shows that the tap sent no request to
// enter.
test('a locked island says what opens it, and takes no tap', async () => {
  const game = await play('lv30');
  await game.open(XuanWuDao.XuanWuDaoView);
  await game.tap('玄冰崖');
  expect([game.read('islands#3'), game.sent(msgXuanwudao.CSXuanwudaoEnter)]).toEqual([
    ['玄冰崖', '1转开启'],
    [],
  ]);
});

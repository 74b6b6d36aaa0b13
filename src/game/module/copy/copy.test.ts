/*
 * Plays the four copies from their tabs through map and battle and back again. The helpers carry
 * the shared steps: atTab prepares an account and opens the window, backAt waits for the return
 * and gives the tab reached, refuse has a message turned down, and fightElsewhere puts a foreign
 * battle on the screen. Time is moved by the tests themselves, through server time and frames, and
 * most waits are for a condition. State that a tab shows on opening has to be ordered before the
 * window is opened.
 */
import { restart } from '@test/support/game';
import { OnMap } from '@test/support/onMap';
import { type Play, play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { describe, expect, test, vi } from 'vitest';
import { COPY_WINDOW, CopyTab } from '@/core/const/adventure/copy';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { DateUtil } from '@/core/util/DateUtil';
import { pointer } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import {
  msgDailydungeon,
  msgExpdungeon,
  msgLonggong,
  msgScene,
  msgTestbattle,
  msgXtqj,
} from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';

const { Battle, Common, ExpCopy, MainCity, Treasure, West } = LocationIds;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const COINS = { t: MaterialType.Resource, id: ResourceId.Coin };
const FRAME_MS = 100;
const LONG = { timeout: 60_000 };
const locations = LocationUtil.shared;

async function atTab(tab: CopyTab, account: Parameters<typeof play>[0], ...orders: string[]): Promise<Play> {
  const game = await play(account, { mainScreen: true });
  // The orders run one after another before the window opens, so their sequence counts and the tab
  // is built from the state they leave.
  for (const line of orders) await game.gm(line);
  await game.open(COPY_WINDOW, { tab });
  return game;
}

/** Waits for the copy window over the city, and tells its tab. */
async function backAt(game: Play): Promise<CopyTab> {
  // An open window alone would not prove the return, so the city must also lie beneath it and the
  // battle screen must be gone.
  await opening(game, COPY_WINDOW);
  expect([game.isOpen(MainCity.MainCityMapView), game.isOpen(Battle.CoreBattleUI)]).toEqual([true, false]);
  return game.find('tabs')!.getComponent(TabsScript)!.index;
}

/** Another fight, begun from a window, takes the screen. */
async function fightElsewhere(game: Play): Promise<() => Promise<void>> {
  const { battle } = (await NetManager.asyncRequest(msgTestbattle.CSTestbattle)).data;
  let isOver = false;
  // Not awaited, because the caller has to act while this battle is on the screen; the returned
  // function waits for its end.
  void CommonViewUtil.showBattleMapUIView({ battle, endHandler: () => (isOver = true) });
  await game.settle();
  return () => until(game, () => isOver);
}

/** The device sleeps over it. */
async function weekTurns(game: Play): Promise<void> {
  // World and server time move by the same five days to stay in step. Two seconds of frames
  // follow, in which open screens can react.
  game.passInWorld(5 * DateUtil.TimeDay);
  game.skipServerTime(5 * DateUtil.TimeDay);
  await game.pass(2000, FRAME_MS);
}

const refuse = (game: Play, { command }: { command: string }) => {
  // Stays in force for later sends of the same command as well, until the test resets the
  // switches.
  game.world.switches.refuse[command] = ResultCode.Maintenance;
};

describe('the material copy', LONG, () => {
  test('is fought once for nothing, then swept for rising prices until the tries are gone', async () => {
    const game = await atTab(CopyTab.Material, 'rich', 'vip 2');
    const row = 'MaterialCopyItem#4';
    // Taken before the first fight, so the sum checked at the end also shows that this fight cost
    // nothing.
    const ingots = game.owned(INGOTS);
    expect([game.read(row).at(-1), game.find(`${row}/redDot`) !== undefined]).toEqual(['挑战', true]);
    await game.doubleTap(`${row}/btnBattle`);
    await opening(game, Common.CommonBattleResultView);
    expect(await backAt(game)).toBe(CopyTab.Material);
    expect([game.read(row).slice(-3), game.find(`${row}/redDot`)]).toEqual([
      ['扫荡', '200', '剩余次数:3/3'],
      undefined,
    ]);

    // Four rounds meet three tries: the sweeps cost 200, 200 and 220, which makes 620, and the
    // fourth round brings only the tip that no try is left.
    for (let taps = 0; taps < 4; taps++) await game.doubleTap(`${row}/btnBattle`);
    expect(game.sent(msgDailydungeon.CSDailydungeonBattle)).toHaveLength(1);
    expect([ingots - game.owned(INGOTS), game.tips().at(-1)]).toEqual([200 + 200 + 220, '挑战次数不足']);
  });

  test('taps that go on after the free sweep pay for no other', async () => {
    const game = await atTab(CopyTab.Material, 'rich', 'vip 2');
    const row = 'MaterialCopyItem#4';
    await game.tap(`${row}/btnBattle`);
    await backAt(game);
    // The next day makes the first sweep free again, which the red dot shows. World and server
    // time have to move together here too.
    game.passInWorld(DateUtil.TimeDay);
    game.skipServerTime(DateUtil.TimeDay);
    await game.pass(5000, FRAME_MS);
    const ingots = game.owned(INGOTS);
    expect([game.read(row).at(-1), game.find(`${row}/redDot`) !== undefined]).toEqual(['扫荡', true]);
    // The sweep after the free one would cost ingots, so the hasty taps may send one message only
    // and must leave the balance as it was.
    await game.tapHastily(`${row}/btnBattle`);
    expect([game.sent(msgDailydungeon.CSDailydungeonSaodang).length, game.owned(INGOTS)]).toEqual([
      1,
      ingots,
    ]);
  });

  test('says what opens a closed copy, and keeps its tab when another is closed', async () => {
    const game = await atTab(CopyTab.Material, 'lv30', 'task 44');
    for (const row of ['MaterialCopyItem#3', 'MaterialCopyItem#4'])
      expect(game.read(row).at(-1)).toBe('完成[进行1次装备熔炼]开启');
    await game.tap('龙宫寻宝');
    expect([await backAt(game), game.tips().at(-1)]).toEqual([
      CopyTab.Material,
      expect.stringContaining('任务后开启'),
    ]);
  });

  test.for(['battle', 'map'])('comes back to its window when the %s fails', async what => {
    const game = await atTab(CopyTab.Material, 'rich');
    if (what === 'map') refuse(game, msgScene.CSSceneEnter);
    await game.tap('MaterialCopyItem#4/btnBattle');
    // Lifted right after the tap, so that the refusal meets what the tap has asked for and not the
    // way back.
    game.world.resetSwitches();
    // Taking the battle window away from outside breaks the fight off, which is the failure meant
    // by the "battle" case.
    locations.removeLocationView(Battle.BattleMain);
    expect(await backAt(game)).toBe(CopyTab.Material);
  });
});

describe('the experience copy', LONG, () => {
  const { CSExpdungeonBattle: Fight } = msgExpdungeon;
  const COUNTDOWN_MS = 6000;
  const WALL = { x: 24, y: 25 };

  test('offers only the highest open layer', async () => {
    const game = await atTab(CopyTab.Exp, 'rich', 'level 89');
    // At level 89 the first row is outgrown and tells only its best stage, the second can be
    // fought, and the third still waits for level 90.
    expect([0, 1, 2].map(index => game.read(`ExpCopyItem#${index}`).slice(1))).toEqual([
      ['最大通关数：第20关'],
      [expect.stringMatching(/^剩余次数: \d$/), '挑战'],
      ['90级开启,经验奖励更多'],
    ]);
  });

  test('has the guide point at that layer, also for who has outgrown the first before his lesson', async () => {
    const game = await play('rich', { mainScreen: true });
    await game.gm('task', 46);
    await game.open(COPY_WINDOW);
    await game.tap('经验副本');
    await game.pass(1000, FRAME_MS);
    // The open layer of this account is in the third row. A guide that pointed at the first row
    // would find a layer already outgrown.
    expect(mainScreen()!.mainGuide!.pointedAt?.uid).toBe(game.find('ExpCopyItem#2/btnBattle')!.uid);
  });

  test('waits for its countdown, fights on by itself through a broken battle, and pays twice', async () => {
    const game = await atTab(CopyTab.Exp, 'rich', 'level 20', 'expcopy 20');
    // Server time goes back a minute, so the countdown cannot run out within the next three
    // seconds and a fight sent in them would be one sent too early.
    game.skipServerTime(-60_000);
    await game.tap('btnBattle');
    await game.pass(3000, FRAME_MS);
    expect([game.read('boxMiddle'), game.sent(Fight)]).toEqual([
      ['历史最高记录：', '第20关', '本次从', '第16关', '开始挑战'],
      [],
    ]);

    // Gives back the minute taken above and adds the six seconds of the countdown.
    game.skipServerTime(60_000 + COUNTDOWN_MS);
    await opening(game, Battle.BattleMain);
    // The window is torn away in the middle of a fight, yet the run must go on: stages 16 to 20
    // make five fights sent.
    locations.removeLocationView(Battle.BattleMain);
    await opening(game, ExpCopy.ExpCopyBattleSucView);
    await game.pass(500, FRAME_MS);
    expect([game.sent(Fight).length, game.read('fontStage'), game.find('免费') !== undefined]).toEqual([
      5,
      ['20'],
      true,
    ]);
    expect(game.triggers).toContain('trigger_exp_copy_suc_pop_complete');
    // Both taps fall on the claim button, but a single claim message may go out.
    await game.doubleTap('btnClaim');
    expect([await backAt(game), game.sent(msgExpdungeon.CSExpdungeonClaim).length]).toEqual([CopyTab.Exp, 1]);
    expect(game.errors).toEqual([]);
  });

  test.for(['taps a wall', 'has steered'])(
    'fights on where the player %s on the way to a foe',
    async what => {
      const game = await atTab(CopyTab.Exp, 'rich');
      await game.tap('btnBattle');
      game.skipServerTime(COUNTDOWN_MS);
      // Once the scene has a click target the player is on his way to a foe, which is the moment
      // the input has to disturb.
      await until(game, () => mainScreen()!.mapScene?.getClickTarget());
      const map = new OnMap(game);
      const [x, y] = map.placeOf(what === 'taps a wall' ? WALL : map.cell);
      pointer.press(x, y);
      if (what === 'has steered') {
        // Holding the press and then moving 90 to the left steers the player; without this part
        // the press and release are a plain tap.
        await game.pass(600, FRAME_MS);
        pointer.move(x - 90, y);
        await game.pass(500, FRAME_MS);
      }
      pointer.release(x, y);
      await opening(game, Battle.BattleMain);
    },
  );

  test('lets a run that was broken off be taken up again when no use is left and its layer is outgrown', async () => {
    const game = await atTab(CopyTab.Exp, 'lv30');
    // The refused entry must leave the copy window open, so the same button can be tapped again
    // once the refusal is lifted.
    refuse(game, msgExpdungeon.CSExpdungeonEnter);
    await game.tap('btnBattle');
    expect(game.isOpen(COPY_WINDOW)).toBe(true);
    game.world.resetSwitches();
    await game.tap('btnBattle');
    await opening(game, ExpCopy.ExpCopyMapUIView);
    expect(game.isOpen(COPY_WINDOW)).toBe(false);
    // Uses up the tries, and the level order after it outgrows the layer, so only the unfinished
    // run can still let the player in after the restart.
    await game.gm('times', TimesId.Exdungeon, 99);
    await game.gm('level', 50);
    await restart(game);
    await game.open(COPY_WINDOW, { tab: CopyTab.Exp });
    await game.tap('btnBattle');
    await opening(game, ExpCopy.ExpCopyMapUIView);
    // One entry was refused, one was accepted, and one took the run up again after the restart.
    expect(game.sent(msgExpdungeon.CSExpdungeonEnter)).toHaveLength(3);
  });

  test.each([
    ['btnClaim', 1],
    ['btnLeave', 0],
  ])('offers the second claim again after a reload, until a tap on %s', async (choice, claims) => {
    const game = await atTab(CopyTab.Exp, 'rich', 'level 20', 'expcopy 20');
    await game.tap('btnBattle');
    game.skipServerTime(COUNTDOWN_MS);
    await opening(game, ExpCopy.ExpCopyBattleSucView);
    // Kept as text, since the window opened after the restart must show the same result as this
    // one.
    const shown = game.read('ExpCopyBattleSucView');
    const reopen = async () => {
      await restart(game);
      await game.open(COPY_WINDOW, { tab: CopyTab.Exp });
      return game.isOpen(ExpCopy.ExpCopyBattleSucView);
    };
    expect(await reopen()).toBe(true);
    expect(game.read('ExpCopyBattleSucView')).toEqual(shown);
    await game.pass(500, FRAME_MS);
    await game.tap(choice);
    // Either choice settles the offer for good. Only the claim button sends a message; leaving
    // sends none, and still the window does not come back.
    expect([await reopen(), game.sent(msgExpdungeon.CSExpdungeonClaim).length]).toEqual([false, claims]);
  });

  test('sets out again after a refusal; a loss at the first stage leads to the first tab', async () => {
    const game = await atTab(CopyTab.Exp, 'new', 'level 89');
    refuse(game, Fight);
    await game.tap('btnBattle');
    game.skipServerTime(COUNTDOWN_MS);
    await until(game, () => game.sent(Fight).length === 1);
    await game.pass(1000, FRAME_MS);
    // A second of frames passes without another send, so a refused fight is not repeated at once.
    expect(game.sent(Fight)).toHaveLength(1);

    // No tap follows: the run has to send its fight again by itself. The new account then loses at
    // the first stage and lands on the material tab, not on the one it came from.
    game.world.resetSwitches();
    await opening(game, Common.CommonBattleFailView);
    expect(await backAt(game)).toBe(CopyTab.Material);
  });
});

describe('the dragon palace', LONG, () => {
  // Asks the service at each call, so every check sees the run as it stands then and not an
  // earlier record.
  const run = () => ServiceCenter.treasureService.getLonggongInfo()!;

  async function takeExit(game: Play, name: string): Promise<void> {
    const exit = () =>
      mainScreen()
        ?.mapScene?.getAllNpcs()
        .find(npc => npc.getElementVo().name === name);
    // The exit may appear only after the map has loaded, so it is searched for anew at each check
    // until it is there.
    await until(game, exit);
    mainScreen()!.mapScene!.simulateClickElement(exit()!);
  }

  test('a won room offers blessings, and its exit leads to the next guard', async () => {
    const game = await atTab(CopyTab.Treasure, 'rich', 'story 2 1');
    expect(game.read('labelTimes')).toEqual(['2']);
    await game.tap('开始挑战');
    await game.doubleTap('btnStart');
    await opening(game, Treasure.TreasureWishSelectView);
    const [offers, coins] = [run().selectZhufuIds, game.owned(COINS)];
    await game.tap('TreasureWishItem#1');
    // The refresh costs 8000 coins and drops the choice made just before, which is why the
    // confirmation after it asks for a blessing instead of closing.
    await game.tap('btnRefresh');
    await game.tap('btnOk');
    expect([game.tips().at(-1), coins - game.owned(COINS)]).toEqual(['请选择一个深海祝福', 8000]);
    expect(run().selectZhufuIds).not.toEqual(offers);

    const wish = game.read('TreasureWishItem#2');
    await game.tap('TreasureWishItem#2');
    await game.tap('btnOk');
    expect([game.find('btnStart'), game.read('boxWayOn')]).toEqual([
      undefined,
      ['点击传送阵，前往下一座宫殿'],
    ]);
    await takeExit(game, '绿藻宫');
    // The name of the next palace's portal together with the start button shows that the player
    // has arrived and can fight there.
    await until(game, () => game.find('绿藻宫法阵:') && game.find('btnStart'));
    await game.tap('btnWishes');
    // The chosen blessing is the one kept in the list, and the single battle message shows that
    // changing rooms starts no fight.
    expect([game.read('TreasureWishItem'), game.sent(msgLonggong.CSLonggongBattle).length]).toEqual([
      wish,
      1,
    ]);
    expect(game.errors).toEqual([]);
  });

  test('offers its blessings only after another fight that has pushed its own aside', async () => {
    const game = await atTab(CopyTab.Treasure, 'rich', 'story 2 1');
    await game.tap('开始挑战');
    await game.tap('btnStart');
    await opening(game, Battle.BattleMain);
    // The foreign fight takes the screen while the copy's own is under way. The blessings must
    // wait until seeThrough has brought it to its end.
    const seeThrough = await fightElsewhere(game);
    await game.pass(1000, FRAME_MS);
    expect([Battle.BattleMain, Treasure.TreasureWishSelectView].map(game.isOpen)).toEqual([true, false]);
    await seeThrough();
    await opening(game, Treasure.TreasureWishSelectView);
  });

  test('a run taken up again offers what was left, revives one, and ends with the king', async () => {
    const game = await atTab(CopyTab.Treasure, 'rich', 'story 2 1', 'treasure 5 2');
    await game.tap('开始挑战');
    await game.tap('TreasureWishItem');
    await game.tap('btnOk');
    // The order leaves two units fallen. The second is revived below, so the first alone must
    // remain.
    const [first] = run().deadUnits;
    expect(ServiceCenter.treasureService.checkReliveRedBall()).toBe(true);
    await game.tap('btnRelive');
    await game.tap('TreasureReliveHeroPrefab#1');
    await game.tap('btnRelive');
    // The light goes out although one unit is still fallen, so it does not simply mean that
    // someone is dead.
    expect([run().deadUnits, ServiceCenter.treasureService.checkReliveRedBall()]).toEqual([[first], false]);

    await takeExit(game, '龙王宫');
    // The way to the king asks for a confirmation first, so the test waits for that button before
    // it goes on.
    await until(game, () => game.find('确定'));
    await game.tap('确定');
    await game.tap('btnStart');
    expect(await backAt(game)).toBe(CopyTab.Treasure);
    expect([run().isJoin, game.isOpen(Treasure.TreasureWishSelectView)]).toEqual([false, false]);
  });

  test.for(['a refused exit', 'the daily reset'])('%s leads back to the tab', async what => {
    const game = await atTab(CopyTab.Treasure, 'rich', 'treasure 1');
    await game.tap('开始挑战');
    if (what === 'the daily reset') {
      await game.gm('time', '2030-01-03 05:00');
    } else {
      refuse(game, msgLonggong.CSLonggongEnter);
      await takeExit(game, '绿藻宫');
    }
    expect(await backAt(game)).toBe(CopyTab.Treasure);
  });
});

describe('the west copy', LONG, () => {
  const { CSXtqjBattle: Fight } = msgXtqj;

  test('fights on by itself, once for each stage, until a refusal gives the button back', async () => {
    const game = await atTab(CopyTab.West, 'rich');
    expect(game.read('labelProgress')).toEqual(['22/81']);
    await game.tap('btnChallenge');
    // The tab counts the stages won, 22, while the map names the stage to be fought next, 23.
    expect([game.read('labelCount'), game.find('receivedMark') !== undefined]).toEqual([['23/81'], true]);
    await game.tap('btnStart');
    await opening(game, Common.CommonBattleResultView);
    await until(game, () => !game.isOpen(Battle.CoreBattleUI));
    await game.tap('btnAuto');
    expect([game.find('btnStart'), game.sent(Fight).length]).toEqual([undefined, 1]);

    await opening(game, Battle.BattleMain);
    // Set while the second battle is on the screen, so the refusal meets the third send. Stages 23
    // and 24 are won by then, and the count stands at 25.
    refuse(game, Fight);
    await until(game, () => game.find('btnStart'));
    expect([game.sent(Fight).length, game.read('labelCount'), game.find('imageTick')]).toEqual([
      3,
      ['25/81'],
      undefined,
    ]);
  });

  test.for<[string, (game: Play) => Promise<unknown>]>([
    ['another fight', async game => (await fightElsewhere(game))()],
    ['a new mount', game => game.gm('mount', 2)],
  ])('gives the button back where %s cuts the way in short', async ([, cut]) => {
    const game = await atTab(CopyTab.West, 'rich');
    await game.tap('btnChallenge');
    // The position is cloned, because a reference could change along with the moving player and
    // make start and present place look equal.
    const place = () => mainScreen()!.mapScene!.getMainPlayer()!.position.clone();
    const start = place();
    await game.tap('btnStart');
    await opening(game, Common.CommonBattleResultView);
    await until(game, () => !game.isOpen(Battle.CoreBattleUI));
    await game.pass(200, FRAME_MS);
    // After the win the player is already walking to the right and the start button is hidden, so
    // the cut falls into the walk and not before it.
    expect([game.find('btnStart'), place().x > start.x]).toEqual([undefined, true]);
    await cut(game);
    await game.pass(3000, FRAME_MS);
    // The interrupted walk must be undone in full: the button is back and the player stands where
    // he began.
    expect([game.find('btnStart') !== undefined, place()]).toEqual([true, start]);
  });

  test('a loss leads back to the tab, where a jump of the fail popup stays on top', async () => {
    const game = await atTab(CopyTab.West, 'new');
    await game.tap('btnChallenge');
    await game.tap('btnAuto');
    await opening(game, Common.CommonBattleFailView);
    await game.pass(500, FRAME_MS);
    await game.tap('button1');
    // The filter keeps the order of openIds, so the comparison shows that the copy window was
    // opened first and the partner window lies over it.
    const dialogs = locations.openIds.filter(
      id => id === COPY_WINDOW || id === LocationIds.Partner.PartnerMainView,
    );
    expect(dialogs).toEqual([COPY_WINDOW, LocationIds.Partner.PartnerMainView]);
  });

  test('the last stage ends with a countdown to the reset, which the tab waits for', async () => {
    const game = await atTab(CopyTab.West, 'rich', 'west 80');
    // Lowers the power of stage 81 to 1000, so that this account can win the last stage.
    vi.spyOn(
      game.world.tables.copyContainer.getWestRewardDefine(81)!.cfgData,
      'power',
      'get',
    ).mockReturnValue(1000);
    await game.tap('btnChallenge');
    await game.tap('btnStart');
    await opening(game, Common.CommonPassSucResultView);
    const line = () => game.read('CommonPassSucResultView/lableDes');
    expect(line()).toEqual(['重置倒计时:4天17时0分']);
    // One minute turns 4 days 17:00 into 4 days 16:59, which shows that the open window counts on
    // and is not a text written once.
    game.skipServerTime(DateUtil.TimeMinute);
    await game.pass(500, FRAME_MS);
    expect(line()).toEqual(['重置倒计时:4天16时59分']);
    locations.removeLocationView(Common.CommonPassSucResultView);
    expect(await backAt(game)).toBe(CopyTab.West);
    const shown = () => [
      game.read('labelProgress'),
      game.find('完美通关') !== undefined,
      game.find('btnChallenge') !== undefined,
    ];
    expect(shown()).toEqual([['81/81'], true, false]);
    // Five days go past the 4 days and 17 hours that were left, so the progress falls from 81 to 0
    // and the button returns without the tab being opened again.
    await weekTurns(game);
    expect(shown()).toEqual([['0/81'], false, true]);
  });

  test('an open map follows the reset, and so does the foe on it', async () => {
    const game = await atTab(CopyTab.West, 'rich');
    await game.tap('btnChallenge');
    // The scene may not be there yet, so a missing one counts as no foes and the wait below simply
    // goes on.
    const foes = () => mainScreen()?.mapScene?.getAllNpcs() ?? [];
    const shown = () => [game.read('labelCount'), foes().map(npc => npc.getElementVo().name)];
    await until(game, () => foes().length > 0);
    expect(shown()).toEqual([['23/81'], ['墨麒麟']]);
    await weekTurns(game);
    expect(shown()).toEqual([['1/81'], ['赤炎鬼王']]);
  });

  test('takes its battle with it when the map is switched', async () => {
    const game = await atTab(CopyTab.West, 'rich');
    await game.tap('btnChallenge');
    await game.tap('btnAuto');
    locations.switchMapUI(MainCity.MainCityMapView);
    // Eight seconds leave room for a leftover battle to show its result or send a second fight;
    // neither may happen.
    await game.pass(8000, FRAME_MS);
    const open = [Battle.CoreBattleUI, West.WestMapUIView, Common.CommonBattleResultView].filter(game.isOpen);
    expect([open, game.sent(Fight).length]).toEqual([[], 1]);
  });

  test('tells who has left before the answer what his fight has won', async () => {
    const game = await atTab(CopyTab.West, 'rich');
    await game.tap('btnChallenge');
    // This tap is not awaited, so the map is switched before the answer to the fight can arrive.
    // The winnings must then come as tips, with no battle opened over the city.
    pointer.tap(game.find('btnStart')!);
    locations.switchMapUI(MainCity.MainCityMapView);
    await game.settle();
    await game.pass(300, FRAME_MS);
    expect([game.isOpen(Battle.CoreBattleUI), game.tips()]).toEqual([
      false,
      ['心法残卷  x3', '金币  x17000'],
    ]);
  });
});

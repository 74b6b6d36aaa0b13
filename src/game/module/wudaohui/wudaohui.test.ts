/*
 * Plays the tournament through its windows, from qualifying fights and flowers to forecasts and
 * the knockout. inPhase starts a game, sets the phase by gm commands and opens the arena's second
 * page; the tests then tap, read labels and compare them with the state of the service. Commands
 * and shifted clocks replace waiting for the real schedule.
 */
import { DAY } from '@server/kit/calendar';
import { type Play, play } from '@test/support/play';
import { opening } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { WUDAOHUI_FUNCTION } from '@/core/const/contest/wudaohui';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { msgWudaohui } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Arena, Battle, Common, Wudaohui } = LocationIds;
const LONG = { timeout: 60_000 };
const COINS = { t: MaterialType.Resource, id: ResourceId.Coin };
const info = () => ServiceCenter.wudaohuiService.info;

async function openPage(game: Play): Promise<void> {
  await game.open(Arena.ArenaMainView, { tab: 1, admitsTournament: true });
  await game.pass(100);
}

async function inPhase(phase: string, mainScreen = false): Promise<Play> {
  const game = await play('rich', { mainScreen });
  await game.gm('arena', 1);
  await game.gm('wudaohui', phase);
  // Opened after the commands, so the page is drawn for the phase that they set.
  await openPage(game);
  return game;
}

test(
  'a qualifying fight is played, counted and logged, and new rivals cost their coins once',
  LONG,
  async () => {
    const game = await inPhase('qualifying', true);
    const coins = game.owned(COINS);
    // The double tap must be charged once: the coins fall by 2000, not by 4000.
    await game.doubleTap('btnRefresh');
    expect([coins - game.owned(COINS), game.read('qualifying/labelRank')]).toEqual([2000, ['未上榜']]);
    // Read after the refresh, which replaces the rivals, and kept to be compared with the name in
    // the log.
    const [rival] = game.read('rivals#2/labelName');
    await game.doubleTap('rivals#2/btnFight');
    expect(game.isOpen(Battle.CoreBattleUI)).toBe(true);
    await opening(game, Arena.ArenaMainView);
    expect([game.tips().at(-1), game.isOpen(Battle.CoreBattleUI)]).toEqual(['暂未开放', false]);

    await game.tap('ArenaMainView/btnClose');
    // Closed and opened again, so the points, rank and fights are read from a page drawn after the
    // battle. They must be those of one fight, although the button was tapped twice.
    await openPage(game);
    expect(['labelScore', 'labelRank', 'labelTimes'].flatMap(id => game.read(`qualifying/${id}`))).toEqual([
      '50',
      '1',
      '9',
    ]);
    await game.tap('btnLog');
    expect(game.read('WudaohuiLogItem#0')).toEqual(['你战胜了', rival]);
    await game.tap('btnReplay');
    expect([game.isOpen(Battle.CoreBattleUI), game.isOpen(Arena.ArenaMainView)]).toEqual([true, false]);
  },
);

test('a bought fight that is lost is mourned, and still brings its points', LONG, async () => {
  const game = await play('new', { mainScreen: true });
  await game.gm('level', 90);
  await game.gm('wudaohui', 'qualifying');
  // With the free fights out of the way, the tap on a rival leads to a question, which the tap on
  // 确定 answers.
  await game.gm('times', TimesId.WudaohuiFree, 10);
  await openPage(game);
  await game.tap('rivals#0/btnFight');
  await game.tap('确定');
  await opening(game, Common.CommonBattleFailView);
  await opening(game, Arena.ArenaMainView);
  expect([game.isOpen(Battle.CoreBattleUI), info().qualifying?.score, game.errors]).toEqual([false, 10, []]);
});

test('the preview neither promises the tournament nor pays for it', LONG, async () => {
  const game = await play('rich');
  // The world's clock and the game's server time move by the same eight days, so that both sides
  // agree on the date.
  game.world.shiftClock(8 * DAY);
  game.skipServerTime(8 * DAY);
  const { cfgService, functionOpenService, playerService } = ServiceCenter;
  const previews = cfgService.funcContainer.getPreviews().map(row => row.cfgData.id);
  // Asks for the opening reward of the tournament; its id must not turn up among the rewards
  // received, nor among the previews read above.
  playerService.reciveSysytemOpenAward(WUDAOHUI_FUNCTION);
  await game.settle();
  expect(functionOpenService.isOpen(WUDAOHUI_FUNCTION)).toBe(true);
  expect([...previews, ...playerService.userInfo.systemOpenGotIds]).not.toContain(WUDAOHUI_FUNCTION);
});

test(
  'flowers are given from the ranking, and earn rewards that are claimed once, or once a day',
  LONG,
  async () => {
    const game = await inPhase('qualifying');
    // Brings the flowers to exactly 6, whatever the player starts with: if he owns 2, he is given
    // 4.
    await game.gm(
      'give',
      ResourceId.Flower,
      6 - game.owned({ t: MaterialType.Props, id: ResourceId.Flower }),
    );
    await game.tap('人气排名');
    await game.tap('WudaohuiRenqiRankItem#0');
    await game.tap('btnFlower');
    // btnMost takes the amount to the 6 owned, and the plus after it must not raise it further.
    for (const button of ['subOneImage', 'btnMost', 'addOneImage']) await game.tap(button);
    await game.doubleTap('btnGive');
    // An array must match in length too, so a second request from the double tap would fail here.
    expect(game.sent(msgWudaohui.CSWudaohuiFlower)).toMatchObject([{ num: 6 }]);
    expect([game.isOpen(Wudaohui.WudaohuiFlowerView), game.find('operate')]).toEqual([false, undefined]);

    await game.tap('鲜花');
    await game.pass(700, 100);
    // A visible node 28 wide on the fourth sub-tab marks something to claim. The same search must
    // find none once everything has been claimed.
    expect(game.find('subTabs')!.nodes[3].nodes.some(dot => dot.visible && dot.width === 28)).toBe(true);
    await game.doubleTap('WudaohuiFlowerItem#0/prize');
    // With 6 flowers given today, two taps claim the rewards 1 and 5. The third must claim
    // nothing, as the next needs 10 flowers, 4 more than were given.
    for (let taps = 0; taps < 3; taps++) await game.tap('prize#0');
    await game.pass(700, 100);
    expect([info().flowerGotIds, info().todayFlowerGotIds]).toEqual([[5], [1, 5]]);
    expect([game.read('labelToday'), game.read('WudaohuiFlowerItem#0').slice(0, 2)]).toEqual([
      ['今日再赠送4朵鲜花可获得：'],
      ['累计赠送10朵鲜花', '6/10'],
    ]);
    expect(game.find('subTabs')!.nodes[3].nodes.some(dot => dot.visible && dot.width === 28)).toBe(false);

    // The window stays open over the change of day. Today's claims must then be empty and the next
    // goal one flower again, without the page being opened anew.
    game.world.shiftClock(DAY);
    game.skipServerTime(DAY);
    await game.pass(61_000, 250);
    expect([info().todayFlowerGotIds, game.read('labelToday')]).toEqual([[], ['今日再赠送1朵鲜花可获得：']]);
  },
);

test('a ranking that stays open into the next edition is filled anew and takes taps', LONG, async () => {
  const game = await inPhase('top1');
  await game.tap('积分排名');
  // One edition ends and the next reaches its best eight while the ranking is on screen; a tap on
  // its first row must still bring up the menu.
  for (const phase of ['close', 'top8']) await game.gm('wudaohui', phase);
  await game.pass(100);
  await game.tap('WudaohuiScoreRankItem#0');
  expect(game.find('btnFlower')).toBeDefined();
});

test('the best eight fill the lowest free slot, and one can be withdrawn', LONG, async () => {
  const game = await inPhase('qualifying');
  await game.tap('人气排名');
  const guess = async (row: number) => {
    await game.tap(`WudaohuiRenqiRankItem#${row}`);
    // The menu doesn't offer this forecast, so the test makes the button visible and the menu tall
    // enough for the tap to reach it.
    game.find('operate')!.nodes[1].visible = true;
    game.find('operate')!.height = 150;
    await game.tap('btnGuessTop8');
    await game.tap('确定');
  };
  for (const row of [0, 1]) await guess(row);
  // Keyed by slot with the uid as value, the reverse of idol8Dict.
  const { 0: first, 1: second } = info().idol8Dict2;
  await game.open(Wudaohui.Wudaohui8ForecastView);
  // Two quick taps on the same slot must withdraw one guess only and leave the second in place.
  await game.tapHastily('btnOperate#0', 2);
  expect(info().idol8Dict2).toEqual({ 1: second });
  await game.tap('btnOperate#0');
  // Slot 1 is still taken, so the new guess must land in slot 0, the lowest free one, and not
  // behind the other.
  await guess(0);
  expect(info().idol8Dict2).toEqual({ 0: first, 1: second });
});

test(
  'the bracket takes a forecast until its first game, follows the games, and gives way to the champion',
  LONG,
  async () => {
    const game = await inPhase('top8');
    const { nick } = ServiceCenter.playerService.userInfo;
    const guess = async (side: number) => {
      await game.tap(`plates#${side}`);
      await game.tap('预测冠军');
    };
    // The tips checked below come in this order: a report before any game, a confirmed forecast,
    // the same participant again, and another one when the single forecast is already used.
    await game.tap('reportButtons#0');
    await guess(0);
    await game.tap('确定');
    await guess(0);
    await guess(9);
    expect(game.tips()).toEqual(['比赛未开始', '预测成功', '您已预测该玩家为冠军', '预测人数已满']);
    await game.open(Wudaohui.WudaohuiChampionForecastView);
    // Withdraws the forecast, which is possible until the first game; after the next command the
    // button must be gone.
    await game.tap('btnOperate');
    expect(game.texts()).toContain('尚未选择');
    await game.gm('wudaohui', 'next');
    expect([game.read('deadline'), game.find('btnOperate'), game.find('winnerLines')]).toEqual([
      ['预测已截止'],
      undefined,
      undefined,
    ]);
    await game.tap('btnBack');

    await game.gm('wudaohui', 'top4');
    await game.tap('plates#0');
    expect([game.read('operate'), game.read('labelTimes#0'), game.read('labelGoal')]).toEqual([
      ['送花'],
      ['已结束'],
      ['跨服区组决胜武道4强'],
    ]);
    expect([7, 8].map(line => !!game.find(`winnerLines#${line}`))).toEqual([true, false]);
    await game.tap('reportButtons#4');
    expect([game.read('labelWins'), game.read('WudaohuiReportItem#2')]).toEqual([
      ['3 : 0'],
      ['第3局', `胜者：${nick}`],
    ]);
    await game.tap('WudaohuiReportView/btnClose');

    // Closing the edition crowns the player, who won the bracket, and sets the popularity back to
    // 0.
    await game.gm('wudaohui', 'close');
    expect([game.read('labelKing'), game.read('labelOpening')[0], info().hot]).toEqual([
      [nick],
      expect.stringContaining('下一届'),
      0,
    ]);
  },
);

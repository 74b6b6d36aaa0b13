/*
 * Plays the escort windows from the player's side against a test world. State is set by gm
 * commands before enter(), which opens the raising window or the road to suit it; then the windows
 * are tapped through, and the outcome is read from labels, open windows, goods owned and messages
 * sent. Other players take part as TestClients in the same world.
 */
import { TestClient } from '@server/testing/TestClient';
import { linksOf } from '@test/support/links';
import { type Play, play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { describe, expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { EscortReportId } from '@/core/const/sect/escort';
import { ChatChannel } from '@/core/const/social/social';
import { TimesId } from '@/core/const/TimesId';
import { pointer } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgEscort, msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ESCORT_TOKEN } from '@/services/escort/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';
import { RedBallScript } from '../core/redball/RedBallScript';

const { Battle, Chat, Common, Copy, Core, MainCity, Sect } = LocationIds;
const { CSEscortClaim, CSEscortRob, CSEscortSeize, CSEscortStart, CSEscortUpgrade } = msgEscort;
const DEVOTE = { t: MaterialType.Resource, id: ResourceId.SectDevote };
const LONG = { timeout: 120_000 };
const RUN_MS = 900_000;

const info = () => ServiceCenter.escortService.getEscortInfo();
/**
 * A car lends just its movie part to this layer, so the children here count the cars.
 */
const carsOnRoad = (game: Play) => game.find('boxCarMovie')!.nodes;

async function enter(game: Play): Promise<void> {
  ServiceCenter.escortService.enter();
  await game.settle();
  // Longer than the 500 ms that the main window waits before it draws its reports.
  await game.pass(600, 100);
}

/**
 * Moves the world and the client's server time by the same amount, then passes another 1.5 s so
 * that countdowns can notice. Moving one alone would leave the two at odds over whether a run has
 * ended.
 */
async function skip(game: Play, ms: number): Promise<void> {
  game.passInWorld(ms);
  game.skipServerTime(ms);
  await game.pass(1500, 100);
}

/**
 * The screen may already be open while a battle still covers it or a change of view goes on, so
 * both must be over as well.
 */
async function backOn(game: Play, screen: number): Promise<void> {
  await until(
    game,
    () => game.isOpen(screen) && !game.isOpen(Battle.CoreBattleUI) && !LocationUtil.shared.busy,
  );
}

test('whoever is expelled from his sect finds none of its windows open', LONG, async () => {
  const game = await play('rich', { mainScreen: true });
  await game.open(Sect.SectMainView);
  await game.tap('btnEscort');
  const { EscortUpgradeView, EscortMainView, EscortCarListView, EscortLogView } = Sect;
  const windows = [EscortUpgradeView, EscortMainView, EscortCarListView, EscortLogView];
  for (const id of windows.slice(1)) await game.open(id);
  // The tap opened the first window and the loop the others. Without this check that the four are
  // open together, the empty result below would prove nothing.
  expect(windows.filter(game.isOpen)).toEqual(windows);
  await game.session.push('SCScetQuitPush', { quitTime: 1 });
  await game.pass(500, 100);
  expect(windows.filter(game.isOpen)).toEqual([]);
});

describe('a run', LONG, () => {
  test('leads from the hall over the road to its reward, and on to the next', async () => {
    const game = await play('rich', { mainScreen: true });
    await game.open(Sect.SectMainView);
    const isLit = () =>
      game
        .find('btnEscort')!
        .nodes.some(part => part.nodes.some(dot => dot.getComponent(RedBallScript) && dot.visible));
    await game.pass(1500, 100);
    expect(isLit()).toBe(true);
    await game.tap('btnEscort');
    await game.doubleTap('btnUpgrade');
    expect([game.read('labelLucky'), game.sent(CSEscortUpgrade).length]).toEqual([['0/4'], 1]);
    await game.tap('btnStart');
    // The car is below the top, so the start asks for consent first.
    await game.tap('确定');
    await game.pass(1500, 100);
    expect([game.isOpen(Sect.EscortUpgradeView), isLit()]).toEqual([false, false]);
    expect(game.read('runTime')[0]).toMatch(/^护送时间:00:1[45]:\d\d$/);
    expect(game.read('boxCarLabel')).toContain(ServiceCenter.playerService.userInfo.nick);
    // Too early: the grey button answers with a tip and sends nothing.
    await game.tap('imageEscort');
    expect([game.tips().at(-1), game.sent(CSEscortClaim)]).toEqual(['护送未结束', []]);

    await skip(game, RUN_MS);
    // The arrived car has left the road, and the dot is back because a reward waits.
    expect([carsOnRoad(game), info().getCarInfos(true), isLit()]).toEqual([[], [], true]);
    const devote = game.owned(DEVOTE);
    await game.doubleTap('imageEscort');
    await opening(game, Sect.EscortUpgradeView);
    await game.pass(100);
    // The gain of 90 after two taps is a single payment, and the next run is offered in place of
    // the road.
    expect([game.owned(DEVOTE) - devote, game.read('labelTimes'), game.isOpen(Sect.EscortMainView)]).toEqual([
      90,
      ['2'],
      false,
    ]);
  });

  test('is followed by the next also where its reward is closed by a tap beside it', async () => {
    const game = await play('lv30');
    await game.gm('escort', 3, 0);
    await enter(game);
    await game.tap('imageEscort');
    await game.pass(500);
    // A press and release in the corner, beside the reward, closes it; the next run must be
    // offered after this way out too.
    pointer.press(5, 5);
    pointer.release(5, 5);
    await game.settle();
    expect([Sect.EscortUpgradeView, Sect.EscortMainView].map(game.isOpen)).toEqual([true, false]);
  });

  test('shows what a raise costs, by tokens only where they suffice', async () => {
    const game = await play('lv30');
    await game.gm('give', ESCORT_TOKEN.id, 1);
    await game.gm('give', ResourceId.Gold, 600);
    await enter(game);
    const costs = [game.read('boxCost')];
    for (const target of ['btnTop', 'btnTop', 'btnUpgrade', 'btnTop']) {
      await game.tap(target);
      costs.push(game.read('boxCost'));
    }
    // Five readings, the first before any tap: the token covers a plain raise (1/1), the tick asks
    // 500, without it 1/1 is back, the raise spends the token so that 40 is due, and the tick then
    // asks 480. The box's first text is left out.
    expect(costs.map(texts => texts.slice(1).join(''))).toEqual(['1/1', '500', '1/1', '40', '480']);
    // The 600 gold given above covers the 480, and the car reaches the top, where the cost is
    // hidden and the tick is refused with a tip.
    await game.tap('btnUpgrade');
    await game.tap('btnTop');
    expect([game.read('labelLucky'), game.find('boxCost'), game.tips().at(-1)]).toEqual([
      ['MAX'],
      undefined,
      '已满级',
    ]);
    await game.tap('btnStart');
    expect([game.isOpen(Core.AlertView), game.sent(CSEscortStart).length]).toEqual([false, 1]);
  });

  test('is claimed after a refusal and the closing hour; the last of the day leaves a note', async () => {
    const game = await play('lv30');
    await game.gm('times', TimesId.EscortStart, 3);
    await game.gm('escort', 3, 60, 1);
    await enter(game);
    expect(game.read('imageLoss')).toContain('-30%');
    await game.gm('activity', 10401, 0);
    await skip(game, 60_000);
    const devote = game.owned(DEVOTE);
    // The refused claim must leave the run claimable, so that the second tap, with the switches
    // reset, still brings the reward. The gain is measured across both taps.
    game.world.switches.refuse[CSEscortClaim.command] = ResultCode.Maintenance;
    await game.tap('imageEscort');
    game.world.resetSwitches();
    await game.tap('imageEscort');
    expect([game.owned(DEVOTE) - devote, game.find('imageLoss'), game.read('labelNoTimes')]).toEqual([
      84,
      undefined,
      ['今日行镖次数已用完'],
    ]);
  });
});

describe('the road', LONG, () => {
  test('moves its cars round, opens those of other sects, and dresses pooled cars anew', async () => {
    const game = await play('lv30');
    await game.gm('escort', 3, 800);
    await enter(game);
    await skip(game, 300_000);
    // Closing and entering again builds the cars a second time, from the pool where it has any.
    await game.tap('btnClose');
    await enter(game);
    const cars = Object.values(info().carDict).filter(car => car.isUnderWay);
    // A name and a countdown for each car make two texts; below, only the own car shows its
    // marker.
    expect(game.read('boxCarLabel').length).toBe(2 * cars.length);
    expect(game.find('boxCarImage')!.nodes.filter(marker => marker.visible).length).toBe(1);

    const [first] = carsOnRoad(game);
    const labels = game.find('boxCarLabel')!;
    const cutOff = () => labels.nodes.filter(({ x, width }) => x < 0 || x + width > labels.width);
    // Two plates overlap when they share a lane's height and lie less than a width apart; the
    // slice looks at each pair once.
    const covered = () =>
      labels.nodes.filter((one, index) =>
        labels.nodes.slice(index + 1).some(({ x, y }) => y === one.y && Math.abs(x - one.x) < one.width),
      );
    for (let halfMinute = 0; halfMinute < 4; halfMinute++) {
      expect([cutOff(), covered()]).toEqual([[], []]);
      await game.pass(30_000, 16);
    }
    first.x = labels.width - 10;
    // A car steps once in 10 to 30 frames, so 32 frames hold at least one step even at the slowest
    // pace.
    await game.pass(32 * 16, 16);
    expect(cutOff()).toEqual([]);

    first.x = 700;
    await game.pass(32 * 16, 16);
    expect(first.x).toBeLessThan(52);

    let opened = 0;
    for (const car of carsOnRoad(game)) {
      // The others are hidden and the car is put in view, so that the tap can meet only this one.
      for (const other of carsOnRoad(game)) other.visible = other === car;
      car.x = 200;
      await game.tap(car);
      if (!game.isOpen(Sect.EscortCarInfoView)) continue;
      opened++;
      await game.tap('btnCancel');
    }
    // At least one car must have stayed shut, or the count would say nothing about refusals.
    expect([opened, opened < cars.length]).toEqual([cars.filter(car => car.isFairGame).length, true]);
  });

  test('lists the cars that can be robbed, the finest and then the nearest first', async () => {
    await play('lv30');
    // Not the present, but a run's length past another car's end, so that the cars made up from it
    // are surely still on their way.
    const now = info().getCarInfos()[0].endTime! + RUN_MS;
    const { sectUid } = ServiceCenter.sectService.getUserSectInfo().sect!;
    // The higher id comes first, then the earlier end: fine (4), then soon and late (3). The other
    // four fall out, for the id 5, a robbery already suffered, the player's own sect, and an end
    // long gone. Cars that the world itself put on the road are dropped from the result.
    const carDict = {
      late: { id: 3, endTime: now + 1 },
      soon: { id: 3, endTime: now },
      fine: { id: 4, endTime: now + 2 },
      top: { id: 5, endTime: now },
      robbed: { id: 4, endTime: now, beRob: true },
      mate: { id: 4, endTime: now, sectUid },
      arrived: { id: 4, endTime: 1 },
    };
    info().parse(msgEscort.SCEscortQuery.create({ carDict }));
    expect(
      info()
        .getCarInfos()
        .flatMap(({ uid }) => (uid in carDict ? uid : [])),
    ).toEqual(['fine', 'soon', 'late']);
  });

  test('shows names as they are, and replays a robbery once for a tap on its report', async () => {
    const game = await play('lv30', { mainScreen: true });
    await game.gm('escort', 3, 600, 1);
    await enter(game);
    // Only the reports from the robbery's moment stay, so that the first link below is the one
    // that replays it.
    info().reports = info().reports.filter(({ time }) => time === info().getLogs()[0].time);
    // The name carries a tag, which must be shown as text and not take effect.
    await game.session.push('SCEscortReport', { report: { id: EscortReportId.Arrived, params: ['<b>甲'] } });
    await game.pass(600, 100);
    expect(game.read('reports')).toContain('&lt;b&gt;甲镖车护送成功。');
    await game.tap(linksOf(game.find('reports/htmlTxt#0')!)[0]);
    await opening(game, Battle.CoreBattleUI);
    await backOn(game, MainCity.MainCityMapView);
    expect(game.sent(msgEscort.CSEscortReplay).length).toBe(1);
  });
});

describe('a fight', LONG, () => {
  test('for a car of full star is not to be had, which its grey button explains', async () => {
    const game = await play('lv30');
    const owner = await TestClient.enter(game.world, 'rich');
    await owner.gm('escort', 5, 600);
    await enter(game);
    await game.open(Sect.EscortCarInfoView, { uid: owner.role.uid });
    // Grey only marks the button; the tap still gets through and is told the reason.
    expect(game.find('btnRob')!.grey).toBe(true);
    await game.tap('btnRob');
    expect(game.tips()).toEqual(['满星镖车不可被劫']);
  });

  test.for([
    ['the city', MainCity.MainCityMapView],
    ['the story', Copy.MainCopyMapUI],
  ] as const)('for a car is fought once for two taps, pays, and leads back to %s', async ([, screen]) => {
    const game = await play('rich', { mainScreen: true, inStory: screen === Copy.MainCopyMapUI });
    await game.gm('escort', 1, 600);
    await enter(game);
    await game.tap('btnCarList');
    const [devote, [car]] = [game.owned(DEVOTE), info().getCarInfos()];
    // Two rows are tapped with no wait between them; only the first may start a fight.
    for (const row of [0, 1]) pointer.tap(game.find(`EscortCarItem#${row}/btnRob`)!);
    await opening(game, Common.CommonBattleResultView);
    await backOn(game, screen);
    expect([game.sent(CSEscortRob), game.owned(DEVOTE) > devote]).toEqual([[{ uid: car.uid }], true]);
    await enter(game);
    await game.tap('btnLog');
    expect([game.read('labelRobTimes'), info().getCarInfos().includes(car)]).toEqual([['4'], false]);
    expect(game.read('EscortLogItem#0').join()).toMatch(new RegExp(`我掠夺了.+的${car.id}星镖车`));
  });

  test('that is lost names the robber; then the sect is called', async () => {
    const game = await play('lv30', { mainScreen: true });
    await game.gm('escort', 3, 600, 1);
    await enter(game);
    await game.tap('btnLog');
    await game.tap('btnSeize');
    await opening(game, Sect.EscortBattleFailView);
    await backOn(game, MainCity.MainCityMapView);
    await game.pass(500, 100);
    expect(game.read('labelRivalName')).toEqual([info().getLogs()[0].name]);
    await until(game, () => !game.isOpen(Sect.EscortBattleFailView));

    await enter(game);
    for (const target of ['btnLog', 'btnHelp', 'btnSend']) await game.tap(target);
    expect(game.isOpen(Sect.EscortHelpView)).toBe(false);
    // The call carries the time of the log entry, by which its link later names the robbery.
    expect(ServiceCenter.chatService.getChatInfos(ChatChannel.Sect).at(-1)!.logTime).toBe(
      info().getLogs()[0].time,
    );
  });

  test("for a sect mate begins at his call's link", async () => {
    const game = await play('rich', { mainScreen: true });
    const [mate, robber] = [
      await TestClient.enter(game.world, 'new'),
      await TestClient.enter(game.world, 'lv30'),
    ];
    // The mate joins before he calls, so that his call goes to the sect channel this player reads.
    await mate.ask(msgSect.CSSectApply, {
      sectUid: ServiceCenter.sectService.getUserSectInfo().sect!.sectUid,
    });
    await mate.ask(CSEscortStart);
    await robber.ask(CSEscortRob, { uid: mate.role.uid });
    // The robbery's time comes from the mate's own log; his call and the seizure at the end must
    // both name it.
    const [{ time }] = mate.heard('SCEscortLog');
    await mate.ask(msgEscort.CSEscortGetHelp, { time });
    await game.open(Chat.ChatMainView, { chatType: ChatChannel.Sect });
    await game.pass(300, 100);
    await game.tap(linksOf(game.find('htmlTxt')!)[0]);
    await opening(game, Common.CommonBattleResultView);
    await backOn(game, MainCity.MainCityMapView);
    expect([game.sent(CSEscortSeize), mate.heard('SCEscortLog')[0].log.isSeize]).toEqual([
      [{ uid: mate.role.uid, time }],
      true,
    ]);
  });
});

/*
 * Runs the main screen against a simulated world and checks what the player would find on it:
 * which entrances exist, where they stand, when they animate and which areas are hidden. State is
 * changed through server pushes, `gm` commands and a few spies on services. The results are read
 * from the node tree, where an entrance is called `enter` and its id. As icons are rebuilt with a
 * delay, a test lets the game settle or pass time before it looks.
 */
import { restart } from '@test/support/game';
import { openMainScreen } from '@test/support/mainScreen';
import { containersOf } from '@test/support/tables';
import { describe, expect, test, vi } from 'vitest';
import { ActivityState, ActType } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { clock } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgCompetition, msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/**
 * Ids of entrance rows. They serve both for node names, such as `enter20102`, and for
 * `getMainEnterById`.
 */
const [SHOP, MAIL, RANK, BOUNTY, DAILY, RACES, SECT] = [20102, 30101, 40110, 20115, 50104, 50106, 20120];
const [FIRST_CHARGE, LIMITED, SEVEN_DAYS, FLASH_SALE] = [20103, 20118, 40104, 50119];
/**
 * One flag for each of the ten areas, indexes 0 to 9.
 */
const allAreas = (flag: number) => Array<number>(10).fill(flag);
const MINUTE = 60_000;

/** The main screen with the rows of some activities, which the world then opens and closes. */
async function openWithActivities() {
  const screen = await openMainScreen();
  const { activityContainer } = ServiceCenter.cfgService;
  const rows = containersOf({
    cfgActivity: [
      { id: 20001, type: ActType.ActType7, entrance: [70101], param: { loc: LocationIds.Main.UserInfoView } },
      { id: 20301, type: ActType.ActType12, entrance: [70106] },
      { id: 21801, type: ActType.ActType27, entrance: [70121] },
      { id: 22401, type: ActType.ActType44, entrance: [70131] },
    ],
  }).activityContainer;
  // The lookups are replaced on the live container, so the screen that is already open uses the
  // new rows from its next refresh on.
  vi.spyOn(activityContainer, 'getActivityDefine').mockImplementation(rows.getActivityDefine);
  vi.spyOn(activityContainer, 'getActIdsByEnterId').mockImplementation(id => rows.getActIdsByEnterId(id));
  vi.spyOn(activityContainer, 'getActIdsByActTypeId').mockImplementation(id => rows.getActIdsByActTypeId(id));
  const start = clock.now;
  // Server time counts from 0 at this moment, so the tests can give times as offsets: -29 * MINUTE
  // is 29 minutes ago.
  vi.spyOn(ServerTimeUtil, 'now').mockImplementation(() => Math.round(clock.now - start));

  // The activity is open unless the record brings its own status, since the record is spread last.
  // The push makes the main UI gather its entrances again, and `settle` lets the icons follow.
  async function setActivity(actId: number, record: object): Promise<void> {
    await screen.session.push('SCActivityChange', {
      activityDict: { [actId]: { status: ActivityState.Open, ...record } },
    });
    await screen.game.settle();
  }
  // The entrances of the activities that the world really runs have no rows now, and go.
  await screen.session.push('SCActivityChange', { activityDict: {} });
  await screen.game.settle();
  return { ...screen, setActivity };
}

describe('entrances', () => {
  test('come and go with the level, and those that stay are kept', async () => {
    const { game, gm, mainUI } = await openMainScreen('lv30');
    const daily = mainUI.getMainEnterById(DAILY);
    expect(game.find(`enter${BOUNTY}`)).toBeUndefined();
    expect(game.find('enter10102'), 'the console is for debugging').toBeUndefined();

    await gm('level', 50);
    const bounty = mainUI.getMainEnterById(BOUNTY)!;
    expect(mainUI.getGuideNode(BOUNTY)?.isShown).toBe(true);
    // The same script object is expected, which shows that a refresh updates a surviving icon and
    // does not build a new one.
    expect(mainUI.getMainEnterById(DAILY)).toBe(daily);

    await gm('level', 49);
    // The parts of an icon lie in separate shared layers, so no common parent takes them along.
    // Each has to be destroyed by itself.
    expect([bounty.node, bounty.labelName, bounty.imageRedBall.node].map(part => part.destroyed)).toEqual([
      true,
      true,
      true,
    ]);
  });

  test('wait for their task to be reached, or to be complete', async () => {
    const { game, setActivity } = await openWithActivities();
    const toGo = vi.spyOn(ServiceCenter.taskService, 'getUnCompleteTaskNum');
    // Every task now counts as reached but not as complete, so the entrance that asks for
    // completion stays away.
    toGo.mockImplementation((_, mustComplete) => (mustComplete ? 1 : 0));
    await setActivity(20301, {});
    expect([RANK, SEVEN_DAYS].map(id => Boolean(game.find(`enter${id}`)))).toEqual([true, false]);

    // Now task 73 alone has something left to do, and the two entrances change places. The push
    // that follows is there to trigger the refresh.
    toGo.mockImplementation(task => (task === 73 ? 1 : 0));
    await setActivity(20301, {});
    expect([RANK, SEVEN_DAYS].map(id => Boolean(game.find(`enter${id}`)))).toEqual([false, true]);
  });

  test('animate while their red dot is lit; the flash sale lights its own until it is clicked', async () => {
    const { game, mainUI, setActivity } = await openWithActivities();
    ServiceCenter.redBallService.registerRedBallFunc(310000, () => false);
    ServiceCenter.redBallService.refreshBall(310000);
    // Until its packs have been looked at, the sale's dot is lit too.
    ServiceCenter.activityService.act44Click(22401);
    ServiceCenter.redBallService.refreshBall(690200);
    await setActivity(22401, {});
    await game.pass(700);
    const [daily, sale] = [DAILY, FLASH_SALE].map(id => mainUI.getMainEnterById(id)!);
    const playing = () => [daily, sale].map(icon => icon.spriteMC.getMovieClip() !== undefined);
    // Both dots are unlit by their own rule. The sale still plays because its `mcType` forces the
    // dot on until the first click.
    expect(playing()).toEqual([false, true]);

    // The click records the id, and the next update drops the forced dot and goes back to the real
    // state, which is unlit.
    await game.tap(sale.node);
    await game.pass(700);
    expect(playing()).toEqual([false, false]);

    for (const dot of [310000, 690200]) {
      ServiceCenter.redBallService.registerRedBallFunc(dot, () => true);
      ServiceCenter.redBallService.refreshBall(dot);
    }
    await game.pass(700);
    // A clicked sale is not silenced for good: its animation follows the dot again, like that of
    // the daily entrance.
    expect(playing()).toEqual([true, true]);
  });

  test('the first charge urges for half an hour, without a countdown that its offer would outlive', async () => {
    const { game, mainUI, setActivity } = await openWithActivities();
    // Entrance icons are renamed to `enter` and their id when they are set up, so what else lies
    // in the icon layer is a bubble.
    const bubbles = () => mainUI.boxIcon.nodes.filter(part => !part.name.startsWith('enter'));
    // Its own window would open by itself, and cover the bubble.
    vi.spyOn(ActivityUtil, 'showRechargeView').mockReturnValue();
    // Opened 29 minutes ago, the offer has one minute of its half hour left.
    await setActivity(20001, { openTime: -29 * MINUTE });
    await game.pass(1000, 250);
    expect(game.texts().filter(text => text.startsWith('00:'))).toEqual([]);
    await game.tap(bubbles()[0]);
    expect(game.find('UserInfoView')).toBeDefined();

    // With the second that passed before, this makes 30 minutes and 2 seconds since the opening.
    // The bubble has to go, while the entrance itself stays.
    await game.pass(MINUTE + 1000, 250);
    await setActivity(20001, {});
    expect(bubbles()).toEqual([]);
    expect(game.find(`enter${FIRST_CHARGE}`)).toBeDefined();

    // About 62 seconds have passed since the clock was set to 0, so an opening at one minute is
    // only just over and the bubble returns.
    await setActivity(20001, { openTime: MINUTE });
    expect(bubbles()).toHaveLength(1);
    await setActivity(20001, { act7: { time: 1 } });
    expect(bubbles()).toEqual([]);
  });

  test('the limited packs show their time beyond a day, and their bubble until they were looked at', async () => {
    const { game, mainUI, setActivity } = await openWithActivities();
    const icons = mainUI.boxIcon.nodes.length;
    // 26 hours, 5 minutes and 8 seconds, less the one second that passes next, leave 1 day and
    // 02:05:07.
    await setActivity(21801, { endTime: (26 * 60 + 5) * MINUTE + 8000 });
    await game.pass(1000, 250);
    expect(mainUI.getMainEnterById(LIMITED)?.labelName.text).toBe('1天02:05:07');
    // One node is the icon and the other its bubble. Turning the tips state off takes the bubble,
    // and ending the activity takes the icon.
    expect(mainUI.boxIcon.nodes).toHaveLength(icons + 2);

    ServiceCenter.activityService.actLimitTipsState = false;
    await game.settle();
    expect(mainUI.boxIcon.nodes).toHaveLength(icons + 1);
    await setActivity(21801, { status: ActivityState.End });
    expect(mainUI.boxIcon.nodes).toHaveLength(icons);
  });

  test.for([
    { icon: RACES, query: msgCompetition.CSCompetitionQuery },
    { icon: SECT, query: msgSect.CSSectQuery },
  ])(
    'entrance $icon comes once the server answers what it has refused at the start',
    async ({ icon, query }) => {
      // The entrance is looked for three times: after a normal start, after a start with the query
      // refused, and after 2.1 seconds in which the query can be answered. The refusal is lifted
      // right after the restart, so only the early attempts meet it.
      const { game } = await openMainScreen();
      const isShown = () => Boolean(game.find(`enter${icon}`));
      const before = isShown();
      game.world.switches.refuse[query.command] = ResultCode.ServerError;
      await restart(game);
      game.world.resetSwitches();
      const atFirst = isShown();
      await game.pass(2100, 100);
      expect([before, atFirst, isShown()]).toEqual([true, false, true]);
    },
  );
});

describe('show areas', () => {
  test('follow the flags, then the forces, then the gates; the guide hears of each change', async () => {
    const { game, mainUI, triggers } = await openMainScreen();
    const shown = () => [SHOP, MAIL, RANK, DAILY].filter(id => game.find(`enter${id}`));
    vi.spyOn(ServiceCenter.activityService, 'activityIsOpenByActId').mockReturnValue(false);
    // Areas 1 and 8 go from 1 to 0. The other flags keep their value, so the guide gets two
    // triggers and no more.
    mainUI.updateButtons([1, 0, 1, 1, 1, 1, 1, 1, 0, 1]);
    expect(shown()).toEqual([MAIL, RANK, DAILY]);
    expect(triggers).toEqual(['trigger_main_ui_area_hide 1', 'trigger_main_ui_area_hide 8']);
    expect(mainUI.activityPreview.node.visible, 'there is nothing to announce').toBe(false);

    vi.spyOn(ServiceCenter.functionOpenService, 'isOpen').mockImplementation(funId => funId !== 7);
    // Area 1 is forced on and shows the shop although all flags are 0. Area 3 is forced on as
    // well, but its gate is function 7, which is closed, and a closed gate wins.
    mainUI.forceShowButtons([null, 1, null, 1]);
    mainUI.updateButtons(allAreas(0));
    expect(shown()).toEqual([SHOP]);
    expect(triggers).toContain('trigger_main_ui_area_show 1');
    expect(mainUI.npcFinder.node.visible, 'the finder belongs to no area').toBe(true);

    // Null lifts a force, so the zero flags count again. The second call is needed because forces
    // are read only while flags are applied.
    mainUI.forceShowButtons(Array(10).fill(null));
    mainUI.updateButtons(allAreas(0));
    expect(shown()).toEqual([]);
  });

  test('an entrance that opens while its area is hidden stays hidden', async () => {
    const { gm, mainUI } = await openMainScreen('lv30');
    // The forces are set before the level rises, so the new icon is created but must start out
    // hidden. That is why its node is found and `isShown` is false.
    mainUI.forceShowButtons(allAreas(0));
    await gm('level', 50);
    expect(mainUI.getGuideNode(BOUNTY)?.isShown).toBe(false);
  });

  test('the finder is shown in the city only, and comes back folded', async () => {
    const { game, mainUI } = await openMainScreen();
    await game.tap('BoxTitle');
    await game.pass(200);
    // Guide indexes 10 to 19 belong to the finder, so 12 is one of its list entries and not an
    // entrance id.
    expect(mainUI.getGuideNode(12)?.child('labelName')).toBe(game.find('BoxContaner/副本'));

    LocationUtil.shared.switchMapUI();
    expect(game.find('BoxTitle')).toBeUndefined();
    LocationUtil.shared.switchMapUI(LocationIds.MainCity.MainCityMapView);
    await game.pass(300);
    // The title is back but the list is not: the finder is reset when it turns from hidden to
    // shown.
    expect([game.find('BoxTitle'), game.find('BoxContaner')].map(Boolean)).toEqual([true, false]);
  });
});

// The widths stand for a narrow, a wide and a very wide screen. From the first to the second the
// mail icon sinks by 130, from a bottom of 250 plus the lift to one of 200. From the second to the
// third the top right corner rises by 75, from 150 to 75, and its distance to the right edge grows
// by 130, from 46 to 176.
test.for([
  { width: 720, mail: [44, 989], topRight: [674, 191] },
  { width: 1000, mail: [44, 1119], topRight: [954, 191] },
  { width: 1201, mail: [44, 1119], topRight: [1025, 116] },
])('at a width of $width the corners move', async ({ width, mail, topRight }) => {
  const { mainUI, root } = await openMainScreen();
  root.node.setSize(width, 1278);
  const places = [MAIL, RANK].map(id => mainUI.getGuideNode(id)!).map(({ x, y }) => [x, y]);
  expect(places).toEqual([mail, topRight]);
});

// Each command meets the condition of the function announced so far, and the preview moves on to
// the next one without the screen being opened again.
test('the preview names the function that opens next, with what its gate asks', async () => {
  const { mainUI, gm } = await openMainScreen('new');
  const lines = () => [mainUI.functionPreview.labelTitle.text, mainUI.functionPreview.labelCondition.text];
  expect(lines()).toEqual(['解锁VIPBOSS', 'vip等级达到1级开启']);
  await gm('vip', 1);
  expect(lines()).toEqual(['解锁摘星楼', '开服第2天开启']);
  await gm('task', 50);
  expect(lines()[0]).toBe('解锁宗门系统');
});

test('the chat bar shows the two newest channel lines, as text', async () => {
  const { game, session, mainUI } = await openMainScreen();
  const { uid, nick } = ServiceCenter.playerService.userInfo;
  await session.push('SCChatNotify', { type: 0, uid, txt: '一' });
  await session.push('SCChatNotify', { type: 0, uid, txt: '<b>二</b>' });
  await session.push('SCChatNotify', { type: 1, uid: '9010000', txt: '私聊' });
  await session.push('SCChatNotify', { type: 3, txt: '三' });
  await game.pass(50);
  // Four messages came, the bar holds two: the private one is left out and the oldest channel line
  // has dropped off. The tags show up as typed, and the line without a sender has no name before
  // it.
  expect(mainUI.chat.chatLines.map(line => [line.imageChannel.skin, line.htmlTxt.plainText])).toEqual([
    ['atlas/chat/tb_chat3.png', `${nick}：<b>二</b>`],
    ['atlas/chat/tb_chat5.png', '三'],
  ]);
  expect(game.texts()).not.toContain('暂无消息');
});

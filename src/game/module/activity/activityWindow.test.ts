/*
 * Drives the activity window through a played game and compares its tabs and banner title with the
 * activities that are open. Changes arrive in two ways, as commands to the game or as messages
 * pushed straight into the session, and the tests read the screen after each. The mailbox, the red
 * dots and the main screen's entrance are checked as well, since they react to the same changes.
 */
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { ActivityState } from '@/core/const/activity/activity';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { loader } from '@/engine';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MainEnterScript } from '../main/MainEnterScript';

const { ActivityCommonListView: WINDOW, SevenDayMainView } = LocationIds.Activity;
const { MailMainView } = LocationIds.Mail;
const [WELFARE, WONDERS] = [70105, 70107];
const [SUMMONS, TOWER, FIRST_KILLS, LEVELS] = [20701, 20901, 21101, 20401];

/**
 * The titles of all tabs, then the banner title of the page in front.
 */
const shown = (game: Play) => [game.read('panelTitleList'), game.read('bannerTitle')[0]];

test('the tabs follow the open activities, also where one takes the place of another, and the last closes the window', async () => {
  const game = await play('new');
  // With the tower closed the window starts on two tabs, which leaves it free to come in later.
  await game.gm('activity', TOWER, 0);
  await game.open(WINDOW, { actEnterId: WONDERS, actId: FIRST_KILLS });
  await game.pass(50);
  expect([...shown(game), game.triggers.at(-1)]).toEqual([
    ['伙伴召唤', '冥域BOSS首杀'],
    '冥域首杀',
    'trigger_fuli_tab_change 1',
  ]);

  await game.session.push('SCActivityChange', {
    activityDict: { [SUMMONS]: { status: ActivityState.End }, [TOWER]: { status: ActivityState.Open } },
  });
  await game.settle();
  expect(shown(game)).toEqual([['摘星楼', '冥域BOSS首杀'], '登楼摘星']);

  // An entry without a status counts as no longer open; both go in one message, and the window
  // must close without an error.
  await game.session.push('SCActivityChange', { activityDict: { [TOWER]: {}, [FIRST_KILLS]: {} } });
  expect([game.isOpen(WINDOW), game.errors]).toEqual([false, []]);
});

test('what is left as an activity ends comes into the open mailbox, the partner for 300 summons among it', async () => {
  const game = await play('new', { mainScreen: true });
  await game.open(MailMainView);
  await game.tap('一键领取');
  await game.gm('progress', TaskType.GreatSummon, 300);
  // They have brought a pack, too.
  await game.tap('取消');
  // Time passes before the node is read, so a dot that is refreshed with a delay has caught up.
  const isLit = async () => {
    await game.pass(700, 100);
    return RedBallTree.shared.getCoreNode(300001)?.active;
  };
  expect([await isLit(), game.read('labelCount')]).toEqual([false, ['1/20']]);
  await game.gm('activity', SUMMONS, 0);
  expect([await isLit(), game.read('labelCount')]).toEqual([true, ['2/20']]);
  await game.tap('MailItem#0');
  expect(game.texts()).toEqual(expect.arrayContaining(['未领取的活动奖励']));
  // The last of the summon goals carries the partner, and its reward is resolved to the item that
  // a player is shown.
  const [partner] = ServiceCenter.cfgService.recoveryContainer.getShownItems(
    ServiceCenter.cfgService.activityContainer.getAct16Defines(SUMMONS).at(-1)!.cfgData.reward,
  );
  expect(partner.t).toBe(MaterialType.Hero);
  // Two quick taps on the claim button must still yield one partner.
  await game.doubleTap('MailInfoView/领取');
  expect([game.owned(partner), await isLit()]).toEqual([1, false]);
});

test('an activity that is not open gives way to the first tab, and with none open a tip is all', async () => {
  const game = await play('new');
  await game.gm('activity', SUMMONS, 0);
  await game.open(WINDOW, { actEnterId: WONDERS, actId: SUMMONS });
  expect(shown(game)[1]).toBe('登楼摘星');
  for (const actId of [TOWER, FIRST_KILLS, 20301]) await game.gm('activity', actId, 0);
  // Neither window opens, and each leaves its own tip: the first line below belongs to the
  // activity window, the second to the seven-day one.
  expect([await game.open(WINDOW, { actEnterId: WONDERS }), await game.open(SevenDayMainView)]).toEqual([
    undefined,
    undefined,
  ]);
  await game.pass(600, 100);
  expect(game.tips()).toEqual(['活动已结束', '活动未开启']);
});

test('a page that fails to load leaves the other tabs working, and is tried again', async () => {
  const game = await play('new');
  await game.open(WINDOW, { actEnterId: WONDERS });
  // Just the next load comes back empty; later ones work again, so the second tap on the tower
  // proves that the failure was not kept.
  vi.spyOn(loader, 'load').mockResolvedValueOnce(undefined);
  await game.tap(`tab${TOWER}`);
  expect(game.find('bannerTitle')).toBeUndefined();
  await game.tap(`tab${SUMMONS}`);
  expect(shown(game)[1]).toBe('广结仙缘');
  await game.tap(`tab${TOWER}`);
  expect(shown(game)[1]).toBe('登楼摘星');
});

test('a new level lights the tab and the entrance, without news of the activity', async () => {
  const game = await play('new', { mainScreen: true });
  // These two are closed so that both dots start dark and the level alone can light them.
  for (const actId of [20201, 21401]) await game.gm('activity', actId, 0);
  await game.pass(700, 100);
  // The entrance is fetched before the window opens and then read through this reference.
  const entrance = game.find('enter40100')!.getComponent(MainEnterScript)!;
  await game.open(WINDOW, { actEnterId: WELFARE });
  const dots = async () => {
    await game.pass(700, 100);
    return [!!game.find(`tab${LEVELS}/imageRed`), entrance.imageRedBall.node.visible];
  };
  expect(await dots()).toEqual([false, false]);
  await game.gm('level', 30);
  expect(await dots()).toEqual([true, true]);
});

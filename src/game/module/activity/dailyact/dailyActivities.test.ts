/*
 * Walks through the list of recurring events as a player would: the go button with an event closed
 * and open, the locked hunt, the rank links and a bought catch. Entries are addressed by their
 * place in the list, so the order of the config rows matters here. Where a tap starts a longer
 * way, the tests wait for the window at its end and not for a fixed time.
 */
import { JumpId } from '@content/table/ids';
import { play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { msgHunts } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity, Common, Copy, DaNaoTianGong, MonsterAttack } = LocationIds;
/**
 * Places 0 to 3 become the names under which the rows are found on screen.
 */
const [DEMONS, GHOSTS, MONSTER_ATTACK, DNTG] = [0, 1, 2, 3].map(place => `DailyActivityItem#${place}`);

async function openList() {
  const game = await play('rich', { mainScreen: true });
  await game.open(Activity.DailyActivityView);
  await game.pass(500, 100);
  return game;
}

test.for([
  { entry: DEMONS, actId: 10001, leadsTo: Copy.MainCopyMapUI, isRed: false },
  { entry: GHOSTS, actId: 10101, leadsTo: Copy.MainCopyMapUI, isRed: false },
  { entry: MONSTER_ATTACK, actId: 10201, leadsTo: MonsterAttack.MonsterAttackMapUIView, isRed: true },
  { entry: DNTG, actId: 10301, leadsTo: DaNaoTianGong.DNTGMapUIView, isRed: true },
])('event $actId is reached only while it is open', async ({ entry, actId, leadsTo, isRed }) => {
  const game = await openList();
  const { activityService } = ServiceCenter;
  // All activities of the type are closed, not just the one under test, because the row accepts
  // the first open one it finds.
  for (const open of activityService.getActIdsByActTypeId(activityService.getActTypeIdByActId(actId)!))
    await game.gm('activity', open, 0);
  await game.tap(`${entry}/btnGo`);
  await game.pass(700, 100);
  // The tap on a closed event leaves the list standing, and no dot invites to it.
  expect([game.isOpen(Activity.DailyActivityView), game.find(`${entry}/imageRed`)]).toEqual([
    true,
    undefined,
  ]);

  await game.gm('activity', actId, 1);
  // The same opening lights the dot for the two map events and leaves the hunts dark.
  expect(!!game.find(`${entry}/imageRed`)).toBe(isRed);
  await game.tap(`${entry}/btnGo`);
  // Both halves matter: the destination has to be there and the list has to be gone.
  await until(game, () => game.isOpen(leadsTo) && !game.isOpen(Activity.DailyActivityView));
});

test('a hunt that is still closed says what opens it, in the list and as a source, and leads nowhere', async () => {
  const game = await play('rich', { mainScreen: true });
  // This progress opens the demons and leaves the ghosts seven tasks short, so one list shows both
  // states.
  await game.gm('task', 70);
  await game.open(Activity.DailyActivityView);
  expect(game.read(GHOSTS)).toContain('7个任务后开启');
  expect(game.find(`${GHOSTS}/btnGo`)).toBeUndefined();
  expect(game.find(`${DEMONS}/btnGo`)).toBeDefined();
  // The jump from elsewhere must give the same reason as the row, and must not switch to the map.
  await CommonViewUtil.jumpToView(JumpId.GhostHunt);
  expect([game.tips(), game.isOpen(Copy.MainCopyMapUI)]).toEqual([['7个任务后开启'], false]);
});

test('the way to the ghosts ends at one, and its fight leads on to the next', async () => {
  const game = await play('rich', { mainScreen: true });
  // Not awaited: the test follows the windows instead.
  void CommonViewUtil.jumpToView(JumpId.GhostHunt);
  await opening(game, Activity.GrabGhostInfoView);
  await game.tap('btnFight');
  // The window is gone at once, before the fight has been shown.
  expect(game.isOpen(Activity.GrabGhostInfoView)).toBe(false);
  await opening(game, Common.CommonBattleResultView);
  await opening(game, Activity.GrabGhostInfoView);
  // The ghost window has come up twice by now, but one tap on fight means one request.
  expect(game.sent(msgHunts.CSHuntsBattle).length).toBe(1);
});

test.for([
  { entry: MONSTER_ATTACK, rewards: Activity.DailyActRankView },
  { entry: DNTG, rewards: DaNaoTianGong.DNTGRewardView },
])('the rank link opens $rewards', async ({ entry, rewards }) => {
  const game = await openList();
  // The two rows cover both branches of the rank link, the shared bracket window and the event's
  // own.
  await game.tap(`${entry}/labelRank`);
  await opening(game, rewards);
});

test('a catch that is bought shows in the count', async () => {
  const game = await openList();
  // Parsing stops at the slash, so "3/10" gives 3, the catches left.
  const count = () => Number.parseInt(game.read(`${DEMONS}/labelCount`)[0], 10);
  // Some catches are marked as used, and the next line gives what a purchase costs.
  await game.gm('times', TimesId.GrabFree, 2);
  await game.gm('give', ResourceId.Grap, 1);
  const before = count();
  await game.tap(`${DEMONS}/btnAdd`);
  await game.pass(500, 100);
  await game.tap('确定');
  expect(count()).toBe(before + 1);
});

/*
 * Plays escorts from end to end: clients enter a world, send requests, and the answers, refusals
 * and pushed messages are checked. Each test opens a world of its own, so none depends on what
 * another left behind. Time is moved on with pass, which lets cars arrive and robots act without
 * waiting.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { ESCORT, EscortRefusal, EscortReportId, HELPER_THANKS } from '@/core/const/sect/escort';
import { SectRefusal } from '@/core/const/sect/sect';
import { TimesId } from '@/core/const/TimesId';
import { msgEscort, msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ESCORT_TOKEN } from '@/services/escort/formulas';
import { HOME_SID } from '../gate/servers';
import { MINUTE } from '../kit/calendar';
import { resource } from '../ledger/grant';
import { countOf } from '../ledger/pay';
import { joinSect, sectOf } from '../ledger/sect/sects';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import type { World } from '../World';
import { ESCORT_ACTIVITY, runOfOwner } from './road';

const { CSEscortClaim, CSEscortGetHelp, CSEscortQuery, CSEscortReplay } = msgEscort;
const { CSEscortRob, CSEscortSeize, CSEscortStart, CSEscortUpgrade } = msgEscort;

/**
 * Just the amounts, in the order of the awards, so a comparison also checks that order.
 */
const counts = ({ awards }: { awards: readonly { n: number }[] }) => awards.map(({ n }) => n);
const mailsOf = (client: TestClient) =>
  client
    .heard('SCMailAddNotice')
    .flatMap(notice => notice.addMails.filter(({ id }) => id === ESCORT.seizedMail));

/**
 * The clock moves before the tick, so that the tick finds everything that has fallen due by then.
 */
function pass(world: World, ms: number): void {
  world.shiftClock(ms);
  world.tick();
}

test('a raise takes tokens where they suffice, else ingots, and ends at the top', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'lv30');
  await client.gm('give', `${ResourceId.Gold} 1000`);
  await client.gm('give', `${ESCORT_TOKEN.id} 2`);
  const owned = () =>
    world.turn(turn =>
      [ESCORT_TOKEN, resource(ResourceId.Gold, 0)].map(item => countOf(turn.role(client.role.uid)!, item)),
    );
  // The ingots are measured after the gift, since the player may have had some before.
  const [, ingots] = owned();
  expect((await client.ask(CSEscortUpgrade)).car).toMatchObject({ id: 2, lucky: 0 });
  expect((await client.ask(CSEscortUpgrade, { isTop: true })).car!.id).toBe(5);
  // One token is left although ingots were spent: tokens too few for a raise stay untouched. The
  // elements are evaluated in order, so the count is taken after the refused raise and shows that
  // it cost nothing.
  expect([await client.codeOf(CSEscortUpgrade), owned()]).toEqual([ResultCode.AtTheLimit, [1, ingots - 480]]);
});

test('a run outlasts a restart and the closing hour, and pays once', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'escort-'));
  // Registered at once, so that the folder goes even if the test fails.
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  const dataFile = join(folder, 'world.db');
  const before = await openTestWorld({ dataFile });
  const driver = await TestClient.enter(before, 'rich');
  await driver.ask(CSEscortUpgrade, { isTop: true });
  await driver.ask(CSEscortStart);
  // On the road, both a second start and an early claim are refused.
  expect([await driver.codeOf(CSEscortStart), await driver.codeOf(CSEscortClaim)]).toEqual([
    EscortRefusal.OnTheRoad,
    EscortRefusal.NotArrived,
  ]);
  // Closed before the same file is opened again; the second world knows the run only from there.
  before.close();

  const world = await openTestWorld({ dataFile });
  const client = await TestClient.enter(world, 'rich');
  // From here the activity is closed, yet the run that began before is still paid; only a new
  // start is refused.
  await client.gm('activity', `${ESCORT_ACTIVITY} 0`);
  pass(world, 15 * MINUTE);
  const claim = await client.ask(CSEscortClaim);
  // The whole load is paid, and the car is back at 1 although it set out at the top.
  expect([counts(claim), claim.car!.id]).toEqual([[300, 50, 100_000], 1]);
  expect([await client.codeOf(CSEscortClaim), await client.codeOf(CSEscortStart)]).toEqual([
    ResultCode.AlreadyClaimed,
    ResultCode.ActivityClosed,
  ]);
});

test('one player robs another, whose sect mate avenges him once; loss and rest make the whole load', async () => {
  const world = await openTestWorld();
  const [owner, robber, mate] = [
    await TestClient.enter(world, 'new'),
    await TestClient.enter(world, 'lv30'),
    await TestClient.enter(world, 'rich'),
  ];
  const { uid } = owner.role;
  const sectUid = mate.act(role => sectOf(role)!.uid);
  // An escort needs a sect, so the owner first has to join that of his later helper.
  expect(await owner.codeOf(CSEscortStart)).toBe(SectRefusal.NoSect);
  await owner.ask(msgSect.CSSectApply, { sectUid });
  await owner.ask(CSEscortStart);
  expect(await mate.codeOf(CSEscortRob, { uid })).toBe(EscortRefusal.SameSect);

  const robbery = await robber.ask(CSEscortRob, { uid });
  const [{ time, log }] = owner.heard('SCEscortLog');
  // The loss is three tenths of the load: 18 of 60, 3 of 10 and 6000 of 20,000.
  expect([counts(robbery), log.uid]).toEqual([[18, 3, 6000], robber.role.uid]);
  // The time in the log names the robbery, and a sect mate may watch the same battle by it.
  expect((await mate.ask(CSEscortReplay, { time })).battle).toEqual(robbery.battle);
  expect([
    await robber.codeOf(CSEscortRob, { uid }),
    await robber.codeOf(CSEscortSeize, { uid, time }),
  ]).toEqual([EscortRefusal.Robbed, EscortRefusal.NotAMate]);
  // Without awards the owner has lost to his robber. The robbery stays open, so his mate can still
  // avenge it below.
  expect((await owner.ask(CSEscortSeize, { uid, time })).awards).toEqual([]);

  await owner.ask(CSEscortGetHelp, { time });
  expect(await owner.codeOf(CSEscortGetHelp, { time })).toBe(EscortRefusal.JustCalled);
  // The call reaches the sect mate but not the robber.
  expect([mate, robber].map(client => client.heard('SCChatEscortNotify').length)).toEqual([1, 0]);
  // The helper gets thanks only; what he wins back goes to the owner by mail.
  expect((await mate.ask(CSEscortSeize, { uid, time })).awards).toMatchObject([HELPER_THANKS]);
  expect(await owner.codeOf(CSEscortSeize, { uid, time })).toBe(EscortRefusal.Seized);
  pass(world, 15 * MINUTE);
  // The claim pays what the robber left: 42 and 18 make 60, 7 and 3 make 10, 14,000 and 6000 make
  // 20,000.
  expect(counts(await owner.ask(CSEscortClaim))).toEqual([42, 7, 14_000]);
  expect(mailsOf(owner).map(counts)).toEqual([[18, 3, 6000]]);
});

test('an owner who beats his robber is paid the loss at once', async () => {
  const world = await openTestWorld();
  const [owner, robber] = [await TestClient.enter(world, 'new'), await TestClient.enter(world, 'lv30')];
  const rich = await TestClient.enter(world, 'rich');
  await owner.ask(msgSect.CSSectApply, { sectUid: (await rich.ask(msgSect.CSSectQuery)).sect!.sectUid });
  await owner.ask(CSEscortStart);
  const { uid } = owner.role;
  await robber.ask(CSEscortRob, { uid });
  const [{ time }] = owner.heard('SCEscortLog');
  // Raised only after the robbery: the robber has to win the first battle and lose the second.
  await owner.gm('level', '200');
  expect(counts(await owner.ask(CSEscortSeize, { uid, time }))).toEqual([18, 3, 6000]);
  // Paid in the answer itself, the loss must not come by mail as well.
  expect([owner.heard('SCEscortLog')[0].log.isSeize, mailsOf(owner)]).toEqual([true, []]);
});

// The second column holds the car and the time it still has to go, where 0 means arrived.
test.for([
  ['a car at the top', '5 600', EscortRefusal.Guarded],
  ['one that has arrived', '2 0', EscortRefusal.CarGone],
  ['a sixth of the day', '2 600', ResultCode.NoTimesLeft],
] as const)('nobody robs %s', async ([, car, code]) => {
  const world = await openTestWorld();
  const [owner, robber] = [await TestClient.enter(world, 'lv30'), await TestClient.enter(world, 'rich')];
  await owner.gm('escort', car);
  // All five robberies of the day are spent in each case. The first two still get their own
  // refusals, so the state of the car is checked before the day's count.
  await robber.gm('times', `${TimesId.EscortRob} 5`);
  expect(await robber.codeOf(CSEscortRob, { uid: owner.role.uid })).toBe(code);
});

test('robots keep the road full, rob each other, and rob a player who is away', async () => {
  const world = await openTestWorld();
  const [watcher, away] = [await TestClient.enter(world, 'rich'), await TestClient.enter(world, 'new')];
  await away.ask(msgSect.CSSectApply);
  await away.ask(CSEscortStart);
  away.close();
  world.turn(turn => {
    // Sets the raid on the absent player a minute ahead, so that it surely falls within the time
    // played below.
    runOfOwner(turn.role(away.role.uid)!)!.raidTime = turn.now + MINUTE;
  });
  await watcher.ask(CSEscortQuery);
  // Ninety single ticks rather than one leap, so that robots get their turn in each minute.
  for (let minute = 0; minute < 90; minute++) pass(world, MINUTE);
  const reports = watcher.heard('SCEscortReport').map(({ report }) => report);
  expect(new Set(reports.map(({ id }) => id)).size).toBe(3);
  expect(reports.filter(({ id }) => id === EscortReportId.Robbed).length).toBeGreaterThan(1);
  expect(Object.keys((await watcher.ask(CSEscortQuery)).carDict).length).toBeGreaterThan(6);
  // Signing in again shows the owner that he was robbed while away.
  expect((await (await TestClient.enter(world, 'new')).ask(CSEscortQuery)).car!.beRob).toBe(true);
});

test('a robot of the sect answers a call that no player has', async () => {
  const world = await openTestWorld();
  const [owner, robber] = [await TestClient.enter(world, 'new'), await TestClient.enter(world, 'lv30')];
  await owner.ask(CSEscortQuery);
  // Puts the owner into a robot's sect, so that a robot is there to answer his call.
  world.turn(turn => joinSect(turn.role(owner.role.uid)!, sectOf(turn.robots(HOME_SID)[0])!));
  await owner.ask(CSEscortStart);
  await robber.ask(CSEscortRob, { uid: owner.role.uid });
  await owner.ask(CSEscortGetHelp, { time: owner.heard('SCEscortLog')[0].time });
  pass(world, MINUTE);
  // One mail and the mark in the log show that the robot won, within a minute of the call.
  expect([mailsOf(owner).length, owner.heard('SCEscortLog')[0].log.isSeize]).toEqual([1, true]);
});

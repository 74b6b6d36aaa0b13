/*
 * Plays the life of sects through clients of a test world, from founding to dismissal, along with
 * robots, beasts, boxes and tasks. Most tests begin with `openSect`, where a new player founds a
 * sect and `admit` brings in further accounts with a given job. They then send requests and
 * compare replies, result codes and the notices that the other clients heard. Time is moved with
 * `world.shiftClock`, and `world.tick` lets the world do what has become due, so the order of the
 * two matters.
 */
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { SectRefusal } from '@/core/const/sect/sect';
import { SectJob } from '@/core/const/social/social';
import { msgPlayer, msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR, MINUTE } from '../kit/calendar';
import { powerOfRole } from '../ledger/power';
import { giveBossBox } from '../ledger/sect/sectBoxes';
import { passingDataFile } from '../testing/forkWorld';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';

const { Slave, Worker, Leader, Manager, Boss } = SectJob;
/**
 * A charter that passes every check. Tests that expect a refusal spread it and spoil one field, so
 * that the code can come from that field alone.
 */
const CHARTER = { sectName: '问心斋', flag: 2, flagName: '心' };

/**
 * Gives undefined for a client without a sect.
 */
const sectOf = async (client: TestClient) => (await client.ask(msgSect.CSSectQuery)).sect;
const uidOf = (client: TestClient) => client.role.uid;

/**
 * With a `dataFile` the world can be closed and opened again from the same data.
 */
async function openSect(dataFile?: string) {
  const world = await openTestWorld({ dataFile });
  const master = await TestClient.enter(world, 'new');
  // Founding costs something: a client without this gift gets NotEnoughItems for the same charter.
  await master.gm('give', `${ResourceId.Diamond} 1000`);
  const { sectUid } = (await master.ask(msgSect.CSSectCreate, CHARTER)).sect;
  async function admit(account: string, job = Slave) {
    const client = await TestClient.enter(world, account);
    // A new sect asks for no power, so the application makes the client a member at once, as a
    // Slave. The master then gives the wanted job.
    await client.ask(msgSect.CSSectApply, { sectUid });
    await master.ask(msgSect.CSSectJob, { uid: uidOf(client), job });
    return client;
  }
  // Reckoned within a turn of the world, not taken from what the client was told.
  const powerOf = (client: TestClient) => world.turn(turn => powerOfRole(turn.role(uidOf(client))!));
  return { world, master, sectUid, admit, powerOf };
}

test('two players see each other join, rise, be sent away and lose their sect', async () => {
  const { master, sectUid, admit } = await openSect();
  const guest = await admit('guest', Leader);
  // `heard` hands out what has come since it was last asked, which is why a single quit notice is
  // expected both after the kick and after the dismissal.
  const jobs = (client: TestClient) =>
    client.heard('SCScetChange').map(({ sect }) => sect?.members?.members.map(({ job }) => job));
  // The master hears of the guest's joining first, still as a Slave. The guest's one change is the
  // promotion: his own joining reaches him as a reply.
  expect(jobs(master)[0]).toEqual([Boss, Slave]);
  expect(jobs(guest)).toEqual([[Boss, Leader]]);

  await master.ask(msgSect.CSSectKick, { uid: uidOf(guest) });
  expect([guest.heard('SCScetQuitPush').length, await sectOf(guest)]).toEqual([1, undefined]);

  // A player who was sent away may come back at once; `expelled` keeps off robots.
  await guest.ask(msgSect.CSSectApply, { sectUid });
  await master.ask(msgSect.CSSectDismiss);
  expect([guest.heard('SCScetQuitPush').length, await sectOf(guest), await sectOf(master)]).toEqual([
    1,
    undefined,
    undefined,
  ]);
  // The uid of a dismissed sect isn't simply unknown to the client: it gets a code of its own.
  expect(await guest.codeOf(msgSect.CSSectApply, { sectUid })).toBe(SectRefusal.Gone);
  const params = [CHARTER.sectName, master.role.nick];
  // Exactly one mail notice in the whole test, with the name of the sect and that of its master.
  expect(guest.heard('SCMailAddNotice')).toMatchObject([{ addMails: [{ id: 5, params }] }]);
});

test('the members hear of a new name of their master', async () => {
  const { master, admit } = await openSect();
  const guest = await admit('guest');
  // Throws away the changes heard while joining, so that only the one from the renaming is left to
  // compare.
  guest.heard('SCScetChange');
  await master.ask(msgPlayer.CSPlayerRename, { nick: '云中鹤' });
  expect(guest.heard('SCScetChange').map(({ sect }) => sect?.leaderName)).toEqual(['云中鹤']);
});

// The deeds stand in the order of `codes` below, because the two lists are compared entry by
// entry.
test.each([
  [Worker, []],
  [Leader, ['notice', 'power', 'promote']],
  [Manager, ['notice', 'power', 'promote', 'upgrade', 'beast', 'kick']],
])('job %i may do just %j', async (job, allowed) => {
  const { master, admit } = await openSect();
  const [actor, uid] = [await admit('actor', job), uidOf(await admit('junior'))];
  // Enough for the upgrade and the beast, so that a Manager isn't refused for lack of wealth.
  await master.gm('wealth', '200000');
  // The requests run in this order, and later ones build on earlier ones. The upgrade comes before
  // the beast, which a sect of level 1 can't wake yet; the kick comes last, because the promotion
  // and the transfer need the junior as a member.
  const codes = {
    notice: await actor.codeOf(msgSect.CSSectSetting, { notice: '' }),
    power: await actor.codeOf(msgSect.CSSectSetting, { applyPower: 0 }),
    promote: await actor.codeOf(msgSect.CSSectJob, { uid, job: Worker }),
    makeEqual: await actor.codeOf(msgSect.CSSectJob, { uid, job }),
    demoteMaster: await actor.codeOf(msgSect.CSSectJob, { uid: uidOf(master), job: Slave }),
    kickMaster: await actor.codeOf(msgSect.CSSectKick, { uid: uidOf(master) }),
    upgrade: await actor.codeOf(msgSect.CSSectUpgrade),
    beast: await actor.codeOf(msgSect.CSSectbeastActivate, { beastId: 1 }),
    transfer: await actor.codeOf(msgSect.CSSectTransfer, { uid }),
    dismiss: await actor.codeOf(msgSect.CSSectDismiss),
    kick: await actor.codeOf(msgSect.CSSectKick, { uid }),
  };
  // Whatever isn't refused for lack of right must succeed with 0. So the right has to be checked
  // before other conditions: a Worker who asks for the beast at level 1 gets NoRight, not NotOpen,
  // and a Manager who names a second Manager gets NoRight, not NoSeat.
  const notRefused = Object.entries(codes).filter(([, code]) => code !== ResultCode.NoRight);
  expect(notRefused).toEqual(allowed.map(deed => [deed, 0]));
});

test('names, flags, seats and the power that is asked for are checked', async () => {
  const { world, master, sectUid, admit } = await openSect();
  // The first guest takes the one seat of a Manager, on which the NoSeat case below relies.
  const [, second] = [await admit('first', Manager), await admit('second')];
  const stranger = await TestClient.enter(world, 'stranger');
  // One unit stands for ten thousand, more than a new role has.
  await master.ask(msgSect.CSSectSetting, { applyPower: 1 });
  // The stranger has nothing to pay with. Names and flags are therefore checked before the price,
  // and only the faultless charter gets as far as NotEnoughItems.
  const found = (more: object) =>
    stranger.codeOf(msgSect.CSSectCreate, { ...CHARTER, sectName: '别院', ...more });
  // All requests are sent while this list is built, and the loop merely awaits the answers. That
  // works because each is refused and leaves nothing behind that could change the next.
  for (const [asked, code] of [
    [found({ sectName: CHARTER.sectName }), ResultCode.NameTaken],
    [found({ sectName: '<b>{p0}' }), ResultCode.NameCharacters],
    [found({ flagName: 'A' }), SectRefusal.BadFlagName],
    [found({ flag: 5 }), ResultCode.BadRequest],
    [found({}), ResultCode.NotEnoughItems],
    [stranger.codeOf(msgSect.CSSectApply, { sectUid }), SectRefusal.TooWeak],
    [stranger.codeOf(msgSect.CSSectpartyEat, { partyId: 1 }), SectRefusal.NoSect],
    [second.codeOf(msgSect.CSSectApply), SectRefusal.AlreadyInSect],
    [master.codeOf(msgSect.CSSectJob, { uid: uidOf(second), job: Manager }), SectRefusal.NoSeat],
    [master.codeOf(msgSect.CSSectKick, { uid: uidOf(stranger) }), SectRefusal.NotAMember],
    [master.codeOf(msgSect.CSSectQuit), SectRefusal.MasterStays],
    [master.codeOf(msgSect.CSSectUpgrade), SectRefusal.NoWealth],
    [master.codeOf(msgSect.CSSectSetting, { notice: '长'.repeat(101) }), ResultCode.BadRequest],
  ] as const)
    expect(await asked).toBe(code);
  // Without a uid the choice of the sect is left to the world, which has to pass over the one that
  // asks for more than the stranger has.
  expect((await stranger.ask(msgSect.CSSectApply)).sect?.applyPower).toBe(0);
});

test('robots come to a new sect, wear its name, and stay away once they are sent off', async () => {
  const { world, master } = await openSect();
  // Each round ticks before it moves the clock, so two minutes mean looks at minute 0 and minute
  // 1.
  async function robotsAfter(minutes: number) {
    for (let minute = 0; minute < minutes; minute++) {
      world.tick();
      world.shiftClock(MINUTE);
    }
    // The master stands first in the list and is left out.
    return (await sectOf(master))!.members!.members.slice(1).map(({ uid }) => uid);
  }
  // The look at minute 0 sets the time 30 seconds ahead, and the one at minute 1 lets the first
  // robot in.
  const [uid] = await robotsAfter(2);
  const { ghostDict } = await master.ask(msgPlayer.CSGhostQuery, { queryDict: { [uid]: { sect: true } } });
  expect(ghostDict[uid].sect?.name).toBe(CHARTER.sectName);
  await master.ask(msgSect.CSSectKick, { uid });
  // An applicant takes two looks, one to set the time and one to join, so twenty are more than
  // enough for five. The count stops there because `takeApplicant` lets in no more robots than
  // that.
  const robots = await robotsAfter(20);
  expect([robots.length, robots.includes(uid)]).toEqual([5, false]);
});

test('when the free robots are used up, later founders draw from the robots’ own sects only', async () => {
  const { world, master } = await openSect();
  await TestClient.enter(world, 'rich');
  const third = await TestClient.enter(world, 'lv30');
  // This account enters as a member of a sect and has to leave it before it can found its own.
  await third.ask(msgSect.CSSectQuit);
  await third.ask(msgSect.CSSectCreate, { ...CHARTER, sectName: '望舒台' });
  for (let minute = 0; minute < 20; minute++) {
    world.tick();
    world.shiftClock(MINUTE);
  }
  const { sectPlains } = await master.ask(msgSect.CSSectFind);
  const sizes = Object.fromEntries(sectPlains.map(({ sectName, memberNum }) => [sectName, memberNum]));
  // Each founder's sect ends with 6: the founder and five robots. The match looks at the named
  // sects alone, so others in the list don't disturb it.
  expect(sizes).toMatchObject({ 万宝楼: 6, 问心斋: 6, 望舒台: 6, 青云门: 11, 凌霄阁: 12 });
});

test('a robot master wakes the first beast with what a day of feasts has brought', async () => {
  const world = await openTestWorld();
  // This account belongs to a sect with a robot as its master, so the upkeep of `keepHouse` can be
  // watched through it.
  const elder = await TestClient.enter(world, 'lv30');
  await elder.gm('wealth', '10000');
  // The clock moves first, so that the tick already sees the new time.
  const guardAfter = async (ms: number) => {
    world.shiftClock(ms);
    world.tick();
    return (await elder.ask(msgSect.CSSectbeastQuery)).putonBeastId;
  };
  // The waits add up. After an hour nothing has been bought, and 0 means that no beast is on
  // guard. A day later the stored feast is of an earlier day, which lets `keepHouse` spend the
  // wealth and put beast 1 on guard.
  expect([await guardAfter(HOUR), await guardAfter(DAY)]).toEqual([0, 1]);
});

test('a sect outlasts a restart under the master it was handed to, and nothing of the day comes twice', async () => {
  // Both worlds are opened on this file, the second after the first has been closed.
  const dataFile = passingDataFile();
  const { world, master, admit } = await openSect(dataFile);
  const guest = await admit('guest');
  await master.gm('wealth', '100000');
  await master.gm('pay', '7');
  // The level has to rise before the beast can be woken, and the beast has to be awake before it
  // goes on guard.
  await master.ask(msgSect.CSSectUpgrade);
  await master.ask(msgSect.CSSectbeastActivate, { beastId: 1 });
  await master.ask(msgSect.CSSectbeastPuton, { beastId: 1 });
  await master.ask(msgSect.CSSectpartyEat, { partyId: 2 });
  await master.ask(msgSect.CSSecttaskStart, { taskIdx: 0 });
  // Comes last, because from here on the founder is no longer the master, and the records are
  // taken in that state.
  await master.ask(msgSect.CSSectTransfer, { uid: uidOf(guest) });
  // Everything the client can ask about its sect: members, feast, beasts, boxes and tasks.
  // Comparing whole replies also catches a field that is lost in saving.
  const records = (client: TestClient) =>
    Promise.all([
      client.ask(msgSect.CSSectQuery),
      client.ask(msgSect.CSSectpartyQuery),
      client.ask(msgSect.CSSectbeastQuery),
      client.ask(msgSect.CSSectboxQuery),
      client.ask(msgSect.CSSecttaskQuery),
    ]);
  const before = await records(master);
  world.close();

  // The same account as in `openSect`, so it finds its old role again.
  const founder = await TestClient.enter(await openTestWorld({ dataFile }), 'new');
  expect(await records(founder)).toEqual(before);
  // The founder stays a mere member after the restart, and the feast eaten before it still counts
  // against the day.
  expect([
    before[0].sect?.leaderUid,
    await founder.codeOf(msgSect.CSSectDismiss),
    await founder.codeOf(msgSect.CSSectpartyEat, { partyId: 2 }),
  ]).toEqual([uidOf(guest), ResultCode.NoRight, ResultCode.NoTimesLeft]);
});

test('the beast on guard strengthens every member until he leaves, and takes no fruit beyond its top', async () => {
  const { master, admit, powerOf } = await openSect();
  const guest = await admit('guest');
  const before = powerOf(guest)!;
  await master.gm('wealth', '100000');
  // The wealth is there already, so it is the level of the sect that keeps the beast shut.
  expect(await master.codeOf(msgSect.CSSectbeastActivate, { beastId: 1 })).toBe(ResultCode.NotOpen);
  await master.ask(msgSect.CSSectUpgrade);
  await master.ask(msgSect.CSSectbeastActivate, { beastId: 1 });
  await master.ask(msgSect.CSSectbeastPuton, { beastId: 1 });
  const guarded = powerOf(guest)!;
  await master.gm('give', '120000027 90000');
  // Level 20 with nothing left over: at the top no experience is kept towards a further level.
  expect((await master.ask(msgSect.CSSectbeastUpgrade, { beastId: 1 })).beast).toEqual({
    id: 1,
    level: 20,
    exp: 0,
  });
  expect((await master.ask(msgSect.CSSectQuery)).devote).toBeLessThan(60_000 * 50);
  // Two gains one after the other: first from putting the beast on guard, then from its rise in
  // level.
  expect([guarded > before, powerOf(guest)! > guarded]).toEqual([true, true]);
  await guest.ask(msgSect.CSSectQuit);
  // Exactly the old value: leaving takes the whole gain away again, that of the upgrade included.
  expect(powerOf(guest)).toBe(before);
});

test('a box reaches every member once, lasts half a day, and stays behind with the sect', async () => {
  const { world, master, admit } = await openSect();
  const guest = await admit('guest');
  const boxes = async (client: TestClient) => (await client.ask(msgSect.CSSectboxQuery)).claimBoxes;
  await master.gm('pay', '7');
  // Puts an hour between the two boxes, so that further down one has run out while the other still
  // lasts.
  world.shiftClock(HOUR);
  world.turn(turn => giveBossBox(turn.role(uidOf(master))!, 'mingyu', 75));
  const [gift, spoils] = await boxes(guest);
  // The older box comes first in the list, and the guest has heard of both, though neither was his
  // doing.
  expect([gift.id, spoils.id, guest.heard('SCSectboxChange').length]).toEqual([20005, 10003, 2]);
  expect((await master.ask(msgSect.CSSectboxQuery)).boxScore).toBe(155);
  // Three claims are sent at once and answered in order: without a uid there is nothing to claim,
  // the gift is handed over, and the second try finds it gone.
  const claims = [{}, gift, gift].map(({ boxUid }: { boxUid?: number }) =>
    guest.codeOf(msgSect.CSSectboxClaim, { boxUid }),
  );
  expect(await Promise.all(claims)).toEqual([ResultCode.ConditionNotMet, 0, SectRefusal.BoxGone]);

  world.shiftClock(11 * HOUR);
  // The gift is now 12 hours old and the spoils are 11. The master is asked because he hasn't
  // claimed the gift: for him it can be missing only through its age.
  expect((await boxes(master)).map(({ id }) => id)).toEqual([spoils.id]);
  await guest.ask(msgSect.CSSectQuit);
  await guest.ask(msgSect.CSSectApply);
  // Joining anew doesn't bring back the spoils, which the guest had left unclaimed.
  expect(await boxes(guest)).toEqual([]);
});

test('accepted tasks outlast a refresh and the night, and a young sect runs two at once', async () => {
  const { world, master } = await openSect();
  const start = (taskIdx: number) => master.codeOf(msgSect.CSSecttaskStart, { taskIdx });
  const claim = (taskIdx: number) => master.codeOf(msgSect.CSSecttaskClaim, { taskIdx });
  // A running task can't be started again. Tasks 0 and 3 fill both places, so a third is refused,
  // and claiming right after the start comes too early.
  expect([await start(0), await start(0), await start(3), await start(1), await claim(0)]).toEqual([
    0,
    ResultCode.BadRequest,
    0,
    SectRefusal.TooManyTasks,
    ResultCode.ConditionNotMet,
  ]);
  const { tasks } = await master.ask(msgSect.CSSecttaskRefresh);
  world.shiftClock(DAY);
  world.tick();
  const next = (await master.ask(msgSect.CSSecttaskQuery)).tasks;
  // Only the two accepted tasks are compared; the others may change with the refresh and the new
  // day.
  expect([next[0], next[3]]).toEqual([tasks[0], tasks[3]]);
  // The day that has passed was long enough to finish the task, and its reward is given once.
  expect([await claim(0), await claim(0)]).toEqual([0, ResultCode.AlreadyClaimed]);
});

test("a VIP's tasks have two stars or more", async () => {
  const { master } = await openSect();
  await master.gm('give', `${ResourceId.Gold} 2000`);
  // The fewest stars over 25 refreshes, since a single one could lack the lowest kind by chance.
  // The second expectation thus also needs a task with exactly two stars to turn up.
  async function fewestStars(): Promise<number> {
    const stars = [];
    for (let draws = 0; draws < 25; draws++)
      stars.push(...(await master.ask(msgSect.CSSecttaskRefresh)).tasks.map(({ star }) => star));
    return Math.min(...stars);
  }
  expect(await fewestStars()).toBe(1);
  await master.gm('vip', '1');
  expect(await fewestStars()).toBe(2);
});

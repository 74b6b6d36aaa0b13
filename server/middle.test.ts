/*
 * Tests progress, mail, rank boards and the schedule, each through a world of its own. Clients
 * send the messages a player would send, `world.turn` reaches the ledger directly where no message
 * fits, and `shiftClock` moves time on. Features can be passed to the world, which is how a test
 * slips in a listener that records what happens. The last test reaches the same four through
 * console orders.
 */
import { describe, expect, it } from 'vitest';
import { GameConst } from '@/core/const/GameConst';
import { ResourceId } from '@/core/const/items';
import { MailId, MailRefusal } from '@/core/const/social/mail';
import { RankRefusal, RankType } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgMail, msgRank } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import schedule from './feature/schedule';
import { clockText, DAY, HOUR, MINUTE } from './kit/calendar';
import { gatherFeatures } from './kit/Features';
import { feature } from './kit/feature';
import { closeEvent, openEvent, type TimedEvent } from './kit/schedule';
import { daily, serverDays, type Timetable, weekly } from './kit/timetable';
import { resource } from './ledger/grant';
import { pay } from './ledger/pay';
import { has, totalOf } from './ledger/progress';
import { sendMail } from './ledger/social/mail';
import { openTestWorld } from './testing/openTestWorld';
import { TestClient } from './testing/TestClient';

const ingots = (n: number) => resource(ResourceId.Gold, n);

describe('progress', () => {
  it('adds deeds up, keeps a holding that was reached, and counts a day once', async () => {
    const counts: Record<number, number> = {};
    const tasks = feature({
      // `advance` turns the old count into the new one, so the listener stores a number per kind
      // and needn't know whether that kind adds up or keeps its highest. Other accounts are left
      // out, as their deeds would run into the same counts.
      onProgress(role, { kind, advance }) {
        if (role.account === 'tester') counts[kind] = advance(counts[kind] ?? 0);
      },
    });
    const world = await openTestWorld({ features: [...(await gatherFeatures()), tasks] });
    await TestClient.enter(world);
    // The second entry on the same day must not count, so `LoginDay` reaches 2 only through the
    // shifted day.
    const { uid } = (await TestClient.enter(world)).role;
    world.shiftClock(DAY);
    const friends = world.turn(turn => {
      const role = turn.role(uid)!;
      // Payments add up, 3 + 4 = 7, while a holding keeps its peak for tasks: 5 friends, then 2,
      // still count as 5. `totalOf` gives the present 2.
      for (const n of [3, 4]) pay(role, [ingots(n)]);
      for (const n of [5, 2]) has(role, TaskType.Friends, n);
      return totalOf(role, TaskType.Friends);
    });
    const { Level, IngotsSpent, Friends, LoginDay } = TaskType;
    expect(counts).toMatchObject({ [Level]: 1, [IngotsSpent]: 7, [Friends]: 5, [LoginDay]: 2 });
    expect(friends).toBe(2);
  });
});

describe('mail', () => {
  async function withEmptyBox() {
    const world = await openTestWorld();
    const client = await TestClient.enter(world);
    // Claiming comes first, because a mail with unclaimed attachments can't be deleted.
    await client.ask(msgMail.CSMailClaims);
    await client.ask(msgMail.CSMailDelete, { uids: [1] });
    const send = (count: number) =>
      world.turn(turn => {
        const letter = { title: '信', content: '长'.repeat(9000), awards: [ingots(1)] };
        for (let sent = 0; sent < count; sent++) sendMail(turn.role(client.role.uid)!, letter);
      });
    return { world, client, send };
  }

  it('waits for who is offline, pays once and is not deleted with its attachments', async () => {
    const { world, client, send } = await withEmptyBox();
    client.close();
    send(1);
    const back = await TestClient.enter(world);
    const uids = (await back.ask(msgMail.CSMailQuery)).mails.map(mail => mail.uid);
    expect(await back.codeOf(msgMail.CSMailDelete, { uids })).toBe(MailRefusal.NotClaimed);
    // Each number is sent twice in one request, and the one ingot must still be paid once.
    expect((await back.ask(msgMail.CSMailClaims, { uids: [...uids, ...uids] })).awards).toEqual([ingots(1)]);
    expect(await back.codeOf(msgMail.CSMailClaims, { uids })).toBe(ResultCode.AlreadyClaimed);
  });

  it('loses no attachment to a flood or to time, and its notices add up to the box', async () => {
    const { world, client, send } = await withEmptyBox();
    send(300);
    // A second turn, so that mail also arrives at a box that has already run over.
    send(7);
    const { mails } = await client.ask(msgMail.CSMailQuery);
    const notices = client.heard('SCMailAddNotice');
    // Replays the notices as a client would: what was announced, less what was withdrawn. The
    // result must match the box in content and order, or a player would see mails that aren't
    // there.
    const told = notices
      .flatMap(notice => notice.addMails.map(mail => mail.uid))
      .filter(uid => !notices.some(notice => notice.delMailUids.includes(uid)));
    expect(told).toEqual(mails.map(mail => mail.uid));
    expect(mails.length).toBeLessThanOrEqual(GameConst.mail_max);

    world.shiftClock(6 * DAY);
    // After six days the announced mails are gone, and their attachments lie in a single mail: 300
    // + 7 = 307 ingots.
    expect(await client.codeOf(msgMail.CSMailClaims, { uids: told })).toBe(MailRefusal.Gone);
    const kept = (await client.ask(msgMail.CSMailQuery)).mails.filter(mail => mail.id === MailId.Salvaged);
    expect(kept).toMatchObject([{ awards: [ingots(307)] }]);
  });
});

describe('a rank board', () => {
  it('holds players among robots, gives slices, and tells the unranked their score', async () => {
    const world = await openTestWorld();
    const [rich, beginner] = [await TestClient.enter(world, 'rich'), await TestClient.enter(world)];
    const ask = (client: TestClient, top: number, low: number) =>
      client.ask(msgRank.CSRankLeaderboard, { id: RankType.Level, top, low });
    const { ranks, mine } = await ask(beginner, 1, 9999);
    // The board stops at 50 rows, however many are asked for. A player who isn't on it has rank 0
    // but still sees his score.
    expect([ranks.length, ranks[0].uid, mine?.rank, mine?.score]).toEqual([50, rich.role.uid, 0, 1]);
    // Ranks count from 1 and both ends are included, so 2 to 3 is `slice(1, 3)` of the full board.
    expect(await ask(rich, 2, 3)).toMatchObject({ ranks: ranks.slice(1, 3), mine: { rank: 1 } });
    // Plain objects inherit a `constructor`, so a bare lookup by this id would find something
    // where no board exists.
    expect(await rich.codeOf(msgRank.CSRankLeaderboard, { id: 'constructor' })).toBe(RankRefusal.NotFound);
  });

  it('is worshipped once a day', async () => {
    const world = await openTestWorld();
    const client = await TestClient.enter(world);
    const worship = () => client.codeOf(msgRank.CSRankWorship);
    expect([await worship(), await worship()]).toEqual([0, RankRefusal.IsWorship]);
    world.shiftClock(DAY);
    expect(await worship()).toBe(0);
  });
});

describe('the schedule', () => {
  /** The world begins at noon on Wednesday the 2nd, the first day of its server. */
  async function witness(when?: Timetable, paysAbsent?: true) {
    const story: string[] = [];
    // Cuts day, hour and minute out of the text, as in `02 11:00`.
    const at = (time: number) => clockText(time).slice(8, 16);
    const event: TimedEvent = {
      name: 'feast',
      when,
      paysAbsent,
      // Records the time the run was due, not the time it was noticed: a run found under way at
      // noon reads 11:00.
      onOpen: (_, run) => story.push(`+${at(run.openTime)}`),
      onClose: (_, run) => story.push(`-${at(run.endTime)}`),
    };
    const world = await openTestWorld({ features: [schedule, { events: () => [event] }] });
    return { world, story, client: await TestClient.enter(world) };
  }

  // The numbers are shifts from noon on the 2nd, one after another. `HOUR - 1` stops just short of
  // 13:00, and the last 1 reaches the closing. For the weekdays, 0 is Sunday and 4 Thursday, hence
  // the 6th and the 3rd. `serverDays(2, 1, 3)` runs for one day on days 2 and 5 of the server,
  // from 05:00 to 05:00.
  it.each<[string, Timetable, number[], string, true?]>([
    ['a run under way', daily('11:00', '13:00'), [HOUR - 1, 1], '+02 11:00,-02 13:00'],
    ['a moment, but not that of yesterday', daily('22:00'), [HOUR, 9 * HOUR, 1], '+02 22:00,-02 22:00'],
    ['only the last of the missed runs', daily('08:00', '09:00'), [3 * DAY], '+05 08:00,-05 09:00'],
    [
      'each missed run of what pays those who are away',
      daily('11:00', '13:00'),
      [2 * DAY],
      '+02 11:00,-02 13:00,+03 11:00,-03 13:00,+04 11:00',
      true,
    ],
    ['weekdays', weekly([0, 4], '11:00', '13:00'), [DAY, DAY, 2 * DAY], '+03 11:00,-03 13:00,+06 11:00'],
    ['days of the server', serverDays(2, 1, 3), [DAY, 3 * DAY], '+03 05:00,-04 05:00,+06 05:00'],
    ['nothing twice on a clock turned back', daily('22:00'), [DAY, -DAY, DAY], '+02 22:00,-02 22:00'],
  ])('keeps %s', async (_what, when, shifts, expected, paysAbsent) => {
    const { world, story } = await witness(when, paysAbsent);
    for (const shift of shifts) world.shiftClock(shift);
    expect(story.join()).toBe(expected);
  });

  it('catches up at a login, and leaves closed what was closed by hand', async () => {
    const { world, story, client } = await witness(daily('13:00', '15:00'));
    client.close();
    // It is now 14:00 with nobody online, and the run has been due since 13:00.
    world.shiftClock(2 * HOUR);
    const { uid } = (await TestClient.enter(world)).role;
    world.turn(turn => closeEvent(turn.role(uid)!, 'feast'));
    // The timetable would run until 15:00, but the run closed by hand must not open again.
    world.shiftClock(MINUTE);
    // Opened at 14:01 for one minute. The clock then goes on to 14:03, yet the story gives the end
    // as 14:02.
    world.turn(turn => openEvent(turn.role(uid)!, 'feast', turn.now + MINUTE));
    world.shiftClock(2 * MINUTE);
    expect(story).toEqual(['+02 13:00', '-02 14:00', '+02 14:01', '-02 14:02']);
  });
});

it('the console reaches all four', async () => {
  const client = await TestClient.enter(await openTestWorld(), 'rich');
  const gm = async (order: string, param: string) => (await client.gm(order, param)).result;
  expect(await gm('progress', `${TaskType.ChatLine} 3`)).toBe('ChatLine：3');
  expect(await gm('rank', 'level')).toContain('自己：1 ');
  // Five minutes from the world's noon make 12:05.
  expect(await gm('event', 'act10301 5')).toContain('12:05:00');
  await gm('mail', `${ResourceId.Gold} 9`);
  expect(client.heard('SCMailAddNotice')).toMatchObject([{ addMails: [{ awards: [ingots(9)] }] }]);
});

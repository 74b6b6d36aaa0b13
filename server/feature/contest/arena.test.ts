/*
 * Checks the arena through its requests: duels, achievements, refusals and the evening pay. A
 * player steps on the ladder at the first visit and may only fight rivals from the list shown
 * last, so the tests query before they duel. The admin command `arena` sets up known ranks, and
 * moving the clock past an evening brings the rank mail.
 */
import { expect, test } from 'vitest';
import { ArenaMail } from '@/core/const/contest/arena';
import { ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { msgArena } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY, HOUR } from '../../kit/calendar';
import { mailsOf } from '../../ledger/social/mail';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { CSArenaBattle, CSArenaQuery } = msgArena;

test('of two who challenge the same rank only the first gets it, and then defends it', async () => {
  const world = await openTestWorld();
  const [strong, weaker] = [await TestClient.enter(world, 'rich'), await TestClient.enter(world, 'lv30')];
  await weaker.ask(CSArenaQuery);
  await strong.gm('arena', 2002);
  const { uid, rank } = (await strong.ask(CSArenaQuery)).enemys[3];
  expect((await weaker.ask(CSArenaQuery)).enemys).toContainEqual({ uid, rank });

  // The weaker player, at 2001, asks first and takes `rank`, which sends the rival down to 2001.
  // The strong one, at 2002, then meets the same rival at the rank he holds now and so gains only
  // one place.
  const duels = await Promise.all([weaker, strong].map(client => client.ask(CSArenaBattle, { uid })));
  expect(duels.map(duel => duel.rank)).toEqual([rank, 2001]);
  const conquest = await strong.ask(CSArenaBattle, { uid: weaker.role.uid });
  expect([conquest.rank, conquest.diffRank]).toEqual([rank, 2001 - rank]);

  // The weaker player's last list was made while the strong one stood below him, so without a new
  // query the duel would be refused with NotFound.
  await weaker.ask(CSArenaQuery);
  const revenge = await weaker.ask(CSArenaBattle, { uid: strong.role.uid });
  expect([revenge.battle.result, revenge.rank, revenge.diffRank]).toEqual([0, 2001, 0]);
});

test('an achievement is paid when its rank is first reached, and never again', async () => {
  const client = await TestClient.enter(await openTestWorld(), 'lv30');
  const climb = async () => {
    // This puts the player back at 2001, but the best rank ever reached is kept. The second climb
    // therefore reaches nothing for the first time, and its awards hold no gold.
    await client.gm('arena', 2001);
    const { enemys } = await client.ask(CSArenaQuery);
    const { awards, topGotIds } = await client.ask(CSArenaBattle, { uid: enemys[2].uid });
    return [topGotIds, awards.find(award => award.id === ResourceId.Gold)?.n];
  };
  expect([await climb(), await climb()]).toEqual([
    [[1, 2], 20 + 25],
    [[1, 2], undefined],
  ]);
});

test('a duel needs the open gate, a rival who was shown, a rank near the first to fight him, and a challenge', async () => {
  const client = await TestClient.enter(await openTestWorld(), 'rich');
  const { enemys } = await client.ask(CSArenaQuery);
  const { uids } = await client.ask(msgArena.CSArenaLeaderBoard);
  const duel = (uid: string) => client.codeOf(CSArenaBattle, { uid });
  // Oneself, someone not on the list, and the first of the ladder, who is shown but is too far
  // above rank 12. All three are refused before a challenge is spent.
  const codes = [await duel(client.role.uid), await duel(uids[1]), await duel(enemys[0].uid)];
  await client.gm('times', `${TimesId.AreanChallenge} 99`);
  codes.push(await duel(enemys[1].uid));
  // The gate is checked before the challenges are counted, so NotOpen comes although none are
  // left.
  await client.gm('task', 59);
  codes.push(await duel(enemys[1].uid));
  const { NotFound, ConditionNotMet, NoTimesLeft, NotOpen } = ResultCode;
  expect(codes).toEqual([NotFound, NotFound, ConditionNotMet, NoTimesLeft, NotOpen]);
});

test('each evening mails the rank once, also to who is away', async () => {
  const world = await openTestWorld();
  const [away, present] = [await TestClient.enter(world, 'rich'), await TestClient.enter(world, 'new')];
  await away.ask(CSArenaQuery);
  away.close();
  const ranksMailed = ({ role }: TestClient) =>
    world.turn(turn =>
      mailsOf(turn.role(role.uid)!).flatMap(mail => (mail.id === ArenaMail.Rank ? mail.params : [])),
    );
  // The first evening comes ten hours after the start: nothing after 9 hours, one mail after 10,
  // still one after 11, and a second a day later.
  const counts = [9 * HOUR, HOUR, HOUR, DAY].map(ms => {
    world.shiftClock(ms);
    return ranksMailed(away).join();
  });
  // The player who is present never visited the arena, so he has no rank to be paid for.
  expect([counts, ranksMailed(present)]).toEqual([['', '12', '12', '12,12'], []]);
});

test('evenings on which nobody plays are paid like any other, each by a mail of its time', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  await client.ask(CSArenaQuery);
  client.close();
  // The four days that follow hold evenings at 10, 34, 58 and 82 hours. Each mail must bear the
  // time of its own evening, not that of the return.
  const evening = world.turn(turn => turn.now) + 10 * HOUR;
  world.shiftClock(4 * DAY);
  const mails = (await TestClient.enter(world, 'rich')).act(mailsOf);
  const times = mails.filter(({ id }) => id === ArenaMail.Rank).map(({ time }) => time);
  expect(times).toEqual([0, 1, 2, 3].map(day => evening + day * DAY));
});

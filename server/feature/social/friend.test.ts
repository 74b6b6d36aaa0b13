/*
 * Plays the friend requests through test clients in a test world, and checks both the answers and
 * the change notices that reach the other side. Every test starts from meet, which enters two
 * players and returns helpers to befriend them and to let ticks pass. An accepted request is sent
 * with ask, while codeOf reads the code of one that may be refused. The exact lists of notices
 * hold only because heard hands over each notice once, so the order of the expectations matters.
 */
import { expect, test } from 'vitest';
import { GameConst } from '@/core/const/GameConst';
import { FriendRefusal, HEART_GIFT } from '@/core/const/social/chat';
import { msgFriend } from '@/generated/messages';
import { HOME_SID } from '../../gate/servers';
import { DAY } from '../../kit/calendar';
import { contacts } from '../../ledger/social/friends';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const {
  CSFriendQuery,
  CSFriendFind,
  CSFriendApply,
  CSFriendReply,
  CSFriendHeart,
  CSFriendRemove,
  CSFirendBlock,
} = msgFriend;

async function meet() {
  const world = await openTestWorld();
  // The awaits run one after the other, so Ann has entered before Bob does.
  const [ann, bob] = [await TestClient.enter(world, 'ann'), await TestClient.enter(world, 'bob')];
  // The reply can only accept an application that is there, so Ann has to apply before Bob agrees.
  const befriend = async () => {
    await ann.ask(CSFriendApply, { uids: [bob.role.uid] });
    await bob.ask(CSFriendReply, { agreeUids: [ann.role.uid] });
  };
  const pass = (seconds: number) => {
    // Ticks one by one instead of shifting the clock, because robots act in onTick and need many
    // turns to do so.
    for (let second = 0; second < seconds; second++) world.tick();
  };
  return { world, ann, bob, annUid: ann.role.uid, bobUid: bob.role.uid, befriend, pass };
}

const notices = (client: TestClient) => client.heard('SCFriendChangeNotice');

test('each hears the step of the other, and nobody becomes a friend without having asked', async () => {
  const { ann, bob, annUid, bobUid, befriend } = await meet();
  // Ann has not applied yet. The reply looks only through Bob's own applications, so agreeing to a
  // stranger changes nothing and is not refused either.
  expect((await bob.ask(CSFriendReply, { agreeUids: [annUid] })).friends).toEqual([]);
  await ann.ask(CSFriendApply, { uids: [bobUid] });
  await bob.ask(CSFriendApply, { uids: [annUid] });
  await befriend();
  // Ann has applied twice by now, once before befriend and once in it, and Bob still hears of it
  // once.
  expect(notices(bob)).toMatchObject([{ apply: { uid: annUid } }]);
  // Bob had applied to Ann as well. His acceptance of her application settles his own too, so her
  // client is told to drop it and her list of applications is empty afterwards.
  expect(notices(ann).at(-1)).toMatchObject({ friend: { uid: bobUid, canGive: true }, delApplyUid: bobUid });
  expect(await ann.ask(CSFriendQuery)).toMatchObject({ friends: [{ uid: bobUid }], applys: [] });

  // Blocking a friend ends the friendship on both sides, and Ann learns only that the friend is
  // gone.
  expect(await bob.ask(CSFirendBlock, { uid: annUid })).toMatchObject({ friends: [], blockUids: [annUid] });
  expect(notices(ann)).toMatchObject([{ delFriendUid: bobUid }]);
  await ann.ask(CSFriendApply, { uids: [bobUid] });
  // Ann's application to someone who blocks her goes through without a refusal, but Bob hears
  // nothing. Bob, who did the blocking, is refused when he applies to her.
  expect([notices(bob), await bob.codeOf(CSFriendApply, { uids: [annUid] })]).toEqual([
    [],
    FriendRefusal.Blocked,
  ]);
  // Names no friend, so it only empties the block list; the next application then reaches Bob
  // again.
  await bob.ask(CSFriendRemove, { blockAll: true });
  await ann.ask(CSFriendApply, { uids: [bobUid] });
  expect(notices(bob)).toHaveLength(1);
});

test('a heart is given once a day and claimed once, even if the friendship is renewed between', async () => {
  const { world, ann, bob, annUid, bobUid, befriend } = await meet();
  expect(await ann.codeOf(CSFriendHeart, { giveUid: bobUid })).toBe(FriendRefusal.NotFriend);
  await befriend();
  await ann.ask(CSFriendHeart, { giveUid: bobUid });
  expect(notices(bob).at(-1)).toMatchObject({ friend: { uid: annUid, canClaim: true } });
  expect((await bob.ask(CSFriendHeart, { claimUid: annUid })).awards).toMatchObject([HEART_GIFT]);
  // The first claim took Ann out of the waiting hearts, so the second finds none.
  expect(await bob.codeOf(CSFriendHeart, { claimUid: annUid })).toBe(FriendRefusal.NothingToClaim);

  await ann.ask(CSFriendRemove, { friendUid: bobUid });
  await befriend();
  // The gift of the day is remembered apart from the friendship, or parting and making up would
  // allow a second heart.
  expect(await ann.codeOf(CSFriendHeart, { giveUid: bobUid })).toBe(FriendRefusal.Given);
  world.shiftClock(DAY);
  expect(notices(ann).at(-1)).toMatchObject({ friend: { uid: bobUid, canGive: true } });
  // With neither uid the request means everyone. Bob has sent Ann nothing, but a heart to give is
  // enough to avoid a refusal.
  expect(await ann.codeOf(CSFriendHeart, {})).toBe(0);
});

test('robots accept and send hearts until the list is full, and then nobody else gets in', async () => {
  const { world, ann, bob, annUid, bobUid, pass } = await meet();
  // Made before the robots fill her list, so that Bob holds an application he can still try to
  // accept at the end.
  await ann.ask(CSFriendApply, { uids: [bobUid] });
  const robots = world.turn(turn => turn.robots(HOME_SID).map(robot => robot.uid));
  // Split in two, since a request that names more than MOST_APPLICATIONS is refused whole.
  await ann.ask(CSFriendApply, { uids: robots.slice(0, 30) });
  await ann.ask(CSFriendApply, { uids: robots.slice(30) });
  pass(130);
  const { friends, awards } = await ann.ask(CSFriendHeart, {});
  // The hearts arrive as one award whose count is multiplied, so the amount shows that each friend
  // on the full list has sent one.
  expect([friends.length, awards[0].n]).toEqual([
    GameConst.friends_max,
    GameConst.friends_max * HEART_GIFT.n,
  ]);
  // The only acceptance in this reply is hindered, which is why the hindrance becomes the refusal
  // of the whole request.
  expect(await bob.codeOf(CSFriendReply, { agreeUids: [annUid] })).toBe(FriendRefusal.OthersFull);
});

test('a robot asks a player who is far enough, once a day', async () => {
  const { world, ann, pass } = await meet();
  const lv30 = await TestClient.enter(world, 'lv30');
  pass(200);
  // So many ticks would leave time for several applications, so a count of one shows the daily
  // limit. Ann's notices are not filtered: she must hear nothing whatever.
  expect([notices(lv30).filter(notice => notice.apply).length, notices(ann)]).toEqual([1, []]);
});

test('a search finds others once those it found have become friends', async () => {
  const { ann } = await meet();
  // More robots have it in their names than one answer holds.
  const search = async () => (await ann.ask(CSFriendFind, { nick: '孤' })).uids;
  const first = await search();
  // Writes the friends straight into Ann's list, without application or consent; the search only
  // asks whether the searcher has them as friends.
  ann.act(role => contacts(role).friendUids.push(...first));
  const next = await search();
  // The length is checked too, because an empty second answer would also share nothing with the
  // first.
  expect([next.length > 0, next.filter(uid => first.includes(uid))]).toEqual([true, []]);
});

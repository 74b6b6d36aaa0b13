/*
 * Plays ghost hunts through a test client on the story map and checks rewards, the effect of the
 * card and the end of the day's hunts. Each test builds its own world with onStoryMap, so no
 * ghosts or counters carry over. State is changed directly through act, after which a tick lets
 * the feature notice it.
 */
import { expect, test } from 'vitest';
import { FULL_STAR } from '@/core/const/activity/activity';
import { PreyNpc } from '@/core/const/adventure/map';
import { TimesId } from '@/core/const/TimesId';
import { msgHunts, msgScene } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { DAY } from '../../kit/calendar';
import { setSpent } from '../../ledger/times';
import { giveCard } from '../../ledger/trade/cards';
import { chapterOf } from '../../story/journey';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const LANTERN = 100000016;

/**
 * Entering the chapter's scene is what yields the ghosts' NPC ids. The ghosts array is a snapshot
 * of that moment, while stars asks the server again at each call.
 */
async function onStoryMap() {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'lv30');
  const { act } = client;
  const { npcs } = await client.ask(msgScene.CSSceneEnter, { sceneId: act(chapterOf).map });
  const stars = async () => Object.values((await client.ask(msgHunts.CSHuntsQuery)).huntsDict);
  return { world, client, act, stars, ghosts: npcs.filter(npc => npc.npcCid === PreyNpc.Ghost) };
}

test('a ghost pays what its window shows, and tokens while an exchange is open; it falls only once', async () => {
  const { world, client, ghosts } = await onStoryMap();
  const [{ npcUid, huntsId }] = ghosts;
  await client.gm('activity', 30004);
  const { awards } = await client.ask(msgHunts.CSHuntsBattle, { npcUid });
  // The expected rewards are read at level 30 to match the lv30 account, and the token count
  // equals the ghost's star.
  const shown = world.tables.activityContainer.getGrabGhostDefine(huntsId)!.rewardsAt(30);
  expect(awards).toMatchObject([...shown, { id: LANTERN, n: huntsId }]);
  expect(await client.codeOf(msgHunts.CSHuntsBattle, { npcUid })).toBe(ResultCode.NotFound);
});

test('the card makes all ghosts full star, and those cost nothing more', async () => {
  const { world, client, act, stars, ghosts } = await onStoryMap();
  act(role => giveCard(role, 'zhizun'));
  // Giving the card tells the ghosts nothing; the tick raises their stars.
  world.tick();
  expect(await stars()).toEqual([FULL_STAR, FULL_STAR, FULL_STAR]);
  const { npcUid } = ghosts[0];
  expect(await client.codeOf(msgHunts.CSHuntsRefresh, { npcUid })).toBe(ResultCode.AtTheLimit);
});

test("the ghosts leave with the day's last hunt, and are back the next day", async () => {
  const { world, client, act, stars, ghosts } = await onStoryMap();
  // With nine hunts spent, the battle below uses up the last one and its reply shows an empty
  // list.
  act(role => setSpent(role, TimesId.Hunts, 9));
  const { huntsDict } = await client.ask(msgHunts.CSHuntsBattle, { npcUid: ghosts[0].npcUid });
  expect(huntsDict).toEqual({});
  world.shiftClock(DAY);
  world.tick();
  // One push only: the battle carried its change in the reply, and the tick after the shift
  // announced the three new ghosts.
  expect([(await stars()).length, client.heard('SCHuntsChange').length]).toEqual([3, 1]);
});

/*
 * Tests the scenes as players see them: a client enters a map, something happens, and the notices
 * heard by it and by a watcher are compared. The cases cover meeting in the city, moves that can't
 * be made, maps of one's own, and a long stretch of city life driven by ticks. arrive does the
 * entering for them all.
 */
import { expect, test } from 'vitest';
import { MainCityMapID } from '@/core/const/adventure/map';
import { type Cell, MapPathUtil } from '@/core/map/MapPathUtil';
import { msgScene } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { scenes } from '../../scene/Scenes';
import { terrainOf } from '../../scene/terrainOf';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';
import type { World } from '../../World';

const CHAPTER_MAP = 11005;
const SQUARE = { x: 24, y: 28 };

/**
 * Enters the world and then a map. own is the player's entry in the reply, with its pos as it was
 * on arrival, which later checks compare against.
 */
async function arrive(world: World, account: string, sceneId = MainCityMapID) {
  const client = await TestClient.enter(world, account);
  const entered = await client.ask(msgScene.CSSceneEnter, { sceneId });
  const own = entered.players.find(player => player.uid === client.role.uid)!;
  const { gm } = client;
  return { client, entered, own, gm, uid: own.uid };
}

test('two people in the city hear of each other coming, walking, changing and going', async () => {
  const world = await openTestWorld();
  // The watcher has to be there first, or it would not hear the other one come.
  const watcher = await arrive(world, 'new');
  const { client, entered, own, gm, uid } = await arrive(world, 'rich');
  const { secneUid } = watcher.entered;
  expect(entered.secneUid).toBe(secneUid);
  expect(entered.players.map(player => player.uid)).toContain(watcher.uid);
  expect(own.pos).not.toEqual(watcher.own.pos);
  // toMatchObject also compares the length of an array, so this asks for exactly one notice.
  expect(watcher.client.heard('SCSceneEnterNotice')).toMatchObject([
    { secneUid, player: { uid, pos: own.pos } },
  ]);

  await client.ask(msgScene.CSSceneMove, { pos: SQUARE });
  expect(watcher.client.heard('SCSceneMoveNotice')).toMatchObject([{ uid, pos: SQUARE }]);
  // The mover is not told of a move that succeeds.
  expect(client.heard('SCSceneMoveNotice')).toEqual([]);

  await gm('mount', '0');
  await gm('level', '150');
  // Unlike a move, a change of looks or power is told to the one who changed as well.
  for (const hearer of [client, watcher.client]) {
    const [{ player }] = hearer.heard('SCSceneShowNotice');
    expect([own.mountSkin > 0, player?.mountSkin, player?.unitUid]).toEqual([true, 0, own.unitUid]);
    expect(hearer.heard('SCSceneAttrNotice')[0].player?.power).toBeGreaterThan(own.power);
  }

  // Entering another map is enough to leave the city; no leave request is sent.
  await client.ask(msgScene.CSSceneEnter, { sceneId: CHAPTER_MAP });
  expect(watcher.client.heard('SCSceneLeaveNotice')).toMatchObject([{ uid }]);
  expect(client.heard('SCSceneLeaveNotice')).toEqual([]);
});

// Besides walls and cells off the map, these are numbers that no cell has: a fraction and NaN.
test.each([
  ['into a wall', { x: 0, y: 0 }],
  ['off the map', { x: 9999, y: -3 }],
  ['between cells', { x: 24.5, y: 24 }],
  ['to no number', { x: Number.NaN, y: 24 }],
])('a move %s is undone for the mover and seen by nobody', async (_, pos) => {
  const world = await openTestWorld();
  const watcher = await arrive(world, 'new');
  const { client, own } = await arrive(world, 'rich');
  await client.ask(msgScene.CSSceneMove, { pos });
  // The notice carries the place where the mover stood before, so its screen can be set back.
  expect(client.heard('SCSceneJumpNotice')).toMatchObject([{ unitUid: own.unitUid, pos: own.pos }]);
  expect([
    ...watcher.client.heard('SCSceneMoveNotice'),
    ...watcher.client.heard('SCSceneJumpNotice'),
  ]).toEqual([]);
});

test("a chapter's map is everybody's own, an unknown one is refused, and an empty scene ends", async () => {
  const world = await openTestWorld();
  const [first, second] = [await arrive(world, 'new', CHAPTER_MAP), await arrive(world, 'rich', CHAPTER_MAP)];
  expect(first.entered.secneUid).not.toBe(second.entered.secneUid);
  expect(await first.client.codeOf(msgScene.CSSceneEnter, { sceneId: 7 })).toBe(ResultCode.NotFound);
  // The refused request has not taken the first player out of its scene, so both still count.
  expect(world.turn(turn => scenes(turn).count)).toBe(2);

  // Two ways of going, a closed connection and a kick, must each end the scene left empty.
  first.client.close();
  await second.gm('kick');
  expect(second.client.heard('SCSceneKickNotice')).toMatchObject([{ secneUid: second.entered.secneUid }]);
  expect(world.turn(turn => scenes(turn).count)).toBe(0);
});

test('the city lives: somebody comes by the spawn at once, and robots do all that players do', async () => {
  const world = await openTestWorld();
  const { client, own, entered } = await arrive(world, 'new');
  const terrain = terrainOf(world.tables.battleContainer.getMapDefine(MainCityMapID)!);
  // One tick stands for one second, so half an hour of city life passes without waiting.
  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second++) world.tick();
  };

  pass(2);
  const distances = client
    .heard('SCSceneMoveNotice')
    .map(({ pos }) => MapPathUtil.logicDistanc(pos, own.pos!));
  // It is enough that one of the walkers has come within 5 of the spawn.
  expect(Math.min(...distances)).toBeLessThanOrEqual(5);
  expect(client.heard('SCChatNotify').length, 'the newcomer is greeted').toBeGreaterThan(0);

  pass(1800);
  const moves = client.heard('SCSceneMoveNotice');
  const shows = client.heard('SCSceneShowNotice');
  expect(moves.filter(({ pos }) => !terrain.isWalkable(pos))).toEqual([]);
  // In whole cells this is two columns to either side and four rows up and down. For a player at
  // 24, 28 the cell 26, 32 is covered and 27, 28 is not.
  const coversPlayer = ({ x, y }: Cell) => Math.abs(x - own.pos!.x) < 3 && Math.abs(y - own.pos!.y) < 5;
  expect(moves.map(({ pos }) => pos).filter(coversPlayer)).toEqual([]);
  const [came, went] = [client.heard('SCSceneEnterNotice'), client.heard('SCSceneLeaveNotice')];
  expect(came.length).toBe(went.length);
  // Nobody is left waiting for a rival who never comes.
  pass(300);
  const walkers = new Set(client.heard('SCSceneMoveNotice').map(({ uid, npcUid }) => uid || npcUid));
  // entered.players includes the newcomer, who stands still, hence the - 1.
  expect(walkers.size).toBeGreaterThanOrEqual(entered.players.length - 1 + entered.npcs.length);

  const counts = {
    came: came.length,
    mounted: shows.filter(({ player }) => player?.mountSkin).length,
    spoke: shows.filter(({ npc }) => npc?.dialogueIds.length).length,
    fought: client.heard('SCSceneBattleNotice').length,
    grew: client.heard('SCSceneAttrNotice').length,
    chatted: client.heard('SCChatNotify').length,
  };
  // Filtering for zeros names the kinds of event that never happened if this fails.
  expect(Object.entries(counts).filter(([, count]) => count === 0)).toEqual([]);
});

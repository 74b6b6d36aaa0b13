/*
 * Drives the map scene through a whole game joined to a test server, and checks figures, screen
 * texts, camera and loaded files. Each test makes its own OnMap, with a map open or before any.
 * News comes as pushed notices, GM commands or from a second client; walks and staged creation
 * need the clock to move on before their results can be checked.
 */
import { copyRes } from '@content/map/places';
import { TestClient } from '@server/testing/TestClient';
import { openGame } from '@test/support/game';
import { OnMap, openMap } from '@test/support/onMap';
import { expect, test, vi } from 'vitest';
import { MainCityMapID } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { cellUnder, centreOf } from '@/core/map/MapPathUtil';
import { clock, host, loader, type TextInput } from '@/engine';
import { AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgScene } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { goToMap } from './goToMap';

const [CHAPTER_MAP, BATTLE_GROUND, EMPTY_FIELD] = [11005, 25001, 14001];
const TOWNSMAN = 9101;
const STRANGER = { uid: '77', unitUid: 770, nick: '路人', pos: { x: 20, y: 20 }, power: 5 };

const beforeAnyMap = async () => new OnMap(await openGame('lv30', { mainScreen: false }));

test('the role comes at once and the rest one by one; neither a sleep nor news meanwhile is lost', async () => {
  const map = await beforeAnyMap();
  const other = await TestClient.enter(map.game.world, 'rich');
  const { players, npcs } = await other.ask(msgScene.CSSceneEnter, { sceneId: MainCityMapID });
  await map.show(MainCityMapID);
  // The creation has only begun: the role is there, but isWakeUp stays false until the last stage
  // has called wakeUp.
  expect([map.scene.getAllPlayers().length, Boolean(map.role), map.scene.isWakeUp()]).toEqual([
    1,
    true,
    false,
  ]);

  // The scene hands its elements to the notices only when the creation ends, so this departure has
  // to be kept until then.
  other.close();
  clock.pass(200);
  map.scene.sleep();
  const made = map.scene.getAllNpcs().length;
  // Sleeping pauses the creation, so half a second must add no NPC, and the hidden middle layer
  // can't be found.
  await map.game.pass(500);
  expect([map.scene.getAllNpcs().length, map.game.find('AvatarMiddleLayer')]).toEqual([made, undefined]);

  map.scene.wakeUp();
  // The wakeUp above finds the creation unfinished and only resumes it. The end of the creation
  // calls wakeUp again, and that call sets the flag.
  await map.until(() => map.scene.isWakeUp());
  expect(map.scene.getAllNpcs()).toHaveLength(map.scene.cfgMap.npcs.length + npcs.length);
  expect(map.scene.getAllPlayers()).toHaveLength(players.length);
  expect(map.element(other.role.uid)).toBeUndefined();
});

test('notices bring, move, strengthen, throw and remove a player; those of another scene do nothing', async () => {
  const map = await openMap(EMPTY_FIELD);
  const figures = () => map.scene.avatarMiddel.nodes.length;
  const alone = figures();
  await map.push('SCSceneEnterNotice', { secneUid: 999, player: STRANGER });
  expect(figures()).toBe(alone);
  await map.push('SCSceneEnterNotice', { player: STRANGER });
  await map.push('SCSceneEnterNotice', { player: STRANGER });
  expect(figures()).toBe(alone + 1);

  const stranger = map.element(STRANGER.uid);
  await map.push('SCSceneMoveNotice', { uid: map.role.getElementVo().uid, pos: { x: 22, y: 22 } });
  await map.push('SCSceneMoveNotice', { uid: STRANGER.uid, pos: { x: 9, y: 30 } });
  expect(map.role.isElementMove()).toBe(false);
  // Stops early if the stranger steps on a blocked cell, and then the check of its cell fails: the
  // route must keep to walkable ground, not just reach its end.
  await map.until(() => !stranger.isElementMove() || !map.scene.terrain.isWalkable(cellUnder(stranger)));
  expect(cellUnder(stranger)).toEqual({ x: 9, y: 30 });

  await map.push('SCSceneMoveNotice', { uid: STRANGER.uid, pos: STRANGER.pos });
  // Comes during the walk back to 20, 20. Half a second later the figure must still be at the
  // exact centre of 18, 22, which a walk going on would have left.
  await map.push('SCSceneJumpNotice', { unitUid: STRANGER.unitUid, pos: { x: 18, y: 22 } });
  await map.push('SCSceneAttrNotice', { player: { uid: STRANGER.uid, power: 6 } });
  await map.push('SCSceneBattleNotice', { secneUid: 999, attUnitUid: STRANGER.unitUid });
  clock.pass(500);
  expect(stranger).toMatchObject(centreOf({ x: 18, y: 22 }));
  expect([stranger.getElementVo().power, Boolean(stranger.getAvatarStatus())]).toEqual([6, true]);

  await map.push('SCSceneLeaveNotice', { uid: STRANGER.uid });
  expect([figures(), map.game.errors]).toEqual([alone, []]);
});

test("an NPC that belongs to somebody else isn't shown, and one shown anew walks on", async () => {
  const map = await openMap(EMPTY_FIELD);
  const npc = (npcUid: number, uid: string) => ({ npcUid, uid, npcCid: TOWNSMAN, pos: { x: 20, y: 20 } });
  const own = npc(2, map.role.getElementVo().uid);
  // The first NPC carries the stranger's uid and is left out. The uid of an element is the npcUid
  // as a string.
  await map.push('SCSceneEnterNotice', { npcs: [npc(1, STRANGER.uid), own] });
  expect(map.scene.getAllNpcs().map(element => element.getElementVo().uid)).toEqual(['2']);

  await map.push('SCSceneMoveNotice', { npcUid: 2, pos: { x: 23, y: 20 } });
  clock.pass(400);
  // Comes 400 ms into a walk of three cells and must not end it. The dialogue's id is 9101 * 100 +
  // 1 = 910101.
  await map.push('SCSceneShowNotice', { npc: { ...own, dialogueIds: [TOWNSMAN * 100 + 1] } });
  clock.pass(600);
  expect(cellUnder(map.element(TOWNSMAN))).toEqual({ x: 23, y: 20 });
  expect(map.game.texts()).toContain('好剑须得百炼成！');
});

test('a role that the server takes off the map is no longer walked or followed', async () => {
  const map = await openMap(EMPTY_FIELD);
  map.tap({ x: 20, y: 18 });
  await map.push('SCSceneLeaveNotice', { uid: map.role.getElementVo().uid });
  await map.push('SCSceneEnterNotice', { player: STRANGER });
  // The stranger serves as a fixed mark: the screen place of its cell would change if the camera
  // moved after the second tap.
  const view = map.placeOf(STRANGER.pos);
  map.tap({ x: 22, y: 26 });
  await map.game.pass(300);
  expect([map.role, map.element(STRANGER.uid).isElementMove()]).toEqual([undefined, false]);
  expect(map.placeOf(STRANGER.pos)).toEqual(view);
});

test('a kick is told, and leads back to the city with nothing of the old map kept', async () => {
  const map = await openMap(CHAPTER_MAP);
  const oldFiles = () => loader.paths.filter(path => path.startsWith('texture/map/1/'));
  expect(oldFiles()).not.toEqual([]);
  await map.gm('kick');
  expect(map.scene.isTicked()).toBe(true);
  expect(map.game.texts()).toContain('踢出场景,回到主城！');
  await map.game.tap('确定');
  expect([map.scene.cfgMap.cfgData.id, map.scene.isTicked(), oldFiles()]).toEqual([MainCityMapID, false, []]);
});

test('asking for the city in the city changes nothing, but a kick from it waits for an open alert and rebuilds it', async () => {
  const map = await openMap(MainCityMapID);
  const before = map.scene;
  goToMap(MainCityMapID);
  AlertUtil.show('是否刷新？');
  await map.gm('kick');
  // The kick gets its own alert only after this one is closed. Until that is confirmed the scene
  // is the same object, which also shows that goToMap left it alone.
  await map.game.tap('取消');
  await map.game.pass(600);
  expect([map.scene === before, map.game.texts().includes('踢出场景,回到主城！')]).toEqual([true, true]);
  await map.game.tap('确定');
  expect([map.scene === before, map.scene.isTicked()]).toEqual([false, false]);
});

test('the map asked for last is the one shown; the ground of a battle keeps its camera and takes no taps', async () => {
  const map = await beforeAnyMap();
  goToMap(MainCityMapID);
  await map.show(BATTLE_GROUND);
  await map.game.pass(100);
  map.tap({ x: 20, y: 18 });
  expect([map.scene.cfgMap.cfgData.id, map.role.isElementMove()]).toEqual([BATTLE_GROUND, false]);
  // The middle of a screen of 720 by 1278: the camera looks at cameraPos instead of the role.
  expect(map.placeOf(map.scene.cfgMap.cfgData.cameraPos!)).toEqual([360, 639]);
});

test('the camera shows nothing beyond the edges of the map', async () => {
  const map = await openMap(EMPTY_FIELD);
  const { cameraNode } = map.scene;
  const viewFrom = (x: number, y: number) => {
    map.role.position.set(x, y);
    // One step lets the camera follow. It sets the node to minus the view's start, hence Math.abs,
    // which also turns -0 into the 0 that toEqual wants.
    clock.step();
    return [Math.abs(cameraNode.x), Math.abs(cameraNode.y)];
  };
  expect(viewFrom(10, 10)).toEqual([0, 0]);
  // Centring would start the view at 2550 - 360 = 2190 and 2550 - 639 = 1911, but the edges allow
  // no more than 1840 and 1282.
  expect(viewFrom(2550, 2550)).toEqual([2560 - 720, 2560 - 1278]);
  // The view ends on the map's edge, 1840 + 720 = 2560, and no sixth column or row may be laid.
  // Sorting as text works while the numbers have one digit.
  expect([...map.scene.getSubFaceScript().tileMap.keys()].sort().at(-1)).toBe('5_5');
});

test.each(['map.json', 'small.jpg'])('a map whose %s fails refuses, and the next one opens', async file => {
  const map = await beforeAnyMap();
  const { read } = host;
  // Fails one file in one map's folder; the read saved before the spy serves the rest, so the city
  // can still open.
  vi.spyOn(host, 'read').mockImplementation((url, ...more) =>
    url.includes(`map/${copyRes.coralPalace}/${file.split('.')[0]}`)
      ? Promise.reject(new Error('gone'))
      : read(url, ...more),
  );
  await map.show(EMPTY_FIELD);
  expect([LocationUtil.shared.isLoctionOpen(LocationIds.Map.MapScene), LocationUtil.shared.busy]).toEqual([
    false,
    false,
  ]);
  await map.show(MainCityMapID);
  expect(map.role).toBeDefined();
});

test.for([LocationIds.MainCity.MainCityMapView, LocationIds.Copy.MainCopyMapUI])(
  'the map of screen %i that was out of reach comes as soon as it can be had',
  async screen => {
    const { game } = await beforeAnyMap();
    const { read } = host;
    const line = vi
      .spyOn(host, 'read')
      .mockImplementation((url, ...more) =>
        url.includes('/map/') ? Promise.reject(new Error('offline')) : read(url, ...more),
      );
    await game.open(screen);
    const isThere = () => LocationUtil.shared.isLoctionOpen(LocationIds.Map.MapScene);
    await game.pass(15_000, 100);
    expect([isThere(), game.tips()]).toEqual([false, []]);
    line.mockRestore();
    // Nobody opens the screen again: the map has to come by itself once reads succeed.
    await game.pass(15_000, 100);
    expect(isThere()).toBe(true);
  },
);

test('the GM console enters every map of the table, with the role on a free cell', async () => {
  const map = await beforeAnyMap();
  await map.game.open(LocationIds.Gm.GMView);
  const input = (name: string) => map.game.find(name) as TextInput;
  input('inputCmd').text = 'map';
  // The ids come from the loaded table, so a map added there is tried without a change here.
  for (const id of ServiceCenter.cfgService.battleContainer.mapMap.keys()) {
    input('inputParam').text = String(id);
    await map.game.tap('btnSend');
    expect([map.scene.cfgMap.cfgData.id, map.scene.terrain.isWalkable(map.cell)]).toEqual([Number(id), true]);
  }
  expect(map.game.errors).toEqual([]);
});

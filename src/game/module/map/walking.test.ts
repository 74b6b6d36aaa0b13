/*
 * Plays walks on an opened map through taps, long presses, simulated clicks and pushed server
 * notices, and moves time on by hand. The outcome is read from the role's cell, the positions
 * reported to the server, the messages sent and the windows opened. Most steps depend on order:
 * rows are stubbed before the notice that brings their NPC, and spies are set before the act they
 * watch. Map positions are cells, while the pointer works in screen coordinates.
 */
import { openGame } from '@test/support/game';
import { OnMap, openMap } from '@test/support/onMap';
import { expect, test, vi } from 'vitest';
import { NpcDefine } from '@/config/rows/map';
import { MainCityMapID, NpcType } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { ExpCopyServiceEvents } from '@/core/events/adventure/ExpCopyServiceEvents';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { cellUnder, MapPathUtil } from '@/core/map/MapPathUtil';
import { AvatarAction } from '@/core/util/AvatarDirectionUtil';
import { clock, pointer } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgGoaltask, msgScene } from '@/generated/messages';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { snapDirection } from './JoysticksPrefabScript';

const SPAWN = { x: 24, y: 24 };
const ON_THE_AVENUE = { x: 24, y: 30 };
const IN_THE_HALL = { x: 24, y: 18 };
/**
 * The first two already stand in the city; the third is the row id that the stubbed definition and
 * the pushed NPCs share.
 */
const [SUMMON_NPC, TOWER_NPC, VISITING_NPC] = [104, 108, 1];
const [CHAPTER_MAP, SHARED_FIELD, EMPTY_FIELD] = [11005, 12001, 14001];

/** So that no tap lands on a passer-by. */
const openEmptyCity = () => openMap(MainCityMapID, { crowd: false });

/** Whatever NPC comes from now on has this row. */
function defineNpcs(columns: Pick<NpcDefine['cfgData'], 'type' | 'openParam'>): void {
  const { cfg, battleContainer } = ServiceCenter.cfgService;
  const row = new NpcDefine({ id: VISITING_NPC, avatar: 3004, ...columns }, cfg);
  // The stub answers with this row whatever id is asked for, so it has to be in place before the
  // NPC's notice is pushed.
  vi.spyOn(battleContainer, 'getNpcDefine').mockReturnValue(row);
}

/**
 * NPCs made here share a row and a column and differ in uid and y, so a test can tell by the uid
 * which one was chosen.
 */
const npcAt = (npcUid: number, y: number) => ({
  npcUid,
  unitUid: npcUid,
  npcCid: VISITING_NPC,
  pos: { x: 20, y },
});

test('a tap walks the role there with one report, the camera and the tiles going along and the pet behind', async () => {
  const map = await openEmptyCity();
  const tiles = () => [...map.scene.getSubFaceScript().tileMap.keys()].sort().join(' ');
  // The keys are sorted because the order in which tiles load doesn't matter. Six cells further
  // down, the window of tiles has moved by one: 3_2 and 4_2 are gone, 3_6 and 4_6 have come.
  expect(tiles()).toBe('3_2 3_3 3_4 3_5 4_2 4_3 4_4 4_5');

  map.tap(ON_THE_AVENUE);
  expect(map.game.find('EffectClick')).toBeDefined();
  await map.arrival();
  expect([map.cell, map.reports()]).toEqual([ON_THE_AVENUE, [ON_THE_AVENUE]]);
  expect(map.game.find('EffectClick')).toBeUndefined();
  expect(map.placeOf(ON_THE_AVENUE)).toEqual([360, 639]);
  expect(tiles()).toBe('3_3 3_4 3_5 3_6 4_3 4_4 4_5 4_6');

  await map.game.pass(1500);
  // The pet is sent on while it is more than two cells behind, so it needs this extra time after
  // the owner's arrival to close up.
  expect(MapPathUtil.logicDistanc(cellUnder(map.scene.getAllPets()[0]), map.cell)).toBeLessThanOrEqual(2);
  expect(map.game.errors).toEqual([]);
});

test('a tap on a wall only flashes the marker, and one on the role does nothing', async () => {
  const map = await openEmptyCity();
  map.tap(IN_THE_HALL);
  expect(map.game.find('EffectClick')).toBeDefined();
  // Waits until the first marker has gone by itself; otherwise the check after the second tap
  // would find the old one.
  await map.game.pass(2000, 50);
  map.tap({ x: SPAWN.x, y: SPAWN.y - 1 });
  expect([map.game.find('EffectClick'), map.role.isElementMove(), map.reports()]).toEqual([
    undefined,
    false,
    [],
  ]);
});

test('the role finds its way to a far NPC, also when it changes clothes on the way, and acts beside it', async () => {
  const map = await openEmptyCity();
  const opened = vi.spyOn(LocationUtil.shared, 'showLocationView');
  const tried = vi.fn();
  ServiceCenter.mapService.addEventListener(MapEventNames.TryFindNpc, ({ data }) => tried(data));
  await map.gm('jump', '38 34');
  map.scene.simulateClickElement(map.element(TOWER_NPC));
  // An NPC of the map's own table goes by "base_" and its id, unlike a pushed one, whose uid is
  // the bare number as a string.
  expect([tried.mock.calls, map.scene.getClickTarget()]).toEqual([[[TOWER_NPC]], `base_${TOWER_NPC}`]);
  expect(map.game.find('FindPath')).toBeDefined();

  clock.pass(1234);
  const { x, y } = map.role;
  await map.gm('mount', '2');
  // The place noted before the change must hold exactly afterwards: the figure with the mount
  // carries on from there and doesn't start over.
  expect([map.role.hasMount(), map.role.x, map.role.y]).toEqual([true, x, y]);
  // Also ends on the first blocked cell, so a walk through a wall stops short and fails the
  // distance check below.
  await map.until(() => !map.scene.terrain.isWalkable(map.cell) || !map.role.isElementMove());

  expect(map.scene.getMainPlayerDistance(map.element(TOWER_NPC))).toBe(2);
  expect(map.reports().length).toBeGreaterThan(2);
  expect(opened.mock.calls).toMatchObject([[LocationIds.Tower.TowerMainView, { uid: `base_${TOWER_NPC}` }]]);
  expect(map.sent(msgGoaltask.CSGoaltaskVisit)).toEqual([{ npcId: TOWER_NPC }]);
  expect([map.game.find('FindPath'), map.scene.getClickTarget()]).toEqual([undefined, undefined]);
});

test.for([
  ['the ground', { x: 24, y: 32 }],
  ['a wall', IN_THE_HALL],
] as const)('a quick tap on %s calls the walk to an NPC off', async ([, cell]) => {
  const map = new OnMap(await openGame('lv30', { mainScreen: true }));
  map.game.sendCrowdsAway();
  await map.gm('jump', '24 27');
  await map.game.pass(1000);
  map.tap({ x: 21, y: 22 });
  expect(map.scene.getClickTarget()).toBe(`base_${SUMMON_NPC}`);
  map.tap(cell);
  // Compares by identity, which works because the wall's row holds the constant itself. On the
  // ground a new walk replaces the old one; at the wall the old one ends and the role stands.
  expect(map.role.isElementMove()).toBe(cell !== IN_THE_HALL);
  await map.arrival();
  expect([map.sent(msgGoaltask.CSGoaltaskVisit), map.game.find('FindPath')]).toEqual([[], undefined]);
});

test('a long press steers until it is let go, and its release is no tap', async () => {
  const map = await openEmptyCity();
  pointer.press(360, 900);
  clock.pass(480);
  expect(map.game.find('Joysticks')).toBeUndefined();
  clock.pass(40);
  // Called for its effect alone: what was reported up to here must not count in the length checked
  // below.
  map.reports();
  pointer.move(370, 1100);
  clock.pass(300);
  pointer.move(380, 1100);
  clock.pass(300);
  const knob = map.game.find('imgJoysticks')!;
  // The finger is about 201 from where it pressed, at 20 across and 200 down, yet the knob stays
  // within its radius of 89.
  expect(Math.hypot(knob.x, knob.y)).toBeCloseTo(89);
  // Both moves point almost straight down, so the second, 10 to the side, brings no further
  // report.
  expect(map.reports()).toHaveLength(1);

  pointer.release(380, 1100);
  const stop = map.cell;
  await map.game.pass(500);
  expect(stop.y).toBeGreaterThan(SPAWN.y);
  // Had the release counted as a tap, the role would have left for the cell under the finger.
  // Instead the one new report is the cell where it stopped.
  expect([map.cell, map.reports(), map.role.getCurrentAction()]).toEqual([stop, [stop], AvatarAction.Stand]);
  expect(map.game.find('Joysticks')).toBeUndefined();
});

test('to whom the other thumb sends the role while one steers, it goes on when that lets go', async () => {
  const map = await openEmptyCity();
  pointer.press(360, 900);
  clock.pass(600);
  map.scene.simulateClickElement(map.element(SUMMON_NPC));
  pointer.release(360, 900);
  await map.arrival();
  expect(map.sent(msgGoaltask.CSGoaltaskVisit)).toEqual([{ npcId: SUMMON_NPC }]);
});

test.each([
  [
    [9, 0],
    [2, -1],
  ],
  [
    [0, 9],
    [1, 2],
  ],
  [
    [0, -9],
    [1, -2],
  ],
  [
    [-9, 0],
    [-2, -1],
  ],
  [
    [-1, 9],
    [-1, 2],
  ],
  [
    [0, 0],
    [1, -2],
  ],
])('the joystick snaps %j to %j', ([x, y], snapped) => {
  const direction = snapDirection({ x, y });
  // The result is a unit vector on a slant of two to one, so multiplying by the root of 5 gives
  // whole numbers: 0.894 and -0.447 become 2 and -1.
  expect([direction.x, direction.y].map(part => Math.round(part * Math.sqrt(5)))).toEqual(snapped);
});

test('a tap on another player tells the map screen, or on a map of fights asks for one', async () => {
  const map = await openMap(MainCityMapID);
  // Looked up anew on each call, since the other player of the city is not the one on the next
  // map.
  const other = () => map.scene.getAllPlayers().find(player => player !== map.role)!;
  const clicked = vi.fn();
  ServiceCenter.mapService.addEventListener(MapEventNames.SceneClickPlayer, ({ data }) => clicked(data.uid));
  map.scene.simulateClickElement(other());
  expect(clicked.mock.calls).toEqual([[other().getElementVo().uid]]);

  await map.show(SHARED_FIELD);
  await map.until(() => map.scene.isWakeUp());
  // No time passes between the two taps, so the second comes while the first request is still open
  // and must not send another.
  for (const _tap of [1, 2]) map.scene.simulateClickElement(other());
  await map.game.pass(100);
  expect(map.sent(msgScene.CSScenePK)).toHaveLength(1);
  expect([
    clicked.mock.calls.length,
    LocationUtil.shared.isLoctionOpen(LocationIds.Battle.BattleMain),
  ]).toEqual([1, true]);
});

test("on a chapter's map everybody walks the round, around the obstacles and unreported, until it sleeps", async () => {
  const map = await openMap(CHAPTER_MAP);
  const players = map.scene.getAllPlayers();
  // Cells are kept as strings because a set compares objects by identity and would never find an
  // equal cell.
  const unvisited = new Set(map.scene.cfgMap.cfgData.aiMove!.map(({ x, y }) => `${x},${y}`));
  const isInWall = () => players.some(player => !map.scene.terrain.isWalkable(cellUnder(player)));
  await map.until(() => {
    unvisited.delete(`${map.cell.x},${map.cell.y}`);
    return unvisited.size === 0 || isInWall();
  });
  const moving = () => players.map(player => player.isElementMove());
  expect([isInWall(), map.reports(), moving()]).toEqual([false, [], players.map(() => true)]);

  map.scene.sleep();
  expect(moving()).not.toContain(true);
  // Locked before waking, so that the role stays where it is while the others take up their round
  // again.
  GuideManager.getInstance().lockAutoMove();
  map.scene.wakeUp();
  expect(moving()).toEqual(players.map(player => player !== map.role));
});

test('a walk to an NPC that a fight has cut short goes on after it, while there is a way', async () => {
  const map = await openMap(CHAPTER_MAP);
  defineNpcs({ type: NpcType.Placed });
  const { x, y } = map.cell;
  await map.push('SCSceneEnterNotice', { npcs: [{ ...npcAt(71, y), pos: { x, y: y + 6 } }] });
  const npc = map.element(VISITING_NPC);
  map.scene.simulateClickElement(npc);
  const fight = () => {
    map.scene.sleep();
    map.scene.wakeUp();
    return map.scene.getClickTarget();
  };
  expect(fight()).toBe('71');
  // Puts the NPC where no way leads, so that the next waking gives the target up instead of
  // resuming the walk.
  npc.position.set(0, 0);
  expect(fight()).toBeUndefined();
});

test('the automatic search goes to the nearest NPC a second after it has come, and sends its event', async () => {
  const map = await openMap(EMPTY_FIELD);
  defineNpcs({ type: NpcType.Placed, openParam: { evt: 'expCopy', param: { stage: 3 } } });
  const met = vi.fn();
  ServiceCenter.expCopyService.addEventListener(ExpCopyServiceEvents.ExpCopySceneClickEvent, ({ data }) =>
    met(data),
  );
  map.scene.startAutoFindNpc();
  await map.push('SCSceneEnterNotice', { npcs: [npcAt(71, 16), npcAt(72, 19)] });

  clock.pass(950);
  expect(map.role.isElementMove()).toBe(false);
  await map.until(() => met.mock.calls.length > 0);
  expect(met.mock.calls).toMatchObject([[{ stage: 3, uid: '72', id: 72 }]]);
  // Two cells below the NPC at y 19: the role came from below, so 72 was nearer than 71 at y 16.
  expect(map.cell).toEqual({ x: 20, y: 21 });
});

test('the automatic search takes up an NPC that came during a fight', async () => {
  const map = await openMap(EMPTY_FIELD);
  defineNpcs({ type: NpcType.Placed });
  map.scene.startAutoFindNpc();
  map.scene.sleep();
  await map.push('SCSceneEnterNotice', { npcs: [npcAt(71, 16)] });
  // Far more than the second the search waits, yet spent asleep; the NPC must still be taken up
  // within 1100 after waking.
  clock.pass(3000);
  map.scene.wakeUp();
  clock.pass(1100);
  expect(map.scene.getClickTarget()).toBe('71');
});

test("an exit is walked onto, though never searched; the dragon king's asks first", async () => {
  const map = await openMap(EMPTY_FIELD);
  const loc = LocationIds.Treasure.TreasureMapUIView;
  defineNpcs({ type: NpcType.Exit, openParam: { loc, param: { lgId: 9 } } });
  await map.push('SCSceneEnterNotice', { npcs: [npcAt(71, 19)] });
  map.scene.startAutoFindNpc();
  expect(map.role.isElementMove()).toBe(false);

  map.scene.simulateClickElement(map.element(VISITING_NPC));
  await map.arrival();
  const opened = vi.spyOn(LocationUtil.shared, 'showLocationView');
  await map.game.tap('确定');
  // This is the exit's own cell, whereas the role stops two cells short of other NPCs.
  expect(map.cell).toEqual({ x: 20, y: 19 });
  expect(opened.mock.calls).toMatchObject([[loc, { lgId: 9, uid: '71' }]]);
  // The branch that asks returns before the visit is reported, even after a yes.
  expect(map.sent(msgGoaltask.CSGoaltaskVisit)).toEqual([]);
});

import { showLook } from '@server/ledger/lineup/looks';
import { SCREENS, screenOf } from '@test/support/browser';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import type { BrowserContextOptions } from 'playwright-core';
import { expect, test } from 'vitest';
import { type Cell, centreOf, isSameCell } from '@/core/map/MapPathUtil';
import type { MapSceneScript } from '@/game/module/map/MapSceneScript';

/** What the page's watcher has seen of the players, frame by frame. */
interface Watch {
  scene(): MapSceneScript;
  /** Whoever moved farther in a frame than one can walk, or stood in a blocked cell. */
  faults: string[];
  /** By uid: the pixels walked. */
  walked: Record<string, number>;
}

declare global {
  var watch: Watch;
}

const playground = await usePlayground();

/** Runs in the page. */
function startWatching(): void {
  const scene = () => vantreth.byName('GameMainScript')!.shared!.mapScene!;
  globalThis.watch = { scene, faults: [], walked: {} };
  let last = new Map<number | undefined, { x: number; y: number }>();
  const step = vantreth.clock.step.bind(vantreth.clock);
  vantreth.clock.step = ms => {
    step(ms);
    const players = scene().getAllPlayers();
    for (const player of players) {
      const { id, uid, name, moveSpeed } = player.getElementVo();
      const before = last.get(id) ?? player;
      const moved = Math.hypot(player.x - before.x, player.y - before.y);
      watch.walked[uid] = (watch.walked[uid] ?? 0) + moved;
      if (moved > (moveSpeed * vantreth.clock.elapsed) / 1000 + 1)
        watch.faults.push(`${name} jumped ${moved} px`);
      const cell = { x: Math.floor(player.x / 64), y: Math.floor(player.y / 64) };
      if (!scene().terrain.isWalkable(cell)) watch.faults.push(`${name} stood in ${cell.x}, ${cell.y}`);
    }
    last = new Map(players.map(player => [player.getElementVo().id, { x: player.x, y: player.y }]));
  };
}

async function arrive(query: string, screen?: BrowserContextOptions): Promise<Player> {
  const player = await playground.join(query, screen);
  // Walking wants many frames, and few of them need be seen.
  await player.page.evaluate(() => vantreth.drawEvery(10_000));
  await player.until(
    'the map is awake',
    () => globalThis.addressOpened && vantreth.byName('GameMainScript')?.shared?.mapScene?.isWakeUp(),
  );
  await player.page.evaluate(startWatching);
  // They lie over the avenue, and how many there are depends on the hour.
  await player.page.evaluate(() => {
    vantreth.byName('GameMainScript')!.shared!.mainUI!.quickButtons.node.touch = 'none';
  });
  return player;
}

/** Where a player's figure is, and what it wears, on somebody's screen. */
const seen = (viewer: Player, uid: string) =>
  viewer.page.evaluate(wanted => {
    const player = watch
      .scene()
      .getAllPlayers()
      .find(other => other.getElementVo().uid === wanted);
    if (!player) return undefined;
    const { avatarId, mountAvatarId } = player.getElementVo();
    const cell = { x: Math.floor(player.x / 64), y: Math.floor(player.y / 64) };
    return { cell, avatarId, mountAvatarId, isMoving: player.isElementMove() };
  }, uid);

const uidOf = (player: Player) => player.page.evaluate(() => vantreth.services.playerService.userInfo.uid);

/** A tap that he caught would send the role to him. */
const isTownsmanNear = (player: Player, cell: Cell) =>
  player.page.evaluate(
    ({ x, y }) =>
      watch
        .scene()
        .getAllNpcs()
        .some(npc => npc.getElementVo().customData && Math.hypot(npc.x - x, npc.y - 100 - y) < 200),
    centreOf(cell),
  );

/** Taps again where a passer-by has caught the tap. */
async function walkTo(player: Player, cell: Cell): Promise<void> {
  const uid = await uidOf(player);
  const tapUnlessThere = async () => {
    const own = (await seen(player, uid))!;
    if (own.isMoving || isSameCell(own.cell, cell) || (await isTownsmanNear(player, cell))) return own;
    const place = await player.page.evaluate(
      centre => vantreth.stage.toWindow.apply(watch.scene().cameraNode.toGlobal(centre)),
      centreOf(cell),
    );
    await player.page.mouse.click(place.x, place.y);
    return own;
  };
  await expect.poll(tapUnlessThere, PATIENTLY).toMatchObject({ cell, isMoving: false });
}

async function expectNoFaults(...players: Player[]): Promise<void> {
  for (const player of players)
    expect([...(await player.page.evaluate(() => watch.faults)), ...player.errors]).toEqual([]);
}

const PATIENTLY = { timeout: 60_000, interval: 200 };
const [CRANE, FOX_FURS] = [3, 203];
const ON_THE_AVENUE = { x: 25, y: 30 };

test('players see each other walk, mount and change clothes, and on a slow line nobody jumps', async () => {
  const [walker, watcher] = [await arrive('?as=lv30&map=10000'), await arrive('?as=new&map=10000')];
  const uid = await uidOf(walker);
  await walkTo(walker, ON_THE_AVENUE);
  await expect
    .poll(() => seen(watcher, uid), PATIENTLY)
    .toMatchObject({ cell: ON_THE_AVENUE, isMoving: false });
  const before = (await seen(watcher, uid))!;

  const latecomer = await arrive('?as=rich&map=10000');
  Object.assign(playground.world.switches, { delay: 300, jitter: 600 });
  await walker.tap('NPC一览');
  await walker.tap('BoxContaner/挑战');
  await expect.poll(() => seen(latecomer, uid), PATIENTLY).toMatchObject({ isMoving: true });
  playground.world.turn(turn => {
    const role = turn.role(uid)!;
    showLook(role, 'mount', CRANE);
    showLook(role, 'clothes', FOX_FURS);
  });

  await expect
    .poll(() => walker.page.evaluate(() => watch.scene().getClickTarget()), PATIENTLY)
    .toBeUndefined();
  await expect.poll(() => seen(walker, uid), PATIENTLY).not.toMatchObject({ mountAvatarId: 0 });
  const after = (await seen(walker, uid))!;
  expect(after.avatarId).not.toBe(before.avatarId);
  expect(after.cell.x).toBeLessThan(14);
  for (const other of [watcher, latecomer])
    await expect.poll(() => seen(other, uid), PATIENTLY).toEqual(after);
  await expectNoFaults(walker, watcher, latecomer);

  await walker.page.close();
  await expect.poll(() => seen(watcher, uid), PATIENTLY).toBeUndefined();
});

test.each([
  ['720 by 1278', screenOf(360, 639)],
  ['a tall phone', SCREENS.phone],
  ['901 wide', screenOf(451, 639)],
  ['1201 wide', screenOf(601, 639)],
  ['a desktop', screenOf(960, 540)],
])(
  'on %s a tap, the joystick and the finder walk the role, among robots that walk too',
  async (_, screen) => {
    const player = await arrive('?as=lv30&map=10000', screen);
    const uid = await uidOf(player);
    await walkTo(player, ON_THE_AVENUE);

    const { width, height } = screen.viewport!;
    await player.page.mouse.move(width / 2, height * 0.6);
    await player.page.mouse.down();
    await player.finds('Joysticks');
    await player.page.mouse.move(width / 2 - 60, height * 0.6 - 70);
    await expect
      .poll(async () => (await seen(player, uid))!.cell.y, PATIENTLY)
      .toBeLessThan(ON_THE_AVENUE.y - 1);
    await player.page.mouse.up();
    await player.misses('Joysticks');
    expect(await seen(player, uid)).toMatchObject({ isMoving: false });

    await player.tap('NPC一览');
    await player.tap('BoxContaner/挑战');
    await player.sees('开始战斗');
    expect((await seen(player, uid))!.cell.x, 'at the far end of the city').toBeLessThan(14);
    await player.tap('btnClose');

    await player.until(
      'robots walk',
      () => Object.values(watch.walked).filter(pixels => pixels > 100).length > 3,
    );
    await expectNoFaults(player);
  },
);

test("the address bar opens a chapter's map, on which the role sets out by itself", async () => {
  const player = await arrive('?as=lv30&map=11010');
  await player.until('the role walks', uid => watch.walked[uid] > 200, await uidOf(player));
  expect(await player.page.evaluate(() => watch.scene().cfgMap.cfgData.id)).toBe(11010);
  await expectNoFaults(player);
});

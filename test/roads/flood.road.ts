import { setTimeout as sleep } from 'node:timers/promises';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { MaterialServiceEvents } from '@/core/events/MaterialServiceEvents';
import { msgBag } from '@/generated/messages';

const PER_SECOND = 5000;
const SECONDS = 10;

const playground = await usePlayground();

/** What the page has seen since `watch`. */
interface Seen {
  notices: number;
  /** Frames in which notices came. */
  frames: number;
  /** Notices during which a node was added, or a text or a size changed. */
  redraws: number;
  /** Milliseconds from each lift of the finger until the game had handled it. */
  tapDelays: number[];
}

declare global {
  var seen: Seen;
}

function watch(player: Player): Promise<void> {
  return player.page.evaluate(bagChange => {
    globalThis.seen = { notices: 0, frames: 0, redraws: 0, tapDelays: [] };
    const { materialService } = vantreth.services;
    const dispatch = materialService.dispatchEvent.bind(materialService);
    let changes = 0;
    let frame = -1;

    // Every node's way of telling that its content or its children changed.
    let base = Object.getPrototypeOf(vantreth.stage);
    while (!Object.hasOwn(base, 'childChanged')) base = Object.getPrototypeOf(base);
    for (const name of ['resized', 'childChanged']) {
      const original = base[name];
      base[name] = function () {
        changes++;
        original.call(this);
      };
    }

    materialService.dispatchEvent = (type, data) => {
      const before = changes;
      dispatch(type, data);
      if (type !== bagChange) return;
      seen.notices++;
      if (changes > before) seen.redraws++;
      if (frame !== vantreth.clock.frame) seen.frames++;
      frame = vantreth.clock.frame;
    };
    // The game listened first, so it has done its work when this runs.
    addEventListener('pointerup', event => seen.tapDelays.push(performance.now() - event.timeStamp));
  }, MaterialServiceEvents.NotifyMaterialMultipleUpdate as string);
}

/**
 * Pushes ever higher totals of coins and experience for its time, and on until it may end. Answers with the last.
 * It stays within a second's worth of what the page has taken, lest a busy machine bury the page.
 */
async function flood(player: Player, mayEnd: () => boolean): Promise<number> {
  const { world } = playground;
  const [uid] = world.online.keys();
  const began = performance.now();
  let sent = 0;
  while (sent < PER_SECOND * SECONDS || !mayEnd()) {
    await sleep(10);
    const taken = await player.page.evaluate(() => seen.notices);
    const due = Math.min(((performance.now() - began) / 1000) * PER_SECOND, taken + PER_SECOND);
    world.turn(turn => {
      while (sent < due) {
        const n = ++sent;
        const items = [ResourceId.Coin, ResourceId.Exp].map(id => ({ t: MaterialType.Resource, id, n }));
        turn.role(uid)?.push(msgBag.SCBagChange, { items });
      }
    });
  }
  return sent;
}

async function openAndCloseWindow(player: Player): Promise<void> {
  await player.tap('MainTitle/ImageHead');
  await player.tap('UserInfoView/btnClose');
  await player.misses('UserInfoView');
}

test('a client flooded with notices takes them all, draws by the frame and still answers taps', async () => {
  const player = await playground.join('?as=rich&map=10000');
  await player.until('the city stands', () => globalThis.addressOpened);
  await player.finds('NPC一览');
  await openAndCloseWindow(player);
  await watch(player);

  const began = performance.now();
  let tapped = false;
  const flooding = flood(player, () => tapped);
  try {
    for (let second = 1; second < SECONDS; second++) {
      await player.until('the flood goes on', least => seen.notices >= least, second * PER_SECOND);
      await openAndCloseWindow(player);
    }
  } finally {
    tapped = true;
  }
  const sent = await flooding;
  await player.until(
    'the last total is shown',
    total => vantreth.find(`MainTitle/${total}`) !== undefined,
    sent,
  );

  const seconds = ((performance.now() - began) / 1000).toFixed(1);
  const { notices, frames, redraws, tapDelays } = await player.page.evaluate(() => seen);
  expect(notices).toBe(sent);
  expect(redraws).toBe(0);
  expect(player.errors).toEqual([]);

  // How long a tap waited depends on the machine and on what else it runs, so it is told and not judged.
  const delays = tapDelays.toSorted((a, b) => a - b).map(ms => ms.toFixed(1));
  const [median, worst] = [delays[delays.length >> 1], delays.at(-1)];
  process.stdout.write(
    `Flood: ${sent} notices in ${seconds} s and ${frames} frames; ${delays.length} taps: median ${median}, worst ${worst} ms\n`,
  );
});

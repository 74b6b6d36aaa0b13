/** A list of a thousand rows under a finger. The touches are the browser's own; all time is stepped by hand. */
import { SCREENS } from '@test/support/browser';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import type { CustomListScript } from '@/framework/ui/list/CustomListScript';

const ROWS = 1000;
const FRAME_MS = 16;
const MOVES = 8;

const playground = await usePlayground();

/** The list of head pictures, filled to a thousand rows, and a finger on it. */
async function touchLongList() {
  const address = `?as=rich&open=${LocationIds.Main.UserChangeHeadView}`;
  const player = await playground.join(address, { ...SCREENS.phone, deviceScaleFactor: 1 });
  await player.until('the window is open', () => globalThis.addressOpened);
  const middle = await player.locate('candidates');
  const inPage = await player.page.evaluateHandle(rows => {
    const list = vantreth
      .find('candidates')!
      .getComponent<CustomListScript>('framework/ui/list/CustomListScript')!;
    const heads = list.getDataSource();
    const clicks: number[] = [];
    list.setParam(Array.from({ length: rows * list.rowNum }, (_, index) => heads[index % heads.length]));
    list.setSelectHandler(index => clicks.push(index));
    const step = vantreth.clock.step.bind(vantreth.clock);
    vantreth.clock.step = () => {};
    vantreth.drawEvery(Number.POSITIVE_INFINITY);
    return { list, clicks, step };
  }, ROWS);
  const session = await player.page.context().newCDPSession(player.page);
  let now = Date.now();

  /** Lets time pass, and tells how the list stands then. */
  const after = (ms: number) => {
    now += ms;
    return inPage.evaluate(
      ({ list, clicks, step }, [time, frame]) => {
        for (let left = time; left > 0; left -= frame) step(frame);
        const { value, maximum } = list.getList();
        return { value, maximum, clicks, items: list.containerBox.nodes.length };
      },
      [ms, FRAME_MS],
    );
  };

  async function touch(type: 'touchStart' | 'touchMove' | 'touchEnd', down = 0): Promise<void> {
    const touchPoints = type === 'touchEnd' ? [] : [{ x: middle.x - 30, y: middle.y + down }];
    await session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: now / 1000 });
    // The browser hands moves over with its next frame.
    await player.page.evaluate(() => new Promise(requestAnimationFrame));
  }

  /** Moves the finger so many page pixels down, briskly, and leaves it on the screen. */
  async function drag(by: number): Promise<void> {
    await touch('touchStart', -by / 2);
    for (let move = 1; move <= MOVES; move++) {
      await after(FRAME_MS);
      await touch('touchMove', -by / 2 + (by * move) / MOVES);
    }
  }

  const lift = () => touch('touchEnd');
  const tap = () => touch('touchStart').then(lift);
  const scrollToEnd = () => inPage.evaluate(({ list }) => list.scrollToItem(list.getDataSource().length));
  return { player, after, drag, lift, tap, scrollToEnd };
}

test('a thrown list rolls on and slows down; a touch stops it, and only a tap on a resting list is a click', async () => {
  const { player, after, drag, lift, tap } = await touchLongList();
  await drag(-200);
  await lift();
  const [thrown, early, late] = [await after(0), await after(320), await after(320)];
  expect(early.value - thrown.value).toBeGreaterThan(thrown.value);
  expect(late.value - early.value).toBeGreaterThan(0);
  expect(late.value - early.value).toBeLessThan(early.value - thrown.value);

  await tap();
  expect(await after(1000)).toMatchObject({ value: late.value, clicks: [] });

  await drag(-100);
  const held = await after(300);
  await lift();
  expect(held.value).toBeGreaterThan(late.value);
  expect(await after(1000)).toMatchObject({ value: held.value, clicks: [] });

  await tap();
  const { clicks, items } = await after(0);
  expect(clicks).toHaveLength(1);
  expect(items).toBeLessThan(30);
  expect(player.errors).toEqual([]);
});

test('both ends give way and spring back', async () => {
  const { player, after, drag, lift, scrollToEnd } = await touchLongList();
  await drag(200);
  const pulled = await after(0);
  await lift();
  // The finger went 400 design pixels.
  expect(pulled.value).toSatisfy((value: number) => value < -50 && value > -200);
  expect(await after(1000)).toMatchObject({ value: 0, clicks: [] });

  await scrollToEnd();
  await drag(-200);
  const { value, maximum } = await after(0);
  await lift();
  expect(value).toBeGreaterThan(maximum + 50);
  expect(await after(1000)).toMatchObject({ value: maximum, clicks: [] });
  expect(player.errors).toEqual([]);
});

/** What a player asks for while one of the story's fights holds his map. */
import { duel, showBattle } from '@test/support/battles';
import { restart } from '@test/support/game';
import { type Play, play } from '@test/support/play';
import { until } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type Node, pointer } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { mainScreen } from '@/game/view/mainScreen';

const { Arena, Battle, Common, Copy, DailyTask, MainCity, Soaring } = LocationIds;
/**
 * Compared whole with the last tip, so it has to match the text that afterFight shows to the
 * letter.
 */
const WAIT = '战斗结束后前往';

/**
 * Comes back only once BattleMain is open. Without a fight on the screen afterFight answers yes at
 * once, and the tests would see no waiting.
 */
async function inFight(): Promise<Play> {
  const game = await play('rich', { inStory: true });
  await until(game, () => game.isOpen(Battle.BattleMain));
  return game;
}

/**
 * CoreBattleUI is one of the views by which afterFight recognises a fight. Settling afterwards
 * lets what hangs on its answer run before the test looks.
 */
const afterFight = async (game: Play) => {
  await until(game, () => !game.isOpen(Battle.CoreBattleUI));
  await game.settle();
};

/** Scrolls a list to the row with this text, and returns its button. */
function goButton(game: Play, row: string, text: string): Node {
  // The list script sits three parents above a row, so this depends on how deep the rows are
  // nested.
  const list = (game.find(row)!.parent!.parent!.parent as Node).getComponent(CustomListScript)!;
  // Each index is scrolled to before its item is asked for, and the first match ends the loop, so
  // the returned button belongs to the row that the list has just been scrolled to.
  for (const index of list.getDataSource().keys()) {
    list.scrollToItem(index);
    const item = list.getItemByIndex(index)!;
    if (vantreth.texts(item).some(other => other.includes(text))) return item.child('btnGo')!;
  }
  throw new Error(`No row has "${text}"`);
}

// Each case gives a window, its arguments and a function that finds the button once the window is
// open. All three buttons lead to the arena.
test.for([
  [
    'a daily task',
    DailyTask.DailyTaskMainView,
    {},
    (game: Play) => goButton(game, 'DailyTaskItem', '竞技场'),
  ],
  [
    'a soaring task',
    Soaring.SoaringMainView,
    { actId: 20101, index: 2 },
    (game: Play) => goButton(game, 'SoaringTaskItem', '竞技场'),
  ],
  [
    'the source of an item',
    Common.PropLackView,
    { material: { t: 2, id: ResourceId.Honour, n: 1 } },
    (game: Play) => game.find('accessBox/竞技场')!,
  ],
] as const)('the way of %s waits for the fight, with its window', async ([, id, args, button]) => {
  const game = await inFight();
  await game.open<number>(id, args);
  await game.tap(button(game));
  // The tap must change nothing yet: the tip is shown while both the window and the fight stay
  // open.
  expect([game.tips().at(-1), game.isOpen(id), game.isOpen(Battle.BattleMain)]).toEqual([WAIT, true, true]);
  await afterFight(game);
  expect([game.isOpen(id), game.isOpen(MainCity.MainCityMapView)]).toEqual([false, true]);
  await until(game, () => game.isOpen(Arena.ArenaMainView));
});

// In the city the same button leads back out to the story, so a tap that counts just after the
// arrival would undo the wish. Forty taps take 12 seconds at 300 ms and 24 at 600.
test.for([300, 600])('home waits too, and whoever taps it every %i ms stays there', async pace => {
  const game = await inFight();
  const place = mainScreen()!.controlBar!.imageMainCity;
  const { x, y } = place.toGlobal({ x: place.width / 2, y: place.height / 2 });
  for (let taps = 0; taps < 40; taps++) {
    pointer.press(x, y);
    pointer.release(x, y);
    await game.pass(pace, 50);
  }
  expect(game.isOpen(MainCity.MainCityMapView)).toBe(true);
  // A pause of a second ends the run of hasty taps, and the next one leads out again.
  await game.pass(1000, 50);
  await game.tap(place);
  expect(game.isOpen(Copy.MainCopyMapUI)).toBe(true);
});

test.for([
  [['竞技场', '抓鬼'], false],
  [['抓鬼', '竞技场', '抓鬼', '竞技场'], true],
] as const)('of %j the last counts', async ([rows, endsInCity]) => {
  // Each new wish answers the one before with no. Of ghost, arena, ghost, arena only the last
  // arena is granted, which ends in the city.
  const game = await inFight();
  await game.open(DailyTask.DailyTaskMainView);
  for (const row of rows) await game.tap(goButton(game, 'DailyTaskItem', row));
  await afterFight(game);
  await game.pass(1000, 50);
  const { MainCityMapView } = MainCity;
  expect([MainCityMapView, DailyTask.DailyTaskMainView].map(game.isOpen)).toEqual([endsInCity, false]);
});

test('whoever asks for a place that is still closed is told at once, not to wait', async () => {
  const game = await inFight();
  await game.gm('task', 38);
  await game.tap('ImageMainCity');
  // With the gate still closed afterFight returns before it shows the waiting tip, so the last tip
  // is the one about the tasks to do first.
  expect(game.tips().at(-1)).toMatch(/个任务后开启/);
});

test('a restart forgets the wish', async () => {
  const game = await inFight();
  await game.tap('ImageMainCity');
  await restart(game);
  await game.pass(3000, 50);
  expect(game.isOpen(MainCity.MainCityMapView)).toBe(false);
});

test.for([true, false])(
  'a wish waits for the bag that was opened since, and ends in another copy: %s',
  async leaves => {
    const game = await inFight();
    await game.tap('ImageMainCity');
    await game.open(LocationIds.Package.PackageMainView);
    await afterFight(game);
    await game.pass(2000, 50);
    // The fight is over, yet he is still in the story: the open bag holds the wish back.
    expect([game.isOpen(LocationIds.Package.PackageMainView), game.isOpen(Copy.MainCopyMapUI)]).toEqual([
      true,
      true,
    ]);
    if (leaves) await game.open(LocationIds.Treasure.TreasureMapUIView);
    await game.tap('btnClose');
    await game.pass(10_000, 50);
    expect(game.isOpen(MainCity.MainCityMapView)).toBe(!leaves);
  },
);

test('who reads on in his bag for longer than a wish is remembered stays where he is', async () => {
  const game = await inFight();
  await game.tap('ImageMainCity');
  await game.open(LocationIds.Package.PackageMainView);
  // Only the part after the fight's end counts, so the two minutes must cover the rest of the
  // fight and more than the 30 seconds of memory.
  await game.pass(120_000, 250);
  await game.tap('btnClose');
  await game.pass(30_000, 100);
  expect(game.isOpen(Copy.MainCopyMapUI)).toBe(true);
});

test('only the time in windows counts for that, not a long fight after them', async () => {
  const game = await inFight();
  await game.tap('ImageMainCity');
  await game.open(LocationIds.Package.PackageMainView);
  await afterFight(game);
  const { close } = await showBattle(game, duel([]));
  await game.tap('btnClose');
  // Twice the memory, but spent waiting for the second fight to close, which adds nothing to the
  // time in windows.
  await game.pass(60_000, 100);
  close();
  await game.pass(1000, 50);
  expect(game.isOpen(MainCity.MainCityMapView)).toBe(true);
});

test('a wish is forgotten in time, however often he closes his windows in between', async () => {
  const game = await inFight();
  await game.tap('ImageMainCity');
  // No look of 20 seconds exceeds the memory alone, but the sum is kept from fight to fight. The
  // bag is closed only when the next fight is on, since closing it between fights would grant the
  // wish.
  for (let looks = 0; looks < 6; looks++) {
    await game.open(LocationIds.Package.PackageMainView);
    await game.pass(20_000, 50);
    await until(game, () => game.isOpen(Battle.BattleMain));
    await game.tap('btnClose');
  }
  await game.pass(30_000, 100);
  expect(game.isOpen(Copy.MainCopyMapUI)).toBe(true);
});

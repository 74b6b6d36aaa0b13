/** Whatever offers to take the player somewhere does. */
import { readContentIndex } from '@tools/content/contentIndex';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { PlatformFuncId } from '@/core/const/login';
import { IMMORTAL_NPC } from '@/core/const/trade/vip';
import { pointer } from '@/engine';
import { type JumpStep, JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { ServiceCenter } from '@/services/ServiceCenter';
import { restart } from './support/game';
import { type Play, play } from './support/play';
import { until } from './support/waiting';

const { Copy, MainCity, Map: Maps, Market, Sect } = LocationIds;
const GROUND: number[] = [Copy.MainCopyMapUI, MainCity.MainCityMapView, Maps.MapScene];
/** Across the whole city. */
const LONGEST_WALK_MS = 20_000;
/** In which all figures of the city have appeared. */
const ARRIVAL_MS = 2000;
const FRAME_MS = 100;
/** The last to appear in the city. */
const MARKET_NPC = 105;

const locations = LocationUtil.shared;
const windowsOpen = () => locations.openIds.filter(id => !GROUND.includes(id));

/** The richest account on a server some days old, with everything under way. */
async function openAll(): Promise<Play> {
  const game = await play('rich', { mainScreen: true });
  await game.gm('time', '+3d');
  await game.gm('war', 'open');
  for (const id of ServiceCenter.cfgService.activityContainer.activityMap.keys())
    await game.gm('activity', id, 2);
  game.sendCrowdsAway();
  await restart(game);
  return game;
}

async function backToCity(game: Play): Promise<void> {
  if (!game.isOpen(MainCity.MainCityMapView)) {
    locations.switchMapUI(MainCity.MainCityMapView);
    await game.pass(ARRIVAL_MS, 20);
  }
  for (const id of windowsOpen().toReversed()) locations.removeLocationView(id);
  await game.settle();
}

/** Those of the jump table, and of every task, chat line or other row that leads somewhere; each way once. */
function allJumps(): { where: string; guide: JumpStep[] }[] {
  const jumps = Object.entries(readContentIndex().tables).flatMap(([table, rows]) =>
    rows.map(({ row }) => ({
      where: `${table}[${Reflect.get(row, 'id')}]`,
      guide: Reflect.get(row, 'guide'),
    })),
  );
  const leading = jumps.filter(
    ({ guide }) => Array.isArray(guide) && guide.some(step => step.loc || step.npc),
  );
  return [...new Map(leading.map(jump => [JSON.stringify(jump.guide), jump])).values()];
}

function goalOf(steps: readonly JumpStep[]): number | undefined {
  const { npc, loc } = steps.findLast(step => step.npc || step.loc)!;
  if (!npc) return loc;
  const way = ServiceCenter.cfgService.battleContainer.getNpcDefine(npc)?.cfgData.openParam;
  return way?.evt === 'sect' ? Sect.SectMainView : way?.loc;
}

async function arrives(game: Play, guide: readonly JumpStep[]): Promise<boolean> {
  await backToCity(game);
  const goal = goalOf(guide) ?? 0;
  JumpUtil.runAction(guide);
  for (let ms = 0; ms < LONGEST_WALK_MS && !game.isOpen(goal); ms += FRAME_MS)
    await game.pass(FRAME_MS, FRAME_MS);
  return game.isOpen(goal);
}

test('every jump arrives where it says, on a young server or on an old one', async () => {
  const game = await openAll();
  // He shows himself only to who has no VIP yet, as in the chain's own test.
  const jumps = new Set(allJumps().filter(({ guide }) => !guide.some(step => step.npc === IMMORTAL_NPC)));
  for (const jump of jumps) if (await arrives(game, jump.guide)) jumps.delete(jump);
  await game.gm('time', '+30d');
  await restart(game);
  for (const jump of jumps) if (await arrives(game, jump.guide)) jumps.delete(jump);
  expect([...jumps].map(({ where }) => where)).toEqual([]);
});

test('whoever asks for an office on a slow phone, before anybody has appeared in the city, arrives', async () => {
  const game = await play('rich', { inStory: true });
  const reachesMarket = async () => {
    await until(game, () => game.isOpen(Market.MarketMainView));
    locations.removeLocationView(Market.MarketMainView);
  };
  void JumpUtil.runAction([{ loc: MainCity.MainCityMapView, map: 1 }, { npc: MARKET_NPC }]);
  await reachesMarket();

  await game.open(Copy.MainCopyMapUI);
  locations.switchMapUI(MainCity.MainCityMapView);
  await until(game, () => game.find('BoxTitle'));
  for (const target of ['BoxTitle', 'BoxContaner/拍卖']) {
    pointer.tap(game.find(target)!);
    await game.pass(200, FRAME_MS);
  }
  await reachesMarket();
});

test('whoever turns to somebody else, before all have appeared in the city, stays with him', async () => {
  const game = await play('rich', { inStory: true });
  void JumpUtil.runAction([{ loc: MainCity.MainCityMapView, map: 1 }, { npc: MARKET_NPC }]);
  await until(game, () => game.isOpen(MainCity.MainCityMapView));
  await game.pass(ARRIVAL_MS, FRAME_MS);
  const map = mainScreen()!.mapScene!;
  const [nearest] = map.getAllNpcs();
  map.simulateClickElement(nearest);
  await game.pass(LONGEST_WALK_MS, FRAME_MS);
  expect(map.getMainPlayerDistance(nearest)).toBeLessThan(5);
  expect(game.isOpen(Market.MarketMainView)).toBe(false);
});

test('every entrance opens something', async () => {
  const game = await openAll();
  const dead: number[] = [];
  const unseen: number[] = [];
  for (const { cfgData } of ServiceCenter.cfgService.coreContainer.mainEnterMap.values()) {
    // The platform's own, and the developers'.
    if (cfgData.id in PlatformFuncId || cfgData.condition?.level === 0) continue;
    await backToCity(game);
    const entrance = mainScreen()!.mainUI!.getMainEnterById(cfgData.id);
    entrance?.open();
    await game.settle();
    if (windowsOpen().length === 0) (entrance ? dead : unseen).push(cfgData.id);
  }
  expect({ dead, unseen }).toEqual({ dead: [], unseen: [] });
});

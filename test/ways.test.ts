/** Whatever offers to take the player somewhere does, and to the page that it names. */
import { NAMES } from '@content/art/icon/entrances.pictures';
import { readContentIndex } from '@tools/content/contentIndex';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { PlatformFuncId } from '@/core/const/login';
import { IMMORTAL_NPC } from '@/core/const/trade/vip';
import { Node, pointer } from '@/engine';
import { TabsScript } from '@/game/module/kit/TabsScript';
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

interface Jump {
  where: string;
  guide: JumpStep[];
  /** What the player reads of it, and what it counts; neither in a lesson, where the finger leads on to the page. */
  words: string;
  deed?: number;
}

/** Those of the jump table, and of every task, chat line or other row that leads somewhere; each way once. */
function allJumps(): Jump[] {
  const { activityContainer, coreContainer } = ServiceCenter.cfgService;
  const jumps = Object.entries(readContentIndex().tables).flatMap(([table, rows]) =>
    rows.map(({ row }) => {
      const column = (name: string) => Reflect.get(row, name);
      const isLesson = column('gIds')?.length > 0;
      const texts = Object.values(row).filter(value => typeof value === 'string');
      // A notice shows the name of what it announces.
      if (column('jumpid')) texts.push(activityContainer.getActivityDefine(column('actid'))!.cfgData.name);
      const jump = coreContainer.getJumpInfoById(column('jump') ?? column('jumpid'));
      return {
        where: `${table}[${column('id')}]`,
        guide: column('guide') ?? jump?.cfgData.guide,
        words: isLesson ? '' : texts.join(' '),
        deed: isLesson ? undefined : column('taskType'),
      };
    }),
  );
  const leading = jumps.filter(
    ({ guide }) => Array.isArray(guide) && guide.some(step => step.loc || step.npc),
  );
  const wayOf = ({ words, guide }: Jump) => words.replace(/\d+/g, '') + JSON.stringify(guide);
  return [...new Map(leading.map(jump => [wayOf(jump), jump])).values()];
}

/** What the chosen tab of the window says, if it has tabs. */
function pageOf(game: Play): string | undefined {
  const bar = game.find('tabs')?.getComponent(TabsScript);
  const tab = bar ? bar.buttons[bar.index] : game.find('panelTitleList/imageSelect')?.parent;
  return tab instanceof Node ? vantreth.texts(tab)[0] : undefined;
}

/** Whether these words name another tab than the chosen one. */
function isAstray(game: Play, words: string): boolean {
  const tabs = game.find('tabs') ?? game.find('panelTitleList');
  const named = tabs ? vantreth.texts(tabs).filter(name => words.includes(name)) : [];
  return named.length > 0 && !named.includes(pageOf(game)!);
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

test('every jump arrives on the page that it names, on a young server or on an old one', async () => {
  const game = await openAll();
  // He shows himself only to who has no VIP yet, as in the chain's own test.
  const jumps = new Set(allJumps().filter(({ guide }) => !guide.some(step => step.npc === IMMORTAL_NPC)));
  const astray: string[] = [];
  const pages = new Map<string, string | undefined>();
  const follow = async () => {
    for (const jump of jumps) {
      const { where, guide, words, deed } = jump;
      if (!(await arrives(game, guide))) continue;
      jumps.delete(jump);
      const page = pageOf(game);
      if (isAstray(game, words)) astray.push(`${where} to ${page}: ${words}`);
      // Whoever counts the same leads to the same page.
      const place = `${deed} in ${windowsOpen()}`;
      const usual = pages.get(place) ?? page;
      if (deed && page !== usual) astray.push(`${where} to ${page}, others to ${usual}: ${words}`);
      pages.set(place, usual);
    }
  };
  await follow();
  await game.gm('time', '+30d');
  await restart(game);
  await follow();
  expect({ lost: [...jumps].map(({ where }) => where), astray }).toEqual({ lost: [], astray: [] });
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

test('every entrance opens the page that it names, on a young server or on an old one', async () => {
  const game = await openAll();
  const entrances = [...ServiceCenter.cfgService.coreContainer.mainEnterMap.values()]
    .map(({ cfgData }) => cfgData)
    // But for the platform's own, and the developers'.
    .filter(({ id, condition }) => !(id in PlatformFuncId) && condition?.level !== 0);
  const offices = ServiceCenter.cfgService.battleContainer.npcMap.values();
  const unseen = new Set(entrances.map(({ id }) => id));
  const astray: string[] = [];
  const follow = async () => {
    for (const { id, iconRes } of entrances) {
      await backToCity(game);
      const entrance = mainScreen()!.mainUI!.getMainEnterById(id);
      if (!entrance) continue;
      unseen.delete(id);
      entrance.open();
      await game.settle();
      const name = NAMES[iconRes];
      // It shares its name with an office of the city only where it opens the same window.
      const namesake = offices.find(({ cfgData }) => cfgData.findPathInfo?.name === name);
      const goal = namesake ? goalOf([{ npc: namesake.cfgData.id }]) : windowsOpen()[0];
      if (!goal || !game.isOpen(goal) || isAstray(game, name)) astray.push(`${name} to ${pageOf(game)}`);
    }
  };
  await follow();
  await game.gm('time', '+30d');
  await restart(game);
  await follow();
  expect({ unseen: [...unseen], astray }).toEqual({ unseen: [], astray: [] });
});

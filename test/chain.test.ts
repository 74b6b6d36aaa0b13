/** The chain of target tasks, played by somebody who only follows the guide. A feature's lesson is played as soon as it is there. */
import { fabaoPieceId } from '@content/table/equipment/fabaoIds';
import { PARTNERS } from '@content/table/lineup/heroIds';
import { rideBox } from '@content/table/lineup/rides';
import { levelAt } from '@content/table/task/plan';
import { DAY } from '@server/kit/calendar';
import { expect, test } from 'vitest';
import { COPY_WINDOW, CopyTab } from '@/core/const/adventure/copy';
import { BossRefusal, BossType } from '@/core/const/contest/boss';
import { ForgeType } from '@/core/const/equipment/forge';
import { GameConst } from '@/core/const/GameConst';
import { Quality, ResourceId } from '@/core/const/items';
import { LocationIds, MainLocId } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { TaskType } from '@/core/const/TaskType';
import { prepareState, samplesOf } from '@/dev/samples';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { ViewUtil } from '@/game/view/ViewUtil';
import { guideSourceOf } from '@/services/guide/guideNodes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Game, openGame, restart } from './support/game';
import { beforeAnswers } from './support/localLine';
import { hasClaimed, Pupil } from './support/Pupil';

const LONG = { timeout: 600_000 };
/** The first chapter is left, and the forge is open. */
const FIRST_STRETCH = 22;

const openChain = () => openGame('new', { skipsTasks: false, inStory: true });
const jumpTo = (task: number) => prepareState({ gm: [`task ${task}`] });

test(
  'a new role gets through the first stretch, and from there through every lesson of a feature',
  LONG,
  async () => {
    const game = await openChain();
    const pupil = new Pupil(game);
    pupil.findsTaskBox = false;
    await pupil.finish(FIRST_STRETCH);
    const { battleListService, heroService } = ServiceCenter;
    const partner = heroService.getUserHeroByUid(battleListService.getHeroUid(1));
    expect([partner?.define.cfgData.qual, game.errors]).toEqual([Quality.Orange, []]);

    const tasks = ServiceCenter.cfgService.coreContainer.getAllTargetTaskDefines().map(row => row.cfgData);
    const lessons = tasks.filter(
      ({ id, gIds, taskType }) => id > FIRST_STRETCH && gIds?.length && taskType !== TaskType.StoryStage,
    );
    // Some functions wait for the server's age.
    game.world.shiftClock(3 * DAY);
    await restart(game);
    for (const { id } of lessons) {
      // The claim before may have begun this one already, with a window.
      ViewUtil.shared.removeAllDialog();
      await prepareState({ gm: [`task ${id - 1}`, `level ${levelAt(id)}`, `task ${id}`] });
      await pupil.finish(id);
    }
    // His clock runs while the world's stands, so he may think himself revived before he is.
    expect(game.errors.filter(line => !line.endsWith(` ${BossRefusal.PlayerIsDown}`))).toEqual([]);
  },
);

test.for([
  [1, 4],
  [10, 4],
])('task %i can be finished after a restart at any of its first %i steps', LONG, async ([task, steps]) => {
  const game = await openChain();
  const pupil = new Pupil(game);
  await jumpTo(task);
  // Each life gets one step further than the one before.
  for (let taps = 0; taps < steps; taps++) {
    for (let left = taps, looks = 0; left > 0 && looks < 60; looks++) left -= Number(await pupil.look());
    await restart(game);
    expect(hasClaimed(task)).toBe(false);
  }
  await pupil.finish(task + 1);
});

test('the finger stays with the task box where a fight has swallowed the press', LONG, async () => {
  const game = await openChain();
  await jumpTo(GameConst.XSYD_smxr);
  const { mainGuide, mainUI } = mainScreen()!;
  const taskBox = mainUI!.getGuideNode(0)!;
  const seen: unknown[] = [];
  for (const isFighting of [true, false]) {
    while (LocationUtil.shared.isLoctionOpen(LocationIds.Battle.BattleMain) !== isFighting)
      await game.pass(500, 100);
    await game.pass(500, 100);
    seen.push(mainGuide!.pointedAt);
    if (isFighting) await game.tap(taskBox);
  }
  expect(seen).toEqual([taskBox, taskBox]);
});

test.for([
  [5, LocationIds.Partner.PartnerMainView],
  [21, LocationIds.Forge.ForgeMainView],
])(
  'task %i: who leaves its window before the world has answered finds the finger at the task box',
  LONG,
  async ([task, window]) => {
    const game = await openChain();
    ViewUtil.shared.removeAllDialog();
    await prepareState({ gm: [`task ${task - 1}`, `task ${task}`] });
    const pupil = new Pupil(game);
    while (!LocationUtil.shared.isLoctionOpen(window)) await pupil.look();
    await beforeAnswers(async () => {
      await pupil.look();
      LocationUtil.shared.removeLocationView(window);
    });
    await game.pass(500, 100);
    const { mainGuide, mainUI } = mainScreen()!;
    expect(mainGuide!.pointedAt).toBe(mainUI!.getGuideNode(0));
  },
);

test('who is back in the window of a lesson when the world answers is led out again', LONG, async () => {
  const game = await openChain();
  ViewUtil.shared.removeAllDialog();
  await prepareState({ gm: ['task 4', 'task 5'] });
  const pupil = new Pupil(game);
  const wayOut = () => game.find('PartnerMainView/btnClose');
  const { mainGuide } = mainScreen()!;
  const isLedOut = () => wayOut() !== undefined && mainGuide!.pointedAt === wayOut();
  for (; !isLedOut(); await game.pass(500, 100)) await pupil.look();
  await beforeAnswers(async () => {
    do await pupil.look();
    while (!wayOut());
  });
  await game.pass(500, 100);
  expect(isLedOut()).toBe(true);
});

test('the finger leads out of the arena that comes back late from its duel', LONG, async () => {
  const game = await openChain();
  game.world.shiftClock(3 * DAY);
  await restart(game);
  await prepareState({ gm: ['level 60', 'task 59', 'task 60'] });
  const pupil = new Pupil(game);
  const hasResult = () => LocationUtil.shared.isLoctionOpen(LocationIds.Common.CommonArenaResultView);
  while (!hasResult()) await pupil.look();
  await beforeAnswers(async () => {
    do await game.pass(500, 100);
    while (hasResult());
  });
  await game.pass(500, 100);
  expect(game.find('btnClose')).toBeDefined();
  expect(mainScreen()!.mainGuide!.pointedAt).toBe(game.find('btnClose'));
});

type Detour = (game: Game, pupil: Pupil) => Promise<unknown>;

/** By another way than the guide's, which leads straight to the lesson's tab. */
const opens =
  (locId: number, tab: number): Detour =>
  game =>
    game.open<number>(locId, { tab });

const gets =
  (...items: [id: number, n: number][]): Detour =>
  () =>
    prepareState({ gm: items.map(([id, n]) => `give ${id} ${n}`) });

/** Three slots are to be filled for the first, and one for the partners that the lesson brings. */
const caught = [PARTNERS[2], ...PARTNERS.filter(({ qual }) => qual < Quality.Purple)];

const ORANGE = { qual: Quality.Orange, star: 0 };

/** What players do once the task is there, before they follow the finger again. */
const DETOURS: [task: number, deed: string, detour: Detour][] = [
  [
    5,
    'has picked out another quality in the bag',
    async game => {
      await game.open<number>(LocationIds.Partner.PartnerMainView);
      await game.tap('btnQualities#4');
    },
  ],
  [10, 'has opened the shop at its discounts', opens(LocationIds.Shop.ShopMain, 1)],
  [
    10,
    'has spent his ingots',
    () =>
      prepareState({
        gm: [`give ${ResourceId.Gold} -${ServiceCenter.resourceService.getUserCountById(ResourceId.Gold)}`],
      }),
  ],
  [
    20,
    'has opened the chapters again on the way through the second',
    async (game, pupil) => {
      await prepareState({ gm: ['story 2'] });
      while (!LocationUtil.shared.isLoctionOpen(LocationIds.Copy.MainCopyMapUI)) await pupil.look();
      await game.open<number>(LocationIds.Copy.MainCopyChapterView);
    },
  ],
  [25, 'has opened the world bosses', opens(LocationIds.Boss.BossMainView, BossType.WorldBoss)],
  [
    26,
    'has seated a new partner after his essence had gone into others',
    async game => {
      const { battleListService, heroService, resourceService } = ServiceCenter;
      await prepareState({ gm: [`give ${PARTNERS[5].id} 1`] });
      await battleListService.seatHeroPutOn({
        1: heroService.getUserHeroByMaterialId(PARTNERS[5].id)[0].uid,
      });
      const before = resourceService.getUserCountById(ResourceId.HeroExp);
      await prepareState({ gm: ['task 25', `give ${ResourceId.HeroExp} -${before}`, 'task 26'] });
      await game.settle();
    },
  ],
  [28, 'has caught other partners', gets(...caught.map(({ id }): [number, number] => [id, 1]))],
  [
    47,
    'looks at a later stage of the road',
    async (game, pupil) => {
      while (!game.find('第3关')) await pupil.look();
      await game.tap('第3关');
    },
  ],
  [50, 'has gone to the refining', opens(LocationIds.Forge.ForgeMainView, ForgeType.EquipRefin)],
  [62, 'has no sect', async () => {}],
  [
    81,
    'has chosen another weapon',
    async game => {
      await game.open(LocationIds.Attire.AttireMainView, { tab: AttireTab.Weapon });
      await game.tap('WeaponItem#2');
    },
  ],
  [93, 'has opened the dragon palace', opens(COPY_WINDOW, CopyTab.Treasure)],
  [
    122,
    'owns single pieces of other treasures',
    gets([fabaoPieceId(2, 1, 1, ORANGE), 1], [fabaoPieceId(3, 3, 1, ORANGE), 1]),
  ],
  [
    143,
    'has chosen another piece of the set',
    async game => {
      await game.open(LocationIds.General.GeneralLxEquipMainView);
      await game.tap('cells#3');
    },
  ],
];

test.for(DETOURS)('task %i: the finger leads on whoever %s', LONG, async ([task, , detour]) => {
  const game = await openChain();
  game.world.shiftClock(3 * DAY);
  await restart(game);
  // Only the finger may hold him up.
  await prepareState({
    gm: ['level 60', 'vip 1', `give ${ResourceId.Coin} 1000000`, `task ${task - 1}`, `task ${task}`],
  });
  const pupil = new Pupil(game);
  await detour(game, pupil);
  await pupil.finish(task, 100);
});

test('a choice gift that comes during a lesson doesn’t open over it', LONG, async () => {
  const game = await openChain();
  await prepareState({ gm: ['task 92', `level ${levelAt(93)}`] });
  await prepareState({ gm: ['task 93', `give ${rideBox('mount')} 1`] });
  await new Pupil(game).finish(93);
});

test('every step of the guide finds its node', LONG, async () => {
  const game = await openGame();
  const steps = ServiceCenter.cfgService.coreContainer.guideMap.values().filter(step => step.cfgData.locId);
  const lost: unknown[] = [];
  for (const locId of new Set(steps.map(step => step.cfgData.locId!))) {
    const isOpen = locId in MainLocId || LocationUtil.shared.isLoctionOpen(locId);
    if (!isOpen) {
      const [sample] = await samplesOf(locId);
      // Some windows are not for who has everything.
      if (sample.as === 'rich') await prepareState(sample);
      await game.open<number>(locId, await sample.args());
    }
    await game.pass(200, 50);
    for (const step of steps.filter(other => other.cfgData.locId === locId)) {
      if (!guideSourceOf(locId)?.getGuideNode(step.param.nIdx ?? 0)) lost.push(step.cfgData);
    }
    if (!isOpen) LocationUtil.shared.removeLocationView(locId);
  }
  expect(lost).toEqual([]);
});

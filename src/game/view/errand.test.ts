/** What the player does while his role is on its way to somebody. */
import { restart } from '@test/support/game';
import { type Play, play } from '@test/support/play';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { pointer } from '@/engine';
import { leaveGame } from '@/game/sdk/restartGame';
import { JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity, Arena, Common, Mail, MainCity, Market, Sect } = LocationIds;
/**
 * Ids of entrances on the main screen, as getMainEnterById takes them.
 */
const [AUCTION, MAILS, RANKING] = [20101, 30101, 40110];
const ARENA_NPC = 107;
/**
 * Given before every errand of the first test, so that there is a gift to offer in the case that
 * accepts one.
 */
const COIN_BAG = 130100002;

/**
 * The goal is the window that opens when the role has arrived. Errands start in the city unless
 * inStory is set.
 */
interface Errand {
  begin(game: Play): unknown;
  goal: number;
  inStory?: boolean;
}

interface Meanwhile {
  /** In milliseconds; half a second as a rule, since a map that has just come hears no taps. */
  after?: number;
  act(game: Play): Promise<unknown>;
  /**
   * Whether the goal still opens in the end.
   */
  goesOn: boolean;
}

const ERRANDS: Record<string, Errand> = {
  'an office of the list': {
    begin: async game => {
      await game.tap('BoxTitle');
      await game.pass(150, 50);
      await game.tap('BoxContaner/竞技场');
    },
    goal: Arena.ArenaMainView,
  },
  'an office on another map': {
    // The jump isn't awaited, since the player has to act while it is under way.
    begin: () => void JumpUtil.runAction([{ loc: MainCity.MainCityMapView, map: 1 }, { npc: ARENA_NPC }]),
    goal: Arena.ArenaMainView,
    inStory: true,
  },
  'a ghost on another map': {
    begin: () => ServiceCenter.mainCopyService.dispatchEvent(MainCopyEvents.GhostClick),
    goal: Activity.GrabGhostInfoView,
  },
};

const MEANWHILE: Record<string, Meanwhile> = {
  'looks into his mails and closes them again': {
    // The mails are closed before the role arrives, so nothing is left that he looks at and the
    // goal may open.
    act: async game => {
      await game.tap(mainScreen()!.mainUI!.getMainEnterById(MAILS)!.node);
      expect(game.isOpen(Mail.MailMainView)).toBe(true);
      await game.tap('btnClose');
    },
    goesOn: true,
  },
  'opens the auction': {
    // The auction stays open, so the role arrives while he looks at something else, and the goal
    // must not open over it.
    act: async game => {
      await game.tap(mainScreen()!.mainUI!.getMainEnterById(AUCTION)!.node);
      expect(game.isOpen(Market.MarketMainView)).toBe(true);
    },
    goesOn: false,
  },
  'sends it elsewhere': {
    act: async game => {
      // A point 150 below the role's origin, on the ground beside it.
      const { x, y } = mainScreen()!.mapScene!.getMainPlayer()!.toGlobal({ x: 0, y: 150 });
      pointer.press(x, y);
      pointer.release(x, y);
      await game.settle();
    },
    goesOn: false,
  },
  'holds the joystick': {
    after: 300,
    // Starts at 300 ms and keeps the pointer down for ten seconds, so the role is steered by hand
    // instead of walking on.
    act: async game => {
      const { x, y } = mainScreen()!.mapScene!.getMainPlayer()!.toGlobal({ x: 0, y: 150 });
      pointer.press(x, y);
      await game.pass(10_000, 50);
      pointer.release(x, y);
    },
    goesOn: false,
  },
  'taps the escort twice before it opens': {
    act: async game => {
      const escort = mainScreen()!.mainUI!.getGuideNode(2)!.parent!.children.at(-1)!;
      // The server's answers are held back, so the second tap, 300 ms after the first, still falls
      // before the window opens.
      await game.beforeAnswers(async () => {
        for (const _tap of [1, 2]) {
          pointer.tap(escort);
          await game.pass(300, 50);
        }
      });
      expect(game.isOpen(Sect.EscortUpgradeView)).toBe(true);
    },
    goesOn: false,
  },
  'uses a gift that he is offered': {
    // The reward panel is left open here, and unlike the auction it doesn't cost him the goal.
    act: async game => {
      await game.tap('btnAccept');
      expect(game.isOpen(Common.RewardPanel)).toBe(true);
    },
    goesOn: true,
  },
};

/** In the city or the story, with nobody about: a tap beside the role is to meet the ground. */
async function playAlone(inStory: boolean): Promise<Play> {
  // The game starts in the story either way; the city is opened from there.
  const game = await play('lv30', { inStory: true });
  game.sendCrowdsAway();
  if (!inStory) await game.open(MainCity.MainCityMapView);
  return game;
}

// Pairs every errand with every distraction: 3 times 6 makes 18 cases. The two objects share no
// keys, so merging them overwrites nothing.
test.for(
  Object.entries(ERRANDS).flatMap(([whom, errand]) =>
    Object.entries(MEANWHILE).map(([does, meanwhile]) => [whom, does, { ...errand, ...meanwhile }] as const),
  ),
)(
  'on the way to %s the player %s',
  async ([, , { inStory = false, begin, goal, after = 600, act, goesOn }]) => {
    const game = await playAlone(inStory);
    await game.gm('give', COIN_BAG, 1);
    await game.pass(1000, 50);
    await begin(game);
    await game.settle();
    await game.pass(after, 50);
    // Were the goal open already, the distraction would come too late to prove anything.
    expect(game.isOpen(goal)).toBe(false);
    await act(game);
    // Long enough for the role to arrive, without which a goal that stays closed would mean
    // nothing.
    await game.pass(20_000, 50);
    expect(game.isOpen(goal)).toBe(goesOn);
  },
);

const WAYS = {
  async source(game: Play) {
    await game.open(Common.PropLackView, {
      material: { t: MaterialType.Resource, id: ResourceId.Honour, n: 1 },
    });
    await game.pass(1000, 50);
    await game.touch('accessBox/竞技场');
  },
  /** The list folds, and an entrance lies behind it. */
  async office(game: Play) {
    await game.tap('BoxTitle');
    await game.pass(1000, 50);
    await game.touch('BoxContaner/竞技场');
  },
};

/**
 * Each pause is the time in milliseconds before one more tap: 300, 300, 350 taps at 300, 600 and
 * 950.
 */
interface TapsOn {
  inStory?: boolean;
  way?: keyof typeof WAYS;
  pauses: number[];
}

/** Whether a player who taps on at the place of a way gets where it leads. */
async function arrives({ inStory = false, way = 'source', pauses }: TapsOn): Promise<boolean> {
  const game = await playAlone(inStory);
  await game.pass(1000, 50);
  await WAYS[way](game);
  // The touch has left the pointer on the way's button. Later taps hit the same spot, whatever
  // lies there once the window is gone.
  const { x, y } = pointer.position;
  for (const pause of pauses) {
    await game.pass(pause, 50);
    // Every further tap must meet the city, also when the way began in the story.
    expect(game.isOpen(MainCity.MainCityMapView)).toBe(true);
    pointer.press(x, y);
    pointer.release(x, y);
  }
  await game.pass(20_000, 50);
  return game.isOpen(Arena.ArenaMainView);
}

// These taps belong to the burst that the errand stretches, so they don't count as a new order to
// the role.
test.for<[string, TapsOn]>([
  ['500 ms later, when the map has come,', { inStory: true, pauses: [500] }],
  ['900 ms later, when the map has come,', { inStory: true, pauses: [900] }],
  ['just before his role sets out there, and on,', { inStory: true, pauses: [300, 300, 350, 300, 300] }],
  ['1200 ms later in the city', { pauses: [1200] }],
  ['hastily in the city', { pauses: [300, 300, 300, 300, 300] }],
  ['in the list of offices', { way: 'office', pauses: [700] }],
])('who taps a way again %s gets there', async ([, tapsOn]) => {
  expect(await arrives(tapsOn)).toBe(true);
});

// After two seconds the burst is over, and the tap is taken as sending the role elsewhere.
test('who taps at the place of a way two seconds later calls his role back', async () => {
  expect(await arrives({ pauses: [2000] })).toBe(false);
});

test('who has logged out on the way, with a window still to come, is sent off as ever after it', async () => {
  const game = await play('lv30', { mainScreen: true });
  await game.pass(1000, 50);
  await ERRANDS['an office of the list'].begin(game);
  await game.pass(300, 50);
  // The ranking's answer never comes, so its window is still pending when he logs out.
  game.world.switches.unanswered.push(msgRank.CSRankLeaderboard.command);
  await game.tap(mainScreen()!.mainUI!.getMainEnterById(RANKING)!.node);
  expect(LocationUtil.shared.busy).toBe(true);
  game.world.resetSwitches();
  leaveGame();
  await game.pass(100, 50);
  await restart(game);
  // If the old errand had survived, begin would take over its set with the pending window in it,
  // and arrive would answer no.
  const { begin, goal } = ERRANDS['an office on another map'];
  await begin(game);
  await game.pass(20_000, 50);
  expect(game.isOpen(goal)).toBe(true);
});

/*
 * Plays the game and checks which taps count when something has just come up, changed or gone
 * under the finger. Each of `CASES` puts a button there by surprise: a first touch must do
 * nothing, a later one must work. Each of `PRICES` has a button whose first tap brings a price to
 * its place, and the purse tells which of the following taps pay. The remaining tests mostly hold
 * the other side: taps that must be heard at once.
 */
import { type Play, play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { expect, test } from 'vitest';
import { ActivityState } from '@/core/const/activity/activity';
import { CopyTab } from '@/core/const/adventure/copy';
import { BossType } from '@/core/const/contest/boss';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { pointer } from '@/engine';
import { mainScreen } from '@/game/view/mainScreen';
import { msgArena, msgHunts, msgPlayer } from '@/generated/messages';
import { ESCORT_TOKEN } from '@/services/escort/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity, Arena, Battle, Boss, Call, Common, Market, MaterialCopy, Package, Pet, Rank, Sect } =
  LocationIds;
const RANKS = 40110;
const PACKS = 70121;
const [CHEAP_PACK, DEAR_PACK] = [21801, 21804];
const WELFARE = 70105;
const [MONEY_TREE, FEAST] = [21401, 22101];
const LONG = { timeout: 90_000 };

/**
 * Returns as the fight opens, not once it is lost: callers wait for the end themselves, by the
 * closing of `BattleMain` or by the window of defeat.
 */
async function loseToBoss(game: Play): Promise<void> {
  await game.gm('level', 40);
  game.sendCrowdsAway();
  await game.open(Boss.BossMainView, { tab: BossType.WorldBoss });
  await game.tap('WorldBossItem#0/btnBattle');
  await opening(game, Battle.BattleMain);
}

/**
 * Gives both packs, opens their list at `actId`, and cancels twice, once for each pack, before the
 * list is used.
 */
async function showPack(game: Play, actId: number): Promise<void> {
  for (const pack of [CHEAP_PACK, DEAR_PACK]) await game.gm('activity', pack, 100);
  await game.open(Activity.ActivityCommonListView, { actEnterId: PACKS, actId });
  // Each of them is offered.
  for (const _ of [CHEAP_PACK, DEAR_PACK]) {
    await game.tap('取消');
    await game.pass(500);
  }
}

const endPack = (game: Play, actId: number) =>
  game.session.push('SCActivityChange', { activityDict: { [actId]: { status: ActivityState.End } } });

/**
 * One sum, so that a payment shows whichever of the two it is made in: 1000 and 50, less 20
 * diamonds, give 1030, a drop of 20.
 */
const purse = (game: Play) =>
  [ResourceId.Gold, ResourceId.Diamond].reduce(
    (sum, id) => sum + game.owned({ t: MaterialType.Resource, id }),
    0,
  );

interface Case {
  /**
   * Has to return the moment the surprise is there: if time passed after it, the first touch would
   * no longer be too early.
   */
  arrange(game: Play): Promise<unknown>;
  button: string;
  /** Whether the button has done its work. */
  isDone(game: Play): boolean;
}

const CASES: Record<string, Case> = {
  'the way out of a field, as the fight over it ends': {
    arrange: async game => {
      await loseToBoss(game);
      await until(game, () => !game.isOpen(Battle.BattleMain));
    },
    button: 'backImage',
    isDone: game => !game.isOpen(Boss.BossMapUIView),
  },
  'an opponent of the arena, as the reward over it closes by itself': {
    arrange: async game => {
      await game.gm('arena', 6);
      await game.open(Arena.ArenaMainView);
      await game.tap('slots#0');
      await opening(game, Common.CommonArenaResultView);
      await opening(game, Arena.ArenaMainView);
    },
    button: 'slots#0',
    // The tap in `arrange` has already sent one battle, so only a second one counts.
    isDone: game => game.sent(msgArena.CSArenaBattle).length > 1,
  },
  'the fight with a ghost, whose window comes up over the open bag': {
    arrange: async game => {
      await game.open(Package.PackageMainView);
      ServiceCenter.mainCopyService.dispatchEvent('MainCopyEvents.GhostClick');
      await opening(game, Activity.GrabGhostInfoView);
    },
    button: 'btnFight',
    isDone: game => game.sent(msgHunts.CSHuntsBattle).length > 0,
  },
  'what the card of a new function has covered until it flies off by itself': {
    arrange: async game => {
      ServiceCenter.functionOpenService.checkTaskChange(24);
      await opening(game, LocationIds.Function.FunctionOpenView);
      await until(game, () => !game.find('BoxMask'));
    },
    button: 'ImageHead',
    isDone: game => game.isOpen(LocationIds.Main.UserInfoView),
  },
  'the mask around what a payment has brought, which closes it': {
    arrange: async game => {
      game.world.settings.creditsOrders = true;
      await game.open(LocationIds.Recharge.RechargeView);
      await game.tap('RechargeItem#2/btnPrice');
      await game.pass(1000);
      game.world.shiftClock(2000);
      await opening(game, Common.RewardPanel);
    },
    button: 'ImageHead',
    // Here the button's work is a closing: a touch at the place of `ImageHead` lands on the mask
    // that lies over it.
    isDone: game => !game.isOpen(Common.RewardPanel),
  },
  'a pack that takes the place of one whose time runs out': {
    arrange: async game => {
      await showPack(game, DEAR_PACK);
      await endPack(game, DEAR_PACK);
      // Makes sure before the first touch that the other pack already stands behind the same
      // button.
      expect(game.read('btnBuy')).toEqual(['30元购买']);
    },
    button: 'btnBuy',
    isDone: game => game.sent(msgPlayer.CSPlayerRechargeOrder).length > 0,
  },
};

test.for(Object.entries(CASES))('no tap meant for something else reaches %s', LONG, async ([, surprise]) => {
  const game = await play('lv30', { inStory: true });
  await surprise.arrange(game);
  // The first touch follows `arrange` with no time between and must be lost. The second comes 1100
  // ms later and must work; without it, a button that never reacts would pass.
  for (const isDone of [false, true]) {
    await game.touch(surprise.button);
    await game.pass(100);
    expect(surprise.isDone(game)).toBe(isDone);
    await game.pass(1000);
  }
});

/** A button whose tap brings a price to its place. */
interface Offer {
  as: 'lv30' | 'rich';
  arrange(game: Play): Promise<unknown>;
  button: string;
  /** How far along the button the taps are. */
  at?: number;
}

const PRICES: Record<string, Offer> = {
  'a sweep that was free': {
    as: 'rich',
    arrange: game => game.open(MaterialCopy.CopyMainView, { tab: CopyTab.Material }),
    button: 'MaterialCopyItem#0/btnBattle',
  },
  'a money tree that was free': {
    as: 'lv30',
    arrange: game =>
      game.open(Activity.ActivityFuliCommonListView, { actEnterId: WELFARE, actId: MONEY_TREE }),
    button: 'btnShake',
  },
  'the pack that moves up': {
    as: 'rich',
    arrange: async game => {
      await game.gm('activity', FEAST, 100);
      await game.open(Activity.Act35TaskMainView, { tab: 1 });
    },
    button: 'Act35PackItem#0/btnBuy',
  },
  'a revival that is offered once he has read of his defeat': {
    as: 'lv30',
    arrange: async game => {
      await loseToBoss(game);
      await opening(game, Common.CommonBattleFailView);
    },
    button: 'buttonQueding',
  },
  'a lot that he is asked about': {
    as: 'rich',
    arrange: game => game.open(Market.MarketMainView),
    button: 'ImageQfpmItem#2/btnBuyOut',
    at: 0.3,
  },
  'the next lot, where he wants no question': {
    as: 'rich',
    arrange: async game => {
      await game.open(Market.MarketMainView);
      ServiceCenter.marketService.completeTips = true;
    },
    button: 'ImageQfpmItem#2/btnBuyOut',
  },
  'a raise of his car, once the last token is spent': {
    as: 'lv30',
    arrange: async game => {
      await game.gm('give', ESCORT_TOKEN.id, 1);
      ServiceCenter.escortService.enter();
      await opening(game, Sect.EscortUpgradeView);
    },
    button: 'btnUpgrade',
  },
  'the next level of his pet': {
    as: 'lv30',
    arrange: async game => {
      await game.open(Pet.PetMainView);
      await game.tap('checkAutoBuy');
    },
    button: 'btnUpgrade',
  },
  'charms that a summon lacks': {
    as: 'lv30',
    arrange: game => game.open(Call.CallMainView),
    button: 'seniorPanel/btnTen',
  },
};

const REST_MS = 600;

// Two tests for each offer. The calm finger taps at 0, 600 and 1200 ms: the second tap is ignored,
// the third pays. The hammering one taps every 500 ms from 0 to 2000 and has four taps ignored,
// though more than a second has gone by; its next tap comes at 2600, after a gap of 600, and pays.
test.for(
  Object.entries(PRICES).flatMap(([name, offer]) => [
    [`a calm finger that taps on pays only after a second for ${name}`, offer, REST_MS, 1] as const,
    [`one that hammers on pays only after a rest for ${name}`, offer, 500, 4] as const,
  ]),
)('%s', LONG, async ([, { as, arrange, button: target, at = 0.9 }, pause, ignored]) => {
  const game = await play(as, { inStory: as === 'lv30' });
  await game.gm('give', ResourceId.Gold, 1000);
  await arrange(game);
  await game.pass(1000);
  const button = game.find(target)!;
  // Worked out once, before the first tap: the finger stays at this place, whatever moves there or
  // covers it later.
  const { x, y } = button.toGlobal({ x: at * button.width, y: button.height / 2 });
  // The wait after the tap serves twice: a payment can come through before the purse is counted
  // again, and it is the gap to the next tap.
  const paidByTap = async () => {
    const before = purse(game);
    pointer.press(x, y);
    pointer.release(x, y);
    await game.pass(pause);
    return before - purse(game);
  };
  await paidByTap();
  for (let tap = 0; tap < ignored; tap++) expect(await paidByTap()).toBe(0);
  // Fills the last gap up to 600 ms: 100 more for the hammering finger, none for the calm one.
  await game.pass(REST_MS - pause);
  expect(await paidByTap()).toBeGreaterThan(0);
});

test('a pack that stays hears of a tap while another one ends', async () => {
  const game = await play('lv30', { inStory: true });
  await showPack(game, CHEAP_PACK);
  await game.pass(1000);
  // The pack that ends is not the one in view, so the button keeps its meaning, and the touch
  // right after must count, exactly once.
  await endPack(game, DEAR_PACK);
  await game.touch('btnBuy');
  expect(game.sent(msgPlayer.CSPlayerRechargeOrder)).toHaveLength(1);
});

test('what a fight of the story has covered hears a calm tap as soon as it is over', LONG, async () => {
  const game = await play('lv30', { inStory: true });
  await opening(game, Battle.BattleMain);
  await until(game, () => !game.isOpen(Battle.BattleMain));
  const caption = game.read('btnAuto');
  await game.touch('btnAuto');
  expect(game.read('btnAuto')).not.toEqual(caption);
});

test.for([
  ['is heard at once', true],
  ['was meant for something else if he has tapped meanwhile', false],
] as const)('a tap on a window that the player has long waited for %s', async ([, waits]) => {
  const game = await play('lv30', { mainScreen: true });
  await game.pass(1000);
  // The window is asked for, but comes only after these two seconds. In the second case the player
  // touches something else 500 ms before that.
  await game.beforeAnswers(async () => {
    await game.touch(mainScreen()!.mainUI!.getMainEnterById(RANKS)!.node);
    await game.pass(1500);
    if (!waits) await game.touch('ImageHead');
    await game.pass(500);
  });
  expect(game.isOpen(Rank.SystemRankView)).toBe(true);
  await game.touch('btnClose');
  // The same single touch closes the awaited window, but leaves it open after the tap elsewhere.
  expect(game.isOpen(Rank.SystemRankView)).toBe(!waits);
});

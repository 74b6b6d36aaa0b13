/*
 * Plays the events of the world from the city to their reward, each with the request that earns it
 * and a count that must grow. Four of them start at the activity master, the preview reaches the
 * same list from its countdown, and the others go through their sect or boss windows. Steps wait
 * for windows to open or close before they go on, since walks and fights take a time of their own.
 * Where the payment comes with the end, `take` ends the event through the GM.
 */
import { BossType } from '@/core/const/contest/boss';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { GUARD, SectTab } from '@/core/const/sect/sect';
import { mainScreen } from '@/game/view/mainScreen';
import {
  msgEscort,
  msgGongcheng,
  msgHunts,
  msgSectboss,
  msgSectguard,
  msgStory,
  msgTiangong,
} from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Play } from '../support/play';
import { opening, until } from '../support/waiting';
import { type EventCase, isDotLit } from './ActivityCase';

const { Activity, Battle, Boss, Common, DaNaoTianGong, MonsterAttack, Sect } = LocationIds;
const [MONSTER_ATTACK, DNTG, ESCORT] = [10201, 10301, 10401];
/** The rows of the daily activities. */
const [DEMON_ROW, GHOST_ROW, MONSTER_ATTACK_ROW, DNTG_ROW] = [0, 1, 2, 3];
/** The guide's indexes of the quick buttons. */
const [HERO_BUTTON, GHOST_BUTTON] = [1, 2];
const [ACTIVITY_MASTER_DOT, ESCORT_DOT, GUARD_DOT] = [700106, 400104, 400300];
const [EXCHANGE, EXCHANGE_TOKEN] = [30004, 100000016];
/**
 * Fifteen minutes, 15 × 60 000 ms.
 */
const RUN_MS = 900_000;

const wait = (game: Play) => game.pass(1500, 100);
/**
 * Gives back a reader, not a number, since the test needs the count both before and after `take`.
 */
const owned = (id: number) => (game: Play) => game.owned({ t: MaterialType.Resource, id });
/**
 * Looks the node up anew on each call, so it must run while the main screen is there, not when
 * this list is built.
 */
const quickButton = (index: number) => mainScreen()!.mainUI!.getGuideNode(index);

/**
 * Rows count from 0. It returns only once the list has closed, so that the next step can't tap on
 * it by mistake.
 */
async function goFromTheList(game: Play, row: number): Promise<void> {
  await opening(game, Activity.DailyActivityView);
  await wait(game);
  await game.tap(`DailyActivityItem#${row}/btnGo`);
  await until(game, () => !game.isOpen(Activity.DailyActivityView));
  await wait(game);
}

const byTheActivityMaster = (row: number) => async (game: Play) => {
  await game.tap('NpcFindView/BoxTitle');
  await wait(game);
  await game.tap('boxEntries/活动');
  await goFromTheList(game, row);
};

/**
 * The button is looked up only after the battle's window has gone, so that the tapped node is the
 * one now on the screen.
 */
async function walkTo(game: Play, button: number, window: number): Promise<void> {
  await until(game, () => !game.isOpen(Battle.CoreBattleUI));
  await game.tap(quickButton(button)!);
  await opening(game, window);
  await wait(game);
}

/** These two pay by rank, when they end. */
const fightToTheEnd = (actId: number, field: number, result: number) => async (game: Play) => {
  // A battle must have begun before the GM ends the event with 0 hours, or the player would have
  // no part in the result that is shown next.
  await opening(game, field);
  await game.tap('checkAutoFight');
  await opening(game, Battle.BattleMain);
  await game.gm('activity', actId, 0);
  await opening(game, result);
};

/**
 * Shared by the event and by its preview 10701, which differ in their id, their entrance and their
 * dot.
 */
const monsterAttack = {
  take: fightToTheEnd(MONSTER_ATTACK, MonsterAttack.MonsterAttackMapUIView, Common.CommonActivityResultView),
  deed: msgGongcheng.CSGongchengBattle,
  gain: owned(ResourceId.Gold),
};

export default [
  {
    actId: 10001,
    enter: byTheActivityMaster(DEMON_ROW),
    async take(game) {
      await walkTo(game, HERO_BUTTON, Battle.CatchMain);
      await game.doubleTap('btnStart');
      await opening(game, Common.CommonGetHeroView);
    },
    deed: msgStory.CSSceneGrabEnd,
    // Counts the heroes besides the main one, so that a catch shows as a higher number.
    gain: () => ServiceCenter.heroService.getNotMainHeroList().length,
  },
  {
    actId: 10101,
    enter: byTheActivityMaster(GHOST_ROW),
    async take(game) {
      // Opened before the fight, because the gain is counted in the exchange's tokens.
      await game.gm('activity', EXCHANGE);
      await walkTo(game, GHOST_BUTTON, Activity.GrabGhostInfoView);
      await game.doubleTap('btnFight');
      await opening(game, Common.CommonBattleResultView);
    },
    deed: msgHunts.CSHuntsBattle,
    // The story's own fights pay all its other spoils too.
    gain: owned(EXCHANGE_TOKEN),
    // The button itself is the call: a missing node counts as dark, just as an inactive one does.
    isLit: () => !!quickButton(GHOST_BUTTON)?.active,
  },
  {
    actId: MONSTER_ATTACK,
    enter: byTheActivityMaster(MONSTER_ATTACK_ROW),
    ...monsterAttack,
    // DNTG lights the same dot, so this tells something only while the other events are closed.
    isLit: () => isDotLit(ACTIVITY_MASTER_DOT),
  },
  {
    actId: DNTG,
    enter: byTheActivityMaster(DNTG_ROW),
    take: fightToTheEnd(DNTG, DaNaoTianGong.DNTGMapUIView, DaNaoTianGong.DNTGResultView),
    deed: msgTiangong.CSTiangongBattle,
    gain: owned(ResourceId.Gold),
    isLit: () => isDotLit(ACTIVITY_MASTER_DOT),
  },
  {
    actId: ESCORT,
    async enter(game) {
      await game.open(Sect.SectMainView);
      await wait(game);
      await game.tap('btnEscort');
      await wait(game);
    },
    async take(game) {
      await game.tap('btnStart');
      await game.tap('确定');
      // The world's time and the server time move by the same amount, so that both agree the run
      // is over when the claim is tapped.
      game.passInWorld(RUN_MS);
      game.skipServerTime(RUN_MS);
      await wait(game);
      await game.doubleTap('imageEscort');
    },
    deed: msgEscort.CSEscortClaim,
    gain: owned(ResourceId.SectDevote),
    isLit: () => isDotLit(ESCORT_DOT),
  },
  {
    actId: GUARD.activity,
    async enter(game) {
      await game.open(Sect.SectMainView, { tab: SectTab.Guard });
      await game.tap('加入战斗');
      await opening(game, Sect.SectGuardMapUIView);
      await wait(game);
    },
    async take(game) {
      await game.tap('自动挑战');
      // The fight goes on by itself after the tap. A score above 0 shows that a battle has
      // counted, and the step needn't wait for the event's end.
      await until(game, () => ServiceCenter.sectGuardService.getSectGuardInfo().score > 0);
    },
    deed: msgSectguard.CSSectguardBattle,
    gain: owned(ResourceId.SectDevote),
    isLit: () => isDotLit(GUARD_DOT),
  },
  {
    actId: 10601,
    async enter(game) {
      await game.open(Boss.BossMainView, { tab: BossType.SectBoss });
      await wait(game);
      await game.tap('SectBossItem#0/btnJoin');
    },
    async take(game) {
      await opening(game, Battle.BattleMain);
      await game.gm('sectboss', 1, 0);
      await opening(game, Boss.SectBossRewardView);
    },
    deed: msgSectboss.CSSectbossBattle,
    gain: owned(ResourceId.SectDevote),
    isLit: () => mainScreen()!.mainUI!.activityPreview.visible,
  },
  {
    // A preview pays nothing itself: it brings the player to its event in time.
    actId: 10701,
    // The event itself is opened only after the countdown was tapped, as a preview comes before
    // its event. By then the list is open already, so `goFromTheList` finds it and takes row 2.
    async enter(game) {
      await game.tap('开始倒计时');
      await opening(game, Activity.DailyActivityView);
      await game.gm('activity', MONSTER_ATTACK);
      await goFromTheList(game, MONSTER_ATTACK_ROW);
    },
    ...monsterAttack,
    isLit: () => mainScreen()!.mainUI!.activityPreview.visible,
  },
] satisfies EventCase[];

/*
 * Sample states for the tournament's windows: an entry may give gm commands that bring about a
 * phase and a function that returns the window's arguments. Some of these functions first act on
 * the service, by fighting or forecasting, so that the window has something to show. They read the
 * state which the commands have made, so the commands must come first.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const ids = LocationIds.Wudaohui;
const QUALIFYING = ['arena 1', 'wudaohui qualifying', 'wudaohui next', `give ${ResourceId.Flower} 12`];
const FINAL = ['arena 1', 'wudaohui top1'];
const CLOSED = ['arena 1', 'wudaohui close'];

const info = () => ServiceCenter.wudaohuiService.info;

const tournament = () => ({ tab: 1, admitsTournament: true });

/** For the arena's window, whose second page the tournament is. */
export const TOURNAMENT_PAGES = {
  unopened: tournament,
  qualifying: { gm: QUALIFYING, args: tournament },
  bracket: { gm: FINAL, args: tournament },
  closed: { gm: CLOSED, args: tournament },
};

async function afterAFight(): Promise<object> {
  // Fights only while the log is empty, so running the sample again adds no second fight.
  if (!info().qualifying?.logs.length) await ServiceCenter.wudaohuiService.wudaohuiBattle(0);
  return {};
}

/** Guesses that so many of the most popular will be among the best eight. */
async function guessed(count: number): Promise<object> {
  const { wudaohuiService } = ServiceCenter;
  const { ranks = [] } = (await wudaohuiService.wudaohuiHotLeadboard()) ?? {};
  // The place in the ranking becomes the slot: a count of 5 pairs the first five uids with slots 0
  // to 4, and a count of 0 sends an empty dictionary.
  const slots = ranks.slice(0, count).map(({ uid }, slot) => [uid, slot] as const);
  await wudaohuiService.wudaohuiFans8(Object.fromEntries(slots));
  return {};
}

async function guessedChampion(): Promise<object> {
  // Takes the attacker of the first match of the best eight, so the knockout must already be
  // drawn; the top8 command of the sample sees to that.
  await ServiceCenter.wudaohuiService.wudaohuiFansKing(info().knockout!.top8!.maths[0].attUid);
  return {};
}

export default {
  [ids.WudaohuiFlowerView]: {
    rival: { gm: QUALIFYING, args: () => ({ uid: info().qualifying!.enemys[0].uid }) },
  },
  [ids.WudaohuiBattleLogView]: { empty: () => ({}), fought: { gm: QUALIFYING, args: afterAFight } },
  [ids.Wudaohui8ForecastView]: {
    open: { gm: QUALIFYING, args: () => guessed(0) },
    midway: { gm: QUALIFYING, args: () => guessed(5) },
  },
  [ids.WudaohuiRankRewardView]: { qualifying: () => ({}), points: () => ({ tab: 3 }) },
  [ids.WudaohuiReportView]: {
    decided: { gm: FINAL, args: () => ({ math: info().knockout!.top2!.maths[1] }) },
  },
  [ids.WudaohuiChampionView]: { crowned: { gm: CLOSED } },
  [ids.WudaohuiSkillInfoView]: { rising: () => ({ hot: 120 }), top: () => ({ hot: 5000 }) },
  [ids.WudaohuiChampionForecastView]: {
    guessed: { gm: ['arena 1', 'wudaohui top8'], args: guessedChampion },
    ended: { gm: FINAL },
  },
} satisfies WindowSamples;

/*
 * Provides the arguments for opening the battle windows as samples, keyed by window id and then by
 * sample name. The records come from the server: a console order simulates a fight, or a grab in
 * the story scene yields a capture. Both are kept in module variables, so that opening a sample
 * again shows the same battle.
 */
import { BattleType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { type msgBattle, msgGm, msgScene, msgStory } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { BattleArgs } from './BattleArgs';
import { readOpeningBattle } from './CGBattleUIScript';

const { Battle, MainCity } = LocationIds;
/**
 * Only remembers the id; the window goes when it calls the handler itself.
 */
const closing = (id: number) => () => LocationUtil.shared.removeLocationView(id);

const records = new Map<string, msgBattle.Battle>();

/** The console's fights are the same every time: ten against ten, or "monsters, their power in percent, seed". */
async function fought(param: string): Promise<msgBattle.Battle> {
  // The whole text is the key: '3 20 1' and '5 60 3' are asked for separately, each once. A
  // request that throws stores nothing, so the next opening asks again.
  if (!records.has(param)) {
    const { data } = await NetManager.asyncRequest(msgGm.CSGmDo, { order: 'battle', param });
    records.set(param, data.battle!);
  }
  return records.get(param)!;
}

/**
 * Gives back a function, so nothing is requested before a sample is opened. `more` is spread last
 * and would win over `battle` and `endHandler`.
 */
const shown =
  (id: number, param: string, more: Partial<BattleArgs> = {}) =>
  async () => ({
    battle: await fought(param),
    endHandler: closing(id),
    ...more,
  });

let lastPreyUid = 0;

/** Enters the story map, on which the sample's state has put somebody. Without a line, the last answer will do. */
async function preyUid(): Promise<number> {
  const sceneId = ServiceCenter.mainCopyService.mainCopyInfo.getCurrentChapterDefine()!.cfgData.map;
  const entered = await NetManager.asyncRequest(msgScene.CSSceneEnter, { sceneId }).catch(() => undefined);
  // A refused entry counts as an answer without a line. Before any has been found, that leaves 0.
  lastPreyUid = entered?.data.npcs.find(npc => npc.grabIdx)?.npcUid ?? lastPreyUid;
  return lastPreyUid;
}

let captureRecord: msgBattle.Battle | undefined;

async function capture() {
  // Once a record is held, neither the scene nor the grab is asked for again, so `free` and
  // `lacking` show the same battle.
  captureRecord ??= (await NetManager.asyncRequest(msgStory.CSSceneGrab, { npcUid: await preyUid() })).data
    .battle!;
  return { battle: captureRecord, endHandler: closing(Battle.CatchMain) };
}

const IDLE = { battleFrom: BattleType.MainCopy, isPlayMusic: false };

export default {
  [Battle.CoreBattleUI]: {
    boss: shown(Battle.CoreBattleUI, '', { isBoss: true }),
    idle: shown(Battle.CoreBattleUI, '3 20 1', IDLE),
    even: shown(Battle.CoreBattleUI, '5 100 2', { battleFrom: BattleType.Arena }),
  },
  [Battle.BattleMain]: { full: shown(Battle.BattleMain, '') },
  [Battle.CoreCatchUI]: { full: { gm: ['prey 1'], args: async () => ({ uid: await preyUid() }) } },
  [Battle.CatchMain]: {
    free: { gm: ['prey 1'], args: capture },
    lacking: { as: 'new', gm: ['prey 0', `times ${TimesId.GrabFree} 5`], args: capture },
  },
  [Battle.CoreBattleMapUIView]: {
    full: async () => ({
      battleInfo: await fought('5 60 3'),
      // This battle is itself a map screen, so its end leads to another map instead of removing a
      // window.
      endHandler: () => LocationUtil.shared.switchMapUI(MainCity.MainCityMapView),
    }),
  },
  [Battle.CGBattleUIView]: { full: () => ({ endHandler: closing(Battle.CGBattleUIView) }) },
  [Battle.CGBattleMain]: {
    full: async () => ({ battle: (await readOpeningBattle())!, endHandler: closing(Battle.CGBattleMain) }),
  },
} satisfies WindowSamples;

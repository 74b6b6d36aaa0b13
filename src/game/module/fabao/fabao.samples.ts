/*
 * Lists sample openings for the treasure windows, each with arguments and some with a kind of
 * player or console commands. Arguments are functions, so uids are read when a sample is opened
 * and not when this module loads.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { msgFabao } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ServiceCenter } from '@/services/ServiceCenter';

const { General } = LocationIds;

function candidates() {
  const eUids = ServiceCenter.fabaoEquipService.getAllUnOnlineFabaoEquips();
  // One of the two places is already filled. With no spare piece both lists are empty.
  return { eUids, selectNum: 2, selectUids: eUids.slice(0, 1), cb() {} };
}

/** The console tells the client of nothing that it changes. */
async function askedAnew() {
  const reply = await NetManager.asyncRequest(msgFabao.CSFabaoQuery).catch(() => undefined);
  // A failed query leaves the seat as it was. Just the first seat is refreshed.
  if (reply) ServiceCenter.fabaoService.updataSeatInfo(0, reply.data.fabaos[0]);
  return {};
}

export default {
  [General.GeneralFabaoView]: {
    awake: () => ({}),
    asleep: { as: 'new', args: () => ({}) },
    top: { gm: ['fabao 30'], args: askedAnew },
  },
  [General.FabaoChangeView]: {
    full: () => ({ fabaoStype: 1 }),
    empty: { as: 'new', args: () => ({ fabaoStype: 2 }) },
  },
  [General.FabaoEquipInfoView]: {
    // Reads the piece worn in slot 4 of the first seat.
    red: () => ({ eUid: ServiceCenter.fabaoService.getFabaoSeatInfoBySeatId(0).putonDict[4] }),
    refusedGone: () => ({ eUid: -1 }),
  },
  [General.FabaoEquipComposeSelectView]: { full: candidates },
  [General.GeneralFabaoSkillView]: {
    locked: () => ({ skillId: 9003101, isActive: false }),
    top: () => ({ skillId: 9003224, isActive: true }),
  },
} satisfies WindowSamples;

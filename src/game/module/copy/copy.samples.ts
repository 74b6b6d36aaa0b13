/*
 * Gives the copy windows sample states to open in: accounts, gm orders and arguments, the last
 * sometimes computed from the running services. Some samples leave out the order that others of
 * the same window use, so that it is also opened without that state.
 */
import { CopyTab } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { ExpCopy, MaterialCopy, Treasure, West } = LocationIds;
const MIDWAY = ['treasure 5 3'];

async function afterRun(): Promise<object> {
  const { expCopyService: copy } = ServiceCenter;
  // A run is entered only when the service holds none, so a run already known is not entered
  // twice. The battle config must exist by then, since its id is read without a check.
  if (!copy.getExpCopyInfo()) await copy.expdungeonEnter(copy.getBattleCfgData()!.cfgData.id);
  return {};
}

export default {
  [MaterialCopy.CopyMainView]: {
    material: { as: 'lv30', gm: ['times 41 1', 'times 40 1', 'times 49 1'] },
    exp: () => ({ tab: CopyTab.Exp }),
    treasure: () => ({ tab: CopyTab.Treasure }),
    west: () => ({ tab: CopyTab.West }),
  },
  [ExpCopy.ExpCopyMapUIView]: {
    first: { as: 'lv30', args: () => ({ id: 1 }) },
    refusedLayer: { as: 'lv30', args: () => ({ id: 2 }) },
    again: { as: 'lv30', gm: ['expcopy 12'], args: () => ({ id: 1 }) },
  },
  [ExpCopy.ExpCopyBattleSucView]: { free: { as: 'lv30', gm: ['expcopy 12'], args: afterRun } },
  [Treasure.TreasureMapUIView]: { first: () => ({}) },
  [Treasure.TreasureWishSelectView]: { offers: { gm: MIDWAY }, refusedWithoutOffers: () => ({}) },
  [Treasure.TreasureWishPreviewView]: { midway: { gm: MIDWAY }, empty: () => ({}) },
  [Treasure.TreasureReliveView]: { fallen: { gm: MIDWAY }, empty: () => ({}) },
  [West.WestMapUIView]: { first: { as: 'lv30' }, again: () => ({}) },
} satisfies WindowSamples;

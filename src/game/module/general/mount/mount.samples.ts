/*
 * Gives each window of the mount and the wings named states to be opened in, as arguments, console
 * commands or both.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { General } = LocationIds;

const midway = { as: 'lv30', gm: ['give 200210003 1', 'give 120902002 1', 'give 120901003 1'] } as const;
const samples = { full: () => ({}), midway };

export default {
  [General.GeneralMountHuanHua]: samples,
  [General.GeneralWingHuanHua]: samples,
  [General.GeneralMountEquipView]: samples,
  [General.GeneralWingEquip]: { full: () => ({}), capped: { gm: ['level 40'] } },
  [General.GeneralWingEquipSkillInfo]: {
    // Type 2 is the mount's and type 1 the wings', as `skillType` has it in the faces.
    full: () => ({ id: 3, isactive: true, type: 2 }),
    locked: () => ({ id: 1, isactive: false, type: 1 }),
    top: () => ({ id: 20, isactive: true, type: 1 }),
  },
} satisfies WindowSamples;

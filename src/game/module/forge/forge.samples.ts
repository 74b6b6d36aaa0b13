/*
 * Lists the states in which the two forge windows can be sampled, by window and then by sample
 * name. An entry is either a function that gives the window's arguments, or an object that adds a
 * named state, GM commands or an async preparation. Arguments are built by functions, so they are
 * made when the sample is asked for.
 */
import { ForgeDataKey, ForgeType } from '@/core/const/equipment/forge';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ServiceCenter } from '@/services/ServiceCenter';

const at = (tab: ForgeType) => () => ({ tab });
const refining = () => ({ seatId: 0, forgeType: ForgeDataKey.EquipRefine }) as const;
const forging = () => ({ seatId: 0, forgeType: ForgeDataKey.EquipForge }) as const;

/** No notice tells of seats, so they are asked for again, if there is a line. */
const atTheTop = <Args>(args: () => Args) => ({
  gm: ['forge 200 159 99', 'perfect 0'],
  async args() {
    // A failed request becomes undefined, so the loop runs over an empty list and the arguments
    // are still returned.
    const reply = await NetManager.asyncRequest(msgSeat.CSSeatQuery).catch(() => undefined);
    for (const seat of reply?.data.seats ?? []) ServiceCenter.battleListService.applySeat(seat);
    return args();
  },
});

export default {
  [LocationIds.Forge.ForgeMainView]: {
    strengthen: at(ForgeType.EquipStre),
    refine: { as: 'lv30', args: at(ForgeType.EquipRefin) },
    top: atTheTop(at(ForgeType.EquipForge)),
    wash: at(ForgeType.EquipWash),
    jewels: at(ForgeType.EquipJewel),
    holes: { as: 'lv30', args: at(ForgeType.EquipJewel) },
    perfect: atTheTop(at(ForgeType.EquipWash)),
    bare: { as: 'new', args: at(ForgeType.EquipWash) },
  },
  [LocationIds.Forge.ForgeInfoView]: {
    full: refining,
    inactive: { as: 'new', args: forging },
    top: atTheTop(forging),
  },
} satisfies WindowSamples;

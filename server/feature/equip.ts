/*
 * Keeps a player's equipment as single pieces and adds the worn ones to the power of a seat. Seats
 * hold only uids, which are looked up in the pieces and then in the tables. Prepared accounts are
 * dressed here, with one recompute at the end.
 */
import { GameConst } from '@/core/const/GameConst';
import { type EquipPart, MaterialType } from '@/core/const/items';
import { msgEquip } from '@/generated/messages';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { levelOf } from '../ledger/level';
import { takenSeats } from '../ledger/lineup';
import { Pieces } from '../ledger/Pieces';
import { addShare, recompute, sumOf } from '../ledger/power';

const PARTS = GameConst.equip_streng_order;

export const equips = new Pieces('equips', {
  kind: MaterialType.Equip,
  fresh: () => ({}),
  push: (role, records) => role.push(msgEquip.SCEquipChange, { equips: records }),
});

addShare({
  seat(role, { equipUids }) {
    const worn = Object.values(equipUids).map(uid => equips.get(role, uid));
    return sumOf(worn.map(piece => role.tables.materialContainer.getEquipInfoById(piece?.id)?.cfgData));
  },
});

/** The equipment that is worn on the seats. */
export default feature({
  requests: [answer(msgEquip.CSEquipQuery, role => ({ equips: equips.records(role) }))],

  onPrepare(role, account) {
    if (account === 'new') return;
    for (const part of PARTS) {
      const id = bestFor(role, part, account === 'rich');
      if (id === undefined) continue;
      // Each seat gets a piece of its own, since a uid stands for one single piece; one more of
      // the kind is left unworn.
      for (const seat of takenSeats(role)) seat.equipUids[part] = equips.create(role, id).uid;
      equips.create(role, id);
    }
    recompute(role);
  },
});

function bestFor(role: Role, part: EquipPart, mayBeGod: boolean): number | undefined {
  const rows = role.tables.materialContainer.equipMap.where({ stype: part }).map(row => row.cfgData);
  const wearable = rows.filter(row => row.wearLv <= levelOf(role) && (mayBeGod || !row.isGod));
  // The filters have made a new array, so sorting leaves the table's order alone. With nothing
  // wearable the result is undefined and the caller skips the part.
  return wearable.sort((a, b) => b.wear - a.wear)[0]?.id;
}

/*
 * Puts pet equipment on and off and equips the rich account. Pieces are kept in `petEquips`, while
 * `petParts` has one slot per `stype` that refers to the worn piece by uid. Both requests find the
 * slot through `askedRow`.
 */
import { GameConst } from '@/core/const/GameConst';
import { Quality } from '@/core/const/items';
import { msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { levelOf } from '../ledger/level';
import { petEquips, petParts } from '../ledger/petEquips';

/** Wearing the pets' equipment. */
export default feature({
  requests: [
    answer(msgPet.CSPetequipQuery, role => ({ petequips: petEquips.records(role) })),

    answer(msgPet.CSPetequipPuton, (role, { petequipUid }) => {
      const { stype, wearLv } = askedRow(role, petequipUid);
      if (wearLv > levelOf(role)) refuse(ResultCode.LevelTooLow);
      // Overwrites the uid of a piece worn before; that piece stays in `petEquips`.
      petParts(role)[stype].petequipUid = petequipUid;
      return { partsDict: petParts(role) };
    }),

    answer(msgPet.CSPetequipTakeoff, (role, { petequipUid }) => {
      const part = petParts(role)[askedRow(role, petequipUid).stype];
      // The slot was found by kind alone, so without this check a spare of the same kind would
      // take off the worn piece.
      if (part.petequipUid !== petequipUid) refuse(ResultCode.ConditionNotMet);
      part.petequipUid = undefined;
      return { partsDict: petParts(role) };
    }),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    for (const stype of GameConst.pet_equip_streng_order) {
      // Creates an orange and a red piece per slot, but the destructuring takes only the first, so
      // orange is worn and red stays spare.
      const [worn] = [Quality.Orange, Quality.Red].map(qual => {
        const rows = role.tables.materialContainer.petEquipMap.where({ stype, qual });
        // Takes the last fitting row in table order, which needs the role's level to be set
        // beforehand.
        return petEquips.create(role, rows.findLast(row => row.cfgData.wearLv <= levelOf(role))!.cfgData.id);
      });
      petParts(role)[stype].petequipUid = worn.uid;
    }
  },
});

function askedRow(role: Role, uid: number) {
  const row = role.tables.materialContainer.getPetEquipDefine(petEquips.get(role, uid)?.id);
  return row?.cfgData ?? refuse(ResultCode.NotFound);
}

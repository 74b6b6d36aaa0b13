/*
 * Handles the pieces of pet equipment and the parts they are worn on. Pieces are records with
 * their own uid, while a part holds the uid of the worn piece and a strengthening level. Requests
 * that name a piece go through asked for the piece and its row, and those that alter parts end in
 * changedParts, which recomputes power and returns the parts.
 */
import { GameConst } from '@/core/const/GameConst';
import { PetEquipPart, Quality } from '@/core/const/items';
import { PET_FUNCTION, PetCode, PetEquipTask } from '@/core/const/lineup/pet';
import { msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fitsAdvance, stepsOf } from '@/services/pet/equipRules';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { levelOf } from '../../ledger/level';
import {
  isOnPets,
  petEquipGains,
  petEquipRow,
  petEquips,
  petParts,
  petWashing,
} from '../../ledger/lineup/petEquips';
import { addPetShare } from '../../ledger/lineup/pets';
import { payForPress } from '../../ledger/pay';
import { recompute } from '../../ledger/power';
import { did } from '../../ledger/progress';

const PREPARED_LEVEL = 40;

addPetShare(petEquipGains);

/** Wearing, strengthening, advancing and washing the pets' equipment. */
export default feature({
  requests: [
    answer(msgPet.CSPetequipQuery, role => ({ petequips: petEquips.records(role) })),

    answer(msgPet.CSPetequipPuton, (role, { petequipUid }) => {
      const { stype, wearLv } = asked(role, petequipUid).row;
      if (wearLv > levelOf(role)) refuse(ResultCode.LevelTooLow);
      // Overwriting the uid is the whole swap: the piece worn before stays among the role's pieces
      // and merely stops being worn.
      petParts(role)[stype].petequipUid = petequipUid;
      did(role, PetEquipTask.Wear);
      return changedParts(role);
    }),

    answer(msgPet.CSPetequipTakeoff, (role, { petequipUid }) => {
      const part = petParts(role)[asked(role, petequipUid).row.stype];
      if (part.petequipUid !== petequipUid) refuse(ResultCode.ConditionNotMet);
      // The strengthening level belongs to the part, so it stays for the next piece.
      part.petequipUid = undefined;
      return changedParts(role);
    }),

    answer(msgPet.CSPetequipStre, role => {
      requireFunction(role, PET_FUNCTION);
      strengthen(role);
      did(role, PetEquipTask.Strengthen);
      return changedParts(role);
    }),

    answer(msgPet.CSPetequipMix, (role, { petequipUid, petequipUids }) => {
      const { piece, row } = asked(role, petequipUid);
      // The default runs when the row has no mixId, which marks a piece that can't advance
      // further.
      const { mixId = refuse(ResultCode.AtTheLimit), mixCost = [] } = row;
      // Spreads the cost into one entry per piece: nums of 2 and 1 give three entries. Fodder is
      // matched by place, so the client must send it in this order.
      const wanted = mixCost.flatMap(entry => Array.from({ length: entry.num }, () => entry));
      if (petequipUids.length !== wanted.length || petequipUids.includes(piece.uid))
        refuse(ResultCode.BadRequest);
      for (const [index, uid] of petequipUids.entries()) {
        const fodder = asked(role, uid);
        if (isOnPets(role, uid) || !fitsAdvance(fodder.row, wanted[index]))
          refuse(ResultCode.ConditionNotMet);
        // Removing at once makes a uid named twice fail in asked on its second turn. A refusal
        // later in the loop relies on the request's earlier removals being undone.
        petEquips.remove(role, fodder.piece);
      }
      // The uid stays the same, so a worn piece is still worn after it advances.
      piece.id = mixId;
      petWashing.grow(role, piece);
      recompute(role);
      return { petequip: petEquips.record(role, piece) };
    }),

    answer(msgPet.CSPetequipWash, (role, { petequipUid, lockIdxs }) => ({
      wash: petWashing.roll(role, asked(role, petequipUid).piece, lockIdxs),
    })),

    answer(msgPet.CSPetequipWashSave, (role, { petequipUid }) => {
      const { piece } = asked(role, petequipUid);
      petWashing.keep(role, piece);
      return { petequip: petEquips.record(role, piece) };
    }),
  ],

  onPrepare(role, account) {
    if (account === 'new') return;
    for (const stype of GameConst.pet_equip_streng_order) {
      const make = (qual: Quality) => {
        const rows = role.tables.materialContainer.petEquipMap.where({ stype, qual });
        // Takes the wear level of the last row that the role's level allows, then the first row
        // with that wear level. This relies on rows sorted by rising wearLv, and at least one must
        // fit.
        const { wearLv } = rows.findLast(row => row.cfgData.wearLv <= levelOf(role))!.cfgData;
        return petEquips.create(role, rows.find(row => row.cfgData.wearLv === wearLv)!.cfgData.id).uid;
      };
      if (account === 'lv30') {
        make(Quality.Green);
        continue;
      }
      // One orange piece is worn and a red one lies spare. Helmets get two more orange ones,
      // enough fodder to try an advance.
      Object.assign(petParts(role)[stype], { petequipUid: make(Quality.Orange), equipStre: PREPARED_LEVEL });
      make(Quality.Red);
      if (stype === PetEquipPart.Helmet) for (const qual of [Quality.Orange, Quality.Orange]) make(qual);
    }
    recompute(role);
  },
});

/**
 * Also checks that the pet function is open, so callers needn't. An unknown uid and a piece
 * without a row are refused alike.
 */
function asked(role: Role, uid: number) {
  requireFunction(role, PET_FUNCTION);
  const piece = petEquips.get(role, uid);
  const row = petEquipRow(role, piece?.id);
  return piece && row ? { piece, row } : refuse(ResultCode.NotFound);
}

function changedParts(role: Role) {
  recompute(role);
  return { partsDict: petParts(role) };
}

function strengthen(role: Role): void {
  const parts = Object.entries(petParts(role)).map(([part, { equipStre = 0 }]) => ({
    part: Number(part),
    level: equipStre,
  }));
  const steps = stepsOf(role.tables, parts, levelOf(role));
  // Reads the level afresh on each pass, so a part that is listed twice rises by two.
  for (const part of payForPress(role, steps, PetCode.PET_MAX_STRENG))
    petParts(role)[part].equipStre = (petParts(role)[part].equipStre ?? 0) + 1;
}

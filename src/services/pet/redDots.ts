/*
 * Registers the red dots of the pet windows: `checks` ties a dot's number to the test that lights
 * it, and `changes` ties service events to the kinds of change they count as. The tests hold no
 * state of their own and ask the pet and equipment services each time.
 */
import { PartCheck } from '@/core/const/equipment/equip';
import { PetEquipPart } from '@/core/const/items';
import { PetsEquipServiceEvents } from '@/core/events/lineup/PetsEquipServiceEvents';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

/**
 * A function rather than a constant, so the service is looked up when a check runs and not while
 * this module loads.
 */
const pets = () => ServiceCenter.petService;
const equips = () => ServiceCenter.petEquipService;

/**
 * Both dot families below take their parts from this list, so its order decides which part belongs
 * to which dot.
 */
const PARTS = [PetEquipPart.Helmet, PetEquipPart.Armour, PetEquipPart.Necklace, PetEquipPart.Weapon];

declareRedDots({
  checks: {
    200101: () => pets().checkUpgradePageRed(),
    200102: dot => dot.ask('checkUpgradeBtnRed'),
    200104: () => pets().checkWashBtnRed(),
    200106: () => pets().checkSkillStudyBtnRed(),
    ...family(200111, PARTS, (_, part) => equips().checkPetEquipPartRed(part)),
    // Follows the part selected at the moment of the check, which is why a change of selection is
    // also listed under `changes`.
    200116: () => equips().checkPetEquipPartJinjieRed(equips().getSelectPart()),
    200119: () => equips().checkPetEquipStrengRed(),
    ...family(200131, PARTS, (_, part) => equips().checkChangeEquip(part, PartCheck.Bare)),
    // Learning fills a hole and forgetting empties one, and either can flip this result, so both
    // events are listed below.
    200150: () => pets().checkNeiDanRed(),
    200161: () => pets().checkWuxinRed(pets().selectedUid),
    200162: () => pets().checkGenguRed(pets().selectedUid),
  },
  changes: [
    { source: 'petService', event: PetsServiceEvents.PetNeidanLearnResp, kind: Kind.PetChanged },
    { source: 'petService', event: PetsServiceEvents.PetNeidanForgetResp, kind: Kind.PetChanged },
    { source: 'petService', event: PetsServiceEvents.PetMaterialChange, kind: Kind.PetChanged },
    { source: 'petService', event: PetsServiceEvents.PetUpgardeSelectChanged, kind: Kind.PetSelectChanged },
    {
      source: 'petEquipService',
      event: PetsEquipServiceEvents.PetEquipPackUpdate,
      kind: Kind.PetEquipPackChanged,
    },
    {
      source: 'petEquipService',
      event: PetsEquipServiceEvents.PetEquipPartUpdate,
      kind: Kind.PetEquipPartChanged,
    },
    {
      source: 'petEquipService',
      event: PetsEquipServiceEvents.PetEquipPartSelectChanged,
      kind: Kind.PetEquipPartSelectChanged,
    },
  ],
});

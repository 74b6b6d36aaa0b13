/*
 * Answers the pet query, puts the deployed pet on the role's card, and supplies pets for GM use
 * and prepared accounts. Owned pets and the deployed one live in the ledger; `deployPet` changes
 * the latter, and undefined means that no pet is out.
 */
import { msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import { refuse } from '../kit/refuse';
import { gmNumbers } from '../ledger/gmNumbers';
import { patternFields, petPatterns } from '../ledger/patterns';
import { petParts } from '../ledger/petEquips';
import { deployedPet, deployPet, pets } from '../ledger/pets';
import { petPills } from '../ledger/pills';

const PREPARED_PETS = { new: 0, lv30: 1, rich: 8 };

export default feature({
  requests: [
    answer(msgPet.CSPetQuery, role => ({
      pets: pets.records(role),
      putonPetUid: deployedPet(role)?.uid,
      partsDict: petParts(role),
      medicineDict: petPills(role),
      ...patternFields(role, petPatterns(role)),
    })),
  ],

  gm: {
    pet: {
      param: '160100101',
      desc: '让宠物出战，没有则先发放：宠物ID（0 为休息）',
      run(role, param) {
        const [id] = gmNumbers(param);
        if (id === 0) {
          deployPet(role, undefined);
          return '宠物已休息';
        }
        // Checked before anything is created, so an id without a row leaves the role as it was.
        const row = role.tables.materialContainer.getPetInfoById(id) ?? refuse(ResultCode.NotFound);
        // A pet of this id that the role already has is reused, so repeating the command adds no
        // duplicates.
        deployPet(role, pets.all(role).find(pet => pet.id === id) ?? pets.create(role, id));
        return `${row.cfgData.name} 已出战`;
      },
    },
  },

  card(role) {
    const pet = deployedPet(role);
    const nick = role.tables.materialContainer.getPetInfoById(pet?.id)?.cfgData.name;
    return { pet: pet && { id: pet.id, level: pet.level, power: pet.power, grow: pet.grow, nick } };
  },

  onPrepare(role, account) {
    const kinds = role.tables.materialContainer.petMap.values().slice(0, PREPARED_PETS[account]);
    // The last pet created is deployed. For `new` the slice is empty, `at(-1)` gives undefined,
    // and no pet goes out.
    deployPet(role, kinds.map(row => pets.create(role, row.cfgData.id)).at(-1));
  },
});

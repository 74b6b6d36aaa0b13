/*
 * Teaches, upgrades and forgets inner cores that sit in numbered holes of the role. A request
 * checks first, then pays and edits the role's hole-to-core record, and changed recomputes power
 * and returns that record to the client. The pets' fields and share registered at load read the
 * same record.
 */
import { CORE_HOLES, CoreType, PET_FUNCTION, PetCode } from '@/core/const/lineup/pet';
import { msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import {
  type Core,
  coreCost,
  coreItems,
  coreProperties,
  coreSkill,
  coreTypeOf,
  isHoleOpen,
} from '@/services/pet/formulas';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { grant } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { addPetFields, addPetShare } from '../../ledger/lineup/pets';
import { countOf, pay } from '../../ledger/pay';
import { recompute } from '../../ledger/power';

const PREPARED_LEVEL = 6;

/** By hole. */
const cores = roleState('petCores', (): Record<number, Core> => ({}));

addPetFields(role => ({ neidanDict: cores(role) }));
addPetShare(
  role => Object.values(cores(role)).map(({ id, level }) => coreProperties(rowOf(role, id), level)),
  role => Object.values(cores(role)).flatMap(({ id, level }) => coreSkill(rowOf(role, id), level) ?? []),
);

/** The four inner cores that all pets share. Forgetting one gives back all that it took. */
export default feature({
  requests: [
    answer(msgPet.CSPetNeidanLearn, (role, { neidanIdx: hole, neidanId: id }) => {
      requireFunction(role, PET_FUNCTION);
      if (!CORE_HOLES.includes(hole)) refuse(ResultCode.BadRequest);
      if (!isHoleOpen(hole, levelOf(role))) refuse(ResultCode.LevelTooLow);
      if (cores(role)[hole]) refuse(PetCode.PET_HOLE_TAKEN);
      const { type, cost } = rowOf(role, id).cfgData;
      const isLearned = Object.values(cores(role)).some(core => core.id === id);
      // The hole dictates which type of core fits, and one id can sit in one hole at a time. Both
      // breaches get the same code.
      if (type !== coreTypeOf(hole) || isLearned) refuse(PetCode.PET_NEIDAN_TYPE);
      pay(role, cost);
      cores(role)[hole] = { id, level: 1 };
      return changed(role);
    }),

    answer(msgPet.CSPetNeidanUpgrade, (role, { neidanIdx }) => {
      const core = cores(role)[neidanIdx] ?? refuse(PetCode.PET_HOLE_EMPTY);
      const row = rowOf(role, core.id);
      // A cost of zero or none means that no further level exists, so || is needed: ?? would let a
      // zero through.
      const due = coreCost(role.tables, row, core.level) || refuse(PetCode.PET_MAX_NEIDAN);
      const [own, essence] = coreItems(row);
      // The core's own item is used up first and essence fills the gap one for one: with 5 due and
      // 3 held, it pays 3 and then 2 essence.
      const ofItsOwn = Math.min(due, countOf(role, own));
      pay(role, [own], ofItsOwn);
      pay(role, [essence], due - ofItsOwn);
      core.level++;
      return changed(role);
    }),

    answer(msgPet.CSPetNeidanForget, (role, { neidanIdx }) => {
      const { id, level } = cores(role)[neidanIdx] ?? refuse(PetCode.PET_HOLE_EMPTY);
      const row = rowOf(role, id);
      const [, essence] = coreItems(row);
      // Level 1 came with the learning cost, so a core at level 3 returns the costs of levels 1
      // and 2. They come back as essence, even where the core's own item paid for them.
      const spent = Array.from({ length: level - 1 }, (_, index) => ({
        ...essence,
        n: coreCost(role.tables, row, index + 1)!,
      }));
      delete cores(role)[neidanIdx];
      return { ...changed(role), awards: grant(role, [...row.cfgData.cost, ...spent]) };
    }),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    const plain = role.tables.materialContainer.petNeidanMap.where({ type: CoreType.Plain });
    // The hole number doubles as a zero-based place among the plain rows, so holes 2 and 3 take
    // the third and fourth.
    for (const hole of [2, 3]) cores(role)[hole] = { id: plain[hole].cfgData.id, level: PREPARED_LEVEL };
    recompute(role);
  },
});

function rowOf(role: Role, id: number) {
  return role.tables.materialContainer.getPetNeidanDefine(id) ?? refuse(PetCode.PET_NO_NEIDAN);
}

function changed(role: Role) {
  recompute(role);
  return { neidanDict: cores(role) };
}

import { GameConst } from '@/core/const/GameConst';
import { PetCode } from '@/core/const/lineup/pet';
import { msgPet } from '@/generated/messages';
import {
  APTITUDE_KEYS,
  allowedLocks,
  aptitudeCap,
  type Gift,
  kindredSkill,
  knowsAsMuch,
  trainingOf,
} from '@/services/pet/formulas';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { between, pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { aptitudesBy, askedPet, grownPet, kindOf, type Pet } from '../../ledger/lineup/pets';
import { pay } from '../../ledger/pay';

/** Shares of the cap by which a wash moves an aptitude; each point of comprehension lifts the best case. */
const WASH = { worst: -0.015, best: 0.035, aWuxing: 0.001 };
/** The share by which each point of comprehension betters the chance of a further skill. */
const STUDY_BONUS = 0.02;
const TOP_CODES = { gengu: PetCode.PET_MAX_GENGU, wuxing: PetCode.PET_MAX_WUXING };

/** What a pet gains by luck: root bone, comprehension, aptitudes and skills. */
export default feature({
  requests: [
    answer(msgPet.CSPetGengu, (role, { petUid }) => train(role, askedPet(role, petUid), 'gengu')),
    answer(msgPet.CSPetWuxing, (role, { petUid }) => train(role, askedPet(role, petUid), 'wuxing')),

    answer(msgPet.CSPetZizhi, (role, { petUid }) => {
      const pet = askedPet(role, petUid);
      const cap = aptitudeCap(kindOf(role, pet), pet.gengu);
      if (APTITUDE_KEYS.every(key => pet[key] >= cap)) refuse(PetCode.PET_MAX_ZIZHI);
      pay(role, [GameConst.pet_zizhi_wash_cost]);
      const [worst, best] = [WASH.worst, WASH.best + WASH.aWuxing * pet.wuxing].map(share =>
        Math.round(share * cap),
      );
      // What has reached the cap, or was merged beyond it, stays.
      pet.washed = aptitudesBy(key =>
        pet[key] >= cap ? pet[key] : Math.min(Math.max(pet[key] + between(worst, best), 1), cap),
      );
      return pet.washed;
    }),

    answer(msgPet.CSPetZizhiSave, (role, { petUid }) => {
      const pet = askedPet(role, petUid);
      const washed = pet.washed ?? refuse(PetCode.PET_NOT_WASHED);
      return { pet: grownPet(role, Object.assign(pet, washed, { washed: undefined })) };
    }),

    answer(msgPet.CSPetSkill, (role, { petUid, skillId, lockIdxs }) => {
      const pet = askedPet(role, petUid);
      const skills = pet.baseSkills;
      const book = role.tables.materialContainer.getPetSkillDefine(skillId) ?? refuse(PetCode.PET_NO_SKILL);
      if (knowsAsMuch(role.tables, skills, book)) refuse(PetCode.PET_HAS_SKILL);
      if (lockIdxs.length > allowedLocks(skills.length)) refuse(PetCode.PET_LOCK_LIMIT);
      pay(role, [book.bookItem]);
      const lesser = kindredSkill(role.tables, skills, book);
      skills[lesser ? skills.indexOf(lesser.cfgData.id) : slotOfNewSkill(role, pet, lockIdxs)] = skillId;
      return { pet: grownPet(role, pet) };
    }),
  ],
});

/** The first attempt can't fail; the last succeeds one time in ten. */
function train(role: Role, pet: Pet, gift: Gift) {
  const { cost, most } = trainingOf(role.tables, gift, pet[gift]);
  if (pet[gift] >= most) refuse(TOP_CODES[gift]);
  pay(role, cost);
  const isUp = Math.random() < (most + 1 - pet[gift]) / most;
  if (isUp) pet[gift]++;
  return { pet: grownPet(role, pet), isUp };
}

function slotOfNewSkill(role: Role, { baseSkills, wuxing }: Pet, locked: readonly number[]): number {
  const chance = role.tables.coreContainer.getPetStudyProbDefine(baseSkills.length + 1)?.cfgData.prob ?? 0;
  if (Math.random() < chance * (1 + STUDY_BONUS * wuxing)) return baseSkills.length;
  return pick([...baseSkills.keys()].filter(slot => slot > 0 && !locked.includes(slot)));
}

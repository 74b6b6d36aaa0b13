/*
 * Answers the requests about owned pets, and also supplies the ranking by pet power, a game master
 * command, the pet on the player's card and the pets of prepared accounts. A pet is changed in
 * place and passed to `grownPet` for the reply. Both ways of giving one up run through `giveUp`,
 * which protects the deployed pet, and then through `spentOn`, which prices its levels for the
 * refund.
 */
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { PetCode } from '@/core/const/lineup/pet';
import { ChatLineId } from '@/core/const/social/chat';
import { RankType } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { levelCost, mergedSkills } from '@/services/pet/formulas';
import { answer, feature } from '../../kit/feature';
import { checkWording } from '../../kit/nicks';
import type { Role } from '../../kit/Role';
import { between } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { patternFields, petPatterns } from '../../ledger/equipment/patterns';
import { petPills } from '../../ledger/equipment/pills';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { looksChanged } from '../../ledger/lineup/looks';
import { petParts } from '../../ledger/lineup/petEquips';
import {
  addedPetFields,
  aptitudesBy,
  askedPet,
  deployedPet,
  deployPet,
  GROWTH_STEPS,
  grownPet,
  kindOf,
  type Pet,
  pets,
  propertiesOfPet,
  VARIANT_CHANCE,
} from '../../ledger/lineup/pets';
import { pay, payOrBuy } from '../../ledger/pay';
import { recompute } from '../../ledger/power';
import { did } from '../../ledger/progress';
import { cardBoard } from '../../ledger/social/boards';
import { showOff } from '../../ledger/social/showOff';

const RELEASE = { pillsARank: 10, shareOfSpent: 0.8 };
/**
 * Chances are fractions of 1. The growth limit is in plain units and has to be multiplied by
 * GROWTH_STEPS before it is compared with steps.
 */
const MERGE = { skillChance: 0.75, leapChance: 0.15, highestGrowth: 1.5, skills: 9, variantSkills: 10 };

/** The last pet is deployed; the others have a third of its level and training. */
const PREPARED = {
  new: { kinds: 0, level: 1, training: 1, learned: 0 },
  lv30: { kinds: 1, level: 5, training: 1, learned: 0 },
  rich: { kinds: 10, level: 60, training: 12, learned: 4 },
};

/** Owning pets: deploying, naming and raising them, and what becomes of those that are given up. */
export default feature({
  requests: [
    answer(msgPet.CSPetQuery, role => ({
      pets: pets.records(role),
      putonPetUid: deployedPet(role)?.uid,
      partsDict: petParts(role),
      medicineDict: petPills(role),
      ...patternFields(role, petPatterns(role)),
      ...addedPetFields(role),
    })),

    answer(msgPet.CSPetProperty, (role, { petUids }) => {
      // Uids that the player does not own are left out of the answer and do not fail the whole
      // request.
      const asked = pets.all(role).filter(({ uid }) => petUids.includes(uid));
      return { propertyDict: Object.fromEntries(asked.map(pet => [pet.uid, propertiesOfPet(role, pet)])) };
    }),

    answer(msgPet.CSPetPuton, (role, { petUid }) => {
      const pet = askedPet(role, petUid);
      deployPet(role, pet);
      return { pet: grownPet(role, pet), putonPetUid: petUid };
    }),

    answer(msgPet.CSPetTakeoff, role => deployPet(role, undefined)),

    answer(msgPet.CSPetRename, (role, { petUid, nick }) => {
      const pet = askedPet(role, petUid);
      // The wording is checked before paying, so a rejected name costs nothing.
      checkWording(nick);
      pay(role, [GameConst.pet_rename_cost]);
      pet.nick = nick;
      looksChanged(role);
      return { pet: grownPet(role, pet) };
    }),

    answer(msgPet.CSPetUpgrade, (role, { petUid, isBuy }) => {
      const pet = askedPet(role, petUid);
      const cost = levelCost(role.tables, pet.level);
      // A cost of 0 marks the end of the price table. A pet may reach the player's level but not
      // pass it: at level 30, a player can raise a pet from 29 but not from 30.
      if (cost.n === 0 || pet.level >= levelOf(role)) refuse(PetCode.PET_MAX_LEVEL);
      payOrBuy(role, cost, isBuy);
      pet.level++;
      did(role, TaskType.PetUpgrade);
      return { pet: grownPet(role, pet) };
    }),

    answer(msgPet.CSPetCompose, (role, { mainPetUid, pvicPetUid }) => {
      // A pet merged with itself would be removed and improved at the same time.
      if (mainPetUid === pvicPetUid) refuse(ResultCode.BadRequest);
      const [main, second] = [askedPet(role, mainPetUid), askedPet(role, pvicPetUid)];
      // Refuses a deployed second pet before the main one is touched. The removed object stays
      // readable, and both the merge and the refund below still rely on it.
      giveUp(role, second);
      merge(role, main, second);
      looksChanged(role);
      // A merge returns the full cost of the second pet's levels, unlike a decomposition, which
      // keeps a share.
      const awards = grant(role, [spentOn(role, second)]);
      return { pet: grownPet(role, main), awards };
    }),

    answer(msgPet.CSPetDecompose, (role, { petUids }) => {
      // Pets leave one at a time, so a uid that is listed twice is no longer found at its second
      // turn and cannot pay out twice.
      const farewells = petUids.map(uid => {
        const pet = askedPet(role, uid);
        giveUp(role, pet);
        const spent = spentOn(role, pet);
        // The share is rounded down and the rank added on top: quality 3 with 1001 spent gives 30
        // + 800 = 830.
        const forItsRank = RELEASE.pillsARank * kindOf(role, pet).qual;
        return { ...spent, n: forItsRank + Math.floor(spent.n * RELEASE.shareOfSpent) };
      });
      return { awards: grant(role, farewells) };
    }),

    answer(msgPet.CSPetShow, (role, { petUid }) =>
      showOff(role, ChatLineId.PetShow, { pet: pets.record(role, askedPet(role, petUid)) }),
    ),
  ],

  boards: { [RankType.PetPower]: cardBoard(({ pet }) => pet?.power) },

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
        // An unknown id is refused before anything is created. An owned pet of that kind is
        // reused, so repeating the command does not fill the pack.
        const row = role.tables.materialContainer.getPetInfoById(id) ?? refuse(ResultCode.NotFound);
        deployPet(role, pets.all(role).find(pet => pet.id === id) ?? pets.create(role, id));
        return `${row.cfgData.name} 已出战`;
      },
    },
  },

  card(role) {
    const pet = deployedPet(role);
    if (!pet) return { pet };
    // The kind's name steps in only when no nick is set, that is, when it is undefined.
    const { id, level, power, grow, nick = kindOf(role, pet).name } = pet;
    return { pet: { id, level, power, grow, nick } };
  },

  onPrepare(role, account) {
    const { kinds, level, training, learned } = PREPARED[account];
    const { petMap, petSKillMap } = role.tables.materialContainer;
    const skills = petSKillMap.values().map(row => row.cfgData.id);
    // With 0 kinds the loop has nothing to do, so a new account starts without pets.
    for (const [index, { cfgData: kind }] of petMap.values().slice(0, kinds).entries()) {
      // The last pet gets the full value and the others a third, rounded up: level 60 becomes 20,
      // training 12 becomes 4, and 4 learned skills become 2.
      const share = (value: number) => (index === kinds - 1 ? value : Math.ceil(value / 3));
      // Steps of three from the pet's own index give each pet a different set: the one at index 2
      // learns skills 2 and 5.
      const learnedSkills = Array.from({ length: share(learned) }, (_, slot) => skills[index + 3 * slot]);
      const pet = Object.assign(pets.create(role, kind.id), {
        ...aptitudesBy(() => 0.8 * kind.zizhi),
        level: share(level),
        grow: kind.grow[0],
        gengu: share(training),
        wuxing: share(training),
        baseSkills: [...kind.skills, ...learnedSkills],
        isHantai: false,
      });
      deployPet(role, pet);
    }
  },
});

/**
 * Compares by identity, so it needs the pet object from the ledger; a record or copy of the
 * deployed pet would slip past the refusal.
 */
function giveUp(role: Role, pet: Pet): void {
  if (pet === deployedPet(role)) refuse(PetCode.PET_DEPLOYED);
  pets.remove(role, pet);
  recompute(role);
}

/**
 * Sums the prices of levels 1 to level - 1, so a pet at level 1 yields an amount of 0. The item
 * itself is taken from the first level's price, which presumes that all levels are paid in the
 * same one.
 */
function spentOn(role: Role, { level }: Pet): ItemRef {
  const costs = Array.from({ length: level - 1 }, (_, index) => levelCost(role.tables, index + 1).n);
  return { ...levelCost(role.tables, 1), n: costs.reduce((sum, n) => sum + n, 0) };
}

/** Everything falls within the ranges that the merge preview shows. A wash of the main pet's former self is void. */
function merge(role: Role, main: Pet, second: Pet): void {
  // Growth is averaged in whole steps. The inner rounding removes floating point noise, which the
  // ceiling would otherwise turn into an extra step; a sum of 225 steps gives 113.
  const mean = Math.ceil(Math.round(GROWTH_STEPS * (main.grow + second.grow)) / 2);
  const leaps = Math.random() < MERGE.leapChance;
  // A leap draws from the mean up to the limit, so it never ends below the ordinary result.
  main.grow = (leaps ? between(mean, MERGE.highestGrowth * GROWTH_STEPS) : mean) / GROWTH_STEPS;
  main.gengu = between(main.gengu, second.gengu);
  main.wuxing = between(main.wuxing, second.wuxing);
  Object.assign(
    main,
    aptitudesBy(key => between(main[key], second[key])),
    { washed: undefined },
  );
  // A main pet that is already a variant stays one without a roll; the second pet's state has no
  // influence.
  main.isHantai ||= Math.random() < VARIANT_CHANCE;
  // The first skill is certain to stay and each other one survives with the chance above. The cut
  // comes after the losses, so 12 merged skills of which two are lost leave 10, and an ordinary
  // pet keeps 9 of them. It depends on `isHantai`, which must therefore be settled first.
  main.baseSkills = mergedSkills(role.tables, main.baseSkills, second.baseSkills)
    .filter((_, slot) => slot === 0 || Math.random() < MERGE.skillChance)
    .slice(0, main.isHantai ? MERGE.variantSkills : MERGE.skills);
}

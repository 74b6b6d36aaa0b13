import { growthGrade } from '@/config/rows/pet';
import { BASE_AND_SPEED_KEYS, BASE_KEYS, GROW_KEYS, propertyIcon, roundedUp } from '@/config/rows/properties';
import { quaColors2 } from '@/core/const/ColorConfig';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '../ServiceCenter';
import { type AdvanceCondition, fitsAdvance } from './equipRules';
import type { UserPet } from './UserPet';
import type { UserPetEquip } from './UserPetEquip';

/** Scores, grades and names of pets and their equipment. Item views and the map colour a pet by its growth. */
export class PetUtil {
  static calculatePetPingFen(uid: number): number {
    const pet = ServiceCenter.petService.getUserPetByUid(uid);
    return pet ? PetUtil.calculatePetPingFen2(pet) : 0;
  }

  /** It rates what the kind is born with, not what this pet has washed or learned. */
  static calculatePetPingFen2({ define, gengu, wuxing, grow }: UserPet): number {
    const { zizhi, skills } = define.cfgData;
    const { getPetSkillDefine } = ServiceCenter.cfgService.materialContainer;
    const points = skills.reduce((sum, id) => sum + (getPetSkillDefine(id)?.cfgData.point ?? 0), 0);
    return roundedUp(zizhi * (1 + 0.025 * gengu + 0.04 * wuxing) * grow + points);
  }

  /** The grade, from 2 to 6, of a growth rate. */
  static getGrowKey(grow: number): number {
    return growthGrade(grow);
  }

  static getGrowColor(grow: number): string {
    return quaColors2[growthGrade(grow)];
  }

  static getPetEquipPartName(part: number): string {
    return LANG(`pet.equipPartName${part}`);
  }

  static calculateStrengPro(level: number, base: number): number {
    return roundedUp(level * base);
  }

  static getAttNameIndex(name: string): number {
    const lists: (readonly string[])[] = [BASE_AND_SPEED_KEYS, GROW_KEYS];
    return Math.max(...lists.map(keys => keys.indexOf(name)));
  }

  static getSkinByAttName(name: string): string | undefined {
    const key = BASE_KEYS[PetUtil.getAttNameIndex(name)];
    return key && propertyIcon(key);
  }

  static getChineseByAttName(name: string): string {
    return LANG(name);
  }

  /** The spare pieces that can fill an entry, less those that are chosen for others. */
  static getJinjieConditionEquips(
    wanted: AdvanceCondition,
    excluded: readonly number[] = [],
  ): UserPetEquip[] {
    const { petEquipService } = ServiceCenter;
    return petEquipService.getUserMaterials().filter(({ uid, define }) => {
      const isSpare = !petEquipService.isPetEquipOnLine(uid) && !excluded.includes(uid);
      return isSpare && fitsAdvance(define.cfgData, wanted);
    });
  }
}

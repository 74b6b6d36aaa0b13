import { exactGrowth, growthGrade, type PetDefine } from '@/config/rows/pet';
import { BASE_AND_SPEED_KEYS, GROW_KEYS, type Properties, powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';
import {
  APTITUDE_KEYS,
  type Aptitudes,
  aptitudeCap,
  growthOfALevel,
  ownProperties,
  propertyAt,
} from './formulas';

export interface PetRecord extends ItemRecord, Partial<Aptitudes> {
  level?: number;
  grow?: number;
  gengu?: number;
  wuxing?: number;
  baseSkills?: readonly number[];
  power?: number;
  prop?: Properties | null;
  nick?: string;
  isHantai?: boolean;
}

/** The badge pictures by the kind's badge class: of an ordinary pet, and of one with `isHantai`. */
const BADGES = [
  [undefined, 5],
  [1, 2],
  [3, 4],
];

/** One owned pet. An index of a property counts life, attack, defence and speed. */
export class UserPet extends UserMaterial<PetDefine> {
  level = 1;
  grow = 0;
  gengu = 0;
  wuxing = 0;
  zizhiHpmax = 0;
  zizhiAtt = 0;
  zizhiDef = 0;
  /** By slot, the innate one first. */
  baseSkills: readonly number[] = [];
  /** With all that the pets share; only the deployed pet has it. */
  power = 0;
  petProp: Properties | undefined;
  nick = '';
  isHantai = false;
  /** The aptitudes of a paid wash that nobody has seen yet. */
  unseenWash: Aptitudes | undefined;

  get name(): string {
    return this.nick || this.define.cfgData.name;
  }

  /** The picture of its growth grade. */
  get skinQua(): string {
    return `atlas/pet/pic_cjl${growthGrade(this.grow)}.png`;
  }

  /** The badge of a divine beast; none for other pets. */
  get skinKid(): string | undefined {
    const badge = BADGES[GameConst.pet_qual[this.define.cfgData.qual] ?? 0][Number(this.isHantai)];
    return badge === undefined ? undefined : `atlas/pet/wz_p_shensou${badge}.png`;
  }

  get shownPower(): number {
    return this.power > 0 ? this.power : powerOf(ownProperties(this.define.cfgData, this));
  }

  get baseProNames() {
    return BASE_AND_SPEED_KEYS;
  }

  baseProValue(index: number): number {
    return this.define.baseProValue(index);
  }

  growPropValue(index: number): number {
    return this.define.cfgData[GROW_KEYS[index]] ?? 0;
  }

  zizhiPropVaule(index: number): number {
    return this[APTITUDE_KEYS[index]] ?? 0;
  }

  calculateZizhiMax(): number {
    return aptitudeCap(this.define.cfgData, this.gengu);
  }

  calculatePetPro(index: number, grow: number, aptitude: number, level: number): number {
    return propertyAt(this.define.cfgData, index, grow, aptitude, level);
  }

  calculatePetBasePro(name: (typeof BASE_AND_SPEED_KEYS)[number], level = this.level): number {
    const index = this.baseProNames.indexOf(name);
    return this.calculatePetPro(index, this.grow, this.zizhiPropVaule(index), level);
  }

  calculateStrengAddProp(index: number): number {
    return growthOfALevel(this.define.cfgData, index, this.grow, this.zizhiPropVaule(index));
  }

  override parse(record: PetRecord): this {
    this.level = record.level ?? 1;
    this.grow = exactGrowth(record.grow ?? 0);
    for (const key of ['gengu', 'wuxing', ...APTITUDE_KEYS] as const) this[key] = record[key] ?? 0;
    this.baseSkills = record.baseSkills ?? [];
    this.isHantai = record.isHantai ?? false;
    this.petProp = record.prop ?? this.petProp;
    if (Object.hasOwn(record, 'power')) this.power = record.power!;
    if (Object.hasOwn(record, 'nick')) this.nick = record.nick!;
    return super.parse(record);
  }
}

import { growthGrade, type PetDefine } from '@/config/rows/pet';
import type { Properties } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';

interface PetRecord extends ItemRecord {
  level?: number;
  grow?: number;
  power?: number;
  prop?: Properties;
  nick?: string;
  isHantai?: boolean;
}

/** The badge pictures by the kind's badge class: of an ordinary pet, and of one with `isHantai`. */
const BADGES = [
  [undefined, 5],
  [1, 2],
  [3, 4],
];

/** One owned pet. */
export class UserPet extends UserMaterial<PetDefine> {
  level = 1;
  grow = 0;
  power = 0;
  petProp: Properties = {};
  nick = '';
  isHantai = false;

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

  override parse(record: PetRecord): this {
    this.level = record.level ?? 1;
    this.grow = record.grow ?? 0;
    this.isHantai = record.isHantai ?? false;
    this.petProp = record.prop ?? this.petProp;
    if (Object.hasOwn(record, 'power')) this.power = record.power!;
    if (Object.hasOwn(record, 'nick')) this.nick = record.nick!;
    return super.parse(record);
  }
}

import type { HeroDefine } from '@/config/rows/hero';
import type { Properties } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';

interface HeroRecord extends ItemRecord {
  level?: number;
  power?: number;
  prop?: Properties;
}

/** One owned hero; properties and power are the server's. */
export class UserHero extends UserMaterial<HeroDefine> {
  level = 1;
  power = 0;
  heroProp: Properties = {};

  /** A hero that nobody owns, to be looked at. */
  static sample(id: number): UserHero {
    return new UserHero().parse({ id, t: MaterialType.Hero, uid: 1, n: 1 });
  }

  /** The family that all forms of this hero share. */
  get same(): number | undefined {
    return this.define.cfgData.same;
  }

  override parse(record: HeroRecord): this {
    this.level = record.level ?? 1;
    this.heroProp = record.prop ?? this.heroProp;
    if (Object.hasOwn(record, 'power')) this.power = record.power!;
    return super.parse(record);
  }
}

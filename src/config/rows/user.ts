import { row } from '../CfgDefine';
import { each, list, map, num, opt, ref, text } from '../column';
import { hero, items, propsItem, skill } from './common';
import { atlasPicture, headIcon } from './paths';
import { BASE_AND_SPEED_KEYS, base, grow, someBase, valuesOf } from './properties';

export class UserrebornDefine extends row({
  id: num,
  minlv: num,
  maxlv: num,
  exp: num,
  cost: opt(items),
  ...base,
  speed: num,
  ...grow,
}) {
  get baseValue(): number[] {
    return valuesOf(this.cfgData, BASE_AND_SPEED_KEYS);
  }
}

/** `exp` completes the level; the three `...Level` factors scale rewards that grow with the player. */
export class UserlvDefine extends row(
  each(['id', 'exp', 'coin', 'coinLevel', 'expLevel', 'lingyuanLevel'], num),
) {}

/** `skills`, `userLv` and `cost` run parallel, by talent level. */
export class UserTalentDefine extends row({
  id: num,
  pos: num,
  pre: opt(ref('cfgUserTalent')),
  skills: list(skill),
  userLv: list(num),
  cost: list(num),
  des: text,
}) {}

export class UserHeadDefine extends row({
  id: num,
  res: num,
  hero: opt(hero),
  lead: opt(num),
  clothes: opt(ref('cfgUserClothes')),
}) {
  get iconPath(): string {
    return headIcon(this.cfgData.res);
  }

  get iconYPath(): string {
    return headIcon(`y_${this.cfgData.res}`);
  }
}

/** A label that stands before a player's name. */
export class LabelDefine extends row({ id: num, name: text, res: text }) {
  get titlePath(): string {
    return atlasPicture(`fuben/${this.cfgData.res}`);
  }
}

export class Title2Define extends LabelDefine {}

export class MedicineDefine extends row({
  id: num,
  name: text,
  qual: num,
  itemid: propsItem,
  ...someBase,
  crit: opt(num),
  acrit: opt(num),
}) {}

/** By player level: how many of each pill may be taken. */
export class MedicineNumDefine extends row({ id: num, medicine: map(ref('cfgMedicine'), num) }) {}

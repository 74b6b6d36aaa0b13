/*
 * Describes spirits and their grades, with getters that build picture and skeleton paths. The
 * names given to `row` after the columns can be read on the row itself, as `this.qual` and
 * `this.avatar` are here; a name taken off that list breaks those getters.
 */
import { row } from '../CfgDefine';
import { num, opt, text } from '../column';
import { items, skill } from './common';
import { headIcon, qualityBackdrop, qualityFrame, showSkeleton } from './paths';
import { gradeProperties } from './properties';

export class SpiritDefine extends row(
  { id: num, name: text, qual: num, icon: num, avatar: num, unlock: opt(items) },
  'id',
  'qual',
  'unlock',
  'avatar',
) {
  readonly iconLargePath = '';
  readonly iconMediumPath = '';

  get iconPath(): string {
    return headIcon(this.cfgData.icon);
  }

  get qualityIconPath(): string {
    return qualityFrame(this.qual);
  }

  /**
   * Same quality number as the frame, but the `b` picture in place of the `a` one.
   */
  get iconDiPath(): string {
    return qualityBackdrop(this.qual);
  }

  get showAvatar(): string {
    return showSkeleton(this.avatar);
  }
}

/** Keyed "spirit-grade"; `exp` is the bonus in the experience copy, as a fraction. */
export class SpiritGradeDefine extends row(
  { id: text, max: num, streng: num, cost: items, ...gradeProperties, skill: opt(skill), exp: num },
  'id',
  'max',
  'streng',
  'cost',
  'prop',
  'extraProp',
  'baseprop',
  'skill',
) {}

import { type HeroDefine, HeroKind } from '@/config/rows/hero';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { msgZhaohuan } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

type CallRecord = Pick<
  msgZhaohuan.SCZhaohuanQuery,
  'handbooks' | 'activates' | 'score' | 'freeTime' | 'superbNum'
>;

/** Where a player stands with summons and with the book. */
export class CallInfo {
  /** The families of which a hero was ever owned. */
  handbooks: readonly number[] = [];
  /** The families whose reward is claimed. */
  activates: readonly number[] = [];
  score = 0;
  /** From then on a senior summon is free. */
  freeTime = 0;
  /** Which senior summon from now is certain to bring the best; none before the first. */
  superbNum: number | undefined;

  get isFree(): boolean {
    return ServerTimeUtil.now() >= this.freeTime;
  }

  parse(record: CallRecord): this {
    if (record.handbooks.length > 0) this.handbooks = record.handbooks;
    if (record.activates.length > 0) this.activates = record.activates;
    if (Object.hasOwn(record, 'score')) this.score = record.score;
    if (Object.hasOwn(record, 'freeTime')) this.freeTime = record.freeTime;
    this.superbNum = Object.hasOwn(record, 'superbNum') ? record.superbNum : undefined;
    return this;
  }

  /** A family spans several qualities, and stands in the book under the one in which it is first met. */
  getHandbookInfosByQuals(quals?: readonly number[]): HeroDefine[] {
    return ServiceCenter.cfgService.materialContainer.heroMap
      .where({ stype: HeroKind.Partner })
      .filter(({ cfgData: { id, same, qual } }) => id === same && (quals?.includes(qual) ?? true))
      .toSorted((a, b) => a.cfgData.id - b.cfgData.id);
  }

  isCollected({ cfgData: { same = 0 } }: HeroDefine): boolean {
    return this.handbooks.includes(same);
  }

  /** Only the families from blue upwards have a reward. */
  canClaim(hero: HeroDefine): boolean {
    const { same = 0 } = hero.cfgData;
    const reward = ServiceCenter.cfgService.materialContainer.getHeroActivate(same);
    return reward !== undefined && this.isCollected(hero) && !this.activates.includes(same);
  }
}

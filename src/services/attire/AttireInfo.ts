import type { msgFashion } from '@/generated/messages';
import type { LookKind } from './looks';

export type AttireReply = Pick<
  msgFashion.SCFashionQuery,
  'weaponDict' | 'armourDict' | 'weaponSkin' | 'armourSkin' | 'suitIds'
>;

/** The activated looks, each with its level, the shown ones, and the activated suits. */
export class AttireInfo {
  weaponDict: Record<number, number> = {};
  armourDict: Record<number, number> = {};
  weaponSkin: number | undefined;
  armourSkin: number | undefined;
  suitIds: readonly number[] = [];

  constructor(private readonly onChange: () => void) {}

  /** Every reply states all of it. */
  parse(reply: AttireReply): void {
    this.weaponDict = reply.weaponDict;
    this.armourDict = reply.armourDict;
    this.weaponSkin = reply.weaponSkin || undefined;
    this.armourSkin = reply.armourSkin || undefined;
    this.suitIds = reply.suitIds;
    this.onChange();
  }

  /** None for a look that is not activated. */
  levelOf(kind: LookKind, id: number): number | undefined {
    return (kind === 'weapon' ? this.weaponDict : this.armourDict)[id];
  }

  shown(kind: LookKind): number | undefined {
    return kind === 'weapon' ? this.weaponSkin : this.armourSkin;
  }
}

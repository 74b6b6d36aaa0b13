import { byName } from '@/core/byName';
import type { ItemRef } from '@/core/const/items';
import type { msgImmortal } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';

/** The three towers answer a fight alike. */
export type FloorFight = Pick<msgImmortal.SCImmortalBattle, 'id' | 'isEnd' | 'battle' | 'awards'>;

export interface Position {
  id: number;
  isEnd: boolean;
}

const SWEEP_PANEL_SECONDS = 5;

/** Where the player stands in one tower. */
export abstract class TowerServiceBase extends ServiceBase {
  protected readonly tower = this.perLogin(() => ({ id: 1, isEnd: false, power: 0, climbsByItself: false }));

  /** No floor is left to fight. */
  get isEnd(): boolean {
    return this.tower.isEnd;
  }

  /** Recommended for the floor of the last reply. */
  get power(): number {
    return this.tower.power;
  }

  protected moveTo({ id, isEnd }: Position): void {
    Object.assign(this.tower, { id, isEnd });
  }

  protected keepPower(power: number, event: string): void {
    this.tower.power = power;
    this.dispatchEvent(event);
  }

  protected async showSweep(materials: readonly ItemRef[], event: string): Promise<void> {
    await byName('CommonViewUtil')?.showRewardPanel({ materials, showTime: SWEEP_PANEL_SECONDS });
    this.dispatchEvent(event);
  }
}

/*
 * Ties the look tab to the clothes: the `CLOTHES` face, and `updateFashion` to try a row on.
 */
import type { LookDefine } from '@/services/attire/looks';
import { LookTabBase } from './LookTabBase';
import { CLOTHES } from './lookFaces';

/** The tab of the clothes. */
export class FashionViewScript extends LookTabBase {
  protected readonly face = CLOTHES;

  protected tryOn(look: LookDefine): void {
    this.preview.updateFashion(look);
  }
}

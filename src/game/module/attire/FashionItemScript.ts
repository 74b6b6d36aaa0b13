import { LookItemBase } from './LookItemBase';
import { CLOTHES } from './lookFaces';

/** One set of clothes in the list. */
export class FashionItemScript extends LookItemBase {
  protected readonly face = CLOTHES;
}

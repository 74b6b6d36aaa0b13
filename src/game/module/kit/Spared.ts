import type { CustomListScript } from '@/framework/ui/list/CustomListScript';

/** The uids that the player has unticked in a list. A page that ticks entries by a rule of its own leaves them out. */
export class Spared extends Set<number> {
  /** For the list's select handler, which runs before the tick changes. */
  hear(list: Pick<CustomListScript, 'getSelectedIndexs'>, index: number, uid: number): void {
    if (list.getSelectedIndexs().includes(index)) this.add(uid);
    else this.delete(uid);
  }
}

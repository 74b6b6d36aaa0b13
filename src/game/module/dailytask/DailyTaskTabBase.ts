import { type Node, node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { type DailyRow, DailyTaskItem } from './DailyTaskItem';

/** A tab of the daily window. */
export class DailyTaskTabBase extends Script {
  list = node(CustomListScript<DailyRow>);

  refreshView(): void {}

  buttonOf(index: number): Node | undefined {
    const item = this.list.getItemByIndex(index)?.getComponent(DailyTaskItem);
    return item?.btnClaim.visible ? item.btnClaim : item?.btnGo;
  }

  /** Lists rows by rising rank; equals keep their order. */
  protected showRanked<Row extends DailyRow>(rows: Row[], rankOf: (row: Row) => number): void {
    this.list.updateView(rows.toSorted((a, b) => rankOf(a) - rankOf(b)));
  }
}

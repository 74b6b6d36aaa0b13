/*
 * Shows a day of the log as a date above a column of lines borrowed from the shared pool. The
 * lines go back to the pool before each redraw and when the row itself is recovered, so a shorter
 * day shows none of the longer one before it.
 */
import { LOG_LAYOUT } from '@/core/const/sect/jzlx';
import { GamePool } from '@/core/GamePool';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, type Template } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { LogDay } from '@/services/jzlx/JzlxUtil';
import { JZLXLogItemScript } from './JZLXLogItemScript';

/**
 * Taking and giving back must use the same sign, or returned lines would never be found again.
 */
const LINE_SIGN = 'JZLXLogItem';

/** One day of the war's log. */
export class JZLXLogInfoItemScript extends ListItemBase<LogDay> {
  labelTime = node(Label);
  vbox = node(Node);
  itemPrefab!: Template;

  override updateItem(): void {
    const logs = this.data.data;
    // The first log dates the whole day, so a day needs at least one.
    this.labelTime.text = `[${ServerTimeUtil.formatDate(logs[0].time, DateUtil.DATE_PATTERN_MMdd)}]`;
    this.#giveLinesBack();
    for (const [index, log] of logs.entries()) {
      const line = GamePool.shared.getItemByCreateFun(LINE_SIGN, () => this.itemPrefab.create());
      line.y = index * (LOG_LAYOUT.line + LOG_LAYOUT.gap);
      line.getComponent(JZLXLogItemScript)!.updateView(log);
      this.vbox.addChild(line);
    }
  }

  override recover(): void {
    super.recover();
    this.#giveLinesBack();
  }

  #giveLinesBack(): void {
    // Walks over a copy, because the loop takes lines out of the box.
    for (const line of [...this.vbox.nodes]) {
      line.removeFromParent();
      GamePool.shared.recover(LINE_SIGN, line);
    }
  }
}

/*
 * Draws one report as rich text and, when a link in that text is clicked, has the escort service
 * replay the fight stored under the report's time.
 */
import { node, RichText } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { ReportEntry } from '../EscortUtil';

/** A report of the road; its link replays the robbery. */
export class EscortBattleLogItemScript extends ListItemBase<ReportEntry> {
  htmlTxt = node(RichText);

  override onEnable(): void {
    this.listen(this.htmlTxt, 'link', () => ServiceCenter.escortService.escortReplay(this.data.data.time));
  }

  override updateItem(): void {
    this.htmlTxt.text = this.data.txt;
  }
}

/*
 * Shows one game of a match: its number from the row's position, its winner's name once askPlayer
 * answers, and a button that replays the report of the row's current data.
 */
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { msgWudaohui } from '@/generated/messages';
import { askPlayer } from '../../kit/askPlayer';
import { playReport } from '../playFight';

/** One game of a match. */
export class WudaohuiReportItem extends ListItemBase<msgWudaohui.Log> {
  labelGame = node(Label);
  labelWinner = node(Label);
  btnReplay = node(Node);

  override onAwake(): void {
    this.onClick(this.btnReplay, () => playReport(this, this.data.reportId));
  }

  override updateItem(): void {
    // itemIndex counts from 0, so the first row reads as game 1.
    this.labelGame.text = LANG('wudaohui.game', this.itemIndex + 1);
    this.labelWinner.text = '';
    askPlayer(this.node, this.data.winUid, { nick: true }, ({ nick }) => {
      this.labelWinner.text = `${LANG('wudaohui.winner')}：${nick}`;
    });
  }
}

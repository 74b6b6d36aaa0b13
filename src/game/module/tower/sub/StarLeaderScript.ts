/*
 * Shows a leader's score at once and the name when the player's data arrives; a place that nobody
 * holds is hidden.
 */
import { LANG } from '@/core/text/LANG';
import { Label, node, Script } from '@/engine';
import { askPlayer } from '@/game/module/kit/askPlayer';
import type { msgRank } from '@/generated/messages';

/** One of the three who are highest in the star tower. */
export class StarLeaderScript extends Script {
  labelName = node(Label);
  labelGrade = node(Label);

  show(entry: msgRank.Rank | undefined): void {
    this.node.visible = entry !== undefined;
    if (!entry) return;
    this.labelGrade.text = LANG('copy.startower.layer', entry.score);
    // Until the callback runs, the name label keeps its former text.
    askPlayer(this.node, entry.uid, { nick: true }, ({ nick }) => {
      this.labelName.text = nick;
    });
  }
}

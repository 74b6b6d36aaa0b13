import { LANG } from '@/core/text/LANG';
import { Label, node, Script } from '@/engine';
import type { msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One of the three who are highest in the star tower. */
export class StarLeaderScript extends Script {
  labelName = node(Label);
  labelGrade = node(Label);

  show(entry: msgRank.Rank | undefined): void {
    this.node.visible = entry !== undefined;
    if (!entry) return;
    this.labelGrade.text = LANG('copy.startower.layer', entry.score);
    ServiceCenter.playerService.queryPlayer(entry.uid, { nick: true }, player => {
      if (!this.destroyed) this.labelName.text = player?.nick ?? '';
    });
  }
}

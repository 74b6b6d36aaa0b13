/*
 * Draws one log entry and offers the player two ways to answer a robbery he suffered: take the
 * load back himself, or open the help view with the entry. The entry's type and its isSeize flag
 * together decide which marks and buttons show.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { EscortLogType } from '@/core/const/sect/escort';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, RichText } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { EscortLogInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A robbery done, suffered or avenged. */
export class EscortLogItemScript extends ListItemBase<EscortLogInfo> {
  labelTime = node(Label);
  htmlTxt = node(RichText);
  imageRobbed = node(Node);
  imageSeized = node(Node);
  btnSeize = node(Node);
  btnHelp = node(Node);

  override onEnable(): void {
    const { escortService, playerService } = ServiceCenter;
    // The entry is named by the player's own uid and its time.
    this.onClick(this.btnSeize, () => escortService.escortSeize(playerService.userInfo.uid, this.data.time));
    this.onClick(this.btnHelp, () =>
      LocationUtil.shared.showLocationView(LocationIds.Sect.EscortHelpView, { logInfo: this.data }),
    );
  }

  override updateItem(): void {
    const { time, type, isSeize } = this.data;
    const isVictim = type === EscortLogType.Snatched;
    this.labelTime.text = ServerTimeUtil.formatDate(time, DateUtil.DATE_PATTERN_YYYYMMDDHHNNSS);
    this.htmlTxt.text = this.data.getLogHtmlTxt();
    this.imageRobbed.visible = !isVictim;
    this.imageSeized.visible = isVictim && isSeize;
    // Three cases result: a Snatched entry with isSeize unset shows both buttons, one with isSeize
    // set shows just the seized mark, and another type shows just the robbed mark.
    this.btnSeize.visible = this.btnHelp.visible = isVictim && !isSeize;
  }
}

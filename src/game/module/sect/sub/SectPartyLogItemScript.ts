/*
 * Fills one row of the feast's log in two steps: time and dish at once from the entry and the
 * config, the player's nick later, when askPlayer answers.
 */
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { msgSect } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../../kit/askPlayer';

/** Who ate what, and when. */
export class SectPartyLogItemScript extends ListItemBase<msgSect.PartyLog> {
  labelTime = node(Label);
  labelName = node(Label);
  labelDish = node(Label);

  override updateItem(): void {
    const { time, partyId } = this.data;
    this.labelTime.text = ServerTimeUtil.formatDate(time, 'YYYY-MM-dd hh:mm:ss');
    // A dish id without a row leaves the label blank instead of throwing.
    this.labelDish.text =
      ServiceCenter.cfgService.sectContainer.getSectPartyDefine(partyId)?.cfgData.name ?? '';
    // Emptied first, so that the previous entry's name doesn't stand beside the new dish while the
    // answer is under way.
    this.labelName.text = '';
    askPlayer(this.node, this.data.uid, { nick: true }, ({ nick }) => {
      this.labelName.text = nick;
    });
  }
}

import { DateUtil } from '@/core/util/DateUtil';
import { Label, node } from '@/engine';
import type { msgSect } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PlayerRowBase } from './PlayerRowBase';

/** Who ate what, and when. */
export class SectPartyLogItemScript extends PlayerRowBase<msgSect.PartyLog> {
  labelTime = node(Label);
  labelName = node(Label);
  labelDish = node(Label);

  override updateItem(): void {
    const { time, partyId } = this.data;
    this.labelTime.text = DateUtil.formatDate(time, 'YYYY-MM-dd hh:mm:ss');
    this.labelDish.text =
      ServiceCenter.cfgService.sectContainer.getSectPartyDefine(partyId)?.cfgData.name ?? '';
    this.labelName.text = '';
    this.withPlayer({ nick: true }, ({ nick }) => {
      this.labelName.text = nick;
    });
  }
}

/*
 * Lists the sect boxes open to claiming and claims them all with one button. The VIP check is made
 * once when the view is enabled, while the count, the rows and the button are drawn again at each
 * box change.
 */
import { GameConst } from '@/core/const/GameConst';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Button, Label, node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { msgSect } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectUtil } from '@/services/sect/SectUtil';
import { showRows } from './showRows';

/** The boxes that the player can claim. */
export class SectBoxScript extends Script {
  rows = node(CustomListScript<msgSect.Box>);
  labelCount = node(Label);
  labelVip = node(Label);
  btnClaimAll = node(Button);

  override onEnable(): void {
    const { sectService, playerService } = ServiceCenter;
    const vip = SectUtil.getSectBoxOpenVip();
    this.labelVip.text = LANG('common.vipopendes', vip);
    // Reaching the required level is enough: the label shows at 3 of 4 and is hidden at 4.
    this.labelVip.visible = playerService.userInfo.vip < vip;
    this.onClick(this.btnClaimAll, () => sectService.sectboxClaim());
    this.listen(sectService, SectServiceEvents.SectBoxChangeEvent, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const boxes = SectUtil.getSectClaimBoxes();
    // The label's visibility doubles as the mark of a VIP level too low, so it has to be set
    // before the first drawing.
    this.btnClaimAll.grey = this.btnClaimAll.disabled = this.labelVip.visible || boxes.length === 0;
    this.labelCount.text = `宝箱数量:${boxes.length}/${GameConst.crops_box_max}`;
    // The box's uid serves as the key of its row.
    showRows(this.rows, boxes, box => box.boxUid);
  }
}

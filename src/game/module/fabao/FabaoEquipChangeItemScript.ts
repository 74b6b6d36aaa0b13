/*
 * Draws one candidate piece, telling the base row whether it is worn, and puts it on the current
 * seat if the player's level allows.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { UserFabaoEquip } from '@/services/fabao/UserFabaoEquip';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PieceRowBase } from '../equip/PieceRowBase';

/** A piece for a treasure's slot. */
export class FabaoEquipChangeItemScript extends PieceRowBase<UserFabaoEquip> {
  labelGrade = node(Label);

  override updateItem(): void {
    this.showPiece(this.data, ServiceCenter.fabaoService.isFabaoEquipOnline(this.data.uid));
    this.labelGrade.text = LANG('fabao.grade', this.data.define.garde);
  }

  protected putOn(): void {
    const { playerService, fabaoService, fabaoEquipService } = ServiceCenter;
    // A level equal to wearLv is enough: at wearLv 50, level 49 gets the hint and keeps the list
    // open, while level 50 goes on.
    if (playerService.userInfo.level < this.data.define.cfgData.wearLv) {
      Tips.shared.showTips(LANG('fabao.levelDes'));
      return;
    }
    fabaoEquipService.fabaoPuton(fabaoService.getSeatId(), this.data.uid);
    // The list closes without waiting for the answer.
    LocationUtil.shared.removeLocationView(LocationIds.General.FabaoChangeView);
  }
}

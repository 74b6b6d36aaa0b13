/*
 * Shows a spare god piece as a list row with what breaking it up yields, and breaks it up on a
 * tap. The row holds only the uid, from which the piece and its yield are looked up at each
 * update.
 */
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipSimpleIconScript } from '../../../equip/EquipSimpleIconScript';

/** A spare god piece, by its uid, with what breaking it up gives. */
export class GeneralSZDecomposeItem extends ListItemBase<number> {
  equipIcon = node(EquipSimpleIconScript);
  imageYield = node(Image);
  labelYield = node(Label);
  button = node(Node);

  override onAwake(): void {
    this.onClick(this.button, this.#decompose);
  }

  async #decompose(): Promise<void> {
    // The service takes a list, here of one uid. With no reply or no awards `gain` is undefined
    // and no tip appears.
    const [gain] = (await ServiceCenter.equipService.equipDecompose([this.data]))?.awards ?? [];
    if (gain) Tips.shared.showTips(LANG('general.shenzhuang.decompose', gain.n));
  }

  override updateItem(): void {
    const piece = ServiceCenter.equipService.getUserEquipByUid(this.data);
    if (!piece) return;
    const tables = ServiceCenter.cfgService.recoveryContainer;
    // The material id leads to a recovery row, and its `reward` to a reward row, whose first entry
    // alone is shown. If a row is missing, the icon gets no path and the yield reads 0.
    const gain = tables.getRewardDefine(tables.getRecoveryDefine(piece.materialId)?.cfgData.reward)?.cfgData
      .reward?.[0];
    this.equipIcon.updateView(piece);
    this.imageYield.skin = gain && MaterialUtil.getMaterialCfg(gain)?.iconPath;
    this.labelYield.text = gain?.n ?? 0;
  }
}

import { type ItemRef, MaterialType } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { wearLevelText } from '../equip/EquipSimpleIconScript';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { itemsIn } from '../kit/claims';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** One choice of a gift: a reward, shown by its first item. */
export class PackageGiftRewardsItemScript extends ChoiceItemBase<number> {
  reward = node(MaterialIconSimpleScript);
  labelWear = node(Label);

  override updateItem(): void {
    const [item] = itemsIn(this.data);
    this.reward.node.visible = item !== undefined;
    this.labelWear.text = item ? wearTextOf(item) : '';
    if (item) this.reward.updataView(item);
  }
}

/** From when on the pieces in a pouch can be worn, all of which ask for the same. */
function wearTextOf({ t, id }: ItemRef): string {
  const content = t === MaterialType.Gift && ServiceCenter.giftService.getMaterialById(id)?.cfgData.reward;
  const [piece] = typeof content === 'number' ? itemsIn(content) : [];
  const define = piece && MaterialUtil.getMaterialCfg(piece);
  return define?.cfgData.wearLv ? LANG('package.wearFrom', wearLevelText(define)) : '';
}

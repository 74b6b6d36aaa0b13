import { FabaoEquipDefine } from '@/config/rows/fabao';
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { MaterialType } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, optional, Script } from '@/engine';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { nameColorOf } from '../material/itemLooks';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** Wing and mount equipment asks for a grade, all other for a level or for nothing. */
export function wearLevelText({ cfgData: { type, wearLv } }: ItemDefine): string {
  if (type === MaterialType.WingEquip || type === MaterialType.MountEquip)
    return LANG('general.wingequip.level', wearLv);
  return wearLv ? `${wearLv}${LANG('common.level')}` : LANG('common.unlevel');
}

/** The pale shape of what belongs on a seat's part. */
export const partSymbol = (part: number) => `atlas/general/tb_eq${part}.png`;

/** An owned piece of any kind of equipment, or the bare slot for one. Name and level go to labels of its view. */
export class EquipSimpleIconScript extends Script {
  item = node(MaterialIconSimpleScript);
  boxBare = node(Node);
  imageSymbol = node(Image);
  imagePart = node(Image);
  labelEquipName = optional(Label);
  labelWearLevel = optional(Label);

  /** Fine pieces glow. */
  isShowQualMc = true;
  isOnLacquer = false;

  updateView({ materialType: t, materialId: id, define }: UserMaterial): void {
    this.boxBare.visible = false;
    this.item.node.visible = true;
    this.item.setIsShowEffect(this.isShowQualMc);
    this.item.updataView({ t, id, n: 1 });
    this.imagePart.skin = define instanceof FabaoEquipDefine ? define.stypeIconPath : '';
    if (this.labelWearLevel) this.labelWearLevel.text = wearLevelText(define);
    if (!this.labelEquipName) return;
    this.labelEquipName.text = define.cfgData.name;
    this.labelEquipName.color = nameColorOf(define, this.isOnLacquer);
  }

  showBare(symbol: string): void {
    this.item.recover();
    this.item.node.visible = false;
    this.boxBare.visible = true;
    this.imageSymbol.skin = symbol;
    this.imagePart.skin = '';
  }
}

/*
 * Shows one god piece with its icon, name, wear level and power, all taken from its equipment row.
 * The power is looked up by id, so washed lines of a worn copy do not enter into it.
 */
import type { EquipDefine } from '@/config/rows/equip';
import { LANG } from '@/core/text/LANG';
import { Label, node, Script } from '@/engine';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { wearLevelText } from '../../../equip/EquipSimpleIconScript';
import { MaterialIconSimpleScript } from '../../../material/MaterialIconSimpleScript';
import { itemOf } from './GeneralSZIconInfo';

/** A god piece in the middle of the stage, with its name, level and power. */
export class GodPieceScript extends Script {
  item = node(MaterialIconSimpleScript);
  labelName = node(Label);
  labelLevel = node(Label);
  labelPower = node(Label);

  show(piece: EquipDefine | undefined): void {
    // Without a piece the whole node is hidden, and the old texts stay in it unseen until the next
    // piece is shown.
    this.node.visible = piece !== undefined;
    if (!piece) return;
    this.item.updataView(itemOf(piece));
    this.labelName.text = piece.cfgData.name;
    this.labelLevel.text = wearLevelText(piece);
    this.labelPower.text = `${LANG('general.shenzhuang.power')}：${GeneralUtil.getMaterailIdEquipPower(piece.cfgData.id)}`;
  }
}

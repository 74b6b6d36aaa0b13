import type { ItemDefine } from '@/config/rows/ItemDefine';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { EquipPropItemScirpt } from '@/game/module/equip/EquipPropItemScirpt';
import { TooltipScriptBase } from './TooltipScriptBase';

/** What the rows of equipment of every sort answer. */
interface PieceDefine extends ItemDefine {
  readonly baseValues: readonly (number | undefined)[];
  readonly baseValueNameKeys: readonly string[];
}

/** The tooltip of a piece of equipment for a hero, a pet, the wings or the mount. */
export class MaterialEquipSimpleInfoScript extends TooltipScriptBase {
  labelLevel = node(Label);
  labelScore = node(Label);
  boxProperty = node(EquipPropItemScirpt);

  protected describe({ cfgData: { wear = 0, wearLv }, baseValues, baseValueNameKeys }: PieceDefine): void {
    this.labelScore.text = Math.ceil(wear);
    this.labelLevel.text = wearLv ? `${wearLv}${LANG('common.level')}` : LANG('common.unlevel');
    this.boxProperty.setLabelColor(onPaper.text);
    baseValues.forEach((value = 0, index) => {
      if (value > 0) this.boxProperty.addPropDes(`${LANG(baseValueNameKeys[index])}:${value}`);
    });
  }
}

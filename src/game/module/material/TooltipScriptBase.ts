import type { ItemDefine } from '@/config/rows/ItemDefine';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Image, Label, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { nameColorOf, qualityOf } from './itemLooks';
import { MaterialIconSimpleScript } from './MaterialIconSimpleScript';

export interface TooltipArgs {
  material: ItemRef;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Material.MaterialSimpleInfoView]: TooltipArgs;
    [LocationIds.Material.MaterialEquipSimpleInfoView]: TooltipArgs;
    [LocationIds.Material.MaterialPetSimpleInfoView]: TooltipArgs;
  }
}

/** The head of the three item tooltips: icon and name on the colour of the quality. An unknown item has none. */
export abstract class TooltipScriptBase extends ViewScriptBase<TooltipArgs> {
  imageHead = node(Image);
  boxIcon = node(MaterialIconSimpleScript);
  labelName = node(Label);

  /** Fills what stands under the name. */
  protected abstract describe(define: ItemDefine): void;

  protected override prepare({ material }: TooltipArgs): boolean {
    const define = MaterialUtil.getMaterialCfg(material);
    if (!define) return false;
    this.imageHead.skin = `atlas/common/card-head-${qualityOf(define)}.png`;
    this.boxIcon.updataView({ ...material, f: 0 });
    this.labelName.text = define.cfgData.name;
    this.labelName.color = nameColorOf(define, true);
    this.describe(define);
    return true;
  }
}

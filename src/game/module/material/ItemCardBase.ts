import type { ItemDefine } from '@/config/rows/ItemDefine';
import type { ItemRef } from '@/core/const/items';
import { Image, Label, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { qualityOf } from './itemLooks';
import { MaterialIconSimpleScript } from './MaterialIconSimpleScript';

/** The head of an item's card: icon and name on the colour of the quality. An unknown item has no card. */
export abstract class ItemCardBase<Args extends object> extends ViewScriptBase<Args> {
  imageHead = node(Image);
  boxIcon = node(MaterialIconSimpleScript);
  labelName = node(Label);

  protected abstract get item(): ItemRef | undefined;

  /** Fills what stands under the name. */
  protected abstract describe(define: ItemDefine): void;

  override onEnable(): void {
    const { item } = this;
    const define = item && MaterialUtil.getMaterialCfg(item);
    if (!define) {
      this.close();
      return;
    }
    this.imageHead.skin = `atlas/common/card-head-${qualityOf(define)}.png`;
    this.boxIcon.updataView({ ...item, f: 0 });
    this.labelName.text = define.cfgData.name;
    this.describe(define);
  }
}

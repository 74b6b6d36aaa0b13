import { ColorConfig } from '@/core/const/ColorConfig';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, Script } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';

const ENOUGH = ColorConfig.getColor(40)!;
const SHORT = ColorConfig.getColor(30)!;
const WAN = 10_000;

/** How many of an item the player owns against how many are needed; of a currency only the price. */
export class MaterialCostScript extends Script {
  imgIcon = node(Image);
  labHas = node(Label);
  labNeed = node(Label);

  needColor = ColorConfig.getColor(21)!;
  /** Shows the purse beside a price in a currency too, both to the last coin. */
  withOwned = false;

  /** A picture that was once left out stays out. */
  updateMaterial(cost: ItemRef, showIcon = true): void {
    if (showIcon) this.imgIcon.skin = MaterialUtil.getMaterialCfg(cost)?.iconPath;
    else this.imgIcon.visible = false;

    const owned = MaterialUtil.getMeterialCount(cost);
    const isShort = owned < cost.n;
    const isCurrency = cost.t === MaterialType.Resource && cost.id !== ResourceId.Act36Loot;
    const isAlone = isCurrency && !this.withOwned;
    const text = isCurrency ? String : brief;
    this.labHas.visible = !isAlone;
    this.labHas.text = isAlone ? '' : text(owned);
    this.labHas.color = isShort ? SHORT : ENOUGH;
    this.labNeed.text = isAlone ? cost.n : `/${text(cost.n)}`;
    this.labNeed.color = isAlone && isShort ? SHORT : this.needColor;
  }
}

function brief(count: number): string {
  return count < 10 * WAN ? String(count) : `${Math.ceil(count / WAN)}${LANG('Number.wang')}`;
}

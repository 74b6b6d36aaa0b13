/*
 * Draws a good of the discount shop and opens the buying popup for it. Stock and unlocking are
 * worked out by small functions from the row's limits and the activity's record, so drawing and
 * tapping apply the same rules. The popup shares `unitsLeft` to cap its count and to notice a
 * purchase.
 */
import type { Act45Define } from '@/config/rows/activityTypes';
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ROW_SKINS } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

const shopOf = (good: Act45Define) =>
  ServiceCenter.activityService.getActivityDataByActId(good.cfgData.actid)?.act45;

/**
 * A good not bought yet counts as 0: limit 5 with 2 bought leaves 3. The result is not held at 0
 * here; `updateItem` does that for display.
 */
export const unitsLeft = (good: Act45Define) =>
  good.cfgData.limit - (shopOf(good)?.buyDict[good.cfgData.id] ?? 0);

/**
 * A good that needs 0 is unlocked even without a task record, as 0 >= 0.
 */
const isUnlocked = (good: Act45Define) => (shopOf(good)?.taskDict[good.cfgData.id]?.num ?? 0) >= good.needed;

/** A good of the discount shop; all of it is the button. */
export class ZksdItemScript extends ListItemBase<Act45Define> {
  imageRow = node(Image);
  goods = node(MaterialIconSimpleScript);
  imageDiscount = node(Image);
  imageCost = node(Image);
  labelPrice = node(Label);
  imageFormer = node(Image);
  labelFormer = node(Label);
  labelState = node(Label);
  imageSoldOut = node(Node);

  override onAwake(): void {
    this.onClick(this.node, this.#offer);
  }

  override updateItem(): void {
    const { goods, cost: price, prize: former, discount, limit, des = '' } = this.data.cfgData;
    const [left, isOpen] = [Math.max(0, unitsLeft(this.data)), isUnlocked(this.data)];
    this.imageRow.skin = ROW_SKINS[left > 0 && isOpen ? 'open' : 'done'];
    this.goods.updataView(goods);
    this.imageDiscount.skin = `atlas/mall/pic_zk${discount}.png`;
    this.imageCost.skin = MaterialUtil.getMaterialCfg(price)?.iconPath;
    this.labelPrice.text = price.n;
    this.imageFormer.skin = MaterialUtil.getMaterialCfg(former)?.iconPath;
    this.labelFormer.text = former.n;
    // A locked good shows its description in place of the units left.
    this.labelState.text = isOpen ? LANG('activity.act35taskdec1', left, limit) : des;
    this.labelState.color = isOpen && left > 0 ? onPaper.good : onPaper.bad;
    this.imageSoldOut.visible = left === 0;
  }

  #offer(): void {
    const { id, actid } = this.data.cfgData;
    // Checked at the tap, because the popup starts at a count of 1 and so needs at least one unit
    // left.
    if (unitsLeft(this.data) > 0 && isUnlocked(this.data))
      LocationUtil.shared.showLocationView(LocationIds.Activity.Act45ShopBuyView, {
        actId: actid,
        act45Id: id,
      });
  }
}

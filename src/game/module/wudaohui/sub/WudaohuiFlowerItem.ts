/*
 * Draws one row of the flower rewards from the service's count and claimed ids. It does not listen
 * for changes itself, so the row is current as of its last updateItem.
 */
import type { WudaohuiFlowerDefine } from '@/config/rows/wudaohui';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState, ROW_SKINS } from '../../kit/claims';
import { WudaohuiFlowerPrizeScript } from './WudaohuiFlowerPrizeScript';

/** A reward for so many flowers given in the edition. */
export class WudaohuiFlowerItem extends ListItemBase<WudaohuiFlowerDefine> {
  imageRow = node(Image);
  labelNeed = node(Label);
  labelProgress = node(Label);
  prize = node(WudaohuiFlowerPrizeScript);
  imageDone = node(Node);

  override updateItem(): void {
    const { wudaohuiService } = ServiceCenter;
    const { flower, flowerGotIds } = wudaohuiService.info;
    const { id, reward } = this.data.cfgData;
    // The id is also the number of flowers needed: with 30 given, the row of 50 is not reached and
    // reads "30/50".
    const state = claimState(flower >= id, flowerGotIds.includes(id));
    this.imageRow.skin = ROW_SKINS[state];
    this.labelNeed.text = LANG('wudaohui.flowersGiven', id);
    this.labelProgress.text = `${flower}/${id}`;
    // A claim callback is passed in the ready state alone, so rows not reached or already claimed
    // have none.
    this.prize.show(reward, state === 'ready' ? () => wudaohuiService.wudaohuiFlowerReward(id) : undefined);
    this.imageDone.visible = state === 'done';
  }
}

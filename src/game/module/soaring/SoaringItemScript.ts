/*
 * Draws one level with its free rewards and its card rewards. Each row asks passOf for the
 * player's level and claimed ids and turns them into a state for either side, which the prize
 * cells show.
 */
import type { Act8RewardDefine } from '@/config/rows/activityTypes';
import { Image, Label, node, nodes } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { claimState, itemsIn, ROW_SKINS } from '../kit/claims';
import { passOf } from './pass';
import { SoaringPrizeScript } from './SoaringPrizeScript';

/** One level of the pass. */
export class SoaringItemScript extends ListItemBase<Act8RewardDefine> {
  imageRow = node(Image);
  labelLevel = node(Label);
  freeCells = nodes(SoaringPrizeScript, 2);
  cardCells = nodes(SoaringPrizeScript, 2);

  override updateItem(): void {
    const { id, actid, level, reward = [], upgrade = [] } = this.data.cfgData;
    const pass = passOf(actid);
    // Both sides share the level test but have their own list of claims, so a level can be done on
    // the free side and still ready on the card side.
    const [free, card] = [pass.gotIds, pass.upgradeIds].map(claimed =>
      claimState(pass.level >= level, claimed.includes(id)),
    );
    this.imageRow.skin = ROW_SKINS[free];
    this.labelLevel.text = level;
    // A cell beyond the last item gets undefined and hides itself.
    for (const [index, cell] of this.freeCells.entries()) cell.show(itemsIn(reward)[index], free, true);
    for (const [index, cell] of this.cardCells.entries()) cell.show(itemsIn(upgrade)[index], card, false);
  }
}

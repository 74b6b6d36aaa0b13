/*
 * Draws one arena rank reward as granted or still open. There is nothing to tap: the row asks the
 * service whether the achievement is held and sets skin and done mark from that one answer.
 */
import type { ArenaAchievementDefine } from '@/config/rows/arena';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ROW_SKINS } from '../kit/claims';
import { medalOf } from '../kit/RankRowBase';
import { MaterialListScript } from '../material/MaterialListScript';

/** A rank to reach and its reward, which the server grants by itself. */
export class ArenAattainmentRewardItemScript extends ListItemBase<ArenaAchievementDefine> {
  imageRow = node(Image);
  imageRank = node(Image);
  labelRank = node(Label);
  rewards = node(MaterialListScript);
  imageDone = node(Node);

  override updateItem(): void {
    const { id, rank } = this.data.cfgData;
    const isGranted = ServiceCenter.arenaService.hasAchieved(id);
    this.imageRow.skin = isGranted ? ROW_SKINS.done : ROW_SKINS.open;
    // The rank is shown either as a medal or as text. Where `medalOf` has a picture the label is
    // emptied, so that a reused row keeps no old text.
    this.imageRank.skin = medalOf(rank);
    this.labelRank.text = medalOf(rank) ? '' : LANG('arena.rankToReach', rank);
    this.rewards.updataMaterials(this.data.rewards);
    this.imageDone.visible = isGranted;
  }
}

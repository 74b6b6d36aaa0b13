/*
 * Fills the result window of the havoc in heaven from a single record held by `dntgService`.
 * `prepare` tests that the record exists and `onEnable` then unpacks it once, so the player's own
 * place, the awards and the list of ranks come from the same result. The title picture is the
 * exception: it is looked up in the configuration through `titlePicture`.
 */
import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgTiangong } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import { numeralOf, titlePicture } from './floors';

/** How the havoc in heaven went: for the player, and for the best. */
export class DNTGResultScript extends ViewScriptBase {
  labelDes = node(Label);
  imageTitleIcon = node(Image);
  labelTitleName = node(Label);
  labelRank = node(Label);
  labelScore = node(Label);
  materialList = node(MaterialListScript);
  panelList = node(CustomListScript<msgTiangong.Standing>);

  protected override prepare(): boolean {
    // `onEnable` asserts the result with `!`, so without this test a missing one would throw
    // there.
    return ServiceCenter.dntgService.getResultInfo() !== undefined;
  }

  override onEnable(): void {
    const { tiangongId, mine, ranks, awards, titlerNick } = ServiceCenter.dntgService.getResultInfo()!;
    this.labelDes.text = LANG('tiangong.resultdes', numeralOf(tiangongId));
    this.imageTitleIcon.skin = titlePicture();
    this.labelTitleName.text = titlerNick;
    this.labelRank.text = mine.rank;
    this.labelScore.text = mine.score;
    this.materialList.updataMaterials(awards);
    this.panelList.setParam(ranks);
  }
}

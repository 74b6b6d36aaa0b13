/*
 * Draws a row for a weapon look or a set of clothes. The subclass supplies `face`, whose `kind`
 * picks the part of the player's attire to look in and whose `isRed` decides the dot. The rest
 * comes from the row's config and the bag.
 */
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import type { LookDefine } from '@/services/attire/looks';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import type { LookFace } from './lookFaces';

/** A weapon look or clothes in the list. */
export abstract class LookItemBase extends ChoiceItemBase<LookDefine> {
  item = node(MaterialIconSimpleScript);
  labelName = node(Label);
  labelState = node(Label);
  imageWorn = node(Node);
  imageRed = node(Node);

  protected abstract readonly face: LookFace;

  override updateItem(): void {
    const { id, name, cost } = this.data.cfgData;
    // The first item of the cost is the fragment; it gives the name its quality colour and the
    // state its count, so a row in this list must have a cost.
    const [fragment] = cost!;
    const attire = ServiceCenter.attireService.getAttireInfo();
    const isOwned = attire.levelOf(this.face.kind, id) !== undefined;
    this.item.updataView(fragment);
    // A fragment serves both sexes and shows the man's clothes.
    this.item.icon.skin = this.data.iconPath;
    this.labelName.text = name;
    this.labelName.color = onPaper.quality[MaterialUtil.getMaterialCfg(fragment)!.cfgData.qual];
    // With 3 of 10 fragments the label reads "3/10"; once the look is owned the count gives way to
    // a word.
    this.labelState.text = isOwned
      ? LANG('attire.owned')
      : `${MaterialUtil.getMeterialCount(fragment)}/${fragment.n}`;
    this.labelState.color = isOwned ? onPaper.good : onPaper.quiet;
    this.imageWorn.visible = attire.shown(this.face.kind) === id;
    this.imageRed.visible = this.face.isRed(id);
  }
}

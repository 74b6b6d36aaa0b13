/*
 * Draws one hero family as a list item and redraws it when the call info is refreshed, so the card
 * keeps up without the list being filled again.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { onLacquer } from '@/core/const/palette';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';

/** A family in the book, grey until one of it has been owned. */
export class CallHandbookItemScript extends ListItemBase<HeroDefine> {
  face = node(HeroFaceScript);
  imageMask = node(Node);
  imageRed = node(Node);
  labelHeroName = node(Label);

  override onEnable(): void {
    this.listen(ServiceCenter.callService, CallServiceEvents.RefreshCallInfoEvent, this.updateItem);
  }

  override updateItem(): void {
    const info = ServiceCenter.callService.getCallInfo();
    const { name, qual } = this.data.cfgData;
    const isCollected = info.isCollected(this.data);
    this.face.show(this.data);
    // Grey icon and mask are one state: a family not yet collected gets both, a collected one
    // neither.
    this.face.imageIcon.grey = this.imageMask.visible = !isCollected;
    // Asked separately from being collected, since the dot depends on whether there is something
    // to claim.
    this.imageRed.visible = info.canClaim(this.data);
    this.labelHeroName.text = name;
    this.labelHeroName.color = isCollected ? onLacquer.quality[qual] : onLacquer.quiet;
  }
}

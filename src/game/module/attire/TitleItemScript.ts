/*
 * Fills one row of the title list from the title info: the picture, the mark of the worn title and
 * the dot of one that can be activated.
 */
import type { TitleDefine } from '@/config/rows/attire';
import { Image, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';

/** A title in the list, grey until it is owned. */
export class TitleItemScript extends ChoiceItemBase<TitleDefine> {
  imageTitle = node(Image);
  imageWorn = node(Node);
  imageRed = node(Node);

  override updateItem(): void {
    const { attireService } = ServiceCenter;
    const { id } = this.data.cfgData;
    this.imageTitle.skin = this.data.res;
    this.imageTitle.grey = !attireService.getTitleInfo().owns(id);
    // With no title worn `titleShow` is undefined, and no row is marked.
    this.imageWorn.visible = attireService.getTitleInfo().titleShow === id;
    this.imageRed.visible = attireService.checkTitleActiateRedInfo(id);
  }
}

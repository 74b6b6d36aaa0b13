import { Image, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The round head of one enemy of a soaring stage; its entry is the hero id. */
export class SoaringBossHeadScript extends ListItemBase<number> {
  imgHead = node(Image);

  override updateItem(): void {
    this.imgHead.skin =
      ServiceCenter.cfgService.materialContainer.getHeroDefine(this.data)?.iconCurclePath ?? '';
  }
}

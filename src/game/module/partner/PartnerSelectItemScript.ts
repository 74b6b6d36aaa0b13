import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';

/** A partner, by its uid, that may fill a cost slot unless it is away. */
export class PartnerSelectItemScript extends ListItemBase<number> {
  boxAway = node(Node);
  imageSelect = node(Node);
  imageTick = node(Node);

  override updateItem(): void {
    const { heroService } = ServiceCenter;
    const hero = heroService.getUserHeroByUid(this.data);
    this.node.getComponent(HeroFaceScript)!.show(hero?.define, hero?.level);
    this.boxAway.visible = heroService.isAway(this.data);
    this.selectEnabled = !this.boxAway.visible;
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageSelect.visible = this.imageTick.visible = selected;
  }
}

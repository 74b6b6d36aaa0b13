import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';

/** A partner, by its uid, that may fill a cost slot unless it is away. */
export class PartnerSelectItemScript extends ChoiceItemBase<number> {
  boxAway = node(Node);

  override updateItem(): void {
    const { heroService } = ServiceCenter;
    const hero = heroService.getUserHeroByUid(this.data);
    this.node.getComponent(HeroFaceScript)!.show(hero?.define, hero?.level);
    this.boxAway.visible = heroService.isAway(this.data);
    this.selectEnabled = !this.boxAway.visible;
  }
}

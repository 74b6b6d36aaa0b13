/*
 * Draws one row of the recipe list from the form that would be merged, showing the face of its
 * next form and a bar for the cost progress.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';

/** A merge recipe: what the form becomes, and how much of its price is at hand. */
export class PartnerHetiItemScript extends ChoiceItemBase<HeroDefine> {
  face = node(HeroFaceScript);
  bar = node(CustomProgressBar);

  override updateItem(): void {
    const { heroService } = ServiceCenter;
    // The row's data must be a form that has a next one, as this is not checked. The face is grey
    // while the player owns none of that result.
    const result = this.data.nextForm!;
    const { min, max } = heroService.getMixCostProgress(this.data.cfgData.id);
    this.face.show(result);
    this.face.imageIcon.grey = heroService.getUserCountById(result.cfgData.id) === 0;
    this.bar.show(min, max);
  }
}

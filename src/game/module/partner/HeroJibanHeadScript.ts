/*
 * Fills one head from a hero form and makes a tap on it open the partner window. Without a form
 * the node is hidden and nothing else is touched, so a row with spare heads can pass undefined.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { Label, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { UserHero } from '@/services/hero/UserHero';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';

/** A hero of a bond, grey until its family is in the book. A tap shows its details. */
export class HeroJibanHeadScript extends Script {
  labelHeroName = node(Label);

  show(form: HeroDefine | undefined): void {
    this.node.visible = form !== undefined;
    if (!form) return;
    const { id, name, qual, same = 0 } = form.cfgData;
    const face = this.node.getComponent(HeroFaceScript)!;
    face.show(form);
    // A form without a `same` value is looked up as 0, so it stays grey unless the handbook list
    // holds 0.
    face.imageIcon.grey = !ServiceCenter.callService.getCallInfo().handbooks.includes(same);
    this.labelHeroName.text = name;
    this.labelHeroName.color = onPaper.quality[qual];
    this.onClick(this.node, showDetails, id);
  }
}

/**
 * The hero is a sample made from the id, so isChat is set to keep the window's action box hidden.
 */
function showDetails(id: number): void {
  const args = { isChat: true, userHero: UserHero.sample(id) };
  LocationUtil.shared.showLocationView(LocationIds.Partner.PartnerInfoView, args);
}

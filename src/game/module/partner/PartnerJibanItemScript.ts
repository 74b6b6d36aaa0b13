/*
 * Draws one bond row from its config and its status, and asks the hero service to activate the
 * bond on a tap. All the status marks are set on each update, so a row that is given another bond
 * keeps nothing from the last one.
 */
import type { JiBanDefine } from '@/config/rows/hero';
import { Button, Image, Label, Node, node, nodes } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { JibanStatus } from '@/services/hero/HeroService';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ROW_SKINS } from '../kit/claims';
import { HeroJibanHeadScript } from './HeroJibanHeadScript';

/** A bond: its heroes, what it gives, and whether it is active. */
export class PartnerJibanItemScript extends ListItemBase<JiBanDefine> {
  imageRow = node(Image);
  labelBond = node(Label);
  labelPower = node(Label);
  heads = nodes(HeroJibanHeadScript, 3);
  labelValues = nodes(Label, 3);
  btnActivate = node(Button);
  imageRed = node(Node);
  imageActive = node(Node);

  override onAwake(): void {
    // The id is read at the tap, not when the handler is set, so it belongs to the bond the row
    // holds by then.
    this.onClick(this.btnActivate, () => ServiceCenter.heroService.heroJibanActivite(this.data.cfgData.id));
  }

  override updateItem(): void {
    const { heroService } = ServiceCenter;
    const { id, name, hero } = this.data.cfgData;
    const status = heroService.getJibanStatus(id);
    const isReady = status === JibanStatus.Ready;
    this.imageRow.skin = isReady ? ROW_SKINS.ready : ROW_SKINS.open;
    this.labelBond.text = name;
    this.labelPower.text = `+${this.data.power}`;
    // A bond with 2 heroes yields an undefined id for the third head, and a head that gets no form
    // hides itself.
    for (const [index, head] of this.heads.entries()) head.show(heroService.getMaterialById(hero[index]?.id));
    // Labels beyond the end of arrayProp show +0.
    for (const [index, label] of this.labelValues.entries())
      label.text = `+${this.data.arrayProp[index] ?? 0}`;
    this.imageActive.visible = status === JibanStatus.Active;
    // An active bond swaps the button for the active mark. Otherwise the button stays visible, but
    // it is grey and disabled until the status is Ready, when the red mark joins it.
    this.btnActivate.visible = status !== JibanStatus.Active;
    this.btnActivate.disabled = this.btnActivate.grey = !isReady;
    this.imageRed.visible = isReady;
  }
}

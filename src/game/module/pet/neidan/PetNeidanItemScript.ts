/*
 * A row that offers one core for a hole, with its gains and two taps: one chooses the core, the
 * other shows its item. The choice closes the selection window and then goes out as an event on
 * the pet service.
 */
import type { PetNeidanDefine } from '@/config/rows/pet';
import { propertyText } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { coreProperties } from '@/services/pet/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A core, by its id, that fits the hole. */
export class PetNeidanItemScript extends ListItemBase<number> {
  imageIcon = node(Image);
  labelName = node(Label);
  labelGains = node(Label);
  btnChoose = node(Node);

  override onEnable(): void {
    this.onClick(this.btnChoose, this.#choose);
    this.onClick(this.imageIcon, this.#showItem);
  }

  override updateItem(): void {
    const core = this.#core;
    // The gains are those of level 1.
    const gains = Object.entries(coreProperties(core, 1)).map(
      ([key, value]) => `${LANG(key)}+${propertyText(key, value)}`,
    );
    this.imageIcon.skin = core.iconPath;
    this.labelName.text = core.cfgData.name;
    // Two gains go on the first line and the rest on the second, so three gains are split two and
    // one.
    this.labelGains.text = [gains.slice(0, 2), gains.slice(2)].map(line => line.join('　')).join('\n');
  }

  get #core(): PetNeidanDefine {
    return ServiceCenter.cfgService.materialContainer.getPetNeidanDefine(this.data)!;
  }

  #choose(): void {
    // Copied first, so the event does not depend on the row's data once the window has been
    // removed.
    const id = this.data;
    LocationUtil.shared.removeLocationView(LocationIds.Pet.PetNeidanSelectView);
    ServiceCenter.petService.dispatchEvent(PetsServiceEvents.PetNeidanSelectItem, id);
  }

  #showItem(): void {
    // The first entry of the core's cost is the item whose details are shown.
    const [info] = this.#core.cfgData.cost;
    LocationUtil.shared.showLocationView(LocationIds.Package.PackageItemShowView, { info });
  }
}

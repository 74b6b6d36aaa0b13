import type { ClientDataKey } from '@/core/const/ClientDataKey';
import type { ItemRef } from '@/core/const/items';
import { onLacquer } from '@/core/const/palette';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { Label, Node, node, Script, taps } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { diamonds, followPrice, ingots, takenUnasked } from '@/game/view/shortage';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The tick by which ingots pay for missing goods, and beside it what the next press can take at most. */
export class AutoBuyScript extends Script {
  checkAutoBuy = node(CustomRadio);
  labelMost = node(Label);
  boxIngots = node(Node);
  labelIngots = node(Label);
  boxDiamonds = node(Node);
  labelDiamonds = node(Label);

  /** Whose press it pays for; on the pet islands nobody presses. */
  button: Node | undefined;

  #price = 0;
  #hasAgreed = false;

  override onAwake(): void {
    this.#onTick(this.#draw);
    this.#draw();
  }

  get selected(): boolean {
    return this.checkAutoBuy.selected;
  }

  /** Whether the player sees that the next press can take diamonds. */
  get tellsDiamonds(): boolean {
    return this.boxDiamonds.visible;
  }

  /** Has the tick outlive the window. */
  keepAs(key: ClientDataKey): void {
    const { playerService } = ServiceCenter;
    this.checkAutoBuy.selected = playerService.getClientData(key) === 'true';
    this.#onTick(() => playerService.updateClientData(key, String(this.selected)));
  }

  /** The ingots for all that the next press lacks, and whether the player has agreed to diamonds in their place. */
  show(price: number, hasAgreed = false): void {
    this.#price = price;
    this.#hasAgreed = hasAgreed;
    this.#draw();
  }

  #onTick(listener: () => void): void {
    this.checkAutoBuy.node.on(CustomListEvents.CustomSelectChange, listener, this);
  }

  #draw(): void {
    const price = this.selected ? this.#price : 0;
    const taken = takenUnasked(price, this.#hasAgreed);
    // There is no room beside two prices.
    this.labelMost.visible = taken.ingots > 0 !== taken.diamonds > 0;
    tell(this.boxIngots, this.labelIngots, ingots(taken.ingots));
    tell(this.boxDiamonds, this.labelDiamonds, diamonds(taken.diamonds));
    // A run ends by itself, and by then the finger may be on its way to stop it.
    if (this.button && followPrice(this.button, ingots(price))) taps.came(this.button);
  }
}

/** In red where the player can't pay all of it. */
function tell(box: Node, label: Label, price: ItemRef): void {
  box.visible = price.n > 0;
  label.text = price.n;
  label.color = MaterialUtil.hasMaterialCount([price]) ? onLacquer.accent : onLacquer.bad;
}

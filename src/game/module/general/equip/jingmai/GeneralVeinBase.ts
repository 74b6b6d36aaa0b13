import { gradeTitle } from '@/config/rows/paths';
import type { Properties } from '@/config/rows/properties';
import type { ItemRef } from '@/core/const/items';
import { upright } from '@/core/text/upright';
import { Button, Digits, Image, Label, Node, node, Script } from '@/engine';
import { listenToBag } from '@/services/bag/listenToBag';
import { PropertyRowsScript } from '../../../kit/PropertyRowsScript';
import { MaterialCostScript } from '../../../material/MaterialCostScript';

/** What both tabs show of their line. */
export interface StepSheet {
  name: string;
  grade: number;
  power: number;
  heading: string;
  now: Properties;
  /** None at the top, like the price. */
  next: Properties | undefined;
  price: ItemRef | undefined;
  caption: string;
}

/** A tab of the meridian window: a line that grows by one paid step at a time. */
export abstract class GeneralVeinBase extends Script {
  labelLine = node(Label);
  imageGrade = node(Image);
  fontPower = node(Digits);
  labelHeading = node(Label);
  values = node(PropertyRowsScript);
  boxStep = node(Node);
  cost = node(MaterialCostScript);
  btnStep = node(Button);
  boxTop = node(Node);

  #price: ItemRef | undefined;

  /** The press that leads on to a step. */
  get way(): Node {
    return this.btnStep;
  }

  /** Shows a seat that holds a hero. */
  abstract refreshVein(seat: number): void;
  protected abstract takeStep(): Promise<void>;

  override onEnable(): void {
    this.onClick(this.btnStep, this.takeStep);
    listenToBag(this, this.#drawCost);
  }

  protected showSheet({ name, grade, power, heading, now, next, price, caption }: StepSheet): void {
    this.labelLine.text = upright(name);
    this.imageGrade.skin = gradeTitle(grade);
    this.fontPower.value = power;
    this.labelHeading.text = heading;
    this.values.show(now, next);
    this.boxStep.visible = price !== undefined;
    this.boxTop.visible = !price;
    this.btnStep.caption = caption;
    this.#price = price;
    this.#drawCost();
  }

  #drawCost(): void {
    if (this.#price) this.cost.updateMaterial(this.#price);
  }
}

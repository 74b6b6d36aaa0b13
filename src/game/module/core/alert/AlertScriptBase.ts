import type { ItemRef } from '@/core/const/items';
import { Button, Image, Label, Node, node, RichText } from '@/engine';
import { AlertAnswer, type AlertHandler } from '@/game/view/AlertUtil';
import { HtmlUtil } from '@/game/view/HtmlUtil';
import { ignoresTap } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

const MESSAGE_HEIGHT = 110;
/** The default of rich text is too small for a question that must be read. */
const MESSAGE_SIZE = 24;

/** What the alerts share: a message, a price under it, and two buttons that answer the caller. */
export abstract class AlertScriptBase<
  Args extends { des: string; handler?: AlertHandler },
> extends ViewScriptBase<Args> {
  htmlDes = node(RichText);
  boxCost = node(Node);
  imageCost = node(Image);
  labelCost = node(Label);
  btnOk = node(Button);
  btnCancel = node(Button);

  override onAwake(): void {
    this.onFirstClick(this.btnOk, () => {
      if (!ignoresTap(this.price)) this.confirm();
    });
    this.onClick(this.btnCancel, this.#answer, AlertAnswer.Cancel);
  }

  /** What a yes pays. */
  protected abstract get price(): ItemRef | undefined;

  /** Writes the message and the price, and makes the frame as much higher as they need. */
  protected showMessage(width: number, price?: { count: number; skin?: string }): void {
    const box = HtmlUtil.initHtml(this.htmlDes);
    box.width = width;
    box.fontSize = MESSAGE_SIZE;
    box.leading = 5;
    box.text = this.args.des;
    if (!breakAtClause(box)) evenLines(box);
    const priceHeight = price ? this.boxCost.height : 0;
    box.height = Math.max(box.textHeight, MESSAGE_HEIGHT - priceHeight);
    this.node.height += box.height + priceHeight - MESSAGE_HEIGHT;

    this.boxCost.visible = price !== undefined;
    if (price?.skin) this.imageCost.skin = price.skin;
    this.labelCost.text = price?.count ?? '';
  }

  protected confirm(): void {
    console.log('onOKClicked!!!');
    this.#answer(AlertAnswer.Ok);
  }

  #answer(answer: AlertAnswer): void {
    this.close();
    this.args.handler?.(answer);
  }
}

/** Breaks a message where a clause ends, near its middle, if that takes no further line. */
function breakAtClause(box: RichText): boolean {
  const { text, textHeight } = box;
  const offCentre = (at: number) => Math.abs(at - text.length / 2);
  const ends = [...text.matchAll(/[，。？！](?=[^”）)])/g)].map(mark => mark.index + 1);
  for (const at of ends.sort((a, b) => offCentre(a) - offCentre(b))) {
    box.text = `${text.slice(0, at)}<br/>${text.slice(at)}`;
    if (box.textHeight === textHeight) return true;
  }
  box.text = text;
  return false;
}

/** Narrows a message as far as it takes no more lines, so that no last line holds a lone character. */
function evenLines(box: RichText): void {
  const { textHeight, width } = box;
  while (box.textHeight === textHeight && box.width > width / 2) box.width -= MESSAGE_SIZE;
  if (box.textHeight > textHeight) box.width += MESSAGE_SIZE;
}

/*
 * Wires a text field to two buttons: cancel closes the dialog, while OK hands the current text to
 * the subclass's `submit` and leaves the dialog open unless that closes it.
 */
import { Node, node, TextInput } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

/** A dialog that asks for one line of text. */
export abstract class InputDialog<Args extends object = object> extends ViewScriptBase<Args> {
  input = node(TextInput);
  btnCancel = node(Node);
  btnOk = node(Node);

  override onAwake(): void {
    this.onClick(this.btnCancel, this.close);
    this.onClick(this.btnOk, () => this.submit(this.input.text));
    this.listen(this.input, 'pointerover', () => {
      this.input.prompt = '';
    });
  }

  protected abstract submit(text: string): void;
}

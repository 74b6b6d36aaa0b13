import { AlertStyle } from '@/core/const/views';
import { Button, Label, node, Script } from '@/engine';

export interface LoginAlert {
  /** A text, or a key of the language pack. */
  des: string;
  style?: AlertStyle;
  /** Hears 1 for OK and 0 for Cancel. */
  handler?: (choice: 0 | 1) => void;
}

/** The alert of the start scene. Whoever shows it also closes it. */
export class LoginAlertViewScript extends Script {
  labelDes = node(Label);
  btnOk = node(Button);
  btnCancel = node(Button);

  #alert: LoginAlert = { des: '' };

  setParam(alert: LoginAlert): void {
    this.#alert = alert;
  }

  override onEnable(): void {
    this.labelDes.text = this.#alert.des;
    if (this.#alert.style === AlertStyle.SingleButton) {
      this.btnOk.centerX = 0;
      this.btnCancel.visible = false;
    }
    this.onClick(this.btnOk, this.#onOk);
    this.onClick(this.btnCancel, this.#onCancel);
  }

  #onOk(): void {
    console.log('onOKClicked!!!');
    this.#alert.handler?.(1);
  }

  #onCancel(): void {
    this.#alert.handler?.(0);
  }
}

/*
 * Takes the name, flag text and flag colour of a new sect, previews them on the gate and sends
 * them once they pass the checks. Each edit redraws the preview from the inputs, which are the
 * only place the values are kept. Creation goes through the platform's text check, the tests for
 * empty fields and the payment; the window closes later, when an event finds the player in a sect.
 */
import { SECT_FLAGS } from '@/core/const/sect/sect';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, TextInput } from '@/engine';
import { CustomRadioGroup } from '@/framework/ui/CustomRadioGroup';
import { GameManager } from '@/game/GameManager';
import { checkAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectUtil } from '@/services/sect/SectUtil';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { SectFlagScript } from './sub/SectFlagScript';

/**
 * Stands on the gate while the name is empty; it is never sent as a name.
 */
const NAMELESS_GATE = '山门';

/** Founds a sect: its name, and the colour and character of its flag. Its gate shows them as they are typed. */
export class SectCreateScript extends ViewScriptBase {
  labelGate = node(Label);
  flag = node(SectFlagScript);
  colours = node(CustomRadioGroup);
  inputName = node(TextInput);
  inputFlagName = node(TextInput);
  cost = node(MaterialCostScript);
  btnCreate = node(Node);

  get #colour(): number {
    // With no colour selected, the first one is used.
    return SECT_FLAGS[this.colours.getSelectedIndex() ?? 0];
  }

  override onEnable(): void {
    const { sectService } = ServiceCenter;
    // Selected before the handler is attached; the #draw at the end paints this choice.
    this.colours.changeSelected(0);
    this.colours.onChange(() => this.#draw());
    this.listen(this.inputName, 'change', this.#draw);
    this.listen(this.inputFlagName, 'change', this.#draw);
    this.onClick(this.btnCreate, this.#create);
    // An application may be answered first, and not always with a sect.
    this.listen(sectService, SectServiceEvents.SectApplyChangeEvent, () => {
      if (sectService.getUserSectInfo().sect) this.close();
    });
    this.cost.updateMaterial(SectUtil.getCreateCost());
    this.#draw();
  }

  #draw(): void {
    this.labelGate.text = this.inputName.text || NAMELESS_GATE;
    this.flag.show({ flag: this.#colour, flagName: this.inputFlagName.text });
  }

  async #create(): Promise<void> {
    // Read before the wait, so that the name checked is the name sent, even if typing goes on
    // meanwhile.
    const [name, flagName, flag] = [this.inputName.text, this.inputFlagName.text, this.#colour];
    // Without an SDK the result is undefined, and the creation goes on; only a plain false turns
    // the name down.
    const accepted = await GameManager.getInstance().currentSDK?.checkString(name);
    // The window may have been closed during the check, and then nothing may be paid or shown.
    if (this.destroyed) return;
    if (accepted === false) Tips.shared.showTips('名字中含有敏感字符！');
    else if (name === '') Tips.shared.showTips(LANG('sect.creattips1'));
    else if (flagName === '') Tips.shared.showTips(LANG('sect.creattips2'));
    else
      await checkAndPay(SectUtil.getCreateCost(), () =>
        ServiceCenter.sectService.sectCreate(name, flag, flagName),
      );
  }
}

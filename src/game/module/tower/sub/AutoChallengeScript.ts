/*
 * Counts three seconds down while the box is ticked and then starts the fight. A change of the box
 * and a new show both go through one restart, which reports the choice, resets the seconds and
 * starts or stops the timer.
 */
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { LANG } from '@/core/text/LANG';
import { Label, node, Script, timers } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';

const SECONDS = 3;

/** The tick box that starts a floor's fight by itself. Its tabs keep it hidden: a climb goes on without it. */
export class AutoChallengeScript extends Script {
  checkAuto = node(CustomRadio);
  labelAuto = node(Label);

  #tower: { keep(isOn: boolean): void; fight(): void } | undefined;
  #secondsLeft = SECONDS;

  override onEnable(): void {
    this.listen(this.checkAuto.node, CustomListEvents.CustomSelectChange, this.#restart);
  }

  show(isOn: boolean, keep: (isOn: boolean) => void, fight: () => void): void {
    // Stored before the restart, which calls keep at once.
    this.#tower = { keep, fight };
    this.checkAuto.selected = isOn;
    this.#restart();
  }

  #restart(): void {
    const isOn = this.checkAuto.selected;
    this.#tower?.keep(isOn);
    this.#secondsLeft = SECONDS;
    this.labelAuto.text = isOn ? LANG('copy.startower.autobattle', SECONDS) : LANG('copy.startower.battle');
    if (isOn) timers.every(this, 1000, this.#tick);
    else timers.clearAll(this);
  }

  #tick(): void {
    this.labelAuto.text = LANG('copy.startower.autobattle', --this.#secondsLeft);
    // From 3 the label goes to 2, 1 and 0, so the fight starts at the third tick.
    if (this.#secondsLeft > 0) return;
    // Stopped first, so that one countdown asks for one fight.
    timers.clearAll(this);
    this.#tower?.fight();
  }
}

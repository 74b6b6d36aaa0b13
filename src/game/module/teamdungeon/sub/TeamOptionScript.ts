import { CustomListEvents } from '@/core/events/CustomListEvents';
import { Label, node, Script, timers } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';

interface Rule {
  /** So many pass before it acts; from then on it acts at every one. */
  seconds: number;
  words(secondsLeft: number): string;
  act(): void;
}

/** A tick box that does something by itself while it is on. */
export class TeamOptionScript extends Script {
  check = node(CustomRadio);
  labelWords = node(Label);

  #rule: Rule | undefined;
  #secondsLeft = 0;
  #wasOffered = false;

  override onEnable(): void {
    this.listen(this.check.node, CustomListEvents.CustomSelectChange, this.#restart);
  }

  countDown(seconds: number, words: Rule['words'], act: () => void): void {
    this.#rule = { seconds, words, act };
    this.#restart();
  }

  /** Comes on by itself, but only once between two resets: the player may have turned it off. */
  offer(): void {
    if (!this.#wasOffered) this.check.selected = true;
    this.#wasOffered = true;
  }

  toggle(): void {
    this.check.selected = !this.check.selected;
  }

  reset(): void {
    this.check.selected = this.#wasOffered = false;
  }

  /** Acts no more, and stays ticked. */
  halt(): void {
    timers.clear(this, this.#tick);
  }

  #restart(): void {
    if (!this.#rule) return;
    this.halt();
    this.#secondsLeft = this.#rule.seconds;
    this.#showWords();
    if (this.check.selected) timers.every(this, 1000, this.#tick);
  }

  #tick(): void {
    this.#showWords();
    if (this.#secondsLeft > 0) this.#secondsLeft--;
    else this.#rule!.act();
  }

  #showWords(): void {
    this.labelWords.text = this.#rule!.words(this.#secondsLeft);
  }
}

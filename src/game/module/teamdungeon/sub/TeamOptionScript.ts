import { CustomListEvents } from '@/core/events/CustomListEvents';
import { Label, node, Script, timers } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';

interface Rule {
  ms: number;
  /** So many ticks pass before it acts; from then on it acts at every one. */
  ticks: number;
  words?(ticksLeft: number): string;
  act(): void;
}

/** A tick box that does something by itself while it is on. */
export class TeamOptionScript extends Script {
  check = node(CustomRadio);
  labelWords = node(Label);

  #rule: Rule | undefined;
  #ticksLeft = 0;
  #wasOffered = false;

  override onEnable(): void {
    this.listen(this.check.node, CustomListEvents.CustomSelectChange, this.#restart);
  }

  countDown(seconds: number, words: Rule['words'], act: () => void): void {
    this.#rule = { ms: 1000, ticks: seconds, words, act };
    this.#restart();
  }

  repeat(ms: number, act: () => void): void {
    this.#rule = { ms, ticks: 0, act };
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
    this.#ticksLeft = this.#rule.ticks;
    this.#showWords();
    if (this.check.selected) timers.every(this, this.#rule.ms, this.#tick);
  }

  #tick(): void {
    this.#showWords();
    if (this.#ticksLeft > 0) this.#ticksLeft--;
    else this.#rule!.act();
  }

  #showWords(): void {
    this.labelWords.text = this.#rule!.words?.(this.#ticksLeft) ?? '';
  }
}

/*
 * Shows what an inspiration for one boss costs and the percentage reached so far, and starts one
 * purchase per click. The kind of boss in the arguments selects the rules, which supply the text,
 * the price, the purchase and the events that lead to a redraw.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WhichBoss } from '@/core/events/contest/BossServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { canInspire, type Inspiring, inspiringOf, percentOf } from './inspiring';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.BossInspireView]: WhichBoss;
  }
}

/** Sells inspirations one by one, and stays open. */
export class BossInspireScript extends ViewScriptBase<WhichBoss> {
  labelDes = node(Label);
  labelNow = node(Label);
  labelCost = node(Label);
  btnInspire = node(Node);

  protected override prepare({ bossType }: WhichBoss): boolean {
    // The getter of the rules asserts that they exist, and relies on this answer being false for a
    // kind without any.
    return inspiringOf(bossType) !== undefined;
  }

  override onEnable(): void {
    this.labelDes.text = this.#rules.des();
    this.labelCost.text = `${this.#rules.cost.n}/${LANG('commmon.wzci')}`;
    this.onClick(this.btnInspire, this.#buy);
    this.listen(...this.#rules.changes(), this.#draw);
    this.#draw();
  }

  get #rules(): Inspiring {
    return inspiringOf(this.args.bossType)!;
  }

  #draw(): void {
    const percent = percentOf(this.#rules, this.args.bossId);
    this.labelNow.text = `${LANG('boss.BossInspireDec2')}  ${LANG('common.hurt')}+${percent}%`;
  }

  /**
   * Nothing is redrawn here: the new percentage appears once one of the events named by the rules
   * arrives.
   */
  #buy(): void {
    const { bossId } = this.args;
    if (canInspire(this.#rules, bossId)) checkAndPay(this.#rules.cost, () => this.#rules.buy(bossId));
  }
}

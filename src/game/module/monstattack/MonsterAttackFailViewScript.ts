/*
 * Fills the window for a lost siege fight. The common fail view does its own set-up first, then
 * the markup and the coin amount from the arguments go into the two nodes.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Label, node, RichText } from '@/engine';
import { type BattleFailArgs, CommonBattleFailViewScript } from '../common/CommonBattleFailViewScript';

export interface MonsterAttackFailArgs extends BattleFailArgs {
  /** Markup. */
  des: string;
  money: number;
}

/**
 * Ties the window's id to its arguments, so that both the sample and the view are typed by one
 * interface.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.MonsterAttack.MonsterAttackBattleFailView]: MonsterAttackFailArgs;
  }
}

/** A lost fight of the siege, with its damage and its coins. */
export class MonsterAttackFailViewScript extends CommonBattleFailViewScript<MonsterAttackFailArgs> {
  htmlDiv = node(RichText);
  labCoinNum = node(Label);

  protected override readonly usualSeconds = 5;

  override onEnable(): void {
    super.onEnable();
    this.htmlDiv.text = this.args.des;
    this.labCoinNum.text = this.args.money;
  }
}

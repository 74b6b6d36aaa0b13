import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node } from '@/engine';
import { type BattleResultArgs, BattleResultBase } from './BattleResultBase';

export enum TowerChoice {
  Back = 0,
  Next = 1,
}

export interface TowerResultArgs extends BattleResultArgs {
  rewardsDes?: string;
  /** Runs when the popup closes; with no choice if something else closed it. */
  cb?: (choice: TowerChoice | undefined) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonBattleResultView2]: TowerResultArgs;
  }
}

/** The rewards of a tower floor, with the choice between the next floor and the way back. */
export class CommonBattleResultViewScript2 extends BattleResultBase<TowerResultArgs> {
  labelRewardDes = node(Label);
  btnNest = node(Node);
  btnBack = node(Node);

  protected readonly rowHeight = 90;
  #choice: TowerChoice | undefined;

  override onEnable(): void {
    if (this.args.rewardsDes) this.labelRewardDes.text = this.args.rewardsDes;
    this.onClick(this.btnBack, this.#choose, TowerChoice.Back);
    this.showResult(this.btnNest, () => this.#choose(TowerChoice.Next));
  }

  override onDisable(): void {
    if (this.args.cb) this.args.cb(this.#choice);
    else console.warn('关闭窗口没有回调Handler');
  }

  protected override guideNodes() {
    return { 0: this.btnBack };
  }

  #choose(choice: TowerChoice): void {
    this.#choice = choice;
    this.close();
  }
}

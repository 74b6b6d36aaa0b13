import { ForgeType } from '@/core/const/equipment/forge';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { countDown } from '../kit/countDown';

export interface BattleFailArgs {
  second?: number;
  /** Runs when the popup closes. */
  cb?: (popup: CommonBattleFailViewScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonBattleFailView]: BattleFailArgs;
  }
}

/** A lost battle, with four ways to grow stronger. */
export class CommonBattleFailViewScript<
  Args extends BattleFailArgs = BattleFailArgs,
> extends ViewScriptBase<Args> {
  boxMain = node(Node);
  button1 = node(Node);
  button2 = node(Node);
  button3 = node(Node);
  button4 = node(Node);
  buttonQueding = node(Node);
  label = node(Label);

  protected readonly usualSeconds: number = 3;

  override onAwake(): void {
    const { Forge, Partner, Pet } = LocationIds;
    this.onClick(this.button1, () => this.#jump(Partner.PartnerMainView));
    this.onClick(this.button2, () => this.#jump(Pet.PetMainView));
    this.onClick(this.button3, () => this.#jump(Forge.ForgeMainView, { tab: ForgeType.EquipStre }));
    this.onClick(this.button4, () => this.#jump(Forge.ForgeMainView, { tab: ForgeType.EquipJewel }));
    this.onClick(this.buttonQueding, this.close);
  }

  override onEnable(): void {
    TweenUtil.viewPop(this.boxMain);
    countDown(this, {
      from: this.args.second || this.usualSeconds,
      show: seconds => {
        this.label.text = `${LANG('common.queding')}(${seconds})`;
      },
      end: () => this.close(),
    });
  }

  override onDisable(): void {
    this.args.cb?.(this);
  }

  /** What follows the fight is asked for first, and so comes to lie below. */
  #jump(id: number, args?: object): void {
    this.close();
    timers.later(LocationUtil.shared, () => LocationUtil.shared.showLocationView(id, args));
  }
}

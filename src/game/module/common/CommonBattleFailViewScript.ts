/*
 * Offers a beaten player four shortcuts to features that add strength, and closes by itself after
 * a countdown. Each button is paired by position with an entry of ways, which a subclass may
 * replace; its gate greys the button and is checked again on the tap. Every way of closing ends in
 * onDisable, which tells the caller.
 */
import { ForgeDataKey, ForgeType } from '@/core/const/equipment/forge';
import { LocationIds } from '@/core/const/LocationIds';
import { PET_FUNCTION } from '@/core/const/lineup/pet';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { FORGE_KINDS } from '@/services/forge/forgeRules';
import { JEWEL_FUN_ID } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { countOnButton } from '../kit/countDown';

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

const { Forge, Partner, Pet } = LocationIds;

/** The gate is the function that opens it. */
export type Way = readonly [viewId?: number, args?: object, gate?: number];

export const STRENGTHENING: Way = [
  Forge.ForgeMainView,
  { tab: ForgeType.EquipStre },
  FORGE_KINDS[ForgeDataKey.EquipStreng].funId,
];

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
  /** Where the four buttons lead; an empty one only closes the popup. */
  protected readonly ways: readonly Way[] = [
    [Partner.PartnerMainView],
    [Pet.PetMainView, undefined, PET_FUNCTION],
    STRENGTHENING,
    [Forge.ForgeMainView, { tab: ForgeType.EquipJewel }, JEWEL_FUN_ID],
  ];

  override onAwake(): void {
    const buttons = [this.button1, this.button2, this.button3, this.button4];
    for (const [index, button] of buttons.entries()) {
      const way = this.ways[index];
      // Grey is only a look: the tap is still registered, and #jump tests the gate again. The
      // colour is set once, on waking, while the test on the tap sees the state of that moment.
      button.grey = !ServiceCenter.functionOpenService.isOpen(way[2]);
      this.onClick(button, this.#jump, ...way);
    }
    this.onClick(this.buttonQueding, this.close);
  }

  override onEnable(): void {
    TweenUtil.viewPop(this.boxMain);
    // A second of 0 counts as missing and gives usualSeconds.
    const words = { label: `${LANG('common.queding')}({p0})`, second: this.args.second || this.usualSeconds };
    countOnButton(this, this.label, words, () => this.close());
  }

  override onDisable(): void {
    this.args.cb?.(this);
  }

  /** What follows the fight is asked for first, and so comes to lie below. */
  #jump(id?: number, args?: object, gate?: number): void {
    // Leaves the popup open when the function is closed, so the player can choose another way.
    if (gate && !LocationUtil.shared.isFunOpened(gate)) return;
    this.close();
    // Opening waits until close has run. The timer belongs to LocationUtil.shared and not to this
    // popup, which is already on its way out.
    if (id) timers.later(LocationUtil.shared, () => LocationUtil.shared.showLocationView(id, args));
  }
}

/*
 * Shows a single piece of a suit with its name, power, description and sources. `factsOf` supplies
 * the data twice: `prepare` tests that the piece has a cost, and `onEnable` then draws from it.
 * The type of the piece picks the method that puts it on show.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { AppearanceType } from '@/core/const/views';
import { Digits, Label, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { SuitPiece } from '@/services/attire/looks';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ItemSourcesScript } from '../common/ItemSourcesScript';
import { SystemRankShowPrefabScript } from '../rank/SystemRankShowPrefabScript';
import { factsOf } from './pieceFacts';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Attire.AttireSuitInfoView]: SuitPiece;
  }
}

/**
 * Maps each type to the name of a method of `exhibit`; a wing, for instance, goes to `updateWing`.
 * A new type of piece needs an entry here.
 */
const SHOWS = {
  [AppearanceType.Weapon]: 'updateShowWeapon',
  [AppearanceType.Clothes]: 'updateClothes',
  [AppearanceType.Mount]: 'updateMount',
  [AppearanceType.Wing]: 'updateWing',
  [AppearanceType.Spirit]: 'updateSprite',
} as const;

/** One piece of attire by itself, with its highest power and its sources. */
export class AttireSuitInfoScript extends ViewScriptBase<SuitPiece> {
  labelName = node(Label);
  fontPower = node(Digits);
  exhibit = node(SystemRankShowPrefabScript);
  labelDes = node(Label);
  sources = node(ItemSourcesScript);

  /**
   * `onEnable` takes both the facts and the cost for granted, so a piece lacking either is turned
   * down here.
   */
  protected override prepare(piece: SuitPiece): boolean {
    return factsOf(piece)?.cost !== undefined;
  }

  override onEnable(): void {
    const { name, power, cost } = factsOf(this.args)!;
    this.labelName.text = name;
    this.fontPower.value = power;
    this.exhibit[SHOWS[this.args.type]](this.args.id);
    this.labelDes.text = MaterialUtil.getMaterialCfg(cost!)?.cfgData.des ?? '';
    this.sources.show(cost!);
  }
}

/*
 * Shows the chosen suit with its pieces, its gains and the button that activates it. `tryOn` sets
 * what follows from the config row alone, namely preview, power and gains, whereas `draw` sets
 * what depends on the player's pieces and activated suits. Both the slots and `#explain` go by the
 * order of `getSuitPieces`.
 */
import type { UserSuitDefine } from '@/config/rows/attire';
import { LocationIds } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { AttireUtil } from '@/services/attire/AttireUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { gainsOf, ListTabBase, shownPower } from './ListTabBase';
import { factsOf } from './pieceFacts';

/** The suits, each of which is activated once all its pieces are owned. */
export class SuitViewScript extends ListTabBase<UserSuitDefine> {
  slots = nodes(MaterialIconSimpleScript, 5);
  values = node(PropertyRowsScript);
  labelCounter = node(Label);
  btnActivate = node(Button);
  imageReady = node(Node);
  imageActivated = node(Node);

  protected readonly tab = AttireTab.Suit;

  override onEnable(): void {
    super.onEnable();
    this.onClick(this.btnActivate, () =>
      ServiceCenter.attireService.fashionSuitActive(this.chosen.cfgData.id),
    );
    // The index travels with the handler, and the suit is looked up at the tap, so the handlers
    // need no renewal when another suit is chosen.
    for (const [index, slot] of this.slots.entries()) this.onClick(slot.node, this.#explain, index);
  }

  protected rows(): UserSuitDefine[] {
    return ServiceCenter.cfgService.userContainer.getUserSuitDefines();
  }

  protected wornId(): undefined {
    // No suit counts as worn; its pieces are put on in other ways.
    return undefined;
  }

  protected tryOn(suit: UserSuitDefine): void {
    this.preview.updateSuit(suit);
    this.preview.updatePower(shownPower(suit));
    this.values.showGains(gainsOf(suit));
  }

  protected draw(suit: UserSuitDefine): void {
    const { attireService } = ServiceCenter;
    const isActivated = attireService.getAttireInfo().suitIds.includes(suit.cfgData.id);
    this.imageActivated.visible = isActivated;
    this.btnActivate.visible = this.labelCounter.visible = !isActivated;
    this.labelCounter.text = LANG(
      'attire.collect',
      AttireUtil.getHasSuitNum(suit),
      AttireUtil.getSuitNum(suit),
    );
    this.imageReady.visible = attireService.checkSuitActivateRedInfo(suit.cfgData.id);
    // The button copies its state from `imageReady`, which therefore has to be set first.
    this.btnActivate.disabled = this.btnActivate.grey = !this.imageReady.visible;

    const pieces = AttireUtil.getSuitPieces(suit);
    for (const [index, slot] of this.slots.entries()) {
      // A suit of four pieces fills slots 0 to 3 and hides slot 4.
      slot.node.visible = index < pieces.length;
      // Past the last piece there is nothing to look up, and `factsOf` would throw on undefined.
      if (!slot.node.visible) continue;
      const { cost, iconPath } = factsOf(pieces[index])!;
      slot.updataView(cost!);
      // Set after `updataView`, so that the piece's own icon is the one that stays.
      slot.icon.skin = iconPath;
      slot.icon.grey = slot.bgDi.grey = !AttireUtil.ownsPiece(pieces[index]);
    }
  }

  #explain(slot: number): void {
    LocationUtil.shared.showLocationView(
      LocationIds.Attire.AttireSuitInfoView,
      AttireUtil.getSuitPieces(this.chosen)[slot],
    );
  }
}

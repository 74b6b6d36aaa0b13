/*
 * Fills the card of a single piece once, when the view is enabled, and offers to take the piece
 * off or change it. Both buttons work on the service's current seat and the piece's slot type
 * rather than on its uid, so they concern whatever that slot holds.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipCardScript } from '../equip/EquipCardScript';
import { EquipPropStrengItemScirpt } from '../equip/EquipPropStrengItemScirpt';
import { EquipPropWashItemScirpt } from '../equip/EquipPropWashItemScirpt';
import { rateLines } from '../equip/washLines';

interface FabaoEquipInfoArgs {
  eUid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.FabaoEquipInfoView]: FabaoEquipInfoArgs;
  }
}

/** The card of a piece on the current seat. */
export class FabaoEquipInfoScript extends ViewScriptBase<FabaoEquipInfoArgs> {
  labelGrade = node(Label);
  blockBase = node(EquipPropStrengItemScirpt);
  blockWash = node(EquipPropWashItemScirpt);
  btnTakeOff = node(Node);
  btnChange = node(Node);

  override onEnable(): void {
    const piece = ServiceCenter.fabaoEquipService.getFabaoEquipInfoByUid(this.args.eUid);
    // The uid may no longer lead to a piece; the view then closes before any button is bound.
    if (!piece) {
      this.close();
      return;
    }
    this.node.getComponent(EquipCardScript)!.show(piece);
    this.labelGrade.text = LANG('fabao.grade', piece.define.garde);
    this.blockBase.showBase(piece.define);
    // A piece without washed properties hides the whole block rather than showing it empty.
    this.blockWash.node.visible = piece.wash.length > 0;
    for (const { text, grade, isFine, isMax } of rateLines(piece)) {
      // Set before its line is added, since each line has a colour of its own grade.
      this.blockWash.setLabelColor(onPaper.quality[grade]);
      // A line at its maximum gets "(MAX)" straight after its text.
      this.blockWash.addPropDes(isMax ? `${text}(MAX)` : text, isFine);
    }
    // The slot type is bound here, so the handlers need not look the piece up again.
    this.onClick(this.btnTakeOff, this.#takeOff, piece.define.cfgData.stype);
    this.onClick(this.btnChange, this.#change, piece.define.cfgData.stype);
  }

  protected override guideNodes() {
    return { 0: this.btnChange };
  }

  #takeOff(slot: number): void {
    ServiceCenter.fabaoEquipService.fabaoTakeoff(ServiceCenter.fabaoService.getSeatId(), slot);
    this.close();
  }

  #change(fabaoStype: number): void {
    // The card closes first, so the list of replacements does not open over a piece that is about
    // to change.
    this.close();
    LocationUtil.shared.showLocationView(LocationIds.General.FabaoChangeView, { fabaoStype });
  }
}

/*
 * Shows a jewel's name, gain and next level, with buttons that depend on where it lies and whether
 * it can still rise. Enabling the window looks the jewel up and records its id and origin in the
 * jewel service. The buttons then act on the chosen hole, or hand the same arguments on to the
 * upgrade window, and close this one.
 */
import { JewelComposeFrom } from '@/core/const/equipment/jewel';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { chosenHole } from '../jewel/chosenHole';
import { JewelIconSimpleScript } from '../jewel/JewelIconSimpleScript';
import { gainText } from '../jewel/jewelGain';

export interface JewelArgs {
  jewelId: number;
  /** Where it lies; by default in the chosen hole of the current seat. */
  composeType?: JewelComposeFrom;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Forge.ForgeJewelInfoView]: JewelArgs;
  }
}

/** The card of a jewel, from which it is taken out or upgraded. */
export class ForgeJewelInfoScript extends ViewScriptBase<JewelArgs> {
  imageHead = node(Image);
  jewelIcon = node(JewelIconSimpleScript);
  labelName = node(Label);
  labelNow = node(Label);
  labelNext = node(Label);
  labelDes = node(Label);
  boxDes = node(Node);
  boxButtons = node(Node);
  btnTakeOff = node(Node);
  btnUpgrade = node(Node);

  override onEnable(): void {
    const { jewelId, composeType = JewelComposeFrom.ForgeCompose } = this.args;
    const { jewelService } = ServiceCenter;
    const jewel = jewelService.getMaterialById(jewelId)?.cfgData;
    // An id without a material closes the window before anything is recorded in the service.
    if (!jewel) {
      this.close();
      return;
    }
    // Falsy when the jewel has no next level, which turns the gain line into the maximum text and
    // hides description and upgrade button below.
    const next = jewel.next && jewelService.getMaterialById(jewel.next)!.cfgData;
    jewelService.setJewelComposeType(composeType);
    jewelService.setUpgradeJewelId(jewelId);
    this.imageHead.skin = `atlas/common/card-head-${jewel.qual}.png`;
    this.jewelIcon.updataView(jewelId);
    this.labelName.text = jewel.name;
    this.labelName.color = onLacquer.quality[jewel.qual];
    this.labelNow.text = gainText(jewel);
    this.labelNext.text = next ? gainText(next) : LANG('common.maxlevel');
    this.labelDes.text = jewel.des ?? '';
    this.boxDes.visible = this.btnUpgrade.visible = Boolean(next);
    // A jewel in the bag sits in no hole, so there is nothing to take it out of.
    this.btnTakeOff.visible = composeType !== JewelComposeFrom.PackCompose;
    // For a bag jewel at its highest level both buttons are hidden, and their box goes with them.
    this.boxButtons.visible = this.btnUpgrade.visible || this.btnTakeOff.visible;
  }

  override onAwake(): void {
    this.onClick(this.btnTakeOff, () => {
      // Without a composeType this is false and means the seat's hole, in line with the default in
      // onEnable.
      chosenHole(this.args.composeType === JewelComposeFrom.PetCompose).takeOff();
      this.close();
    });
    this.onClick(this.btnUpgrade, () => {
      // The arguments go on unchanged, even without a composeType, as the upgrade window falls
      // back on the same default.
      LocationUtil.shared.showLocationView(LocationIds.Forge.ForgeJewelUpgradeView, this.args);
      this.close();
    });
  }
}

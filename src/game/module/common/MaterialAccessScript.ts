/*
 * Fills one entry with the icon and name of a jump target and shows or hides its recommendation
 * mark; an unknown id leaves the name empty.
 */
import { Image, Label, Node, node, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One place where an item can be had. */
export class MaterialAccessScript extends Script {
  imageIcon = node(Image);
  labelName = node(Label);
  recommendIcon = node(Node);

  updateView(jumpId: number, recommend = false): void {
    const jump = ServiceCenter.cfgService.coreContainer.getJumpInfoById(jumpId);
    this.imageIcon.skin = jump?.iconPath;
    this.labelName.text = jump?.jumpName ?? '';
    this.recommendIcon.visible = recommend;
  }
}

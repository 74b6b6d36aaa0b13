import { Image, Label, node, Script } from '@/engine';
import { SectUtil } from '@/services/sect/SectUtil';

export interface Flagged {
  flag: number;
  flagName: string;
}

/** A sect's flag with its character; hidden where there is no sect. */
export class SectFlagScript extends Script {
  imageFlag = node(Image);
  labelFlagName = node(Label);

  show(sect: Flagged | undefined, pictureOf = SectUtil.getFlagIconPath): void {
    this.node.visible = sect !== undefined;
    if (!sect) return;
    this.imageFlag.skin = pictureOf(sect.flag);
    this.labelFlagName.text = sect.flagName;
  }
}

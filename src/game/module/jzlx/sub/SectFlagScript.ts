import { Image, Label, node, Script } from '@/engine';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';

export interface Flagged {
  flag: number;
  flagName: string;
}

/** The flag of the sect that holds a city or the hall. */
export class SectFlagScript extends Script {
  imageFlag = node(Image);
  labFlagName = node(Label);

  show(holder: Flagged | undefined): void {
    this.node.visible = holder !== undefined;
    if (!holder) return;
    this.imageFlag.skin = JzlxUtil.getFlagIconPath(holder.flag);
    this.labFlagName.text = holder.flagName;
  }
}

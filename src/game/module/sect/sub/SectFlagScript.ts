import { Image, Label, node, Script } from '@/engine';
import { SectUtil } from '@/services/sect/SectUtil';

/** A sect's flag with its character. */
export class SectFlagScript extends Script {
  imageFlag = node(Image);
  labelFlagName = node(Label);

  show({ flag, flagName }: { flag: number; flagName: string }): void {
    this.imageFlag.skin = SectUtil.getFlagIconPath(flag);
    this.labelFlagName.text = flagName;
  }
}

import { onPaper } from '@/core/const/palette';
import { Image, Label, node, Script } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';

/** One aptitude against its cap. */
export class AptitudeBarScript extends Script {
  bar = node(CustomProgressBar);
  imageTrend = node(Image);
  labelGain = node(Label);

  /** A washed value also tells how far it is from the present one. */
  show(value: number, cap: number, present = value): void {
    const gain = value - present;
    this.bar.show(value, cap);
    this.imageTrend.visible = this.labelGain.visible = gain !== 0;
    this.imageTrend.skin = gain > 0 ? 'atlas/common/tb_jt2.png' : 'atlas/common/tb_jt3.png';
    this.labelGain.text = Math.abs(gain);
    this.labelGain.color = gain > 0 ? onPaper.good : onPaper.bad;
  }
}

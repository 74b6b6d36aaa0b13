/*
 * Draws a jewel as a material icon with a count of 1 and writes its level beside it.
 */
import { MaterialType } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Label, node, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** A jewel in the frame of its quality, with its level. */
export class JewelIconSimpleScript extends Script {
  item = node(MaterialIconSimpleScript);
  labelJewelLevel = node(Label);

  updataView(id: number): void {
    // An id without a jewel throws here, before anything is drawn, so callers look the jewel up
    // first.
    const { level } = ServiceCenter.jewelService.getMaterialById(id)!.cfgData;
    this.item.updataView({ t: MaterialType.Jewel, id, n: 1 });
    this.labelJewelLevel.text = LANG('general.lingxiao.level', level);
  }
}

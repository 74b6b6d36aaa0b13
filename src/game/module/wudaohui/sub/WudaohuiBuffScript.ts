/*
 * Draws the icon and level of the buff for a popularity given by the parent, and remembers that
 * popularity for the window a tap opens.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';

/** The buff that a popularity gives; a tap explains it. */
export class WudaohuiBuffScript extends Script {
  imageSkill = node(Image);
  labelLevel = node(Label);

  #hot = 0;

  override onAwake(): void {
    // Reads #hot at the tap, so the window gets the value of the latest show, or 0 before the
    // first.
    this.onClick(this.node, () =>
      LocationUtil.shared.showLocationView(LocationIds.Wudaohui.WudaohuiSkillInfoView, { hot: this.#hot }),
    );
  }

  show(hot: number): void {
    const buff = WudaohuiUtil.getHotBuffInfo(hot);
    this.#hot = hot;
    this.imageSkill.skin = buff.iconPath;
    this.labelLevel.text = buff.cfgData.id + LANG('common.level');
  }
}

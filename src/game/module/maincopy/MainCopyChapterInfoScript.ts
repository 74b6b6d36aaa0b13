/*
 * Names the present chapter and stage, and opens the scroll of chapters on a tap. It doesn't
 * refresh itself: its owner calls `updateView`.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The sign with chapter and stage, which leads to the chapter map. */
export class MainCopyChapterInfoScript extends Script {
  labelChapter = node(Label);
  labelStage = node(Label);

  override onAwake(): void {
    this.onClick(this.node, () => LocationUtil.shared.showLocationView(LocationIds.Copy.MainCopyChapterView));
  }

  updateView(): void {
    const info = ServiceCenter.mainCopyService.mainCopyInfo;
    this.labelChapter.text = info.getCurrentChapterDefine()!.cfgData.name;
    // `idx` counts from 0, so the first stage is shown as 1.
    this.labelStage.text = LANG('commmon.dijiguan', info.idx + 1);
  }
}

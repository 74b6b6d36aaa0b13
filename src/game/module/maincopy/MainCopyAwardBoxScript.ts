/*
 * Shows what a passed stage awards and claims it on a tap. The stage must belong to the given
 * chapter, or the box closes at once.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { stageAward } from '@/services/maincopy/stageAward';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';

export interface StageAwardArgs {
  stageId: number;
  chapterId: number;
}

/** The award of a stage that has been passed. */
export class MainCopyAwardBoxScript extends ViewScriptBase<StageAwardArgs> {
  labelStage = node(Label);
  awardList = node(MaterialListScript);
  btnClaim = node(Node);

  override onAwake(): void {
    this.onClick(this.btnClaim, this.#claim);
  }

  override onEnable(): void {
    const { stageId, chapterId } = this.args;
    const { cfg, copyContainer } = ServiceCenter.cfgService;
    const chapter = copyContainer.getStoryChapterDefine(chapterId)?.cfgData;
    if (!chapter?.stage.includes(stageId)) {
      this.close();
      return;
    }
    // The number is the stage's place in its chapter, not its id: for stages 11, 12 and 13, stage
    // 12 has index 1 and is shown as 2.
    this.labelStage.text = `${chapter.name} ${LANG('commmon.dijiguan', chapter.stage.indexOf(stageId) + 1)}`;
    this.awardList.updataMaterials(stageAward(cfg, stageId));
  }

  async #claim(): Promise<void> {
    const reply = await ServiceCenter.mainCopyService.claimAward(this.args.stageId);
    // Without a reply the box stays open, so the player can tap again.
    if (!reply) return;
    // The box may have been closed during the wait; the awards are shown all the same.
    if (!this.destroyed) this.close();
    Tips.shared.showMaterials(reply.awards);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Copy.MainCopyAwardBox]: StageAwardArgs;
  }
}

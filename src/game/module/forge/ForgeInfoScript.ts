/*
 * Fills a window that compares the stage in force with the following one for a seat and a kind of
 * forging. Everything is read from ForgeUtil once, when the window is enabled, and the kind also
 * picks the icon, the title and the fourth property from FORGE_LOOKS. Which stage goes into which
 * block depends on whether any stage has been reached yet. Both blocks are written by the same
 * private method.
 */
import { type Properties, propertyText } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ForgeUtil } from '@/services/forge/ForgeUtil';
import type { StageRow } from '@/services/forge/forgeRules';
import { EquipPropItemScirpt } from '../equip/EquipPropItemScirpt';
import { FORGE_LOOKS, type StagedKind } from './forgeLooks';

export interface ForgeInfoArgs {
  seatId: number;
  forgeType: StagedKind;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Forge.ForgeInfoView]: ForgeInfoArgs;
  }
}

/** The stage that a seat's refining or forging has reached, and the one to come. */
export class ForgeInfoScript extends ViewScriptBase<ForgeInfoArgs> {
  imageIcon = node(Image);
  labelStage = node(Label);
  labelState = node(Label);
  labelGoal = node(Label);
  labelProgress = node(Label);
  blockNow = node(EquipPropItemScirpt);
  blockNext = node(EquipPropItemScirpt);
  imageArrow = node(Node);
  imageTop = node(Node);
  labelPower = node(Label);

  override onEnable(): void {
    const { seatId, forgeType } = this.args;
    const { icon, title } = FORGE_LOOKS[forgeType].stage;
    const { reached, next } = ForgeUtil.getStages(seatId, forgeType);
    const [lowest, threshold] = ForgeUtil.getEquipPropProgress(seatId, forgeType);
    const stage = ForgeUtil.getEquipPropLevel(seatId, forgeType);
    const isActive = stage > 0;
    this.imageIcon.skin = icon;
    this.labelStage.text = LANG('forge.forgeLevel', stage);
    this.labelGoal.text = `${LANG(title)}+${threshold}`;
    // With a lowest of 3 and a threshold of 5 this reads (3/5), and the goal above it ends in +5.
    this.labelProgress.text = `(${lowest}/${threshold})`;
    this.labelState.text = LANG(isActive ? 'forge.activate' : 'forge.unActivate');
    this.labelState.color = isActive ? onLacquer.good : onLacquer.bad;

    // Before any stage is reached, the first block previews the coming one. The assertion relies
    // on getStages giving a reached stage when the level is above 0, and a next one when it is 0.
    const first = (isActive ? reached : next)!;
    if (isActive) this.#fill(this.blockNow, 'forge.activateTitle', first, onPaper.text);
    else this.#fill(this.blockNow, 'forge.unActivateTitle', first, onPaper.good);
    // Arrow and second block need both a reached and a further stage: at level 0 the next one
    // already stands in the first block, and at the top there is none.
    this.blockNext.node.visible = this.imageArrow.visible = isActive && next !== undefined;
    if (isActive && next) this.#fill(this.blockNext, 'forge.nextActivateTitle', next, onPaper.good);
    this.imageTop.visible = next === undefined;
    // Follows the first block, so at level 0 this is the power that the coming stage would add.
    this.labelPower.text = LANG('forge.addPower', first.getPower());
  }

  #fill(block: EquipPropItemScirpt, title: string, stage: StageRow, colour: string): void {
    const { rate } = FORGE_LOOKS[this.args.forgeType].stage;
    const values: Properties = stage.cfgData;
    // Maps property keys to text keys, and the rows appear in this order. The kind's own rate
    // serves as both, so its property key must also exist as a text key.
    const names = { hpmax: 'forge.hp', att: 'forge.att', def: 'forge.def', [rate]: rate };
    block.updateTitle(LANG(title));
    block.setLabelColor(colour);
    for (const [key, name] of Object.entries(names))
      block.addPropDes(`${LANG(name)}  +${propertyText(key, values[key as keyof Properties])}`);
  }
}

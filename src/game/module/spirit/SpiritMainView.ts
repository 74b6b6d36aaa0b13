/*
 * Holds the spirit page and tells the guide which nodes its lessons can point at.
 */
import { type Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { SpiritShengJieView } from './SpiritShengJieView';

/** The frame of the spirit window. */
export class SpiritMainView extends ViewScriptBase {
  levelUp = node(SpiritShengJieView);

  protected override guideNodes(): Partial<Record<number, Node>> {
    const { btnPutOn, btnUpgrade, skills, run, wayBack } = this.levelUp;
    // During a run this button would stop it, so no lesson may point there.
    const btnStart = run.isRunning ? undefined : btnUpgrade;
    const buttons = [btnPutOn, btnStart].map(button => wayBack ?? button);
    // Keys 0 and 1 are the buttons, and the skills follow from 2.
    return { ...[...buttons, ...skills.map(skill => skill.node)], 100: this.btnClose };
  }
}

import { Node, node, timers } from '@/engine';
import { JumpUtil } from '@/game/view/JumpUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

const WAIT_MS = 5000;

/** Greets a new role. Its button, or a little patience, sets off the first fight. */
export class FirstGuideViewScript extends ViewScriptBase {
  btnStart = node(Node);

  override onAwake(): void {
    this.onClick(this.btnStart, this.#start);
  }

  override onEnable(): void {
    timers.once(this, WAIT_MS, this.#start);
  }

  override getGuideNode(): Node {
    return this.btnStart;
  }

  #start(): void {
    this.close();
    JumpUtil.startFirstFight();
  }
}

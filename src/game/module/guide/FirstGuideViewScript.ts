/*
 * Shows the portrait that belongs to the role and leads on to the first fight, by the button or
 * after 5 seconds. Both ways go through #start, which closes the window before the fight is set
 * off.
 */
import { leadPortrait } from '@/config/rows/paths';
import { Image, Node, node, timers } from '@/engine';
import { JumpUtil } from '@/game/view/JumpUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

const WAIT_MS = 5000;

/** Greets a new role. Its button, or a little patience, sets off the first fight. */
export class FirstGuideViewScript extends ViewScriptBase {
  imageLead = node(Image);
  btnStart = node(Node);

  override onAwake(): void {
    this.onClick(this.btnStart, this.#start);
  }

  override onEnable(): void {
    this.imageLead.skin = leadPortrait(ServiceCenter.playerService.userInfo.leadid);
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

/*
 * Switches between two child pages by the service's isRunning, on showing and at each change of
 * status. Exactly one of them is active after a draw.
 */
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PkTabBaseScript } from '../arena/PkTabBaseScript';
import { WudaohuiBattleMainScript } from './WudaohuiBattleMainScript';
import { WudaohuiStartScript } from './WudaohuiStartScript';

/** The tournament's page: the contest while an edition runs, else the wait for the next. */
export class WudaohuiMainViewScript extends PkTabBaseScript {
  start = node(WudaohuiStartScript);
  contest = node(WudaohuiBattleMainScript);

  override onAwake(): void {
    // A tap on the page is announced through the service, so that an open menu elsewhere can react
    // without this page knowing it.
    this.onClick(this.node, () =>
      ServiceCenter.wudaohuiService.dispatchEvent(Events.WudaohuiCloseOperateEvent),
    );
  }

  override onEnable(): void {
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiChangeStatusEvent, this.#draw);
    this.#draw();
  }

  override updateView(): void {
    // Activating the node is enough, as the drawing is done in onEnable.
    this.node.active = true;
  }

  #draw(): void {
    const { isRunning } = ServiceCenter.wudaohuiService.info;
    this.start.node.active = !isRunning;
    this.contest.node.active = isRunning;
  }
}

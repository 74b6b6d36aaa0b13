/*
 * Lists the guards of the own island, the strongest first, and lets the player join them. Loading
 * asks for the guards' uids, then for each player's card, and every card that arrives is stored
 * and leads to a drawing. Joining loads the list again, so the new guard appears.
 */
import { Node, node, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Guard } from './sub/JZLXDefMemberListItemScript';
import { WarWindowBase } from './WarWindowBase';

/** Who guards the own island. It opens with the reply, and the rows come as the players' cards do. */
export class JZLXDefMemeberListScript extends WarWindowBase {
  panelList = node(CustomListScript<Guard>);
  imagDef = node(Node);

  /**
   * Keyed by uid, so a second card of the same player replaces the first.
   */
  readonly #guards = new Map<string, PlayerInfo>();

  protected override prepare(): Promise<boolean> {
    return this.#load();
  }

  override onEnable(): void {
    this.onClick(this.imagDef, this.#join);
    this.#draw();
  }

  async #join(): Promise<void> {
    if (await this.whileEnabled(ServiceCenter.jzlxService.juezhanlingxiaoMassDefend())) await this.#load();
  }

  async #load(): Promise<boolean> {
    const { jzlxService, playerService } = ServiceCenter;
    const reply = await jzlxService.juezhanlingxiaoQueryDefend();
    if (!reply) return false;
    const add = (player?: PlayerInfo) => {
      // Cards can arrive after the window is destroyed; those are dropped.
      if (!player || this.destroyed) return;
      this.#guards.set(player.uid, player);
      timers.later(this, this.#draw);
    };
    // Cleared only once a reply is there, so a failed query keeps the old rows.
    this.#guards.clear();
    for (const uid of reply.uids)
      playerService.queryPlayer(uid, { nick: true, power: true, sect: true }, add);
    return true;
  }

  #draw(): void {
    // Powers of 300, 900 and 500 are listed as 900, 500, 300 with ranks 1 to 3.
    const strongest = [...this.#guards.values()].sort((a, b) => b.power - a.power);
    this.imagDef.grey = this.imagDef.disabled = ServiceCenter.jzlxService.getJzlxInfo().isDefned;
    this.panelList.updateView(strongest.map((player, index) => ({ player, rank: index + 1 })));
  }
}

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

  readonly #guards = new Map<string, PlayerInfo>();

  protected override prepare(): Promise<boolean> {
    return this.#load();
  }

  override onEnable(): void {
    const reload = this.whileEnabled(() => void this.#load());
    this.onClick(this.imagDef, () => ServiceCenter.jzlxService.juezhanlingxiaoMassDefend(reload));
    this.#draw();
  }

  #load(): Promise<boolean> {
    const { jzlxService, playerService } = ServiceCenter;
    const add = (player?: PlayerInfo) => {
      if (!player || this.destroyed) return;
      this.#guards.set(player.uid, player);
      timers.later(this, this.#draw);
    };
    return new Promise(resolve =>
      jzlxService.juezhanlingxiaoQueryDefend(
        ({ uids }) => {
          this.#guards.clear();
          for (const uid of uids)
            playerService.queryPlayer(uid, { nick: true, power: true, sect: true }, add);
          resolve(true);
        },
        () => resolve(false),
      ),
    );
  }

  #draw(): void {
    const strongest = [...this.#guards.values()].sort((a, b) => b.power - a.power);
    this.imagDef.disabled = ServiceCenter.jzlxService.getJzlxInfo().isDefned;
    this.panelList.updateView(strongest.map((player, index) => ({ player, rank: index + 1 })));
  }
}

/*
 * Draws one server's island and draws it again whenever the raid, the island or the hall changes.
 * Each drawing reads the island afresh by the sid in the args, then hands its parts to the raid
 * panel and the city items. The hall is taken from the general war info instead, so it is the same
 * on whichever island is open.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { JZLXServiceEvents as Events } from '@/core/events/sect/JZLXServiceEvents';
import { Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { JZLXCityInfoItemScript } from './sub/JZLXCityInfoItemScript';
import { JZLXMassInfoScript } from './sub/JZLXMassInfoScript';
import { HALL_EVENTS, needOpenWar, WarWindowBase } from './WarWindowBase';

export interface IslandArgs {
  sid: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXCityMainView]: IslandArgs;
  }
}

/** One server's island: its five cities, the hall, and the raid panel. */
export class JZLXCityMainScript extends WarWindowBase<IslandArgs> {
  cityInfoItems = nodes(JZLXCityInfoItemScript);
  cityLXInfoItem = node(JZLXCityInfoItemScript);
  boxMassInfo = node(JZLXMassInfoScript);
  imageLog = node(Node);

  protected override prepare({ sid }: IslandArgs): boolean {
    const { jzlxService } = ServiceCenter;
    // Set before the checks, so the entered island changes even when the window is then refused.
    jzlxService.setEnterSid(sid);
    return needOpenWar() && jzlxService.getIslandBySid(sid) !== undefined;
  }

  override onEnable(): void {
    const { jzlxService } = ServiceCenter;
    this.onClick(this.imageLog, () => LocationUtil.shared.showLocationView(LocationIds.JZLX.JZLXLogInfoView));
    const changes = [
      Events.JuezhanlingxiaoMassChange,
      Events.JuezhanlingxiaoMassWarEnd,
      Events.JuezhanlingxiaoIslandChange,
    ];
    for (const event of [...changes, ...HALL_EVENTS]) this.listen(jzlxService, event, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { jzlxService } = ServiceCenter;
    const island = jzlxService.getIslandBySid(this.args.sid);
    // If the island is no longer known, the last drawing stays.
    if (!island) return;
    this.boxMassInfo.updateView(island);
    // Items and cities are matched by position: the first item shows citys[0]. With fewer cities
    // than items, the later items receive undefined.
    for (const [index, item] of this.cityInfoItems.entries())
      item.updateView(island.sid, island.citys[index]);
    this.cityLXInfoItem.refreshCityLXView(jzlxService.getJzlxInfo().lingxiaoOccupy);
  }
}

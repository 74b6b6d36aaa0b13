/*
 * Ties the shared assault map to the hall's own requests, events and configuration. `prepare`
 * enters the battle on the server and opens the map; from then on the base works through the
 * members given here, and each fight goes through `fight`. The end event leaves the map with the
 * outcome.
 */
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { LANG } from '@/core/text/LANG';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Death } from '../battle/Revival';
import { AssaultMapBase } from './AssaultMapBase';

/** The battle of two servers for the Lingxiao hall. The map itself colours the names of the other camp. */
export class LXCityOccupyWarMapUIScript extends AssaultMapBase {
  protected override async prepare(): Promise<boolean> {
    if (!this.mayOpen()) return false;
    // The window may be destroyed while the server answers, hence the second check before the map
    // opens. A refused entry opens no map either.
    if (!(await ServiceCenter.jzlxService.juezhanlingxiaoOccupyEnter()) || this.destroyed) return false;
    this.openMap(this.#hall.map);
    return true;
  }

  override onEnable(): void {
    const { jzlxService, mapService } = ServiceCenter;
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoOccupyWarChange, this.proceed);
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoOccupyEnd, () => {
      const { lingxiaoOccupy: occupier, mainSid } = jzlxService.getJzlxInfo();
      // Sects of two servers may have one name.
      const isOwn = occupier?.sid === mainSid && occupier?.sectName === JzlxUtil.ownSectName();
      // Victory needs both server and sect to match; an end without an occupier plays no outcome.
      if (occupier) this.leave(() => this.playOutcome(isOwn));
    });
    this.listen(mapService, MapEventNames.SceneClickPlayer, ({ data }) =>
      this.fight(() => jzlxService.juezhanlingxiaoOccupyPK(data.uid)),
    );
    super.onEnable();
  }

  protected get war() {
    return ServiceCenter.jzlxService.getLxCityOccupyWar();
  }

  protected get waves(): number {
    return this.#hall.number;
  }

  protected askMembers() {
    return ServiceCenter.jzlxService.juezhanlingxiaoOccupyMineSectLeaderboard();
  }

  protected attack(npcUid: number): void {
    this.fight(() => ServiceCenter.jzlxService.juezhanlingxiaoOccupyBattle(npcUid));
  }

  /**
   * A `reliveTime` of zero means that the role is alive. The cost may be configured as one
   * material or as a list: wrapping and flattening yields the first material either way.
   */
  protected override death(): Death | undefined {
    const { reliveTime } = this.war;
    if (!reliveTime) return undefined;
    return {
      name: LANG('jzlx.foe'),
      reviveTime: reliveTime,
      costMaterial: [GameConst.JZLX_revive_cost].flat()[0],
      revive: () => ServiceCenter.jzlxService.juezhanlingxiaoOccupyRelive(),
    };
  }

  protected goBack(): Promise<unknown> {
    return this.returnTo(LocationIds.JZLX.JZLXServiceMainView);
  }

  get #hall() {
    return ServiceCenter.cfgService.jzlxContainer.getLxCityDefine()!.cfgData;
  }
}

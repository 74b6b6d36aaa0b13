/*
 * Draws one place of the war map with its name, colour and holder's flag, and decides what a tap
 * on it does. Either updateView fills it with an island's city or refreshCityLXView with the hall.
 * Both go through the same private drawing method and then replace the stored tap handler, which
 * the one listener set on waking runs.
 */
import { ColorConfig } from '@/core/const/ColorConfig';
import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node, Script } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Flagged, SectFlagScript } from '../../sect/sub/SectFlagScript';

/** A city of an island, or the Lingxiao hall above it. */
export class JZLXCityInfoItemScript extends Script {
  spriteMask = node(Node);
  labCityName = node(Label);
  flag = node(SectFlagScript);
  boxBattleEffect = node(Node);

  #onTap = () => {};

  override onAwake(): void {
    // The arrow reads the field at each tap. Handing over the field's value here would bind the
    // empty starting function for good.
    this.onClick(this.spriteMask, () => this.#onTap());
  }

  updateView(sid: string, city: msgJuezhanlingxiao.IslandCity | undefined): void {
    const { cfgService, jzlxService } = ServiceCenter;
    const row = cfgService.jzlxContainer.getCityDefine(city?.cityId)?.cfgData;
    this.node.visible = row !== undefined;
    if (!row) return;
    // Both must hold: the island is the player's main one and this row is the city that JzlxUtil
    // names. The same city id on another island stays quiet.
    const isContested = sid === jzlxService.getJzlxInfo().mainSid && row.id === JzlxUtil.getAttackCityId();
    this.#draw(row, city?.sect);
    this.boxBattleEffect.active = isContested;
    this.#onTap = () => {
      if (JzlxUtil.needSect() && isContested)
        JzlxUtil.enterMap(LocationIds.JZLX.JZLXCityBallteMapUIView, { cityId: row.id, sid });
    };
  }

  refreshCityLXView(holder: msgJuezhanlingxiao.LingxiaoOccupy | undefined): void {
    this.#draw(ServiceCenter.cfgService.jzlxContainer.getLxCityDefine()!.cfgData, holder);
    this.#onTap = JzlxUtil.onClickLxCity;
  }

  #draw({ name, colorcode }: { name: string; colorcode: number }, holder?: Flagged): void {
    this.labCityName.text = name;
    // A code without a colour leaves the label as it was last drawn.
    this.labCityName.color = ColorConfig.getColor(colorcode) ?? this.labCityName.color;
    this.flag.show(holder, JzlxUtil.getFlagIconPath);
  }
}

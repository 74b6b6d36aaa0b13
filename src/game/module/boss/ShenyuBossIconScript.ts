/*
 * Draws one boss of a series with its level, its state and the time until it is back. The row
 * gives the fixed part, the service's record the rest.
 */
import type { FieldBossDefine } from '@/config/rows/boss';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { BossUtil } from '@/services/boss/BossUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { CountdownScript } from '../kit/CountdownScript';

/** A boss in the strip of a series. */
export class ShenyuBossIconScript extends ChoiceItemBase<FieldBossDefine> {
  imageIcon = node(Image);
  labelLevel = node(Label);
  boxKilled = node(Node);
  labelReborn = node(CountdownScript);

  override updateItem(): void {
    const boss = ServiceCenter.bossService.getShenyuBossInfo().getBossInfoById(this.data.cfgData.id);
    const isOpen = BossUtil.isOpenBoss(this.data.restrict);
    this.imageIcon.skin = this.data.iconPath;
    // Without a record the boss counts as dead.
    this.imageIcon.grey = !isOpen || !boss?.isAlive;
    this.labelLevel.text = LANG('general.wingequip.ji', this.data.level);
    // A locked boss is grey too, but is not marked as killed.
    this.boxKilled.visible = isOpen && !boss?.isAlive;
    // With no record the countdown is given 0, which also replaces the time of the row's former
    // boss.
    this.labelReborn.until(boss?.rebornTime ?? 0);
  }
}

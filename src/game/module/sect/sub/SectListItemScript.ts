/*
 * Draws one sect of the list with its rank, leader, size and required power, and applies to it
 * when the button is tapped. The click reads `data` at that moment, so a reused row applies to the
 * sect it shows.
 */
import { LANG } from '@/core/text/LANG';
import { Button, Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SectInfo } from '@/services/sect/SectInfo';
import { SectFlagScript } from './SectFlagScript';

/** A sect that one can apply to. */
export class SectListItemScript extends ListItemBase<SectInfo> {
  flag = node(SectFlagScript);
  labelRank = node(Label);
  labelName = node(Label);
  labelLevel = node(Label);
  labelLeader = node(Label);
  labelMembers = node(Label);
  labelPower = node(Label);
  btnApply = node(Button);

  override onEnable(): void {
    this.onClick(this.btnApply, () => ServiceCenter.sectService.sectApply(this.data.sectUid));
  }

  override updateItem(): void {
    const { cfgService, sectService } = ServiceCenter;
    const { sectName, sectLevel, leaderName, memberNum, applyPower } = this.data;
    this.flag.show(this.data);
    // The index counts from zero, the rank from one.
    this.labelRank.text = this.itemIndex + 1;
    this.labelName.text = sectName;
    this.labelLevel.text = `(${sectLevel}${LANG('common.level')})`;
    this.labelLeader.text = `门主：${leaderName || '暂无'}`;
    this.labelMembers.text = `人数：${memberNum}/${cfgService.sectContainer.getSectDefine(sectLevel)?.cfgData.max}`;
    // The unit follows just a number above zero: 12 is shown with it, 0 stands alone.
    this.labelPower.text = `${LANG('sect.applypowerdes')}：${applyPower}${applyPower > 0 ? LANG('Number.wang') : ''}`;
    // Who has a sect can't apply to another, so the button is both greyed and shut.
    this.btnApply.grey = this.btnApply.disabled = sectService.getUserSectInfo().sect !== null;
  }
}

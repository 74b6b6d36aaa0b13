import { type FieldBossDefine, ShenyuBossDefine } from '@/config/rows/boss';
import { BossType } from '@/core/const/contest/boss';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { BossUtil } from '@/services/boss/BossUtil';
import { ROW_SKINS } from '../kit/claims';

/** A boss with the tick of its reminder. */
export class WorldBossReviveItemScript extends ListItemBase<FieldBossDefine> {
  imageRow = node(Image);
  bossIcon = node(Image);
  bossName = node(Label);
  bossLevel = node(Label);
  imageBell = node(Image);
  seletImage = node(Node);
  seletBg = node(Node);

  override onEnable(): void {
    this.onFirstClick(this.seletBg, this.#toggle);
  }

  override updateItem(): void {
    const { iconPath, plainName, level, restrict, cfgData } = this.data;
    const isOpen = BossUtil.isOpenBoss(restrict);
    this.imageRow.skin = ROW_SKINS[isOpen ? 'open' : 'done'];
    this.bossIcon.skin = iconPath;
    this.bossIcon.grey = !isOpen;
    this.imageBell.skin = `atlas/boss/bell-${isOpen ? 'off' : 'locked'}.png`;
    this.bossName.text = plainName;
    this.bossLevel.text = level + LANG('common.level');
    this.seletImage.visible = BossUtil.getBossLocalStorageDefine(this.#kind, cfgData.id) === 1;
  }

  /** The `type` of a shenyu row is its series. */
  get #kind(): BossType {
    return this.data instanceof ShenyuBossDefine ? BossType.ShenYuBoss : this.data.type;
  }

  #toggle(): void {
    if (BossUtil.isOpenBoss(this.data.restrict))
      BossUtil.setBossLocalStorageDefine(this.#kind, this.data.cfgData.id, this.seletImage.visible ? 0 : 1);
    else Tips.shared.showTips(LANG('common.unOpen'));
    this.updateItem();
  }
}

import type { VipBossDefine } from '@/config/rows/boss';
import { BossType, VAULT_MAP } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../battle/fightAwayFrom';
import { MaterialListScript } from '../material/MaterialListScript';

/** One VIP boss. Those of levels that the player hasn't reached have no record. */
export class VipBossItemScript extends Script {
  imageIcon = node(Image);
  labelName = node(Label);
  rewards = node(MaterialListScript);
  btnReward = node(Node);
  btnBattle = node(Image);
  labelDes = node(Label);

  #row!: VipBossDefine;

  override onAwake(): void {
    this.onClick(this.btnBattle, this.#challenge);
    this.onClick(this.btnReward, () =>
      CommonViewUtil.showAwardPreview(LANG('boss.wzbossdl'), undefined, this.#row.cfgData.reward),
    );
  }

  show(row: VipBossDefine): void {
    const { bossService, playerService } = ServiceCenter;
    const { id, name, vip, show } = row.cfgData;
    const record = bossService.getVipBossInfoById(id);
    this.#row = row;
    this.labelName.text = name;
    this.imageIcon.skin = row.iconPath;
    this.imageIcon.grey = !record;
    this.rewards.updataMaterials(show);
    this.btnBattle.visible = record ? bossService.checkVipBossRedById(id) : playerService.userInfo.vip < vip;
    this.btnBattle.grey = !record;
    this.labelDes.visible = !this.btnBattle.visible;
    this.labelDes.text = LANG(record?.isDead ? 'boss.vipbossOpenDec' : 'boss.vipkilldes');
  }

  async #challenge(): Promise<void> {
    const { bossService } = ServiceCenter;
    const { id, vip } = this.#row.cfgData;
    if (!bossService.getVipBossInfoById(id)) {
      Tips.shared.showTips(LANG('function.atVip', vip));
      return;
    }
    if (!CommonViewUtil.isCanEnterBattle()) return;
    const reply = await bossService.vipbossBattle(id);
    if (!reply) return;
    const fight = { battle: reply.battle, awards: reply.awards, map: VAULT_MAP, endsOnLoss: true };
    fightAwayFrom(LocationIds.Boss.BossMainView, fight, { tab: BossType.VipBoss });
  }
}

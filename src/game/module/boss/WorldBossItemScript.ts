import type { FieldBossDefine } from '@/config/rows/boss';
import { BossType, DropMark } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import type { DrawerSize } from '@/core/events/CustomListEvents';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { AlertUtil } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { BossUtil, dropsOf } from '@/services/boss/BossUtil';
import { gateOf } from '@/services/boss/bossRules';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { DrawerItemBase } from '../kit/DrawerItemBase';
import { BossDropsScript } from './BossDropsScript';
import { enterField } from './enterField';

export type ListedKind = BossType.WorldBoss | BossType.MingYuBoss;

export const DRAWER_EVENTS = {
  [BossType.WorldBoss]: BossServiceEvents.ChangWorldBossItemSize,
  [BossType.MingYuBoss]: BossServiceEvents.ChangMingYuBossItemSize,
};

const titleOf = (row: FieldBossDefine) => `${row.plainName}（${row.level}${LANG('common.level')}）`;

/** A world or mingyu boss, with its drops in the drawer. */
export class WorldBossItemScript extends DrawerItemBase<FieldBossDefine> {
  imageIcon = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  labelOpen = node(Label);
  boxAlive = node(Node);
  bar = node(CustomProgressBar);
  labelHp = node(Label);
  labelJoin = node(Label);
  btnBattle = node(Node);
  redDot = node(Node);
  boxDead = node(Node);
  labelReborn = node(CountdownScript);
  sureDrops = node(BossDropsScript);
  luckyDrops = node(BossDropsScript);

  override onEnable(): void {
    const { bossService, timesService } = ServiceCenter;
    this.onClick(this.btnBattle, this.#challenge);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#drawState);
    listenToLevel(this, this.#drawState);
    this.listen(bossService, BossServiceEvents.BossChange, ({ data }) => {
      if (data.bossType === this.#kind && data.bossId === this.data.cfgData.id) this.#drawState();
    });
  }

  override updateItem(): void {
    const { iconPath, plainName, level, restrict, reward, probreward, coupons } = this.data;
    const shown = (id?: number) => ServiceCenter.cfgService.recoveryContainer.getShownItems(id);
    const need = restrict.reborn
      ? restrict.reborn + LANG('boss.zhuan')
      : restrict.level + LANG('common.level');
    this.imageIcon.skin = iconPath;
    this.labelName.text = plainName;
    this.labelLevel.text = `${LANG('common.levelDec')}:  ${level}${LANG('common.level')}`;
    this.labelOpen.text = `${LANG('boss.wzzqdd')}\n${need}${LANG('boss.opendec')}`;
    this.sureDrops.show(dropsOf(shown(reward), DropMark.None));
    this.luckyDrops.show(BossUtil.getShenyuBossRewards([], shown(probreward), shown(coupons), true));
    this.#drawState();
  }

  protected askForRoom(room: DrawerSize): void {
    ServiceCenter.bossService.dispatchEvent(DRAWER_EVENTS[this.#kind], room);
  }

  get #kind(): ListedKind {
    return this.data.type;
  }

  #drawState(): void {
    const { bossService } = ServiceCenter;
    const { id, restrict } = this.data.cfgData;
    const boss = bossService.getBossInfo(this.#kind).getBossInfoById(id);
    const isOpen = BossUtil.isOpenBoss(restrict);
    this.labelOpen.visible = !isOpen;
    this.boxAlive.visible = isOpen && boss?.isAlive === true;
    this.boxDead.visible = isOpen && !boss?.isAlive;
    this.imageIcon.grey = !this.boxAlive.visible;
    this.redDot.visible = bossService.checkBossRedById(this.#kind, id);
    this.labelReborn.until(boss?.rebornTime ?? 0);
    if (!boss) return;
    this.bar.value = boss.hp / boss.hpmax;
    this.labelHp.text = `${Math.ceil((100 * boss.hp) / boss.hpmax)}%`;
    this.labelJoin.text = `${LANG('boss.battlePlayerNumDec')}: ${boss.joinNum}`;
  }

  /** The cell may show another boss by the time its questions are answered. */
  async #challenge(): Promise<void> {
    const { bossService, cfgService, timesService } = ServiceCenter;
    if (!CommonViewUtil.isCanEnterBattle()) return;
    const [kind, row] = [this.#kind, this.data];
    const { timesId } = gateOf(cfgService, kind);
    const hasJoined =
      kind === BossType.WorldBoss &&
      bossService.getBossInfo(kind).getBossPlayerInfoById(row.cfgData.id)?.isJoin;
    const mayFight = hasJoined || timesService.getSubNumById(timesId) > 0;
    const buy = () => this.whileEnabled(CommonViewUtil.showBuyTimesView(timesId, LANG('common.battledes')));
    if (!mayFight && !(await buy())) return;
    const best = BossUtil.getBossBattleMax(kind) ?? row;
    const question = LANG('boss.tiaozhanTips', titleOf(best), titleOf(row));
    if (best !== row && !(await AlertUtil.show(question))) return;
    if (kind === BossType.MingYuBoss) BossUtil.setMingyuBossBattleTimeInfo(ServerTimeUtil.now());
    await enterField(LocationIds.Boss.BossMapUIView, { bossType: kind, bossId: row.cfgData.id });
  }
}

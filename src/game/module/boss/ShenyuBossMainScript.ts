import type { FieldBossDefine, ShenyuBossSeriesDefine } from '@/config/rows/boss';
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { upright } from '@/core/text/upright';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, Label, Node, node, RichText, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { BossUtil } from '@/services/boss/BossUtil';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { showFigure } from '../kit/showFigure';
import { BossDropsScript } from './BossDropsScript';
import { enterField } from './enterField';

export interface SeriesArgs {
  id: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.BossShenyuMainView]: SeriesArgs;
  }
}

const KIND = BossType.ShenYuBoss;
const LAYOUT_FRAMES = 2;

/** One shenyu series: the strip of its bosses, and the chosen one on the stage. */
export class ShenyuBossMainScript extends ViewScriptBase<SeriesArgs> {
  labelTitle = node(Label);
  list = node(CustomListScript<FieldBossDefine>);
  btnLeft = node(Image);
  btnRight = node(Image);
  boxModel = node(MovieClipScript);
  labelName = node(Label);
  labelJoin = node(Label);
  labelReborn = node(CountdownScript);
  drops = node(BossDropsScript);
  htmlDes = node(RichText);
  labelTimes = node(Label);
  btnBattle = node(Image);
  redDot = node(Node);
  btnRemind = node(Node);
  imageReviveRed = node(Node);
  btnHelp = node(Node);

  #series!: ShenyuBossSeriesDefine['cfgData'];
  #bosses: FieldBossDefine[] = [];
  #chosen!: FieldBossDefine;

  protected override prepare({ id }: SeriesArgs): boolean {
    const { bossContainer } = ServiceCenter.cfgService;
    const series = bossContainer.getShenyuBossSeriesInfoById(id);
    this.#bosses = bossContainer.getShenyuBossArrById(id) ?? [];
    if (series) this.#series = series.cfgData;
    return series !== undefined && this.#bosses.length > 0;
  }

  override onEnable(): void {
    const { bossService, timesService } = ServiceCenter;
    const { id, name, fightdes, tips } = this.#series;
    this.onClick(this.btnBattle, this.#challenge);
    this.onClick(this.btnRemind, this.#openReminders);
    this.onClick(this.btnHelp, () => tips && CommonViewUtil.showRuleTipsView(tips));
    this.onClick(this.btnLeft, this.#step, -1);
    this.onClick(this.btnRight, this.#step, 1);
    this.listen(bossService, BossServiceEvents.BossActivationChangeEvent, this.#drawState);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#drawState);
    this.listen(
      bossService,
      BossServiceEvents.BossChange,
      ({ data }) => data.bossType === KIND && this.#drawBosses(),
    );
    listenToLevel(this, this.#drawBosses);
    this.labelTitle.text = name;
    this.htmlDes.text = fightdes;
    this.labelReborn.pattern = LANG('boss.shenyubossrevivedes', '{p0}');

    const first = BossUtil.getShenyuMaxLevelBoss(id) ?? this.#bosses[0];
    this.list.setParam(this.#bosses);
    this.list.selectItem(this.#bosses.indexOf(first));
    this.list.setSelectHandler((_, boss) => this.#show(boss));
    this.list.setBarChangeHandler(() => this.#drawArrows());
    this.#show(first);
    timers.afterFrames(this, LAYOUT_FRAMES, () => {
      this.list.scrollToItemMiddle(this.#bosses.indexOf(first), 2);
      this.#drawArrows();
    });
  }

  #show(boss: FieldBossDefine): void {
    const { materialContainer, recoveryContainer } = ServiceCenter.cfgService;
    const shown = (id?: number) => recoveryContainer.getShownItems(id);
    const hero = materialContainer.getHeroDefine(boss.cfgData.role)!;
    this.#chosen = boss;
    this.labelName.text = upright(boss.plainName);
    this.drops.show(
      BossUtil.getShenyuBossRewards(
        shown(boss.killreward),
        shown(boss.probreward),
        shown(boss.coupons),
        true,
      ),
    );
    showFigure(this.boxModel, hero);
    this.#drawState();
  }

  get #record() {
    return ServiceCenter.bossService.getShenyuBossInfo().getBossInfoById(this.#chosen.cfgData.id);
  }

  #drawBosses(): void {
    this.list.updateItems();
    this.#drawState();
  }

  #drawState(): void {
    const { bossService } = ServiceCenter;
    const { joinNum = 0, rebornTime = 0 } = this.#record ?? {};
    this.labelJoin.text = `${LANG('boss.battlePlayerNumDec')}:  ${joinNum}`;
    this.labelTimes.text = `${LANG('common.subNumDec')}:  ${BossUtil.getShenyuBossSubNum(this.#series.num)}`;
    this.btnBattle.grey = !BossUtil.isOpenBoss(this.#chosen.restrict) || !this.#record?.isAlive;
    this.labelReborn.node.visible = ServerTimeUtil.after(rebornTime);
    this.labelReborn.until(rebornTime);
    this.redDot.visible = bossService.checkBossRedById(KIND, this.#chosen.cfgData.id);
    this.imageReviveRed.visible = bossService.checkBossReviveTipsRedState(KIND, this.#series.id);
  }

  #drawArrows(): void {
    const { value, maximum } = this.list.getList();
    this.btnLeft.disabled = value <= 0;
    this.btnRight.disabled = value >= maximum;
  }

  #step(direction: number): void {
    const strip = this.list.getList();
    strip.value = Math.max(
      0,
      Math.min(strip.maximum, strip.value + (direction * strip.maximum) / this.#bosses.length),
    );
  }

  async #challenge(): Promise<void> {
    if (!CommonViewUtil.isCanEnterBattle()) return;
    if (!BossUtil.isOpenBoss(this.#chosen.restrict)) Tips.shared.showTips(LANG('boss.noBattleDec'));
    else if (!this.#record?.isAlive) Tips.shared.showTips(LANG('boss.bossKillDec'));
    else if (BossUtil.getShenyuBossSubNum(this.#series.num) === 0)
      Tips.shared.showTips(LANG('boss.battleNumDec'));
    else
      await enterField(LocationIds.Boss.BossMapUIView, { bossType: KIND, bossId: this.#chosen.cfgData.id });
  }

  #openReminders(): void {
    const shenyuBossType = this.#series.id;
    LocationUtil.shared.showLocationView(LocationIds.Boss.WorldBossReviveView, {
      bossType: KIND,
      shenyuBossType,
    });
    ServiceCenter.bossService.setBossCheckStateMap(KIND, shenyuBossType, true);
  }
}

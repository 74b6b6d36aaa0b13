/*
 * Shows the treasure of the seat chosen in the head list, either asleep with an activation button
 * or awake with its model, skill and tabs. Service events lead back to #draw, which reads the
 * record afresh and passes seat and piece on to the open tab. The seat, the remembered piece and
 * the activation effect are the state that the handlers share. An activation tapped here is drawn
 * when its effect ends, one asked for elsewhere by #catchUp.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { FabaoEquipServiceEvents } from '@/core/events/equipment/FabaoEquipServiceEvents';
import { FabaoServiceEvents } from '@/core/events/equipment/FabaoServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Digits, Image, Label, Node, node, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { FabaoUtil } from '@/services/fabao/FabaoUtil';
import { treasureOf } from '@/services/fabao/fabaoRules';
import type { UserFabaoEquip } from '@/services/fabao/UserFabaoEquip';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SEATS } from '@/services/seat/seats';
import { HeroHeadListScript } from '../general/HeroHeadListScript';
import { playOnce } from '../kit/playOnce';
import { TabsScript } from '../kit/TabsScript';
import { FabaoEquipListScript } from './FabaoEquipListScript';
import { FabaoPageBase } from './FabaoPageBase';
import { FabaoUpgradeScript } from './FabaoUpgradeScript';

const UPGRADE_TAB = 0;

/** A seat's treasure between its four pieces; once it is activated, with the tabs that make it grow. */
export class GeneralFabaoScript extends ViewScriptBase {
  headList = node(HeroHeadListScript);
  tabs = node(TabsScript);
  tabPages = node(Node);
  slotList = node(FabaoEquipListScript);
  boxAwake = node(Node);
  boxModel = node(MovieClipScript);
  labelTreasure = node(Label);
  imageGrade = node(Image);
  fontPower = node(Digits);
  btnSkill = node(Node);
  imageSkill = node(Image);
  labelSkillName = node(Label);
  labelSkillLevel = node(Label);
  imageAsleep = node(Node);
  boxActivate = node(Node);
  labelActivate = node(Label);
  btnActivate = node(Node);
  effectActivate = node(Node);

  #seat = 0;
  /** What the compose and wash tabs work on. Choosing an empty slot leaves it, as long as the seat wears it. */
  #piece: UserFabaoEquip | null = null;

  override onEnable(): void {
    const { battleListService, fabaoService, fabaoEquipService } = ServiceCenter;
    // Begins at the first slot, whatever slot an earlier window had left chosen in the service.
    fabaoService.setSelectFabaoEquipIdx(0);
    this.headList.tabChangeCallBack = ({ selectIndex }) => this.refreshVein(selectIndex);
    this.onClick(this.btnActivate, this.#activate);
    this.onClick(this.btnSkill, () =>
      LocationUtil.shared.showLocationView(LocationIds.General.GeneralFabaoSkillView, this.#skill),
    );
    // The figures alone are enough here, since the upgrade page listens to the same event and
    // redraws itself.
    this.listen(fabaoService, FabaoServiceEvents.FabaoUpgradeEvent, this.#drawFigures);
    this.listen(fabaoService, FabaoServiceEvents.FabaogEquipIdxChangedEvent, this.#draw);
    this.listen(fabaoEquipService, FabaoEquipServiceEvents.FabaoEquipPutonEvent, this.#draw);
    this.listen(fabaoEquipService, FabaoEquipServiceEvents.FabaoEquipComposeEvent, this.#draw);
    this.listen(fabaoEquipService, FabaoEquipServiceEvents.FabaoEquipWashSaveEvent, this.#draw);
    // Put off, so that #activate can start its effect first; #catchUp then sees the effect and
    // leaves the drawing to its end.
    this.listen(battleListService, BattleListServiceEvents.BattleListInfoChangedEvent, () =>
      timers.later(this, this.#catchUp),
    );
    this.tabs.open(UPGRADE_TAB, () => this.#draw());
  }

  refreshVein(seat: number): void {
    this.#seat = seat;
    this.effectActivate.active = false;
    // A run belongs to the seat it was started on. Left going, it would spend material on the seat
    // turned to.
    this.#upgradePage.run.stop();
    this.tabs.show(UPGRADE_TAB);
  }

  protected override guideNodes() {
    return {
      ...this.slotList.slots,
      4: this.btnActivate,
      5: this.#nextToUpgrade,
      6: this.slotList.nextToFill ?? this.btnActivate,
      100: this.btnClose,
    };
  }

  /** From a seat without a treasure, the way to one that has activated it. */
  get #nextToUpgrade(): Node | undefined {
    // Points at the head of the first seat in SEATS that has activated a treasure, or at nothing
    // if there is none.
    if (!this.#treasure) {
      const seat = SEATS.find(each => ServiceCenter.fabaoService.checkFabaoIsActivate(each));
      return seat === undefined ? undefined : this.headList.getGuideNode(seat);
    }
    // No target during a run, when a tap on the button would stop it.
    return this.#upgradePage.run.isRunning ? undefined : this.#upgradePage.btnUpgrade;
  }

  get #record() {
    return ServiceCenter.fabaoService.getFabaoSeatInfoBySeatId(this.#seat);
  }

  get #treasure() {
    return ServiceCenter.cfgService.materialContainer.getFabaoDefine(this.#record.fabaoId);
  }

  get #upgradePage(): FabaoUpgradeScript {
    return this.tabs.page(FabaoUpgradeScript, UPGRADE_TAB)!;
  }

  get #skill() {
    // Falls back on the treasure's own skill while the worn pieces give none, so a locked skill
    // can still be shown. That fallback needs a treasure; #draw gets here only after its return
    // for a sleeping seat.
    const skillId = FabaoUtil.getFabaoSkillId(this.#seat) ?? this.#treasure!.cfgData.skill;
    return { skillId, isActive: FabaoUtil.fabaoSkillIsActive(this.#seat) };
  }

  #draw(): void {
    const treasure = this.#treasure;
    for (const part of [this.boxAwake, this.tabs.node, this.tabPages]) part.visible = treasure !== undefined;
    this.imageAsleep.visible = this.boxActivate.visible = !treasure;
    this.slotList.show(this.#seat);
    this.#drawFigures();
    if (!treasure) {
      this.labelActivate.text = this.#activationNote;
      return;
    }
    this.labelTreasure.text = treasure.cfgData.name;
    // Redraws are frequent, so the model's skin is set only when its path differs from the one
    // showing.
    if (this.boxModel.getMovieClip()?.url !== treasure.effectPath)
      this.boxModel.setSkin(treasure.effectPath, LoadGroup.CommonEffect);
    this.boxModel.node.scale.set(treasure.scale);
    this.#drawSkill();
    // Looks for the remembered piece among those the seat wears now. After a change of seat or a
    // take-off it is not found and so is dropped.
    const before = this.#record.pieces.find(piece => piece === this.#piece);
    // The chosen slot's piece comes first, then the remembered one. With a piece remembered from
    // slot 2, choosing empty slot 3 keeps it in the tabs; once slot 2 is empty too, they get null.
    this.#piece = ServiceCenter.fabaoService.getNowSelectFabaoEquipInfo() ?? before ?? null;
    this.tabs.page(FabaoPageBase)?.show(this.#seat, this.#piece);
  }

  /** What is still missing; then, that the choice of this treasure is for good. */
  get #activationNote(): string {
    const { materialContainer } = ServiceCenter.cfgService;
    // The name can be given as soon as the worn pieces settle on one treasure; until then the
    // general hint stands.
    const ready = materialContainer.getFabaoDefine(treasureOf(this.#record.pieces));
    return ready ? LANG('fabao.final', ready.cfgData.name) : LANG('fabao.activateDec');
  }

  /** Draws what an earlier window had activated; after a tap in this one, the end of the effect does. */
  #catchUp(): void {
    if (this.#treasure && this.boxActivate.visible && !this.effectActivate.active) this.#draw();
  }

  #drawFigures(): void {
    this.fontPower.value = FabaoUtil.getFabaoPower(this.#seat);
    this.imageGrade.skin = this.#record.gradePath;
  }

  #drawSkill(): void {
    const { skillId, isActive } = this.#skill;
    const skill = ServiceCenter.cfgService.battleContainer.getSkillDefine(skillId)!;
    this.imageSkill.skin = skill.iconPath;
    this.imageSkill.grey = !isActive;
    this.labelSkillName.text = skill.cfgData.name;
    this.labelSkillLevel.text = isActive
      ? LANG('general.lingxiao.level', skill.cfgData.level)
      : LANG('general.lingxiao.noactive');
  }

  async #activate(): Promise<void> {
    // Kept from before the wait, for the player may have turned to another seat when the answer
    // comes.
    const seat = this.#seat;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerFabaoAcitviteClick);
    // The button stays until the effect has ended.
    if (this.#record.fabaoId) return;
    if (!FabaoUtil.isCanActivateFabao(seat)) {
      Tips.shared.showTips(LANG('fabao.tipsdec'));
      return;
    }
    // The effect plays only if the request succeeded and its seat is still showing. #draw waits
    // for the effect's end, because it hides the activation box.
    if ((await this.whileEnabled(ServiceCenter.fabaoService.fabaoActivate(seat))) && seat === this.#seat)
      playOnce(this.effectActivate, () => this.#draw());
  }
}

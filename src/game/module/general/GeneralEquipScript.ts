/*
 * Draws one seat of the lineup: the hero's figure, name and power, the equipment slots and the
 * buttons that apply to it. refreshGeneral sets the seat, and the drawing methods then look up
 * record and hero through it instead of keeping copies. Between two refreshes, service events
 * redraw just the part they touch, such as the figure after a change of wings. Taps open other
 * windows or ask the lineup service, and the result comes back through the same events.
 */
import { EQUIP_PARTS, type EquipPart, MaterialType } from '@/core/const/items';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { AttireServiceEvent } from '@/core/events/lineup/AttireServiceEvent';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { MountServiceEvent } from '@/core/events/lineup/MountServiceEvent';
import { SpiritServiceEvents } from '@/core/events/lineup/SpiritServiceEvents';
import { WingServiceEvent } from '@/core/events/lineup/WingServiceEvent';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Digits, Image, Label, Node, node, nodes } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CommonPlayerShowPrefabScript } from '../common/CommonPlayerShowPrefabScript';
import { GeneralEquipIconScript } from './equip/GeneralEquipIconScript';
import { GrowthRowScript } from './equip/GrowthRowScript';
import { GeneralBaseScript } from './GeneralBaseScript';

const { General } = LocationIds;

/** What changes the player's figure, by service. */
const LOOK_CHANGES = [
  ['mountService', MountServiceEvent.MountSkinShow, MountServiceEvent.MountSkinActive],
  ['wingService', WingServiceEvent.wingSkinShow, WingServiceEvent.wingSkinActive],
  ['spiritService', SpiritServiceEvents.SpiritPutOn, SpiritServiceEvents.SpiritTakeOff],
  [
    'attireService',
    AttireServiceEvent.FashionArmourShowEvent,
    AttireServiceEvent.FashionWeaponShowEvent,
    AttireServiceEvent.AttireChangeEvent,
  ],
] as const;

/** The equipment tab of the character window: a seat's hero between its eight slots, and its ways to grow. */
export class GeneralEquipScript extends GeneralBaseScript {
  /**
   * EQUIP_PARTS sets the number of slots, and each slot brings its own equipPart, by which
   * equipment and taps find it.
   */
  slots = nodes(GeneralEquipIconScript, EQUIP_PARTS.length);
  figure = node(CommonPlayerShowPrefabScript);
  labelHeroName = node(Label);
  imageHeroRank = node(Image);
  fontPower = node(Digits);
  growthRow = node(GrowthRowScript);
  btnOneKey = node(Node);
  btnUpgrade = node(Node);
  btnRebirth = node(Node);
  btnPills = node(Node);
  btnProperties = node(Node);

  /**
   * Seat 0 is the player, and the other seats hold partners.
   */
  #seat = 0;

  override onAwake(): void {
    const open = LocationUtil.shared;
    // The handlers read the seat when tapped and not now, so registering them once serves
    // whichever seat is shown later.
    for (const slot of this.slots) this.onClick(slot.node, this.#tapSlot, slot.equipPart);
    this.onClick(this.btnOneKey, () => ServiceCenter.battleListService.seatPutOnEquip(this.#seat));
    this.onClick(this.btnUpgrade, () =>
      open.showLocationView(General.GeneralPartnerUpgrade, { uid: this.#hero!.uid }),
    );
    this.onClick(this.btnRebirth, () =>
      open.showLocationView(General.GeneralZhuangsheng, { listindex: this.#seat }),
    );
    this.onClick(this.btnPills, () => open.showLocationView(General.DanYaoMainView));
    // Needs a hero on the seat. HeroHeadListScript turns the window to seat 0 when the partner of
    // the shown seat is taken off.
    this.onClick(this.btnProperties, () => CommonViewUtil.showPropertyShowView(this.#hero!.heroProp));
  }

  override onEnable(): void {
    const { battleListService, equipService, heroService, playerService } = ServiceCenter;
    // The slots flash only when data is exactly true; other redraws leave flash at false.
    this.listen(battleListService, BattleListServiceEvents.EventBattleEquipPutOn, ({ data }) =>
      this.#drawSlots(data === true),
    );
    // Wrapped in a function, so that the event is not taken for the flash argument.
    this.listen(equipService, EquipServiceEvents.GodEquipComposeEvent, () => this.#drawSlots());
    this.listen(heroService, HeroServiceEvents.HeroMaterialUpdate, this.#drawHero);
    this.listen(playerService, PlayerServiceEvent.PlayerReBorn, this.updateRebronBtn);
    for (const [service, ...events] of LOOK_CHANGES)
      for (const event of events) this.listen(ServiceCenter[service], event, this.#drawFigure);
  }

  override onDisable(): void {
    DragonBonesRes.shared.clearGroup(LoadGroup.AvataModelShow);
  }

  override refreshGeneral(seat: number): void {
    if (this.destroyed) return;
    if (seat !== this.#seat) this.attendAnew();
    // Set before the calls below, because all of them read the seat.
    this.#seat = seat;
    this.btnUpgrade.visible = seat !== 0;
    this.updateRebronBtn();
    this.#drawFigure();
    this.#drawSlots();
    this.#drawHero();
  }

  /** The price is the popup's affair. */
  updateRebronBtn(): void {
    const { playerService, cfgService } = ServiceCenter;
    const { getUserRebornInfo } = cfgService.userContainer;
    const count = GeneralUtil.getCurrentReBornNum();
    // Without a row for the present count the right side is undefined, so the level can't match
    // and the button stays hidden.
    const isAtCap = playerService.userInfo.level === getUserRebornInfo(count)?.cfgData.maxlv;
    // Four things must hold: the player's seat, the level exactly at maxlv, a row for the next
    // rebirth, and experience that is not below the need. With a maxlv of 124, level 123 hides the
    // button, and so does level 124 with a surplusExp of -1, while 0 is enough.
    const isDue =
      this.#seat === 0 && isAtCap && !!getUserRebornInfo(count + 1) && playerService.surplusExp >= 0;
    this.btnRebirth.visible = isDue;
    // Sent on each update while the rebirth is due, not just when the button first appears.
    if (isDue) GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhuanshenBtnShow);
  }

  protected override guideNodes(): Node[] {
    const { btnLeft, btnRight, buttons } = this.growthRow;
    // Positions matter, because guide steps name a node by its number. The growth buttons stand
    // last, so that their count shifts none of the others.
    return [this.btnOneKey, btnLeft, btnRight, this.btnUpgrade, this.btnPills, this.btnRebirth, ...buttons];
  }

  get #record() {
    return ServiceCenter.battleListService.getFighterInfoByIndex(this.#seat);
  }

  get #hero() {
    return ServiceCenter.heroService.getUserHeroByUid(this.#record?.heroUid);
  }

  #drawFigure(): void {
    // The player is drawn by uid, a partner by materialId. A seat without a hero keeps the figure
    // drawn before.
    if (this.#seat === 0) this.figure.updatePlayerByUid(ServiceCenter.playerService.userInfo.uid);
    else if (this.#hero) this.figure.updateHero(this.#hero.materialId);
  }

  #drawSlots(flash = false): void {
    const record = this.#record;
    if (!record) return;
    for (const slot of this.slots) slot.updateView(record.getEquipPartInfo(slot.equipPart), flash);
  }

  #drawHero(): void {
    const hero = this.#hero;
    if (!hero) return;
    const isLead = this.#seat === 0;
    const { name, qual } = hero.define.cfgData;
    this.labelHeroName.text = isLead ? ServiceCenter.playerService.userInfo.nick : name;
    this.labelHeroName.color = isLead ? onLacquer.accent : onLacquer.quality[qual];
    this.imageHeroRank.visible = !isLead;
    // The player has no rank title, so the skin is left alone while the image is hidden.
    if (!isLead) this.imageHeroRank.skin = hero.define.heroQuaTitle;
    // Rounded up, so a power of 1200.2 reads 1201.
    this.fontPower.value = Math.ceil(hero.power);
  }

  #tapSlot(part: EquipPart): void {
    // A missing uid and a uid of 0 both count as an empty slot, which offers equipment to put on
    // instead of showing details.
    const uid = this.#record?.getEquip(part);
    if (uid)
      CommonViewUtil.showCommonEquipInfoView({ type: MaterialType.Equip, uid, part, seatId: this.#seat });
    else CommonViewUtil.showCommonEquipChangeView(MaterialType.Equip, part, this.#seat);
  }
}

/*
 * Runs the bag in three modes that share one list: browsing opens a partner's window, lineup edits
 * a draft of the seats, and decomposing ticks partners to give up. A change of mode goes through
 * #enter, which sets the mode and then draws, since the draw takes the item style, the hidden
 * partners and the marks from it. Seats and marks in lineup mode come from LineupDraft, which
 * lives outside this window and reaches the server on save or on closing. Answers from the
 * services come back as events that draw again.
 */
import { GameConst } from '@/core/const/GameConst';
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { Tips } from '@/core/Tips';
import { Label, Node, node, nodes, tweens } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PARTNER_SEATS } from '@/services/seat/seats';
import { Spared } from '../kit/Spared';
import { LineupDraft } from './LineupDraft';
import { PartnerMainSeatInfo } from './PartnerMainSeatInfo';
import { BagMode } from './PartnerPackItemScript';

const { Partner } = LocationIds;
const QUALITIES = [Quality.Green, Quality.Blue, Quality.Purple, Quality.Orange, Quality.Red];
const SEAT_ROW_HEIGHT = 170;
const SLIDE_MS = 250;

const tellGuide = (trigger: GuideTrigger, param?: number) =>
  GuideManager.getInstance().onTrigger(trigger, param);

/** The partner bag: to browse, to seat partners from, and to decompose. */
export class PartnerMainView extends ViewScriptBase {
  btnMerge = node(Node);
  btnBonds = node(Node);
  btnQualities = nodes(Node, QUALITIES.length);
  imageMarkers = nodes(Node, QUALITIES.length);
  labelCount = node(Label);
  boxSeats = node(Node);
  seats = nodes(PartnerMainSeatInfo, PARTNER_SEATS.length);
  boxBag = node(Node);
  bag = node(CustomListScript<number | undefined>);
  layers = nodes(Node);
  boxBrowse = node(Node);
  btnLineup = node(Node);
  btnDecompose = node(Node);
  btnSave = node(Node);
  boxDecompose = node(Node);
  tickGreen = node(CustomRadio);
  tickBlue = node(CustomRadio);
  btnConfirm = node(Node);

  #mode = BagMode.Browse;
  /** 0 is all. */
  #quality = 0;
  /** Until he has decomposed the others. */
  readonly #spared = new Spared();

  override onAwake(): void {
    // Set before the first draw, because the cells lend their parts to these layers.
    this.bag.renderContainers = this.layers;
    LineupDraft.reload();
    this.#bindButtons();
    this.#bindTicks();
    const { battleListService, heroService } = ServiceCenter;
    this.listen(battleListService, BattleListServiceEvents.EventBattleHeroPutOn, () => {
      // The draft is reloaded first, as entering the mode draws the seats from it.
      LineupDraft.reload();
      this.#enter(BagMode.Browse);
    });
    this.listen(heroService, HeroServiceEvents.HeroDecomposeEvent, () => {
      this.#enter(BagMode.Browse);
      this.bag.scrollToItem(0);
    });
    const { HeroMixEvent, HeroAwakeEvent, HeroRebronEvent } = HeroServiceEvents;
    // These events can come while partners are being ticked, so they go to #follow, which keeps
    // the ticks, and leave the mode as it is.
    for (const event of [HeroMixEvent, HeroAwakeEvent, HeroRebronEvent] as string[])
      this.listen(heroService, event, this.#follow);
  }

  override onEnable(): void {
    this.bag.setSelectHandler((index, uid) => this.#tapCell(index, uid));
    this.#enter(BagMode.Browse);
  }

  override close(): void {
    // An unchanged draft sends nothing. The window closes without waiting for the answer.
    if (LineupDraft.isChanged) void ServiceCenter.battleListService.seatHeroPutOn(LineupDraft.seats);
    super.close();
  }

  /** A quality that is picked out hides the cells that the guide means, so its button comes first. */
  override getGuideNode(index: number): Node | undefined {
    // Index 101 is the first seat, 0 to 2 are the three buttons, and 3 is the first cell of the
    // bag. With no quality picked out indexOf gives -1, which finds no button, so the cell is
    // returned.
    if (index > 100) return this.seats[index - 101]?.node;
    if (index < 3) return [this.btnLineup, this.btnMerge, this.btnClose][index];
    return this.btnQualities[QUALITIES.indexOf(this.#quality)] ?? this.bag.getItemByIndex(index - 3);
  }

  #bindButtons(): void {
    const open = (id: number) => LocationUtil.shared.showLocationView(id);
    this.onClick(this.btnMerge, open, Partner.PartnerHetiView);
    this.onClick(this.btnBonds, open, Partner.PartnerJibanView);
    this.onClick(this.btnLineup, this.#enter, BagMode.Lineup);
    this.onClick(this.btnDecompose, this.#enter, BagMode.Decompose);
    this.onClick(this.btnSave, this.#save);
    this.onClick(this.btnConfirm, this.#decompose);
    // A second tap on the same quality would lift the filter again, so a hasty double tap has to
    // count once.
    for (const [index, button] of this.btnQualities.entries())
      this.onFirstClick(button, this.#filter, QUALITIES[index]);
    // The next partner moves up to the seat.
    for (const [index, seat] of this.seats.entries()) this.onFirstClick(seat.node, this.#tapSeat, index);
  }

  #bindTicks(): void {
    const { heroService } = ServiceCenter;
    // Both ticks are set before their listeners exist, so setting them up writes nothing back to
    // the service.
    this.tickGreen.selected = heroService.getDecomposeN();
    this.tickBlue.selected = heroService.getDecomposeR();
    for (const tick of [this.tickGreen, this.tickBlue]) {
      this.listen(tick.node, CustomListEvents.CustomSelectChange, () => {
        // Either tick stores both settings and then marks the cells by the new rule, which
        // replaces ticks made by hand; partners that were spared stay out.
        heroService.setDecomposeN(this.tickGreen.selected);
        heroService.setDecomposeR(this.tickBlue.selected);
        this.#markCells();
      });
    }
  }

  #enter(mode: BagMode): void {
    this.#mode = mode;
    this.boxBrowse.visible = mode === BagMode.Browse;
    this.boxSeats.visible = this.btnSave.visible = mode === BagMode.Lineup;
    this.boxDecompose.visible = mode === BagMode.Decompose;
    // Lineup mode moves the bag down by one row to make room for the seats; the other modes bring
    // it back to 0.
    this.#slideBag(mode === BagMode.Lineup ? SEAT_ROW_HEIGHT : 0);
    this.#draw();
  }

  /** Its foot stays where it is, so that the last cells can still be reached. */
  #slideBag(y: number): void {
    const bag = this.boxBag;
    // The position alone is not enough: right after a tap on lineup y is still 0 while the bag is
    // about to slide to 170, and going back must stop that slide.
    if (bag.y === y && !tweens.has(bag)) return;
    // The guide hears of the lineup once the bag has arrived below the seats; sliding back tells
    // it nothing.
    const done = y > 0 ? () => tellGuide(GuideTrigger.TriggerHeroShanzhenBtnClick) : undefined;
    tweens.clear(bag);
    // Position and height change by opposite amounts. With y 0 and height 800, a slide to 170 aims
    // at height 630, and 170 + 630 is 800 again. Stopped halfway at 60 and 740, it still aims at
    // 630.
    tweens.to(bag, { y, height: bag.y + bag.height - y }, SLIDE_MS, { done });
  }

  #filter(quality: number): void {
    // Tapping the quality that is already picked out goes back to 0, all partners.
    this.#quality = quality === this.#quality ? 0 : quality;
    this.#draw();
    this.bag.scrollToItem(0);
  }

  #draw(): void {
    const { battleListService, heroService } = ServiceCenter;
    const most = GameConst.hero_pack_max;
    const partners = heroService.getUserHerosByQua(this.#quality);
    // Decomposing leaves out the partners in the saved lineup, not those in the draft. The count
    // above the bag still includes them.
    const hidden = this.#mode === BagMode.Decompose ? battleListService.getOnlineHeros() : [];
    const listed = partners.filter(uid => !hidden.includes(uid));
    for (const [index, marker] of this.imageMarkers.entries())
      marker.visible = QUALITIES[index] === this.#quality;
    this.labelCount.text = `${partners.length}/${most}`;
    this.bag.itemStyle = this.#mode;
    // Places without a partner become undefined, which a cell draws as empty: 7 partners with room
    // for 200 give 193 empty cells. Partners beyond the limit still get a cell.
    this.bag.setParam(Array.from({ length: Math.max(most, listed.length) }, (_, index) => listed[index]));
    // Comes before the seats and marks, since both are read from the draft; the marks also need
    // the new list data.
    LineupDraft.dropLost();
    this.#drawSeats();
    this.#markCells();
  }

  /** A late answer about another partner leaves the ticks as they are. */
  #follow(): void {
    // Read before the draw, which marks the cells by the default rule. The ticks are put back by
    // uid because a partner's index may have changed, and a uid that is gone simply matches
    // nothing.
    const ticked = this.bag.getSelectedDatas();
    this.#draw();
    if (this.#mode === BagMode.Decompose) this.#markCells(uid => ticked.includes(uid));
  }

  #drawSeats(): void {
    for (const [index, seat] of PARTNER_SEATS.entries())
      this.seats[index].show(seat, LineupDraft.seats[seat]);
  }

  #markCells(isMarked = (uid: number) => this.#isMarked(uid)): void {
    this.bag.clearAllSelectItem();
    for (const [index, uid] of this.bag.getDataSource().entries())
      if (uid !== undefined && isMarked(uid)) this.bag.selectItem(index, false);
  }

  #isMarked(uid: number): boolean {
    if (this.#mode === BagMode.Lineup) return LineupDraft.partners.includes(uid);
    const { heroService } = ServiceCenter;
    // Here only decomposing is left. Of those not away and not spared, green and blue follow their
    // ticks; a higher quality is ticked by hand alone.
    if (this.#mode === BagMode.Browse || heroService.isAway(uid) || this.#spared.has(uid)) return false;
    const { qual } = heroService.getUserHeroByUid(uid)!.define.cfgData;
    return qual === Quality.Green
      ? heroService.getDecomposeN()
      : qual === Quality.Blue && heroService.getDecomposeR();
  }

  /** Runs before the list toggles the cell. */
  #tapCell(index: number, uid: number | undefined): void {
    const userHero = ServiceCenter.heroService.getUserHeroByUid(uid);
    if (this.#mode === BagMode.Browse && userHero)
      LocationUtil.shared.showLocationView(Partner.PartnerInfoView, { userHero });
    if (this.#mode === BagMode.Lineup) {
      const isTaken = userHero !== null && this.#toggle(userHero.uid);
      // A refused partner or an empty cell must not be toggled by the list afterwards, or its mark
      // would differ from the draft. Such a tap is not reported to the guide either.
      this.bag.getItemListScriptByIndex(index)!.selectEnabled = isTaken;
      if (!isTaken) return;
    }
    // Taps are remembered by uid, so a partner unticked by hand stays unticked when the cells are
    // marked again.
    if (this.#mode === BagMode.Decompose && userHero) this.#spared.hear(this.bag, index, userHero.uid);
    tellGuide(GuideTrigger.TriggerHeroPackageItemClick);
  }

  /** Takes a partner off or puts it on; false, with a tip, where it can't be. */
  #toggle(uid: number): boolean {
    const isSeated = LineupDraft.partners.includes(uid);
    // Taking off is never refused; the draft is asked for objections when a partner is to be put
    // on.
    const objection = isSeated ? undefined : LineupDraft.objectionTo(uid);
    if (objection) Tips.shared.showTips(objection);
    else if (isSeated) LineupDraft.takeOff(uid);
    else LineupDraft.putOn(uid);
    this.#drawSeats();
    return !objection;
  }

  #tapSeat(index: number): void {
    const uid = LineupDraft.partners[index];
    if (uid !== undefined) this.#toggle(uid);
    // A tap on a seat bypasses the list, which therefore toggles nothing by itself; the marks have
    // to be drawn from the draft.
    this.#markCells();
    tellGuide(GuideTrigger.TriggerHeroItemClick, index);
  }

  #save(): Promise<unknown> {
    tellGuide(GuideTrigger.TriggerHeroShanzhenSaveClick);
    // The draft is not touched here: the put-on event reloads it and returns to browsing.
    return ServiceCenter.battleListService.seatHeroPutOn(LineupDraft.seats);
  }

  async #decompose(): Promise<void> {
    const uids = this.bag.getSelectedDatas().filter(uid => uid !== undefined);
    if (uids.length === 0) Tips.shared.showTips('请选择需要分解的伙伴');
    else if (await ServiceCenter.heroService.heroDecompose(uids)) this.#spared.clear();
  }
}

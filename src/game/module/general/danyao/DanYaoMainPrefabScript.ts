/*
 * Lets a player pick a pill and take it for a seat or for the pets. updateOnwer names the owner
 * and has to come first, since enabling the panel only starts the listeners and draws nothing.
 * Choosing a pill, a change in the bag or level, and the owner's update event all lead to the same
 * full redraw. Taking a pill only sends the request; the new counts appear when the service
 * reports them.
 */
import { powerOf, propertyText } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Digits, Label, type Node, node, nodes, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { PILL_CELLS, PILL_KEYS, pillItem, pillLimit, pillProperties } from '@/services/pill/pills';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { RedBallScript } from '../../core/redball/RedBallScript';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { DanYaoIconScript } from './DanYaoIconScript';

/** The six pills of a seat or of the pets: what has been taken, what it gives, and the button that takes one more. */
export class DanYaoMainPrefabScript extends Script {
  cells = nodes(DanYaoIconScript, PILL_CELLS.length);
  imageRed = nodes(RedBallScript, PILL_CELLS.length);
  chosen = node(DanYaoIconScript);
  fontPower = node(Digits);
  values = node(PropertyRowsScript);
  labelLimit = node(Label);
  btnUser = node(Button);

  /** None for the pets. */
  #seat: number | undefined;
  #pillId = 1;

  override onAwake(): void {
    // Cells count from 0 and pill ids from 1, so cell 0 stands for pill 1.
    for (const [index, cell] of this.cells.entries()) this.onClick(cell.node, this.#choose, index + 1);
    this.onClick(this.chosen.node, this.#explain);
    this.onClick(this.btnUser, this.#take);
  }

  override onEnable(): void {
    const { battleListService, petService } = ServiceCenter;
    this.listen(battleListService, BattleListServiceEvents.SeatMedicineUpdate, this.#draw);
    this.listen(petService, PetsServiceEvents.PetDanYaoUpdate, this.#draw);
    // A missing pill can be bought over this panel.
    listenToBag(this, this.#draw);
    listenToLevel(this, this.#draw);
  }

  updateOnwer(owner: MaterialType.Hero | MaterialType.Pet, seat = 0): void {
    // Seat 0 is a real seat, so the pets are marked by undefined, and the checks compare with that
    // instead of testing for a falsy value.
    this.#seat = owner === MaterialType.Hero ? seat : undefined;
    // After the seat is set, because the redraw it starts reads the owner's counts.
    this.#choose(1);
    for (const dot of this.imageRed) dot.refreshRedBall();
  }

  /** The button, or another pill where the chosen one can't be taken. */
  get nextPress(): Node {
    // The chosen pill goes first; otherwise the first one ready is taken. With pill 3 chosen but
    // not ready and pill 5 ready, the result is cell 4.
    const ready = this.checkItemRed(this.#pillId - 1)
      ? -1
      : PILL_CELLS.findIndex(pill => this.checkItemRed(pill));
    // An index of -1 finds no cell, so the button is returned both when the chosen pill is ready
    // and when none is.
    return this.cells[ready]?.node ?? this.btnUser;
  }

  /**
   * Takes the cell's index from 0, not the pill id.
   */
  checkItemRed(index: number): boolean {
    const { petService, playerService } = ServiceCenter;
    return this.#seat === undefined
      ? petService.checkDanYaoRed(index)
      : playerService.checkDanYaoRed(this.#seat, index);
  }

  get #item() {
    return pillItem(ServiceCenter.cfgService, this.#pillId, 0);
  }

  get #state() {
    const { battleListService, cfgService, petService, playerService } = ServiceCenter;
    const owner = this.#seat === undefined ? petService : battleListService.getFighterInfoByIndex(this.#seat);
    // An owner without a record, or a pill never taken, counts as 0 taken.
    const all = owner?.medicineDict ?? {};
    const taken = all[this.#pillId] ?? 0;
    // The limit follows the player's level, also for partners and pets, which is why a level
    // change redraws the panel.
    const limit = pillLimit(cfgService, playerService.userInfo.level, this.#pillId);
    return { all, taken, limit, isFull: taken >= limit };
  }

  #choose(pillId: number): void {
    this.#pillId = pillId;
    this.#draw();
  }

  #draw(): void {
    for (const [index, cell] of this.cells.entries()) {
      cell.updateView(index + 1);
      cell.setSelect(index + 1 === this.#pillId);
    }
    this.chosen.updateView(this.#pillId);

    const { all, taken, limit, isFull } = this.#state;
    const now = pillProperties(ServiceCenter.cfgService, all);
    // A copy with one more of the chosen pill, so the owner's counts stay untouched. With 3 of
    // pill 1 taken and pill 2 chosen, it holds 3 and 1.
    const next = pillProperties(ServiceCenter.cfgService, { ...all, [this.#pillId]: taken + 1 });
    this.values.showLines(
      PILL_KEYS.map(key => ({
        key,
        now: `+${propertyText(key, now[key])}`,
        next: isFull ? undefined : `+${propertyText(key, next[key])}`,
      })),
    );
    this.fontPower.value = powerOf(now);
    this.labelLimit.text = `${taken}/${limit}`;
    this.labelLimit.color = isFull ? onLacquer.accent : onLacquer.good;
    this.btnUser.caption = isFull ? 'MAX' : LANG('danyao.use');
  }

  #explain(): void {
    LocationUtil.shared.showLocationView(LocationIds.Package.PackageItemShowView, { info: this.#item });
  }

  async #take(): Promise<void> {
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerDanyaoUseClick);
    // The stock is checked before the limit, so a player with no pill gets the lack panel even
    // when the limit is reached.
    if (MaterialUtil.getMeterialCount(this.#item) === 0) CommonViewUtil.showPropLackPanel(this.#item);
    else if (this.#state.isFull) Tips.shared.showTips(LANG('danyao.full'));
    else if (this.#seat === undefined) await ServiceCenter.petService.petMedicine(this.#pillId);
    else await ServiceCenter.battleListService.seatMedicine(this.#seat, this.#pillId);
  }
}

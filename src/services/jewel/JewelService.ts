/*
 * Answers what the jewels in the bag can do for the holes of the seats, and sends the requests
 * that put them on, take them off or merge them. Replies bring the changed seat, which is handed
 * to the lineup service before an event tells the windows. The red dot checks build on one
 * another, from a single hole through a part and a seat up to the whole lineup. What the windows
 * have chosen is kept here as well, apart from the bag.
 */
import { JewelComposeFrom, type JewelOpenFrom } from '@/core/const/equipment/jewel';
import { type EquipPart, MaterialType } from '@/core/const/items';
import { JewelServiceEvents as Events } from '@/core/events/equipment/JewelServiceEvents';
import { msgSeat } from '@/generated/messages';
import type { About } from '../asks';
import { BagKindService } from '../bag/BagKindService';
import type { UserJewel } from '../bag/stacks';
import { CYCLE } from '../forge/forgeRules';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';
import { isHoleOpen, JEWELS, oneHole } from './holes';
import { HOLES, type HoleRule, lowerWorth, planMerge } from './jewelRules';

/** A stack of the bag, offered for the chosen hole of a seat or of the pets. */
export interface JewelChoice {
  jewelInfo: UserJewel;
  openType: JewelOpenFrom;
}

/**
 * Looked up at each call rather than while the module loads, when the service need not be
 * registered yet.
 */
const lineup = () => ServiceCenter.battleListService;

/** The jewels in the bag, their requests for the seats, and what the jewel windows have chosen. */
export class JewelService extends BagKindService<UserJewel> {
  readonly materialType = MaterialType.Jewel;
  /**
   * Before anything is chosen, the part is the last one of the forge cycle, and neither a hole nor
   * a jewel is set.
   */
  readonly #chosen = this.perLogin(() => ({
    part: CYCLE.at(-1)!,
    hole: undefined as number | undefined,
    jewelId: undefined as number | undefined,
    origin: JewelComposeFrom.ForgeCompose,
  }));

  getPartId(): EquipPart {
    return this.#chosen.part;
  }

  setPartId(part: EquipPart): void {
    this.#chosen.part = part;
    // Of the setters for the chosen values, this is the one that tells listeners; the others store
    // silently.
    this.dispatchEvent(Events.ForgeJewelPartChangedEvent);
  }

  getJewelIdx(): number | undefined {
    return this.#chosen.hole;
  }

  setJewelIdx(hole: number): void {
    this.#chosen.hole = hole;
  }

  getUpgradeJewelId(): number | undefined {
    return this.#chosen.jewelId;
  }

  setUpgradeJewelId(jewelId: number): void {
    this.#chosen.jewelId = jewelId;
  }

  getJewelComposeType(): JewelComposeFrom {
    return this.#chosen.origin;
  }

  setJewelComposeType(origin: JewelComposeFrom): void {
    this.#chosen.origin = origin;
  }

  /** By rising level. */
  getUserJewelByStype(stype: number): UserJewel[] {
    const rows = ServiceCenter.cfgService.materialContainer.jewelMap.where({ stype });
    // Levels of which the bag holds no stack drop out, so the list can be empty. The rows' order
    // is kept, and `#highestLevel` relies on it.
    return rows.flatMap(row => this.getUserMaterialById(row.cfgData.id) ?? []);
  }

  getUerJewelsByOpenType(stype: number, openType: JewelOpenFrom): JewelChoice[] {
    return this.getUserJewelByStype(stype).map(jewelInfo => ({ jewelInfo, openType }));
  }

  getComposeJewelCount(stype: number, level: number): number {
    return lowerWorth(this.getUserJewelByStype(stype), level);
  }

  /** The jewels of level 1 that are missing to make `count` of the level above a jewel. */
  getMissingCount(jewelId: number, origin: JewelComposeFrom, count = 1): number {
    // The id must belong to a known jewel; `checkJewelUpgradeRed` makes sure of that before it
    // asks.
    const { stype, level } = this.getMaterialById(jewelId)!.cfgData;
    // Whatever doesn't start from the bag is planned as a jewel that sits in a hole, and so isn't
    // among the stacks passed along.
    const isInHole = origin !== JewelComposeFrom.PackCompose;
    return planMerge(this.getUserJewelByStype(stype), level, count, isInHole).toBuy;
  }

  /** With only a seat, the server fills its holes with the best there is by then. */
  seatJewelPutOn(seatId: number, partsId?: number, jewelIdx?: number, jewelId?: number) {
    const keep = ({ seat }: msgSeat.SCSeatJewelPutOn) => {
      // The lineup takes over the seat first, so that listeners to the event already see the new
      // jewels.
      lineup().applySeat(seat);
      this.dispatchEvent(Events.JewelPutOnEvent);
    };
    const ask = (about: About) =>
      this.ask(msgSeat.CSSeatJewelPutOn, { seatId, partsId, jewelIdx, jewelId }, keep, about);
    // Without a part the request concerns all jewels and goes through `inTurn` under `JEWELS`, the
    // same subject that merging uses. With a part it concerns a single hole, so `jewelIdx` should
    // be given too.
    return partsId === undefined
      ? this.inTurn(JEWELS, () => ask(JEWELS))
      : ask(oneHole(seatId, partsId, jewelIdx));
  }

  seatJewelTakeOff(seatId: number, jewelIdx: number, partsId: number) {
    const keep = ({ seat }: msgSeat.SCSeatJewelTakeOff) => {
      lineup().applySeat(seat);
      this.dispatchEvent(Events.JewelTakeOffEvent);
    };
    const about = oneHole(seatId, partsId, jewelIdx);
    return this.ask(msgSeat.CSSeatJewelTakeOff, { seatId, partsId, jewelIdx }, keep, about);
  }

  /** Names either a hole, or with `jewelId` the jewel to be made in the bag. */
  seatJewelCompose(
    isBuy: boolean,
    num: number,
    seatId?: number,
    partsId?: number,
    jewelIdx?: number,
    jewelId?: number,
  ) {
    const fields = { isBuy, num, seatId, partsId, jewelIdx, jewelId };
    const keep = ({ seat, awards, cirtNum }: msgSeat.SCSeatJewelCompose) => {
      if (seat) lineup().applySeat(seat);
      // A reply with a seat means a hole was named, so `partsId` and `jewelIdx` are set and the
      // new jewel is read from that hole. Otherwise it was made in the bag, and the id asked for
      // is the result.
      const made = seat ? seat.partsDict[partsId!].jewelDict[jewelIdx!] : jewelId!;
      this.dispatchEvent(Events.JewelComposeEvent, { awards, jewelId: made, cirtNum });
    };
    return this.ask(msgSeat.CSSeatJewelCompose, fields, keep, JEWELS);
  }

  checkJewelUpgradeRed(jewelId: number | undefined, origin: JewelComposeFrom): boolean {
    // No id, an id of 0, an unknown jewel and one without a next level all count as not
    // upgradable.
    if (!jewelId || !this.getMaterialById(jewelId)?.cfgData.next) return false;
    // Nothing to buy means that the bag alone covers the merge.
    return this.getMissingCount(jewelId, origin) === 0;
  }

  checkJewelChangeRed(jewelId: number): boolean {
    const jewel = this.getMaterialById(jewelId)?.cfgData;
    // Strictly higher: with a best of level 5 in the bag, a jewel of level 5 stays and one of
    // level 4 lights the dot.
    return jewel !== undefined && this.#highestLevel(jewel.stype) > jewel.level;
  }

  /** Whether the bag has a jewel for an open, empty hole, or a better one for a filled hole. */
  checkJewelPutOnRed(rule: HoleRule, jewelId: number | undefined): boolean {
    // For an empty hole any jewel of the type the hole takes will do, as an empty bag gives 0. A
    // filled hole isn't asked whether it is open.
    return jewelId
      ? this.checkJewelChangeRed(jewelId)
      : isHoleOpen(rule) && this.#highestLevel(rule.type) > 0;
  }

  /** A filled hole asks for an upgrade, or in change mode for a better jewel. */
  checkForgeJewelRedByJewelIdx(seat: number, part: number, hole: number, changeMode = false): boolean {
    // Without a fighter on the seat the hole reads as empty; `checkForgeJewelRedBySeatId` turns
    // such seats away beforehand.
    const jewelId = lineup().getFighterInfoByIndex(seat)?.getEquipPartInfo(part).jewelDict[hole];
    if (jewelId && !changeMode) return this.checkJewelUpgradeRed(jewelId, JewelComposeFrom.ForgeCompose);
    // The part must have a row in the jewel table, as the parts of `CYCLE` are expected to.
    const rule = ServiceCenter.cfgService.forgetContainer.getEquipJewelById(part)!.getJewel(hole);
    return this.checkJewelPutOnRed(rule, jewelId);
  }

  checkForgeJewelRedByPartId(seat: number, part: number, changeMode = false): boolean {
    return HOLES.some(hole => this.checkForgeJewelRedByJewelIdx(seat, part, hole, changeMode));
  }

  checkForgeJewelRedBySeatId(seat: number, changeMode = false): boolean {
    // Jewels for a seat without a hero never light a dot.
    if (!lineup().isHaveHeroBySeatId(seat)) return false;
    return CYCLE.some(part => this.checkForgeJewelRedByPartId(seat, part, changeMode));
  }

  checkForgeJewelRedInfo(): boolean {
    // Runs outside change mode, so filled holes light up for a merge and not for a better jewel in
    // the bag.
    return SEATS.some(seat => this.checkForgeJewelRedBySeatId(seat));
  }

  checkForgeJewelOnkeyPutRedInfo(): boolean {
    // Change mode, because filling a whole seat at once puts on jewels from the bag and merges
    // none; a possible upgrade must not light this dot.
    return this.checkForgeJewelRedBySeatId(lineup().currentListIndex, true);
  }

  #highestLevel(stype: number): number {
    // The list rises by level, so its last stack is the best. An empty list gives 0, below any
    // real level, which lets callers compare without a special case.
    return this.getUserJewelByStype(stype).at(-1)?.define.cfgData.level ?? 0;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    jewelService: JewelService;
  }
}
registerService('jewelService', JewelService, { place: 8 });

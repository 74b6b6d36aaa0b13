/*
 * Keeps the lineup's seats as the server last reported them and sends the requests that change
 * them. A query at the start fills the list; after that, replies bring changed seats, which
 * replace the old records whole. Most requests go through `#change`, which stores the seat first
 * and then announces what happened, so listeners read the new state. The lookups and red-dot
 * checks work on this same list and ask the server nothing.
 */
import { PartCheck } from '@/core/const/equipment/equip';
import { BattleListServiceEvents as Events } from '@/core/events/equipment/BattleListServiceEvents';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { PatternServiceEvents } from '@/core/events/equipment/PatternServiceEvents';
import { msgSeat } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { BattleListRedHandler } from '../meridian/BattleListRedHandler';
import { checkSetRed } from '../partset/seatSets';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { FighterInfo } from './FighterInfo';
import { PARTNER_SEATS, type SeatMap } from './seats';

/** The four lineup seats with all that grows on them, and the seat that the open windows work on. */
export class BattleListService extends ServiceBase {
  readonly #lineup = this.perLogin(() => ({
    seats: [] as FighterInfo[],
    current: 0,
    meridians: new BattleListRedHandler(this),
  }));

  override init(): void {
    super.init();
    this.queryBattleListInfo();
  }

  /**
   * Made together with the lineup's state, so read it here each time rather than keep it across
   * logins.
   */
  get battleListRedHandler(): BattleListRedHandler {
    return this.#lineup.meridians;
  }

  get currentListIndex(): number {
    return this.#lineup.current;
  }

  /** Listeners hear of it also when the seat stays the same. */
  setCurrentListIndex(seat: number): void {
    this.#lineup.current = seat;
    this.dispatchEvent(Events.EventListSelectedChange);
  }

  /**
   * The live list, not a copy. Later seat changes show in it, but a new seat query puts another
   * array in its place.
   */
  getBattleInfoList(): readonly FighterInfo[] {
    return this.#lineup.seats;
  }

  /**
   * `seat` must be the record's own `battleIndex`: this writes by position, while
   * `getFighterInfoByIndex` searches by that field. A mismatch would overwrite another seat's
   * record.
   */
  setBattleInfoList(seat: number, record: FighterInfo): void {
    this.#lineup.seats[seat] = record;
    this.dispatchEvent(Events.BattleListInfoChangedEvent);
  }

  /** Takes the seat that a reply carries, also one to another service. */
  applySeat(seat: msgSeat.Seat): void {
    // A new record is built each time, so one that a caller kept from before doesn't follow the
    // change.
    this.setBattleInfoList(seat.id, new FighterInfo().parseJson(seat));
  }

  getFighterInfoByIndex(seat: number): FighterInfo | null {
    return this.#lineup.seats.find(record => record.battleIndex === seat) ?? null;
  }

  getBattleUnitInfoByHeroUid(uid: number): FighterInfo | null {
    return this.#lineup.seats.find(record => record.heroUid === uid) ?? null;
  }

  /** The uid of the hero on a seat; none for an empty seat, as 0 is a hero too. */
  getHeroUid(seat: number): number | undefined {
    return this.getFighterInfoByIndex(seat)?.heroUid;
  }

  isHaveHeroBySeatId(seat: number): boolean {
    return this.getHeroUid(seat) !== undefined;
  }

  getOnlineHeros(): number[] {
    // `??` drops empty seats but keeps uid 0: uids 0, undefined and 7 give [0, 7].
    return this.#lineup.seats.flatMap(record => record.heroUid ?? []);
  }

  getHeroBattleMap(): SeatMap {
    // Empty seats get no key at all, which is how `getExitPutOnHeroSeat` recognises them. Hero 0
    // on seat 0 and hero 7 on seat 2 give {0: 0, 2: 7}.
    const taken = this.#lineup.seats.filter(record => record.heroUid !== undefined);
    return Object.fromEntries(taken.map(record => [record.battleIndex, record.heroUid!]));
  }

  /** The first partner seat that is empty in a lineup. */
  getExitPutOnHeroSeat(lineup: SeatMap): number | null {
    // Reads the lineup it is handed, not the stored one, so it also works on a choice that isn't
    // saved yet. Null means that all partner seats are taken.
    return PARTNER_SEATS.find(seat => lineup[seat] === undefined) ?? null;
  }

  /** The uids of all worn equipment. */
  getOnlineEquips(): number[] {
    return this.#lineup.seats.flatMap(record => record.onlineEquipUids);
  }

  /** Whether a spare piece would fill a seat's part or better what it holds; a mode asks only one of the two. */
  checkEquipPartRed(seat: number, part: number, mode?: PartCheck): boolean {
    const record = this.getFighterInfoByIndex(seat);
    // A seat without a hero shows no dot, whatever spares there are.
    if (record?.heroUid === undefined) return false;
    const worn = record.getEquip(part);
    // A worn piece rules out `Bare`, and an empty part rules out `Better`. Without a mode neither
    // matches, and both cases go on to the search for a spare.
    if (mode === (worn ? PartCheck.Bare : PartCheck.Better)) return false;
    return ServiceCenter.equipService.hasSpareAbove(part, worn);
  }

  /**
   * Until the reply comes the list is empty: lookups by seat or uid give null, and the lists of
   * uids are empty.
   */
  queryBattleListInfo(): void {
    this.startQuery(msgSeat.CSSeatQuery, {}, ({ seats }) => {
      // Replaces all seats in one go and, unlike `setBattleInfoList`, dispatches no event here.
      // The reply's order becomes the position in the list, so it has to match the seat ids.
      this.#lineup.seats = seats.map(seat => new FighterInfo().parseJson(seat));
    });
  }

  /** Saves the whole wanted lineup. */
  seatHeroPutOn(putOnDict: SeatMap) {
    return this.ask(msgSeat.CSSeatPutOnHero, { putOnDict }, ({ seats }) => {
      // Seats in the reply that aren't partner seats are passed over. Each one taken dispatches
      // `BattleListInfoChangedEvent`, at which point later seats may still be old;
      // `EventBattleHeroPutOn` follows once all are stored.
      for (const seat of seats) if (PARTNER_SEATS.includes(seat.id)) this.applySeat(seat);
      this.dispatchEvent(Events.EventBattleHeroPutOn);
    });
  }

  /** Without a piece, the server puts on the best of everything. */
  seatPutOnEquip(seatId: number, equipUid?: number) {
    // The event's data is true when the server chose the pieces, and false when one piece was
    // named.
    return this.#change(msgSeat.CSSeatPutOnEquip, { seatId, equipUid }, () =>
      this.dispatchEvent(Events.EventBattleEquipPutOn, equipUid === undefined),
    );
  }

  /**
   * Shares its event with putting on, but sends no data along.
   */
  seatTakeOffEquip(seatId: number, partsId: number) {
    return this.#change(msgSeat.CSSeatTakeOffEquip, { seatId, partsId }, Events.EventBattleEquipPutOn);
  }

  seatGodEquipCompose(seatId: number, equipId: number) {
    // Dispatched on `equipService`, so listeners for the composed piece must listen there, not
    // here.
    return this.#change(msgSeat.CSSeatEquipCompose, { seatId, equipId }, ({ equip }) =>
      ServiceCenter.equipService.dispatchEvent(EquipServiceEvents.GodEquipNotify, equip),
    );
  }

  getSeatVein(seatId: number) {
    return this.#change(msgSeat.CSSeatVein, { seatId }, Events.EventBattleSeatVein);
  }

  xinfaActivate(seatId: number, xinfaId: number) {
    // With no event of its own, this is announced just by the `BattleListInfoChangedEvent` that
    // storing the seat brings; the same goes for `xinfaProUpgrade`.
    return this.#change(msgSeat.CSXinfaActivate, { seatId, xinfaId });
  }

  xinfaProUpgrade(seatId: number, xinfaId: number) {
    return this.#change(msgSeat.CSXinfaProUpgrade, { seatId, xinfaId });
  }

  xinfaSkillUpgrade(seatId: number, xinfaId: number) {
    return this.#change(msgSeat.CSXinfaSkillUpgrade, { seatId, xinfaId }, Events.XinfaSkillLevelEvent);
  }

  checkLxEquipRed(seat: number): boolean {
    return checkSetRed('lingxiao', seat);
  }

  checkLmEquipRed(seat: number): boolean {
    return checkSetRed('leiming', seat);
  }

  lingXiaoActivate(seatId: number, partsId: number) {
    return this.#change(msgSeat.CSLingxiaoActivate, { seatId, partsId }, Events.GenerLingxiaoEquipActive);
  }

  lingXiaoQuench(seatId: number, partsId: number) {
    return this.#change(msgSeat.CSLingxiaoQuench, { seatId, partsId }, Events.GenerLingxiaoEquipQuench);
  }

  lingXiaoUpgrade(seatId: number, partsId: number) {
    return this.#change(msgSeat.CSLingxiaoUpgrade, { seatId, partsId }, Events.GenerLingxiaoEquipUpgrade);
  }

  leiMingEquipActivate(seatId: number, partsId: number) {
    return this.#change(msgSeat.CSLeimingActivate, { seatId, partsId }, Events.GeneralLeiMingActivate);
  }

  leiMingEquipQuench(seatId: number, partsId: number) {
    return this.#change(msgSeat.CSLeimingQuench, { seatId, partsId }, Events.GeneralLeiMingQuench);
  }

  /**
   * `partsId` and `leimingPartsId` are separate fields of the request; both are numbers, so the
   * compiler won't notice if they are swapped.
   */
  leiMingPartsQuench(seatId: number, partsId: number, leimingPartsId: number) {
    const fields = { seatId, partsId, leimingPartsId };
    return this.#change(msgSeat.CSLeimingPartsQuench, fields, Events.GeneralLeiMingPartsQuench);
  }

  leiMingUpgrade(seatId: number, partsId: number) {
    return this.#change(msgSeat.CSLeimingUpgrade, { seatId, partsId }, Events.GeneralLeiMingUpgrade);
  }

  putOnPattern(seatId: number, patternUid: number) {
    // The pattern event is dispatched on this service, because the pattern's seat is what changed;
    // `takeOffPattern` does the same.
    return this.#change(
      msgSeat.CSSeatPatternPuton,
      { seatId, patternUid },
      PatternServiceEvents.PatternChangeEvent,
    );
  }

  takeOffPattern(seatId: number, patternUid: number) {
    return this.#change(
      msgSeat.CSSeatPatternTakeoff,
      { seatId, patternUid },
      PatternServiceEvents.PatternChangeEvent,
    );
  }

  seatMedicine(seatId: number, medicineId: number) {
    return this.#change(msgSeat.CSSeatMedicine, { seatId, medicineId }, Events.SeatMedicineUpdate);
  }

  /** Sends a request whose reply carries the changed seat; `after` is an event to dispatch, or a step to take. */
  #change<Request extends object, Reply extends { seat: msgSeat.Seat }>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request>,
    after?: string | ((reply: Reply) => void),
  ) {
    return this.ask(type, fields, reply => {
      // Must come before `after`, whose listeners read the seat from the list. They therefore hear
      // `BattleListInfoChangedEvent` first and the particular event second.
      this.applySeat(reply.seat);
      // Without `after` the optional call does nothing.
      if (typeof after === 'string') this.dispatchEvent(after);
      else after?.(reply);
    });
  }
}

/**
 * Gives `ServiceCenter.battleListService` its type. The key has to be the same as the name
 * registered below.
 */
declare module '@/services/ServiceCenter' {
  interface Services {
    battleListService: BattleListService;
  }
}
registerService('battleListService', BattleListService, { place: 19 });

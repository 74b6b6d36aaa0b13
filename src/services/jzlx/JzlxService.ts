/*
 * Keeps the client's record of the cross-server sect war and answers the questions that windows
 * and red dots ask of it. The record comes from a query at start and is then kept current by
 * notices, which change it first and dispatch an event afterwards. Requests go out through `ask`;
 * where a reply carries state, its handler stores it, and the other calls hand their answer to the
 * caller. Notices are ignored until a query has been answered, so that answer is the base on which
 * the rest builds.
 */
import { TimesId } from '@/core/const/TimesId';
import { FunctionOpenEvents } from '@/core/events/FunctionOpenEvents';
import { JZLXServiceEvents as Events } from '@/core/events/sect/JZLXServiceEvents';
import { timers } from '@/engine/timers';
import { msgJuezhanlingxiao as msg, type Notices } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { JzlxUtil } from './JzlxUtil';

/** The server needs a moment to learn of a function that has opened. */
const REQUERY_MS = 2000;

/** The cross-server sect war. */
export class JzlxService extends ServiceBase {
  /**
   * `info` is the war as a whole, while the four `…War` fields are snapshots of the fight screens.
   * They start as empty messages so that getters have something to return before a reply.
   * `isKnown` tells an answered record from such a blank one.
   */
  readonly #war = this.perLogin(() => ({
    isKnown: false,
    info: msg.SCJuezhanlingxiaoQuery.create(),
    cityWar: msg.CityWar.create(),
    massWar: msg.MassWar.create(),
    occupyWar: msg.OccupyWar.create(),
    bossWar: msg.BossWar.create(),
    signupInfo: msg.SCJuezhanlingxiaoSignupQuery.create(),
    enterSid: '',
  }));

  /**
   * The notice handlers are in place before the first query goes out, so none that follows its
   * answer is missed.
   */
  override init(): void {
    super.init();
    this.#followWar();
    this.#followFights();
    this.listen(ServiceCenter.functionOpenService, FunctionOpenEvents.NewFunctionOpen, () => {
      // Whether the war is open is checked when the function opens, not when the timer fires. An
      // open war is already kept current by its notices.
      if (!this.#war.info.isOpen) timers.once(this, REQUERY_MS, () => this.juezhanlingxiaoQuery());
    });
    this.startQuery(msg.CSJuezhanlingxiaoQuery, {}, info => this.#keep(info));
  }

  // ---- records

  /** Until the query is answered, that of a war that is not open. */
  getJzlxInfo(): msg.SCJuezhanlingxiaoQuery {
    return this.#war.info;
  }

  getIslands(): readonly msg.Island[] {
    return this.#war.info.islands;
  }

  getUserIsland(): msg.Island | undefined {
    return this.getIslandBySid(this.#war.info.mainSid);
  }

  /**
   * Undefined for a server that is not in the record, which is also the case for all of them
   * before the first answer.
   */
  getIslandBySid(sid: string): msg.Island | undefined {
    return this.getIslands().find(island => island.sid === sid);
  }

  getMassInfoBySid(sid: string): msg.Mass | undefined {
    return this.#war.info.masses.find(mass => mass.sid === sid);
  }

  /** Whether the own island has a city to guard. */
  isHaveDef(): boolean {
    return this.getUserIsland()?.citys.some(city => city.sect) ?? false;
  }

  getCityWar(): msg.CityWar {
    return this.#war.cityWar;
  }

  getMassWar(): msg.MassWar {
    return this.#war.massWar;
  }

  getLxCityOccupyWar(): msg.OccupyWar {
    return this.#war.occupyWar;
  }

  getBossWar(): msg.BossWar {
    return this.#war.bossWar;
  }

  getSignupInfo(): msg.SCJuezhanlingxiaoSignupQuery {
    return this.#war.signupInfo;
  }

  setEnterSid(sid: string): void {
    this.#war.enterSid = sid;
  }

  /** The server whose island was looked at last. */
  getEnterSid(): string {
    return this.#war.enterSid;
  }

  /**
   * Replaces the whole record, not single fields. Since it goes through `#keep`, a later success
   * also lets notices in after a refused first query.
   */
  juezhanlingxiaoQuery() {
    return this.ask(msg.CSJuezhanlingxiaoQuery, {}, info => this.#keep(info));
  }

  // ---- the city under attack

  juezhanlingxiaoCityEnter() {
    // Takes the full snapshot on entering; later changes arrive as notices that replace it.
    return this.ask(msg.CSJuezhanlingxiaoCityEnter, {}, ({ cityWar }) => {
      this.#war.cityWar = cityWar;
    });
  }

  /**
   * Stores nothing from the reply: the state of the fight is updated by the city war notice.
   */
  juezhanlingxiaoCityBattle(npcUid: number) {
    return this.ask(msg.CSJuezhanlingxiaoCityBattle, { npcUid });
  }

  juezhanlingxiaoCityRelive() {
    return this.ask(msg.CSJuezhanlingxiaoCityRelive, {}, () => {
      // Clears the flag in the present snapshot as soon as the server agrees, without waiting for
      // a notice.
      this.#war.cityWar.isDead = false;
    });
  }

  juezhanlingxiaoCityScoreLeaderboard() {
    return this.ask(msg.CSJuezhanlingxiaoCityScoreLeaderboard);
  }

  juezhanlingxiaoCityMineSectLeaderboard() {
    return this.ask(msg.CSJuezhanlingxiaoCityMineSectLeaderboard);
  }

  // ---- raids and guards

  juezhanlingxiaoMassLaunch(sid: string) {
    return this.ask(msg.CSJuezhanlingxiaoMassLaunch, { sid });
  }

  juezhanlingxiaoMassJoin(sid: string) {
    return this.ask(msg.CSJuezhanlingxiaoMassJoin, { sid });
  }

  juezhanlingxiaoMassAttack(sid: string) {
    return this.ask(msg.CSJuezhanlingxiaoMassAttack, { sid });
  }

  juezhanlingxiaoMassEnter(sid: string) {
    return this.ask(msg.CSJuezhanlingxiaoMassEnter, { sid }, ({ massWar }) => {
      this.#war.massWar = massWar;
    });
  }

  juezhanlingxiaoMassBattle(npcUid: number) {
    return this.ask(msg.CSJuezhanlingxiaoMassBattle, { npcUid });
  }

  juezhanlingxiaoMassDefend() {
    return this.ask(msg.CSJuezhanlingxiaoMassDefend, {}, () => {
      // Set by hand because the handler takes no record from the reply. Like any field of `info`,
      // it gives way to the next full query.
      this.#war.info.isDefned = true;
    });
  }

  /**
   * Changes no field here, but dispatches the raid event so that its listeners look again.
   */
  juezhanlingxiaoQueryDefend() {
    return this.ask(msg.CSJuezhanlingxiaoQueryDefend, {}, () =>
      this.dispatchEvent(Events.JuezhanlingxiaoMassChange),
    );
  }

  // ---- the Lingxiao hall

  juezhanlingxiaoSignupQuery() {
    return this.ask(msg.CSJuezhanlingxiaoSignupQuery, {}, reply => {
      this.#war.signupInfo = reply;
      // No notice tells that somebody else has signed the server up.
      this.#war.info.isSignup ||= reply.servers.some(({ sid }) => sid === this.#war.info.mainSid);
    });
  }

  juezhanlingxiaoSignup() {
    return this.ask(msg.CSJuezhanlingxiaoSignup, {}, () => {
      this.#war.info.isSignup = true;
    });
  }

  juezhanlingxiaoOccupyEnter() {
    return this.ask(msg.CSJuezhanlingxiaoOccupyEnter, {}, ({ occupyWar }) => {
      this.#war.occupyWar = occupyWar;
    });
  }

  juezhanlingxiaoOccupyBattle(npcUid: number) {
    return this.ask(msg.CSJuezhanlingxiaoOccupyBattle, { npcUid });
  }

  juezhanlingxiaoOccupyPK(tarUid: string) {
    return this.ask(msg.CSJuezhanlingxiaoOccupyPK, { tarUid });
  }

  juezhanlingxiaoOccupyRelive() {
    return this.ask(msg.CSJuezhanlingxiaoOccupyRelive);
  }

  juezhanlingxiaoOccupyProgressLeaderboard() {
    return this.ask(msg.CSJuezhanlingxiaoOccupyProgressLeaderboard);
  }

  juezhanlingxiaoOccupyMineSectLeaderboard() {
    return this.ask(msg.CSJuezhanlingxiaoOccupyMineSectLeaderboard);
  }

  // ---- the guardian boss

  juezhanlingxiaoBossEnter() {
    return this.ask(msg.CSJuezhanlingxiaoBossEnter, {}, ({ bossWar }) => {
      this.#war.bossWar = bossWar;
    });
  }

  juezhanlingxiaobossBattle() {
    return this.ask(msg.CSJuezhanlingxiaobossBattle);
  }

  juezhanlingxiaobossInspire() {
    return this.ask(msg.CSJuezhanlingxiaobossInspire);
  }

  juezhanlingxiaobossRelive() {
    return this.ask(msg.CSJuezhanlingxiaobossRelive);
  }

  // ---- red dots

  checkJZLXRedState(): boolean {
    // Lit if the own island or any raided server calls for action. The own id comes first, but
    // goes by a stricter rule than the raids.
    const { isOpen, mainSid, masses } = this.#war.info;
    return (
      isOpen && [mainSid, ...masses.map(mass => mass.sid)].some(sid => this.checkJZLXServiceRedState(sid))
    );
  }

  /**
   * An occupied hall puts the dot out even if a fight is still recorded. Otherwise it is lit by a
   * running fight, or by an own island whose cities all belong to a sect.
   */
  checkLXCityRedState(): boolean {
    const { isOpen, lingxiaoOccupy, occupyAttack } = this.#war.info;
    if (!isOpen || !JzlxUtil.hasSect() || lingxiaoOccupy) return false;
    return occupyAttack !== undefined || JzlxUtil.isSignupAttackLxCity();
  }

  /**
   * A raided server is lit for as long as its raid is listed. The own one needs something to
   * fight, a free city or the boss, and at least one revival left.
   */
  checkJZLXServiceRedState(sid: string): boolean {
    const { isKnown, info } = this.#war;
    if (!isKnown || !JzlxUtil.hasSect()) return false;
    if (sid !== info.mainSid) return this.getMassInfoBySid(sid) !== undefined;
    const hasFoe = JzlxUtil.getAttackCityId() !== null || info.bossBriefly !== undefined;
    return hasFoe && ServiceCenter.timesService.getSubNumById(TimesId.JuezhanlingxiaoCityRelive) > 0;
  }

  // ---- notices

  #followWar(): void {
    // Looks up `info` on each call, since `#keep` and the begin notice put a new object in its
    // place.
    const set = (fields: Partial<msg.SCJuezhanlingxiaoQuery>) => Object.assign(this.#war.info, fields);
    this.#follow('SCJuezhanlingxiaoBegin', Events.JuezhanlingxiaoBegin, ({ islands, endTime, mainSid }) => {
      // Nothing of an earlier war holds in this one.
      this.#war.info = msg.SCJuezhanlingxiaoQuery.create({ isOpened: true, isOpen: true });
      // Must come after the reset, which would otherwise wipe these three fields. Signup, raids
      // and logs fall back to their defaults.
      set({ islands, endTime, mainSid });
    });
    this.#follow('SCJuezhanlingxiaoEnd', Events.JuezhanlingxiaoEnd, ({ lingxiaoOccupy }) =>
      set({ lingxiaoOccupy, isOpen: false }),
    );
    // Swaps the island of the same sid and builds a new array; an island not yet listed is not
    // added.
    this.#follow('SCJuezhanlingxiaoIslandChange', Events.JuezhanlingxiaoIslandChange, ({ island }) =>
      set({ islands: this.getIslands().map(old => (old.sid === island.sid ? island : old)) }),
    );
    this.#follow('SCJuezhanlingxiaoMassChange', Events.JuezhanlingxiaoMassChange, ({ mass }) => {
      const { masses } = this.#war.info;
      const index = masses.findLastIndex(old => old.sid === mass.sid);
      // The test for a negative index is needed because `with(-1, mass)` would overwrite the last
      // raid. With a, b, c listed, a notice for b replaces index 1 and keeps the order, while one
      // for d is appended.
      set({ masses: index < 0 ? [...masses, mass] : masses.with(index, mass) });
    });
    this.#follow('SCJuezhanlingxiaoMassDelete', Events.JuezhanlingxiaoMassChange, ({ sids }) =>
      set({ masses: this.#war.info.masses.filter(mass => !sids.includes(mass.sid)) }),
    );
    // Passes no event name, because the event has to go out before the query is sent. The tip
    // follows the reply, as it reads `isSignup` from the new record.
    this.#follow('SCJuezhanlingxiaoOccupyBegin', undefined, ({ occupyAttack }) => {
      set({ occupyAttack });
      this.dispatchEvent(Events.JuezhanlingxiaoOccupyBegin);
      // Only the record tells whether some other member has signed the server up.
      void this.juezhanlingxiaoQuery().then(JzlxUtil.showLXCityAttackTips);
    });
    // The explicit undefined matters: `Object.assign` copies it and so ends the fight, whereas a
    // field left out would stay.
    this.#follow('SCJuezhanlingxiaoOccupyEnd', Events.JuezhanlingxiaoOccupyEnd, ({ lingxiaoOccupy }) =>
      set({ lingxiaoOccupy, occupyAttack: undefined }),
    );
    this.#follow('SCJuezhanlingxiaoOccupyChange', Events.JuezhanlingxiaoOccupyChange, ({ lingxiaoOccupy }) =>
      set({ lingxiaoOccupy }),
    );
    this.#follow('SCJuezhanlingxiaobossChange', Events.JuezhanlingxiaobossChange, ({ bossBriefly }) =>
      set({ bossBriefly }),
    );
    // Logs and raid counts are stored without an event, so a window sees them when it next reads
    // the record.
    this.#follow('SCJuezhanlingxiaoAddLog', undefined, ({ log }) =>
      set({ logs: [...this.#war.info.logs, log] }),
    );
    this.#follow('SCJuezhanlingxiaoRobNum', undefined, ({ robNum }) => set({ robNum }));
    this.#follow('SCJuzhanlingxiaoBeRobSids', undefined, ({ beRobSids }) => set({ beRobSids }));
  }

  #followFights(): void {
    const war = this.#war;
    this.#follow('SCJuezhanlingxiaoCityWarChange', Events.JuezhanlingxiaoCityWarChange, ({ cityWar }) => {
      war.cityWar = cityWar;
    });
    this.#follow('SCJuezhanlingxiaoMassWarChange', Events.JuezhanlingxiaoMassWarChange, ({ massWar }) => {
      war.massWar = massWar;
    });
    this.#follow(
      'SCJuezhanlingxiaoOccupyWarChange',
      Events.JuezhanlingxiaoOccupyWarChange,
      ({ occupyWar }) => {
        war.occupyWar = occupyWar;
      },
    );
    this.#follow('SCJuezhanlingxiaobossWarChange', Events.JuezhanlingxiaobossWarChange, ({ bossWar }) => {
      war.bossWar = bossWar;
    });
    // These notices change no record. They dispatch for themselves because `#follow` sends a bare
    // event, and listeners here need the payload.
    this.#follow('SCJuezhanlingxiaoCityWarEnd', undefined, end =>
      this.dispatchEvent(Events.JuezhanlingxiaoCityWarEnd, end),
    );
    this.#follow('SCJuezhanlingxiaoMassWarEnd', undefined, end =>
      this.dispatchEvent(Events.JuezhanlingxiaoMassWarEnd, end),
    );
    this.#follow('SCJuezhanlingxiaobossReward', undefined, reward =>
      this.dispatchEvent(Events.JuezhanlingxiaobossReward, reward),
    );
  }

  /** Notices mean nothing before the query is answered. */
  #follow<Name extends keyof Notices>(
    name: Name,
    event: string | undefined,
    apply: (notice: Notices[Name]) => unknown,
  ): void {
    // The record is changed before the event goes out, so a listener that calls a getter sees the
    // new state. What `apply` returns is ignored.
    this.onNotice(name, notice => {
      if (!this.#war.isKnown) return;
      apply(notice);
      if (event) this.dispatchEvent(event);
    });
  }

  #keep(info: msg.SCJuezhanlingxiaoQuery): void {
    // Record and flag are set together, so `isKnown` is not true while `info` is still the blank
    // message.
    Object.assign(this.#war, { info, isKnown: true });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    jzlxService: JzlxService;
  }
}
// Adds the service under the name declared just above; the name given here and the one in the
// interface have to agree.
registerService('jzlxService', JzlxService, { place: 59 });

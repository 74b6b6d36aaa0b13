/*
 * Holds how far the player's own character and the partners have grown, and turns the windows'
 * wishes into server requests. After login one query fills the talents, the bonds and the
 * inherited roster; later replies and pushed hero changes keep them up to date. A request pairs
 * its message with a `keep` handler that stores what the reply brings and then dispatches an
 * event, so listeners read the new state. Questions about talents and bonds are answered from that
 * state together with the config tables and other services. A separate scratch area carries
 * choices between windows and never reaches the server from here.
 */
import { byName } from '@/core/byName';
import { ResourceId } from '@/core/const/items';
import { HeroServiceEvents as Events } from '@/core/events/lineup/HeroServiceEvents';
import { Tips } from '@/core/Tips';
import { msgBag, msgHero } from '@/generated/messages';
import { registerService, ServiceCenter } from '../ServiceCenter';
import type { SeatMap } from '../seat/seats';
import { HeroRoster } from './HeroRoster';
import { heroAmong } from './recipes';
import { type TalentLevels, talentObstacle } from './talents';

/**
 * A bond moves from NotYet to Ready once its families are collected, and to Active when the server
 * lists it among `jibanIds`.
 */
export enum JibanStatus {
  NotYet = 0,
  Active = 1,
  Ready = 2,
}

/** Partners pay for one another, and points for any talent: each step is chosen by what the last has left. */
const [PARTNERS, TALENTS] = [['partners'], ['talents']] as const;

/** The player's own character (uid 0) and the partners: how they grow, with talents and bonds. */
export class HeroService extends HeroRoster {
  /**
   * Starts out empty, so the getters can answer before the query has returned. Replies replace the
   * dictionary and the list as a whole; nothing here edits them in place.
   */
  readonly #growth = this.perLogin(() => ({
    talentDict: {} as TalentLevels,
    jibanIds: [] as readonly number[],
  }));
  /** What the partner windows leave here for one another. */
  readonly #scratch = this.perLogin(() => ({
    awakeHeroId: undefined as number | undefined,
    seats: {} as SeatMap,
    decomposeN: true,
    decomposeR: true,
  }));

  override init(): void {
    super.init();
    // The listener is in place before the query goes out, so a change pushed in the meantime finds
    // its handler.
    this.onNotice('SCHeroChange', ({ heros }) => this.update(heros));
    this.queryUserHeroData();
  }

  /** The level of a talent; 0 when it was never raised. */
  getUserHeroTalentDict(talentId: number): number {
    return this.#growth.talentDict[talentId] ?? 0;
  }

  /**
   * Adds up levels, not talents: levels of 3 and 2 give 5. The starting value of 0 covers a player
   * without any talent.
   */
  getHeroTalentTotal(): number {
    return Object.values(this.#growth.talentDict).reduce((sum, level) => sum + level, 0);
  }

  /** What keeps a talent from rising, if anything. */
  getTalentObstacle(talentId: number) {
    const { cfgService, playerService, resourceService } = ServiceCenter;
    // The id must have a row in the talent table, because `talentObstacle` takes the row apart at
    // once. It reports the first obstacle in a fixed order: top level, prerequisite, player level,
    // points. A talent at level 1 is therefore measured against the second entries of its level
    // and cost lists.
    return talentObstacle(cfgService.userContainer.getUserTalentInfo(talentId)!, {
      levels: this.#growth.talentDict,
      playerLevel: playerService.userInfo.level,
      points: resourceService.getUserCountById(ResourceId.Talent),
    });
  }

  isCheckGradeById(talentId: number): boolean {
    return this.getTalentObstacle(talentId) === undefined;
  }

  getJibanIds(): readonly number[] {
    return this.#growth.jibanIds;
  }

  /** It goes by the families ever owned, not by those at hand. */
  getJibanStatus(jibanId: number): JibanStatus {
    // Asked first, so that an activated bond never shows as Ready again, although its families are
    // still collected.
    if (this.#growth.jibanIds.includes(jibanId)) return JibanStatus.Active;
    const bond = ServiceCenter.cfgService.materialContainer.getHeroJibanDefine(jibanId);
    const { handbooks } = ServiceCenter.callService.getCallInfo();
    // A bond without a row counts as NotYet.
    return bond?.isCollected(handbooks) ? JibanStatus.Ready : JibanStatus.NotYet;
  }

  /**
   * True as soon as one bond under the label waits to be activated; active ones don't count.
   */
  isCheckJibanRed(label: number): boolean {
    const bonds = ServiceCenter.cfgService.materialContainer.getHeroJibanDefinesByLabel(label);
    return bonds.some(bond => this.getJibanStatus(bond.cfgData.id) === JibanStatus.Ready);
  }

  getAwakeHeroId(): number | undefined {
    return this.#scratch.awakeHeroId;
  }

  setAwakeHeroId(uid: number | undefined): void {
    this.#scratch.awakeHeroId = uid;
  }

  /** The lineup as it is being edited. */
  getHeroSeatsInfo(): SeatMap {
    // Hands out the stored object itself, so an edit made to it is seen by whoever asks next.
    // `setHeroSeatsInfo` swaps the object.
    return this.#scratch.seats;
  }

  setHeroSeatsInfo(seats: SeatMap): void {
    this.#scratch.seats = seats;
  }

  getDecomposeN(): boolean {
    return this.#scratch.decomposeN;
  }

  setDecomposeN(isTicked: boolean): void {
    this.#scratch.decomposeN = isTicked;
  }

  getDecomposeR(): boolean {
    return this.#scratch.decomposeR;
  }

  setDecomposeR(isTicked: boolean): void {
    this.#scratch.decomposeR = isTicked;
  }

  queryUserHeroData(): void {
    this.startQuery(msgHero.CSHeroQuery, {}, ({ heros, talentDict, jibanIds }) => {
      // Talents and bonds are stored before the heroes are filled in, so whatever reacts to `fill`
      // already finds them current.
      Object.assign(this.#growth, { talentDict, jibanIds });
      this.fill(heros);
    });
  }

  heroUpGrade(heroUid: number, isAuto: boolean) {
    const keep = ({ hero }: msgHero.SCHeroUpgrade) => {
      this.update([hero]);
      this.dispatchEvent(Events.HeroUpGradeEvent);
    };
    return this.ask(msgHero.CSHeroUpgrade, { heroUid, isAuto }, keep, PARTNERS);
  }

  /**
   * `heroUids` are the heroes given up, while `heroUid` is the one that awakens and comes back
   * changed in the reply. The event carries the id of its form after the change.
   */
  heroAwake(heroUid: number, heroUids: number[]) {
    const keep = ({ hero, awards }: msgHero.SCHeroAwaken) => {
      this.update([hero]);
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(Events.HeroAwakeEvent, hero.id);
    };
    return this.ask(msgHero.CSHeroAwaken, { heroUid, heroUids }, keep, PARTNERS);
  }

  /** `heroUids` fill the recipe of the form `heroCid` in order, beginning with the hero that changes. */
  heroMix(heroCid: number, heroUids: number[]) {
    const keep = ({ hero, awards }: msgHero.SCHeroMix) => {
      // The reply may come without a hero; the event is sent all the same. It carries the form
      // found among the awards, or undefined when they hold no hero.
      if (hero) this.update([hero]);
      this.dispatchEvent(Events.HeroMixEvent, heroAmong(awards));
    };
    return this.ask(msgHero.CSHeroMix, { heroCid, heroUids }, keep, PARTNERS);
  }

  heroRebron(heroUid: number) {
    const keep = ({ hero, awards }: msgHero.SCHeroReborn) => {
      this.update([hero]);
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(Events.HeroRebronEvent, awards);
    };
    return this.ask(msgHero.CSHeroReborn, { heroUid }, keep, PARTNERS);
  }

  heroDecompose(heroUids: number[]) {
    const keep = ({ awards }: msgHero.SCHeroDecompose) => {
      Tips.shared.showMaterials(awards);
      // Unlike the event of a rebirth, which carries the bare awards, this one wraps them in an
      // object.
      this.dispatchEvent(Events.HeroDecomposeEvent, { awards });
    };
    return this.ask(msgHero.CSHeroDecompose, { heroUids }, keep, PARTNERS);
  }

  /**
   * Keeps nothing from the reply and belongs to neither the partner nor the talent requests.
   */
  heroShow(heroUid: number) {
    return this.ask(msgHero.CSHeroShow, { heroUid });
  }

  /** Without a talent, the server spends the points. */
  heroTalentUpGrade(talentId?: number) {
    const keep = this.#keepTalents(Events.HeroTalentUpGradeEvent);
    return this.ask(msgHero.CSHeroTalen, { talentId }, keep, TALENTS);
  }

  heroTalentReset() {
    return this.ask(msgHero.CSHeroTalenReset, {}, this.#keepTalents(Events.HeroTalentReset), TALENTS);
  }

  heroJibanActivite(jibanId: number) {
    return this.ask(msgHero.CSHeroJibanActive, { jibanId }, ({ jibanIds }) => {
      this.#growth.jibanIds = jibanIds;
      this.dispatchEvent(Events.HeroJibanActiviteEvent);
    });
  }

  heroFusionMerge(fusionId: number, num: number) {
    const keep = ({ awards }: msgBag.SCBugFusion) => {
      // The event goes out before the reward panel opens, and also when no `CommonViewUtil` is
      // registered; then just the panel is left out.
      this.dispatchEvent(Events.HeroFusionMergeEvent, awards);
      byName('CommonViewUtil')?.showRewardPanel({ materials: awards });
    };
    return this.ask(msgBag.CSBugFusion, { fusionId, num }, keep, ['fusion', fusionId]);
  }

  /**
   * Builds the handler that raising and resetting share. The reply brings the complete dictionary,
   * so talents missing from it fall back to level 0.
   */
  #keepTalents(event: string) {
    return ({ talentDict }: { talentDict: TalentLevels }) => {
      this.#growth.talentDict = talentDict;
      this.dispatchEvent(event);
    };
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    heroService: HeroService;
  }
}
// The name must match the property declared above, through which other code reaches the service.
registerService('heroService', HeroService, { place: 9, priority: 8 });

import { type HeroDefine, HeroKind } from '@/config/rows/hero';
import { MaterialType, ResourceId } from '@/core/const/items';
import { HeroServiceEvents as Events } from '@/core/events/lineup/HeroServiceEvents';
import { Tips } from '@/core/Tips';
import { msgBag, msgHero } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { LEAD_UID, PARTNER_SEATS, type SeatMap } from '../seat/seats';
import { candidatesOf, type MixProgress, progressOf } from './recipes';
import { type TalentLevels, talentObstacle } from './talents';
import { UserHero } from './UserHero';

export enum JibanStatus {
  NotYet = 0,
  Active = 1,
  Ready = 2,
}

/** Partners pay for one another, and points for any talent: each step is chosen by what the last has left. */
const [PARTNERS, TALENTS] = ['partners', 'talents'];

/** The player's own character (uid 0) and the partners, with talents and bonds. */
export class HeroService extends OwnedItemService<UserHero> {
  readonly materialType = MaterialType.Hero;
  protected readonly changeEvent = Events.HeroMaterialUpdate;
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
    this.onNotice('SCHeroChange', ({ heros }) => this.update(heros));
    this.queryUserHeroData();
  }

  getUserHeroByUid(uid: number | undefined): UserHero | null {
    return this.getUserMaterialByUnique(uid);
  }

  getUserHeroByMaterialId(id: number): UserHero[] {
    return this.getUserMaterials().filter(hero => hero.materialId === id);
  }

  /** The best first, and among equals the oldest. */
  getAllUserHeroList(): number[] {
    return this.#sorted().map(hero => hero.uid);
  }

  getNotMainHeroList(): number[] {
    return this.getAllUserHeroList().filter(uid => uid !== LEAD_UID);
  }

  getUserHerosOffLine(): number[] {
    return this.#unseated().map(hero => hero.uid);
  }

  /** The hero of the first seat that is taken: as a rule the player's own character. */
  getDefaultHero(): UserHero | null {
    return this.getUserHeroByUid(seatedUids()[0]);
  }

  /** The partners, the seated ones first; of every quality when that is 0. */
  getUserHerosByQua(quality = 0): number[] {
    const seated = this.#seated().filter(hero => hero.uid !== LEAD_UID);
    const others = this.#unseated().filter(hero => hero.define.cfgData.stype === HeroKind.Partner);
    return [...seated, ...others]
      .filter(hero => quality === 0 || hero.define.cfgData.qual === quality)
      .map(hero => hero.uid);
  }

  /** Whether a partner has been sent on a bounty, and so can't be given up. */
  isAway(uid: number): boolean {
    return ServiceCenter.taskService.getTaskOnlineHeroUids().includes(uid);
  }

  /** Whether a seat is empty although a partner could take it. */
  isHasPuOnHero(seat: number): boolean {
    if (!PARTNER_SEATS.includes(seat) || ServiceCenter.battleListService.isHaveHeroBySeatId(seat))
      return false;
    return this.#seatable().length > 0;
  }

  /** Whether a better partner could take a seat over. */
  isChangeHero(seat: number): boolean {
    const hero = this.getUserHeroByUid(ServiceCenter.battleListService.getHeroUid(seat));
    if (!hero || !PARTNER_SEATS.includes(seat)) return false;
    const { qual, star } = hero.define.cfgData;
    return this.#seatable().some(
      ({ define: { cfgData } }) => (cfgData.qual - qual || cfgData.star - star) > 0,
    );
  }

  /** The candidates of each entry of a form's recipe; `uid` is the hero to awaken, and absent for a merge. */
  getMixCostUids(id: number, uid?: number): number[][] {
    return candidatesOf(recipeOf(id), this.#sorted(), seatedUids(), uid);
  }

  getMixCostProgress(id: number, uid?: number): MixProgress {
    const recipe = recipeOf(id);
    return progressOf(recipe, candidatesOf(recipe, this.#present(), seatedUids(), uid));
  }

  isMixCostOk(id: number, uid?: number): boolean {
    const { min, max } = this.getMixCostProgress(id, uid);
    return min >= max;
  }

  /** The forms that merge into a quality, or into any when that is 0: complete recipes first, then begun ones. */
  getAllMergeHeros(quality = 0): number[] {
    const [owned, seated] = [this.#present(), seatedUids()];
    const readiness = ({ recipe }: HeroDefine) => {
      const { min, max } = progressOf(recipe, candidatesOf(recipe, owned, seated));
      return min >= max ? 2 : Math.sign(min);
    };
    return ServiceCenter.cfgService.materialContainer
      .getAllHeroDefines()
      .filter(form => form.canMerge && (quality === 0 || form.nextForm?.cfgData.qual === quality))
      .map(form => ({ form, readiness: readiness(form) }))
      .sort((a, b) => b.readiness - a.readiness || bySort(a.form, b.form))
      .map(({ form }) => form.cfgData.id);
  }

  isCheckHeTi(): boolean {
    // Every recipe begins with the form itself, so only those of owned forms can be complete.
    const forms = new Set(this.getUserMaterials().map(hero => hero.define));
    return [...forms].some(form => form.canMerge && this.isMixCostOk(form.cfgData.id));
  }

  isCheckAwake(uid: number | undefined): boolean {
    const hero = this.getUserHeroByUid(uid);
    return !!hero?.define.canAwaken && this.isMixCostOk(hero.materialId, uid);
  }

  /** The level of a talent; 0 when it was never raised. */
  getUserHeroTalentDict(talentId: number): number {
    return this.#growth.talentDict[talentId] ?? 0;
  }

  getHeroTalentTotal(): number {
    return Object.values(this.#growth.talentDict).reduce((sum, level) => sum + level, 0);
  }

  /** What keeps a talent from rising, if anything. */
  getTalentObstacle(talentId: number) {
    const { cfgService, playerService, resourceService } = ServiceCenter;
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
    if (this.#growth.jibanIds.includes(jibanId)) return JibanStatus.Active;
    const bond = ServiceCenter.cfgService.materialContainer.getHeroJibanDefine(jibanId);
    const { handbooks } = ServiceCenter.callService.getCallInfo();
    return bond?.isCollected(handbooks) ? JibanStatus.Ready : JibanStatus.NotYet;
  }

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
      if (hero) this.update([hero]);
      this.dispatchEvent(Events.HeroMixEvent, awards.find(({ t }) => t === MaterialType.Hero)?.id);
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
      this.dispatchEvent(Events.HeroDecomposeEvent, { awards });
    };
    return this.ask(msgHero.CSHeroDecompose, { heroUids }, keep, PARTNERS);
  }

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
    return this.ask(msgBag.CSBugFusion, { fusionId, num }, ({ awards }) =>
      this.dispatchEvent(Events.HeroFusionMergeEvent, awards),
    );
  }

  protected createItem(): UserHero {
    return new UserHero();
  }

  #keepTalents(event: string) {
    return ({ talentDict }: { talentDict: TalentLevels }) => {
      this.#growth.talentDict = talentDict;
      this.dispatchEvent(event);
    };
  }

  #sorted(): UserHero[] {
    return this.getUserMaterials().sort((a, b) => bySort(a.define, b.define));
  }

  /** Those who are away on bounties can't be given up. */
  #present(): UserHero[] {
    const away = ServiceCenter.taskService.getTaskOnlineHeroUids();
    return this.#sorted().filter(({ uid }) => !away.includes(uid));
  }

  #seated(): UserHero[] {
    return seatedUids().flatMap(uid => this.getUserHeroByUid(uid) ?? []);
  }

  #unseated(): UserHero[] {
    const seated = seatedUids();
    return this.#sorted().filter(hero => !seated.includes(hero.uid));
  }

  /** Only one of a family may be seated. */
  #seatable(): UserHero[] {
    const families = this.#seated().map(hero => hero.same);
    return this.getUserMaterials().filter(hero => !families.includes(hero.same));
  }
}

function seatedUids(): number[] {
  return ServiceCenter.battleListService.getOnlineHeros();
}

function recipeOf(id: number): HeroDefine['recipe'] {
  return ServiceCenter.cfgService.materialContainer.getHeroDefine(id)?.recipe ?? [];
}

function bySort(a: HeroDefine, b: HeroDefine): number {
  return (b.cfgData.sort ?? 0) - (a.cfgData.sort ?? 0);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    heroService: HeroService;
  }
}
registerService('heroService', HeroService, { place: 9, priority: 8 });

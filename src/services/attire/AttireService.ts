/*
 * Sends the requests about looks, suits and titles, keeps what the server answers, and works out
 * what the player could activate or raise now. Every fashion answer but that of a decomposition
 * passes through one handler into the attire record, which announces the change itself. Titles are
 * changed by notices as well as by answers. The red dot checks send nothing: they compare these
 * records with the config rows and the bag.
 */
import type { ItemRef } from '@/core/const/items';
import { AttireServiceEvent as Events } from '@/core/events/lineup/AttireServiceEvent';
import { Tips } from '@/core/Tips';
import { msgFashion, msgTitle } from '@/generated/messages';
import type { About } from '../asks';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { AttireInfo, type AttireReply } from './AttireInfo';
import { AttireUtil } from './AttireUtil';
import { type LookKind, lookTables } from './looks';
import { TitleInfo } from './TitleInfo';

/**
 * A missing cost gives false, so a look or title without one never lights a dot.
 */
const holds = (cost: readonly ItemRef[] | undefined) => !!cost && MaterialUtil.hasMaterialCount(cost);

/** Weapon looks, clothes, suits and titles. */
export class AttireService extends ServiceBase {
  /**
   * The attire record gets its announcement as a callback, so each parsed reply dispatches
   * AttireChangeEvent, whichever request brought it.
   */
  readonly #records = this.perLogin(() => ({
    attire: new AttireInfo(() => this.dispatchEvent(Events.AttireChangeEvent)),
    titles: new TitleInfo(),
  }));

  override init(): void {
    super.init();
    this.onNotice('SCTitleChangeNotify', ({ titleDict, titleShow }) => {
      // A titleShow of 0 is stored as undefined, as in TitleInfo.parse. The task progress is not
      // part of this notice and stays.
      Object.assign(this.getTitleInfo(), { titleDict, titleShow: titleShow || undefined });
      this.dispatchEvent(Events.TitleChangeNotifyEevent);
    });
    this.onNotice('SCTitleTaskChangeNoitfy', ({ taskDict }) => {
      this.getTitleInfo().taskDict = taskDict;
      this.dispatchEvent(Events.TitleTaskChangeNoitfyEvent);
    });
    this.startQuery(msgFashion.CSFashionQuery, {}, this.#keep());
    this.startQuery(msgTitle.CSTitleQuery, {}, reply => this.getTitleInfo().parse(reply));
  }

  getAttireInfo(): AttireInfo {
    return this.#records.attire;
  }

  getTitleInfo(): TitleInfo {
    return this.#records.titles;
  }

  fashionArmourActive(fashionId: number) {
    return this.ask(msgFashion.CSFashionArmourActive, { fashionId }, this.#keep());
  }

  /** No id takes the shown clothes off. */
  fashionArmourShow(fashionId?: number) {
    return this.ask(msgFashion.CSFashionArmourShow, { fashionId }, this.#keep(Events.FashionArmourShowEvent));
  }

  fashionArmourUpgarde(fashionId: number) {
    return this.ask(msgFashion.CSFashionArmourUpgarde, { fashionId }, this.#keep());
  }

  fashionWeaponActive(fashionId: number) {
    return this.ask(msgFashion.CSFashionWeaponActive, { fashionId }, this.#keep());
  }

  /** No id takes the shown weapon off. */
  fashionWeaponShow(fashionId?: number) {
    return this.ask(msgFashion.CSFashionWeaponShow, { fashionId }, this.#keep(Events.FashionWeaponShowEvent));
  }

  fashionWeaponUpgarde(fashionId: number) {
    return this.ask(msgFashion.CSFashionWeaponUpgarde, { fashionId }, this.#keep());
  }

  fashionSuitActive(suitId: number) {
    return this.ask(msgFashion.CSFashionSuitActive, { suitId }, this.#keep());
  }

  bagFashionDecompose(fragments: readonly ItemRef[]) {
    // Copies just the three fields of an item, so extra ones, such as the `as` of a SpareFragment,
    // are not sent.
    const awards = fragments.map(({ t, id, n }) => ({ t, id, n }));
    const keep = (reply: msgFashion.SCBagFashionDecompose) => {
      Tips.shared.showMaterials(reply.awards);
      this.dispatchEvent(Events.BagFashionDecomposeEvent);
    };
    // A single fragment names its id, so asks about ids 5 and 6 are no rivals. Several fragments
    // name the whole kind, which makes the ask a rival of any other decomposition under way.
    const about: About = awards.length === 1 ? ['fragments', awards[0].id] : ['fragments'];
    return this.ask(msgFashion.CSBagFashionDecompose, { awards }, keep, about);
  }

  /** No id takes the worn title off. The record changes with the server's notice. */
  titleShow(titleId?: number) {
    return this.ask(msgTitle.CSTitleShow, { titleId });
  }

  titleActive(titleId: number) {
    return this.ask(msgTitle.CSTitleActive, { titleId }, ({ titleDict }) => {
      this.getTitleInfo().titleDict = titleDict;
      this.dispatchEvent(Events.TitleChangeNotifyEevent);
    });
  }

  checkFashionActivateAndUpgradeRed(clothesId: number): boolean {
    return this.#canAdvance('clothes', clothesId);
  }

  checkWeaponActivateAndUpgradeRed(weaponId: number): boolean {
    return this.#canAdvance('weapon', weaponId);
  }

  checkFashionRedInfo(): boolean {
    return this.#canAdvanceAny('clothes');
  }

  checkWeaponRedInfo(): boolean {
    return this.#canAdvanceAny('weapon');
  }

  checkSuitActivateRedInfo(suitId: number): boolean {
    const suit = ServiceCenter.cfgService.userContainer.getUserSuitDefine(suitId);
    // An activated suit needs no dot, however many of its pieces are owned.
    if (!suit || this.getAttireInfo().suitIds.includes(suitId)) return false;
    return AttireUtil.getHasSuitNum(suit) >= AttireUtil.getSuitNum(suit);
  }

  checkSuitRedInfo(): boolean {
    const suits = ServiceCenter.cfgService.userContainer.getUserSuitDefines();
    return suits.some(suit => this.checkSuitActivateRedInfo(suit.cfgData.id));
  }

  checkTitleActiateRedInfo(titleId: number): boolean {
    const title = ServiceCenter.cfgService.userContainer.getTitleDefine(titleId);
    return !this.getTitleInfo().owns(titleId) && holds(title?.cfgData.cost);
  }

  checkTitleRedInfo(): boolean {
    const titles = ServiceCenter.cfgService.userContainer.getTitleDefines();
    return titles.some(title => this.checkTitleActiateRedInfo(title.cfgData.id));
  }

  #keep(event?: string) {
    // The record is parsed before the extra event goes out, so its listeners already read the new
    // state; AttireChangeEvent comes first.
    return (reply: AttireReply) => {
      this.getAttireInfo().parse(reply);
      if (event) this.dispatchEvent(event);
    };
  }

  #canAdvance(kind: LookKind, id: number): boolean {
    const tables = lookTables(kind, ServiceCenter.cfgService);
    const level = this.getAttireInfo().levelOf(kind, id);
    // No level means not activated, so the cost of activation decides.
    if (level === undefined) return holds(tables.look(id)?.cfgData.cost);
    // The row of the present level holds the price of the next one: look 12 at level 3 reads row
    // "12-3". Without a cost1 the look is at its top and can't advance. Otherwise either cost is
    // enough, so a full cost2 lights the dot even when cost1 is short.
    const { cost1, cost2 } = tables.level(id, level)?.cfgData ?? {};
    return cost1 !== undefined && (holds(cost1) || holds(cost2));
  }

  #canAdvanceAny(kind: LookKind): boolean {
    // Only looks listed for the player's own character count.
    const looks = lookTables(kind, ServiceCenter.cfgService).listed(
      ServiceCenter.playerService.userInfo.leadid,
    );
    return looks.some(look => this.#canAdvance(kind, look.cfgData.id));
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    attireService: AttireService;
  }
}
registerService('attireService', AttireService, { place: 57 });

/*
 * Keeps the logged-in player's record current and sends the player's requests to the server.
 * `init` puts that record into the same cache as the cards of others, so queries and notices write
 * to one object. Changes that views follow by property go through `#set`, which writes before it
 * announces; other requests write what their reply carries, if anything, and dispatch an event of
 * their own. The check methods only read tables, holdings and the record, and can be called at any
 * time after login.
 */
import { byName } from '@/core/byName';
import { GameConst } from '@/core/const/GameConst';
import { ResourceId } from '@/core/const/items';
import { GameStatus } from '@/core/const/login';
import { type PlayerProperty, PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Tips } from '@/core/Tips';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { device } from '@/framework/adapter/platform/device';
import { msgEntry, msgPlayer } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { GeneralUtil } from '../hero/GeneralUtil';
import { LoginLogic } from '../login/LoginLogic';
import { canTakePill } from '../pill/canTakePill';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import type { PlayerFlags, PlayerInfo } from './PlayerInfo';
import { type PlayerHandler, PlayerQueries } from './PlayerQueries';
import type { UserInfo } from './UserInfo';

/**
 * `logoutTime` is here for `init`, which derives the first login of the day from it.
 */
const OWN_FLAGS: PlayerFlags = { head: true, title: true, label: true, logoutTime: true };

/** The one place that knows players: the own record, kept current by notices, and the cards of others. */
export class PlayerService extends ServiceBase {
  /**
   * `keep` is handed on as the reply handler, so cards are stored as the reply is handled and not
   * only once the promise resolves.
   */
  readonly #players = new PlayerQueries((queryDict, keep) =>
    this.ask(msgPlayer.CSGhostQuery, { queryDict }, keep),
  );

  get userInfo(): UserInfo {
    return LoginLogic.getInstance().userInfo;
  }

  /** The experience held beyond what completes the present level; below 0 while that is short. */
  get surplusExp(): number {
    const needed = ServiceCenter.cfgService.userContainer.getUserLvInfo(this.userInfo.level)?.cfgData.exp;
    // A level without a row needs infinite experience, so the surplus is minus infinity and the
    // checks built on it stay false. With 1,200 held and 1,000 needed it is 200.
    return held(ResourceId.Exp) - (needed ?? Number.POSITIVE_INFINITY);
  }

  override init(): void {
    super.init();
    const user = this.userInfo;
    const { live } = ServiceCenter.cfgService.cfg;
    // These are functions, so the tables see the present value at each call instead of the one at
    // login.
    live.vip = () => user.vip;
    live.level = () => user.level;
    live.weekday = () => ServerTimeUtil.getWeekday();
    // Must come before the first reply: for a uid that isn't cached, `keep` would create a
    // separate record and the own one would miss its cards.
    this.#players.cache.set(user.uid, user);
    const keepTime = ({ ts }: msgPlayer.SCPlayerTime) => {
      user.ts = ts;
    };
    const askTime = () => this.ask(msgPlayer.CSPlayerTime, {}, keepTime, ['time']);
    // An answer that was on its way while the device slept tells an old time.
    device.onDoubt = () => void this.inTurn(['time'], askTime);
    this.onNotice('SCPlayerChangeNotice', notice => this.#onChange(notice));
    this.onNotice('SCPlayerLabelChange', ({ label }) => this.#set('label', label));
    this.startQuery(msgPlayer.CSGhostQuery, { queryDict: { [user.uid]: OWN_FLAGS } }, reply => {
      this.#players.keep(reply);
      // Reads the logout time that the line above has just stored, so the two can't be swapped.
      user.isFirstLogin = ServerTimeUtil.getSubDay(ServerTimeUtil.now(), user.logoutTime) !== 0;
    });
  }

  override clear(): void {
    super.clear();
    this.#players.clear();
    // The record outlives the session, and a card leaves out looks the player lacks, so old ones
    // would otherwise remain.
    this.userInfo.forgetLooks();
  }

  getPlayer(uid: string): PlayerInfo | undefined {
    return this.#players.cache.get(uid);
  }

  /** Gives the handler a record that holds the asked fields: at once when they are fresh, unless forced. */
  queryPlayer(uid: string, flags: PlayerFlags, handler: PlayerHandler, force = false): void {
    if (!uid) throw new Error('queryPlayer needs a uid');
    const known = this.getPlayer(uid);
    // Only stamped fields can be fresh, so asking for any look, such as a wing, goes to the
    // server. The handler may run before this method returns, later, or not at all if the request
    // fails.
    if (!force && known?.propValid(flags)) handler(known);
    else this.#players.ask(uid, flags, handler);
  }

  getClientData(key: string): string | undefined {
    return this.userInfo.getClientData(key);
  }

  /** No value removes the key. The server is sent the whole map. */
  updateClientData(key: string, value?: string): void {
    this.userInfo.setClientData(key, value);
    this.tell(msgEntry.CSPlayerClientData, { clientData: this.userInfo.clientData });
  }

  playerVipChange(vip: number): void {
    // Written first, so the function check runs on a record that already holds the new vip.
    this.#set('vip', vip);
    ServiceCenter.functionOpenService.checkVipChange(vip);
  }

  playerReName(nick: string) {
    const keep = () => {
      this.userInfo.nick = nick;
      this.dispatchEvent(PlayerServiceEvent.PlayerReName);
    };
    return this.ask(msgPlayer.CSPlayerRename, { nick }, keep, ['name']);
  }

  playerChangeHead(head: number) {
    // Runs only on the reply, so a refused change leaves the old head. No PropertyChange follows;
    // views must listen for PlayerChangeHead.
    const keep = () => {
      this.userInfo.headId = head;
      this.dispatchEvent(PlayerServiceEvent.PlayerChangeHead);
    };
    return this.ask(msgPlayer.CSPlayerHead, { head }, keep, ['head']);
  }

  /** The daily reward of the supreme card. */
  claimZhiZun() {
    return this.ask(msgPlayer.CSPlayerZhizunClaim, {}, ({ zhizun, awards }) => {
      // The order is record, ClaimedZhiZun, PropertyChange, then the reward panel.
      this.#set('zhizun', zhizun, () => this.dispatchEvent(PlayerServiceEvent.ClaimedZhiZun));
      byName('CommonViewUtil')?.showRewardPanel({ materials: awards });
    });
  }

  /** The weekly reward of the blessing card. */
  claimYhzf() {
    return this.ask(msgPlayer.CSPlayerZhufuClaim, {}, ({ zhufu, awards }) => {
      this.#set('zhufu', zhufu, () => this.dispatchEvent(PlayerServiceEvent.ClaimedZhufu));
      byName('CommonViewUtil')?.showRewardPanel({ materials: awards });
    });
  }

  activiteCode(code: string) {
    return this.ask(msgPlayer.CSPlayerActivationCode, { code }, ({ awards }) => {
      this.dispatchEvent(PlayerServiceEvent.PlayerActiviteRes, { awards });
    });
  }

  reciveSysytemOpenAward(funDesId: number) {
    return this.ask(msgPlayer.CSPlayerSystemOpenReward, { funDesId }, ({ systemOpenGotIds, awards }) => {
      // Replaced before the event, so listeners already find this reward among those taken.
      this.userInfo.systemOpenGotIds = systemOpenGotIds;
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(PlayerServiceEvent.SystemOpenRecived, { awards });
    });
  }

  playerExpRefine(num: number) {
    const tell = () => this.dispatchEvent(PlayerServiceEvent.PlayerExpRefineResp);
    return this.ask(msgPlayer.CSPlayerExpRefine, { num }, tell, ['refining']);
  }

  playerReincarnated() {
    console.log('*-------------do playerReincarnated ');
    return this.ask(msgPlayer.CSPlayerReincarnated, {}, () =>
      this.dispatchEvent(PlayerServiceEvent.PlayerReBorn),
    );
  }

  /** Whether a week, counted from Sunday, has begun since the blessing's reward was last claimed. */
  isForeverCanRecieve(): boolean {
    const claimed = this.userInfo.zhufu?.claimedTime;
    // Without the card there is no claim time, and nothing to receive.
    if (claimed === undefined) return false;
    const now = ServerTimeUtil.now();
    // A lower weekday means that a Sunday has passed: claimed on Wednesday (3), now Sunday (0).
    // Otherwise only the distance tells: Friday of the same week is 2 days on and false, Friday of
    // the next is 9 and true.
    if (ServerTimeUtil.getWeekday(now) < ServerTimeUtil.getWeekday(claimed)) return true;
    return Math.abs(ServerTimeUtil.getSubDay(now, claimed)) >= 7;
  }

  /** Whether a rebirth is possible. */
  checkZhuanShengRed(): boolean {
    // Taken off its container and called without it, so this function must not depend on `this`.
    const { getUserRebornInfo } = ServiceCenter.cfgService.userContainer;
    const count = GeneralUtil.getCurrentReBornNum();
    const stage = getUserRebornInfo(count)?.cfgData;
    // The level must equal the stage's top exactly, and a further stage must exist; a missing
    // stage fails the comparison as well.
    if (this.userInfo.level !== stage?.maxlv || !getUserRebornInfo(count + 1)) return false;
    return this.surplusExp >= 0 && MaterialUtil.hasMaterialCount(stage.cost ?? []);
  }

  /** Whether the hero on a seat can gain a level. */
  checkUpgradeViewRed(seat: number): boolean {
    const hero = ServiceCenter.heroService.getUserHeroByUid(ServiceCenter.battleListService.getHeroUid(seat));
    if (!hero) return false;
    const needed = ServiceCenter.cfgService.materialContainer.getHeroExp(hero.level)?.cfgData.exp;
    // The player's own level caps the hero's, so a hero at the cap shows no dot however much
    // experience is held.
    if (needed === undefined || hero.level >= hero.define.levelCap(this.userInfo.level)) return false;
    return held(ResourceId.HeroExp) > needed;
  }

  /** Whether a seat may take a pill that is in the bag; pills count from 0. */
  checkDanYaoRed(seat: number, pill: number): boolean {
    const record = ServiceCenter.battleListService.getFighterInfoByIndex(seat);
    // Cells count from 0 and pill ids from 1, so cell 0 asks about pill 1. A seat without a hero
    // takes none.
    return record?.heroUid !== undefined && canTakePill(record.medicineDict, pill + 1);
  }

  /** Whether a talent can be raised. */
  checkTianfuRed(): boolean {
    const { cfgService, heroService } = ServiceCenter;
    return cfgService.userContainer.getTalentIdList().some(id => heroService.isCheckGradeById(id));
  }

  /** Whether the opening reward of a function is waiting. */
  checkSystemOpenRed(): boolean {
    const { cfgService, functionOpenService } = ServiceCenter;
    return cfgService.funcContainer
      .getPreviews()
      .some(row => functionOpenService.canClaimPreview(row.cfgData.id));
  }

  checkExpRefineRed(): boolean {
    return this.surplusExp >= GameConst.user_exp_refine;
  }

  #onChange(notice: msgPlayer.SCPlayerChangeNotice): void {
    const user = this.userInfo;
    // Tests for the field itself, since 0 is a valid value and an absent field means unchanged.
    if (Object.hasOwn(notice, 'level')) {
      this.#set('level', notice.level, former => notice.level > former && this.#reportLevelUp());
    }
    if (Object.hasOwn(notice, 'power')) {
      this.#set('power', notice.power, former => Tips.shared.showPowerChange(former, user.power));
    }
    // A notice without a card leaves the held one in place; it can't remove it.
    if (notice.zhizun) this.#set('zhizun', notice.zhizun);
    if (notice.zhufu) this.#set('zhufu', notice.zhufu);
    if (Object.hasOwn(notice, 'vip')) this.playerVipChange(notice.vip);
  }

  /** Writes one property and announces it; `between` runs after the first and before the second. */
  #set<Key extends PlayerProperty>(
    key: Key,
    curData: UserInfo[Key],
    between?: (former: UserInfo[Key]) => void,
  ): void {
    // Read before the write, or listeners would get the new value twice. Writing a stamped field
    // such as the level also renews its two minutes of freshness.
    const preData = this.userInfo[key];
    this.userInfo[key] = curData;
    between?.(preData);
    this.dispatchEvent(PlayerServiceEvent.PropertyChange, { key, preData, curData });
  }

  #reportLevelUp(): void {
    const { roleReport, power, vip } = this.userInfo;
    // Looked up by name and optional: without a game manager or SDK the report is skipped, and the
    // level change still goes through.
    const game = byName('GameManager')?.getInstance();
    game?.updateGameStatus(GameStatus.RoleLevelUp);
    void game?.currentSDK?.reportData('levelup', { ...roleReport, power, vip: vip + 1 });
  }
}

function held(id: ResourceId): number {
  return ServiceCenter.resourceService.getUserCountById(id);
}

/**
 * Gives `ServiceCenter.playerService` its type; the registration below supplies the service itself
 * when this module is loaded.
 */
declare module '@/services/ServiceCenter' {
  interface Services {
    playerService: PlayerService;
  }
}
registerService('playerService', PlayerService, { place: 22 });

/*
 * Keeps one CompetitionItemInfo per race and updates it from the start query, from change notices
 * and from the reply to a claim, all through initSingleData. The target methods combine that state
 * with the target rows of the config to decide which target to show, which can be claimed and
 * whether the red dot is lit. The leaderboard is kept apart and holds one race at a time, so the
 * race asked for last owns it.
 */
import type { CompetitionTargetDefine } from '@/config/rows/competition';
import { CompetitionEvents } from '@/core/events/activity/CompetitionEvents';
import { Tips } from '@/core/Tips';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgCompetition, type msgRank } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { CompetitionItemInfo } from './CompetitionItemInfo';

/** The timed ranking races: the player's targets in each, and the leaderboard that was asked for last. */
export class CompetitionService extends ServiceBase {
  /** By `compId`, ascending. */
  readonly competitionItem = this.perLogin((): Record<number, CompetitionItemInfo> => ({}));
  readonly #board = this.perLogin(() => ({
    compId: 0,
    ranks: [] as readonly msgRank.Rank[],
    mine: null as msgRank.Rank | null,
  }));

  get races(): CompetitionItemInfo[] {
    // Integer keys come out in ascending order however they were stored: races stored as 12 and
    // then 3 are listed as 3, 12.
    return Object.values(this.competitionItem);
  }

  get ranks(): readonly msgRank.Rank[] {
    return this.#board.ranks;
  }

  get mine(): msgRank.Rank | null {
    return this.#board.mine;
  }

  override init(): void {
    super.init();
    this.onNotice('SCCompetitionChange', notice => this.competitionNotify(notice));
    this.querryCompetition();
  }

  querryCompetition(): void {
    this.startQuery(msgCompetition.CSCompetitionQuery, {}, reply => this.initData(reply.competitionItems));
  }

  leaderBoardCompetition(compId: number, top: number, low: number) {
    const board = this.#board;
    // Emptied only on a turn to another race, so that its window never shows the rows of the
    // former one. Asking for a further range of the same race keeps the rows until the reply
    // comes.
    if (board.compId !== compId) Object.assign(board, { compId, ranks: [], mine: null });
    return this.ask(msgCompetition.CSCompetitionLeaderboard, { compId, top, low }, ({ ranks, mine }) => {
      // The player has turned to another race meanwhile.
      if (board.compId !== compId) return;
      // What a reply leaves out stays.
      if (ranks.length > 0) board.ranks = ranks;
      board.mine = mine ?? board.mine;
      this.dispatchEvent(CompetitionEvents.SerachCompetitonRank);
    });
  }

  claimsCompetition(targetId: number) {
    return this.ask(msgCompetition.CSCompetitionClaims, { targetId }, ({ competitionItem, awards }) => {
      // Stored before the event, so that listeners already find the target among the claimed.
      this.initSingleData(competitionItem);
      this.dispatchEvent(CompetitionEvents.ClaimCompetition);
      Tips.shared.showMaterials(awards);
    });
  }

  competitionNotify({ competitionItem }: msgCompetition.SCCompetitionChange): void {
    this.initSingleData(competitionItem);
    this.dispatchEvent(CompetitionEvents.ChangeCompetition);
  }

  initData(items: readonly msgCompetition.CompetitionItem[]): void {
    // Adds and updates; a race that the list leaves out is not removed.
    for (const item of items) this.initSingleData(item);
  }

  initSingleData(item: msgCompetition.CompetitionItem): void {
    // An existing object is reused, so references to a race stay valid across updates.
    this.competitionItem[item.compId] ??= new CompetitionItemInfo();
    this.competitionItem[item.compId].parse(item);
  }

  getTargetValue(compId: number): number {
    return this.competitionItem[compId]?.targetValue ?? 0;
  }

  /** In ascending order of id, and so of value. */
  targetsOf(compId: number): CompetitionTargetDefine[] {
    return [...ServiceCenter.cfgService.competitionContainer.getTargetById(compId).values()];
  }

  /** The first target that is unclaimed, or else the last. */
  countShowTargetId(compId: number): number {
    const ids = this.targetsOf(compId).map(target => target.id);
    // With targets 1, 2, 3 and only 1 claimed this gives 2; with all claimed it gives 3; a race
    // without targets gives 0.
    return ids.find(id => !this.#isClaimed(id, compId)) ?? ids.at(-1) ?? 0;
  }

  canNowAimRewardGet(targetId: number, compId: number): boolean {
    const [race, target] = [this.competitionItem[compId], this.#target(targetId)];
    // Claiming is possible only between opening and end, and only for a race and a target that are
    // both known. A value equal to the target's is enough.
    if (!race?.hasOpened || race.hasEnded || !target) return false;
    return target.value <= race.targetValue && !this.#isClaimed(targetId, compId);
  }

  /** Whether a target counts as claimed; none does beyond the first that the player's value is short of. */
  isGetedOrCannot(targetId: number, compId: number): boolean {
    // The targets ascend by value, so this finds the lowest one not yet reached. With targets of
    // 10, 20 and 30 and a value of 15 it is 20: the target of 30 is then false without a look at
    // the claims, while 10 and 20 are answered by the claimed ids.
    const boundary = this.targetsOf(compId).find(({ value }) => value > this.getTargetValue(compId));
    if (boundary && (this.#target(targetId)?.value ?? 0) > boundary.value) return false;
    return this.#isClaimed(targetId, compId);
  }

  isCompetitionRed(compId: number): boolean {
    const race = this.competitionItem[compId];
    if (!race || !ServerTimeUtil.before(race.opentime)) return false;
    // Checking the one target on show is enough: it is the first unclaimed, and if the value is
    // short of it, it is short of the higher ones too.
    return this.canNowAimRewardGet(this.countShowTargetId(compId), compId);
  }

  isCompetitionReds(): boolean {
    return this.races.some(({ compId }) => this.isCompetitionRed(compId));
  }

  /** Whether any race has begun. */
  isBegain(): boolean {
    return this.races.some(race => ServerTimeUtil.before(race.opentime));
  }

  /** Whether all are over. */
  isEnd(): boolean {
    // True also when there are no races at all, so it does not show that one has taken place.
    return this.races.every(race => race.hasEnded);
  }

  #target(targetId: number): CompetitionTargetDefine | undefined {
    return ServiceCenter.cfgService.competitionContainer.competitionTargetMap.get(targetId);
  }

  #isClaimed(targetId: number, compId: number): boolean {
    // An unknown race counts as having nothing claimed.
    return !!this.competitionItem[compId]?.targetClaimIds.includes(targetId);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    competitionService: CompetitionService;
  }
}
registerService('competitionService', CompetitionService, { place: 60 });

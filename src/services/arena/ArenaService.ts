/*
 * Sends the arena's requests, keeps their answers and tells whether the arena's red dots are lit.
 * The answer to arenaQuery becomes the base record, and the answers about enemies and duels are
 * merged into it, so the query has to be answered before those can be kept. The leader board is
 * stored beside it and replaced whole. The achievement list and the reward dot read the granted
 * ids from the same record.
 */
import { doneLast } from '@/config/doneLast';
import type { ArenaAchievementDefine } from '@/config/rows/arena';
import { TimesId } from '@/core/const/TimesId';
import { ArenaServiceEvents } from '@/core/events/contest/ArenaServiceEvents';
import { msgArena } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

export type ArenaInfo = msgArena.SCArenaQuery;

interface Records {
  info?: ArenaInfo;
  board?: msgArena.SCArenaLeaderBoard;
}

/** The arena; its record is asked for when its window opens. */
export class ArenaService extends ImmediateService {
  readonly #records = this.perLogin((): Records => ({}));
  #rewardRedState = true;

  getAreanInfo(): ArenaInfo | undefined {
    return this.#records.info;
  }

  getRankInfo(): msgArena.SCArenaLeaderBoard | undefined {
    return this.#records.board;
  }

  arenaQuery() {
    return this.ask(msgArena.CSArenaQuery, {}, info => {
      this.#records.info = info;
    });
  }

  arenaLeaderBoard() {
    return this.ask(msgArena.CSArenaLeaderBoard, {}, board => {
      this.#records.board = board;
    });
  }

  arenaEnemys() {
    return this.ask(msgArena.CSArenaEnemys, {}, ({ enemys }) => this.#change({ enemys }));
  }

  /** One duel at a time, whoever is tapped meanwhile. */
  arenaBattle(uid: string) {
    // Only these three fields are taken over from a duel's answer; the rest of the queried record
    // stays as it was.
    const keep = ({ rank, topGotIds, enemys }: msgArena.SCArenaBattle) =>
      this.#change({ rank, topGotIds, enemys });
    return this.ask(msgArena.CSArenaBattle, { uid }, keep, ['arena duel']);
  }

  /** By id, those that are granted last. */
  getAchievements(): ArenaAchievementDefine[] {
    const rows = ServiceCenter.cfgService.arenaContainer.achievementMap.values();
    return doneLast(rows, ({ id }) => this.hasAchieved(id));
  }

  hasAchieved(id: number): boolean {
    // Until the query is answered, no achievement counts as granted.
    return this.#records.info?.topGotIds.includes(id) ?? false;
  }

  /** Lit until the achievements have been looked at, or all are granted. */
  get rewardRedState(): boolean {
    this.refreshRedState();
    return this.#rewardRedState;
  }

  set rewardRedState(isLit: boolean) {
    this.#rewardRedState = isLit;
    this.dispatchEvent(ArenaServiceEvents.rewardRedStateChangeEvent);
  }

  refreshRedState(): void {
    // This can only put the dot out; lighting it again takes the setter.
    if (this.getAchievements().every(({ cfgData }) => this.hasAchieved(cfgData.id)))
      this.#rewardRedState = false;
  }

  checkArenaRedState(): boolean {
    return ServiceCenter.timesService.getSubNumById(TimesId.AreanChallenge) > 0;
  }

  #change(fields: Partial<ArenaInfo>): void {
    // Changes the record in place, so whoever holds the object from getAreanInfo sees the new
    // fields too. Without a record the fields are dropped.
    if (this.#records.info) Object.assign(this.#records.info, fields);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    arenaService: ArenaService;
  }
}
registerService('arenaService', ArenaService, { place: 30 });

/*
 * Keeps what the server reports about the bosses and sends the player's requests. On init it asks
 * for the full lists and subscribes to the notices that change them afterwards. VIP bosses sit in
 * a map by id, field bosses in one BossGroupInfo per kind, with their messages looked up in
 * BOSS_WIRES. Change, player and death handlers write to the records before they dispatch, so a
 * listener that reads the getters sees the new state.
 */
import { BossType, FIELD_KINDS, type FieldKind } from '@/core/const/contest/boss';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { msgVipboss, type msgWorldboss } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { BossGroupInfo } from './BossGroupInfo';
import { BOSS_WIRES } from './bossWires';

/**
 * A kind without an entry in BOSS_WIRES fails this test and gets undefined from getBossInfo.
 */
const isFieldKind = (kind: BossType): kind is FieldKind => kind in BOSS_WIRES;

/** The half of `BossService` that talks to the server. */
export abstract class BossRecords extends ServiceBase {
  /**
   * The groups are keyed by the BossType values themselves, so a field kind serves directly as the
   * index. A further field kind needs a group here as well as its entry in BOSS_WIRES.
   */
  readonly #records = this.perLogin(() => ({
    vipBossInfoMap: new Map<number, msgVipboss.Boss>(),
    [BossType.WorldBoss]: new BossGroupInfo(),
    [BossType.MingYuBoss]: new BossGroupInfo(),
    [BossType.ShenYuBoss]: new BossGroupInfo(),
  }));

  /**
   * Called on a reborn notice, for which this class itself changes no record and dispatches no
   * event.
   */
  protected abstract onReborn(kind: FieldKind, bossId: number): void;

  override init(): void {
    super.init();
    this.onNotice('SCVipbossBornNotify', ({ newBoss }) => {
      this.#keepVipBosses(newBoss);
      this.dispatchEvent(BossServiceEvents.RefeshVipBossInfo);
    });
    this.startQuery(msgVipboss.CSVipbossQuery, {}, ({ allBoss }) => this.#keepVipBosses(allBoss));
    for (const kind of FIELD_KINDS) this.#follow(kind);
  }

  // ---- records

  getVipBossInfo(): ReadonlyMap<number, msgVipboss.Boss> {
    return this.#records.vipBossInfoMap;
  }

  getVipBossInfoById(id: number): msgVipboss.Boss | undefined {
    return this.#records.vipBossInfoMap.get(id);
  }

  getBossInfo(kind: FieldKind): BossGroupInfo;
  getBossInfo(kind: BossType): BossGroupInfo | undefined;
  getBossInfo(kind: BossType): BossGroupInfo | undefined {
    return isFieldKind(kind) ? this.#records[kind] : undefined;
  }

  getWorldBossInfo(): BossGroupInfo {
    return this.#records[BossType.WorldBoss];
  }

  getMingyuBossInfo(): BossGroupInfo {
    return this.#records[BossType.MingYuBoss];
  }

  getShenyuBossInfo(): BossGroupInfo {
    return this.#records[BossType.ShenYuBoss];
  }

  // ---- requests

  vipbossQuery() {
    return this.ask(msgVipboss.CSVipbossQuery, {}, ({ allBoss }) => this.#keepVipBosses(allBoss));
  }

  /** One at a time, whoever is tapped meanwhile: only one fight can be watched. */
  vipbossBattle(bossId: number) {
    // Overwrites the one boss that the reply carries; the other entries stay.
    const keep = ({ boss }: msgVipboss.SCVipbossBattle) => {
      this.#records.vipBossInfoMap.set(boss.id, boss);
    };
    return this.ask(msgVipboss.CSVipbossBattle, { bossId }, keep, ['vip boss']);
  }

  enterBossBattle(kind: FieldKind, bossId: number) {
    return this.ask(BOSS_WIRES[kind].battle, { bossId });
  }

  enterPk(kind: FieldKind, tarUid: string) {
    return this.ask(BOSS_WIRES[kind].pk, { tarUid });
  }

  bossInspire(kind: FieldKind, bossId: number) {
    return this.ask(BOSS_WIRES[kind].inspire, { bossId });
  }

  bossRelive(kind: FieldKind, bossId: number) {
    return this.ask(BOSS_WIRES[kind].relive, { bossId });
  }

  /**
   * Swaps the whole map, so a boss absent from the new list is gone: after ids 2 and 4, a list
   * with 4 alone makes getVipBossInfoById(2) undefined. A map handed out earlier is not updated.
   */
  #keepVipBosses(bosses: readonly msgVipboss.Boss[]): void {
    this.#records.vipBossInfoMap = new Map(bosses.map(boss => [boss.id, boss]));
  }

  #follow(bossType: FieldKind): void {
    const wires = BOSS_WIRES[bossType];
    const group = () => this.#records[bossType];
    // The cast only satisfies the type checker; at run time the name comes from the kind's own
    // message. The closure's bossType tells listeners which kind has changed.
    this.onNotice(wires.change.name as 'SCWorldbossChange', ({ boss }) => {
      group().changebossInfo(boss);
      this.dispatchEvent(BossServiceEvents.BossChange, { bossType, bossId: boss.bossId });
    });
    this.onNotice(wires.playerChange.name as 'SCWorldbossPlayerChange', ({ player }) => {
      group().changeBossPlayerInfo(player);
      this.dispatchEvent(BossServiceEvents.BossPlayerChange, { bossType, bossId: player.bossId });
    });
    this.onNotice(wires.dead.name as 'SCWorldbossDead', (death: msgWorldboss.SCWorldbossDead) => {
      group().bossDeadInfo = death;
      this.dispatchEvent(BossServiceEvents.BossDead, { bossType, bossId: death.bossId });
    });
    this.onNotice(wires.reborn.name as 'SCWorldbossReborn', ({ bossId }) => this.onReborn(bossType, bossId));
    this.startQuery(wires.query, {}, ({ allBoss, allPlayer }) => group().parse(allBoss, allPlayer));
  }
}

import type { msgWorldboss } from '@/generated/messages';

/** Takes what an update carries. A field that it lacks stays, but for the `passing` ones, which are then over. */
function merge<Update extends object>(
  record: object,
  update: Update,
  kept: (keyof Update)[],
  passing: (keyof Update)[],
) {
  for (const field of [...kept, ...passing]) {
    if (Object.hasOwn(update, field)) Reflect.set(record, field, update[field]);
    else if (passing.includes(field)) Reflect.set(record, field, undefined);
  }
}

/** One boss of a field. */
export class BossInfo {
  hpmax = 0;
  hp = 0;
  joinNum = 0;
  leaderBoards: readonly msgWorldboss.LeaderBoard[] = [];
  /** Only while it is down. */
  rebornTime?: number;
  /** The end of its shield. */
  immuneTime?: number;

  constructor(readonly bossId: number) {}

  get isAlive(): boolean {
    return this.rebornTime === undefined && this.hp > 0;
  }

  update(boss: msgWorldboss.Boss): void {
    merge(this, boss, ['hpmax', 'hp', 'joinNum'], ['rebornTime', 'immuneTime']);
    // The wire can't tell an empty list from none; an unhurt boss has no ranking.
    if (boss.leaderBoard.length > 0 || this.hp >= this.hpmax) this.leaderBoards = boss.leaderBoard;
  }
}

/** The own player's state at one boss. */
export class BossPlayerInfo {
  isJoin = false;
  /** Until then the player is dead. */
  reliveTime?: number;
  rank?: number;
  hurt = 0;
  inspire = 0;
  killerName?: string;

  constructor(readonly bossId: number) {}

  update(player: msgWorldboss.Player): void {
    merge(this, player, ['isJoin', 'rank', 'hurt', 'inspire'], ['reliveTime', 'killerName']);
  }

  clear(): void {
    Object.assign(this, new BossPlayerInfo(this.bossId));
    this.reliveTime = this.rank = this.killerName = undefined;
  }
}

/** The records of one kind of field boss. */
export class BossGroupInfo {
  /** The last death of this kind, of whichever boss. */
  bossDeadInfo?: msgWorldboss.SCWorldbossDead;
  readonly #bosses = new Map<number, BossInfo>();
  readonly #players = new Map<number, BossPlayerInfo>();

  get allBoss(): BossInfo[] {
    return [...this.#bosses.values()];
  }

  get allPlayer(): BossPlayerInfo[] {
    return [...this.#players.values()];
  }

  parse(allBoss: readonly msgWorldboss.Boss[], allPlayer: readonly msgWorldboss.Player[]): void {
    for (const boss of allBoss) {
      const { bossId } = boss;
      if (!this.#bosses.has(bossId)) {
        this.#bosses.set(bossId, new BossInfo(bossId));
        this.#players.set(bossId, new BossPlayerInfo(bossId));
      }
      this.changebossInfo(boss);
    }
    for (const player of allPlayer) this.changeBossPlayerInfo(player);
  }

  changebossInfo(boss: msgWorldboss.Boss): void {
    this.#bosses.get(boss.bossId)?.update(boss);
  }

  changeBossPlayerInfo(player: msgWorldboss.Player): void {
    this.#players.get(player.bossId)?.update(player);
  }

  getBossInfoById(bossId: number): BossInfo | undefined {
    return this.#bosses.get(bossId);
  }

  getBossPlayerInfoById(bossId: number): BossPlayerInfo | undefined {
    return this.#players.get(bossId);
  }

  clearBossPlayerRankInfoById(bossId: number): void {
    this.#players.get(bossId)?.clear();
  }
}

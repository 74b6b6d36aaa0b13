import type { msgSectboss } from '@/generated/messages';

/** The records of the sect bosses, of the player at each, and of his sect. */
export class SectBossInfo {
  allBoss: msgSectboss.Boss[] = [];
  allPlayer: msgSectboss.Player[] = [];
  allSect: msgSectboss.Sect[] = [];

  getBossInfoByBossId(bossId: number): msgSectboss.Boss | undefined {
    return this.allBoss.find(record => record.bossId === bossId);
  }

  getPlayerInfoByBossId(bossId: number): msgSectboss.Player | undefined {
    return this.allPlayer.find(record => record.bossId === bossId);
  }

  getSectInfoByBossId(bossId: number): msgSectboss.Sect | undefined {
    return this.allSect.find(record => record.bossId === bossId);
  }

  /** The share of its life that a boss has left. */
  lifeOf(bossId: number): number {
    const boss = this.getBossInfoByBossId(bossId);
    return boss?.hpmax ? boss.hp / boss.hpmax : 0;
  }
}

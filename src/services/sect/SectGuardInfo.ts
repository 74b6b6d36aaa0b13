/*
 * Keeps the player's standing in one guard event and measures it against the configured box rows.
 * Messages come in through `parse`, which merges into what is there, while the getters work out
 * their answers on each call and store nothing.
 */
import type { CropsGuareBoxDefine } from '@/config/rows/sect';
import type { msgSectguard } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

type Standing = Pick<
  msgSectguard.SCSectguardEnter,
  'score' | 'reliveTime' | 'devote' | 'killDict' | 'boxIds'
>;

const boxRows = () => ServiceCenter.cfgService.sectContainer.getSectGuardBoxDefines();

/** How the player stands in the present guard event. */
export class SectGuardInfo {
  score = 0;
  reliveTime = 0;
  devote = 0;
  /** By monster id. */
  killDict: Readonly<Record<number, number>> = {};
  boxIds: readonly number[] = [];

  get lastBox(): CropsGuareBoxDefine {
    // Needs at least one row, and the rows' order matters: the score of the last one is what
    // `isScoreFull` takes as full.
    return boxRows().at(-1)!;
  }

  get isScoreFull(): boolean {
    return this.score >= this.lastBox.cfgData.score;
  }

  /** Takes the fields that the message carries. */
  parse(message: Standing): this {
    // The test is for presence, not for truth, so a 0 that was sent overwrites the old value.
    for (const field of ['score', 'reliveTime', 'devote'] as const) {
      if (Object.hasOwn(message, field)) this[field] = message[field];
    }
    // Counts are replaced per monster, not added up: `{1: 3}` followed by `{1: 4, 2: 1}` gives
    // `{1: 4, 2: 1}`.
    this.killDict = { ...this.killDict, ...message.killDict };
    // An empty list leaves the known claims standing, so only a new record can clear them.
    if (message.boxIds.length > 0) this.boxIds = message.boxIds;
    return this;
  }

  /** The first box that has not been claimed. */
  getTargetSectGuardBoxDefine(): CropsGuareBoxDefine | undefined {
    return boxRows().find(({ cfgData }) => !this.boxIds.includes(cfgData.id));
  }

  hasKillsFor({ cfgData: { monster = {} } }: CropsGuareBoxDefine): boolean {
    // A box that names no monsters passes, as `every` is true of an empty list. A monster without
    // an entry counts as 0 kills.
    return Object.entries(monster).every(([id, kills]) => (this.killDict[Number(id)] ?? 0) >= kills);
  }
}

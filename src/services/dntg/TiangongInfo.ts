import type { msgTiangong } from '@/generated/messages';

const KEPT_WHEN_ABSENT = ['tiangongId', 'score', 'beKilledNum', 'allScore', 'isFirstEnter'] as const;

/** The player's state in the havoc in heaven. */
export class TiangongInfo {
  /** The floor; 0 for none. */
  tiangongId = 0;
  /** None while he lives. */
  reliveTime: number | undefined;
  /** Of this floor. */
  score = 0;
  beKilledNum = 0;
  killerName = '';
  allScore = 0;
  isFirstEnter = false;
  /** When the floor's guards come back. */
  refreshTime = 0;

  update(record: msgTiangong.Tiangong): void {
    for (const key of KEPT_WHEN_ABSENT)
      if (Object.hasOwn(record, key)) Object.assign(this, { [key]: record[key] });
    this.reliveTime = record.reliveTime || undefined;
    this.killerName = record.killerName;
  }
}

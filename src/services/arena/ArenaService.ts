import type { ArenaAchievementDefine } from '@/config/rows/arena';
import { msgArena } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** The arena; its record is asked for when its window opens. */
export class ArenaService extends ImmediateService {
  readonly arena = this.perLogin(() => ({ value: msgArena.SCArenaQuery.create() }));

  /** By id, those that are claimed last. */
  getAchievements(): ArenaAchievementDefine[] {
    const claimed = ({ cfgData }: ArenaAchievementDefine) =>
      Number(this.arena.value.topGotIds.includes(cfgData.id));
    const rows = ServiceCenter.cfgService.arenaContainer.achievementMap.values();
    return rows.sort((a, b) => claimed(a) - claimed(b));
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    arenaService: ArenaService;
  }
}
registerService('arenaService', ArenaService, { place: 30 });

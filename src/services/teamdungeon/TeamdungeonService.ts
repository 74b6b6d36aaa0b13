import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** The team dungeon; its teams are asked for when its window opens. */
export class TeamdungeonService extends ImmediateService {}

declare module '@/services/ServiceCenter' {
  interface Services {
    teamdungeonService: TeamdungeonService;
  }
}
registerService('teamdungeonService', TeamdungeonService, { place: 42 });

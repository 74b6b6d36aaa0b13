import type { msgTeamdungeon } from '@/generated/messages';
import { eventName } from '../../GameEvent';

/** Sent on `TeamdungeonService`. */
export const TeamdungeonEvents = {
  TeamdungeonChange: 'TeamdungeonEvents.TeamdungeonChange',
  TeamdungeonQuerry: 'TeamdungeonEvents.TeamdungeonQuerry',
  TeamdungeonQuit: 'TeamdungeonEvents.TeamdungeonQuit',
  TeamdungeonBattle: eventName<msgTeamdungeon.SCTeamdungeonBattlePush>('TeamdungeonEvents.TeamdungeonBattle'),
  TeamdungeonPassId: 'TeamdungeonEvents.TeamdungeonPassId',
  TeamdungeonKicked: 'TeamdungeonEvents.TeamdungeonKiceked',
} as const;

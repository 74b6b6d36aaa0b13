import { msgPlayer } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { gathered } from './gathered';

/** The turn's one change notice: set on it what has changed about the player. */
export const playerChanges = gathered(
  (): Fields<msgPlayer.SCPlayerChangeNotice> => ({}),
  (role, changes) => role.push(msgPlayer.SCPlayerChangeNotice, changes),
);

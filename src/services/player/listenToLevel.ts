import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import type { Script } from '@/engine';
import { ServiceCenter } from '../ServiceCenter';

/** Hears whenever the player reaches another level, which may open or allow more. */
export function listenToLevel(script: Script, listener: () => void): void {
  script.listen(ServiceCenter.playerService, PlayerServiceEvent.PropertyChange, ({ data }) => {
    if (data.key === 'level') listener.call(script);
  });
}

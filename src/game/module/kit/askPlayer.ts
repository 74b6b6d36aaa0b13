import type { Node } from '@/engine';
import type { PlayerFlags, PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

const lastAsked = new WeakMap<Node, string | undefined>();

/**
 * Asks for the card of the player whom a node is to show. `show` never runs without a uid, for a node that has gone,
 * or for one that has been given another player meanwhile.
 */
export function askPlayer(
  node: Node,
  uid: string | undefined,
  flags: PlayerFlags,
  show: (player: PlayerInfo) => void,
): void {
  lastAsked.set(node, uid);
  if (!uid) return;
  ServiceCenter.playerService.queryPlayer(uid, flags, player => {
    if (player && !node.destroyed && lastAsked.get(node) === uid) show(player);
  });
}

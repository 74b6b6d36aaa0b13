import { sameId } from '@/core/util/sameId';
import { LocationUtil } from './LocationUtil';
import { mainScreen } from './mainScreen';

/** Sends the role to an NPC of its map, where the figures appear one after the other. */
export async function callOnNpc(cid: number): Promise<void> {
  const map = mainScreen()?.mapScene;
  const find = () => map?.getAllNpcs().find(npc => sameId(npc.getElementVo().cid, cid));
  if (!find()) await map?.untilAwake();
  const npc = find();
  const loc = npc?.getElementVo().cfgNpc?.cfgData.openParam?.loc;
  // A second press on the way may have got there first.
  const isThere = loc !== undefined && LocationUtil.shared.isComing(loc);
  if (npc && !isThere) map?.simulateClickElement(npc);
}

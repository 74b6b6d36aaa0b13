import { errand } from './errand';
import { LocationUtil } from './LocationUtil';
import { mainScreen } from './mainScreen';

/** Sends the role to an NPC of its map. */
export function callOnNpc(cid: number): void {
  const map = mainScreen()?.mapScene;
  const npc = map?.findNpc(cid);
  const loc = npc?.getElementVo().cfgNpc?.cfgData.openParam?.loc;
  // A second press on the way may have got there first.
  const isThere = loc !== undefined && LocationUtil.shared.isComing(loc);
  if (!npc || isThere) return;
  errand.begin();
  map?.simulateClickElement(npc);
}

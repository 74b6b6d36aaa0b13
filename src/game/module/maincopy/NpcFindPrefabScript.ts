import type { NpcDefine } from '@/config/rows/map';
import { Image, Label, node, Script } from '@/engine';
import { RedBallScript } from '../core/redball/RedBallScript';

/** One NPC in the finder's list. */
export class NpcFindPrefabScript extends Script {
  labelName = node(Label);
  imageIcon = node(Image);
  redBall = node(RedBallScript);

  updateView(npc: NpcDefine): void {
    const info = showNpcOn(this, npc);
    if (!info) return;
    this.redBall.redId = info.rid;
    this.redBall.refreshRedBall();
  }
}

/** Writes an NPC's office and sign, and answers with its entry for the finder. One without changes nothing. */
export function showNpcOn(plate: { labelName: Label; imageIcon: Image }, npc: NpcDefine) {
  const info = npc.cfgData.findPathInfo;
  if (!info) {
    console.log('cont find findInfo', npc.cfgData);
    return undefined;
  }
  plate.labelName.text = info.name;
  plate.imageIcon.skin = `atlas/main/${info.res}.png`;
  return info;
}

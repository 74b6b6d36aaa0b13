/*
 * Shows an item's description and the names of its sources, one to a line, and hides the box of
 * sources when there are none.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { Label, Node, node, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

/** What an item is, and the ways to it. */
export class ItemStoryScript extends Script {
  labelDes = node(Label);
  boxSources = node(Node);
  labelSources = node(Label);

  show({ cfgData: { des = '', jump = {} } }: ItemDefine): void {
    const { getJumpInfoById } = ServiceCenter.cfgService.coreContainer;
    // An id without an entry or a name adds nothing: three ids, one of them unknown, give two
    // lines.
    const sources = Object.keys(jump).flatMap(id => getJumpInfoById(Number(id))?.jumpName ?? []);
    this.labelDes.text = des;
    this.boxSources.visible = sources.length > 0;
    this.labelSources.text = sources.join('\n');
  }
}

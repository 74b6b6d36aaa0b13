import { CustomListEvents } from '@/core/events/CustomListEvents';
import { type Node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';

/** Lies in a list, and shows while that has no entries. */
export class EmptyNoteScript extends Script {
  override onEnable(): void {
    // What is put into a panel lies in the panel's content.
    const list = (this.node.parent!.parent as Node).getComponent(CustomListScript)!;
    const draw = () => {
      this.node.visible = list.getDataSource().length === 0;
    };
    this.listen(list.node, CustomListEvents.CustomListRefresh, draw);
    draw();
  }
}

/*
 * Draws a task's text, reward and state on a card. It handles no clicks itself; the window that
 * owns the cards binds both buttons.
 */
import { Button, Image, Label, Node, node, Script } from '@/engine';
import { type ClaimState, itemsIn, ROW_SKINS } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** The card of one of the goddess's tasks. */
export class JTXNTaskScript extends Script {
  imageRow = node(Image);
  labelDes = node(Label);
  item = node(MaterialIconSimpleScript);
  btnReady = node(Button);
  btnGo = node(Node);
  imageDone = node(Node);

  show({ taskDes, reward }: { taskDes: string; reward: number }, state: ClaimState): void {
    this.imageRow.skin = ROW_SKINS[state];
    this.labelDes.text = taskDes;
    // The card has room for one item, so only the first of the reward is shown.
    this.item.updataView(itemsIn(reward)[0]);
    this.btnReady.visible = state === 'ready';
    this.btnGo.visible = state === 'open';
    this.imageDone.visible = state === 'done';
  }
}

/*
 * Adds to a box row the button that claims it and the name of the player it came from.
 */
import { SYSTEM_BOX_LEVEL } from '@/core/const/sect/sect';
import { Button, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../../kit/askPlayer';
import { SectBoxRowBase } from './SectBoxRowBase';

/** A box to claim. */
export class SectBoxItemScript extends SectBoxRowBase {
  btnClaim = node(Button);

  override onEnable(): void {
    super.onEnable();
    this.onClick(this.btnClaim, () => ServiceCenter.sectService.sectboxClaim(this.data.boxUid));
  }

  override updateItem(): void {
    super.updateItem();
    const { sectService, playerService } = ServiceCenter;
    // In a system sect the button is shut above the level limit; at exactly that level it still
    // works.
    this.btnClaim.grey = this.btnClaim.disabled =
      Boolean(sectService.getUserSectInfo().sect?.isSystem) &&
      playerService.userInfo.level > SYSTEM_BOX_LEVEL;
    // Emptied first, so that a reused row does not show the former giver until the answer comes.
    this.labelNote.text = '';
    askPlayer(this.node, this.data.uid, { nick: true }, ({ nick }) => {
      this.labelNote.text = `来自：${nick}`;
    });
  }
}

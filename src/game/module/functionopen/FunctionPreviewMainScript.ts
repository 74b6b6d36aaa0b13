/*
 * Shows the previews as a list and sorts it again whenever a reward has been received, so a row
 * moves to the end once it is claimed.
 */
import type { FunDesDefine } from '@/config/rows/func';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { isClaimed, previewsInOrder } from './previews';

/** The functions to come: first those whose reward waits, then the closed ones, last those that are done with. */
export class FunctionPreviewMainScript extends ViewScriptBase {
  list = node(CustomListScript<FunDesDefine>);
  btnBack = node(Node);

  override onAwake(): void {
    this.onClick(this.btnBack, this.close);
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.SystemOpenRecived, this.#draw);
  }

  override onEnable(): void {
    this.#draw();
  }

  /**
   * The reward box of the first row is looked up at each call, as sorting may have put another
   * function there.
   */
  protected override guideNodes() {
    return { 0: this.list.getItemByIndex(0)?.child('boxReward'), 100: this.btnBack };
  }

  #draw(): void {
    // Lower ranks come first: 0 is open and unclaimed, 1 closed, 2 open and claimed. The sort is
    // stable, so rows of equal rank keep the order of previewsInOrder.
    const rank = ({ cfgData: { id } }: FunDesDefine) => {
      if (!ServiceCenter.functionOpenService.isOpen(id)) return 1;
      return isClaimed(id) ? 2 : 0;
    };
    this.list.setParam(previewsInOrder().sort((a, b) => rank(a) - rank(b)));
  }
}

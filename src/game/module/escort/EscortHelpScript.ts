/*
 * Shows the names on one entry of the robbery log with the goods its car gives a robber, and sends
 * the call for help. The entry is the window's argument, and its time tells the service which one
 * is meant.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { escapeMarkup, Node, node, RichText } from '@/engine';
import type { EscortLogInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import { SectViewBase } from '../sect/SectViewBase';
import { EscortUtil } from './EscortUtil';

interface HelpArgs {
  logInfo: EscortLogInfo;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Sect.EscortHelpView]: HelpArgs;
  }
}

/** Calls the sect to take back what a robber took. */
export class EscortHelpScript extends SectViewBase<HelpArgs> {
  htmlTxt = node(RichText);
  rewards = node(MaterialListScript);
  btnSend = node(Node);

  /**
   * The type promises an entry, but the first of an empty log is undefined, and onEnable would
   * throw on taking it apart.
   */
  protected override prepare({ logInfo }: HelpArgs): boolean {
    return logInfo !== undefined;
  }

  override onEnable(): void {
    const { carId, sectName, name } = this.args.logInfo;
    this.onClick(this.btnSend, this.#call);
    // The names go into markup, so they are escaped lest a tag in one change the text.
    this.htmlTxt.text = LANG('escort.escorthelpdes', escapeMarkup(sectName), escapeMarkup(name));
    this.rewards.updataMaterials(EscortUtil.getRobRewards(carId));
  }

  async #call(): Promise<void> {
    const { time } = this.args.logInfo;
    if (await this.whileEnabled(ServiceCenter.escortService.escortGetHelp(time))) this.close();
  }
}

/*
 * Lists sects, searches them by name, and lets the player apply, found a sect or leave the present
 * one. The main view calls open each time this page is shown; onEnable only connects the buttons
 * and the listener. Results travel through the service: #find asks for them, then reads what the
 * service has stored. Which buttons show depends on whether the player has a sect, and is worked
 * out again on SectInfoChangeEvent.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { SectJob } from '@/core/const/social/social';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Button, Node, node, Script, TextInput } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AlertAnswer, AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SectInfo } from '@/services/sect/SectInfo';

const { SectCreateView, SectMainView } = LocationIds.Sect;

/** The sects of the server, and the ways into one and out of it. */
export class SectListScript extends Script {
  rows = node(CustomListScript<SectInfo>);
  inputName = node(TextInput);
  btnSearch = node(Node);
  btnCreate = node(Node);
  btnApplyAny = node(Node);
  btnQuit = node(Button);

  override onEnable(): void {
    const { sectService } = ServiceCenter;
    this.onClick(this.btnSearch, this.#search);
    this.onClick(this.btnCreate, () => LocationUtil.shared.showLocationView(SectCreateView));
    this.onClick(this.btnApplyAny, () => sectService.sectApply());
    this.onClick(this.btnQuit, this.#askToLeave);
    this.listen(sectService, SectServiceEvents.SectInfoChangeEvent, this.#drawButtons);
  }

  open(): void {
    this.#drawButtons();
    // Called without a name, so the page starts with the unfiltered request.
    void this.#find();
  }

  #drawButtons(): void {
    const { sect } = ServiceCenter.sectService.getUserSectInfo();
    this.btnQuit.visible = sect !== null;
    // The way out and the ways in exclude each other: with a sect only btnQuit shows, without one
    // only the other two.
    this.btnCreate.visible = this.btnApplyAny.visible = sect === null;
    this.btnQuit.caption = isMaster() ? LANG('sect.wzjiesan') : LANG('sect.wztueichu');
    // The rows are updated along with the buttons, as the player's own sect may have changed while
    // the list itself stays the same.
    this.rows.updateItems();
  }

  async #search(): Promise<void> {
    // An empty field sends nothing, so the rows on display stay as they are.
    if (this.inputName.text !== '') await this.#find(this.inputName.text);
  }

  async #find(name?: string): Promise<void> {
    const { sectService } = ServiceCenter;
    // The rows are replaced only after a successful answer; a failed search leaves the old ones in
    // place.
    if (await this.whileEnabled(sectService.sectFind(name)))
      this.rows.setParam(sectService.getSectFindInfos());
  }

  #askToLeave(): void {
    // Settled when the question is asked, so the text and the action that follows always match,
    // even if the player's job changes while the dialog is open.
    const dismisses = isMaster();
    const leave = async () => {
      // The master dismisses the whole sect, anyone else just quits. The main view goes away only
      // if the server agrees.
      if (await ServiceCenter.sectService[dismisses ? 'sectDismiss' : 'sectQuit']())
        LocationUtil.shared.removeLocationView(SectMainView);
    };
    AlertUtil.show(dismisses ? LANG('sect.dismissdec') : LANG('sect.quitdec'), {
      // Any answer but Ok does nothing.
      handler: answer => answer === AlertAnswer.Ok && leave(),
    });
  }
}

function isMaster(): boolean {
  return ServiceCenter.sectService.getUserSectInfo().job === SectJob.Boss;
}

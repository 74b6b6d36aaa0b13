/*
 * Lists the sect's members and opens a small menu of actions beside the chosen one. A row asks for
 * the menu through ClickSetMemberInfoEvent, which brings the member's uid, the row index and the
 * jobs on offer; #showActions keeps the uid, and #act uses it when a button is pressed. The main
 * view calls open when the page is shown, and later changes come through #refresh. Either way the
 * menu is closed, since its row may have moved.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { SectJob } from '@/core/const/social/social';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, node, nodes, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SectMemberInfo } from '@/services/sect/SectInfo';
import { showRows } from './showRows';

/** Every other action is the number of the job that it gives. */
const KICK = 0;
/**
 * SLOT is the step from one button to the next, MARGIN the space at the menu's top and bottom, and
 * OVERLAP how far the menu reaches over its row.
 */
const [SLOT, MARGIN, OVERLAP] = [61, 16, 5];
/** From here down the actions open above their row. */
const LOWEST_TOP = 650;

/** The members, and what may be done to those of a lower job. */
export class SectMemberInfoScript extends Script {
  rows = node(CustomListScript<SectMemberInfo>);
  btnApplySet = node(Node);
  boxActions = node(Node);
  imageActions = node(Node);
  actions = nodes(Node, 5);

  /**
   * Set each time the menu opens and read by #act; it keeps its old value while the menu is
   * hidden.
   */
  #chosenUid = '';

  override onEnable(): void {
    const { sectService } = ServiceCenter;
    this.onClick(this.btnApplySet, this.#openSettings);
    this.onClick(this.boxActions, this.#hideActions);
    // A button's index is its action, so the order of the five buttons decides which job each one
    // gives.
    for (const [action, button] of this.actions.entries()) this.onClick(button, this.#act, action);
    this.listen(sectService, SectServiceEvents.SectInfoChangeEvent, this.#refresh);
    this.listen(sectService, SectServiceEvents.ClickSetMemberInfoEvent, ({ data }) =>
      this.#showActions(data),
    );
  }

  open(): void {
    this.#hideActions();
    // The list gets a copy, so the array in the sect's record isn't shared with it.
    this.rows.setParam([...members()]);
  }

  #refresh(): void {
    // A hidden page skips the work, because open fills the list again when it is next shown.
    if (!this.node.visible) return;
    this.#hideActions();
    showRows(this.rows, members(), member => member.uid);
  }

  #showActions({ jobs, index, uid }: { jobs: number[]; index: number; uid: string }): void {
    const row = this.rows.getItemByIndex(index);
    // The list may have no item for that index, and without a row there is nowhere to place the
    // menu.
    if (!row) return;
    this.#chosenUid = uid;
    const mayKick = ServiceCenter.sectService.getUserSectInfo().rights?.isExpel;
    // Reversed, so kicking comes last: jobs 1 and 2 with the right to expel give 2, 1, 0, placed
    // at y 16, 77 and 138.
    const offered = (mayKick ? [KICK, ...jobs] : jobs).toReversed();
    for (const [action, button] of this.actions.entries()) {
      button.visible = offered.includes(action);
      // A button that isn't offered has index -1 and lands outside the menu, which doesn't matter
      // as it is hidden.
      button.y = MARGIN + SLOT * offered.indexOf(action);
    }
    // Steps between the buttons plus one full button and both margins: three buttons make 32 + 122
    // + the height of a button.
    const height = 2 * MARGIN + SLOT * (offered.length - 1) + this.actions[0].height;
    // The row's lower edge, less the overlap, is turned from the row's coordinates into those of
    // this page, as the row lies inside the list.
    const top = this.node.toLocal({ x: 0, y: row.height - OVERLAP }, row).y;
    this.imageActions.height = height;
    // At 650 or lower the menu moves up by its own height and more, so its bottom edge ends at the
    // middle of the row and not below it.
    this.imageActions.y = top < LOWEST_TOP ? top : top - (height + row.height / 2 - OVERLAP);
    this.boxActions.visible = true;
  }

  #hideActions(): void {
    this.boxActions.visible = false;
  }

  /** The buttons don't rest until the answer: they may be wanted for another member by then. */
  #act(action: number): void {
    this.#hideActions();
    if (action === KICK) void ServiceCenter.sectService.sectKick(this.#chosenUid);
    else void this.#appoint(this.#chosenUid, action);
  }

  async #appoint(uid: string, job: SectJob): Promise<void> {
    // The uid is a parameter and not read from #chosenUid, which may name another member by the
    // time the answer comes.
    if (await this.whileEnabled(ServiceCenter.sectService.sectJob(uid, job))) this.#refresh();
  }

  #openSettings(): void {
    if (ServiceCenter.sectService.getUserSectInfo().rights?.isApply)
      LocationUtil.shared.showLocationView(LocationIds.Sect.SectApplySetView);
    else Tips.shared.showTips(LANG('sect.powerdes'));
  }
}

function members(): SectMemberInfo[] {
  return ServiceCenter.sectService.getUserSectInfo().sect?.members ?? [];
}

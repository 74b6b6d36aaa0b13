/*
 * Shows the sect's feast: the shared score on a bar, the boxes placed along it, and the log of
 * guests. The feast is queried in prepare, before the view opens; after that #draw reads it from
 * the sect record on enable, on either of two service events and after a claim. Each box's state
 * comes from stateOf, used both for drawing and for taps, so a tap is judged by the data of that
 * moment.
 */
import type { CropsPartyBoxDefine } from '@/config/rows/sect';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, node, nodes } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import type { msgSect } from '@/generated/messages';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState } from '../kit/claims';
import { SectViewBase } from './SectViewBase';
import { SectChestScript } from './sub/SectChestScript';

/** The daily feast: three dishes, the boxes that all guests fill, and who has eaten. */
export class SectPartyScript extends SectViewBase {
  bannerNote = node(Label);
  labelProgress = node(Label);
  bar = node(CustomProgressBar);
  boxes = nodes(SectChestScript, 3);
  logs = node(CustomListScript<msgSect.PartyLog>);

  protected override async prepare(): Promise<boolean> {
    // Without an answer the window doesn't open.
    return (await ServiceCenter.sectService.sectpartyQuery()) !== undefined;
  }

  override onEnable(): void {
    this.bannerNote.text = LANG('sect.partydes');
    // Rows and boxes are paired by position, so the configuration must not have more rows than the
    // three boxes here.
    for (const [index, row] of boxRows().entries()) this.onClick(this.boxes[index].node, this.#tapBox, row);
    for (const event of [SectServiceEvents.SectpartyChangeEvent, ServiceEvents.RecordsRenewed])
      this.listen(ServiceCenter.sectService, event, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { score = 0, logs = [] } = feast()?.party ?? {};
    // A row's id is also the score that its box needs. The last row sets the full length of the
    // bar, so the rows have to be in rising order and not empty.
    const most = boxRows().at(-1)!.cfgData.id;
    this.labelProgress.text = `${LANG('sect.partypropressdes')}：${score}/${most}`;
    this.bar.value = score / most;
    for (const [index, row] of boxRows().entries()) {
      const [box, state, need] = [this.boxes[index], stateOf(row), row.cfgData.id];
      box.show(row.getPartyBoxPath(state === 'done'), need, state === 'ready');
      // Centres the box over its own score on the bar: with a bar 400 wide, a need of 50 out of
      // 100 and a box 60 wide, x is 200 - 30 = 170.
      box.node.x = (this.bar.width * need) / most - box.node.width / 2;
    }
    // Newest first; toSorted makes a new array, so the log in the record keeps its order.
    this.logs.updateView(logs.toSorted((a, b) => b.time - a.time));
  }

  async #tapBox(row: CropsPartyBoxDefine): Promise<void> {
    const { sectService } = ServiceCenter;
    const state = stateOf(row);
    // The state is read once, before the claim, so a box just claimed goes on with "ready" and
    // stops at the next check.
    if (state === 'ready' && (await this.whileEnabled(sectService.sectpartyClaim(row.cfgData.id))))
      this.#draw();
    // Only a box whose state is "open" gets the tip and a preview of its reward; tapping a "done"
    // box does nothing.
    if (state !== 'open') return;
    Tips.shared.showTips(LANG('sect.sectpartytips'));
    CommonViewUtil.showAwardPreview('', undefined, row.cfgData.reward);
  }
}

const feast = () => ServiceCenter.sectService.getUserSectInfo().sectParty;
const boxRows = () => ServiceCenter.cfgService.sectContainer.getSectPartyBoxDefines();

function stateOf({ cfgData: { id } }: CropsPartyBoxDefine) {
  // Before any feast data exists the score counts as 0 and nothing as claimed. Reaching the exact
  // score is enough.
  return claimState((feast()?.party?.score ?? 0) >= id, feast()?.partyGotIds.includes(id) ?? false);
}

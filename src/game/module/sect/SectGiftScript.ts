/*
 * Shows the sect boxes the player has earned and a bar of the score gathered from them, and swaps
 * a full score for a gift. #draw is the single place that fills the panel: it runs on enable, on
 * SectBoxChangeEvent and after a successful exchange. The same check, checkSectBoxGiftRed, lights
 * the glow and lets the button exchange, so the two agree.
 */
import { GameConst } from '@/core/const/GameConst';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { msgSect } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn } from '../kit/claims';
import { openItemInfo } from '../material/openItemInfo';
import { showRows } from './showRows';

/** The boxes that the player has handed out, and the gift that their score buys. */
export class SectGiftScript extends Script {
  rows = node(CustomListScript<msgSect.Box>);
  bannerNote = node(Label);
  labelCost = node(Label);
  labelScore = node(Label);
  bar = node(CustomProgressBar);
  imageGlow = node(Node);
  btnGift = node(Node);

  override onEnable(): void {
    const { sectService } = ServiceCenter;
    this.bannerNote.text = LANG('sect.sectboxdes');
    this.labelCost.text = LANG('sect.sectboxcostdes', GameConst.crops_box_gift_score);
    this.onClick(this.btnGift, this.#exchange);
    this.listen(sectService, SectServiceEvents.SectBoxChangeEvent, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { sectService } = ServiceCenter;
    // Without box info the panel still draws, with an empty list and a score of 0.
    const { mineBoxes = [], boxScore = 0 } = sectService.getUserSectInfo().sectBoxInfo ?? {};
    this.labelScore.text = boxScore;
    // The fraction isn't capped here: with a price of 100, a score of 40 gives 0.4 and a score of
    // 150 gives 1.5.
    this.bar.value = boxScore / GameConst.crops_box_gift_score;
    this.imageGlow.visible = sectService.checkSectBoxGiftRed();
    showRows(this.rows, mineBoxes, box => box.boxUid);
  }

  async #exchange(): Promise<void> {
    const { sectService } = ServiceCenter;
    if (sectService.checkSectBoxGiftRed()) {
      if (await this.whileEnabled(sectService.sectboxExchange())) this.#draw();
      return;
    }
    // Too low a score still gets an answer: a tip, then the details of the first item in the
    // configured reward.
    Tips.shared.showTips(LANG('sect.boxscroetips'));
    openItemInfo(itemsIn(GameConst.crops_box_gift_score_reward)[0]);
  }
}

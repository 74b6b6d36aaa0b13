import type { ShenyuBossSeriesDefine } from '@/config/rows/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { LANG } from '@/core/text/LANG';
import { Label, type Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BossPageBase } from './BossPageBase';
import type { ShenyuBossItemScript } from './ShenyuBossItemScript';

const CARD_FUNCTION = 4;

const hasCard = () => ServiceCenter.playerService.userInfo.hasZhiZun();

/** The shenyu series, under what the supreme card adds to them. */
export class ShenyuBossScript extends BossPageBase {
  list = node(CustomListScript<ShenyuBossSeriesDefine>);
  labelTop = node(Label);
  labelCard = node(Label);

  protected fill(): void {
    const { bossService, cfgService, playerService } = ServiceCenter;
    this.onClick(this.labelCard, this.#openCard);
    this.listen(bossService, BossServiceEvents.BossActivationChangeEvent, () => this.list.updateItems());
    this.listen(
      playerService,
      PlayerServiceEvent.PropertyChange,
      ({ data }) => data.key === 'zhizun' && this.#drawCard(),
    );
    this.labelTop.text = LANG('boss.mingyubossOpenDec');
    this.#drawCard();
    this.list.setParam(cfgService.bossContainer.getShenyuBossSeriesArr());
  }

  getGuideNode(cell: number): Node | undefined {
    return (this.list.getItemListScriptByIndex(cell) as ShenyuBossItemScript | undefined)?.btnGo;
  }

  #drawCard(): void {
    this.labelCard.text = LANG(hasCard() ? 'forge.activate' : 'common.buydec');
    this.labelCard.underline = !hasCard();
    this.list.updateItems();
  }

  #openCard(): void {
    if (!hasCard() && LocationUtil.shared.isFunOpened(CARD_FUNCTION, false))
      LocationUtil.shared.showLocationView(LocationIds.Zhizun.ZhizunCardMainView);
  }
}

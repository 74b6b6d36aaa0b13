import { LocationIds } from '@/core/const/LocationIds';
import { SectFunction } from '@/core/const/sect/sect';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SectInfo } from '@/services/sect/SectInfo';
import { SectFlagScript } from './sub/SectFlagScript';

const { Sect } = LocationIds;

/** The sect's card and notice, and the doors to all that it keeps. */
export class SectHallScript extends Script {
  flag = node(SectFlagScript);
  labelName = node(Label);
  labelLevel = node(Label);
  labelLeader = node(Label);
  labelMembers = node(Label);
  labelWealth = node(Label);
  labelNotice = node(Label);
  labelBeastOpen = node(Label);
  labelEscortTime = node(Label);
  btnUpgrade = node(Node);
  btnNotice = node(Node);
  btnParty = node(Node);
  btnBeast = node(Node);
  btnShop = node(Node);
  btnTreasury = node(Node);
  btnEscort = node(Node);
  btnTask = node(Node);

  /** By their index for the guide. */
  get houses(): Record<number, Node> {
    return {
      ...[this.btnParty, this.btnBeast, this.btnShop, this.btnTreasury, this.btnEscort, this.btnTask],
    };
  }

  override onEnable(): void {
    const opens = (button: Node, viewId: number) =>
      this.onClick(button, () => LocationUtil.shared.showLocationView(viewId));
    opens(this.btnParty, Sect.SectPartyView);
    opens(this.btnBeast, Sect.SectBeastView);
    opens(this.btnShop, Sect.SectShopView);
    opens(this.btnTreasury, Sect.SectTreasuryView);
    opens(this.btnTask, Sect.SectTaskView);
    opens(this.btnNotice, Sect.SectNoticeView);
    this.onClick(this.btnEscort, () => ServiceCenter.escortService.enter());
    this.onClick(this.btnUpgrade, this.#upgrade);
    this.listen(ServiceCenter.sectService, SectServiceEvents.SectInfoChangeEvent, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { sectService, functionOpenService } = ServiceCenter;
    const { sect, rights } = sectService.getUserSectInfo();
    if (!sect) return;
    const { max, cost } = levelRowOf(sect);
    this.flag.show(sect);
    this.labelName.text = sect.sectName;
    this.labelLevel.text = sect.sectLevel + LANG('common.level');
    sect.getLeaderName(
      this.whileEnabled(name => {
        this.labelLeader.text = name;
      }),
    );
    this.labelMembers.text = sect.isSystem ? sect.memberNum : `${sect.memberNum}/${max}`;
    this.labelWealth.text = cost ? `${sect.wealth}/${cost}` : sect.wealth;
    this.labelNotice.text = sect.notice;
    this.btnUpgrade.visible = Boolean(cost && rights?.isUpgrade && !sect.isSystem);
    this.btnNotice.visible = Boolean(rights?.isNotice);
    this.labelEscortTime.text = LANG('escort.opentime');
    this.labelBeastOpen.text = functionOpenService.closedText(SectFunction.Beasts);
    this.labelBeastOpen.visible = !functionOpenService.isOpen(SectFunction.Beasts);
  }

  async #upgrade(): Promise<void> {
    const { sectService } = ServiceCenter;
    const sect = sectService.getUserSectInfo().sect!;
    if (sect.wealth < levelRowOf(sect).cost!) Tips.shared.showTips(LANG('sect.moneytips'));
    else await sectService.sectUpgrade();
  }
}

function levelRowOf(sect: SectInfo) {
  return ServiceCenter.cfgService.sectContainer.getSectDefine(sect.sectLevel)!.cfgData;
}

/*
 * Shows the sect's card and opens the windows of its houses. Each button in houses leads through
 * enter, which other code can also call to go straight through a door. #draw fills the card from
 * the player's sect record, on enable and on each SectInfoChangeEvent, so actions such as an
 * upgrade needn't redraw it themselves.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { SectFunction, SectHouse } from '@/core/const/sect/sect';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SectInfo } from '@/services/sect/SectInfo';
import { SectFlagScript } from './sub/SectFlagScript';

const { Sect } = LocationIds;

/**
 * Escort has no window here because enter sends it to the escort service. A new house needs an
 * entry here or a branch there, as well as a button in houses.
 */
const WINDOWS = {
  [SectHouse.Party]: Sect.SectPartyView,
  [SectHouse.Beasts]: Sect.SectBeastView,
  [SectHouse.Shop]: Sect.SectShopView,
  [SectHouse.Treasury]: Sect.SectTreasuryView,
  [SectHouse.Tasks]: Sect.SectTaskView,
};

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

  /**
   * Built on each read from the bound buttons. The Record type makes the compiler demand a button
   * for every house; the main view reads this map too, for its guide nodes.
   */
  get houses(): Record<SectHouse, Node> {
    return {
      [SectHouse.Party]: this.btnParty,
      [SectHouse.Beasts]: this.btnBeast,
      [SectHouse.Shop]: this.btnShop,
      [SectHouse.Treasury]: this.btnTreasury,
      [SectHouse.Escort]: this.btnEscort,
      [SectHouse.Tasks]: this.btnTask,
    };
  }

  override onEnable(): void {
    // Object.entries turns the numeric keys into strings, so each is made a number again before
    // enter compares it with SectHouse.
    for (const [house, door] of Object.entries(this.houses)) this.onClick(door, this.enter, Number(house));
    this.onClick(this.btnNotice, () => LocationUtil.shared.showLocationView(Sect.SectNoticeView));
    this.onClick(this.btnUpgrade, this.#upgrade);
    this.listen(ServiceCenter.sectService, SectServiceEvents.SectInfoChangeEvent, this.#draw);
    this.#draw();
  }

  enter(house: SectHouse): Promise<unknown> {
    // Must come before the lookup, since WINDOWS has no entry for Escort.
    if (house === SectHouse.Escort) return ServiceCenter.escortService.enter();
    return LocationUtil.shared.showLocationView(WINDOWS[house]);
  }

  #draw(): void {
    const { sectService, functionOpenService } = ServiceCenter;
    const { sect, rights } = sectService.getUserSectInfo();
    // The record may hold no sect, for instance after leaving it; the labels then keep their last
    // values.
    if (!sect) return;
    const { max, cost } = levelRowOf(sect);
    this.flag.show(sect);
    this.labelName.text = sect.sectName;
    this.labelLevel.text = sect.sectLevel + LANG('common.level');
    // The name comes through a callback, so it may arrive later than the rest of the card.
    sect.getLeaderName(
      this.whileEnabled(name => {
        this.labelLeader.text = name;
      }),
    );
    // A system sect shows only its head count; others show it against the level's maximum, as in
    // "37/50".
    this.labelMembers.text = sect.isSystem ? sect.memberNum : `${sect.memberNum}/${max}`;
    // With a price for the next level the wealth reads like "1200/5000"; a level without one shows
    // the wealth alone and, below, no upgrade button.
    this.labelWealth.text = cost ? `${sect.wealth}/${cost}` : sect.wealth;
    this.labelNotice.text = sect.notice;
    // Three things must hold: the level has a price, the player's rights allow upgrading, and the
    // sect isn't a system one. Missing rights count as a no.
    this.btnUpgrade.visible = Boolean(cost && rights?.isUpgrade && !sect.isSystem);
    this.btnNotice.visible = Boolean(rights?.isNotice);
    this.labelEscortTime.text = LANG('escort.opentime');
    this.labelBeastOpen.text = functionOpenService.closedText(SectFunction.Beasts);
    this.labelBeastOpen.visible = !functionOpenService.isOpen(SectFunction.Beasts);
  }

  async #upgrade(): Promise<void> {
    const { sectService } = ServiceCenter;
    const sect = sectService.getUserSectInfo().sect!;
    // Both assertions lean on #draw, which shows the button only when there is a sect whose level
    // has a price. Wealth equal to the price is enough.
    if (sect.wealth < levelRowOf(sect).cost!) Tips.shared.showTips(LANG('sect.moneytips'));
    else await sectService.sectUpgrade();
  }
}

function levelRowOf(sect: SectInfo) {
  // Asserts that the configuration has a row for the sect's current level; a missing one throws
  // here.
  return ServiceCenter.cfgService.sectContainer.getSectDefine(sect.sectLevel)!.cfgData;
}

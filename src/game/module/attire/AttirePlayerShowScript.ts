/*
 * Shows the chosen title, weapon, clothes or suit on a stage shared by the attire tabs.
 * `updateView` sets the stage up for a tab and, except for weapons, loads the player's figure.
 * Clothes and suits are put on through `#tryOn`, which remembers the choice, because the figure
 * may not have loaded yet when a row is chosen.
 */
import type { TitleDefine, UserSuitDefine } from '@/config/rows/attire';
import { bigImage } from '@/config/rows/paths';
import { AttireTab } from '@/core/const/lineup/attire';
import { Digits, Image, Label, Node, node, Script } from '@/engine';
import type { LookDefine } from '@/services/attire/looks';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CommonPlayerShowPrefabScript } from '../common/CommonPlayerShowPrefabScript';
import { SystemRankShowPrefabScript } from '../rank/SystemRankShowPrefabScript';

/** The stage on which the player tries things on. */
export class AttirePlayerShowScript extends Script {
  imageBack = node(Image);
  imageTitle = node(Image);
  boxName = node(Node);
  labelName = node(Label);
  fontPower = node(Digits);
  player = node(CommonPlayerShowPrefabScript);
  exhibit = node(SystemRankShowPrefabScript);

  /**
   * Stays true after the first load; a later load puts the remembered choice on again when it is
   * done.
   */
  #isLoaded = false;
  /** Puts the tab's choice on the figure, over what the player really wears. */
  #dress: (() => void) | undefined;

  updateView(tab: AttireTab): void {
    this.imageTitle.visible = tab === AttireTab.Title;
    this.boxName.visible = tab !== AttireTab.Title;
    if (tab === AttireTab.Suit) this.imageBack.skin = bigImage('bg_level1');
    // Weapons are shown by `exhibit`, which needs no figure of the player.
    if (tab !== AttireTab.Weapon) this.#load();
  }

  updatePower(power: number): void {
    this.fontPower.value = power;
  }

  updateTitlIcon(title: TitleDefine): void {
    this.imageTitle.skin = title.res;
  }

  updateWeapon({ cfgData: { id, name } }: LookDefine): void {
    this.#name(name);
    this.exhibit.updateShowWeapon(id);
  }

  updateFashion({ cfgData: { id, name } }: LookDefine): void {
    this.#name(name);
    this.#tryOn(() => this.player.updateClothes(id));
  }

  updateSuit({ cfgData: { name, weapon, clothes, mount, wing, spirit } }: UserSuitDefine): void {
    const { attireService, cfgService, playerService } = ServiceCenter;
    const { leadid: lead } = playerService.userInfo;
    // For a suit without clothes for this lead: the worn ones, or else the first clothes listed
    // for the lead.
    const ownClothes = () =>
      attireService.getAttireInfo().armourSkin ??
      cfgService.userContainer.userClothesMap.first({ lead })!.cfgData.id;
    this.#name(name);
    // The whole suit goes on in one function, so that it can be repeated after each load.
    this.#tryOn(() => {
      if (mount) this.player.updateMount(mount);
      this.player.updateClothes(clothes?.[lead] ?? ownClothes(), true);
      this.player.updateWeapon(weapon[lead], lead, true);
      if (wing) this.player.updateWing(wing, true);
      if (spirit) this.player.updateSprite(spirit, true);
    });
  }

  #load(): void {
    this.player.updatePlayerByUid(ServiceCenter.playerService.userInfo.uid, () => {
      this.#isLoaded = true;
      // A load brings back what the player really wears, so the choice has to follow it.
      this.#dress?.();
    });
  }

  #tryOn(dress: () => void): void {
    this.#dress = dress;
    // Before the first load the choice is just kept, and `#load` applies it.
    if (this.#isLoaded) dress();
  }

  #name(name: string): void {
    // Sets the name upright, one character to a line: "AB" becomes "A", a line break, "B".
    // Spreading keeps characters outside the basic plane whole, which `split('')` would tear
    // apart.
    this.labelName.text = [...name].join('\n');
  }
}

/*
 * Presents the god weapons on three tabs and feeds the open one with a chosen fodder. The selected
 * tab decides the weapon id, from which the config rows and the service's state are read on each
 * draw. Two values are kept between draws: the picked fodder and the level last shown, the latter
 * to tell a level gained from mere progress. Upgrades, skill changes and bag changes come back as
 * events, and these do the redrawing.
 */
import { BASE_KEYS, LINEUP_FACTOR } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, onPaper } from '@/core/const/palette';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { GodWeaponEventNames } from '@/core/events/lineup/GodWeaponEventNames';
import { LANG } from '@/core/text/LANG';
import { Button, Digits, Image, Label, Node, node, nodes } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { showPart } from '@/game/avatar/showPart';
import { LocationUtil } from '@/game/view/LocationUtil';
import { showPropLackPanel } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { godWeaponRows } from '@/services/godweapon/rules';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { TabsScript } from '../kit/TabsScript';
import { openItemInfo } from '../material/openItemInfo';
import { GodWeaponPlaceScript } from './GodWeaponPlaceScript';
import { GodWeaponSelectMaterialScript } from './GodWeaponSelectMaterialScript';

/**
 * In tab order: tab 0 stands for weapon 1.
 */
const WEAPON_IDS = [1, 2, 3];
const CLOSE_NODE = 100;

const weapons = () => ServiceCenter.godWeaponService;

/** One god weapon at a time: its level, its skills, and the fodder that raises it. */
export class GodWeaponMainScript extends ViewScriptBase {
  tabs = node(TabsScript);
  tabNames = nodes(Label, 3);
  tabLevels = nodes(Label, 3);
  imageSealed = node(Image);
  model = node(MovieClipScript);
  fontPower = node(Digits);
  places = nodes(GodWeaponPlaceScript, 4);
  labelProgress = node(Label);
  bar = node(CustomProgressBar);
  labelGain = node(Label);
  values = node(PropertyRowsScript);
  boxFeed = node(Node);
  labelFodder = node(Label);
  fodder = nodes(GodWeaponSelectMaterialScript, 3);
  btnUpgrade = node(Button);
  imageTop = node(Node);

  /**
   * No pick yet. Index -1 finds nothing in the held fodder, so the first #drawFodder makes a
   * choice.
   */
  #picked = -1;
  /** As it is shown. */
  #level = 0;

  override onEnable(): void {
    this.onClick(this.btnUpgrade, this.#upgrade);
    // Skills are numbered from 1, so place 0 opens skill 1.
    for (const [index, place] of this.places.entries()) this.onClick(place.node, this.#openSkill, index + 1);
    for (const [index, cell] of this.fodder.entries())
      this.onFirstClick(cell.item.node, this.#tapFodder, index);
    // The service already holds the new level while #level still holds the drawn one. Going from 4
    // to 5, the bar first runs full and only then is everything redrawn; if only experience was
    // added, the redraw is immediate.
    this.listen(weapons(), GodWeaponEventNames.WeaponUpgrade, () => {
      // Another weapon may have risen, whose tab the player has left.
      if ((weapons().getWeapon(this.#id)?.level ?? 0) > this.#level) this.bar.runFull(() => this.#draw());
      else this.#draw();
    });
    this.listen(weapons(), GodWeaponEventNames.SkillUpgrade, this.#draw);
    listenToBag(this, this.#drawFodder);
    this.tabs.open(0, tab => {
      this.attendAnew();
      // Ends a run begun for the weapon just left, before the bar is drawn for the new one.
      this.bar.endRun();
      this.#draw();
      // The service is told of the tab before the event goes out, so listeners that ask it find
      // the new one.
      weapons().setTabSelect(tab);
      weapons().dispatchEvent(GodWeaponEventNames.WeaponTabSelectChange);
    });
  }

  override getGuideNode(index: number): Node | undefined {
    // Every index except 100 leads to the upgrade button.
    return index === CLOSE_NODE ? this.btnClose : this.btnUpgrade;
  }

  get #id(): number {
    return WEAPON_IDS[this.tabs.index];
  }

  get #rows() {
    return godWeaponRows(ServiceCenter.cfgService, this.#id);
  }

  #draw(): void {
    this.#drawTabs();
    // A weapon the player does not have yet is drawn as level 0 with no experience or power.
    const { level = 0, exp = 0, power = 0 } = weapons().getWeapon(this.#id) ?? {};
    this.#level = level;
    const rows = this.#rows;
    const { showModelIcon, showModelPath, cfgData } = rows.weapon!;
    // Image and model take turns: a sealed weapon has only the image, one of level 1 or more only
    // the model.
    this.imageSealed.skin = level === 0 ? showModelIcon : undefined;
    showPart(this.model, level > 0 ? showModelPath : undefined);
    this.model.node.scale.set(cfgData.zoom);
    this.fontPower.value = LINEUP_FACTOR * power;
    for (const [index, place] of this.places.entries()) place.show(this.#id, index + 1);

    // There must be a row for level 0 as well, since a sealed weapon reads it. At the top, next is
    // undefined, which switches the texts, the bar and the feeding box below.
    const [now, next] = [rows.level(level)!, rows.level(level + 1)];
    // Picks between two sets of texts: level 0 gives 0 for unsealing, while level 7 gives min(7,
    // 1) = 1 for raising.
    const stage = Math.min(level, 1);
    this.labelProgress.text = LANG(`godweapon.progress${stage}`);
    this.labelGain.text = next ? LANG(`godweapon.huode${stage}`) : LANG('common.maxlevel');
    this.labelFodder.text = LANG(`godweapon.cailiao${stage}`);
    this.btnUpgrade.caption = LANG(`godweapon.upgradeWeapon${stage}`);
    // The experience needed stands in the row of the current level, not in that of the next.
    this.bar.show(exp, next && now.exp, '100/100');
    // The current row decides which properties are listed, so one that appears only in the next
    // row is left out.
    const keys = BASE_KEYS.filter(key => now[key] !== undefined);
    this.values.showLines(keys.map(key => ({ key, now: `+${now[key]}`, next: next && `+${next[key]}` })));
    this.values.fitLines(keys.length);
    this.boxFeed.visible = !!next;
    this.imageTop.visible = !next;
    this.#drawFodder();
  }

  #drawTabs(): void {
    for (const [index, id] of WEAPON_IDS.entries()) {
      const level = weapons().getWeapon(id)?.level;
      const palette = index === this.tabs.index ? onPaper : onLacquer;
      this.tabNames[index].text =
        ServiceCenter.cfgService.growUpContainer.getShenbingDefine(id)!.cfgData.name;
      this.tabNames[index].color = palette.accent;
      // Both a missing weapon and level 0 are shown as locked.
      this.tabLevels[index].text = level ? level + LANG('common.level') : LANG('godweapon.ununblocked');
      this.tabLevels[index].color = palette.quiet;
    }
  }

  /** The pick moves on from a kind that has run out. */
  #drawFodder(): void {
    // The amount of each config item is replaced by what the bag holds, so the cells show stock
    // and the pick can test it.
    const held = this.#rows.fodder.map(item => ({ ...item, n: MaterialUtil.getMeterialCount(item) }));
    for (const [index, item] of held.entries()) this.fodder[index].updateView(item);
    // With stocks of 0, 5 and 2, a pick of 2 stays, while a pick of 0 moves to 1. If all are 0,
    // findIndex gives -1 and the maximum turns it into 0, so some cell is always picked.
    this.#pick(
      held[this.#picked]?.n
        ? this.#picked
        : Math.max(
            0,
            held.findIndex(({ n }) => n > 0),
          ),
    );
  }

  #pick(picked: number): void {
    this.#picked = picked;
    for (const [index, cell] of this.fodder.entries()) cell.selected = index === picked;
  }

  #tapFodder(index: number): void {
    // The first tap on a cell picks it, and a tap on the picked one opens its item information.
    if (index === this.#picked) openItemInfo(this.fodder[index].getMaterialSimle());
    else this.#pick(index);
  }

  async #upgrade(): Promise<void> {
    // Read before the request, because the bag change that follows an upgrade can move the pick.
    const first = this.fodder[this.#picked].getMaterialSimle();
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerGodWeaponShengjiClick);
    // When the service says no upgrade is possible, nothing is sent and the panel for the picked
    // fodder opens instead.
    if (weapons().checkUpgradeBtnRed(this.#id)) await weapons().weaponUpgrade(this.#id, first.id);
    else showPropLackPanel(first);
  }

  #openSkill(skillIndex: number): void {
    LocationUtil.shared.showLocationView(LocationIds.General.GodWeaponSkillView, {
      weaponId: this.#id,
      skillIndex,
    });
  }
}

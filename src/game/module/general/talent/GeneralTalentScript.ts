/*
 * Lays out the talent tree as a fixed grid of cells and keeps it in step with the player's points
 * and levels. The cells are built once, on the first refreshGeneral, and afterwards only refilled.
 * Upgrade, reset, bag and level changes all lead to the same full redraw, so the button handlers
 * send their request and leave the display alone.
 */
import { GameConst } from '@/core/const/GameConst';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, prefab } from '@/engine';
import { confirmAndPay, showPropLackPanel } from '@/game/view/shortage';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GeneralBaseScript } from '../GeneralBaseScript';
import { GeneralTalentItemScript } from './GeneralTalentItemScript';
import { talentPoints } from './talentState';

/**
 * Index 4 falls in column 1 of row 1, which puts it at x 70 + 175 = 245 and y 20 + 160 = 180.
 */
const GRID = { cells: 33, columns: 3, x: 70, y: 20, stepX: 175, stepY: 160 };

/** The talent tree. It is the player's, whichever seat is chosen. */
export class GeneralTalentScript extends GeneralBaseScript {
  cellPrefab = prefab();
  boxTalents = node(Node);
  labelTotal = node(Label);
  imagePoints = node(Image);
  labelPoints = node(Label);
  btnAddPoints = node(Node);
  btnReset = node(Node);
  btnAuto = node(Node);

  /** None until the tab is first shown. */
  #cells: GeneralTalentItemScript[] = [];

  override onAwake(): void {
    const { heroService } = ServiceCenter;
    const price = GameConst.user_talent_reset_cost;
    // The amount is 1 only to name the resource that is lacking.
    this.onClick(this.btnAddPoints, () => showPropLackPanel(talentPoints(1)));
    this.onClick(this.btnReset, () =>
      confirmAndPay(LANG('general.TalentAlert', price.n), price, () => heroService.heroTalentReset()),
    );
    this.onClick(this.btnAuto, () => {
      GuideManager.getInstance().onTrigger(GuideTrigger.TriggerTainfuAutoClick);
      // Called without an id here, while the card of a talent passes one.
      return heroService.heroTalentUpGrade();
    });
    this.listen(heroService, HeroServiceEvents.HeroTalentUpGradeEvent, this.#draw);
    this.listen(heroService, HeroServiceEvents.HeroTalentReset, this.#draw);
    listenToBag(this, this.#draw);
    listenToLevel(this, this.#draw);
  }

  override refreshGeneral(): void {
    // The listeners are set in onAwake and may draw before this has run; #draw then finds no cells
    // and updates only the totals.
    if (this.#cells.length === 0) this.#buildCells();
    this.#draw();
  }

  protected override guideNodes() {
    return [this.btnAuto, ...this.#cells.map(cell => cell.node)];
  }

  /** Every cell lies above those after it, whose lines end under it. */
  #buildCells(): void {
    // Built from last to first, so that cell 0 is added last and lies on top. The unshift below
    // still leaves #cells in index order, which #draw and the guide nodes depend on.
    for (let index = GRID.cells - 1; index >= 0; index--) {
      const cell = this.boxTalents.addChild(this.cellPrefab.create());
      cell.x = GRID.x + (index % GRID.columns) * GRID.stepX;
      cell.y = GRID.y + Math.floor(index / GRID.columns) * GRID.stepY;
      // Stays hidden until show is called, so a grid position without a talent remains blank.
      cell.visible = false;
      this.#cells.unshift(cell.getComponent(GeneralTalentItemScript)!);
    }
  }

  #draw(): void {
    const { cfgService, heroService } = ServiceCenter;
    // Only the kind matters for the icon and the count, hence an amount of 0.
    const points = talentPoints(0);
    this.labelTotal.text = `${heroService.getHeroTalentTotal()}/${GameConst.user_talent_maxlevel}`;
    this.imagePoints.skin = MaterialUtil.getMaterialCfg(points)?.iconPath;
    this.labelPoints.text = MaterialUtil.getMeterialCount(points);
    // Config positions start at 1, so position 1 fills cell 0. A position beyond the grid is
    // skipped.
    for (const talent of cfgService.userContainer.getAllUserTalentDefines())
      this.#cells[talent.cfgData.pos - 1]?.show(talent);
  }
}

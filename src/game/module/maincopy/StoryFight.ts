import { BattleResult, BattleType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { type Node, timers } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgBattle, msgStory } from '@/generated/messages';
import { BattleState } from '@/services/battle/BattleState';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showVictory } from '../battle/showFight';
import { GameLayerScript } from '../GameLayerScript';

const { Battle, Common } = LocationIds;
const WATCH_MS = 500;

/** One fight of the story on the screen, from its opening to the way back to the map. */
export class StoryFight {
  #view: Node | undefined;
  #isOver = false;

  /** `onOver` runs at most once: not for a fight whose scene somebody else closes, since that wakes the map itself. */
  constructor(private readonly onOver: () => void) {}

  show(battle: msgBattle.Battle, isBoss: boolean): void {
    const endHandler = (result: BattleResult) => (result === BattleResult.Win ? this.#win() : this.#lose());
    const args = {
      battle,
      endHandler,
      isBoss,
      isPlayMusic: isBoss,
      battleFrom: BattleType.MainCopy,
      isUnasked: true,
    };
    BattleState.getInstance().battle();
    LocationUtil.shared.switchBattleUI(Battle.CoreBattleUI, args, view => {
      this.#view = view;
    });
    this.#expect(Battle.BattleMain, () => this.#backToMap());
  }

  /** Takes the fight off the screen at whatever stage it is. One that has given way to another battle leaves that be. */
  close(): void {
    if (this.#isOver) return;
    this.#isOver = true;
    timers.clearAll(this);
    const locations = LocationUtil.shared;
    if (!locations.isLoctionOpen(Battle.BattleMain)) BattleState.getInstance().exit();
    if (locations.getLocationView(Battle.CoreBattleUI) === this.#view)
      locations.removeLocationView(Battle.CoreBattleUI);
  }

  #win(): void {
    ServiceCenter.mainCopyService.endBattle(
      reply => this.#reward(reply),
      () => this.#backToMap(),
    );
  }

  #reward({ awards, isBoss }: msgStory.SCStoryBattleEnd): void {
    const leave = () => {
      this.#backToMap();
      Tips.shared.showMaterials(awards);
    };
    // The automatic fight goes on behind windows, and the popup would take the taps that are meant for them.
    if (!isBoss || awards.length === 0 || GameLayerScript.isInWindow) {
      leave();
      return;
    }
    showVictory(awards, leave);
    this.#expect(Common.CommonBattleResultView, leave);
  }

  #lose(): void {
    const leave = () => {
      ServiceCenter.mainCopyService.autoFight = false;
      this.#backToMap();
    };
    CommonViewUtil.showBattleFailView(leave);
    this.#expect(Common.CommonBattleFailView, leave);
  }

  #backToMap(): void {
    if (this.#isOver) return;
    this.close();
    this.onOver();
  }

  /**
   * A window that fails to open tells nobody, and the loop would wait for it for ever. Unlike `followUp` this lets go
   * of a window that has come: whoever closes it wakes the map, or has another battle on it.
   */
  #expect(id: number, otherwise: () => void): void {
    if (this.#isOver) return;
    timers.clearAll(this);
    timers.once(this, WATCH_MS, () => {
      if (LocationUtil.shared.busy) this.#expect(id, otherwise);
      else if (!LocationUtil.shared.isLoctionOpen(id)) otherwise();
    });
  }
}

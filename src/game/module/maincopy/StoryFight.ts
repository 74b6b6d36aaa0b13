import { BattleResult, BattleType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import type { Node } from '@/engine';
import { answerOf } from '@/game/view/answerOf';
import { LocationUtil } from '@/game/view/LocationUtil';
import { tellOnReturn } from '@/game/view/tellOnReturn';
import type { msgBattle } from '@/generated/messages';
import { BattleState } from '@/services/battle/BattleState';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showVictory } from '../battle/showFight';
import { GameLayerScript } from '../GameLayerScript';
import { isPlayerBusy } from './isPlayerBusy';

const { Battle, Common } = LocationIds;

/** One fight of the story on the screen, from its opening to the way back to the map. */
export class StoryFight {
  #view: Node | undefined;
  #isLoading = false;
  #isOver = false;

  /** `onOver` runs at most once, and not for a fight that was closed. */
  constructor(
    readonly isUnasked: boolean,
    private readonly onOver: () => void,
  ) {}

  async show(battle: msgBattle.Battle, isBoss: boolean): Promise<void> {
    const fight = {
      battle,
      isBoss,
      isPlayMusic: isBoss,
      battleFrom: BattleType.MainCopy,
      isUnasked: true,
    };
    BattleState.getInstance().battle();
    const result = await answerOf<BattleResult>(async endHandler => {
      this.#isLoading = true;
      this.#view = await LocationUtil.shared.switchBattleUI(Battle.CoreBattleUI, { ...fight, endHandler });
      this.#isLoading = false;
      return this.#view;
    });
    if (result === BattleResult.Win) await this.#win();
    else if (result !== undefined) await this.#lose();
    this.#backToMap();
  }

  /** Takes the fight off the screen at whatever stage it is. One that has given way to another battle leaves that be. */
  close(): void {
    if (this.#isOver) return;
    this.#isOver = true;
    const locations = LocationUtil.shared;
    if (!locations.isLoctionOpen(Battle.BattleMain)) BattleState.getInstance().exit();
    const isShown = this.#view && !this.#view.destroyed;
    if (this.#isLoading || isShown) locations.removeLocationView(Battle.CoreBattleUI);
  }

  async #win(): Promise<void> {
    const reply = await ServiceCenter.mainCopyService.endBattle();
    if (!reply) return;
    // The automatic fight goes on while the player does other things, and the popup would take the taps for them.
    const isElsewhere = GameLayerScript.isInWindow || (this.isUnasked && isPlayerBusy());
    const isCelebrated = reply.isBoss && reply.awards.length > 0 && !this.#isOver && !isElsewhere;
    if (isCelebrated && !(await showVictory(reply.awards))) return;
    this.#backToMap();
    Tips.shared.showLoot(reply.awards);
  }

  async #lose(): Promise<void> {
    const { mainCopyService } = ServiceCenter;
    const wasAutomatic = mainCopyService.autoFight;
    mainCopyService.autoFight = false;
    const isOnMap = !this.#isOver && !GameLayerScript.isInWindow;
    const isTold = isOnMap && (await LocationUtil.shared.visit(Common.CommonBattleFailView));
    if (wasAutomatic) void tellOnReturn(LANG('copy.lostTips'));
    else if (!isTold && !this.isUnasked) void tellOnReturn(LANG('copy.bossLostTips'));
  }

  #backToMap(): void {
    if (this.#isOver) return;
    this.close();
    this.onOver();
  }
}

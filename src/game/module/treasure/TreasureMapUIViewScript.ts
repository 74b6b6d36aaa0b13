/*
 * Runs one room of the dragon palace. The server is asked to let the player in before the map
 * opens, and refresh then draws the room from the service's run info. A fight leads either out of
 * the palace or to the choice of a blessing, and a notice that the run has ended closes the room.
 * The run info is shared state that can change during any wait, so it is read afresh rather than
 * kept.
 */
import { CopyTab, DRAGON_KING_PALACE, FIRST_PALACE } from '@/core/const/adventure/copy';
import { BattleType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { TreasureEventNames } from '@/core/events/adventure/TreasureEventNames';
import { Label, Node, node, RichText } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { untilBattlesEnd } from '@/game/view/playBattle';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight } from '../battle/showFight';
import { CopyMapBase } from '../copy/CopyMapBase';
import { MapUIBase } from '../map/MapUIBase';
import { MaterialListScript } from '../material/MaterialListScript';
import { PalacePlanScript } from './PalacePlanScript';

export interface TreasureMapArgs {
  /** The room that an exit leads to; by default the one in which the run stands. */
  lgId?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Treasure.TreasureMapUIView]: TreasureMapArgs;
  }
}

const { Treasure } = LocationIds;

/**
 * Asserted, so the info must have been loaded. A run that has ended shows as isJoin being false.
 */
const run = () => ServiceCenter.treasureService.getLonggongInfo()!;
const roomOf = (id: number) => ServiceCenter.cfgService.copyContainer.getLongGongDefine(id)!.cfgData;

/** One room of the dragon palace: its guard, and after the win a blessing and the exits. */
export class TreasureMapUIViewScript extends CopyMapBase<TreasureMapArgs> {
  labelFormation = node(Label);
  textBlessing = node(RichText);
  rewards = node(MaterialListScript);
  plan = node(PalacePlanScript);
  btnStart = node(Node);
  boxWayOn = node(Node);
  btnRelive = node(Node);
  btnWishes = node(Node);

  protected readonly tab = CopyTab.Treasure;

  protected override async prepare({ lgId }: TreasureMapArgs): Promise<boolean> {
    const { treasureService } = ServiceCenter;
    // The exit's room comes first, then the room of the run, then the first palace; an id of 0
    // falls through as well.
    const id = lgId || treasureService.getLonggongInfo()?.longgongId || FIRST_PALACE;
    const hasEntered = (await treasureService.enterCopy(id)) !== undefined;
    // The view may have been destroyed while the reply was on its way.
    if (this.destroyed) return false;
    // The map is not waited for, so its callback checks once more that the view still exists
    // before offering blessings.
    if (hasEntered) void this.openMap(roomOf(id).map, () => this.destroyed || this.#offerBlessings());
    // The screen of the room before has already made way for this one.
    else if (lgId && !MapUIBase.current) void this.goBack();
    return hasEntered;
  }

  override onAwake(): void {
    this.onClick(this.btnStart, this.#fight);
    this.onClick(this.btnRelive, () => LocationUtil.shared.showLocationView(Treasure.TreasureReliveView));
    this.onClick(this.btnWishes, () =>
      LocationUtil.shared.showLocationView(Treasure.TreasureWishPreviewView),
    );
  }

  override onEnable(): void {
    super.onEnable();
    this.listen(ServiceCenter.treasureService, TreasureEventNames.LongGongNotice, this.#onRunChange);
  }

  protected override guideNodes() {
    return { 0: this.btnStart };
  }

  protected refresh(): void {
    const { isJoin, longgongId, passIds, enemyZhufuDict } = run();
    const isFree = isJoin && !this.isEngaged;
    // A room offers either its fight or its exits, depending on whether it is passed, and neither
    // while a fight is engaged.
    this.btnStart.visible = isFree && !passIds.includes(longgongId);
    this.boxWayOn.visible = isFree && passIds.includes(longgongId);
    // Without a run there is no room to describe; the buttons above are hidden by then.
    if (!isJoin) return;
    const { name, reward } = roomOf(longgongId);
    const blessing = ServiceCenter.cfgService.copyContainer.getLongGongBlessingDefine(
      enemyZhufuDict[longgongId],
    );
    this.labelFormation.text = `${name}法阵:`;
    this.textBlessing.text = blessing?.cfgData.des ?? '';
    this.rewards.updateReward(reward);
    this.plan.show(longgongId, passIds);
  }

  /** The daily reset ends a run under the player's feet. */
  #onRunChange(): void {
    // Notices also come while the run goes on, and those leave the room open.
    if (!run().isJoin) this.leave();
  }

  #fight(): Promise<unknown> {
    return this.engage(async () => {
      const reply = await this.settled(ServiceCenter.treasureService.battle());
      // Without a reply there is no battle to show, and the player stays in the room.
      if (!reply) return;
      const { battle, awards, isEnd } = reply;
      const isWon = await showFight(this, { battle, awards, battleFrom: BattleType.Treasure });
      // The run is read again after the fight, because the daily reset may have ended it
      // meanwhile. A lost fight, the end of the run or a passed last palace leads out; any other
      // win goes on to the blessings.
      if (!isWon || isEnd || !run().isJoin || run().passIds.includes(DRAGON_KING_PALACE)) this.leave();
      else void this.#offerBlessings();
    });
  }

  /** Also those that were left unchosen when the player last went away. */
  async #offerBlessings(): Promise<void> {
    // Keeps the choice from opening over a battle that is still being shown.
    await this.whileEnabled(untilBattlesEnd());
    // An empty list means that no choice is open, so no window appears.
    if (run().selectZhufuIds.length > 0)
      void LocationUtil.shared.showLocationView(Treasure.TreasureWishSelectView);
  }
}

/*
 * Draws the leaderboard window from two fields, the chosen tab and the last slice of places the
 * server sent for it. A tab choice runs through #change into #ask, which stores both, and #draw
 * then paints the title, rows, leader and own place from them. The first query is made in prepare
 * through the same #ask, so onEnable has a slice to draw from. Worship is drawn apart, because its
 * state lives in the rank service and does not depend on the tab.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { RankType } from '@/core/const/social/social';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { msgRank } from '@/generated/messages';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { RankLeaderScript } from './RankLeaderScript';
import { RankMenuScript } from './RankMenuScript';
import { RANK_TABS } from './rankTabs';

export interface SystemRankArgs {
  tab?: number;
}

/**
 * Ties the argument type to the view's id, so that the entry in ViewArgs and what prepare receives
 * agree.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Rank.SystemRankView]: SystemRankArgs;
  }
}

const PLACES = 50;

/** The best fifty of eight lists, the player's own place, and the daily worship. */
export class SystemRankScript extends ViewScriptBase<SystemRankArgs> {
  tabs = node(TabsScript);
  leader = node(RankLeaderScript);
  menu = node(RankMenuScript);
  rankList = node(CustomListScript<msgRank.Rank>);
  imageTitle = node(Image);
  labelMyRank = node(Label);
  labelValueTitle = node(Label);
  labelMyValue = node(Label);
  btnWorship = node(Button);

  #tab = 0;
  #slice = msgRank.SCRankLeaderboard.create();

  /**
   * A tab that has no entry falls back to the first: with eight tabs, 7 is kept and 8 becomes 0.
   */
  protected override prepare({ tab = 0 }: SystemRankArgs): Promise<boolean> {
    return this.#ask(tab in RANK_TABS ? tab : 0);
  }

  override onAwake(): void {
    this.onClick(this.btnWorship, this.#worship);
    this.listen(ServiceCenter.rankService, ServiceEvents.RecordsRenewed, this.#drawWorship);
  }

  override onEnable(): void {
    // Choosing the open tab again is ignored, which spares a second query for the list on screen.
    this.tabs.open(this.#tab, tab => tab !== this.#tab && void this.#change(tab));
    this.rankList.setSelectHandler((index, { uid }) => {
      const row = this.rankList.getItemByIndex(index);
      if (row && uid !== ServiceCenter.playerService.userInfo.uid) this.menu.show(uid, row);
    });
    // The menu stands beside a row, and scrolling would move that row away from under it.
    this.rankList.setBarChangeHandler(() => this.menu.hide());
    this.#draw();
    this.#drawWorship();
  }

  /** False when it failed; the tab then has an empty list rather than that of another. */
  async #ask(tab: number): Promise<boolean> {
    // Stored before the wait so that late answers can be told apart. If tab 1 is chosen and then
    // tab 2, the answer for 1 finds 2 here and is dropped.
    this.#tab = tab;
    const slice = await ServiceCenter.rankService.queryRank(RANK_TABS[tab].id, 1, PLACES);
    if (tab === this.#tab) this.#slice = slice ?? msgRank.SCRankLeaderboard.create();
    return slice !== undefined;
  }

  async #change(tab: number): Promise<void> {
    this.menu.hide();
    await this.#ask(tab);
    if (!this.destroyed && tab === this.#tab) this.#draw();
  }

  #draw(): void {
    const { id } = RANK_TABS[this.#tab];
    const { ranks, mine } = this.#slice;
    this.imageTitle.skin = `atlas/paihang/wz_ph${this.#tab + 1}.png`;
    // Each list starts from its top, however far the previous one was scrolled.
    this.rankList.getList().value = 0;
    this.rankList.setParam(ranks);
    this.leader.show(id, ranks[0]?.uid);
    // A rank of 0 reads as unranked, just as a missing entry does, hence || and not ??.
    this.labelMyRank.text = mine?.rank || LANG('common.unranked');
    this.labelValueTitle.text = `${valueTitleOf(id)}：`;
    // A score of 0 from the server is kept, and only a missing one is replaced by the client's own
    // value. An empty list, as after a failed query, shows 0 whatever the player has.
    this.labelMyValue.text = ranks.length > 0 ? (mine?.score ?? ownValueOf(id)) : 0;
  }

  #drawWorship(): void {
    const { isWorship } = ServiceCenter.rankService;
    this.btnWorship.caption = isWorship ? LANG('rank.worshipped') : LANG('rank.worship');
    this.btnWorship.grey = isWorship;
  }

  async #worship(): Promise<void> {
    const { rankService } = ServiceCenter;
    if (!rankService.isWorship && (await this.whileEnabled(rankService.rankWorship()))) this.#drawWorship();
  }
}

function valueTitleOf(list: RankType): string {
  if (list === RankType.Level) return LANG('common.levelDec');
  return list === RankType.Immortal ? LANG('common.cengshu') : LANG('common.power');
}

/** What the client knows by itself, for a server that tells nothing of the unranked. */
function ownValueOf(list: RankType): number {
  // Lists other than Power and Level give 0, since nothing here holds a value for them.
  const { power, level } = ServiceCenter.playerService.userInfo;
  if (list === RankType.Power) return power;
  return list === RankType.Level ? level : 0;
}

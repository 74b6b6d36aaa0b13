/*
 * Runs the main window of the races: tabs to choose one, its leaders and rewards, and the next
 * target to claim. `prepare` settles the first race before anything is drawn, and `#choose`
 * replaces it later; all drawing starts from `#race`. `refreshView` redraws everything and asks
 * for the leaders, while events of the service redraw just the part they concern. The target found
 * by `#showTarget` is kept for the button, and the request for the leaders for the window that
 * lists them.
 */
import { bigPhoto } from '@/config/rows/paths';
import { PARTNER_RACE } from '@/core/const/activity/competition';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { CompetitionEvents } from '@/core/events/activity/CompetitionEvents';
import { Tips } from '@/core/Tips';
import { FormatUtil } from '@/core/text/FormatUtil';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, Node, node, RichText } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { CompetitionItemInfo } from '@/services/competition/CompetitionItemInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../kit/askPlayer';
import { CountdownScript } from '../kit/CountdownScript';
import { MaterialListScript } from '../material/MaterialListScript';
import { raceRow, showOwnStanding } from './races';

interface CompetitionArgs {
  /** The place in the list of the race to begin with; by default the first that isn't over. */
  index?: number;
}

const { Activity, Competition } = LocationIds;
const SPECIAL_OFFERS = 70131;
const TABS_BEFORE_CHOSEN = 3;

/**
 * Looked up at each use, so nothing is held from the time this module was loaded.
 */
const service = () => ServiceCenter.competitionService;

/** The races along the top, and of the chosen one the leaders, the rewards of its places and the next target. */
export class CompetitionView extends ViewScriptBase<CompetitionArgs> {
  imgClose1 = node(Node);
  races = node(CustomListScript<CompetitionItemInfo>);
  imgLogo = node(Image);
  bannerTitle = node(Label);
  labelTimeCaption = node(Node);
  labelTime = node(CountdownScript);
  spriteEffect = node(Node);
  imgChaoZhi = node(Node);
  imageTips = node(Node);
  labelFirstName = node(Label);
  labelSecondName = node(Label);
  labelSecond = node(Label);
  labelThird = node(Label);
  materialList1 = node(MaterialListScript);
  materialList2 = node(MaterialListScript);
  materialList3 = node(MaterialListScript);
  materialList4 = node(MaterialListScript);
  labelMyRank = node(Label);
  labelMyTips = node(Label);
  labelMyValue = node(Label);
  labelLookRank = node(Node);
  labelRewardLook = node(Node);
  boxAward = node(Node);
  htmlAimValue = node(RichText);
  imgGet = node(Button);
  imgRed = node(Node);
  labelAllOver = node(Label);

  /**
   * Set by `prepare`, without which none of the methods below can run. It is always an entry of
   * the service's list, so `onEnable` can find its tab by identity.
   */
  #race!: CompetitionItemInfo;
  /**
   * The target on display, written by `#showTarget`; the button claims this one.
   */
  #targetId = 0;
  /**
   * The latest request for the leaders. It starts out resolved, so waiting for it is harmless
   * before the first request.
   */
  #leaders: Promise<unknown> = Promise.resolve();

  /**
   * Returns false, after a tip, when every race is over. The default -1 finds no entry and so
   * falls back to the first race that hasn't ended, as does an index beyond the list. A valid
   * index wins even if its own race has ended, provided some other is still running.
   */
  protected override prepare({ index = -1 }: CompetitionArgs): boolean {
    const { races } = service();
    const running = races.find(race => !race.hasEnded);
    if (running) this.#race = races[index] ?? running;
    else Tips.shared.showTips(LANG('activity.actenddes1'));
    return !!running;
  }

  override onAwake(): void {
    const locations = LocationUtil.shared;
    this.onClick(this.imgClose1, this.close);
    this.onClick(this.imgChaoZhi, this.onClickSuperValue);
    this.onClick(this.imgGet, this.#claim);
    this.onClick(this.labelLookRank, this.#showRanks);
    // The race is read at the click. Taken here in advance, it would remain the one the window
    // began with.
    this.onClick(this.labelRewardLook, () =>
      locations.showLocationView(Competition.CompetitionRewardView, { compId: this.#race.compId }),
    );
    this.labelAllOver.text = LANG('competition.allover');
  }

  override onEnable(): void {
    const { races } = service();
    const index = races.indexOf(this.#race);
    // A claim redraws the whole window, leaders included. A changed race needs only its time and
    // target, and new ranks only the standings.
    this.listen(service(), CompetitionEvents.ClaimCompetition, this.refreshView);
    this.listen(service(), CompetitionEvents.ChangeCompetition, this.#showProgress);
    this.listen(service(), CompetitionEvents.SerachCompetitonRank, this.refreshRank);
    this.races.setParam(races);
    this.races.scrollToItemMiddle(index, TABS_BEFORE_CHOSEN);
    this.races.selectItem(index, false);
    // Attached after the first tab has been selected, as the first drawing is left to
    // `refreshView` below. From here on a selection goes through `#choose`.
    this.races.setSelectHandler((_, race) => this.#choose(race));
    this.refreshView();
  }

  refreshView(): void {
    const { compId } = this.#race;
    const { name, res, des2 } = raceRow(compId).cfgData;
    // The three places shown take the first three brackets in the order of the map. A race must
    // have at least that many, or reading the rewards below throws.
    const brackets = [...ServiceCenter.cfgService.competitionContainer.getRankById(compId).values()];
    this.imgLogo.skin = bigPhoto(res);
    this.bannerTitle.text = name;
    this.imageTips.visible = compId === PARTNER_RACE.compId;
    this.labelMyTips.text = des2;
    for (const [place, list] of [this.materialList1, this.materialList2, this.materialList3].entries())
      list.updateReward(brackets[place].reward);
    this.labelSecond.text = LANG('common.ranktorank', brackets[1].max, brackets[1].min);
    this.labelThird.text = LANG('common.ranktorank', brackets[2].max, brackets[2].min);
    this.#showProgress();
    // The promise is kept so that `#showRanks` can wait for it. The next line draws what the
    // service already knows, and the listener for the ranks draws again later.
    this.#leaders = service().leaderBoardCompetition(compId, 1, GameConst.competion_rank);
    this.refreshRank();
  }

  refreshRank(): void {
    showOwnStanding(this.labelMyRank, this.labelMyValue);
    for (const [place, label] of [this.labelFirstName, this.labelSecondName].entries()) {
      // Only the first two places are shown by name. With fewer players there is no entry and
      // hence no uid, and the label gets the text for a vacant place if the player's own standing
      // is known, otherwise nothing.
      const uid = service().ranks[place]?.uid;
      if (!uid) label.text = service().mine ? LANG('common.wzxwyd') : '';
      askPlayer(label, uid, { nick: true }, ({ nick }) => {
        label.text = nick;
      });
    }
  }

  /**
   * Does nothing while recharging is closed. A race that has ended gives a tip, since its offer is
   * tied to it through `gift`.
   */
  onClickSuperValue(): void {
    if (ServiceCenter.rechargeService.isCloseRecharge()) return;
    const actId = raceRow(this.#race.compId).cfgData.gift;
    if (this.#race.hasEnded) Tips.shared.showTips(LANG('activity.actenddes1'));
    else
      LocationUtil.shared.showLocationView(Activity.TehuilibaoMainView, {
        actEnterId: SPECIAL_OFFERS,
        actId,
      });
  }

  /**
   * A race that hasn't opened is refused with a tip, and the window stays with the one before. One
   * that has ended can still be chosen and looked at.
   */
  #choose(race: CompetitionItemInfo): void {
    if (!race.hasOpened) {
      Tips.shared.showTips(LANG('activity.actopendes1'));
      return;
    }
    this.#race = race;
    this.refreshView();
  }

  #showProgress(): void {
    this.#showTime();
    this.#showTarget();
  }

  #showTime(): void {
    const { hasOpened, hasEnded, endTime } = this.#race;
    const isRunning = hasOpened && !hasEnded;
    this.spriteEffect.visible = isRunning;
    this.labelTimeCaption.visible = isRunning;
    this.labelTime.until(isRunning ? endTime : 0);
    // The message goes to the very node that shows the countdown, so it has to be written after
    // `until`. A race that isn't running has either ended or not opened yet, which picks the text.
    if (!isRunning)
      this.labelTime.node.text = LANG(hasEnded ? 'activity.actenddes1' : 'activity.actopendes1');
  }

  #showTarget(): void {
    const { compId, targetValue, targetClaimIds } = this.#race;
    const targets = service().targetsOf(compId);
    this.#targetId = service().countShowTargetId(compId);
    // The service must name a target from this same list; an id that isn't in it would throw here.
    const { value, reward } = targets.find(({ id }) => id === this.#targetId)!;
    const canClaim = service().canNowAimRewardGet(this.#targetId, compId);
    // With 6 targets and 6 claimed ids the label takes the place of the award box, with 5 the box
    // stays. The two are never visible together.
    this.labelAllOver.visible = targetClaimIds.length >= targets.length;
    this.boxAward.visible = !this.labelAllOver.visible;
    // The progress is put into the sentence as a pair: a value of 30 towards a target of 100 gives
    // `30/100`.
    this.htmlAimValue.text = FormatUtil.replace(raceRow(compId).cfgData.des, `${targetValue}/${value}`);
    this.materialList4.updateReward(reward);
    this.imgGet.caption = LANG(canClaim ? 'zhizun.get' : this.#obstacle());
    this.imgGet.grey = !canClaim;
    this.imgRed.visible = canClaim;
  }

  /**
   * Gives the key of the caption for a target that can't be claimed. The state of the race comes
   * first, so an ended race says so even where the target was claimed. The last line is reached
   * only while the race is running.
   */
  #obstacle(): string {
    const { compId, hasOpened, hasEnded } = this.#race;
    if (hasEnded) return 'common.isOver';
    if (!hasOpened) return 'common.unOpen';
    return service().isGetedOrCannot(this.#targetId, compId) ? 'zhizun.geted' : 'common.notreached';
  }

  /** The list keeps what it opens with, and so waits for the leaders. */
  async #showRanks(): Promise<void> {
    // Remembered before the wait, because another tab may be chosen during it. The leaderboard
    // then stays closed, as the service's ranks may no longer belong to the race that was asked
    // for.
    const { compId } = this.#race;
    await this.whileEnabled(this.#leaders);
    if (compId === this.#race.compId)
      LocationUtil.shared.showLocationView(Competition.CompetitionRankView, { compId });
  }

  async #claim(): Promise<void> {
    // Checked again at the click, so that a tap on the grey button, or a second one after the
    // claim went through, sends no request.
    if (service().canNowAimRewardGet(this.#targetId, this.#race.compId))
      await service().claimsCompetition(this.#targetId);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Competition.CompetititonView]: CompetitionArgs;
  }
}

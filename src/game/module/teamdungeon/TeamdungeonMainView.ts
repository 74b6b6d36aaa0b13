/*
 * Leads the player from a level and a copy to a team and its fight. Choosing a copy sends a query,
 * and the service's events then draw either the open teams or the player's own team. Clicks and
 * countdowns only send requests, so the view changes when the service reports back. The leader's
 * start goes through one path, whether by button, countdown or full team, and the battle event
 * closes the window.
 */
import type { TeamDungeonDefine } from '@/config/rows/copy';
import { TEAM_SIZE, TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { TeamdungeonEvents } from '@/core/events/adventure/TeamdungeonEvents';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AlertAnswer, AlertUtil } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ViewUtil } from '@/game/view/ViewUtil';
import type { msgTeamdungeon } from '@/generated/messages';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../battle/fightAwayFrom';
import { MaterialListScript } from '../material/MaterialListScript';
import { mayTeamUp, triesLeft } from './entry';
import { TeamMemberScript } from './sub/TeamMemberScript';
import { TeamOptionScript } from './sub/TeamOptionScript';

type Team = msgTeamdungeon.Team;

const ALERT = LocationIds.Core.AlertView;
/**
 * Index 0 is the quick join button and 100 the close button; those between count the level tabs
 * from 1, so index 3 is the third tab.
 */
const GUIDE = { quickJoin: 0, firstLevel: 1, close: 100 };
/** By then the list has its size. */
const LAYOUT_FRAMES = 2;
const LEVELS_BEFORE_CHOSEN = 2;

const service = () => ServiceCenter.teamdungeonService;
const allCopies = () => ServiceCenter.cfgService.teamdungeonContainer.getTeamDungeonMap().values();

/** Where the player picks a copy, founds or joins a team, and waits for its fight. */
export class TeamdungeonMainView extends ViewScriptBase {
  levels = node(CustomListScript<number>);
  copies = node(CustomListScript<TeamDungeonDefine>);
  drops = node(MaterialListScript);
  labelLeft = node(Label);
  labelTips = node(Label);

  boxTeams = node(Node);
  teams = node(CustomListScript<Team>);
  autoJoin = node(TeamOptionScript);
  btnCreate = node(Node);
  btnQuickJoin = node(Node);

  boxTeam = node(Node);
  members = nodes(TeamMemberScript);
  boxLeader = node(Node);
  labelWaiting = node(Node);
  autoStart = node(TeamOptionScript);
  fullStart = node(TeamOptionScript);
  btnExit = node(Node);
  btnStart = node(Node);

  /**
   * Unset until the first copy is chosen while the view is being enabled; from then on the
   * requests and comparisons rely on it.
   */
  #copy!: TeamDungeonDefine['cfgData'];
  /**
   * True while the open alert is this view's own question, so that another alert is not closed by
   * mistake.
   */
  #isAsking = false;

  override onEnable(): void {
    this.onClick(this.btnCreate, this.#create);
    this.onClick(this.btnQuickJoin, this.#quickJoin);
    this.onClick(this.btnExit, this.#leave);
    this.onClick(this.btnStart, this.#start);
    // The listeners stand before the first copy is chosen below, because that choice sends the
    // query whose answer draws the lobby.
    this.listen(service(), TeamdungeonEvents.TeamdungeonQuerry, this.#showLobby);
    this.listen(service(), TeamdungeonEvents.TeamdungeonChange, this.#showLobby);
    this.listen(service(), TeamdungeonEvents.TeamdungeonBattle, ({ data }) => this.#showBattle(data));
    this.listen(service(), TeamdungeonEvents.TeamdungeonKicked, () =>
      Tips.shared.showTips(LANG('teamdungeon.bekicked')),
    );
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#showTries);

    // The player may have got into a team by the time the count ends, so the countdown is halted
    // in either case and a join is sent only without a team.
    this.autoJoin.countDown(
      GameConst.teamdungeon_matching_time,
      seconds => LANG('teamdungeon.autoadd', seconds),
      () => {
        this.autoJoin.halt();
        if (!service().getTeam()) this.#quickJoin();
      },
    );
    this.autoStart.countDown(
      GameConst.teamdungeon_auto,
      seconds => LANG('teamdungeon.autostart', seconds),
      () => this.#start(),
    );
    // Ticking the option in a team that is already full starts the fight at once, without waiting
    // for another change of the team.
    this.listen(this.fullStart.check.node, CustomListEvents.CustomSelectChange, this.#startIfFull);

    this.labelTips.text = bonusText();
    this.#showTries();
    this.#showLevels();
  }

  /** Its question would outlive the team that it is about. */
  override onDisable(): void {
    this.#withdrawQuestion();
  }

  override close(): void {
    // Closing the window gives up the team, so nobody stays in one without seeing it.
    if (service().getTeam()) this.#leave();
    this.#rememberCopy();
    super.close();
  }

  override getGuideNode(index: number): Node | undefined {
    if (index === GUIDE.close) return this.btnClose;
    return index === GUIDE.quickJoin
      ? this.btnQuickJoin
      : this.levels.getItemByIndex(index - GUIDE.firstLevel);
  }

  // ---- level and copy

  #showLevels(): void {
    // Several copies share a level, so duplicates are dropped. The search below needs the table to
    // be in rising order of level.
    const levels = [...new Set(allCopies().map(copy => copy.cfgData.level))];
    const own = this.#copyOfTeam();
    const highest = own?.level ?? ServiceCenter.playerService.userInfo.level;
    // The highest level within reach is picked: of 40, 50 and 60, a player at 55 gets index 1.
    // Below the lowest level the search gives -1, which becomes 0. In a team, the level of its
    // copy counts instead of the player's.
    const index = Math.max(
      0,
      levels.findLastIndex(level => level <= highest),
    );
    this.levels.setParam(levels);
    this.levels.setSelectHandler(picked => this.#onLevel(picked));
    this.copies.setSelectHandler((_, copy) => this.#chooseCopy(copy));
    this.levels.selectItem(index, false);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerTeamCopyTabChange, index);
    // Types count from 1 and list positions from 0. Without a team the copy remembered by the
    // service is taken, or the first.
    this.#chooseLevel(index, own ? own.type - 1 : (service().selectCopyIndex ?? 0));
  }

  #onLevel(index: number): void {
    const level = this.levels.getDataByIndex(index)!;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerTeamCopyTabChange, index);
    // A level above the player's gives only a message, and the level already shown is not loaded
    // again.
    if (level > ServiceCenter.playerService.userInfo.level)
      Tips.shared.showTips(LANG('teamdungeon.open', level));
    else if (level !== this.#copy.level) this.#chooseLevel(index, service().selectCopyIndex ?? 0);
  }

  #chooseLevel(index: number, copyIndex: number): void {
    const copies = allCopies().filter(copy => copy.cfgData.level === this.levels.getDataByIndex(index));
    timers.afterFrames(this, LAYOUT_FRAMES, () =>
      this.levels.scrollToItemMiddle(index, LEVELS_BEFORE_CHOSEN),
    );
    this.copies.setParam(copies);
    this.copies.selectItem(copyIndex, false);
    this.#chooseCopy(copies[copyIndex]);
  }

  #chooseCopy({ cfgData }: TeamDungeonDefine): void {
    // Choosing the same row again sends no second query. This also ends the round when the lobby's
    // own drawing chooses a copy.
    if (cfgData === this.#copy) return;
    this.#copy = cfgData;
    this.drops.updateReward(cfgData.reward);
    service().queryTeamdungeon(cfgData.id);
  }

  #copyOfTeam() {
    const { teamdungeonContainer } = ServiceCenter.cfgService;
    return teamdungeonContainer.getTeamDungeonMapById(service().getTeam()?.dungeonId)?.cfgData;
  }

  #rememberCopy(): void {
    // The position is kept in the service, so it outlives this view and also serves as the choice
    // when the level changes.
    if (this.#copy) service().selectCopyIndex = this.#copy.type - 1;
  }

  // ---- teams

  #showTries(): void {
    this.labelLeft.text = triesLeft();
    this.labelLeft.color = triesLeft() > 0 ? onLacquer.good : onLacquer.bad;
  }

  #showLobby(): void {
    const team = service().getTeam();
    // A call in the chat may have led into the team of another copy.
    if (team && team.dungeonId !== this.#copy.id) {
      // The old marks are cleared and the lists set to the team's copy. After that the ids agree,
      // so the next event does not come this way again.
      this.levels.clearAllSelectItem();
      this.#showLevels();
    }
    // In a team the level and copy can't be changed by touch, which keeps the copy shown the same
    // as the team's.
    this.levels.node.touch = this.copies.node.touch = team ? 'none' : 'catch';
    this.boxTeams.visible = !team;
    this.boxTeam.visible = team !== undefined;
    if (team) this.#showTeam(team);
    else this.#showOpenTeams();
  }

  #showOpenTeams(): void {
    // Without tries left a join would lead nowhere, so the automatic one is not offered.
    if (triesLeft() > 0) this.autoJoin.offer();
    this.teams.updateView(service().getTeams());
  }

  #showTeam({ uids }: Team): void {
    // The first uid is the leader's. Panels beyond the end of the list get undefined, and the flag
    // is set for the leader's view of the other places, not for his own.
    const isLeader = uids[0] === ServiceCenter.playerService.userInfo.uid;
    for (const [index, panel] of this.members.entries()) panel.show(uids[index], isLeader && index > 0);
    this.boxLeader.visible = isLeader;
    this.labelWaiting.visible = !isLeader;
    if (!isLeader) return;
    // Only the leader gets this far, so the countdown to the fight is not offered to the other
    // members.
    this.autoStart.offer();
    this.fullStart.offer();
    // This draw may follow the arrival of the last member, so a ticked option must be checked here
    // as well.
    this.#startIfFull();
  }

  // ---- deeds

  #resetOptions(): void {
    for (const option of [this.autoJoin, this.autoStart, this.fullStart]) option.reset();
  }

  #create(): void {
    if (!mayTeamUp()) return;
    this.#resetOptions();
    service().createTeamdungeon(this.#copy.id);
  }

  #quickJoin(): void {
    if (mayTeamUp()) {
      this.#resetOptions();
      service().joinTeamdungeon(this.#copy.id);
    }
    // The guide hears of the click even when teaming up was refused, so a lesson that waits for it
    // can go on.
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerTeamQuickJoinClick);
  }

  #leave(): void {
    this.#resetOptions();
    service().isSelfQuit = 1;
    service().quitTeamdungeon();
  }

  #start(): void {
    const team = service().getTeam();
    // The countdown may end when there is no team any more.
    if (!team) return;
    // A full team fights at once. A smaller one needs the leader's consent, which is not asked for
    // again while an alert is already on its way.
    if (team.uids.length === TEAM_SIZE) this.#fight();
    else if (!LocationUtil.shared.isComing(ALERT)) this.#askToFightShortHanded();
  }

  #startIfFull(): void {
    if (this.fullStart.check.selected && service().getTeam()?.uids.length === TEAM_SIZE) this.#start();
  }

  #askToFightShortHanded(): void {
    // An answer counts only while the view is enabled. Anything but Ok flips the automatic start,
    // so the countdown that led here does not simply ask again.
    const handler = this.whileEnabled((answer: AlertAnswer) => {
      this.#isAsking = false;
      if (answer === AlertAnswer.Ok) this.#fight();
      else this.autoStart.toggle();
    });
    this.#isAsking = true;
    AlertUtil.show(LANG('teamdungeon.tips'), { handler });
  }

  #withdrawQuestion(): void {
    if (this.#isAsking) LocationUtil.shared.removeLocationView(ALERT);
    this.#isAsking = false;
  }

  #fight(): void {
    // The last member may join while the leader is still being asked; with the option ticked the
    // fight then starts, and the open question has lost its point.
    this.#withdrawQuestion();
    this.#resetOptions();
    service().battleTeamdungeon();
  }

  #showBattle(fight: msgTeamdungeon.SCTeamdungeonBattlePush): void {
    this.#rememberCopy();
    LocationUtil.shared.removeLocationView(TEAM_WINDOW);
    // When the battle can't be entered now, the fight has still been decided, so its awards are
    // shown as tips and the playback is left out.
    if (!CommonViewUtil.isCanEnterBattle()) {
      Tips.shared.showMaterials(fight.awards);
      return;
    }
    // The chat lies beneath where its link has led here.
    ViewUtil.shared.removeAllDialog();
    fightAwayFrom(TEAM_WINDOW, { battle: fight.battle, awards: fight.awards });
  }
}

function bonusText(): string {
  const [noon, night] = GameConst.teamdungeon_addition_time;
  // Rounding removes the remainder of the multiplication: 100 * 0.29 gives 28.999999999999996,
  // shown as 29. The rate for the hours is shown as a factor instead, so 0.5 becomes 1.5, and the
  // noon rate stands for both periods.
  const fullTeam = Math.round(100 * GameConst.teamdungeon_full_load_rate);
  return LANG('teamdungeon.tip', noon.begin, noon.end, night.begin, night.end, 1 + noon.rate, fullTeam);
}

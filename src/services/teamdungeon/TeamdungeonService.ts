import { TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import { TeamdungeonEvents } from '@/core/events/adventure/TeamdungeonEvents';
import { Tips } from '@/core/Tips';
import { msgTeamdungeon } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

type Team = msgTeamdungeon.Team;

/** A player has one team, whichever he taps first. */
const ENTRY = ['team copy'] as const;

interface Lobby {
  teams: readonly Team[];
  team?: Team;
  passIds: readonly number[];
}

/** The team dungeon. Only the query has an answer; what the other requests bring about comes by notices. */
export class TeamdungeonService extends ImmediateService {
  readonly #lobby = this.perLogin((): Lobby => ({ teams: [], passIds: [] }));
  readonly #choices = this.perLogin((): { isSelfQuit?: 0 | 1; copyIndex?: number; watched?: number } => ({}));

  /** 0 after a join, 1 once the player asks to leave: it tells his own leaving from a removal. */
  get isSelfQuit(): 0 | 1 | undefined {
    return this.#choices.isSelfQuit;
  }
  set isSelfQuit(value: 0 | 1) {
    this.#choices.isSelfQuit = value;
  }

  /** The copy on which the window opens again. */
  get selectCopyIndex(): number | undefined {
    return this.#choices.copyIndex;
  }
  set selectCopyIndex(index: number) {
    this.#choices.copyIndex = index;
  }

  override init(): void {
    this.onNotice('SCTeamdungeonChange', lobby => this.#keep(lobby, TeamdungeonEvents.TeamdungeonChange));
    this.onNotice('SCTeamdungeonQuit', () => this.#onQuit());
    this.onNotice('SCTeamdungeonBattlePush', fight => {
      // Who has closed the window before his team's fight was told doesn't see it, but what it won.
      if (!windows()?.isLoctionOpen(TEAM_WINDOW)) Tips.shared.showMaterials(fight.awards);
      this.dispatchEvent(TeamdungeonEvents.TeamdungeonBattle, fight);
    });
    super.init();
  }

  /** The open teams of the copy that was asked for last. */
  getTeams(): readonly Team[] {
    return this.#lobby.teams;
  }

  getTeam(): Team | undefined {
    return this.#lobby.team;
  }

  getPassIds(): readonly number[] {
    return this.#lobby.passIds;
  }

  /** The server then tells of this copy's teams only, so of quick turns between the copies the last must reach it last. */
  queryTeamdungeon(dungeonId: number) {
    this.#choices.watched = dungeonId;
    return this.ask(msgTeamdungeon.CSTeamdungeonQuery, { dungeonId }, lobby => {
      const { watched = dungeonId } = this.#choices;
      if (watched === dungeonId) this.#keep(lobby, TeamdungeonEvents.TeamdungeonQuerry);
      else void this.queryTeamdungeon(watched);
    });
  }

  createTeamdungeon(dungeonId: number) {
    return this.ask(msgTeamdungeon.CSTeamdungeonCreate, { dungeonId }, undefined, ENTRY);
  }

  /** Without a team's uid the server picks one. */
  joinTeamdungeon(dungeonId: number, teamUid?: number, opensWindow = false) {
    const enter = () => {
      this.isSelfQuit = 0;
      if (!opensWindow) return;
      const copy = ServiceCenter.cfgService.teamdungeonContainer.getTeamDungeonMapById(dungeonId);
      if (copy) this.selectCopyIndex = copy.cfgData.type - 1;
      windows()?.showLocationView(TEAM_WINDOW);
    };
    return this.ask(msgTeamdungeon.CSTeamdungeonJoin, { dungeonId, teamUid }, enter, ENTRY);
  }

  /** The player leaves; with a uid, the leader removes that member. */
  quitTeamdungeon(uid?: string) {
    return this.ask(msgTeamdungeon.CSTeamdungeonQuit, { uid });
  }

  battleTeamdungeon() {
    return this.ask(msgTeamdungeon.CSTeamdungeonBattle);
  }

  #keep({ teams, team, passIds }: Lobby, event: string): void {
    Object.assign(this.#lobby, { teams, team, passIds });
    this.dispatchEvent(event);
  }

  #onQuit(): void {
    const { team } = this.#lobby;
    if (!team) return;
    this.queryTeamdungeon(team.dungeonId);
    if (this.isSelfQuit === 0) this.dispatchEvent(TeamdungeonEvents.TeamdungeonKicked);
    this.#lobby.team = undefined;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    teamdungeonService: TeamdungeonService;
  }
}
registerService('teamdungeonService', TeamdungeonService, { place: 42 });

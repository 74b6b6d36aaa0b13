/*
 * Binds the team dungeon table to its row class and offers it whole or by key.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import { TeamDungeonDefine } from '../rows/copy';

/** Dungeons fought in teams. */
export class TeamdungeonContainer extends CfgContainer {
  readonly TeamDungeon = this.table('cfgTeamDungeon', TeamDungeonDefine);
  readonly getTeamDungeonMap = () => this.TeamDungeon;
  readonly getTeamDungeonMapById = byKey(this.TeamDungeon);
}

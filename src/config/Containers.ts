/*
 * Builds the containers of all tables and fills them from raw rows. Each container gets this
 * object, through which rows and lookups reach other containers and the `live` questions.
 * Construction declares the tables and leaves them empty; `fill` then walks them in one fixed
 * order. The order of the fields therefore decides both what exists during construction and which
 * tables already have rows while others load.
 */
import { CfgContainer } from './CfgContainer';
import type { CfgTable } from './CfgTable';
import { ActivityContainer } from './containers/ActivityContainer';
import { ArenaContainer } from './containers/ArenaContainer';
import { BattleContainer } from './containers/BattleContainer';
import { BossContainer } from './containers/BossContainer';
import { CompetitionContainer } from './containers/CompetitionContainer';
import { CopyContainer } from './containers/CopyContainer';
import { CoreContainer } from './containers/CoreContainer';
import { DailyTaskContainer } from './containers/DailyTaskContainer';
import { ForgeContainer } from './containers/ForgeContainer';
import { FuncContainer } from './containers/FuncContainer';
import { GrowUpContainer } from './containers/GrowUpContainer';
import { JZLXContainer } from './containers/JZLXContainer';
import { LeiMingContainer } from './containers/LeiMingContainer';
import { LingXiaoContainer } from './containers/LingXiaoContainer';
import { MailContainer } from './containers/MailContainer';
import { MasterContainer } from './containers/MasterContainer';
import { MaterialContainer } from './containers/MaterialContainer';
import { RecoveryContainer } from './containers/RecoveryContainer';
import { SectContainer } from './containers/SectContainer';
import { ShopContainer } from './containers/ShopContainer';
import { SpiritContainer } from './containers/SpiritContainer';
import { TeamdungeonContainer } from './containers/TeamdungeonContainer';
import { UserContainer } from './containers/UserContainer';
import { VipTaskContainer } from './containers/VipTaskContainer';
import { WudaohuiContainer } from './containers/WudaohuiContainer';
import { LiveState } from './LiveState';

/** All static data of the game. The client has one set, and so has the local world. */
export class Containers {
  /**
   * Comes before the containers, so that it is there when their constructors receive `this`. Each
   * set has its own, and answers set on one are unknown to another.
   */
  readonly live = new LiveState();

  /**
   * From here on `this` is handed out half built: a container's constructor may keep it, but the
   * containers below it are still undefined. Lookups read them when called, not when made.
   */
  readonly funcContainer: FuncContainer = new FuncContainer(this);
  readonly battleContainer: BattleContainer = new BattleContainer(this);
  readonly coreContainer: CoreContainer = new CoreContainer(this);
  readonly materialContainer: MaterialContainer = new MaterialContainer(this);
  readonly mailContainer: MailContainer = new MailContainer(this);
  readonly userContainer: UserContainer = new UserContainer(this);
  readonly forgetContainer: ForgeContainer = new ForgeContainer(this);
  readonly shopContainer: ShopContainer = new ShopContainer(this);
  readonly copyContainer: CopyContainer = new CopyContainer(this);
  readonly recoveryContainer: RecoveryContainer = new RecoveryContainer(this);
  readonly arenaContainer: ArenaContainer = new ArenaContainer(this);
  readonly bossContainer: BossContainer = new BossContainer(this);
  readonly spiritContainer: SpiritContainer = new SpiritContainer(this);
  readonly growUpContainer: GrowUpContainer = new GrowUpContainer(this);
  readonly teamdungeonContainer: TeamdungeonContainer = new TeamdungeonContainer(this);
  readonly activityContainer: ActivityContainer = new ActivityContainer(this);
  readonly sectContainer: SectContainer = new SectContainer(this);
  readonly lingXiaoContainer: LingXiaoContainer = new LingXiaoContainer(this);
  readonly leiMingContainer: LeiMingContainer = new LeiMingContainer(this);
  readonly vipTaskContainer: VipTaskContainer = new VipTaskContainer(this);
  readonly dailyTaskContainer: DailyTaskContainer = new DailyTaskContainer(this);
  readonly masterContainer: MasterContainer = new MasterContainer(this);
  readonly jzlxContainer: JZLXContainer = new JZLXContainer(this);
  readonly competitionContainer: CompetitionContainer = new CompetitionContainer(this);
  readonly wudaohuiContainer: WudaohuiContainer = new WudaohuiContainer(this);

  get tables(): CfgTable[] {
    // Takes in each container held in an ordinary field, so a new one needs no list of its own;
    // one behind a getter or a `#` name would be passed over. `live` is no container and adds
    // nothing. The order is that of the fields, then that of the declarations within each
    // container.
    return Object.values(this).flatMap(member => (member instanceof CfgContainer ? member.tables : []));
  }

  /** Fills every table from its raw rows; `name` is the table's file name without ".json". */
  fill(rowsOf: (name: string) => readonly object[]): this {
    // One table is finished, derived lookups included, before the next begins. While an activity
    // row runs `handleCfgData`, the tables of `funcContainer` are full and those of
    // `wudaohuiContainer` are not. `rowsOf` must give a list for every name; an empty one is fine.
    for (const table of this.tables) table.fill(rowsOf(table.name), this);
    return this;
  }
}

/*
 * Keeps the fight of whole sects against a boss: its life, and the damage done by sects and by
 * single players. A SectRaid holds no fight data itself. It looks the state up by server and row
 * id, so objects made separately for one boss share the same entry. A round starts with begin,
 * credit adds to the scores, and the records are read from them for the messages that announce and
 * tell send.
 */
import type { CropsBossDefine } from '@/config/rows/boss';
import { msgSectboss } from '@/generated/messages';
import { eventOf } from '../activities/runs';
import { type Contenders, contenderOf, isDown, ranked } from '../field/contenders';
import type { Place } from '../field/EventField';
import type { Role } from '../kit/Role';
import { runOf } from '../kit/schedule';
import { type Server, serverState } from '../kit/state';
import { type Sect, sectOf } from '../ledger/sect/sects';

/** A sect in the fight; its inspiring serves all its members. */
interface Party {
  name: string;
  hurt: number;
  inspire: number;
  joined: string[];
}

interface SectRaidState {
  hp: number;
  hpmax: number;
  /** By the sect's uid. */
  parties: Record<string, Party>;
  contenders: Contenders;
}

const PLACES_ON_THE_FIELD = 4;

const unhurt = (life: number): SectRaidState => ({ hp: life, hpmax: life, parties: {}, contenders: {} });
const states = serverState('sectRaids', (): Record<number, SectRaidState> => ({}));

/** One sect boss of one server, for the length of a turn. Its ranking lasts until it comes again. */
export class SectRaid {
  readonly place: Place;
  readonly row: CropsBossDefine['cfgData'];

  constructor({ turn, sid }: Server, { cfgData }: CropsBossDefine) {
    this.row = cfgData;
    this.place = { turn, sid, mapId: cfgData.map };
  }

  static all(server: Server): SectRaid[] {
    return server.turn.world.tables.bossContainer.getSectBossDefines().map(row => new SectRaid(server, row));
  }

  get state(): SectRaidState {
    // Before the first begin this is a passing state with 1 life that isn't stored, so anything
    // written into it is lost. Call begin before partyOf or credit.
    return states(this.place)[this.row.id] ?? unhurt(1);
  }

  get isOpen(): boolean {
    return runOf(this.place, eventOf(this.row.actid)) !== undefined;
  }

  get canBeFought(): boolean {
    return this.isOpen && this.state.hp > 0;
  }

  begin(life: number): void {
    // Replaces the whole entry, so the parties, the players' scores and the old ranking go with
    // it.
    states(this.place)[this.row.id] = unhurt(life);
  }

  partyOf({ uid, name }: Sect): Party {
    const { parties } = this.state;
    // The party is created at first need, with the sect's name of that moment; a later change of
    // name doesn't reach it before the next begin.
    parties[uid] ??= { name, hurt: 0, inspire: 0, joined: [] };
    return parties[uid];
  }

  /** Writes down damage that the boss has taken. */
  credit(role: Role, sect: Sect, hurt: number): void {
    // Only the scores change here; the boss's hp is left to the caller.
    const party = this.partyOf(sect);
    party.hurt += hurt;
    if (!party.joined.includes(role.uid)) party.joined.push(role.uid);
    // A robot's damage counts for its sect, but it gets no score of its own.
    if (!role.robot) contenderOf(this.state.contenders, role).hurt += hurt;
  }

  get leaderBoard() {
    const { parties } = this.state;
    return ranked(parties).map(({ uid, rank, hurt }) => ({
      rank,
      hurt,
      nick: parties[uid].name,
      joinNum: parties[uid].joined.length,
    }));
  }

  get record() {
    const { hp, hpmax } = this.state;
    return { bossId: this.row.id, hp, hpmax, leaderBoard: this.leaderBoard.slice(0, PLACES_ON_THE_FIELD) };
  }

  playerRecord(role: Role) {
    const own = this.state.contenders[role.uid];
    // Inspiration comes from the sect's party, the time of revival from the player himself.
    // Reading creates neither entry.
    const inspire = this.state.parties[sectOf(role)?.uid ?? '']?.inspire ?? 0;
    return { bossId: this.row.id, inspire, reliveTime: isDown(own, role.now) ? own.reliveTime : undefined };
  }

  sectRecord(sect: Sect | undefined) {
    const { parties } = this.state;
    const { hurt = 0, joined = [] } = parties[sect?.uid ?? ''] ?? {};
    // Rank 0 stands for a sect that hasn't fought, or for no sect.
    const rank = ranked(parties).find(({ uid }) => uid === sect?.uid)?.rank ?? 0;
    return { bossId: this.row.id, rank, hurt, joinNum: joined.length };
  }

  /** Everybody in a sect hears how the boss and his sect stand. */
  announce(): void {
    // Built once, as it is the same for everybody; the sect's record is built for each listener.
    const boss = this.record;
    for (const role of this.place.turn.onlinePlayers(this.place.sid)) {
      const sect = sectOf(role);
      if (!sect) continue;
      role.push(msgSectboss.SCSectbossChange, { boss });
      role.push(msgSectboss.SCSectbossSectChange, { sect: this.sectRecord(sect) });
    }
  }

  tell(role: Role): void {
    role.push(msgSectboss.SCSectbossPlayerChange, { player: this.playerRecord(role) });
  }
}

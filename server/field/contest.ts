/** What the evening's events share: one run at a time, a board, and prizes by rank. */
import type { ActType } from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../activities/ActivityKind';
import { eventOf } from '../activities/runs';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { runOf } from '../kit/schedule';
import { type Server, serverState } from '../kit/state';
import type { Turn } from '../kit/Turn';
import type { Span } from '../kit/timetable';
import { requireFunction } from '../ledger/functions';
import { grant, rewardItems } from '../ledger/grant';
import { powerOfRole } from '../ledger/power';
import { type Board, type Standing, standingsOn } from '../ledger/social/boards';
import { sendMail } from '../ledger/social/mail';
import { type Contender, powerOfRobot, ranked, rivalsFor } from './contenders';

const CITY_FUNCTION = 1;

interface ContestState {
  contenders: Record<string, Pick<Contender, 'hurt'>>;
  /** The robots who take part, the weakest first. */
  rivals: string[];
}

interface ContestRules<State> {
  type: ActType;
  rivals: number;
  start(): State;
  onOpen?(server: Server): void;
  onClose(server: Server): void;
}

/** A band of ranks, from `max` to `min`. */
interface Band {
  cfgData: { min?: number; reward?: number };
}

/** An event under several activity ids. Its state, and so its board, lasts until it opens again. */
export class Contest<State extends ContestState> {
  readonly kind: ActivityKind;
  readonly board: Board;
  readonly #stored: (server: Server) => { isOn: boolean; state: State };

  constructor(
    name: string,
    private readonly rules: ContestRules<State>,
  ) {
    this.#stored = serverState(name, () => ({ isOn: false, state: rules.start() }));
    const score = (role: Role) => this.state(role).contenders[role.uid]?.hurt ?? 0;
    this.board = { score, robotScore: score };
    // The GM may open a second id beside the first: they are one run.
    this.kind = new ActivityKind(rules.type, {
      onOpen: server => {
        if (!this.#stored(server).isOn)
          Object.assign(this.#stored(server), { isOn: true, state: rules.start() });
        rules.onOpen?.(server);
      },
      onClose: server => {
        if (!this.#stored(server).isOn || this.run(server)) return;
        this.#stored(server).isOn = false;
        rules.onClose(server);
      },
    });
  }

  state(server: Server): State {
    return this.#stored(server).state;
  }

  /** The open run that lasts longest. */
  run(server: Server): Span | undefined {
    const ids = server.turn.world.tables.activityContainer.getActIdsByActTypeId(this.rules.type);
    return ids.flatMap(id => runOf(server, eventOf(id)) ?? []).sort((a, b) => b.endTime - a.endTime)[0];
  }

  /** The servers on which it runs while somebody plays. */
  running(turn: Turn): Server[] {
    const sids = new Set(turn.onlinePlayers().map(role => role.sid));
    return [...sids].map(sid => ({ turn, sid })).filter(server => this.run(server));
  }

  /** Refuses while it is closed. Robots of about the first comer's power join with him. */
  admit(role: Role): State {
    const { openTime } = this.run(role) ?? refuse(ResultCode.ActivityClosed);
    requireFunction(role, CITY_FUNCTION);
    const state = this.state(role);
    if (state.rivals.length === 0) {
      const power = (uid: string) => powerOfRobot(role.turn.role(uid)!);
      const drawn = rivalsFor(role, powerOfRole(role), this.rules.rivals, String(openTime));
      state.rivals = drawn.sort((a, b) => power(a) - power(b));
    }
    return state;
  }

  /** All who have scored, in the order of the board as far as that goes. */
  standings(server: Server): Standing[] {
    const listed = standingsOn(server, this.board);
    const others = ranked(this.state(server).contenders).filter(
      ({ uid }) => !listed.some(one => one.uid === uid),
    );
    return [
      ...listed,
      ...others.map(({ uid, hurt }, index) => ({ uid, score: hurt, rank: listed.length + index + 1 })),
    ];
  }
}

/** Pays the prize of a rank: into the bag of one who is there to see it, else by mail. */
export function payRank(
  role: Role,
  rank: number,
  { bands, isPresent, mailId }: { bands: readonly Band[]; isPresent: boolean; mailId: number },
): ItemRef[] {
  const band = bands.find(({ cfgData }) => rank <= (cfgData.min ?? rank))!;
  const awards = rewardItems(role, band.cfgData.reward!);
  if (isPresent) return grant(role, awards);
  sendMail(role, { id: mailId, params: [rank], awards });
  return awards;
}

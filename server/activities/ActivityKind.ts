import { type ActType, UNCLAIMED_MAIL } from '@/core/const/activity/activity';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import type { Answer } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState, type Server } from '../kit/state';
import type { Span } from '../kit/timetable';
import { rewardItems } from '../ledger/grant';
import type { Progress } from '../ledger/progress';
import { sendMail } from '../ledger/social/mail';
import type { Prizes } from './prizes';
import { type ActivityRecord, announce, recordOf, runFor } from './runs';
import type { Awarded, Id } from './shapes';

export interface ActivityRules<State> {
  /** What a player begins each run with, as plain JSON data. */
  start?(role: Role, actId: number): State;
  /** The sub-record of this kind: `state => ({ act12: state })`. */
  record?(state: State, role: Role, actId: number): ActivityRecord;
  /** What `claim` pays. Whatever a player has earned and left is mailed to him as his run ends. */
  prizes?(state: State, role: Role, actId: number): Prizes[];
  /** The packages of what is earned in other ways. They count as claimed from now on. */
  takeUnclaimed?(state: State, role: Role, actId: number): number[];
  /** For the runs that a whole server shares. */
  onOpen?(server: Server, actId: number, run: Span): void;
  onClose?(server: Server, actId: number, run: Span): void;
}

const states = roleState('activityStates', (): Record<number, { openTime: number; state: object }> => ({}));

/** The activities of one `ActType`. A feature names it under `activities`, and builds its requests with `answer`. */
export class ActivityKind<State extends object = object> {
  constructor(
    readonly type: ActType,
    readonly rules: ActivityRules<State> = {},
  ) {}

  openIds(role: Role): number[] {
    return role.tables.activityContainer.getActIdsByActTypeId(this.type).filter(actId => runFor(role, actId));
  }

  /** To be changed in place. Refuses an id that is of another kind, or not open. */
  stateOf(role: Role, actId: number): State {
    const isOwn = role.tables.activityContainer.getActivityDefine(actId)?.cfgData.type === this.type;
    const { openTime } = (isOwn && runFor(role, actId)) || refuse(ResultCode.ActivityClosed);
    if (states(role)[actId]?.openTime !== openTime)
      states(role)[actId] = { openTime, state: this.rules.start?.(role, actId) ?? {} };
    return states(role)[actId].state as State;
  }

  /** What is left of the run in which a player last took part, also once it is over. */
  lastStateOf(role: Role, actId: number): State | undefined {
    return states(role)[actId]?.state as State | undefined;
  }

  /** Pays one of the `prizes`, of which a kind may have several lists. */
  claim(role: Role, actId: number, id: Id, list = 0): Awarded {
    return this.rules.prizes!(this.stateOf(role, actId), role, actId)[list].claim(role, id);
  }

  /** As a run ends for a player. */
  endFor(role: Role, actId: number, { openTime }: Span): void {
    const held = states(role)[actId];
    if (held?.openTime === openTime) this.mailUnclaimed(role, actId, held.state as State);
  }

  /** Before a state begins anew. */
  mailUnclaimed(role: Role, actId: number, state: State): void {
    const { prizes, takeUnclaimed } = this.rules;
    const rewards = [
      ...(prizes?.(state, role, actId).flatMap(list => list.takeDue()) ?? []),
      ...(takeUnclaimed?.(state, role, actId) ?? []),
    ];
    const params = [role.tables.activityContainer.getActivityDefine(actId)!.cfgData.name];
    const awards = rewards.flatMap(reward => rewardItems(role, reward));
    if (awards.length > 0) sendMail(role, { id: UNCLAIMED_MAIL, params, awards });
  }

  /** Changes the state of every open activity of the kind, for progress or a new day; those that differ are pushed. */
  update(role: Role, change: (state: State, actId: number) => void): void {
    for (const actId of this.openIds(role)) {
      const state = this.stateOf(role, actId);
      const before = JSON.stringify(state);
      change(state, actId);
      if (JSON.stringify(state) !== before) announce(role, actId);
    }
  }

  /** For `onProgress`: lets a field of the state count one kind of deed or holding. */
  count<Field extends string>(
    this: ActivityKind<Record<Field, number>>,
    role: Role,
    { kind, advance }: Progress,
    counted: number,
    field: Field,
  ): void {
    if (kind !== counted) return;
    this.update(role, state => {
      state[field] = advance(state[field]);
    });
  }

  /** Answers a request about an open activity; the reply's `activity` is filled in afterwards. */
  answer<Request extends { actId: number }, Reply extends object>(
    type: RequestType<Request, Reply>,
    handle: (role: Role, state: State, request: Request) => Omit<Fields<Reply>, 'activity'>,
  ): Answer {
    return {
      type,
      handle: (role, request: Request) => {
        const reply = handle(role, this.stateOf(role, request.actId), request);
        // What is left for the end may change the record, and the reply has the last word.
        role.turn.settle();
        return { ...reply, activity: recordOf(role, request.actId) };
      },
    };
  }

  record(role: Role, actId: number): ActivityRecord | undefined {
    return this.rules.record?.(this.stateOf(role, actId), role, actId);
  }
}

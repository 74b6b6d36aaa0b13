/*
 * Brings the schedule of events up to date at login and on every tick, and lets a GM open, close
 * or inspect an event. The schedule itself is kept in the kit; this code decides when it is caught
 * up and for which servers.
 */
import { ResultCode } from '@/net/ResultCode';
import { clockText, MINUTE } from '../kit/calendar';
import { feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { catchUpWithSchedule, closeEvent, eventsOf, nextRunOf, openEvent, runOf } from '../kit/schedule';
import { gmNumbers } from '../ledger/gmNumbers';

const LONGEST_RUN_MINUTES = 1_000_000;

/** Keeps the schedule of the servers on which somebody plays. */
export default feature({
  // The other features' hooks ask what is open.
  order: -9,

  gm: {
    event: {
      param: 'act10401 30',
      desc: '定时事件：名称 分钟数（0 为结束，省略则只查看）；留空则列出正在进行的',
      run(role, param) {
        const [name, rest = ''] = param.split(/\s+/);
        // An empty parameter splits into one empty name, which asks for the list of running
        // events.
        if (name === '') return [...eventsOf(role).keys()].filter(name => runOf(role, name)).join(' ');
        if (!eventsOf(role).has(name)) refuse(ResultCode.NotFound);
        const [minutes] = gmNumbers(rest, 0);
        if (minutes > LONGEST_RUN_MINUTES) refuse(ResultCode.AtTheLimit);
        if (minutes > 0) openEvent(role, name, role.now + minutes * MINUTE);
        // Zero closes the event. With the number left out, `minutes` is undefined, both
        // comparisons are false, and only the state is reported.
        if (minutes <= 0) closeEvent(role, name);
        return stateOf(role, name);
      },
    },
  },

  onLogin: catchUpWithSchedule,

  onTick(turn) {
    // The set makes it one call per server, however many of its players are online.
    for (const sid of new Set(turn.onlinePlayers().map(role => role.sid))) catchUpWithSchedule({ turn, sid });
  },
});

function stateOf(role: Role, name: string): string {
  const [run, next] = [runOf(role, name), nextRunOf(role, name)];
  if (run) return `${name} 进行中，至 ${clockText(run.endTime)}`;
  return next ? `${name} 下次于 ${clockText(next.openTime)} 开启` : `${name} 未开启`;
}

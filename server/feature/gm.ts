/*
 * Lists and runs the console commands, and adds one that moves the world clock. Both requests get
 * the command map from the same helper, which refuses a role without the right before anything is
 * looked up. The clock command turns its text into a shift in milliseconds, then brings the role's
 * day and schedule up to the new time.
 */
import { msgGm } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { clockText, DAY, HOUR, MINUTE, ZONE_OFFSET } from '../kit/calendar';
import { answer, feature } from '../kit/feature';
import { catchUpWithDay } from '../kit/presence';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { catchUpWithSchedule } from '../kit/schedule';

const UNITS: Record<string, number> = { d: DAY, h: HOUR, m: MINUTE };
/** The shift is stored, and a time that no login reply can carry would shut the world for good. */
const EARLIEST_TIME = Date.UTC(2000, 0);
const LATEST_TIME = Date.UTC(2100, 0);

/** The console's two requests, over the commands that the features bring along. */
export default feature({
  requests: [
    answer(msgGm.CSGmQuery, role => ({
      cmds: [...commandsFor(role)].map(([order, { param, desc }]) => ({ order, param, desc })),
    })),

    answer(msgGm.CSGmDo, (role, { order, param }) => {
      const command = commandsFor(role).get(order.trim()) ?? refuse(ResultCode.UnknownCommand);
      const result = command.run(role, param.trim());
      return typeof result === 'string' ? { result } : result;
    }),
  ],

  gm: {
    time: {
      param: '+1d',
      desc: '拨动世界时钟，对所有玩家生效：+1d、-2h、+30m 或 2030-01-01 05:00；留空则只查看',
      run(role, param) {
        if (param !== '') role.turn.shiftClock(shiftFor(param, role.now));
        // Checks the time that the shift led to, not the shift itself. The lower bound is allowed,
        // the upper one is not.
        if (role.now < EARLIEST_TIME || role.now >= LATEST_TIME) refuse(ResultCode.AtTheLimit);
        catchUpWithDay(role);
        catchUpWithSchedule(role);
        return `世界时间 ${clockText(role.now)}（客户端的时钟在重新登录后跟上）`;
      },
    },
  },
});

function commandsFor(role: Role) {
  if (!role.isGm) refuse(ResultCode.NoRight);
  return role.turn.world.features.gmCommands;
}

function shiftFor(param: string, now: number): number {
  // For "-2h" the amount is "-2" and the unit "h", which gives minus two hours. Any other form
  // leaves the unit undefined and is tried as a date.
  const [, amount, unit] = /^([+-]?\d{1,4})([dhm])$/.exec(param) ?? [];
  if (unit) return Number(amount) * UNITS[unit];
  // An impossible date such as month 13 parses to NaN, which is falsy and so refused like text of
  // the wrong form.
  const time = /^20\d\d-\d\d-\d\d \d\d:\d\d$/.test(param) && Date.parse(`${param.replace(' ', 'T')}Z`);
  if (!time) refuse(ResultCode.BadRequest);
  // Taking off the current time turns the wanted moment into a shift, so that adding it to now
  // lands there.
  return time + ZONE_OFFSET - now;
}

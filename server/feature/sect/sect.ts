/*
 * Serves the life of a sect: search, founding, joining, settings, upgrades, jobs, leaving and
 * dismissal. Sects and their members are kept by the ledger and the register; the handlers check
 * rights with `requireSect` and `askedJunior` and then change that shared state. Most answers end
 * in `told`, which sends the caller's sect as it stands afterwards. Logins and ticks let robots
 * live on in the sects of online players, and prepared accounts get a sect of their own or a place
 * in one.
 */
import { GameConst } from '@/core/const/GameConst';
import {
  APPLY_POWER_UNIT,
  HIGHEST_APPLY_POWER,
  LONGEST_SECT_NOTICE,
  SECT_DISMISSED_MAIL,
  SECT_FLAGS,
  SectFunction,
  SectRefusal,
} from '@/core/const/sect/sect';
import { SectJob } from '@/core/const/social/social';
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import { checkWording } from '../../kit/nicks';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { pay } from '../../ledger/pay';
import { powerOfRole } from '../../ledger/power';
import {
  addWealth,
  hasRoom,
  joinSect,
  leaveSect,
  memberOf,
  membersOf,
  plainRecordOf,
  requireSect,
  sectChanged,
  sectOf,
  sectRecordOf,
  sectsOn,
  sectTimes,
  setJob,
} from '../../ledger/sect/sects';
import { sendMail } from '../../ledger/social/mail';
import { foundSect, register, type Sect } from '../../sects/register';
import { liveOn } from '../../sects/robotLife';

const MOST_LISTED = 50;
/**
 * Accepts exactly one Han character: 宝 passes, 万宝 does not. The `u` flag is needed for the script
 * class and makes a character outside the basic plane count as one.
 */
const FLAG_NAME = /^\p{Script=Han}$/u;
const FIRST_NOTICE = '山门初开，愿与诸位道友共证大道。';
const RICH_FOLLOWERS = [SectJob.Manager, SectJob.Leader, SectJob.Worker, SectJob.Slave, SectJob.Slave];

const card = (role: Role) => {
  const sect = sectOf(role);
  return sect ? { sect: { name: sect.name, job: memberOf(role)!.job } } : {};
};

/** Finding, founding, joining and leaving a sect, and what its jobs may do. */
export default feature({
  requests: [
    answer(msgSect.CSSectQuery, role => ({
      ...sectTimes(role),
      devote: memberOf(role)?.totalDevete,
      ...(sectOf(role) && told(role)),
    })),

    answer(msgSect.CSSectFind, (role, { sectName }) => {
      // A blank search matches every sect, so it returns the top of the ranking.
      const found = ranked(role).filter(({ name }) => name.includes(sectName.trim()));
      return { sectPlains: found.slice(0, MOST_LISTED).map(sect => plainRecordOf(role.turn, sect)) };
    }),

    answer(msgSect.CSSectCreate, (role, { sectName: name, flag, flagName }) => {
      requireFree(role);
      checkWording(name);
      if (sectsOn(role).some(sect => sect.name === name)) refuse(ResultCode.NameTaken);
      if (!SECT_FLAGS.includes(flag)) refuse(ResultCode.BadRequest);
      if (!FLAG_NAME.test(flagName)) refuse(SectRefusal.BadFlagName);
      // Paid after the checks on name and flag, so a founding refused for those costs nothing.
      pay(role, [GameConst.crops_establish_cost]);
      joinSect(role, foundSect(role, { name, flag, flagName, notice: FIRST_NOTICE }), SectJob.Boss);
      sectTimes(role).createTime = role.now;
      return { createTime: role.now, ...told(role) };
    }),

    answer(msgSect.CSSectApply, (role, { sectUid }) => {
      requireFree(role);
      // With a uid that very sect is meant. Without one, the role gets the first in the ranking
      // that has room and accepts its power.
      const sect = sectUid
        ? (sectsOn(role).find(({ uid }) => uid === sectUid) ?? refuse(SectRefusal.Gone))
        : (ranked(role).find(other => !obstacle(role, other)) ?? refuse(SectRefusal.NoneFits));
      // Needed for the sect chosen by uid, which has not been tested yet; the automatic choice
      // passes it again.
      const code = obstacle(role, sect);
      if (code) refuse(code);
      joinSect(role, sect);
      return told(role);
    }),

    answer(msgSect.CSSectSetting, (role, request) => {
      const { notice, applyPower } = request;
      // Only a field that was really sent is written, so an emptied notice differs from one left
      // out. Each field needs its own right.
      if (Object.hasOwn(request, 'notice')) requireSect(role, 'notice').notice = notice;
      if (Object.hasOwn(request, 'applyPower')) requireSect(role, 'apply').applyPower = applyPower;
      if (notice.length > LONGEST_SECT_NOTICE || applyPower < 0 || applyPower > HIGHEST_APPLY_POWER)
        refuse(ResultCode.BadRequest);
      sectChanged(role.turn, requireSect(role), role);
      return told(role);
    }),

    answer(msgSect.CSSectUpgrade, role => {
      const sect = requireSect(role, 'upgrade');
      // The cost is read from the row of the present level, hence before `level` goes up. A row
      // without a cost marks the highest level.
      addWealth(role.turn, sect, -(levelRow(role, sect).cost ?? refuse(ResultCode.AtTheLimit)));
      sect.level++;
      return told(role);
    }),

    answer(msgSect.CSSectQuit, role => {
      // The master has to hand the sect over or dismiss it; quitting would leave it without a
      // head.
      if (memberOf(role)?.job === SectJob.Boss) refuse(SectRefusal.MasterStays);
      leaveSect(role, role);
    }),

    answer(msgSect.CSSectDismiss, role => {
      // Fetched once up front, because the role itself leaves during the loop and could not be
      // asked for its sect afterwards.
      const sect = requireSect(role, 'dismiss');
      for (const member of membersOf(role.turn, sect)) {
        leaveSect(member, role);
        if (member !== role) sendMail(member, { id: SECT_DISMISSED_MAIL, params: [sect.name, role.nick] });
      }
      register(role).sects = sectsOn(role).filter(other => other !== sect);
    }),

    answer(msgSect.CSSectKick, (role, { uid }) => {
      const sect = requireSect(role, 'expel');
      const junior = askedJunior(role, uid);
      leaveSect(junior, role);
      if (junior.robot) sect.expelled.push(uid);
      return told(role);
    }),

    answer(msgSect.CSSectJob, (role, { uid, job }) => {
      const sect = requireSect(role);
      const junior = askedJunior(role, uid);
      // Jobs compare as numbers, a higher one outranking a lower. Nobody can hand out a job equal
      // to their own, so the top job changes hands only through CSSectTransfer.
      if (job < SectJob.Slave || job >= memberOf(role)!.job) refuse(ResultCode.NoRight);
      // The member in question is not counted, so giving it the job it already holds does not fail
      // for want of a seat.
      const holders = sect.members.filter(member => member.job === job && member.uid !== uid);
      // A job without an entry in `managenum` has no limit.
      if (holders.length >= (levelRow(role, sect).managenum[job] ?? Infinity)) refuse(SectRefusal.NoSeat);
      setJob(junior, job);
      return told(role);
    }),

    answer(msgSect.CSSectTransfer, (role, { uid }) => {
      requireSect(role, 'transfer');
      // Must come before the next line: `askedJunior` measures the member against the role's own
      // job, which is about to become the lowest.
      setJob(askedJunior(role, uid), SectJob.Boss);
      setJob(role, SectJob.Slave);
      return told(role);
    }),
  ],

  gm: {
    wealth: {
      param: '100000',
      desc: '增加本宗门的资金',
      run(role, param) {
        addWealth(role.turn, requireSect(role), gmNumbers(param)[0]);
        return `宗门资金现为 ${requireSect(role).wealth}`;
      },
    },
  },

  card,
  robotCard: card,

  onLogin(role) {
    const sect = sectOf(role);
    if (sect) liveOn(role.turn, sect);
  },

  onTick(turn) {
    // Players of one sect are folded into a single call, and the undefined of those without a sect
    // is skipped.
    for (const sect of new Set(turn.onlinePlayers().map(sectOf))) if (sect) liveOn(turn, sect);
  },

  onPrepare(role, account) {
    if (account === 'lv30') {
      joinSect(role, sectsOn(role)[1], SectJob.Leader);
      memberOf(role)!.totalDevete = 1800;
    }
    if (account === 'rich') foundRichSect(role);
  },
});

function told(role: Role) {
  // Refuses a role without a sect, which is why CSSectQuery asks `sectOf` first.
  return { sect: sectRecordOf(role.turn, requireSect(role)) };
}

function levelRow(role: Role, sect: Sect) {
  return role.tables.sectContainer.getSectDefine(sect.level)!.cfgData;
}

function ranked(role: Role): Sect[] {
  // Sects not marked `isSystem` come first, whatever their level; within each group the higher
  // level leads. So an ordinary sect of level 1 stands before a system one of level 5. The sort
  // works on a copy and leaves the stored order alone.
  return sectsOn(role).toSorted((a, b) => Number(a.isSystem) - Number(b.isSystem) || b.level - a.level);
}

function requireFree(role: Role): void {
  requireFunction(role, SectFunction.Sect);
  if (sectOf(role)) refuse(SectRefusal.AlreadyInSect);
}

/**
 * Returns the reason instead of refusing, so that CSSectApply can use it both to search for a
 * fitting sect and to answer for a named one. Power exactly at the threshold is enough.
 */
function obstacle(role: Role, sect: Sect): SectRefusal | undefined {
  if (!hasRoom(role.turn, sect)) return SectRefusal.Full;
  return powerOfRole(role) < sect.applyPower * APPLY_POWER_UNIT ? SectRefusal.TooWeak : undefined;
}

/** A member of the role's sect whose job is lower than its own. */
function askedJunior(role: Role, uid: string): Role {
  const { job } =
    requireSect(role).members.find(member => member.uid === uid) ?? refuse(SectRefusal.NotAMember);
  // The comparison is strict, so equals are out of reach, and so is the role itself.
  return job < memberOf(role)!.job ? role.turn.role(uid)! : refuse(ResultCode.NoRight);
}

function foundRichSect(role: Role): void {
  const growth = { level: 3, wealth: 1_520_000, guardId: 1, beasts: [{ id: 1, level: 4, exp: 86_400 }] };
  const notice = '万宝楼广结善缘：蟠桃管够，宝箱常有。每日午时守卫宗门，诸位莫要缺席。';
  const sect = foundSect(role, { name: '万宝楼', flag: 3, flagName: '宝', notice, ...growth });
  joinSect(role, sect, SectJob.Boss);
  // Robots that already belong to a sect are passed over, so none is taken from another one.
  const followers = role.turn.robots(role.sid).filter(robot => !sectOf(robot));
  // Jobs are dealt out by position: the first robot becomes Manager, the second Leader. With fewer
  // free robots, the last jobs stay vacant.
  for (const [index, robot] of followers.slice(0, RICH_FOLLOWERS.length).entries())
    joinSect(robot, sect, RICH_FOLLOWERS[index]);
  // Grows with the square of the job's number: job 1 gets 1,300, job 2 gets 5,200 and job 3 gets
  // 11,700. It runs after the joining, so that the followers are included.
  for (const member of sect.members) member.totalDevete = 1300 * member.job ** 2;
}

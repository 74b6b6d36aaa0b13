/*
 * Carries typed lines from players to their listeners and lets robots join in. Channel lines pass
 * through `speak`, which checks the speaker, to `say`, which delivers them; private lines go
 * through `whisper`, which may also store them or note a debt for a robot. Each tick advances one
 * shared count that decides when robots answer or remark. A role's own state holds his mute and
 * the private lines that wait for him.
 */
import { GameConst } from '@/core/const/GameConst';
import {
  CHAT_TABS,
  ChatLineId,
  ChatRefusal,
  LONGEST_CHAT_LINE,
  SECT_LINE,
  withoutBlanks,
} from '@/core/const/social/chat';
import { ChatChannel } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgChat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { SIDS } from '../../gate/servers';
import { MINUTE } from '../../kit/calendar';
import { pushCapped } from '../../kit/capped';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { passingState, roleState } from '../../kit/state';
import type { Turn } from '../../kit/Turn';
import { tasksToGo } from '../../ledger/chain';
import { gmNumbers } from '../../ledger/gmNumbers';
import { levelOf, vipOf } from '../../ledger/level';
import { did } from '../../ledger/progress';
import { requireSect, sectMatesOf } from '../../ledger/sect/sects';
import { announce } from '../../ledger/social/chat';
import { hasBlocked } from '../../ledger/social/friends';
import { privateAnswer, REMARKS } from '../../robots/talk';

type OpenChannel = keyof typeof REMARKS;

/** So many of the longest lines fit a frame. */
const MOST_WAITING = 150;
/**
 * Debts are settled on every third tick, so an answer comes one to three ticks after the line.
 */
const SECONDS_TO_ANSWER = 3;
/** No two fall on the same second for hours. */
const SECONDS_BETWEEN_REMARKS: [OpenChannel, number][] = [
  [ChatChannel.World, 47],
  [ChatChannel.Sect, 113],
  [ChatChannel.Global, 151],
];

const chat = roleState('chat', () => ({
  mutedUntil: 0,
  /** A client hears no line before it has asked for those that wait; after a lost line it never asks. */
  startsUntil: 0,
  /** The private lines that came while the role was away. */
  waiting: [] as { uid: string; time: number; txt: string }[],
}));

/** `owed`: by player, the robot that has yet to answer him. */
const chatter = passingState(() => ({ seconds: 0, owed: new Map<string, string>() }));

/** Typed lines, in the channels and between two; robots join in. */
export default feature({
  requests: [
    answer(msgChat.CSChatQuery, role => {
      // Ends the waiting period: from now on private lines are no longer put aside while he is
      // online.
      chat(role).startsUntil = 0;
      // `splice(0)` empties the list as it reads it, so a line is handed over once. Those from
      // players he has blocked meanwhile are dropped for good.
      const lines = chat(role).waiting.splice(0);
      return { chats: lines.filter(line => !hasBlocked(role, line.uid)) };
    }),

    answer(msgChat.CSChatToWorld, (role, { txt }) => speak(role, ChatChannel.World, txt)),
    answer(msgChat.CSChatGlobal, (role, { txt }) => speak(role, ChatChannel.Global, txt)),
    answer(msgChat.CSChatToSect, (role, { txt }) => speak(role, ChatChannel.Sect, txt)),

    answer(msgChat.CSChatToPlayer, (role, { txt, targetUid }) => {
      const target = role.turn.role(targetUid) ?? refuse(ResultCode.NotFound);
      if (target === role) refuse(ResultCode.BadRequest);
      // It is the receiver's block list that counts; whoever has blocked the other may still write
      // to him.
      if (hasBlocked(target, role.uid)) refuse(ChatRefusal.NotHeard);
      whisper(role, target, allowedText(role, txt));
    }),
  ],

  onLogin(role) {
    // For a minute after login, or until the client asks, private lines are stored although the
    // role is online.
    chat(role).startsUntil = role.now + MINUTE;
  },

  onTick(turn) {
    const seconds = ++chatter(turn).seconds;
    if (seconds % SECONDS_TO_ANSWER === 0) answerWhispers(turn);
    for (const [channel, pause] of SECONDS_BETWEEN_REMARKS) {
      if (seconds % pause === 0) remark(turn, channel);
    }
  },

  gm: {
    mute: {
      param: '10',
      desc: '禁言自己若干分钟，0为解除',
      run(role, param) {
        const [minutes] = gmNumbers(param);
        // With 0 minutes the mute ends now, and as the checks ask for a strictly later time, it is
        // lifted at once.
        chat(role).mutedUntil = role.now + minutes * MINUTE;
        return chat(role).mutedUntil > role.now ? '已禁言' : '已解除禁言';
      },
    },
    announce: {
      param: '三界同庆',
      desc: '向本服发布一条滚动公告',
      run(role, text) {
        announce(role, { id: ChatLineId.Bare, params: [lineOf(text)] });
        return '已发布';
      },
    },
  },
});

function allowedText(role: Role, typed: string): string {
  if (chat(role).mutedUntil > role.now) refuse(ChatRefusal.Muted);
  return lineOf(typed);
}

/**
 * Counts code points, not UTF-16 units, after the blanks are gone; a line of nothing but blanks is
 * refused like one that is too long.
 */
function lineOf(typed: string): string {
  const txt = withoutBlanks(typed);
  if (!txt || [...txt].length > LONGEST_CHAT_LINE) refuse(ResultCode.BadRequest);
  return txt;
}

/**
 * Level comes first, then VIP and task, then sect, and last mute and text. A channel without a row
 * of limits is open to everybody. Progress is counted after the line has gone out, so a refused
 * one earns nothing.
 */
function speak(role: Role, channel: OpenChannel, typed: string): void {
  const { level = 0, vip = 0, taskId } = GameConst.chatlimit[CHAT_TABS.indexOf(channel)] ?? {};
  if (levelOf(role) < level) refuse(ResultCode.LevelTooLow);
  if (vipOf(role) < vip || (taskId && tasksToGo(role, taskId, true) > 0)) refuse(ResultCode.ConditionNotMet);
  if (channel === ChatChannel.Sect) requireSect(role);
  say(role, channel, allowedText(role, typed));
  did(role, TaskType.ChatLine);
  if (channel === ChatChannel.Sect) did(role, SECT_LINE);
}

/** The speaker hears it too: his client lists no line of a channel by itself. */
function say(speaker: Role, type: OpenChannel, txt: string): void {
  const { turn, uid, sid, now: time } = speaker;
  // Undefined stands for all servers; otherwise only players of the speaker's own server are
  // gathered.
  const around = turn.onlinePlayers(type === ChatChannel.Global ? undefined : sid);
  for (const listener of type === ChatChannel.Sect ? sectMatesOf(speaker) : around) {
    if (!hasBlocked(listener, uid)) listener.push(msgChat.SCChatNotify, { type, uid, time, txt });
  }
}

function whisper(speaker: Role, listener: Role, txt: string): void {
  const line = { uid: speaker.uid, time: speaker.now, txt };
  // A player has one debt at a time: writing to a second robot before the answer replaces the
  // first. An answering robot comes through here too, but its listener is a player, so no new debt
  // arises.
  if (listener.robot) chatter(speaker.turn).owed.set(speaker.uid, listener.uid);
  else if (!listener.isOnline || listener.now < chat(listener).startsUntil)
    pushCapped(chat(listener).waiting, line, MOST_WAITING);
  listener.push(msgChat.SCChatNotify, { type: ChatChannel.Player, ...line });
}

function answerWhispers(turn: Turn): void {
  const { owed } = chatter(turn);
  for (const [playerUid, robotUid] of owed) {
    const [player, robot] = [turn.role(playerUid)!, turn.role(robotUid)!];
    if (robot.card.isOnline && !hasBlocked(player, robotUid)) whisper(robot, player, privateAnswer());
  }
  // Everything is cleared, including debts of robots that are offline or blocked; those lines stay
  // unanswered.
  owed.clear();
}

/** A robot that is online, and may speak there, says something that a player will hear. */
function remark(turn: Turn, channel: OpenChannel): void {
  // Starting from an online player makes sure that somebody is there to hear; with nobody online
  // no robot speaks.
  const listener = pick(turn.onlinePlayers());
  if (!listener) return;
  const robots = turn.robots(channel === ChatChannel.Global ? pick(SIDS) : listener.sid);
  const { level = 0 } = GameConst.chatlimit[CHAT_TABS.indexOf(channel)] ?? {};
  const around = channel === ChatChannel.Sect ? sectMatesOf(listener).filter(mate => mate.robot) : robots;
  // Robots keep the channel's level limit as players do, and one without a level counts as 0.
  const speaker = pick(around.filter(({ card }) => card.isOnline && (card.level ?? 0) >= level));
  if (speaker) say(speaker, channel, REMARKS[channel]());
}

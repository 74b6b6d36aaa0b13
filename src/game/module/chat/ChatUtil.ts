/*
 * Turns chat lines into measured list entries, decides whose bubble a line belongs in, tells
 * whether and why the player may not speak in a channel, and performs links. Both the open check
 * and the input prompt rest on hindranceIn, so they cannot disagree. Loading the module also
 * registers the handlers for the player, hero, pet and jump links; chatLinkEvent looks them up
 * later by the kind found in the link's name.
 */
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { BUBBLE_TEXT, CHAT_TABS, SYSTEM_TEXT, withoutBlanks } from '@/core/const/social/chat';
import { ChatChannel, ChatLinkType } from '@/core/const/social/social';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { measureMarkup } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { ChatInfo, PlayerChatInfo } from '@/services/chat/ChatInfo';
import { UserHero } from '@/services/hero/UserHero';
import { ServiceCenter } from '@/services/ServiceCenter';
import { actionOfLink, kindOfLink, onChatLink } from './chatLinks';
import { analysisReceiveChatInfo } from './chatText';

type Line = ChatInfo | PlayerChatInfo;

/** A line as the message list takes it; the width is that of its text, the height that of its item. */
export interface ChatEntry {
  /**
   * The line itself, which also serves as the key under which its entry is cached.
   */
  data: Line;
  txt: string;
  size: { width: number; height: number };
}

const [AROUND_BUBBLE, AROUND_SYSTEM_TEXT] = [60, 20];
const JUST_NOW_MINUTES = 10;
const CHANNEL_ICONS: Partial<Record<ChatChannel, number>> = {
  [ChatChannel.World]: 3,
  [ChatChannel.Global]: 4,
  [ChatChannel.Sect]: 5,
};

/** A line is measured once, however often its list is filled. */
const entries = new WeakMap<Line, ChatEntry>();

/** What all views of the chat share: entries of lists, links, the right to speak. */
export class ChatUtil {
  static readonly analysisSendChatInfo = withoutBlanks;

  static getChatTabByChatType(channel: ChatChannel): number {
    // A channel without a tab gives -1 from indexOf, which is raised to 0, the first tab.
    return Math.max(0, CHAT_TABS.indexOf(channel));
  }

  static getChatTypeByTab(tab: number): ChatChannel {
    return CHAT_TABS[tab] ?? ChatChannel.World;
  }

  static iconOf(channel: ChatChannel): string {
    // World gives "tb_chat3.png"; a channel missing from the table, such as System, falls back to
    // "tb_chat1.png".
    return `atlas/chat/tb_chat${CHANNEL_ICONS[channel] ?? 1}.png`;
  }

  /** In whose bubble a line stands; nobody's is a system box. */
  static speakerOf(line: Line): string | undefined {
    // The presence of sendUid is what tells a private line from a channel line here and in
    // chatLinkEvent. An empty uid on a channel line counts as nobody.
    if ('sendUid' in line) return line.sendUid;
    return line.type === ChatChannel.System ? undefined : line.uid || undefined;
  }

  static getSysChatDatas(lines: readonly Line[]): ChatEntry[] {
    return lines.map(line => {
      // The entry is tied to the line object, so changing a line after its first listing would not
      // alter its text or size. The weak key lets an entry go together with its line.
      if (!entries.has(line)) entries.set(line, entryOf(line));
      return entries.get(line)!;
    });
  }

  /** Performs the link of that name, unless the function that the line's row leads to is still closed. */
  static chatLinkEvent(name: string, line: Line): void {
    const kind = kindOfLink(name);
    // Private lines stop here, which also narrows the type for the handlers that read define, hero
    // or pet.
    if (kind === undefined || 'sendUid' in line) return;
    // A line without a row, a guide or a function id has no gate, and its link is performed
    // straight away.
    const gate = line.define?.cfgData.guide?.[0]?.funcid;
    if (!gate || LocationUtil.shared.isFunOpened(gate)) actionOfLink(kind)?.(line);
  }

  static chatTabIsOpen(channel: ChatChannel): boolean {
    return hindranceIn(channel) === undefined;
  }

  /** The prompt of the channel's input. */
  static getChatConditionDec(channel: ChatChannel): string {
    return hindranceIn(channel) ?? LANG('chat.inputpromptdes1');
  }

  static getOfflineTimeStr(logoutTime: number): string {
    const now = ServerTimeUtil.now();
    // Days come from getSubDay, hours and minutes from the elapsed time, so a passed midnight
    // alone can already count as a day.
    const days = ServerTimeUtil.getSubDay(now, logoutTime);
    const hours = Math.floor((now - logoutTime) / DateUtil.TimeHour);
    const minutes = Math.floor((now - logoutTime) / DateUtil.TimeMinute);
    // Both conditions are needed: from 23:50 to 01:30 the date differs, but only 1 hour has
    // passed, so the hours are shown. Up to and including 10 minutes reads as just now; 11 is the
    // first number of minutes shown.
    if (days > 0 && hours >= 24) return LANG('time.dayoffline', days);
    if (hours > 0) return LANG('time.xiaoshioffline', hours);
    return minutes <= JUST_NOW_MINUTES ? LANG('time.justoffline') : LANG('time.fenoffline', minutes);
  }
}

function entryOf(data: Line): ChatEntry {
  const txt = analysisReceiveChatInfo(data);
  const isBubble = ChatUtil.speakerOf(data) !== undefined;
  // Text is measured in the style of the box it will stand in; only the height gets the
  // surroundings added, 60 for a bubble or 20 for a system box.
  const { width, height } = measureMarkup(txt, isBubble ? BUBBLE_TEXT : SYSTEM_TEXT);
  return { data, txt, size: { width, height: height + (isBubble ? AROUND_BUBBLE : AROUND_SYSTEM_TEXT) } };
}

/** Why the player may not speak in a channel. */
function hindranceIn(channel: ChatChannel): string | undefined {
  const { playerService, sectService, taskService } = ServiceCenter;
  if (channel === ChatChannel.System) return LANG('chat.inputpromptdes2');
  if (channel === ChatChannel.Sect && !sectService.getUserSectInfo().sect)
    return LANG('chat.inputpromptdes3');
  // Limits are stored by tab, so a channel without a tab is held to those of the first. A missing
  // row means level 0, vip 0 and no task, which bars nobody.
  const { level = 0, vip = 0, taskId } = GameConst.chatlimit[ChatUtil.getChatTabByChatType(channel)] ?? {};
  if (playerService.userInfo.level < level) return LANG('chat.inputpromptdes4', level);
  if (playerService.userInfo.vip < vip) return LANG('chat.inputpromptdes5', vip);
  const tasksToGo = taskId ? taskService.getUnCompleteTaskNum(taskId, true) : 0;
  return tasksToGo > 0 ? LANG('chat.inputpromptdes6', tasksToGo) : undefined;
}

onChatLink(ChatLinkType.player, line => {
  // Template lines may carry the player they speak of in extParam instead of uid.
  const uid = line.uid || line.extParam?.uid;
  if (uid) CommonViewUtil.showPlayerInfoView(uid);
});
onChatLink(ChatLinkType.hero, ({ hero }) => {
  if (!hero) return;
  const userHero = new UserHero().parse(hero);
  LocationUtil.shared.showLocationView(LocationIds.Partner.PartnerInfoView, { isChat: true, userHero });
});
onChatLink(ChatLinkType.pet, ({ pet }) => {
  if (pet) LocationUtil.shared.showLocationView(LocationIds.Pet.PetShowView, { pet });
});
onChatLink(ChatLinkType.jump, line => JumpUtil.runAction(line.define?.cfgData.guide));

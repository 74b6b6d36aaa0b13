/*
 * Provides sample states for the chat windows: arguments to open them with, and where needed lines
 * put into the chat log first. The functions run when a sample is asked for, because they read the
 * logged-in player's uid and write to the live services.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { ChatLineId } from '@/core/const/social/chat';
import { ChatChannel, FriendListType } from '@/core/const/social/social';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ChatInfo, PlayerChatInfo } from '@/services/chat/ChatInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

const ROBOTS = ['9010008', '9010011', '9010017'];
/**
 * Chosen for their shapes: pictures, a long text to wrap, one unbroken word with a tag and joined
 * emoji, and a single character.
 */
const SAID = [
  '有道友一起去秘境吗？#2',
  '我来！等我先把装备强化一下#32#32',
  '昨夜闭关到三更，总算把坐骑喂到了五阶，今日带出来遛遛，诸位道友可别眼红，改日我请大家喝桃花酿。',
  'Wwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwwww<b>👨‍👩‍👧🎉',
  '好',
];

const ownUid = () => ServiceCenter.playerService.userInfo.uid;
const lineOf = (fields: Partial<ChatInfo>) => Object.assign(new ChatInfo(), fields);
const news = (type: ChatChannel) =>
  lineOf({ type, id: ChatLineId.FirstInPower, params: ['云中君'], extParam: { uid: ROBOTS[0] } });

/** Fills a channel, unless an earlier look has. */
function talk(type: ChatChannel): void {
  const { log } = ServiceCenter.chatService;
  // A run adds seven lines, more than the five of SAID, while a few lines that were there before
  // do not prevent the filling.
  if (log.linesOf(type).length > SAID.length) return;
  // Matched to SAID by index, so both lists need the same length.
  const speakers = [ROBOTS[0], ownUid(), ROBOTS[1], ROBOTS[2], ownUid()];
  log.add(news(type));
  for (const [index, txt] of SAID.entries()) log.add(lineOf({ type, txt, uid: speakers[index] }));
  log.add(lineOf({ type, id: ChatLineId.HeroShow, uid: ROBOTS[1], params: ['云中君', '哪吒', '#8236C2'] }));
}

export default {
  [LocationIds.Chat.ChatMainView]: {
    world: () => {
      talk(ChatChannel.World);
      return {};
    },
    locked: { as: 'new', args: () => ({ chatType: ChatChannel.Sect, labDef: '大家好' }) },
  },
  [LocationIds.Chat.PlayerChat]: {
    talk: () => {
      // The two uids swap places with each line: even indexes put the robot first, odd ones the
      // player.
      const pair = [ROBOTS[0], ownUid()];
      for (const [index, txt] of SAID.entries())
        ServiceCenter.chatService.log.addPrivate(
          new PlayerChatInfo(pair[index % 2], pair[1 - (index % 2)], txt),
        );
      return { uid: ROBOTS[0] };
    },
    // Another robot than in the talk sample, whose lines would otherwise show up here.
    empty: () => ({ uid: ROBOTS[1] }),
  },
  [LocationIds.Chat.NoticeView]: {
    news: () => {
      ServiceCenter.chatService.log.add(news(ChatChannel.Lamp));
      return {};
    },
  },
  [LocationIds.Chat.ChatFriendMain]: {
    friends: () => ({}),
    recommended: () => ({ tab: FriendListType.Recommend }),
    applications: () => ({ tab: FriendListType.Apply }),
    blocked: () => ({ tab: FriendListType.Block }),
    alone: { as: 'new', args: () => ({}) },
  },
} satisfies WindowSamples;

import { ChatChannel } from './social';

/** Rows of cfgChat that the code of chat itself names. */
export enum ChatLineId {
  /** Only its first value. */
  Bare = 1,
  FirstInLevel = 100001,
  FirstInPower = 100002,
  HeroShow = 100201,
  PetShow = 100202,
}

export enum ChatRefusal {
  Muted = 219,
}

export enum FriendRefusal {
  NotFriend = 1201,
  Given = 1202,
  NothingToClaim = 1203,
  BlocksFull = 1204,
  FriendsFull = 1205,
  AlreadyFriend = 1206,
  Blocked = 1207,
}

/** The most characters in a typed line. */
export const LONGEST_CHAT_LINE = 60;

/** The tabs of the chat window; `GameConst.chatlimit` goes by their index. */
export const CHAT_TABS = [ChatChannel.World, ChatChannel.Global, ChatChannel.Sect, ChatChannel.System];

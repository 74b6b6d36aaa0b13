import { CurrencyId, type ItemRef, MaterialType } from '../items';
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
  NotHeard = 1211,
}

export enum FriendRefusal {
  NotFriend = 1201,
  Given = 1202,
  NothingToClaim = 1203,
  BlocksFull = 1204,
  FriendsFull = 1205,
  OthersFull = 1206,
  Blocked = 1207,
}

/** The task kind of speaking in the sect's channel. */
export const SECT_LINE = 20304;

/** The most characters in a typed line. */
export const LONGEST_CHAT_LINE = 60;

/** The tabs of the chat window; `GameConst.chatlimit` goes by their index. */
export const CHAT_TABS = [ChatChannel.World, ChatChannel.Global, ChatChannel.Sect, ChatChannel.System];

export const EMOTICONS = 38;

/** How the text of a bubble and of a system box is set, for measuring and drawing alike. */
export const BUBBLE_TEXT = { width: 366, fontSize: 20, bold: true, leading: 5 };
export const SYSTEM_TEXT = { ...BUBBLE_TEXT, width: 378 };

/** What a friend's heart yields: a full list of friends pays for ten summons a day. */
export const HEART_GIFT: ItemRef = { t: MaterialType.Resource, id: CurrencyId.Friendship, n: 2 };

/** A typed line as it is sent. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

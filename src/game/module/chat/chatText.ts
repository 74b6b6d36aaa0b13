/** How a line of the chat becomes rich text. Nothing that a player wrote or is called ever counts as markup. */

import { onLacquer, onPaper } from '@/core/const/palette';
import { EMOTICONS } from '@/core/const/social/chat';
import { FormatUtil } from '@/core/text/FormatUtil';
import { escapeMarkup } from '@/engine';
import type { ChatInfo } from '@/services/chat/ChatInfo';

const EMOTICON_SIZE = 20;
const EMOTICON_CODE = /#([1-9][0-8]?)/;

const emoticonPath = (number: number) => `atlas/chat/IconBuffStatus_${number}.png`;

export const getEmoticonPaths = () =>
  Array.from({ length: EMOTICONS }, (_, index) => emoticonPath(index + 1));

/** A typed text with its emoticons; a code without a picture stays as it was typed. */
export function analysisPlayerChatStr(text: string): string {
  const pictureOf = (number: number) =>
    number > EMOTICONS ? `#${number}` : `<img src="${emoticonPath(number)}" width="${EMOTICON_SIZE}"/>`;
  // Cut before escaping, which writes codes of its own; the span keeps a language pack from taking it for a key.
  const parts = text
    .split(EMOTICON_CODE)
    .map((part, index) => (index % 2 ? pictureOf(Number(part)) : escapeMarkup(part)));
  return `<span>${parts.join('')}</span>`;
}

/** A line's template with its values. On a dark ground, a value that is a quality's colour takes that ground's. */
export function noticeMouldStr({ define, params }: ChatInfo, onDark: boolean): string {
  if (!define) return '';
  const { chat, chat2 = chat } = define.cfgData;
  const values = onDark
    ? params.map(value => onLacquer.quality[onPaper.quality.indexOf(value)] ?? value)
    : params;
  return FormatUtil.replaces(onDark ? chat2 : chat, values.map(escapeMarkup));
}

/** The rich text of any line, after its speaker's name where one is given. Size and colour are those of its node. */
export function analysisReceiveChatInfo(line: ChatInfo | { txt: string }, onDark = false, nick = ''): string {
  const speaker =
    nick && `<span href="1" underline="false" color="${onLacquer.name}">${escapeMarkup(nick)}</span>：`;
  return speaker + ('id' in line && line.id ? noticeMouldStr(line, onDark) : analysisPlayerChatStr(line.txt));
}

/** Rows of cfgChat. A line is worded once, and gets the colours of the paper it is read on and of the dark bar. */
import { onLacquer, onPaper, type Palette } from '@/core/const/palette';
import { ChatChannel, type ChatLinkType } from '@/core/const/social/social';
import type { RawRows } from '../defineTables';

type Row = RawRows['cfgChat'];

const { World, System, Sect, Global, Lamp } = ChatChannel;

/** Where a line is shown; news also runs across the screen. */
export const Heard = {
  World: [World],
  Sect: [Sect],
  System: [System],
  WorldAndSystem: [World, System],
  SystemNews: [System, Lamp],
  News: [World, System, Lamp],
  GlobalNews: [World, System, Global, Lamp],
} satisfies Record<string, ChatChannel[]>;

/** Words that stand out. */
export const stressed = (words: string) => `<span color="@accent">${words}</span>`;

/** Words that can be tapped: `link('player', '{p0}')`, `link('jump', '【前往】')`. */
export const link = (kind: keyof typeof ChatLinkType, words: string, colour = '@good') =>
  `<span href="${kind}" color="${colour}">${words}</span>`;

const inked = (text: string, { accent, good }: Palette) =>
  text.replaceAll('@accent', accent).replaceAll('@good', good);

/** A `jump` link runs `guide`, and the `funcid` of its first step gates every link of the line. */
export function chatLine(id: number, channel: ChatChannel[], text: string, guide?: Row['guide']): Row {
  return { id, channel, chat: inked(text, onPaper), chat2: inked(text, onLacquer), guide };
}

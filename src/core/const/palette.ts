/** The colours of text, for scripts and descriptions alike: pick the ground it lies on, then what it says. */
export interface Palette {
  text: string;
  /** Captions, remarks, and what is locked or over. */
  quiet: string;
  /** Enough, better, reached. */
  good: string;
  /** Lacking, worse, missed. */
  bad: string;
  /** Headings, prices, and the figure that matters. */
  accent: string;
  /** Names of players and places within a sentence, and links. */
  name: string;
  /** By quality, from 1; 0 is a thing without one. */
  quality: readonly string[];
}

/** On sheets and rows. */
export const onPaper: Palette = {
  text: '#3C2B1C',
  quiet: '#7D6345',
  good: '#23753A',
  bad: '#B92F24',
  accent: '#9A4E0A',
  name: '#1C64B4',
  quality: ['#3C2B1C', '#5C6765', '#33771C', '#1C64B4', '#8236C2', '#B05206', '#BC2424'],
};

/** On frames, and with a rim on pictures. */
export const onLacquer: Palette = {
  text: '#FBF4E3',
  quiet: '#A9C4BC',
  good: '#7FE08F',
  bad: '#FF8A70',
  accent: '#FBDD95',
  name: '#7CC0FF',
  quality: ['#FBF4E3', '#E6ECE9', '#9BE06A', '#7CC0FF', '#D09CFF', '#FFB05C', '#FF7D70'],
};

/** The names of the shenyu series on their pictures, by id from 1. */
export const seriesColours: readonly string[] = ['', '#B7FF20', '#4BA1D6', '#FE38F0'];

/** Coloured words for rich text. */
export const tinted = (words: string | number, colour: string) =>
  `<span style="color:${colour}">${words}</span>`;

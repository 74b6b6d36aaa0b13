/** Every colour of the interface and the land. Pictures take theirs from here. */

export const ink9 = '#0B171C';
export const ink8 = '#11242A';
export const ink7 = '#183239';
export const ink6 = '#21454C';
/** Hard shadows, and the veil behind windows. */
export const shadow = '#050C0F';

export const jade6 = '#1F6B62';
export const jade3 = '#93D2BC';
export const jade2 = '#C9EADB';

export const paper1 = '#FBF4E3';
export const paper2 = '#F3E7CB';
export const paper3 = '#E4D2AA';
export const paper4 = '#C9AF7E';

export const gold1 = '#FFF4CE';
export const gold2 = '#FBDD95';
export const gold3 = '#E8BA5A';
export const gold4 = '#C08A38';
export const gold5 = '#7A5120';
export const gold6 = '#4A2E12';

export const rose3 = '#E9B79A';
export const rose4 = '#A65B45';
export const rose5 = '#5E2620';
export const rose6 = '#401A1A';

export const cinnabar = '#E2432E';
export const good = '#2E8B45';
export const bad = '#C8372B';

/** Light, body and shade of a quality, the field behind its items, and its names on lacquer and on paper. */
export interface Quality {
  light: string;
  body: string;
  shade: string;
  field: string;
  onDark: string;
  onPaper: string;
}

const grade = (
  light: string,
  body: string,
  shade: string,
  field: string,
  onDark: string,
  onPaper: string,
) => ({
  light,
  body,
  shade,
  field,
  onDark,
  onPaper,
});

/** Qualities 1 (white) to 6 (red); they belong to frames and names alone. */
export const qualities: Record<number, Quality> = {
  1: grade('#F4F6F3', '#C3CCC9', '#6C7A7A', '#46565A', '#E6ECE9', '#66716F'),
  2: grade('#C6F58C', '#6DC23C', '#2F6B1F', '#2F5A2B', '#9BE06A', '#3C8A22'),
  3: grade('#A9DEFF', '#3C9AF0', '#1B4F99', '#1E4878', '#7CC0FF', '#1E6EC4'),
  4: grade('#E7BEFF', '#A85BEB', '#5A2496', '#472673', '#D09CFF', '#8A3CCB'),
  5: grade('#FFDD9A', '#FF9328', '#A14708', '#7A3A10', '#FFB05C', '#CF650A'),
  6: grade('#FF8F78', '#EE2C2C', '#8A0F1C', '#74161F', '#FF7D70', '#C92A2A'),
};

/** What things are made of: light, body, shade. Natural and a little dull, so that the frame tells the quality. */
export const stuffs = {
  steel: ['#FFFFFF', '#C9DADD', '#6B8A94'],
  gold: ['#FFF9DC', '#F3C766', '#AD7126'],
  jade: ['#F2FFF9', '#86DCC0', '#2E8878'],
  wood: ['#FFE6BF', '#CB935A', '#7A4B29'],
  paper: ['#FFFFF6', '#F1E1B8', '#B99661'],
  cloth: ['#FFFFFF', '#BBD8D4', '#5A8C90'],
  clay: ['#FFE3D2', '#EB8A69', '#A24534'],
  ink: ['#D5E8E8', '#6C939A', '#2F545E'],
  bone: ['#FFFFFF', '#EBE3CF', '#A5947A'],
  plum: ['#FFF1F2', '#F2AAB2', '#B25B6D'],
  night: ['#EDF2FF', '#93ACE4', '#475B9F'],
  bronze: ['#FFE6B8', '#DC9A4E', '#85481F'],
  ruby: ['#FFD0C2', '#F0584E', '#921C2C'],
  sapphire: ['#E4F6FF', '#5CA8F2', '#2448A0'],
  leaf: ['#F4FFD8', '#8FD45C', '#2F7A40'],
  amethyst: ['#FBE8FF', '#BC8AF2', '#5E369C'],
  water: ['#F0FDFF', '#6CD4EE', '#2274AC'],
  fire: ['#FFFBD0', '#FFB23E', '#D8401E'],
} as const;
export type Stuff = keyof typeof stuffs;

/** A colour between two others: 0 is the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const channels = (hex: string) => [1, 3, 5].map(start => Number.parseInt(hex.slice(start, start + 2), 16));
  const target = channels(to);
  const mixed = channels(from).map((value, i) => Math.round(value + (target[i]! - value) * share));
  return `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`;
}

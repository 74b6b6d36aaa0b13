import * as pen from '../art/pen/colours';

/** A piece of the interface kit by its name: `piece('panel-paper')`. */
export const piece = (name: string) => `atlas/common/${name}.png`;

/** The colours of text, by what it says and what it lies on. */
export const ink = {
  onPaper: '#3C2B1C',
  quietOnPaper: '#7D6345',
  goodOnPaper: pen.good,
  badOnPaper: pen.bad,
  onLacquer: pen.paper1,
  quietOnLacquer: '#A9C4BC',
  goodOnLacquer: '#7FE08F',
  badOnLacquer: '#FF8A70',
  heading: pen.gold2,
  title: pen.gold1,
  onGold: pen.gold6,
  /** The rim around text that stands on a picture. */
  rim: pen.ink9,
} as const;

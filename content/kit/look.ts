import { onLacquer, onPaper } from '@/core/const/palette';
import * as pen from '../art/pen/colours';

/** A piece of the interface kit by its name: `piece('panel-paper')`. */
export const piece = (name: string) => `atlas/common/${name}.png`;

/** A stage or banner by the name of its file. */
export const bigPicture = (file: string) => `texture/bigImage/${file}`;

/** What lies in a window is this wide, and a page above the tabs this high. */
export const PAGE_WIDTH = 656;
export const PAGE_HEIGHT = 1024;

/** Where figures stand on a stage of that height. */
export const footOf = (height: number) => Math.round(height * 0.68);

/** The colours of text, by what it says and what it lies on. */
export const ink = {
  onPaper: onPaper.text,
  quietOnPaper: onPaper.quiet,
  goodOnPaper: onPaper.good,
  badOnPaper: onPaper.bad,
  accentOnPaper: onPaper.accent,
  onLacquer: onLacquer.text,
  quietOnLacquer: onLacquer.quiet,
  goodOnLacquer: onLacquer.good,
  badOnLacquer: onLacquer.bad,
  heading: onLacquer.accent,
  title: pen.gold1,
  onGold: pen.gold6,
  /** The rim around text that stands on a picture. */
  rim: pen.ink9,
} as const;

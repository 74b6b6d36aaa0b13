/** The widths at which the views of the main screen lay themselves out anew. */
import { ScreenAdapterConst } from '@/core/const/views';
import type { Node, Script } from '@/engine';

const { DesignWidth, MaxFixWidth } = ScreenAdapterConst;
const VERY_WIDE = 1200;

export const isWide = (view: Node) => view.width > MaxFixWidth;

/** The top row of entrances then has room beside the title bar. */
export const isVeryWide = (view: Node) => view.width > VERY_WIDE;

/** Chat and task box then have room beside the control bar. */
export const isTwiceAsWide = (view: Node) => view.width >= 2 * DesignWidth;

/** Runs `fit` on the script now, and whenever its view changes size. */
export function followSize(script: Script, fit: () => void): void {
  script.listen(script.node, 'resize', fit);
  fit.call(script);
}

type Bar = Record<'main' | 'imageBg' | 'floatingGround', Node>;

/** A bar spans a narrow screen. On a wide one it lets go of one side and floats at its own width, on a smaller ground. */
export function fitBar(view: Node, bar: Bar, looseSide: 'left' | 'right'): void {
  const wide = isWide(view);
  bar.main[looseSide] = wide ? undefined : 0;
  if (wide) bar.main.width = DesignWidth;
  bar.imageBg.visible = !wide;
  bar.floatingGround.visible = wide;
}

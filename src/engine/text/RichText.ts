/*
 * Draws marked-up text as a node whose size follows from its lines. The source is translated,
 * parsed into pieces and typeset into lines, and these are kept until a setter drops them or the
 * wrapping limit changes. Reading a measure typesets if need be but draws nothing; `layOut` later
 * turns the same lines into children of an inner page. `measureMarkup` takes the same path without
 * a node, so both agree on sizes.
 */
import { Text } from 'pixi.js';
import { Node } from '../Node';
import { reflow } from '../node/reflow';
import { defineNodeKind } from '../nodeKinds';
import { Image } from '../widgets/Image';
import { type Align, SHARE, type VerticalAlign } from './align';
import { fontFamily } from './fonts';
import { type Look, parseMarkup, plainLook } from './markup';
import { LINE_HEIGHT } from './textDefaults';
import { shownText } from './translations';
import { rimOf, underlineOf } from './trimmings';
import { type Line, type Run, typeset } from './typeset';

/**
 * A text of several looks, with links and small pictures; its measures can be read at once. A click on a link sends
 * "link" with its `href`, and then goes on to whatever lies around the text.
 */
export class RichText extends Node {
  readonly #page = this.addChild(new Node());
  /**
   * The look of all that no tag covers. Setters change this object in place, so it must not be
   * shared with pieces already set.
   */
  readonly #look = plainLook();
  #text = '';
  #valign: VerticalAlign = 'top';
  #wrap = true;
  #leading = 0;
  /**
   * The last typesetting and the limit it was made for; undefined once the text or a setting has
   * changed.
   */
  #set: { lines: Line[]; limit: number } | undefined;
  /**
   * What the page shows now. The lines are compared by identity, so a fresh typesetting is drawn
   * anew even if it reads the same.
   */
  #drawn: { lines: Line[]; width: number } | undefined;

  /** The markup. What players wrote goes through `escapeMarkup` first. */
  get text(): string {
    return this.#text;
  }
  set text(value: string) {
    // An equal text keeps its lines and with them the drawn children.
    if (value === this.#text) return;
    this.#text = value;
    this.#changed();
  }

  get color(): string {
    return this.#look.color;
  }
  set color(value: string) {
    this.#look.color = value;
    this.#changed();
  }

  get fontSize(): number {
    return this.#look.size;
  }
  set fontSize(value: number) {
    this.#look.size = value;
    this.#changed();
  }

  get font(): string {
    return this.#look.font;
  }
  set font(value: string) {
    this.#look.font = value;
    this.#changed();
  }

  get bold(): boolean {
    return this.#look.bold;
  }
  set bold(value: boolean) {
    this.#look.bold = value;
    this.#changed();
  }

  get stroke(): number {
    return this.#look.stroke;
  }
  set stroke(value: number) {
    this.#look.stroke = value;
    this.#changed();
  }

  get strokeColor(): string {
    return this.#look.strokeColor;
  }
  set strokeColor(value: string) {
    this.#look.strokeColor = value;
    this.#changed();
  }

  get align(): Align {
    return this.#look.align;
  }
  set align(value: Align) {
    this.#look.align = value;
    this.#changed();
  }

  get valign(): VerticalAlign {
    return this.#valign;
  }
  set valign(value: VerticalAlign) {
    this.#valign = value;
    this.#changed();
  }

  /** Breaks lines at its own width, where it has one. */
  get wrap(): boolean {
    return this.#wrap;
  }
  set wrap(value: boolean) {
    this.#wrap = value;
    this.#changed();
  }

  /** Pixels between two lines. */
  get leading(): number {
    return this.#leading;
  }
  set leading(value: number) {
    this.#leading = value;
    this.#changed();
  }

  /** Size of the text itself, whatever the node's. */
  get textWidth(): number {
    return sizeOf(this.#lines, this.#leading).width;
  }
  get textHeight(): number {
    return sizeOf(this.#lines, this.#leading).height;
  }

  /** What a player reads, without the markup. */
  get plainText(): string {
    return this.#lines.map(line => line.runs.map(run => run.text).join('')).join('\n');
  }

  get #lines(): Line[] {
    // `contentWidth` is computed from these lines, so only a width of the node's own may limit
    // them. Without one the text breaks just where the markup says.
    const limit = this.#wrap && this.hasOwnWidth ? this.width : Number.POSITIVE_INFINITY;
    if (this.#set?.limit !== limit) this.#set = { lines: linesOf(this.#text, this.#look, limit), limit };
    return this.#set.lines;
  }

  protected override get contentWidth(): number {
    return this.textWidth;
  }
  protected override get contentHeight(): number {
    return this.textHeight;
  }

  /**
   * Must run after the new value is stored, since a reflow may read the measures and typeset at
   * once.
   */
  #changed(): void {
    this.#set = undefined;
    reflow(this);
  }

  protected override resized(): void {
    // The lines needn't be dropped here: a new width gives a new limit, and `#lines` notices that
    // itself.
    reflow(this);
    super.resized();
  }

  /** The page follows the text, not the other way round. */
  override childChanged(): void {}

  override layOut(): void {
    super.resized();
    const lines = this.#lines;
    const { width } = this;
    // Stands before the early return, because a new height moves the page without any redrawing.
    // In a node 100 high, a text of 40 set to "middle" starts at 30.
    this.#page.y = SHARE[this.#valign] * (this.height - this.textHeight);
    // The width counts besides the lines, since it decides where centred and right-aligned lines
    // begin.
    if (this.#drawn?.lines === lines && this.#drawn.width === width) return;
    this.#drawn = { lines, width };
    for (const old of this.#page.removeChildren()) old.destroy();
    let top = 0;
    for (const line of lines) {
      // In a width of 300, a centred line of 100 starts at 100.
      const left = SHARE[line.align] * (width - line.width);
      // Runs are centred on the line's middle, not set on a common baseline. Beside 40px text the
      // line is 50 high, so a 20px run, 25 high, starts 12.5 below its top.
      for (const run of line.runs) this.#drawRun(run, left + run.x, top + line.height / 2);
      top += line.height + this.#leading;
    }
  }

  #drawRun({ piece, text, width }: Run, x: number, middle: number): void {
    const { look } = piece;
    const height = piece.kind === 'picture' ? piece.height : look.size * LINE_HEIGHT;
    const area = { x, y: middle - height / 2, width, height };
    // A picture fills its area exactly. A text's box also holds the rim, which reaches `stroke`
    // beyond the letters on each side, so it is moved back by that much to keep the letters at
    // `x`.
    if (piece.kind === 'picture') this.#page.addChild(Object.assign(new Image(), area, { skin: piece.src }));
    else this.#page.addChild(textOf(text, look)).position.set(x - look.stroke, area.y - look.stroke);
    if (look.underline) this.#page.addChild(underlineOf({ x, middle, width }, look.size, look.color));
    if (!look.href) return;
    // Each run gets an area of its own, so a link broken over two lines can be clicked on both.
    const link = this.#page.addChild(Object.assign(new Node(), area));
    link.on('pointertap', () => this.send('link', look.href));
  }
}

/** The size that a `RichText` with these settings gives a text, without drawing it. */
export function measureMarkup(
  markup: string,
  {
    width,
    fontSize,
    bold = false,
    leading = 0,
  }: { width: number; fontSize: number; bold?: boolean; leading?: number },
): { width: number; height: number } {
  // Here `width` always limits the lines; the width returned is that of the widest line and may be
  // smaller.
  return sizeOf(linesOf(markup, { ...plainLook(), size: fontSize, bold }, width), leading);
}

function linesOf(markup: string, look: Look, limit: number): Line[] {
  // Translation comes first, so a pack's key is the whole markup, and backslash-n becomes a break
  // before entities are decoded; an escaped backslash therefore stays a character. The look is
  // copied because pieces keep a reference to it, and a later setter would otherwise alter lines
  // already set.
  return typeset(parseMarkup(shownText(String(markup ?? '')), { ...look }), limit);
}

function sizeOf(lines: Line[], leading: number): { width: number; height: number } {
  // No lines give 0 by 0. Leading counts only between lines: heights 25, 50 and 60 with a leading
  // of 5 make 145.
  return {
    width: Math.max(0, ...lines.map(line => line.width)),
    height: lines.reduce((sum, line) => sum + line.height, leading * Math.max(0, lines.length - 1)),
  };
}

function textOf(text: string, look: Look): Text {
  // `lineHeight` has to match the height that `#drawRun` centres by, or the letters would leave
  // the middle of their line.
  return new Text({
    text,
    roundPixels: true,
    style: {
      fontFamily: fontFamily(look.font),
      fontSize: look.size,
      fontWeight: look.bold ? 'bold' : 'normal',
      fontStyle: look.italic ? 'italic' : 'normal',
      lineHeight: look.size * LINE_HEIGHT,
      fill: look.color,
      stroke: rimOf(look.stroke, look.strokeColor),
      padding: 4,
    },
  });
}

defineNodeKind('RichText', RichText);

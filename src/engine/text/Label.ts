/*
 * Shows one text through a Pixi `Text` and keeps it broken, shrunk and placed to suit the label's
 * size. Setters write to the style or a field, and whatever can alter the layout ends in
 * `resized`, which does all the work in a fixed order: lines, cut, scale, position, underlines.
 * Each step reads what the one before has left in the view. Since the view's text may be broken or
 * cut, the full text is kept beside it and every new layout can start from that.
 */
import { CanvasTextMetrics, Container, Text } from 'pixi.js';
import { Node } from '../Node';
import { defineNodeKind } from '../nodeKinds';
import { type Align, SHARE, type VerticalAlign } from './align';
import { fontFamily } from './fonts';
import { plainLook } from './markup';
import { LINE_HEIGHT, textDefaults } from './textDefaults';
import { shownText } from './translations';
import { rimOf, underlineOf } from './trimmings';
import { breakLines } from './typeset';

/** A text in one style. Without a size of its own it is as large as its text, measured at once. */
export class Label extends Node {
  /** Shows texts from now on as they are, without translation or line breaks by backslash. */
  literal = false;

  /**
   * The padding leaves room in the texture for letters that reach beyond their measured box.
   */
  readonly #view = new Text({ text: '', style: { padding: 4 }, roundPixels: true });
  #text = '';
  /** The text as the player reads it, and what its lines were last broken for. */
  #shown = '';
  #brokenFor = '';
  #font = '';
  #size = textDefaults.size;
  #align: Align = 'left';
  #valign: VerticalAlign = 'top';
  #wrap = false;
  #stroke = 0;
  #strokeColor = '#000000';
  #leading = 0;
  #shrink = false;
  #leastSize = 0;
  /**
   * Exists only while the text is underlined, so it serves as the flag, too.
   */
  #underlines: Container | undefined;

  constructor() {
    super();
    const { style } = this.#view;
    style.fontFamily = fontFamily('');
    style.fontSize = this.#size;
    style.lineHeight = this.#size * LINE_HEIGHT;
    style.fill = textDefaults.colour;
    this.addChild(this.#view);
  }

  get text(): string {
    return this.#text;
  }
  set text(value: string | number) {
    const text = String(value ?? '');
    if (text === this.#text || this.destroyed) return;
    this.#text = text;
    // Translated here and not at layout, so `literal` has to be set before the text; a later
    // change of it leaves the text shown as it is.
    this.#shown = this.literal ? text : shownText(text);
    // The measures say nothing of the text itself, so without this a new text of the same style
    // and width would keep the old lines.
    this.#brokenFor = '';
    this.resized();
  }

  get font(): string {
    return this.#font;
  }
  set font(value: string) {
    this.#font = value;
    this.#view.style.fontFamily = fontFamily(value);
    this.resized();
  }

  get fontSize(): number {
    return this.#size;
  }
  set fontSize(value: number) {
    this.#size = value;
    this.#view.style.fontSize = value;
    this.#updateLeading();
  }

  get color(): string {
    return String(this.#view.style.fill);
  }
  set color(value: string) {
    const colour = value || textDefaults.colour;
    if (colour === this.color) return;
    this.#view.style.fill = colour;
    // A colour changes no measure, so a new layout is needed only for the underlines, which are
    // drawn in it.
    if (this.#underlines) this.resized();
  }

  get bold(): boolean {
    return this.#view.style.fontWeight === 'bold';
  }
  set bold(value: boolean) {
    this.#view.style.fontWeight = value ? 'bold' : 'normal';
    this.resized();
  }

  get italic(): boolean {
    return this.#view.style.fontStyle === 'italic';
  }
  set italic(value: boolean) {
    this.#view.style.fontStyle = value ? 'italic' : 'normal';
    this.resized();
  }

  get align(): Align {
    return this.#align;
  }
  set align(value: Align) {
    this.#align = value;
    // The style aligns the lines with one another inside the text, while `resized` uses `#align`
    // to place the whole block in the label.
    this.#view.style.align = value;
    this.resized();
  }

  get valign(): VerticalAlign {
    return this.#valign;
  }
  set valign(value: VerticalAlign) {
    this.#valign = value;
    this.resized();
  }

  /** Breaks lines at the label's width. */
  get wrap(): boolean {
    return this.#wrap;
  }
  set wrap(value: boolean) {
    this.#wrap = value;
    this.resized();
  }

  /** Pixels between two lines. */
  get leading(): number {
    return this.#leading;
  }
  set leading(value: number) {
    this.#leading = value;
    this.#updateLeading();
  }

  get letterSpacing(): number {
    return this.#view.style.letterSpacing;
  }
  set letterSpacing(value: number) {
    this.#view.style.letterSpacing = value;
    this.resized();
  }

  /** Width of the rim around the letters. */
  get stroke(): number {
    return this.#stroke;
  }
  set stroke(value: number) {
    this.#stroke = value;
    this.#updateStroke();
  }
  get strokeColor(): string {
    return this.#strokeColor;
  }
  set strokeColor(value: string) {
    this.#strokeColor = value;
    this.#updateStroke();
  }

  get underline(): boolean {
    return this.#underlines !== undefined;
  }
  set underline(value: boolean) {
    if (value === this.underline) return;
    this.#underlines?.destroy({ children: true });
    this.#underlines = value ? this.addChild(new Container()) : undefined;
    this.resized();
  }

  /** Makes a text that is too large for the label's own size smaller. */
  get shrink(): boolean {
    return this.#shrink;
  }
  set shrink(value: boolean) {
    this.#shrink = value;
    this.resized();
  }

  /** The font size below which a single line doesn't shrink. */
  get leastSize(): number {
    return this.#leastSize;
  }
  set leastSize(value: number) {
    this.#leastSize = value;
    this.resized();
  }

  /** Size of the text itself, whatever the label's. */
  get textWidth(): number {
    // Pixi's width includes the view's scale, so this is the size after shrinking.
    return this.#text ? this.#view.width : 0;
  }
  get textHeight(): number {
    // An empty text still counts as one line high, so a label without a height of its own doesn't
    // collapse.
    return this.#text ? this.#view.height : this.#view.style.lineHeight;
  }

  #updateStroke(): void {
    this.#view.style.stroke = rimOf(this.#stroke, this.#strokeColor)!;
    this.resized();
  }

  #updateLeading(): void {
    // Both the font size and the leading come in here, so either setter has to call this: at a
    // `LINE_HEIGHT` of 1.25, size 20 with a leading of 5 gives 30.
    this.#view.style.lineHeight = this.#size * LINE_HEIGHT + this.#leading;
    this.resized();
  }

  protected override get contentWidth(): number {
    return this.textWidth;
  }
  protected override get contentHeight(): number {
    return this.textHeight;
  }

  /** A label follows its text at once and has nothing to lay out later. */
  override childChanged(): void {}

  protected override resized(): void {
    if (this.destroyed) return;
    const view = this.#view;
    // This comes first, as it also puts back the full text where nothing wraps: a label that has
    // grown wider regains letters cut earlier.
    this.#setLines();
    if (this.#shrink && !this.#wrap) this.#cutShort();
    // Set before the position, which is worked out from the scaled size. Without shrinking it goes
    // back to 1, in case an earlier layout has made it smaller.
    view.scale.set(this.#shrink && this.#text ? this.#fittingScale() : 1);
    // A share of 0 ends the sum at once, so text that starts at the edge isn't measured for it.
    view.x = SHARE[this.#align] && SHARE[this.#align] * (this.width - this.textWidth);
    view.y = SHARE[this.#valign] && SHARE[this.#valign] * (this.height - this.textHeight);
    // Last, because the underlines copy the view's final position and scale.
    if (this.#underlines) this.#drawUnderlines(this.#underlines);
    super.resized();
  }

  #setLines(): void {
    // Without a width of its own the label takes its width from the text, so there is nothing to
    // break at.
    if (!this.#wrap || !this.hasOwnWidth) {
      this.#view.text = this.#shown;
      // The view now holds unbroken text, so wrapping has to break it anew even if all measures
      // are as before.
      this.#brokenFor = '';
      return;
    }
    const { font, fontSize: size, bold, italic, letterSpacing, width } = this;
    const measures = [font, size, bold, italic, letterSpacing, width].join();
    // Many changes, such as of alignment or height, reach `resized` without moving a break, and
    // the lines in the view still hold then.
    if (measures === this.#brokenFor) return;
    this.#brokenFor = measures;
    const look = { ...plainLook(), font, size, bold, italic, letterSpacing };
    // No spacing follows the last letter of a line.
    this.#view.text = breakLines(this.#shown, look, width + letterSpacing);
  }

  /** What would have to shrink below `leastSize` loses its end instead. */
  #cutShort(): void {
    if (!this.#leastSize || !this.#text) return;
    // Split by code points, so that a character made of two code units isn't cut in half.
    const letters = [...this.#shown];
    // Each round measures the text anew with its ellipsis, and at least one letter stays. At size
    // 20, a least size of 15 and a width of 95, the scale may fall to 0.75, so letters go until
    // the text is at most about 126 wide unscaled.
    while (letters.length > 1 && this.#fittingScale() * this.#size < this.#leastSize) {
      letters.pop();
      this.#view.text = `${letters.join('')}…`;
    }
  }

  #fittingScale(): number {
    // These bounds leave out the view's own scale, so the answer doesn't depend on an earlier
    // shrinking. Both callers pass over an empty text, which could have no width to divide by.
    const { width, height } = this.#view.bounds;
    const byWidth = this.hasOwnWidth ? this.width / width : 1;
    const byHeight = this.#wrap && this.hasOwnHeight ? this.height / height : 1;
    // It never enlarges: a text 120 wide in a label of 95 gets about 0.79, one of 80 stays at 1.
    // Height counts only for wrapped text.
    return Math.min(1, byWidth, byHeight);
  }

  #drawUnderlines(lines: Container): void {
    for (const line of lines.removeChildren()) line.destroy();
    const { text, style, position, scale } = this.#view;
    // Measured without the view's scale, which is why the container takes on that scale and the
    // lines inside it are placed in unscaled pixels.
    const { lineWidths, maxLineWidth } = CanvasTextMetrics.measureText(text, style);
    lines.position.copyFrom(position);
    lines.scale.copyFrom(scale);
    lineWidths.forEach((width, index) => {
      // Shorter lines are shifted as the style aligns them: with a share of 0.5, a line of 60
      // under one of 100 starts at 20, plus the rim. At a line height of 25 and no rim, the second
      // line's middle is at 37.5.
      const x = this.#stroke + SHARE[this.#align] * (maxLineWidth - width);
      const middle = this.#stroke + (index + 0.5) * style.lineHeight;
      lines.addChild(underlineOf({ x, middle, width }, this.#size, this.color));
    });
  }
}

defineNodeKind('Label', Label);

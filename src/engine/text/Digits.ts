/*
 * Turns a string into a row of sprites, one for each character found in the current picture. A
 * change of skin, sheet, value or gap goes through `#draw`, which looks up the cut textures,
 * reuses the sprites, measures the row and ends in `resized`; a change of alignment goes to
 * `resized` alone. A skin whose picture isn't there yet shows nothing, with a size of 0, until its
 * load calls `#draw` again. The cut textures are shared by all nodes that show the same picture.
 */
import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import { Hold } from '../loader/Hold';
import { keepAsking } from '../loader/keepAsking';
import { Node } from '../Node';
import { defineNodeKind } from '../nodeKinds';
import { frameOf, loadPicture, pictureNow } from '../pictures';
import { type Align, SHARE } from './align';

/** The characters cut from each sheet, by their place in it. */
const cuts = new WeakMap<Texture, Map<string, Texture>>();

/** A number, or a few words, put together from the characters of a picture. Those it lacks are left out. */
export class Digits extends Node {
  readonly #line = this.addChild(new Container<Sprite>());
  readonly #hold = new Hold();
  #skin = '';
  #sheet = '0123456789';
  #value = '';
  #gap = 0;
  #align: Align = 'left';
  #lineWidth = 0;
  #lineHeight = 0;

  get skin(): string {
    return this.#skin;
  }
  set skin(path: string) {
    this.#skin = path;
    this.#draw();
    // Drawing comes first, so the old skin's characters vanish at once instead of staying until
    // the new picture is there.
    if (path && !pictureNow(path)) void this.#load(path);
  }

  #load(path: string): Promise<boolean> {
    return keepAsking(this, {
      load: () => loadPicture(path),
      // A skin set meanwhile makes this load unwanted, so a slow picture can't bring back an
      // earlier choice.
      isWanted: () => !this.destroyed && this.#skin === path,
      show: () => this.#draw(),
    });
  }

  /** The characters of the picture from left to right, in equal cells, where its atlas does not tell them. */
  get sheet(): string {
    return this.#sheet;
  }
  set sheet(characters: string) {
    this.#sheet = characters;
    this.#draw();
  }

  get value(): string {
    return this.#value;
  }
  set value(value: string | number) {
    const text = String(value ?? '');
    if (text === this.#value) return;
    this.#value = text;
    this.#draw();
  }

  /** Pixels between two characters. */
  get gap(): number {
    return this.#gap;
  }
  set gap(value: number) {
    this.#gap = value;
    this.#draw();
  }

  get align(): Align {
    return this.#align;
  }
  set align(value: Align) {
    this.#align = value;
    this.resized();
  }

  #draw(): void {
    if (this.destroyed) return;
    const picture = pictureNow(this.#skin);
    const glyphs = picture
      ? [...this.#value].flatMap(character => this.#glyph(picture, character) ?? [])
      : [];
    const sprites = this.#line.children;
    // Sprites are kept from one value to the next, and only those beyond the new length go.
    // `slice` copies the list, which shrinks while they are destroyed.
    for (const spare of sprites.slice(glyphs.length)) spare.destroy();
    const gap = this.#gap - (frameOf(this.#skin)?.overlap ?? 0);
    let x = 0;
    glyphs.forEach((glyph, index) => {
      const sprite = sprites[index] ?? this.#line.addChild(new Sprite({ roundPixels: true }));
      sprite.texture = glyph;
      sprite.x = x;
      x += glyph.width + gap;
    });
    // The last character has added a gap, too, which is taken off again: three of 20 pixels with a
    // gap of 2 start at 0, 22 and 44, `x` ends at 66, and the line is 64 wide.
    this.#lineWidth = glyphs.length > 0 ? x - gap : 0;
    this.#lineHeight = picture?.height ?? 0;
    this.#hold.set(picture && this.#skin);
    this.resized();
  }

  #glyph(picture: Texture, character: string): Texture | undefined {
    const place = frameOf(this.#skin)?.glyphs?.[character] ?? this.#cell(picture, character);
    if (!place) return undefined;
    const known = cuts.get(picture) ?? new Map<string, Texture>();
    cuts.set(picture, known);
    // Keyed by place and not by character, since two nodes may read one picture with different
    // sheets.
    const key = String(place);
    if (!known.has(key)) {
      // The picture may be part of a larger source, so places count from its own frame. The cut
      // shares that source and copies no pixels.
      const { x, y, height } = picture.frame;
      known.set(
        key,
        new Texture({ source: picture.source, frame: new Rectangle(x + place[0], y, place[1], height) }),
      );
    }
    return known.get(key);
  }

  /**
   * Answers start and width: in a picture 200 wide with the ten digits, '3' is at [60, 20]. Where
   * the atlas tells its glyphs there are no equal cells, so a character it lacks is left out.
   */
  #cell(picture: Texture, character: string): number[] | undefined {
    const characters = [...this.#sheet];
    const index = characters.indexOf(character);
    if (index < 0 || frameOf(this.#skin)?.glyphs) return undefined;
    const width = picture.frame.width / characters.length;
    return [index * width, width];
  }

  protected override get contentWidth(): number {
    return this.#lineWidth;
  }
  protected override get contentHeight(): number {
    return this.#lineHeight;
  }

  protected override resized(): void {
    if (this.destroyed) return;
    this.#line.x = SHARE[this.#align] * (this.width - this.#lineWidth);
    super.resized();
  }

  override destroy(): void {
    super.destroy();
    this.#hold.set(undefined);
  }
}

defineNodeKind('Digits', Digits);

/*
 * Puts a label over a picture and decides which of up to three pictures and two text colours is
 * shown. The setters for skins, colours and selection store their value and then call `#update` or
 * `#updateColour`, which derive the look from the stored state, so the order of setting does not
 * matter. Pointer events change the pressed state in the same way.
 */
import { defineNodeKind } from '../nodeKinds';
import { Label } from '../text/Label';
import { Image } from './Image';

/** A picture with a text in its middle that can be pressed. Its picture may differ while it is pressed or selected. */
export class Button extends Image {
  readonly #label = new Label();
  #skin = '';
  #pressedSkin = '';
  #pressed = false;
  #selected = false;
  #selectedSkin = '';
  /**
   * Reads the label's own default, so `#label` has to be declared above it.
   */
  #captionColor = this.#label.color;
  #selectedColor = '';

  constructor() {
    super();
    this.#label.name = 'label';
    this.#label.align = 'center';
    this.#label.centerX = 0;
    this.#label.centerY = 0;
    this.#label.touch = 'none';
    this.addChild(this.#label);
    this.on('pointerdown', () => this.#press(true));
    // Leaving the button also ends the press, so sliding off it does not leave the pressed picture
    // behind.
    for (const end of ['pointerup', 'pointerupoutside', 'pointerout']) this.on(end, () => this.#press(false));
  }

  /** The name of the text node, by which a script can bind it. */
  get captionId(): string {
    return this.#label.name;
  }
  set captionId(name: string) {
    this.#label.name = name;
  }

  get caption(): string {
    return this.#label.text;
  }
  set caption(text: string) {
    this.#label.text = text;
  }
  get captionSize(): number {
    return this.#label.fontSize;
  }
  set captionSize(value: number) {
    this.#label.fontSize = value;
  }
  get captionColor(): string {
    return this.#captionColor;
  }
  set captionColor(value: string) {
    this.#captionColor = value;
    this.#updateColour();
  }
  get captionBold(): boolean {
    return this.#label.bold;
  }
  set captionBold(value: boolean) {
    this.#label.bold = value;
  }

  get captionFont(): string {
    return this.#label.font;
  }
  set captionFont(value: string) {
    this.#label.font = value;
  }
  get captionStroke(): number {
    return this.#label.stroke;
  }
  set captionStroke(value: number) {
    this.#label.stroke = value;
  }
  get captionStrokeColor(): string {
    return this.#label.strokeColor;
  }
  set captionStrokeColor(value: string) {
    this.#label.strokeColor = value;
  }

  override get skin(): string {
    return this.#skin;
  }
  /**
   * Keeps the normal picture apart from the shown one: `super.skin` may hold the pressed or
   * selected path, while the getter goes on returning this.
   */
  override set skin(path: string | undefined | null) {
    this.#skin = path ?? '';
    this.#update();
  }

  /** The picture while it is pressed, where there is one. */
  get pressedSkin(): string {
    return this.#pressedSkin;
  }
  set pressedSkin(path: string) {
    this.#pressedSkin = path;
    this.#update();
  }

  /** A selected button shows `selectedSkin` and `selectedColor`, where it has them. */
  get selected(): boolean {
    return this.#selected;
  }
  set selected(value: boolean) {
    this.#selected = value;
    this.#update();
    this.#updateColour();
  }
  get selectedSkin(): string {
    return this.#selectedSkin;
  }
  set selectedSkin(path: string) {
    this.#selectedSkin = path;
    this.#update();
  }
  get selectedColor(): string {
    return this.#selectedColor;
  }
  set selectedColor(value: string) {
    this.#selectedColor = value;
    this.#updateColour();
  }

  #updateColour(): void {
    // An empty `selectedColor` falls through to the caption colour, even while selected.
    this.#label.color = (this.#selected && this.#selectedColor) || this.#captionColor;
  }

  #press(pressed: boolean): void {
    // A disabled button cannot become pressed, but a release counts all the same.
    this.#pressed = pressed && !this.disabled;
    this.#update();
  }

  #update(): void {
    const pressed = this.#pressed && this.#pressedSkin;
    // Pressed goes before selected, and selected before normal; an empty path passes to the next.
    // With skin 'a', selectedSkin 'b' and no pressedSkin, a pressed and selected button shows 'b',
    // and its label stays at 0.
    super.skin = pressed || (this.#selected && this.#selectedSkin) || this.#skin;
    this.#label.centerY = pressed ? 3 : 0;
  }
}

defineNodeKind('Button', Button);

/*
 * Lets the player type into a node by opening the host's field over it for as long as it has the
 * focus. `focus` opens the field and starts a check on every frame; what is typed is filtered,
 * stored and written back to the field. `blur` undoes all of this and is the single way out,
 * whether by enter, a press outside, the host, a covering node or `destroy`. At rest a clipped
 * label shows the text or the prompt.
 */
import { host } from '../host';
import type { Field } from '../host/field';
import { Node } from '../Node';
import { defineNodeKind } from '../nodeKinds';
import { pointer } from '../pointer';
import { stage } from '../stage/stage';
import { timers } from '../timers';
import { Image } from '../widgets/Image';
import type { Align } from './align';
import { cssFont } from './fonts';
import { Label } from './Label';
import { LINE_HEIGHT, textDefaults } from './textDefaults';
import { shownText } from './translations';

/**
 * A field to type in. At rest it is drawn like any node, so windows cover and panels clip it; only while the player
 * types does the runtime's own field lie over it. It sends "focus", "blur", "change" (not when code sets the text)
 * and "enter".
 */
export class TextInput extends Image {
  /**
   * At most one input has the focus, and `stage.typing` is true just as long as this is set.
   */
  static #focused: TextInput | undefined;

  /** 0 for any length. */
  maxLength = 0;
  /** Takes digits only. */
  numeric = false;
  /**
   * Read again on each frame, so turning it off ends typing that has already begun.
   */
  editable = true;

  /**
   * Clips the label, gives the host's field its place, and owns the frame timer, so `blur` can
   * clear that by its owner.
   */
  readonly #room = this.addChild(new Node());
  readonly #label = this.#room.addChild(new Label());
  #text = '';
  #prompt = '';
  #promptColor = '#a9a9a9';
  #color = textDefaults.colour;
  #password = false;
  #padding = 10;
  #field: Field | undefined;

  constructor() {
    super();
    this.#label.literal = true;
    this.#room.clip = true;
    this.onClick(this.#room, () => this.focus());
  }

  get text(): string {
    return this.#text;
  }
  set text(value: string | number) {
    // Text set by code is neither filtered nor cut; `numeric` and `maxLength` apply to typing
    // alone. Null gives an empty text.
    this.#text = String(value ?? '');
    this.#field?.setText(this.#text);
    this.#draw();
  }

  /** Shown while it is empty. */
  get prompt(): string {
    return this.#prompt;
  }
  set prompt(value: string) {
    this.#prompt = value;
    this.#draw();
  }

  get promptColor(): string {
    return this.#promptColor;
  }
  set promptColor(value: string) {
    this.#promptColor = value;
    this.#draw();
  }

  get color(): string {
    return this.#color;
  }
  set color(value: string) {
    this.#color = value;
    this.#draw();
  }

  get fontSize(): number {
    return this.#label.fontSize;
  }
  set fontSize(value: number) {
    this.#label.fontSize = value;
    this.#draw();
  }

  get bold(): boolean {
    return this.#label.bold;
  }
  set bold(value: boolean) {
    this.#label.bold = value;
    this.#draw();
  }

  get align(): Align {
    return this.#label.align;
  }
  set align(value: Align) {
    this.#label.align = value;
    this.#draw();
  }

  get password(): boolean {
    return this.#password;
  }
  set password(value: boolean) {
    this.#password = value;
    this.#draw();
  }

  get multiline(): boolean {
    return this.#label.wrap;
  }
  set multiline(value: boolean) {
    this.#label.wrap = value;
    this.#draw();
  }

  /** Room between its sides and the text. */
  get padding(): number {
    return this.#padding;
  }
  set padding(value: number) {
    this.#padding = value;
    this.#draw();
  }

  get focused(): boolean {
    return this.#field !== undefined;
  }

  focus(): void {
    if (this.#field || !this.editable || !this.isShown) return;
    // Must come before the two lines below, because the other's `blur` clears both `#focused` and
    // `stage.typing`.
    TextInput.#focused?.blur();
    TextInput.#focused = this;
    stage.typing = true;
    // The line height is later put behind the size, as in `20px/1.25`, so lines in the field stand
    // as far apart as the renderer's.
    const font = cssFont({ font: '', size: this.fontSize, bold: this.bold });
    this.#field = host.openField({
      text: this.#text,
      prompt: shownText(this.#prompt),
      password: this.#password,
      numeric: this.numeric,
      multiline: this.multiline,
      maxLength: this.maxLength,
      style: { font: font.replace('px', `px/${LINE_HEIGHT}`), color: this.#color, textAlign: this.align },
      onChange: text => this.#typed(text),
      // "enter" goes out while the input still has the focus, so its listeners hear it before
      // "blur".
      onEnter: () => {
        this.send('enter', this.#text);
        this.blur();
      },
      onBlur: () => this.blur(),
    });
    this.#place();
    this.#draw();
    pointer.on('press', this.#pressed, this);
    timers.everyFrames(this.#room, 1, this.#follow);
    this.send('focus');
  }

  blur(): void {
    const field = this.#field;
    if (!field) return;
    // Cleared before the field closes: should closing report a blur, the nested call returns at
    // the guard above. `#draw` also needs it gone to show the label again.
    this.#field = undefined;
    TextInput.#focused = undefined;
    stage.typing = false;
    pointer.off('press', this.#pressed, this);
    timers.clearAll(this.#room);
    field.close();
    this.#draw();
    this.send('blur');
  }

  #typed(typed: string): void {
    const before = this.#text;
    const allowed = this.numeric ? typed.replace(/\D/g, '') : typed;
    // Cuts by code points, so an emoji stored as two units is not halved. The setter writes the
    // result back, which removes refused characters from the field.
    this.text = this.maxLength ? [...allowed].slice(0, this.maxLength).join('') : allowed;
    // A letter typed into a numeric field changes nothing that is kept, so no "change" is sent.
    if (this.#text !== before) this.send('change', this.#text);
  }

  #pressed(): void {
    if (!this.containsPoint(this.pointerPosition)) this.blur();
  }

  /** The runtime's field lies above the whole stage, so it must go when anything else should be in front. */
  readonly #follow = (): void => {
    // The centre stands for the whole input: if the topmost node there is neither this one nor
    // within it, the field goes. Otherwise it is placed anew, and so keeps up with a moving node.
    const { x, y } = this.toGlobal({ x: this.width / 2, y: this.height / 2 });
    if (this.editable && this.contains(pointer.nodeAt(x, y))) this.#place();
    else this.blur();
  };

  #place(): void {
    const room = this.#room;
    this.#field?.place(room.getGlobalTransform().prepend(stage.toWindow), room.width, room.height);
  }

  #draw(): void {
    if (this.destroyed) return;
    // With a padding of 10, an input of 200 by 40 leaves 180 by 40 for one line, centred
    // vertically, but 180 by 20 when multiline.
    const top = this.multiline ? this.#padding : 0;
    const size = { width: this.width - 2 * this.#padding, height: this.height - 2 * top };
    this.#room.position.set(this.#padding, top);
    this.#room.setSize(size);
    // Hidden while the field is open, or the text would show twice.
    this.#room.visible = !this.#field;
    const label = this.#label;
    label.setSize(size);
    label.valign = this.multiline ? 'top' : 'middle';
    label.color = this.#text ? this.#color : this.#promptColor;
    // An empty text is falsy even as a password, so the prompt shows. Only the prompt is
    // translated, never what was typed.
    label.text = (this.#password ? '•'.repeat(this.#text.length) : this.#text) || shownText(this.#prompt);
  }

  protected override get contentWidth(): number {
    return this.texture?.width ?? 200;
  }
  protected override get contentHeight(): number {
    return this.texture?.height ?? this.fontSize * 2;
  }

  protected override resized(): void {
    this.#draw();
    super.resized();
  }

  /**
   * `#draw` sizes the children from this node, so their changes must not size it in turn.
   */
  override childChanged(): void {}

  override destroy(): void {
    // Comes first, while the children still exist, to close the field, stop the timer and free the
    // shared focus.
    this.blur();
    super.destroy();
  }
}

defineNodeKind('TextInput', TextInput);

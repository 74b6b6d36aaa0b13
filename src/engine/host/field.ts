/*
 * Lays a real HTML text element over the page and passes what the player does in it to the
 * callbacks of the options. Opening it builds the element, attaches the listeners, adds it to the
 * page and focuses it. The caller then places it through a matrix, and closes it when the typing
 * is over.
 */
import type { Matrix } from 'pixi.js';

export interface FieldOptions {
  text: string;
  prompt: string;
  password: boolean;
  numeric: boolean;
  multiline: boolean;
  /** 0 for any length. */
  maxLength: number;
  style: { font: string; color: string; textAlign: string };
  /** Not called while an input method is still composing. */
  onChange(text: string): void;
  onEnter(): void;
  onBlur(): void;
}

/** The runtime's own text field, open while the player types. */
export interface Field {
  setText(text: string): void;
  /** `toWindow` leads from the field's own pixels to the window's. */
  place(toWindow: Matrix, width: number, height: number): void;
  close(): void;
}

type FieldElement = HTMLInputElement | HTMLTextAreaElement;

export function openField(options: FieldOptions): Field {
  const element = createElement(options);
  const listening = new AbortController();
  listen(element, options, listening.signal);
  document.body.append(element);
  element.focus({ preventScroll: true });
  return {
    setText(text) {
      // Writing a different value sends the caret to the end, so a text that merely echoes what
      // was typed is left alone.
      if (element.value !== text) element.value = text;
    },
    place({ a, b, c, d, tx, ty }, width, height) {
      // With a scale of 2 and a shift of (30, 40), the field's pixel (10, 5) lands on the window's
      // (50, 50). That needs the transform origin at the top left corner.
      element.style.transform = `matrix(${a},${b},${c},${d},${tx},${ty})`;
      element.style.width = `${width}px`;
      element.style.height = `${height}px`;
    },
    close() {
      // The listeners go first, so that a blur caused by the removal isn't reported. The last text
      // is handed over directly, even if a composition was unfinished.
      listening.abort();
      options.onChange(element.value);
      element.remove();
    },
  };
}

function createElement(options: FieldOptions): FieldElement {
  const element = document.createElement(options.multiline ? 'textarea' : 'input');
  if (options.password) element.setAttribute('type', 'password');
  if (options.numeric) element.inputMode = 'numeric';
  // A limit of 0 set on the element would forbid all typing, so it is left unset.
  if (options.maxLength) element.maxLength = options.maxLength;
  element.value = options.text;
  element.placeholder = options.prompt;
  element.spellcheck = false;
  element.autocomplete = 'off';
  element.autocapitalize = 'off';
  // This replaces the whole inline style, so the caller's font, colour and alignment have to come
  // after it.
  element.style.cssText =
    'position:fixed;left:0;top:0;z-index:10;margin:0;padding:0;border:0;outline:0;background:none;resize:none;' +
    'transform-origin:0 0;user-select:text;-webkit-user-select:text';
  Object.assign(element.style, options.style);
  return element;
}

function listen(element: FieldElement, options: FieldOptions, signal: AbortSignal): void {
  const on = (type: string, run: (event: Event) => void) => element.addEventListener(type, run, { signal });
  on('input', event => {
    if (!(event as InputEvent).isComposing) options.onChange(element.value);
  });
  // The input events of a composition were held back, so its result is reported here.
  on('compositionend', () => options.onChange(element.value));
  on('keydown', event => {
    // While composing, Enter confirms the input method's suggestion; in a multiline field it
    // breaks the line.
    const { key, isComposing } = event as KeyboardEvent;
    if (key === 'Enter' && !isComposing && !options.multiline) options.onEnter();
  });
  on('blur', () => options.onBlur());
  // The page cancels touches against scrolling, which would keep the caret from being moved.
  for (const type of ['touchstart', 'touchmove']) on(type, event => event.stopPropagation());
}

/** Who hears of the fingers and the mouse; positions are window pixels. */
export interface PointerListener {
  /** `time` in milliseconds is the event's own: a busy page hears of it later. */
  press(x: number, y: number, id: number, time?: number): void;
  move(x: number, y: number, id: number, time?: number): void;
  release(x: number, y: number, id: number, time?: number): void;
  /** The system took the touch away. */
  cancel(): void;
  wheel(x: number, y: number, distance: number): void;
}

const WHEEL_LINE = 32;

export function onPointer(canvas: HTMLCanvasElement, listener: PointerListener): void {
  canvas.addEventListener('pointerdown', event => {
    if (event.button === 0) listener.press(event.clientX, event.clientY, event.pointerId, event.timeStamp);
  });
  window.addEventListener('pointermove', event =>
    listener.move(event.clientX, event.clientY, event.pointerId, event.timeStamp),
  );
  window.addEventListener('pointerup', event =>
    listener.release(event.clientX, event.clientY, event.pointerId, event.timeStamp),
  );
  window.addEventListener('pointercancel', () => listener.cancel());
  canvas.addEventListener(
    'wheel',
    event => {
      const unit = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? 1 : WHEEL_LINE;
      listener.wheel(event.clientX, event.clientY, (event.deltaY || event.deltaX) * unit);
    },
    { passive: true },
  );
  // The mouse press that follows a tap would take the focus from the text field which that tap has just opened.
  canvas.addEventListener('mousedown', event => {
    if (document.hasFocus()) event.preventDefault();
  });
}

/** A little more than 60 a second, so that a screen of 60 never loses a frame and a faster one wastes no battery. */
const FRAME_MS = 1000 / 62;
const HIDDEN_MS = 1000;

/** Calls back on every frame with the milliseconds since the last. A hidden page gets a call a second, undrawn. */
export function everyFrame(
  run: (elapsed: number, drawn: boolean) => void,
  isHidden = () => document.hidden,
): void {
  let last = performance.now();
  let due = 0;
  const advance = (now: number, drawn: boolean) => {
    const elapsed = Math.max(0, now - last);
    last = now;
    run(elapsed, drawn);
  };
  requestAnimationFrame(function frame(now) {
    requestAnimationFrame(frame);
    if (now < due) return;
    due = Math.max(due + FRAME_MS, now + FRAME_MS / 2);
    advance(now, true);
  });
  setInterval(() => {
    if (isHidden()) advance(performance.now(), false);
  }, HIDDEN_MS);
}

/** A little more than 60 a second, so that a screen of 60 never loses a frame and a faster one wastes no battery. */
const FRAME_MS = 1000 / 62;
/** An answer or a file is taken up so much later at most, and the idle player earns the less. */
const HIDDEN_MS = 250;

/** Calls back on every frame with the milliseconds since the last. A hidden page gets fewer, undrawn. */
export function everyFrame(
  run: (elapsed: number, drawn: boolean) => void,
  whileHidden = callWhileHidden,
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
  whileHidden(() => advance(performance.now(), false));
}

/** A hidden page's own timers are soon held back to one call a minute; those of a worker aren't. */
function callWhileHidden(run: () => void): void {
  const tick = () => {
    if (document.hidden) run();
  };
  let worker: Worker | undefined;
  const follow = () => {
    worker?.terminate();
    worker = document.hidden ? startTicking(tick) : undefined;
  };
  document.addEventListener('visibilitychange', follow);
  follow();
  // Where no worker may run, something is better than nothing.
  setInterval(tick, HIDDEN_MS);
}

function startTicking(tick: () => void): Worker | undefined {
  try {
    const worker = new Worker(`data:text/javascript,setInterval(() => postMessage(0), ${HIDDEN_MS})`);
    worker.onmessage = tick;
    return worker;
  } catch {
    return undefined;
  }
}

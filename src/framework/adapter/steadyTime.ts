/** Two clocks of one device part by less. */
const DRIFT_MS = 2000;

/**
 * Answers with the device's time by the page's own measure, which nobody can set. That may stand still while the device
 * sleeps; so when the two have parted, `onDoubt` has the server asked what time it is.
 */
export function steadyTime(onDoubt: () => void): () => number {
  const lead = () => Date.now() - performance.now();
  const atStart = lead();
  let known = atStart;
  return () => {
    if (Math.abs(lead() - known) > DRIFT_MS) {
      known = lead();
      onDoubt();
    }
    return Math.round(performance.now() + atStart);
  };
}

/**
 * Answers with the device's time, but unmoved when somebody sets its clock while the page is shown. What passed while it
 * was hidden the clock must tell: a page's own measure may stand still when the device sleeps.
 */
export function steadyTime(): () => number {
  const lead = () => Date.now() - performance.now();
  let trusted = lead();
  let atLeaving = trusted;
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) atLeaving = lead();
    else trusted += lead() - atLeaving;
  });
  return () => Math.round(performance.now() + trusted);
}

/** A signal that aborts after this time. Some browsers that play the game have no `AbortSignal.timeout` yet. */
export function timeLimit(ms: number): AbortSignal {
  const request = new AbortController();
  setTimeout(() => request.abort(), ms);
  return request.signal;
}

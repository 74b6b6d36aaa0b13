/** The server has answered, and has no such file. */
export class MissingFile extends Error {
  override readonly name = 'MissingFile';
}

/** What the status of an answer without a file means. */
export function refusal(status: number): Error {
  return status === 404 || status === 410
    ? new MissingFile(`status ${status}`)
    : new Error(`status ${status}`);
}

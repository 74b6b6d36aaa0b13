/** A file that didn't come, although the loader tried again. */
export class LoadError extends Error {
  override readonly name = 'LoadError';

  constructor(readonly path: string) {
    super(`${path} could not be loaded`);
  }
}

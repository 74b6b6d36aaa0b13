import { loader } from './Loader';

/** Keeps the one file that a node shows from being dropped under it. */
export class Hold {
  #path: string | undefined;

  set(path: string | undefined): void {
    const before = this.#path;
    this.#path = path;
    if (path) loader.hold(path);
    if (before) loader.letGo(before);
  }
}

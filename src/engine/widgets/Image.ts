import type { Texture } from 'pixi.js';
import { greyCopyOf } from '../greyCopy';
import { Hold } from '../loader/Hold';
import { keepAsking } from '../loader/keepAsking';
import { loader } from '../loader/Loader';
import { defineNodeKind } from '../nodeKinds';
import { loadPicture, pictureNow } from '../pictures';
import { Picture } from './Picture';

/** Shows the picture of a path; one that is not there yet appears as soon as it is. */
export class Image extends Picture {
  #skin = '';
  readonly #hold = new Hold();
  #group: string | undefined;
  /** The picture in its colours. */
  #picture: Texture | undefined;

  /** Load group of the pictures this image shows. */
  get group(): string | undefined {
    return this.#group;
  }
  set group(value: string | undefined) {
    this.#group = value;
    if (value) loader.setGroup(this.#skin, value);
  }

  get skin(): string {
    return this.#skin;
  }
  set skin(path: string | undefined | null) {
    const next = path || '';
    if (this.destroyed || (next === this.#skin && (this.texture || !next))) return;
    this.#skin = next;
    const texture = next ? pictureNow(next) : undefined;
    if (texture || !next) this.#show(next);
    else void this.#load(next);
  }

  #load(path: string): Promise<boolean> {
    return keepAsking(this, {
      load: () => loadPicture(path, this.group),
      // Meanwhile it may have got another picture, or have gone.
      isWanted: () => !this.destroyed && this.#skin === path,
      show: () => this.#show(path),
    });
  }

  #show(path: string): void {
    const texture = path ? pictureNow(path) : undefined;
    this.#picture = texture;
    if (this.grey) this.updateFilters();
    else this.setTexture(texture);
    this.#hold.set(texture && path);
    if (texture && this.group) loader.setGroup(path, this.group);
    this.send('loaded', path);
  }

  /** A filter takes two draw calls, and a list may have dozens of grey icons: those show a grey copy instead. */
  protected override updateFilters(): void {
    const isAlone = this.children.length === 0;
    const copy = this.grey && isAlone && this.#picture ? greyCopyOf(this.#picture) : undefined;
    if (this.texture !== (copy ?? this.#picture)) this.setTexture(copy ?? this.#picture);
    super.updateFilters(this.grey && !copy);
  }

  override childChanged(): void {
    super.childChanged();
    if (this.grey && this.texture !== this.#picture) this.updateFilters();
  }

  override destroy(): void {
    super.destroy();
    this.#hold.set(undefined);
  }
}

defineNodeKind('Image', Image);

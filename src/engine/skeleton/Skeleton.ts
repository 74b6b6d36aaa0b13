import { clock, FrameStage } from '../clock';
import { guarded } from '../guarded';
import { Hold } from '../loader/Hold';
import { keepAsking } from '../loader/keepAsking';
import { loader } from '../loader/Loader';
import { Node } from '../Node';
import { defineNodeKind } from '../nodeKinds';
import { Figure } from './Figure';
import type { Action } from './Rig';
import type { SkeletonTemplate } from './SkeletonTemplate';

/**
 * An animated figure or effect, standing on its origin. It sends "loaded" when its file has come, "cue" with the name
 * of each event in an action, and "end" when a single play is over, also where the file or the action is missing.
 */
export class Skeleton extends Node {
  static readonly #running = new Set<Skeleton>();

  static {
    clock.own(FrameStage.Skeletons, elapsed => {
      for (const skeleton of [...Skeleton.#running]) guarded(() => skeleton.#advance(elapsed));
    });
  }

  /** 2 plays twice as fast. */
  rate = 1;
  /** Whether the action begins again at its end. */
  loop = true;

  readonly #hold = new Hold();
  #template: SkeletonTemplate | undefined;
  #figure: Figure | undefined;
  #url = '';
  #group: string | undefined;
  #loading = false;

  #actionName = '';
  #action: Action | undefined;
  #frame = 0;
  #playing = false;
  /** Counts the plays, so that one can tell when a listener has begun another. */
  #round = 0;

  /** The file it shows; what is played before that has come starts then. */
  get url(): string {
    return this.#url;
  }
  set url(path: string) {
    if (path === this.#url && (this.#template || this.#loading)) return;
    const template = loader.get<SkeletonTemplate>(path);
    if (template || !path) this.template = template;
    else void this.#load(path);
  }

  /** Load group of its file. */
  get group(): string | undefined {
    return this.#group;
  }
  set group(value: string | undefined) {
    this.#group = value;
    if (value) loader.setGroup(this.#url, value);
  }

  #load(path: string): Promise<boolean> {
    this.#url = path;
    return keepAsking(this, {
      load: () => {
        this.#loading = true;
        return loader.load<SkeletonTemplate>(path, { group: this.#group, kind: 'skeleton' });
      },
      isWanted: () => !this.destroyed && this.#url === path,
      show: template => {
        this.#loading = false;
        // Where a file fails, the figure from before plays on.
        if (template) this.template = template;
      },
    });
  }

  get template(): SkeletonTemplate | undefined {
    return this.#template;
  }
  set template(value: SkeletonTemplate | undefined) {
    if (this.destroyed) return;
    const template = value?.destroyed ? undefined : value;
    this.#url = template?.path ?? '';
    this.#loading = false;
    if (template === this.#template) return;
    this.#template = template;
    this.#figure?.destroy({ children: true });
    this.#figure = template && this.addChildAt(new Figure(template.rig), 0);
    this.#hold.set(template?.path);
    this.#rewind();
    if (template) this.send('loaded', template.path);
  }

  get actions(): readonly string[] {
    return this.#template?.actions ?? [];
  }

  /** The action last asked for; setting it plays it. */
  get action(): string {
    return this.#actionName;
  }
  set action(name: string) {
    this.play(name, this.loop);
  }

  /** From `play` to the end or to `stop`; a pause does not count. */
  get playing(): boolean {
    return this.#playing;
  }

  /** An action that is playing already goes on, unless `restart` is given. */
  play(action: string, loop = true, restart = false): void {
    if (this.destroyed) return;
    const goesOn = this.#playing && action === this.#actionName && !restart;
    this.loop = loop;
    this.#actionName = action;
    this.#playing = true;
    Skeleton.#running.add(this);
    if (!goesOn) this.#rewind();
  }

  /** Goes to where a looping action would be after so many milliseconds, without cues. */
  seek(ms: number): void {
    if (!this.#action || !this.#template) return;
    this.#frame = (ms / this.#template.frameTime) % (this.#action.frames || 1);
    this.#figure?.show(this.#action, this.#frame);
  }

  /** Stays in its pose, without "end". */
  stop(): void {
    this.#playing = false;
    this.#round += 1;
    Skeleton.#running.delete(this);
  }

  pause(): void {
    Skeleton.#running.delete(this);
  }

  resume(): void {
    if (this.#playing) Skeleton.#running.add(this);
  }

  #rewind(): void {
    this.#round += 1;
    this.#frame = 0;
    this.#action = this.#template?.rig.action(this.#actionName);
    if (this.#template && this.#playing && !this.#action) {
      console.warn(`${this.#url} has no action "${this.#actionName}"`);
    }
    this.#figure?.show(this.#action, 0);
  }

  #advance(elapsed: number): void {
    if (!Skeleton.#running.has(this)) return;
    const action = this.#action;
    if (!action || !this.#template) {
      if (!this.loop && !this.#loading) this.#end();
      return;
    }
    const round = this.#round;
    const from = this.#frame;
    const to = from + (elapsed * this.rate) / this.#template.frameTime;
    const isOver = to >= action.frames && !this.loop;
    this.#frame = isOver ? action.frames : to % (action.frames || 1);
    if (isOver || this.isShown) this.#figure?.show(action, this.#frame);
    for (const { frame, name } of action.cues) {
      const passed = (frame >= from && (frame < to || isOver)) || (this.loop && frame + action.frames < to);
      if (passed && round === this.#round) this.send('cue', name);
    }
    if (isOver && round === this.#round) this.#end();
  }

  #end(): void {
    this.stop();
    this.send('end', this.#actionName);
  }

  override destroy(): void {
    super.destroy();
    this.stop();
    this.#hold.set(undefined);
  }
}

defineNodeKind('Skeleton', Skeleton);

const FRAME_MS = 1000 / 60;
/** The speed of a throw is that of its last moments. */
const THROW_MS = 100;
/** Pixels a millisecond. */
const SLOWEST = 0.02;
const FASTEST = 8;
/** The share of a drag that counts beyond the ends. */
const RESISTANCE = 0.4;
/** The share of the way that is still left after a frame of gliding back or to a page. */
const GLIDE = 0.8;

/** The movement of a scroll panel along one axis: following a finger, rolling on, gliding back. */
export class Roll {
  value = 0;
  maximum = 0;
  #speed = 0;
  #goal: number | undefined;
  #held: { value: number; position: number } | undefined;
  #trail: { time: number; position: number }[] = [];

  get isMoving(): boolean {
    return this.#speed !== 0 || this.#goal !== undefined;
  }

  /** So fast that a touch is meant to stop it, not to click. */
  get isRushing(): boolean {
    return Math.abs(this.#speed) > 0.3;
  }

  get isHeld(): boolean {
    return this.#held !== undefined;
  }

  stop(): void {
    this.#speed = 0;
    this.#goal = undefined;
  }

  /** Ends a roll where it is; a glide back or to a page goes on. */
  brake(): void {
    if (this.#speed) this.#glideTo(this.#clamp(this.value));
  }

  /** Goes to a value at once; a finger that holds the content carries on from there. */
  jump(value: number): void {
    const next = this.#clamp(value || 0);
    if (this.#held) this.#held.value += next - this.value;
    this.value = next;
    this.stop();
  }

  /** A throw is measured from here, as a busy page may hear of the finger again only when it leaves. */
  touch(position: number, time: number): void {
    this.#trail = [{ time, position }];
  }

  grab(position: number): void {
    this.stop();
    // Caught beyond an end, it is as if the finger had pulled it there.
    const within = this.#clamp(this.value);
    this.#held = { value: within + (this.value - within) / RESISTANCE, position };
  }

  drag(position: number, time: number, elastic: boolean): void {
    if (!this.#held) return;
    const wanted = this.#held.value + this.#held.position - position;
    const within = this.#clamp(wanted);
    this.value = within + (elastic ? (wanted - within) * RESISTANCE : 0);
    this.#trail.push({ time, position });
  }

  /** With a `page` length it comes to rest on the next whole page. */
  letGo(time: number, page = 0): void {
    this.#held = undefined;
    const speed = this.#speedAt(time);
    this.#speed = Math.max(-FASTEST, Math.min(FASTEST, speed));
    if (page) {
      const push = this.isRushing ? Math.sign(speed) / 2 : 0;
      this.#glideTo(this.#clamp(Math.round(this.value / page + push) * page));
    } else if (this.value !== this.#clamp(this.value)) this.#glideTo(this.#clamp(this.value));
  }

  /** `ratio` is the share of the speed that is left after an eighth of a second. */
  advance(elapsed: number, ratio: number, elastic: boolean): void {
    if (this.#goal !== undefined) {
      const left = (this.value - this.#goal) * GLIDE ** (elapsed / FRAME_MS);
      if (Math.abs(left) < 0.5) this.jump(this.#goal);
      else this.value = this.#goal + left;
      return;
    }
    if (!this.#speed) return;
    this.value += this.#speed * Math.min(elapsed, 3 * FRAME_MS);
    const within = this.#clamp(this.value);
    const isBeyond = within !== this.value;
    this.#speed *= isBeyond ? 0.4 ** (elapsed / FRAME_MS) : ratio ** (elapsed / 125);
    if (isBeyond && !elastic) this.jump(within);
    else if (Math.abs(this.#speed) < SLOWEST) this.#glideTo(within);
  }

  #glideTo(goal: number): void {
    this.#speed = 0;
    this.#goal = goal === this.value ? undefined : goal;
  }

  #speedAt(time: number): number {
    const trail = this.#trail;
    const recent = trail.findIndex(point => time - point.time <= THROW_MS);
    if (recent < 0 || trail.length < 2) return 0;
    // Where frames take long, the last moments hold a single move, which then counts from the one before.
    const start = trail[Math.min(recent, trail.length - 2)];
    const distance = start.position - trail[trail.length - 1].position;
    return distance / Math.max(FRAME_MS, time - start.time);
  }

  #clamp(value: number): number {
    return Math.max(0, Math.min(this.maximum, value));
  }
}

/** Something that happens once. Whoever awaits it goes on then, or at once where it has happened already. */
export class Moment<T = void> {
  happen!: (value: T) => void;
  readonly passed = new Promise<T>(resolve => {
    this.happen = resolve;
  });
}

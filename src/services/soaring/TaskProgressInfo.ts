/** How far one task of a soaring pass has come. */
export class TaskProgressInfo {
  #num = 0;
  #claimed = false;

  get num(): number {
    return this.#num;
  }

  get claimed(): boolean {
    return this.#claimed;
  }

  /** Takes over what the record carries; a field that a message leaves out keeps its value. */
  parse(record: { num?: number; claimed?: boolean }): this {
    if (Object.hasOwn(record, 'num')) this.#num = record.num ?? 0;
    if (Object.hasOwn(record, 'claimed')) this.#claimed = record.claimed ?? false;
    return this;
  }
}

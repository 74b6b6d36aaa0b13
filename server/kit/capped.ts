/** Adds to a list that others can lengthen. The oldest entries give way, so that its reply always fits a frame. */
export function pushCapped<T>(list: T[], entry: T, most: number): void {
  list.push(entry);
  list.splice(0, list.length - most);
}

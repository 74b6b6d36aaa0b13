/** Whether something is a node or a script whose life is over. */
export function isDestroyed(item: object): boolean {
  return 'destroyed' in item && item.destroyed === true;
}

/** A duration as its days, hours, minutes and seconds. */
export function unitsOf(seconds: number): [days: number, hours: number, minutes: number, seconds: number] {
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return [Math.floor(hours / 24), hours % 24, minutes % 60, seconds % 60];
}

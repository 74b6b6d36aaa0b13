/** Whether a word from the command line is a window's id or stands in its path. */
export function windowIsMeant(word: string, { id, path }: { id: number; path?: string }): boolean {
  return /^\d+$/.test(word) ? Number(word) === id : Boolean(path?.toLowerCase().includes(word.toLowerCase()));
}

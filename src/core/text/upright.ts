/** A name written from top to bottom, one character a line. */
export const upright = (name: string) => [...name.trim()].join('\n');

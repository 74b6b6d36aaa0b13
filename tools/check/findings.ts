/** Something that is named and isn't there. */
export interface Finding {
  file: string;
  field: string;
  message: string;
}

/** The files and texts that the built game has. */
export interface Known {
  has(path: string): boolean;
  text(key: string): boolean;
}

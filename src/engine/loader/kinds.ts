export type KindName = 'bytes' | 'text' | 'json' | 'picture' | 'atlas' | 'sound' | 'skeleton' | 'view';

/** What a kind is told of the load under way, for the further files it needs. */
export interface Opening {
  group: string | undefined;
  priority: number;
  onProgress(value: number): void;
}

/** How one kind of file becomes a resource, and how it is taken down again. */
export interface FileKind<T = unknown> {
  name: KindName;
  /** Endings of the paths that are of this kind. */
  endings: string[];
  /** Where the file lies, when it is not the path itself. */
  file?(path: string): string;
  open(bytes: ArrayBuffer, path: string, opening: Opening): T | Promise<T>;
  close?(resource: T): void;
  /** Whether `loader.sweep` may drop the file while nobody holds it: so where all its users load it anew. */
  perishes?(path: string): boolean;
  /** The bytes that its pixels take. */
  weight?(resource: T): number;
}

const kinds: FileKind[] = [];

/** Adds a kind; the latest answers first. */
export function defineFileKind<T>(kind: FileKind<T>): void {
  kinds.unshift(kind as FileKind);
}

/** The kind of that name, or else the one that the path's ending tells. */
export function kindOf(path: string, name?: KindName): FileKind {
  const [file] = path.split('?');
  const kind = kinds.find(kind => (name ? kind.name === name : kind.endings.some(end => file.endsWith(end))));
  if (!kind) throw new Error(`There is no kind of file called ${name}`);
  return kind;
}

const text = new TextDecoder();

export function parseJson<T>(bytes: ArrayBuffer): T {
  return JSON.parse(text.decode(bytes));
}

defineFileKind({ name: 'bytes', endings: [''], open: bytes => bytes });
defineFileKind({ name: 'text', endings: ['.txt'], open: bytes => text.decode(bytes) });
defineFileKind({ name: 'json', endings: ['.json'], open: parseJson });

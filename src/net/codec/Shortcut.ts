import type { ByteReader } from './ByteReader';
import type { ByteWriter } from './ByteWriter';
import type { Field, Values } from './Field';

/**
 * Code that the schema compiler writes for one busy message type. It takes the common cases and leaves
 * all others to `fields`, the type's fields in the order of their numbers.
 */
export interface Shortcut {
  write(message: Values, writer: ByteWriter, fields: Field[]): void;
  /** Stops in front of the first tag that it doesn't expect. */
  read(message: Values, reader: ByteReader, end: number, fields: Field[]): void;
}

import { join } from 'node:path';
import { readSchema } from '@tools/schema/readSchema';
import protobuf from 'protobufjs';

/** Our schema in the hands of protobufjs: what the codec is checked and timed against. */
export function readOracle(): protobuf.Root {
  // Without the Long class it gives 64-bit values as plain numbers, as ours does.
  Reflect.set(protobuf.util, 'Long', undefined);
  protobuf.configure();
  return readSchema(join(import.meta.dirname, '../../src/net/schema'));
}

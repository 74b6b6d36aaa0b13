import { pick } from '@server/kit/random';
import protobuf from 'protobufjs';

const SAMPLES: Record<string, unknown[]> = {
  int32: [0, 1, 127, 128, 300_000, -1, 2 ** 31 - 1, -(2 ** 31)],
  uint32: [0, 5, 2 ** 31, 2 ** 32 - 1],
  int64: [
    0,
    9,
    -1,
    2 ** 32,
    -(2 ** 32) - 1,
    1_893_556_800_000,
    Number.MAX_SAFE_INTEGER,
    Number.MIN_SAFE_INTEGER,
  ],
  uint64: [0, 2 ** 35 + 1, Number.MAX_SAFE_INTEGER],
  bool: [true, false],
  float: [0, 1.5, -1024.25],
  double: [0, 0.1, -6.48e20],
  string: ['', 'a', '慕容清瑶7', 'é·ß', '剑🗡️！', '道'.repeat(42), '道'.repeat(43), 'x'.repeat(200)],
};

/** Values for a message of any type, rich in the numbers and texts at which codecs break. */
export function randomFields(type: protobuf.Type, random: () => number): Record<string, unknown> {
  const fields: Record<string, unknown> = {};
  for (const field of type.fieldsArray) {
    if (field.name.startsWith('_') || (!field.required && random() < 0.35)) continue;
    const { resolvedType } = field;
    const one = () =>
      resolvedType instanceof protobuf.Type
        ? randomFields(resolvedType, random)
        : pick(SAMPLES[field.type], random);
    const few = Array.from({ length: 1 + Math.floor(random() * 3) });
    if (field instanceof protobuf.MapField) {
      fields[field.name] = Object.fromEntries(few.map(() => [pick(SAMPLES[field.keyType], random), one()]));
    } else fields[field.name] = field.repeated ? few.map(one) : one();
  }
  return fields;
}

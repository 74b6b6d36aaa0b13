import protobuf from 'protobufjs';
import { SCALAR_KINDS, tagOf, WireType, wireTypeOf } from '../../src/net/codec/wire';
import { fullName } from './describe';

/** The messages that hold records by the hundred. They, and all that they hold, get code of their own. */
const BUSY_TYPES = ['msgBattle.Battle', 'msgScene.SCSceneEnter'];

/** How a value is read, and when and how it may be written unchecked. */
interface Direct {
  read: string;
  fits: string;
  write(tag: number): string;
}

const SMALL = { fits: 'isSmall(value)', write: (tag: number) => `writer.small(${tag}, value);` };
/** Only for the scalar types that are worth it. */
const DIRECT: Record<string, Direct | undefined> = {
  int32: { read: 'reader.int32()', ...SMALL },
  int64: { read: 'reader.int64()', ...SMALL },
  bool: { read: 'reader.int64() !== 0', fits: 'value === true', write: tag => `writer.small(${tag}, 1);` },
  float: {
    read: 'reader.float()',
    fits: "typeof value === 'number' && value",
    write: tag => `{ writer.uint32(${tag}); writer.float(value); }`,
  },
  string: {
    read: 'reader.string()',
    fits: "typeof value === 'string' && value",
    write: tag => `{ writer.uint32(${tag}); writer.string(value); }`,
  },
};

/**
 * The module with the codec's shortcuts. Code that names its fields runs twice as fast as the codec's walk over
 * a table of them; for all types it would outweigh the rest of the client, and making it at run time needs eval.
 */
export function writeShortcuts(root: protobuf.Root): string {
  const types = new Set(BUSY_TYPES.map(name => root.lookupType(name)));
  for (const type of types) {
    for (const { resolvedType } of type.fieldsArray) {
      if (resolvedType instanceof protobuf.Type) types.add(resolvedType);
    }
  }
  return `// Written by tools/schema from the files in src/net/schema. Change those, not this.
import type { Shortcut } from '@/net/codec/Shortcut';

/** Above zero, so that it was set, and within every kind of whole number. */
const isSmall = (value: unknown): value is number => typeof value === 'number' && value > 0 && (value | 0) === value;

export const shortcuts: Record<string, Shortcut> = {
${[...types].map(writeShortcut).join('\n')}
};
`;
}

function writeShortcut(type: protobuf.Type): string {
  const fields = type.fieldsArray.toSorted((a, b) => a.id - b.id);
  return `  '${fullName(type)}': {
    write(message, writer, fields) {
      let value: unknown;
${fields.map(writeWriting).join('\n')}
    },
    read(message, reader, end, fields) {
      while (reader.position < end) {
        const start = reader.position;
        switch (reader.int32()) {
${fields.flatMap(writeReading).join('\n')}
          default: reader.position = start; return;
        }
      }
    },
  },`;
}

function writeWriting(field: protobuf.Field, index: number): string {
  const write = `fields[${index}].write(value, writer);`;
  const general = field.required
    ? `fields[${index}].writeFrom(message, value, writer);`
    : `if (${mayBeSet(field)}) ${write}`;
  const direct = directOf(field);
  const writing = direct ? `if (${direct.fits}) ${direct.write(tagOfField(field))} else ${general}` : general;
  return `      value = message.${field.name}; ${writing}`;
}

/** Most fields of a record are absent: a list reads as an empty one then, a record as undefined, all else as its zero. */
function mayBeSet(field: protobuf.Field): string {
  if (field.repeated) return '(value as unknown[] | null)?.length';
  if (field.resolvedType instanceof protobuf.Type && !field.map) return 'value';
  return `value != null && Object.hasOwn(message, '${field.name}')`;
}

function writeReading(field: protobuf.Field, index: number): string[] {
  if (field.map) return [];
  const tag = tagOfField(field);
  const target = `message.${field.name}`;
  const value =
    field.resolvedType instanceof protobuf.Type
      ? `fields[${index}].messageType!.read(reader, reader.endOfValue())`
      : (DIRECT[field.type]?.read ?? `fields[${index}].readOne(reader, ${tag})`);
  const reading = field.repeated
    ? `{ const items = ${target} as unknown[], item = ${value}; if (items.length) items.push(item); else ${target} = [item]; }`
    : `${target} = ${value};`;
  return [`          case ${tag}: ${reading} break;`];
}

/** A default other than zero would be taken for a value that was set. */
function directOf(field: protobuf.Field) {
  return field.repeated || field.map || field.options?.default ? undefined : DIRECT[field.type];
}

function tagOfField(field: protobuf.Field): number {
  if (field.resolvedType instanceof protobuf.Type) return tagOf(field.id, WireType.Delimited);
  return tagOf(field.id, field.resolvedType ? WireType.Varint : wireTypeOf(SCALAR_KINDS[field.type]!));
}

/*
 * Composes the source text of two TypeScript modules, one for the login and one for everything
 * else. Each schema module becomes a namespace of interfaces and a constant of the same name,
 * whose value is taken from the shared catalogue and cast to the written type. The generated code
 * must therefore add its description to the catalogue before it reads any module from it, which is
 * why ENTRY and OTHERS come first in the joined text. Nothing is written to disk here.
 */
import protobuf from 'protobufjs';
import { fullName } from './describe';
import { enumsOf, isRequest, noticesOf, replyOf, typesOf } from './readSchema';

const header = (
  description: string,
) => `// Written by tools/schema from the files in src/net/schema. Change those, not this.
import { Catalogue } from '@/net/codec/Catalogue';
import type { SchemaDescription } from '@/net/codec/descriptor';
import type { Message, MessageType, Request, RequestType } from '@/net/codec/MessageType';
import description from './${description}';

const catalogue = Catalogue.shared;`;

const ENTRY = `${header('entry.json')}
catalogue.add(description as unknown as SchemaDescription);
`;

/**
 * The import of ./entry runs that module first, so the login's types are in the shared catalogue
 * before these are added. Exporting msgEntry again lets code reach all modules from one place.
 */
const OTHERS = `${header('messages.json')}
import { msgEntry } from './entry';
import { shortcuts } from './shortcuts';

catalogue.add(description as unknown as SchemaDescription, shortcuts);
export { msgEntry };

/** Every request type by its command, for example "mail.CSMailQuery". */
export const requestTypes = catalogue.requestTypes;
`;

/**
 * Serves for field types and for map keys alike; 64-bit kinds count as numbers too.
 */
const NUMBER_TYPES = /^(double|float|s?fixed(32|64)|[su]?int(32|64))$/;

/** The TypeScript module through which code reaches the messages, typed from command to reply. */
export function writeTypes(entry: protobuf.Namespace, others: protobuf.Namespace[]): string {
  // The entry's types are not written a second time, but its notices are listed, under the
  // imported msgEntry.
  return [OTHERS, ...others.map(writeModule), writeNotices([entry, ...others])].join('\n');
}

/** The same for the login page, with its own messages only. */
export function writeEntryTypes(entry: protobuf.Namespace): string {
  return [ENTRY, writeModule(entry)].join('\n');
}

function writeModule(module: protobuf.Namespace): string {
  const types = typesOf(module);
  const enums = enumsOf(module);
  const members = [
    ...types.map(type => `  readonly ${type.name}: ${typeObject(module, type)};`),
    ...enums.map(numbers => `  readonly ${numbers.name}: ${enumObject(numbers)};`),
  ];
  // TypeScript keeps types and values apart, so one name can serve as both the interface and the
  // object at run time.
  return `export declare namespace ${module.name} {
${types.map(writeMessage).join('\n')}
}
export const ${module.name} = catalogue.modules.${module.name} as unknown as {
${members.join('\n')}
};
`;
}

function writeMessage(type: protobuf.Type): string {
  const base = isRequest(type) ? 'Request' : 'Message';
  // Route and command have fixed defaults from the schema reader, so callers never see them as
  // fields.
  const fields = type.fieldsArray.filter(field => !isRouteOrCommand(field)).map(writeField);
  const body = fields.length > 0 ? `{\n${fields.join('\n')}\n  }` : '{}';
  return `${writeComment(type, '  ')}  interface ${type.name} extends ${base}<'${fullName(type)}'> ${body}`;
}

function isRouteOrCommand(field: protobuf.Field): boolean {
  return field.name === '_msg_' || field.name === '_cmd_';
}

function writeField(field: protobuf.Field): string {
  // Only a single message that isn't required may be undefined; lists, maps and scalars are typed
  // as present.
  const absent =
    field.resolvedType instanceof protobuf.Type && !field.required && !field.repeated && !field.map;
  return `${writeComment(field, '    ')}    ${field.name}${absent ? '?' : ''}: ${fieldType(field)};`;
}

function fieldType(field: protobuf.Field): string {
  const type = valueType(field);
  // A map<int32, string> becomes Readonly<Record<number, string>>. Keys that are no numbers, bool
  // among them, become string.
  if (field instanceof protobuf.MapField) {
    return `Readonly<Record<${NUMBER_TYPES.test(field.keyType) ? 'number' : 'string'}, ${type}>>`;
  }
  return field.repeated ? `readonly ${type}[]` : type;
}

function valueType(field: protobuf.Field): string {
  if (field.resolvedType instanceof protobuf.Type) return fullName(field.resolvedType);
  // A resolved type that is no message is an enumeration, whose values are plain numbers.
  if (field.resolvedType || NUMBER_TYPES.test(field.type)) return 'number';
  if (field.type === 'bool') return 'boolean';
  return field.type === 'bytes' ? 'Uint8Array' : 'string';
}

function writeComment(object: protobuf.ReflectionObject, indent: string): string {
  const text = object.comment?.replace(/\s+/g, ' ').replaceAll('*/', '* /').trim();
  return text ? `${indent}/** ${text} */\n` : '';
}

function typeObject(module: protobuf.Namespace, type: protobuf.Type): string {
  if (!isRequest(type)) return `MessageType<${fullName(type)}>`;
  // Undefined also when a type of the reply's name exists but counts as a notice.
  const reply = replyOf(module, type);
  return `RequestType<${fullName(type)}, ${reply ? fullName(reply) : 'undefined'}>`;
}

function enumObject(numbers: protobuf.Enum): string {
  // Both directions are typed: a member Idle = 0 gives "readonly Idle: 0; readonly 0: 'Idle'".
  const members = Object.entries(numbers.values).map(
    ([name, n]) => `readonly ${name}: ${n}; readonly ${n}: '${name}'`,
  );
  return `{ ${members.join('; ')} }`;
}

function writeNotices(modules: protobuf.Namespace[]): string {
  const notices = modules.flatMap(noticesOf);
  return `/** The message of every notice by the name under which it travels. */
export interface Notices {
${notices.map(type => `  ${type.name}: ${fullName(type)};`).join('\n')}
}
export const noticeTypes = catalogue.noticeTypes as unknown as {
  readonly [Name in keyof Notices]: MessageType<Notices[Name]>;
};
`;
}

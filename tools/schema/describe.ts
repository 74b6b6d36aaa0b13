/*
 * Condenses parsed schema modules into plain data that survives JSON: a message becomes a list of
 * short field tuples, an enumeration a table of numbers by name. The modules must be resolved
 * beforehand, since field types and defaults are read from what resolving fills in.
 */
import protobuf from 'protobufjs';
import type {
  EnumDescription,
  FieldDescription,
  MessageDescription,
  SchemaDescription,
} from '../../src/net/codec/descriptor';
import { SCALAR_KINDS } from '../../src/net/codec/wire';
import { enumsOf, noticesOf, typesOf } from './readSchema';

/** The descriptor that the client's codec builds its message types from. */
export function describeModules(modules: protobuf.Namespace[]): SchemaDescription {
  return {
    modules: Object.fromEntries(modules.map(module => [module.name, describeModule(module)])),
    notices: modules.flatMap(noticesOf).map(fullName),
  };
}

/** The name by which code finds a type: types declared inside others are members of their module too. */
export function fullName(type: protobuf.ReflectionObject): string {
  // The full name begins with a dot, so part 0 is empty and part 1 is the module:
  // ".msgA.Outer.Inner" becomes "msgA.Inner".
  return `${type.fullName.split('.')[1]}.${type.name}`;
}

function describeModule(module: protobuf.Namespace): Record<string, MessageDescription | EnumDescription> {
  const description: Record<string, MessageDescription | EnumDescription> = {};
  const add = (name: string, entry: MessageDescription | EnumDescription) => {
    // Flattening can bring together two inner types of the same name from different outer ones,
    // and the second would silently replace the first.
    if (description[name]) throw new Error(`${module.name} has two types named ${name}`);
    description[name] = entry;
  };
  for (const type of typesOf(module)) add(type.name, type.fieldsArray.map(describeField));
  for (const numbers of enumsOf(module)) add(numbers.name, { ...numbers.values });
  return description;
}

function describeField(field: protobuf.Field): FieldDescription {
  const rule = ruleOf(field);
  const description: FieldDescription = [field.id, field.name, wireType(field)];
  const defaultValue = defaultOf(field);
  // Positions carry the meaning, so an empty rule keeps the place when a default follows: [5,
  // 'level', 'int32', '', 1]. Without rule and default the tuple ends after three items.
  if (rule || defaultValue !== undefined) description.push(rule);
  if (defaultValue !== undefined) description.push(defaultValue);
  return description;
}

function ruleOf(field: protobuf.Field): 'required' | 'repeated' | '' | `map ${string}` {
  // The rule holds only the key's type; the value's type stands in the third place, as for other
  // fields.
  if (field instanceof protobuf.MapField) return `map ${field.keyType}`;
  if (field.repeated) return 'repeated';
  return field.required ? 'required' : '';
}

function wireType(field: protobuf.Field): string {
  if (field.resolvedType instanceof protobuf.Type) return fullName(field.resolvedType);
  // What is resolved but no message is an enumeration, and travels as a whole number.
  if (field.resolvedType) return 'int32';
  if (SCALAR_KINDS[field.type] === undefined)
    throw new Error(`${field.fullName}: the codec has no ${field.type}`);
  return field.type;
}

/** Only what differs from the type's zero. */
function defaultOf(field: protobuf.Field): number | string | boolean | undefined {
  if (field.repeated || field.map || field.resolvedType instanceof protobuf.Type) return undefined;
  const value: unknown = field.defaultValue;
  // The || also turns 0, '' and false into undefined, so these are left out.
  return typeof value === 'number' || typeof value === 'string' || typeof value === 'boolean'
    ? value || undefined
    : undefined;
}

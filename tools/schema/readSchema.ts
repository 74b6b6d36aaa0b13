import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import protobuf from 'protobufjs';
import { replyNameOf } from '../../src/net/codec/descriptor';
import { filesBelow, inNameOrder } from '../gather';

/** The route of every request that names none itself. */
const ROUTE = 'role.handler.do';

/** Reads all schema files below a folder; what is wrong with one is reported with its name. */
export function readSchema(folder: string): protobuf.Root {
  const root = new protobuf.Root();
  for (const file of inNameOrder(filesBelow(folder, '.proto'))) {
    try {
      addFile(root, basename(file, '.proto'), readFileSync(file, 'utf8'));
    } catch (error) {
      throw new Error(`${file}: ${error instanceof Error ? error.message : error}`);
    }
  }
  root.resolveAll();
  return root;
}

function addFile(root: protobuf.Root, schemaName: string, source: string): void {
  const moduleName = `msg${schemaName[0].toUpperCase()}${schemaName.slice(1)}`;
  const parsed = protobuf.parse(source, root, { keepCase: true, alternateCommentMode: true });
  if (parsed.package !== moduleName) throw new Error(`the package must be ${moduleName}`);
  for (const type of typesOf(root.lookup(moduleName) as protobuf.Namespace)) {
    if (isRequest(type)) addRouteAndCommand(type, schemaName);
  }
}

/** All message types of a module, those declared inside others too. */
export function typesOf(namespace: protobuf.Namespace): protobuf.Type[] {
  const types = namespace.nestedArray.filter(item => item instanceof protobuf.Type);
  return types.flatMap(type => [type, ...typesOf(type)]);
}

export function enumsOf(namespace: protobuf.Namespace): protobuf.Enum[] {
  return namespace.nestedArray.filter(item => item instanceof protobuf.Enum);
}

export function modulesOf(root: protobuf.Root): protobuf.Namespace[] {
  return root.nestedArray.filter(item => item instanceof protobuf.Namespace);
}

export function isRequest(type: protobuf.Type): boolean {
  return type.name.startsWith('CS');
}

/** What the server sends unasked: what the module's enumeration names, and what no request asks for. */
export function noticesOf(module: protobuf.Namespace): protobuf.Type[] {
  const types = typesOf(module);
  const named = new Set(enumsOf(module).flatMap(numbers => Object.keys(numbers.values)));
  const asked = new Set(types.filter(isRequest).map(type => replyNameOf(type.name)));
  return types.filter(type => type.name.startsWith('SC') && (named.has(type.name) || !asked.has(type.name)));
}

export function replyOf(module: protobuf.Namespace, request: protobuf.Type): protobuf.Type | undefined {
  const reply = typesOf(module).find(type => type.name === replyNameOf(request.name));
  return reply && !noticesOf(module).includes(reply) ? reply : undefined;
}

/** Every request begins with its route and its command, so the files needn't repeat them. */
function addRouteAndCommand(type: protobuf.Type, schemaName: string): void {
  if (type.fields._cmd_) return;
  for (const [number, name, text] of [
    [1, '_msg_', ROUTE],
    [2, '_cmd_', `${schemaName}.${type.name}`],
  ] as const) {
    const taken = type.fieldsById[number];
    if (taken) throw new Error(`${type.name}.${taken.name}: a request's own fields begin with number 3`);
    type.add(new protobuf.Field(name, number, 'string', 'required', undefined, { default: text }));
  }
}

/** The module that the login page carries, and all others, which come with the services. */
export function splitOffEntry(root: protobuf.Root): {
  entry: protobuf.Namespace;
  others: protobuf.Namespace[];
} {
  const modules = modulesOf(root);
  const entry = modules.find(module => module.name === 'msgEntry')!;
  const foreign = typesOf(entry)
    .flatMap(type => type.fieldsArray)
    .find(({ resolvedType }) => resolvedType && !resolvedType.fullName.startsWith(`${entry.fullName}.`));
  if (foreign) throw new Error(`${foreign.fullName}: the login can't wait for the types of another module`);
  return { entry, others: modules.filter(module => module !== entry) };
}

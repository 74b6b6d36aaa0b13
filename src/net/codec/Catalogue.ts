import {
  type EnumDescription,
  type MessageDescription,
  replyNameOf,
  type SchemaDescription,
} from './descriptor';
import { MessageType, RequestType } from './MessageType';
import type { Shortcut } from './Shortcut';

type Module = Record<string, MessageType | EnumDescription>;

/** All message types of the schema, by module, by command and by notice name. */
export class Catalogue {
  /** That of the program: the login's types from the start, all others once `@/generated/messages` is loaded. */
  static readonly shared = new Catalogue();

  readonly modules: Record<string, Module> = {};
  readonly requestTypes = new Map<string, RequestType>();
  readonly noticeTypes: Record<string, MessageType> = {};
  readonly #types = new Map<string, MessageType>();

  /** The types of an earlier part may be named by those of a later one. */
  add({ modules, notices }: SchemaDescription, shortcuts: Record<string, Shortcut> = {}): void {
    for (const [name, entries] of Object.entries(modules)) this.#addModule(name, entries, new Set(notices));
    for (const fullName of notices) {
      const type = this.#findType(fullName);
      this.noticeTypes[type.name] = type;
    }
    for (const [fullName, shortcut] of Object.entries(shortcuts))
      this.#findType(fullName).shortcut = shortcut;
  }

  #addModule(moduleName: string, entries: SchemaDescription['modules'][string], notices: Set<string>): void {
    const module: Module = {};
    this.modules[moduleName] = module;
    // Requests come last, as each takes its reply's type.
    const sorted = Object.entries(entries).sort(
      ([a], [b]) => Number(a.startsWith('CS')) - Number(b.startsWith('CS')),
    );
    for (const [name, description] of sorted) {
      if (!Array.isArray(description)) {
        module[name] = withNames(description);
        continue;
      }
      const replyName = replyNameOf(name);
      const reply = notices.has(`${moduleName}.${replyName}`) ? undefined : module[replyName];
      module[name] = this.#addType(moduleName, name, description, reply as MessageType | undefined);
    }
  }

  #addType(
    moduleName: string,
    name: string,
    description: MessageDescription,
    reply?: MessageType,
  ): MessageType {
    const fullName = `${moduleName}.${name}`;
    const findType = (wanted: string) => this.#findType(wanted);
    if (!name.startsWith('CS')) {
      const type = new MessageType(name, fullName, description, findType);
      this.#types.set(fullName, type);
      return type;
    }
    const request = new RequestType({ name, fullName, fields: description }, findType, reply);
    this.requestTypes.set(request.command, request);
    return request;
  }

  #findType(fullName: string): MessageType {
    return this.#types.get(fullName)!;
  }
}

/** An enumeration reads both ways: name to number and number to name. */
function withNames(numbers: EnumDescription): EnumDescription {
  const names = Object.entries(numbers).map(([name, number]) => [number, name]);
  return Object.freeze({ ...numbers, ...Object.fromEntries(names) });
}

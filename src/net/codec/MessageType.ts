import { ByteReader } from './ByteReader';
import { ByteWriter } from './ByteWriter';
import type { MessageDescription } from './descriptor';
import { DecodeError } from './errors';
import { type Field, type FindType, fieldFor, type Values } from './Field';
import type { Shortcut } from './Shortcut';

declare const typeName: unique symbol;

/** What all messages share: the name in the type keeps messages with equal fields apart. */
export interface Message<Name extends string = string> {
  readonly [typeName]?: Name;
}

/** What the client asks of the server. Route and command are set by the type. */
export interface Request<Name extends string = string> extends Message<Name> {
  readonly _msg_: string;
  readonly _cmd_: string;
}

/** The values a message can be created from: any of its fields, messages within it as plain objects too. */
export type Fields<T> = {
  [K in keyof T as K extends keyof Request ? never : K]?: FieldValue<T[K]>;
};
type FieldValue<V> = V extends string | number | boolean | Uint8Array | undefined
  ? V
  : V extends readonly (infer Item)[]
    ? readonly FieldValue<Item>[]
    : Fields<V>;

const sharedWriter = new ByteWriter();

/**
 * One message type of the schema: creates, writes and reads its messages.
 * A field that was never set reads as its zero, but only a set one is the message's own (`Object.hasOwn`) and travels.
 */
export class MessageType<T extends object = object> {
  /** The class of this type's messages; its prototype holds what absent fields read as. */
  readonly #Instance: new () => Values;
  /** Made on first use: most of the thousand types are never needed in a session. */
  #layout: Layout | undefined;
  /** Given before the first use, to the few types that have one. */
  shortcut: Shortcut | undefined;

  constructor(
    readonly name: string,
    readonly fullName: string,
    private readonly description: MessageDescription,
    private readonly findType: FindType,
  ) {
    this.#Instance = { [name]: class {} }[name] as new () => Values;
  }

  get fields(): readonly Field[] {
    return this.#laidOut().fields;
  }

  /** A message with those of the given values that are its fields; undefined ones stay absent. */
  create(fields?: Fields<T>): T {
    const given = (fields ?? {}) as Values;
    const layout = this.#laidOut();
    const message = new this.#Instance();
    for (const field of layout.fields) {
      const value = given[field.name];
      if (value === undefined || value === null || !Object.hasOwn(given, field.name)) continue;
      message[field.name] = field.adopt(value);
    }
    return message as T;
  }

  /** Throws an `EncodeError` when a value doesn't fit its field or a required record is missing. */
  encode(message: T): Uint8Array {
    sharedWriter.length = 0;
    this.write(message as Values, sharedWriter);
    return sharedWriter.finish();
  }

  /** Throws a `DecodeError`, and nothing else, whatever the bytes are. */
  decode(bytes: Uint8Array): T {
    return this.read(new ByteReader(bytes), bytes.length);
  }

  [Symbol.hasInstance](value: unknown): value is T {
    return value instanceof this.#Instance;
  }

  write(message: Values, writer: ByteWriter): void {
    const { fields, shortcut } = this.#laidOut();
    if (shortcut) shortcut.write(message, writer, fields);
    else for (const field of fields) field.writeFrom(message, message[field.name], writer);
  }

  read(reader: ByteReader, end: number): T {
    const { fields, byNumber, required, shortcut } = this.#laidOut();
    const message = new this.#Instance();
    shortcut?.read(message, reader, end, fields);
    while (reader.position < end) {
      const tag = reader.int32();
      const field = byNumber[tag >>> 3];
      if (field) field.read(message, reader, tag);
      else reader.skip(tag & 7);
    }
    if (reader.position !== end) throw new DecodeError(`${this.fullName} runs past its end`);
    for (const { name } of required) {
      if (!Object.hasOwn(message, name)) throw new DecodeError(`${this.fullName}.${name} is missing`);
    }
    return message as T;
  }

  #laidOut(): Layout {
    this.#layout ??= this.#layOut();
    return this.#layout;
  }

  #layOut(): Layout {
    const fields = this.description
      .map(row => fieldFor(row, this.findType))
      .sort((a, b) => a.number - b.number);
    const byNumber: Field[] = [];
    for (const field of fields) {
      byNumber[field.number] = field;
      // Not enumerable, so that a walk over a message meets only what was set.
      Object.defineProperty(this.#Instance.prototype, field.name, field.whileAbsent);
    }
    const required = fields.filter(field => field.required);
    return { fields, byNumber, required, shortcut: this.shortcut };
  }
}

interface Layout {
  /** In the order of their numbers, in which they are written. */
  fields: Field[];
  byNumber: (Field | undefined)[];
  required: Field[];
  shortcut: Shortcut | undefined;
}

/** A message type that the client sends; it knows the type of its reply. */
export class RequestType<
  T extends object = object,
  Reply extends object | undefined = object | undefined,
> extends MessageType<T> {
  /** The server's command, for example "mail.CSMailQuery". */
  readonly command: string;
  /** Only tells the compiler what a success brings: undefined when there is no reply type. */
  declare readonly replyData: Reply;

  constructor(
    description: { name: string; fullName: string; fields: MessageDescription },
    findType: FindType,
    readonly reply: MessageType<NonNullable<Reply>> | undefined,
  ) {
    super(description.name, description.fullName, description.fields, findType);
    this.command = String(description.fields.find(field => field[1] === '_cmd_')?.[4]);
  }
}

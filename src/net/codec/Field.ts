import type { ByteReader } from './ByteReader';
import type { ByteWriter } from './ByteWriter';
import type { FieldDescription } from './descriptor';
import { DecodeError, EncodeError } from './errors';
import type { MessageType } from './MessageType';
import { Kind, SCALAR_KINDS, tagOf, WireType, wireTypeOf } from './wire';

/** A message as the codec sees it. */
export type Values = Record<string, unknown>;

export type FindType = (fullName: string) => MessageType;

/** One field of a message type that holds a single value; lists and maps build on it. */
export class Field {
  readonly number: number;
  readonly name: string;
  readonly required: boolean;
  /** Present when the values are messages. */
  readonly messageType: MessageType | undefined;
  protected readonly kind: Kind;
  protected readonly tag: number;
  readonly #defaultValue: unknown;

  constructor([number, name, type, rule, defaultValue]: FieldDescription, findType: FindType) {
    this.number = number;
    this.name = name;
    this.required = rule === 'required';
    this.kind = SCALAR_KINDS[type] ?? Kind.Message;
    this.messageType = this.kind === Kind.Message ? findType(type) : undefined;
    this.tag = tagOf(number, wireTypeOf(this.kind));
    this.#defaultValue = defaultValue;
  }

  /** What the field reads as in a message that lacks it. */
  get absentValue(): unknown {
    if (this.#defaultValue !== undefined || this.kind === Kind.Message) return this.#defaultValue;
    if (this.kind === Kind.String) return '';
    if (this.kind === Kind.Bytes) return new Uint8Array();
    return this.kind === Kind.Bool ? false : 0;
  }

  /** How the field stands on the prototype of its messages. */
  get whileAbsent(): PropertyDescriptor {
    return { value: this.absentValue, writable: true };
  }

  /** The value as a message keeps it: plain objects become messages. */
  adopt(value: unknown): unknown {
    const type = this.messageType;
    return !type || value instanceof type ? value : type.create(value as object);
  }

  /** Writes what the field reads as in the message, unless it was never set and may stay away. */
  writeFrom(message: Values, value: unknown, writer: ByteWriter): void {
    if (value === undefined || value === null) {
      if (this.required) throw new EncodeError(`${this.name} is required`);
    } else if (this.required || Object.hasOwn(message, this.name)) this.write(value, writer);
  }

  write(value: unknown, writer: ByteWriter): void {
    this.writeOne(value, writer);
  }

  /** Reads the value behind `tag` into the message. */
  read(message: Values, reader: ByteReader, tag: number): void {
    message[this.name] = this.readOne(reader, tag);
  }

  protected writeOne(value: unknown, writer: ByteWriter): void {
    writer.uint32(this.tag);
    const { kind, messageType } = this;
    if (messageType) {
      const start = writer.beginValue();
      messageType.write(value as Values, writer);
      writer.endValue(start);
    } else if (kind <= Kind.Uint64) this.#writeWhole(value, writer);
    else if (kind === Kind.Bool) writer.uint32(value ? 1 : 0);
    else if (kind === Kind.String && typeof value === 'string') writer.string(value);
    else if (kind === Kind.Float && typeof value === 'number') writer.float(value);
    else if (kind === Kind.Double && typeof value === 'number') writer.double(value);
    else if (kind === Kind.Bytes && value instanceof Uint8Array) writer.raw(value);
    else this.#refuse(value);
  }

  readOne(reader: ByteReader, tag: number): unknown {
    if (tag !== this.tag) throw new DecodeError(`${this.name} came as wire type ${tag & 7}`);
    const { kind } = this;
    if (kind === Kind.Int32) return reader.int32();
    if (kind === Kind.Message) return this.messageType!.read(reader, reader.endOfValue());
    if (kind === Kind.String) return reader.string();
    if (kind === Kind.Int64) return reader.int64();
    if (kind === Kind.Bool) return reader.int64() !== 0;
    if (kind === Kind.Float) return reader.float();
    if (kind === Kind.Uint32) return reader.int32() >>> 0;
    if (kind === Kind.Uint64) return reader.uint64();
    return kind === Kind.Double ? reader.double() : reader.raw();
  }

  /** A fraction is cut off; a number that would wrap round is refused, as it would arrive as another. */
  #writeWhole(value: unknown, writer: ByteWriter): void {
    if (typeof value !== 'number') this.#refuse(value);
    if ((value & 0x7fff_ffff) === value) {
      writer.uint32(value);
      return;
    }
    const [lowest, beyond] = RANGES[this.kind];
    if (!(value >= lowest && value < beyond)) this.#refuse(value);
    writer.int64(Math.trunc(value));
  }

  #refuse(value: unknown): never {
    throw new EncodeError(
      `${this.name} can't hold ${typeof value === 'number' ? value : `a ${typeof value}`}`,
    );
  }
}

const RANGES: Record<number, [lowest: number, beyond: number]> = {
  [Kind.Int32]: [-(2 ** 31), 2 ** 31],
  [Kind.Uint32]: [0, 2 ** 32],
  [Kind.Int64]: [-(2 ** 63), 2 ** 63],
  [Kind.Uint64]: [0, 2 ** 64],
};

const NO_ITEMS = Object.freeze([]);

/** A repeated field: written one tag an item, read that way or packed. */
class ListField extends Field {
  override get absentValue(): unknown {
    return NO_ITEMS;
  }

  override adopt(items: unknown): unknown {
    return (items as unknown[]).map(item => super.adopt(item));
  }

  override write(items: unknown, writer: ByteWriter): void {
    for (const item of items as unknown[]) this.writeOne(item, writer);
  }

  override read(message: Values, reader: ByteReader, tag: number): void {
    let items = message[this.name] as unknown[];
    if (items === (NO_ITEMS as unknown)) {
      items = [];
      message[this.name] = items;
    }
    if (tag === this.tag || (tag & 7) !== WireType.Delimited) {
      items.push(this.readOne(reader, tag));
      return;
    }
    const end = reader.endOfValue();
    while (reader.position < end) items.push(this.readOne(reader, this.tag));
    if (reader.position !== end) throw new DecodeError(`${this.name} runs past its end`);
  }
}

/** A map: a plain object here, on the wire a list of entries with the key as field 1 and the value as field 2. */
class MapField extends Field {
  readonly #key: Field;
  readonly #value: Field;
  readonly #entryTag: number;

  constructor(description: FieldDescription, findType: FindType) {
    super(description, findType);
    const [number, name, type, rule = ''] = description;
    this.#key = new Field([1, `${name} key`, rule.slice('map '.length)], findType);
    this.#value = new Field([2, `${name} value`, type], findType);
    this.#entryTag = tagOf(number, WireType.Delimited);
  }

  /**
   * An absent map reads as an empty one of that message alone: the compiler lets a map pass for a writable one, so it
   * will be written into. It stays absent for `Object.hasOwn`, and for the wire.
   */
  override get whileAbsent(): PropertyDescriptor {
    const { name } = this;
    const empties = new WeakMap<object, Values>();
    return {
      get() {
        if (!empties.has(this)) empties.set(this, {});
        return empties.get(this);
      },
      set(value) {
        Object.defineProperty(this, name, { value, enumerable: true, writable: true, configurable: true });
      },
    };
  }

  override adopt(map: unknown): unknown {
    const entries = Object.entries(map as Values).filter(([, value]) => value !== undefined);
    return Object.fromEntries(entries.map(([key, value]) => [key, super.adopt(value)]));
  }

  override write(map: unknown, writer: ByteWriter): void {
    const hasTextKeys = this.#key.absentValue === '';
    for (const [key, value] of Object.entries(map as Values)) {
      writer.uint32(this.#entryTag);
      const start = writer.beginValue();
      this.#key.write(hasTextKeys ? key : Number(key), writer);
      this.#value.write(value, writer);
      writer.endValue(start);
    }
  }

  override read(message: Values, reader: ByteReader, tag: number): void {
    if (tag !== this.#entryTag) throw new DecodeError(`${this.name} came as wire type ${tag & 7}`);
    const entry = this.#readEntry(reader);
    const key = (entry[this.#key.name] ?? this.#key.absentValue) as string | number;
    const value = entry[this.#value.name] ?? this.messageType?.create() ?? this.#value.absentValue;
    if (!Object.hasOwn(message, this.name)) message[this.name] = {};
    // Defined, not assigned: the key "__proto__" must be an entry like any other.
    Object.defineProperty(message[this.name], key, {
      value,
      enumerable: true,
      writable: true,
      configurable: true,
    });
  }

  #readEntry(reader: ByteReader): Values {
    const entry: Values = {};
    const end = reader.endOfValue();
    while (reader.position < end) {
      const tag = reader.int32();
      if (tag >>> 3 === 1) this.#key.read(entry, reader, tag);
      else if (tag >>> 3 === 2) this.#value.read(entry, reader, tag);
      else reader.skip(tag & 7);
    }
    if (reader.position !== end) throw new DecodeError(`${this.name} runs past its end`);
    return entry;
  }
}

export function fieldFor(description: FieldDescription, findType: FindType): Field {
  const rule = description[3];
  if (rule === 'repeated') return new ListField(description, findType);
  return rule?.startsWith('map') ? new MapField(description, findType) : new Field(description, findType);
}

import protobuf from 'protobufjs';
import { onTestFinished } from 'vitest';
import { CfgTable } from '@/config/CfgTable';
import { pick, seededRandom } from '../../kit/random';
import { isAccepted, type Outcome, type Values } from './Sandbox';

const SMALL = [1, 0, 2, 3, 4, 5, 6, 7, 8];
const MOST_OF_A_TABLE = 150;
const MOST_TRIES = 1500;
const NAMES_SOMETHING = /id|idx|time$|price|nick|name|stype/i;

type Scalar = string | number | boolean;

/** Values that are accepted, or else those that were refused at the place found last. */
export interface Guess {
  values: Values;
  isAccepted: boolean;
}

/** Finds values with which a request is accepted, among those that the world has told and those of the tables it reads. */
export class Guesser {
  /** The newest last. */
  readonly #told = new Set<Scalar>();
  readonly #tablesRead = new Set<CfgTable>();

  constructor(private readonly texts: string[]) {
    const tablesRead = this.#tablesRead;
    for (const method of ['get', 'has', 'values', 'where', 'first'] as const) {
      const original = CfgTable.prototype[method];
      Reflect.set(CfgTable.prototype, method, function (this: CfgTable, argument: never) {
        tablesRead.add(this);
        return original.call(this, argument);
      });
      onTestFinished(() => void Reflect.set(CfgTable.prototype, method, original));
    }
  }

  forget(): void {
    this.#told.clear();
  }

  /** Keeps the ids that a message holds. */
  hear(value: unknown, name = ''): void {
    if (typeof value === 'object' && value) {
      for (const [key, part] of Object.entries(value)) {
        const isKey = !Array.isArray(value) && /^\d+$/.test(key);
        if (isKey) for (const id of [key, Number(key)]) this.hear(id, 'id');
        if (key !== 'battle') this.hear(part, Array.isArray(value) ? name : key);
      }
    } else if (NAMES_SOMETHING.test(name)) {
      this.#told.delete(value as Scalar);
      this.#told.add(value as Scalar);
    }
  }

  /** Changes one field at a time, and goes on from whatever is refused at a place not seen before. */
  find(type: protobuf.Type, send: (fields: Values) => Outcome): Guess {
    this.#tablesRead.clear();
    const fields = fieldsOf(type);
    const random = seededRandom(type.name);
    const starts = [
      Object.fromEntries(fields.map(field => [field.name, shaped(field, this.#choices(field)[0])])),
    ];
    const places = new Set<string | undefined>();
    const tried = new Set<string>();
    const isFound = (values: Values) => {
      if (tried.has(JSON.stringify(values))) return false;
      tried.add(JSON.stringify(values));
      const outcome = send(values);
      if (!places.has(outcome.refusedAt)) starts.push(values);
      places.add(outcome.refusedAt);
      return isAccepted(outcome);
    };
    if (isFound(starts[0])) return { values: starts[0], isAccepted: true };
    let [start] = starts;
    while (starts.length > 0 && tried.size < MOST_TRIES) {
      start = starts.pop()!;
      for (const field of fields) {
        const choices = this.#choices(field);
        const some = () => [pick(choices, random), pick(choices, random)];
        const lists = field.repeated ? [[], ...choices.slice(0, 40).map(some)] : [];
        for (const value of [...choices.map(choice => shaped(field, choice)), ...lists]) {
          const values = { ...start, [field.name]: value };
          if (isFound(values)) return { values, isAccepted: true };
        }
      }
    }
    return { values: start, isAccepted: false };
  }

  /** A few more of what might be meant, the bystander's among them. */
  others(field: protobuf.Field, count: number): unknown[] {
    const choices = this.#choices(field);
    return [...choices.slice(0, 2), ...spread(choices, count)].map(choice => shaped(field, choice));
  }

  #choices(field: protobuf.Field): Scalar[] {
    const kind = scalarOf(field);
    if (kind === 'bool') return [false, true];
    const keys = [...this.#tablesRead].flatMap(table => spread(table.keys(), MOST_OF_A_TABLE));
    const known = [...[...this.#told].reverse(), ...keys];
    if (kind === 'string') return [...this.texts, ...known.filter(value => typeof value === 'string')];
    const limit = kind === 'int64' ? Infinity : 2 ** 31;
    return [...SMALL, ...known.filter(value => typeof value === 'number' && value >= 0 && value < limit)];
  }
}

export const fieldsOf = (type: protobuf.Type) => type.fieldsArray.filter(({ name }) => !name.startsWith('_'));

/** What varies of a field: a map's key, or every field of a record. */
export function scalarOf(field: protobuf.Field): string {
  if (field instanceof protobuf.MapField) return field.keyType;
  return field.resolvedType ? 'int32' : field.type;
}

/** The value of a field that holds `value` once. */
export function shaped(field: protobuf.Field, value: Scalar, entry: Scalar = 1): unknown {
  const { resolvedType } = field;
  const record = (value: Scalar) =>
    resolvedType instanceof protobuf.Type
      ? Object.fromEntries(fieldsOf(resolvedType).map(({ name }) => [name, value]))
      : value;
  if (field instanceof protobuf.MapField)
    return { [String(value)]: field.type === 'string' ? String(entry) : record(entry) };
  return field.repeated ? [record(value)] : record(value);
}

function spread<T>(all: T[], count: number): T[] {
  return all.filter((_, index) => index % Math.ceil(all.length / count) === 0);
}

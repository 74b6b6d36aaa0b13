import { readOracle } from '@test/support/oracle';
import protobuf from 'protobufjs';
import { RankType } from '@/core/const/social/social';
import type { RequestType } from '@/net/codec/MessageType';
import { balanceOf, costs, gains, isCorrupt } from './balance';
import { FITTING } from './fitting';
import { fieldsOf, type Guess, Guesser, scalarOf, shaped } from './Guesser';
import { isAccepted, type Outcome, type Sandbox, type Values } from './Sandbox';

export const ODD_TEXTS = ['__proto__', 'constructor', '', '0', 'x'.repeat(30_000), '\u0001'.repeat(30_000)];
const ODD_NUMBERS = [0, -1, 9999, 2 ** 31 - 1, -(2 ** 31)];
const OTHER_GUESSES = 4;

/** Puts one request after another to the test, and notes what a world must never do. */
export class Trial {
  /** By request and fault, the first values that showed it. */
  readonly faults = new Map<string, string>();
  sender = '';
  readonly #schema = readOracle();
  readonly #guesser: Guesser;
  readonly #played = new Set<RequestType>();
  #queries: RequestType[] = [];

  constructor(
    private readonly sandbox: Sandbox,
    private readonly bystander: { uid: string; nick: string },
  ) {
    this.#guesser = new Guesser([bystander.uid, bystander.nick, '过客', '过', 'VANTRETH', RankType.Power]);
  }

  /** Turns to a feature, whose `queries` tell its ids and must be answered whatever was accepted before. */
  begin(sender: string, queries: RequestType[]): void {
    this.sender = sender;
    this.#queries = queries;
    this.#played.clear();
    this.#guesser.forget();
  }

  /** Learns the ids that the bystander is told, and the sender's own. */
  lookAround(): void {
    for (const query of this.#queries) {
      this.#guesser.hear(this.sandbox.send(this.bystander.uid, query).messages());
      this.play(query);
    }
  }

  /** Sends a request whose effect stays, and learns from the answer. */
  play(type: RequestType, values?: Values): void {
    this.#played.add(type);
    this.#guesser.hear(this.send(type, values).messages());
  }

  /** Plays those with such a name some more times. */
  repeat(names: RegExp, times: number): void {
    const types = [...this.#played].filter(({ name }) => names.test(name));
    for (let time = 0; time < times; time++) for (const type of types) this.take(type);
  }

  /** Plays the first values that are accepted. Trying them out beforehand would change maps, which are never put back. */
  take(type: RequestType): void {
    this.#find(type, values => {
      const outcome = this.send(type, values);
      this.#guesser.hear(outcome.messages());
      return outcome;
    });
  }

  /** Nothing is changed by it, but on maps. */
  guess(type: RequestType): Guess {
    return this.#find(type, values => this.sandbox.trying(() => this.send(type, values)));
  }

  #find(type: RequestType, send: (values: Values) => Outcome): Guess {
    const fitting = this.sandbox.world.turn(turn => FITTING[type.name]?.(turn.role(this.sender)!) ?? []);
    const values = fitting.find(each => isAccepted(send(each)));
    if (values) return { values, isAccepted: true };
    return this.#guesser.find(this.#schema.lookupType(type.fullName), send);
  }

  /** Sends the values, and them with each field spoilt in every way, twice each. */
  spoil(type: RequestType, sound: Values): void {
    const fields = fieldsOf(this.#schema.lookupType(type.fullName));
    const once = this.#sendTwice(type, sound);
    for (const field of fields) {
      const value = sound[field.name];
      for (const odd of this.#oddValues(field, value)) this.#sendTwice(type, { ...sound, [field.name]: odd });
      if (!Array.isArray(value) || !once) continue;
      const doubled = { ...sound, [field.name]: [...value, ...value] };
      const balance = this.#sendTwice(type, doubled) ?? [];
      const isMore = (name: string, n: number) => n > Math.max(0, once.get(name) ?? 0);
      const isCharged = [...balance].some(([name, n]) => n < Math.min(0, once.get(name) ?? 0));
      if ([...balance].some(([name, n]) => isMore(name, n)) && !isCharged)
        this.#note(type, doubled, 'pays for one thing named twice');
    }
  }

  send(type: RequestType, values: Values = {}): Outcome {
    const outcome = this.sandbox.send(this.sender, type, values);
    if (outcome.thrown) this.#note(type, values, 'throws', (outcome.thrown as Error).stack);
    for (const { key } of outcome.writes.filter(isCorrupt)) this.#note(type, values, `corrupts ${key}`);
    if (costs(balanceOf(outcome, this.bystander.uid))) this.#note(type, values, 'takes from the bystander');
    return outcome;
  }

  /** The balance of the first, where it is accepted. */
  #sendTwice(type: RequestType, values: Values) {
    return this.sandbox.trying(() => {
      const first = this.send(type, values);
      if (!isAccepted(first)) return undefined;
      const [once, again] = [first, this.send(type, values)].map(each => balanceOf(each, this.sender));
      if (gains(again) && !costs(again))
        this.#note(type, values, 'gives again for nothing', [...again].join(' '));
      if (first.writes.length > 0) for (const query of this.#queries) this.send(query);
      return once;
    });
  }

  #oddValues(field: protobuf.Field, sound: unknown): unknown[] {
    // A record may have unsigned fields, in which no negative number travels.
    const numbers = ODD_NUMBERS.filter(n => n >= 0 || !(field.resolvedType || field.type.startsWith('uint')));
    const oddsOf = (kind: string) => (kind === 'string' ? ODD_TEXTS : kind === 'bool' ? [] : numbers);
    const odd = oddsOf(scalarOf(field)).map(value => shaped(field, value));
    if (field instanceof protobuf.MapField && !field.resolvedType) {
      const [key] = Object.keys(sound as object);
      odd.push(...oddsOf(field.type).map(entry => shaped(field, key, entry)));
    }
    // A good entry must not carry a bad one through.
    if (Array.isArray(sound)) odd.push(...odd.map(list => [...sound, ...(list as unknown[])]));
    return [...(field.required ? [] : [undefined]), ...odd, ...this.#guesser.others(field, OTHER_GUESSES)];
  }

  #note(type: RequestType, values: Values, fault: string, detail = ''): void {
    const name = `${type.name} ${fault}`;
    if (!this.faults.has(name))
      this.faults.set(name, `${JSON.stringify(values).slice(0, 150)} ${detail.slice(0, 500)}`);
  }
}

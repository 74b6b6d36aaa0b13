/*
 * Checks the message codec from two sides: random fields for the schema's types are compared byte
 * for byte with protobufjs, and hand-written cases pin single rules. Most cases send a message
 * through `create`, `encode` and `decode`, so what the result owns is what travelled. Input in the
 * manner of other writers, or broken input, is spelt as hex and goes straight to `decode`.
 */
import { seededRandom } from '@server/kit/random';
import { readOracle } from '@test/support/oracle';
import { randomFields } from '@test/support/randomFields';
import { modulesOf, typesOf } from '@tools/schema/readSchema';
import { describe, expect, it } from 'vitest';
import * as messages from '@/generated/messages';
import { DecodeError, EncodeError } from './errors';
import type { MessageType } from './MessageType';

const { msgBase, msgBattle, msgEntry, msgMail, msgPet, msgScene, msgSeat, msgSectguard, msgTimes } = messages;

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
const bytesOf = (text: string) => Buffer.from(text.replaceAll(' ', ''), 'hex');
/**
 * The JSON round trip keeps own enumerable properties only, so zeros that a message merely
 * inherits drop out.
 */
const plain = (value: unknown) => JSON.parse(JSON.stringify(value));

describe('against protobufjs', () => {
  it('writes the same bytes for every type of the schema, and reads back just what was set', () => {
    const random = seededRandom('codec');
    for (const module of modulesOf(readOracle())) {
      for (const reference of typesOf(module)) {
        const type: MessageType = Reflect.get(messages, module.name)[reference.name];
        for (let round = 0; round < 12; round++) {
          const fields = randomFields(reference, random);
          const bytes = type.encode(type.create(fields));
          expect(hex(bytes), type.fullName).toBe(
            hex(reference.encode(reference.fromObject(fields)).finish()),
          );
          // Route and command come from the request's type and not from `fields`, so they are
          // taken out before comparing.
          const { _msg_, _cmd_, ...read } = plain(type.decode(bytes));
          expect(read, type.fullName).toEqual(fields);
        }
      }
    }
  });
});

describe('messages', () => {
  it('read absent fields as zero without owning them', () => {
    const card = msgBase.PlayerData.decode(msgBase.PlayerData.encode(msgBase.PlayerData.create({ vip: 0 })));
    expect(Object.keys(card)).toEqual(['vip']);
    expect([card.level, card.nick, card.isOnline, card.wing]).toEqual([0, '', false, undefined]);
    // `card` also has a `level`, by inheritance; without the `Object.hasOwn` test in `create` the
    // copy would own zeros that nobody set.
    expect(Object.keys(msgBase.PlayerData.create(card))).toEqual(['vip']);
  });

  it('write required fields that were never set', () => {
    const login = msgEntry.CSLogin.decode(msgEntry.CSLogin.encode(msgEntry.CSLogin.create()));
    expect({ ...login }).toEqual({
      _msg_: 'connector.handler.login',
      _cmd_: 'entry.CSLogin',
      sid: '',
      pf: '',
      pfData: '',
    });
  });

  it('keep their type, also within others', () => {
    const { Seat, Parts } = msgSeat;
    const [part] = Object.values(Seat.decode(Seat.encode(Seat.create({ partsDict: { 1: {} } }))).partsDict);
    // The two types share a short name, but each `MessageType` makes its own class, and
    // `instanceof` goes by that.
    expect([part instanceof Parts, part instanceof msgPet.Parts]).toEqual([true, false]);
  });

  it('take no notice for the reply of its namesake', () => {
    // `SCSectguardRelive` fits the request by name, yet it is a notice and so answers none.
    expect(msgSectguard.CSSectguardRelive.reply).toBeUndefined();
    expect(Object.keys(messages.noticeTypes)).toEqual(
      expect.arrayContaining(['SCSectguardRelive', 'SCCompetitionChange']),
    );
  });

  it.each<[string, MessageType, object]>([
    ['a missing required record', msgTimes.SCTimesBuy, {}],
    ['a number that would wrap round', msgBattle.Unit, { speed: 2 ** 31 }],
    ['a negative count', msgBase.Award, { n: -1 }],
    ['no number', msgTimes.Times, { num: Number.NaN }],
    ['a number for a text', msgScene.Player, { uid: 5 }],
  ])('refuse to write %s', (_what, type, fields) => {
    // Both calls stand in the callback, so it doesn't matter which of them throws.
    expect(() => type.encode(type.create(fields))).toThrow(EncodeError);
  });
});

describe('reading what others wrote', () => {
  it('passes over unknown fields and takes packed lists', () => {
    // Tags 78, 7a and 7d are the unknown field 15 as varint, delimited and 32 bits. Field 3 comes
    // packed as 1 and 300 (ac02 is 44 + 2 * 128), then once more as a single 7, which is appended.
    const attack = msgBattle.Attack.decode(
      bytesOf('08 01  78 ac02  7a 02 0000  1a 03 01 ac02  7d 00000000  18 07  10 09'),
    );
    expect({ ...attack }).toEqual({ uid: 1, defUids: [1, 300, 7], skillId: 9 });
  });

  it('lets no map key reach a prototype', () => {
    const { SCGhostQuery } = messages.msgPlayer;
    // `JSON.parse` makes `__proto__` an own key, where an object literal would set the prototype.
    const sent = SCGhostQuery.create({ ghostDict: JSON.parse('{"__proto__": {"level": 3}}') });
    const { ghostDict } = SCGhostQuery.decode(SCGhostQuery.encode(sent));
    expect([Object.keys(ghostDict), ghostDict.level]).toEqual([['__proto__'], undefined]);
  });

  it.each<[string, MessageType, string]>([
    ['a missing required field', msgBase.Award, '08 01 10 02'],
    ['a number without end', msgTimes.Times, '08 ff ff'],
    ['a length of four gigabytes', msgMail.Mail, '1a ffffffff0f 61'],
    ['a record that runs past its length', msgTimes.SCTimesBuy, '0a 01 08 01'],
    ['a text where a number belongs', msgBattle.Attack, '0a 01 61'],
  ])('refuses %s', (_what, type, bytes) => {
    // In the fourth case the inner record is one byte long: it holds the tag 08, and its value 01
    // already lies outside.
    expect(() => type.decode(bytesOf(bytes))).toThrow(DecodeError);
  });
});

it('a map that did not come can be written into, and no other message sees it', () => {
  const [mine, other] = [0, 1].map(() => messages.msgStory.SCSceneGrabQuery.decode(new Uint8Array()));
  const kept: Record<number, number> = mine.grabDict;
  kept[1] = 7;
  // `other.grabDict` is read before `Object.hasOwn` looks, so this also shows that reading an
  // absent map doesn't make it the message's own.
  expect([mine.grabDict, other.grabDict, Object.hasOwn(other, 'grabDict')]).toEqual([{ 1: 7 }, {}, false]);
});

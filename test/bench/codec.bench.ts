import { readOracle } from '@test/support/oracle';
import { msgBattle, msgScene } from '@/generated/messages';
import type { Fields, MessageType } from '@/net/codec/MessageType';
import type { BenchCase } from './bench';

function times<T>(count: number, make: (index: number) => T): T[] {
  return Array.from({ length: count }, (_, index) => make(index));
}

const scene: Fields<msgScene.SCSceneEnter> = {
  secneUid: 7,
  players: times(400, index => ({
    uid: String(100_001 + index),
    unitUid: index + 1,
    nick: `慕容清瑶${index}`,
    camp: index % 2,
    armourSkin: 1011,
    wingSkin: 7001 + (index % 8),
    mountSkin: 6001 + (index % 8),
    weaponSkin: 8001,
    spiritId: 5001,
    titleId: 12,
    label: 3,
    power: 150_000 + index * 977,
    status: 0,
    pos: { x: index * 7.5, y: index * 3.25 },
    petId: 20_001,
    petGrow: 1.25,
    petNick: '小白',
    sectName: '青云门',
  })),
  npcs: times(100, index => ({
    npcUid: index + 1,
    npcCid: 3002,
    unitUid: 401 + index,
    heroCid: 2001,
    status: 0,
    pos: { x: index * 20, y: index * 11 },
    isBoss: index === 0,
  })),
};

const battle: Fields<msgBattle.Battle> = {
  runway: 1000,
  result: 1,
  units: times(10, uid => ({
    uid,
    cid: 2001 + uid,
    nick: '守山弟子',
    camp: uid % 2,
    hpmax: 5_000_000_000,
    speed: 120,
  })),
  rounds: times(30, round => ({
    propertys: times(10, uid => ({ uid, speed: 120, dist: round * 30, energy: 40 })),
    attacks: times(10, uid => ({
      uid,
      skillId: 1001 + uid,
      defUids: [1, 3, 5],
      activtes: times(3, hit => ({
        uid: hit * 2 + 1,
        hurt: 48_000 + round,
        isCrit: hit === 0,
        effectId: 12,
        energy: 60,
      })),
    })),
  })),
};

/** The functions that protobufjs compiles for a type are the very text of its static code. */
function roundTrip<T extends object>(name: string, type: MessageType<T>, fields: Fields<T>): BenchCase {
  return {
    name: `codec: encode and decode ${name}`,
    goal: 1,
    prepare() {
      const reference = readOracle().lookupType(type.fullName);
      const ourMessage = type.create(fields);
      const referenceMessage = reference.fromObject(fields);
      return {
        ours: () => type.decode(type.encode(ourMessage)),
        reference: () => reference.decode(reference.encode(referenceMessage).finish()),
      };
    },
  };
}

export default [
  roundTrip('a 500-unit scene', msgScene.SCSceneEnter, scene),
  roundTrip('a 300-attack battle', msgBattle.Battle, battle),
];

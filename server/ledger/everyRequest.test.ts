/*
 * Sends every request type except the GM command to a full world, as a rich player and as a new
 * one, and collects faults in a Trial. Each feature is tried under a series of situations, which
 * `arrange` reads from short texts. In each situation the types not yet accepted are guessed,
 * spoiled and, if accepted, played for real so that later ones can build on them. At the end no
 * fault may remain beyond the known exceptions, and nearly all types must have been accepted at
 * least once.
 */
import { expect, test } from 'vitest';
import { MaterialType } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgGm, msgScene } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { DAY, MINUTE } from '../kit/calendar';
import { Sandbox } from '../testing/hostile/Sandbox';
import { SITUATIONS, USUAL_SITUATIONS } from '../testing/hostile/situations';
import { Trial } from '../testing/hostile/Trial';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import type { World } from '../World';
import { grant } from './grant';
import { productsOf } from './trade/orders';

/** These would take away what the requests after them need, so their effect is never kept. */
const UNDOING =
  /Quit|Exit|Leave|SectCreate|Dismiss|Transfer|Kick|Remove|Delete|Decompose|Take[oO]ff|Forget|Reborn|Block|Rename|Reset/;

/**
 * These must equal the fault texts exactly, as they are compared whole.
 */
const BY_RIGHT = [
  // Each win moves on to the next foe.
  ...['ActivityAct8', 'Immortal', 'Startower', 'Sumerutower', 'Xtqj'].map(
    name => `CS${name}Battle gives again for nothing`,
  ),
  // There is one claim for each day's payment.
  'CSActivityAct34Claims gives again for nothing',
  // It stores a null on purpose.
  'CSXuanwudaoBattle corrupts xuanwudao',
];

/**
 * The part of the full name before the first dot, which is also the key into SITUATIONS.
 */
const featureOf = (type: RequestType) => type.fullName.split('.')[0];

function fillBag(world: World, uid: string): void {
  const { Resource, Props, Gift, Jewel, Fashion } = MaterialType;
  // Every stackable item of these kinds, with resources in far larger number since they serve as
  // the price of many things.
  const stacks = [Resource, Props, Gift, Jewel, Fashion].flatMap(t =>
    world.tables.materialContainer
      .getMaterialByQuality(t)
      .map(({ cfgData: { id } }) => ({ t, id, n: t === Resource ? 1_000_000 : 5000 })),
  );
  // Pieces are given as samples: the first row of three tables, and one fabao that has a `mixId`,
  // 3 of each.
  const { marketMap, mountEquipMap, wingEquipMap, fabaoEquipMap } = world.tables.materialContainer;
  const composed = fabaoEquipMap.values().find(row => row.cfgData.mixId)!;
  const pieces = [marketMap, mountEquipMap, wingEquipMap]
    .map(table => table.values()[0].cfgData)
    .concat(composed.cfgData)
    .map(({ type, id }) => ({ t: type, id, n: 3 }));
  world.turn(turn => grant(turn.role(uid)!, [...stacks, ...pieces]));
}

/** Plays a request by its name, perhaps of another feature. */
function ask(world: World, trial: Trial, name: string): void {
  // A name that no feature answers makes the test throw here, so a misspelt step does not go
  // unnoticed.
  const { type } = [...world.features.answers.values()].find(answer => answer.type.name === name)!;
  trial.take(type);
}

/** Carries out steps as `SITUATIONS` writes them. */
function arrange(world: World, trial: Trial, steps: string): void {
  // Steps are parted by "; " and words by a space: "wait 30; level 50" moves the clock by 30
  // minutes and then sends the GM command `level` with "50". An empty text does nothing.
  for (const [order, ...words] of steps.split('; ').map(step => step.split(' '))) {
    const param = words.join(' ');
    if (order === 'wait') world.shiftClock(Number(param) * MINUTE);
    else if (order === 'scene') trial.play(msgScene.CSSceneEnter, { sceneId: Number(param) });
    else if (order === 'ask') ask(world, trial, param);
    else if (order === 'again') trial.repeat(new RegExp(words[0]), Number(words[1]));
    else if (order === 'achieve') {
      // The values of a numeric enum include its names, so only the numbers are kept.
      const kinds = Object.values(TaskType).filter(kind => typeof kind === 'number');
      // Pays for each product and then pushes every kind of task forward by 3000, by calling
      // `arrange` again with steps of its own.
      for (const { rechargeId } of productsOf(world.tables)) arrange(world, trial, `pay ${rechargeId}`);
      for (const kind of kinds) arrange(world, trial, `progress ${kind} 3000`);
    } else if (order) trial.send(msgGm.CSGmDo, { order, param });
  }
}

test('every request is answered whatever it holds, gives nothing unpaid and takes from nobody else', async () => {
  const world = await openTestWorld();
  const sandbox = new Sandbox(world);
  // Some functions wait for the server's age.
  world.shiftClock(28 * DAY);
  // The trial receives this role as the one from whom no request may take anything.
  const bystander = (await TestClient.enter(world, 'lv30')).role;
  // One has everything; the other has it all still to activate, and no sect.
  const senders = [await TestClient.enter(world, 'rich'), await TestClient.enter(world, 'new')].map(
    client => client.role.uid,
  );
  const trial = new Trial(sandbox, bystander);
  for (const [index, uid] of senders.entries()) {
    trial.sender = uid;
    // Only the second sender is raised, and before its bag is filled.
    if (index > 0) arrange(world, trial, 'level 180; vip 10');
    fillBag(world, uid);
  }
  for (const actId of world.tables.activityContainer.activityMap.keys())
    arrange(world, trial, `activity ${actId} 100`);

  // The GM command is left out because `arrange` itself uses it to set up situations.
  const all = [...world.features.answers.values()].flatMap(({ type }) => (type === msgGm.CSGmDo ? [] : type));
  // Shared by both senders: what the first gets accepted is not tried again by the second.
  const waiting = new Set(all);
  for (const feature of new Set(all.map(featureOf))) {
    const types = all.filter(type => featureOf(type) === feature);
    // A function, because `waiting` shrinks while the situations are played.
    const left = () => types.filter(type => waiting.has(type));
    // Queries with at most two fields.
    const queries = types.filter(({ name, fields }) => name.endsWith('Query') && fields.length <= 2);
    for (const uid of senders) {
      sandbox.trying(() => {
        trial.begin(uid, queries);
        for (const steps of SITUATIONS[feature] ?? USUAL_SITUATIONS) {
          if (left().length === 0) break;
          arrange(world, trial, steps);
          trial.lookAround();
          for (const type of left()) {
            const { values, isAccepted } = trial.guess(type);
            trial.spoil(type, values);
            // A type that is refused stays in the set and is tried again in the next situation,
            // and then by the next sender.
            if (isAccepted) waiting.delete(type);
            // An accepted request is played with the values that worked, so that its result is
            // there for the types after it.
            if (isAccepted && !UNDOING.test(type.name)) trial.play(type, values);
          }
        }
        trial.send(msgScene.CSSceneLeave);
      });
    }
  }

  // A fault is the first entry of each pair; the rest of the pair is not compared.
  expect([...trial.faults].filter(([fault]) => !BY_RIGHT.includes(fault))).toEqual([]);
  // No request may have left an enumerable key on the prototype that all objects share.
  expect(Object.keys(Object.prototype)).toEqual([]);
  // Values that are refused at the door prove little: most requests must have been accepted in some form.
  expect(waiting.size, [...waiting].map(type => type.name).join(' ')).toBeLessThan(all.length / 20);
}, 900_000);

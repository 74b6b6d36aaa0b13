/*
 * Maps each field kind to its nine messages, so that BossRecords can send requests and subscribe
 * to notices with one piece of code for all three. The kind is the key, and the role of a message,
 * such as query or dead, is the same property everywhere.
 */
import { BossType } from '@/core/const/contest/boss';
import {
  msgMingyuboss as mingyu,
  msgShenyuboss as shenyu,
  msgWorldboss as world,
} from '@/generated/messages';

/**
 * Its type stands for all three kinds. The others are cast to it through unknown, so the compiler
 * does not notice if their messages differ in shape.
 */
const WORLD = {
  query: world.CSWorldbossQuery,
  battle: world.CSWorldbossBattle,
  pk: world.CSWorldbossPK,
  inspire: world.CSWorldbossInspire,
  relive: world.CSWorldbossRelive,
  change: world.SCWorldbossChange,
  playerChange: world.SCWorldbossPlayerChange,
  dead: world.SCWorldbossDead,
  reborn: world.SCWorldbossReborn,
};

/** The three kinds of field boss speak alike, each with messages of its own. For the client and the world. */
export const BOSS_WIRES = {
  [BossType.WorldBoss]: WORLD,
  [BossType.MingYuBoss]: {
    query: mingyu.CSMingyubossQuery,
    battle: mingyu.CSMingyubossBattle,
    pk: mingyu.CSMingyubossPK,
    inspire: mingyu.CSMingyubossInspire,
    relive: mingyu.CSMingyubossRelive,
    change: mingyu.SCMingyubossChange,
    playerChange: mingyu.SCMingyubossPlayerChange,
    dead: mingyu.SCMingyubossDead,
    reborn: mingyu.SCMingyubossReborn,
  } as unknown as typeof WORLD,
  [BossType.ShenYuBoss]: {
    query: shenyu.CSShenyubossQuery,
    battle: shenyu.CSShenyubossBattle,
    pk: shenyu.CSShenyubossPK,
    inspire: shenyu.CSShenyubossInspire,
    relive: shenyu.CSShenyubossRelive,
    change: shenyu.SCShenyubossChange,
    playerChange: shenyu.SCShenyubossPlayerChange,
    dead: shenyu.SCShenyubossDead,
    reborn: shenyu.SCShenyubossReborn,
  } as unknown as typeof WORLD,
};

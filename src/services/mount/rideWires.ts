/*
 * Lets the same code serve mounts and wings by turning their differences into data. A caller picks
 * a row of `RIDE_WIRES` by kind and finds there the requests to send and the two field names to
 * read from the replies, while `RIDE_CODES` holds the refusal numbers of each kind. The record
 * types describe the replies, which have the same shape for both.
 */
import { msgMount, msgWing } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import type { ItemRecord } from '../bag/UserMaterial';
import type { RideKind } from './RideRules';

/**
 * Which of the two keys a part carries depends on the kind, so read it through `wornField`.
 */
type WornField = 'mountequipUid' | 'wingequipUid';

/** By part; one that has never been touched may be missing. */
export type PartsDict = Record<number, { equipStre: number } & Partial<Record<WornField, number>>>;

export interface RideRecord {
  level: number;
  exp: number;
  skinIds: readonly number[];
  skinShow: number;
  partsDict: PartsDict;
}

/**
 * Holds neither `skinShow` nor `partsDict`, so it has to be merged into a `RideRecord` and can't
 * replace one.
 */
export type RideStep = Pick<RideRecord, 'level' | 'exp' | 'skinIds'> & { critRate: number };

/** The requests of a ride, which differ from those of the other only in their names. */
interface RideWire {
  query: RequestType<object, RideRecord>;
  upgrade: RequestType<{ isBuy: boolean }, RideStep>;
  skinActive: RequestType<{ skinId: number }, Pick<RideRecord, 'skinIds'>>;
  skinShow: RequestType<{ skinId: number }, Pick<RideRecord, 'skinShow'>>;
  /**
   * Either list may be absent, so index the reply with `piecesField` and allow for undefined.
   */
  equipQuery: RequestType<object, Partial<Record<'mountequips' | 'wingequips', readonly ItemRecord[]>>>;
  putOn: RequestType<object, Pick<RideRecord, 'partsDict'>>;
  strengthen: RequestType<object, Pick<RideRecord, 'partsDict'>>;
  wornField: WornField;
  piecesField: 'mountequips' | 'wingequips';
}

/**
 * Keyed by `RideKind`, so a kind without a row fails to compile.
 */
export const RIDE_WIRES: Record<RideKind, RideWire> = {
  mount: {
    query: msgMount.CSMountQuery,
    upgrade: msgMount.CSMountUpgrade,
    skinActive: msgMount.CSMountSkinActive,
    skinShow: msgMount.CSMountSkinShow,
    equipQuery: msgMount.CSMountequipQuery,
    putOn: msgMount.CSMountequipPuton,
    strengthen: msgMount.CSMountequipStre,
    wornField: 'mountequipUid',
    piecesField: 'mountequips',
  },
  wing: {
    query: msgWing.CSWingQuery,
    upgrade: msgWing.CSWingUpgrade,
    skinActive: msgWing.CSWingSkinActive,
    skinShow: msgWing.CSWingSkinShow,
    equipQuery: msgWing.CSWingequipQuery,
    putOn: msgWing.CSWingequipPuton,
    strengthen: msgWing.CSWingequipStre,
    wornField: 'wingequipUid',
    piecesField: 'wingequips',
  },
};

/** Why the server refuses. */
export const RIDE_CODES = {
  mount: { LEVEL_MAX: 1001, SKIN_HAS: 1002, SKIN_NOTFOUND: 1003, SKIN_UNOWN: 1004, NO_BETTER_EQUIP: 1005 },
  wing: { LEVEL_MAX: 901, SKIN_HAS: 902, SKIN_NOTFOUND: 903, SKIN_UNOWN: 904, NO_BETTER_EQUIP: 905 },
};

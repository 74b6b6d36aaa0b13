/*
 * Sample states for the windows of summoning, keyed by window and then by a name for the state. A
 * function returns the args to open the window with; the entries with "as" carry the name of a
 * player instead.
 */
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { CallKind } from '@/core/const/lineup/call';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Call } = LocationIds;
const hero = (id: number) => ({ t: MaterialType.Hero, id, n: 1 });
const fragments = (id: number, n: number) => ({ t: MaterialType.Props, id, n });
const [LOWLY, FINE, GREAT] = [1220010, 1230030, 1250130];
const PLAIN = [hero(LOWLY), hero(FINE), fragments(120500027, 5), hero(1230050), hero(1220020)];
const asItIs = () => ({});

export default {
  [Call.CallMainView]: { full: asItIs, first: { as: 'new' }, midway: { as: 'lv30' } },
  [Call.CallSuccessView]: {
    // Five awards and the same five backwards make the ten that isTan calls for, with fragments at
    // index 2 and 7 among the heroes.
    ten: () => ({ isTan: true, callId: CallKind.Friendly, awards: [...PLAIN, ...PLAIN.toReversed()] }),
    one: () => ({ isTan: false, callId: CallKind.Senior, awards: [hero(GREAT)] }),
  },
  [Call.CallHandbookView]: { full: asItIs, midway: { as: 'lv30' } },
  [Call.HandbookHeroInfoView]: { book: () => ({ index: 27 }), alone: () => ({ heroCid: LOWLY }) },
  [Call.CallRuleInfoView]: { full: asItIs },
  [Call.CallRecommendView]: { full: asItIs },
} satisfies WindowSamples;

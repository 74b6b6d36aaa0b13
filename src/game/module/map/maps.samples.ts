import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

/** Nobody else stands on it, so it is the same at every opening. */
const EMPTY_MAP = 25001;

export default {
  [LocationIds.Map.CoreMapSceneUI]: { empty: () => ({ sceneId: EMPTY_MAP }) },
  [LocationIds.Map.MapScene]: { empty: () => ({ id: EMPTY_MAP }), refusedUnknown: () => ({ id: -1 }) },
} satisfies WindowSamples;

import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { msgStory } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Copy } = LocationIds;

/** The story has no notice, so what a GM command changed must be asked for. A new login would lose the offline reward. */
async function asked(): Promise<object> {
  const story = ServiceCenter.mainCopyService;
  const reply = await NetManager.asyncRequest(msgStory.CSStoryQuery).catch(() => undefined);
  if (reply && (reply.data.hook || !story.hook)) story.parse(reply.data);
  return {};
}

const passed = { as: 'lv30', gm: ['story 1 9'], args: asked } as const;

export default {
  [Copy.MainCopyMapUI]: { first: { as: 'new' }, passed },
  [Copy.MainCopyChapterView]: { far: () => ({}), passed },
  [Copy.MainCopyAwardBox]: {
    passed: () => ({ chapterId: 1, stageId: 10010008 }),
    refusedUnknown: () => ({ chapterId: 1, stageId: 1 }),
  },
  [Copy.OffLineRewardView]: {
    night: { as: 'lv30', gm: ['offline 9'], args: asked },
    long: { gm: ['offline 48'], args: asked },
  },
} satisfies WindowSamples;

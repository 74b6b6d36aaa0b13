/*
 * Checks the order in which `pickRival` chooses as its candidates enter fights one by one.
 */
import { expect, test } from 'vitest';
import { SceneElementStatus } from '@/core/const/adventure/map';
import { SpecialTitleId } from '@/core/const/lineup/attire';
import { pickRival } from './pickRival';

test('the champion goes before the weakest, and nobody who is in a fight is picked', () => {
  const [weak, strong, champion] = [
    { power: 1 },
    { power: 5 },
    { power: 9, titleId: SpecialTitleId.JCTZ },
  ].map(fields => {
    // Made once per figure, so that a status set later is seen by the next pick.
    const vo = { ...fields, status: SceneElementStatus.Common };
    return { getElementVo: () => vo };
  });
  // The champion has the greatest power, 9, so coming first proves that the title outranks
  // weakness.
  const picks = [champion, weak, strong].map(next => {
    const picked = pickRival([strong, champion, weak]);
    next.getElementVo().status = SceneElementStatus.Battle;
    return picked;
  });
  expect([...picks, pickRival([strong, champion, weak])]).toEqual([champion, weak, strong, undefined]);
});

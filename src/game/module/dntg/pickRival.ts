import { SceneElementStatus } from '@/core/const/adventure/map';
import { SpecialTitleId } from '@/core/const/lineup/attire';

interface Figure {
  getElementVo(): { power?: number; titleId?: number; status?: SceneElementStatus };
}

/** Whom the automatic fight attacks: of those who are free, the champion, or else the weakest. */
export function pickRival<T extends Figure>(others: readonly T[]): T | undefined {
  const powerOf = (figure: T) => figure.getElementVo().power ?? 0;
  const free = others
    .filter(figure => figure.getElementVo().status === SceneElementStatus.Common)
    .sort((a, b) => powerOf(a) - powerOf(b));
  return free.find(figure => figure.getElementVo().titleId === SpecialTitleId.JCTZ) ?? free[0];
}

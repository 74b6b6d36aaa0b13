import type { HeroDefine } from '@/config/rows/hero';
import type { PetDefine } from '@/config/rows/pet';
import { LoadGroup } from '@/core/const/LoadGroup';
import type { MovieClipScript } from '@/framework/avatar/MovieClipScript';

/** Stands a hero or a pet on a `Model`. One that stands there already goes on undisturbed. */
export function showFigure(
  model: MovieClipScript,
  define: HeroDefine | PetDefine,
  { scale = define.cfgData.scale, group = LoadGroup.AvataModelShow as string } = {},
): void {
  model.node.scale.set(scale || 1);
  if (model.getMovieClip()?.url === define.getShowAvatarRes()) return;
  model.setSkin(define.getShowAvatarRes(), group);
  model.changeAction(define.getShowAvatarAciton());
}

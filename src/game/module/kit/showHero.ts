/*
 * Looks a hero row up by its id and puts its scale, skin and standing action on the model; an id
 * without a row leaves the model untouched.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import type { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Stands the figure of a hero row on a `Model`. */
export function showHero(model: MovieClipScript, heroId: number): void {
  const hero = ServiceCenter.cfgService.materialContainer.getHeroDefine(heroId);
  if (!hero) return;
  model.node.scale.set(hero.cfgData.scale ?? 1);
  model.setSkin(hero.getShowAvatarRes(), LoadGroup.AvataModelShow);
  model.changeAction(hero.getShowAvatarAciton());
}

/** How every window draws a pet. */
import type { PetDefine } from '@/config/rows/pet';
import { LoadGroup } from '@/core/const/LoadGroup';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import type { Image, Label } from '@/engine';
import type { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { PetUtil } from '@/services/pet/PetUtil';
import type { UserPet } from '@/services/pet/UserPet';

export const levelText = (level: number) => level + LANG('common.level');

/** In the colour of its growth. */
export function showPetName(label: Label, pet: UserPet, ground = onLacquer): void {
  label.text = pet.name;
  label.color = ground.quality[PetUtil.getGrowKey(pet.grow)];
}

export function showPetBadge(image: Image, pet: UserPet): void {
  image.skin = pet.skinKid;
  image.visible = Boolean(pet.skinKid);
}

/** A figure that stands there already goes on undisturbed. */
export function showPetFigure(model: MovieClipScript, kind: PetDefine): void {
  model.node.scale.set(kind.cfgData.scale || 1);
  if (model.getMovieClip()?.url === kind.getShowAvatarRes()) return;
  model.setSkin(kind.getShowAvatarRes(), LoadGroup.AvataModelShow);
  model.changeAction(kind.getShowAvatarAciton());
}

/*
 * Adds the lock, the status picture and the learning effect to a plain skill slot. The icon itself
 * is left to the PetSkilShowPrefabScript on the same node.
 */
import { Image, Node, node, Script } from '@/engine';
import { SKILLS_BY_STUDY } from '@/services/pet/PetService';
import type { UserPet } from '@/services/pet/UserPet';
import { playOnce } from '../kit/playOnce';
import { PetSkilShowPrefabScript } from './PetSkilShowPrefabScript';

const VARIANT_SLOT = 9;

/** A slot of the skill tab: its skill and lock, or how it comes by a skill. */
export class PetSkillBoxPrefabScript extends Script {
  imageStatus = node(Image);
  btnLock = node(Node);
  imageLock = node(Image);
  effect = node(Node);

  #skillId: number | undefined;

  /** The lock mark. */
  set selected(locked: boolean) {
    this.imageLock.skin = locked ? 'atlas/pet/tb_locked.png' : 'atlas/pet/tb_unlocked.png';
  }

  /**
   * Slot 0 never shows a lock button or a status picture; any other slot shows one of the two,
   * depending on whether it holds a skill.
   */
  updateView(pet: UserPet, index: number, marksChange: boolean): void {
    const skillId: number | undefined = pet.baseSkills[index];
    this.node.getComponent(PetSkilShowPrefabScript)!.setParam(skillId, index);
    this.imageStatus.visible = !skillId && index > 0;
    this.imageStatus.skin = statusOf(pet, index);
    this.btnLock.visible = Boolean(skillId) && index > 0;
    // The effect needs a skill that differs from the one last drawn here, so the id is stored only
    // after this comparison. Without marksChange, switching to another pet stays quiet.
    if (marksChange && skillId && skillId !== this.#skillId) playOnce(this.effect);
    this.#skillId = skillId;
  }
}

function statusOf(pet: UserPet, index: number): string {
  if (index < SKILLS_BY_STUDY) return 'atlas/pet/wz_xuexi.png';
  return index === VARIANT_SLOT && !pet.isHantai ? 'atlas/pet/wz_lock_by.png' : 'atlas/pet/wz_lock_hc.png';
}

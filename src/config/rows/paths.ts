/*
 * Turns the icon, resource and quality numbers of table rows into the paths of pictures, skeletons
 * and sounds. Row classes such as those of pets, spirits and sects call these helpers in their
 * getters, so folders and file endings are settled here. Nothing here looks whether a file exists.
 */
import { Gender } from '@/core/const/login';
import { ResPath } from '@/core/const/ResPath';
import type { Key } from '../column';

export const itemIcon = (icon: Key) => `${ResPath.IconItemBase}${icon}.png`;
export const skillIcon = (icon: Key) => `${ResPath.IconSkillBase}${icon}.png`;
export const headIcon = (icon: Key) => `${ResPath.IconHeroBase}${icon}.png`;
/**
 * Goes through headIcon, so the prefix becomes part of the file name: icon 12 gives `fight_12.png`
 * under IconHeroBase.
 */
export const fightIcon = (icon: Key) => headIcon(`fight_${icon}`);
export const bossIcon = (icon: Key) => `${ResPath.IconBossIconBase}${icon}.png`;
export const strongIcon = (icon: Key) => `${ResPath.StrongBase}${icon}.png`;
export const activityIcon = (icon: Key) => `${ResPath.IconActivity}${icon}.png`;
export const bigImage = (res: Key) => `${ResPath.BigImageBase}${res}.png`;
/**
 * Same folder as bigImage, but a `.jpg`; the caller must know which of the two a resource is.
 */
export const bigPhoto = (res: Key) => `${ResPath.BigImageBase}${res}.jpg`;
export const atlasPicture = (name: string) => `${ResPath.AtlasBase}${name}.png`;

/**
 * Quality 3 ends in `3a.png`, and qualityBackdrop gives the matching `3b.png`.
 */
export const qualityFrame = (qual: number) => `${ResPath.quaBase}${qual}a.png`;
export const qualityBackdrop = (qual: number) => `${ResPath.quaBase}${qual}b.png`;
/** The written word for a grade, up to thirty. */
export const gradeTitle = (grade: number) => atlasPicture(`general/wz_jie${grade}`);
/** White and green share the lowest rank title. */
export const rankTitle = (qual: number) => atlasPicture(`general/tb_n${Math.max(1, qual - 1)}`);
export const PLAIN_BACKDROP = 'atlas/common/pic_iconbg_0.png';

export const showSkeleton = (res: Key) => `${ResPath.DragonboneBase}show/show_${res}.sk`;
export const commonSkeleton = (res: Key) => `${ResPath.DragonboneBase}common/${res}.sk`;
export const sound = (name: string) => `${ResPath.SoundBase}sound/${name}`;
export const speakerPortrait = (icon: number) => `texture/icon/half/Half_${icon}.png`;
/** The player's own, when he speaks or is spoken to. */
export const leadPortrait = (leadid: number) => speakerPortrait(leadid === Gender.Male ? 4 : 3);

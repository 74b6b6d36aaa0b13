/*
 * Pairs each mount id with a ready Mount: animals and birds take a shared coat and one colour,
 * while floating mounts take a drawing function and a number.
 */
import type { IdOf, MOUNTS } from '../cast';
import { beastMount, birdMount, floatingMount, type Mount } from '../mount/mounts';
import { drawCloud, drawFlyingSword } from '../mount/vehicles';
import { BIRDS, COATS } from './beasts';

/**
 * The drawing functions are passed, not called, here.
 */
export const MOUNT_FIGURES: Record<IdOf<typeof MOUNTS>, Mount> = {
  6001: beastMount(COATS.tiger, '#8e2f4a'),
  6002: floatingMount(drawCloud, 80),
  6003: beastMount(COATS.wolf, '#2d3a66'),
  6004: floatingMount(drawFlyingSword, 16),
  6005: birdMount(BIRDS.crane, '#2f7f78'),
  6006: beastMount(COATS.nineTails, '#b8486f'),
  6007: beastMount(COATS.qilin, '#7a3358'),
  6008: birdMount(BIRDS.phoenix, '#4d3a92'),
};

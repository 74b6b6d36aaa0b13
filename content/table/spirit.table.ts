/*
 * Derives the spirit rows and their unlocking items from the cast, so that both tables agree on
 * look, name and quality. The order of SPIRITS fixes the ids.
 */
import { SPIRITS } from '@content/art/figure/cast';
import { Quality } from '@/core/const/items';
import { props } from './amounts';
import { defineTables } from './defineTables';
import { JumpId } from './ids';
import { propsRow } from './items';

/** The item that wakes each spirit but the first, which everybody has. Its sixth digit is the spirit's quality. */
const UNLOCK_ITEMS = [120803001, 120803002, 120804001, 120804002, 120805001, 120805002];

const [first, ...others] = SPIRITS;

/**
 * Spirits and items pair up by position: each spirit after the first needs its own entry in
 * UNLOCK_ITEMS, or its quality becomes NaN.
 */
const locked = others.map(({ id: look, name }, index) => {
  const item = UNLOCK_ITEMS[index];
  // For 120803001 the division leaves 120803, whose last digit gives quality 3.
  const qual = Math.floor(item / 1000) % 10;
  return {
    spirit: { id: index + 2, name, qual, icon: look, avatar: look, unlock: [props(item, 1)] },
    item: propsRow(item, `${name}灵契`, {
      qual,
      icon: look,
      des: `用于激活精灵「${name}」。`,
      from: [JumpId.Activities],
    }),
  };
});

export default defineTables({
  cfgSpirit: [
    { id: 1, name: first.name, qual: Quality.Green, icon: first.id, avatar: first.id },
    ...locked.map(({ spirit }) => spirit),
  ],
  cfgItem3: locked.map(({ item }) => item),
});

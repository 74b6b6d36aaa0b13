/*
 * Shows one award, plays the icon's turn and, for a hero, stamps a title on the card before
 * telling the caller that it is done.
 */
import { type ItemRef, MaterialType } from '@/core/const/items';
import { ease, Image, node, Script, tweens } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

const STAMP_MS = 250;

/**
 * Undefined for an award that isn't a hero; the card then shows the amount and gets no title.
 */
export const heroOf = ({ t, id }: ItemRef) =>
  t === MaterialType.Hero ? ServiceCenter.cfgService.materialContainer.getHeroDefine(id) : undefined;

/** One award of a summon, on a card that turns. */
export class CallHeroItemScript extends Script {
  itemIcon = node(MaterialIconSimpleScript);
  imageTitle = node(Image);

  playEffect(award: ItemRef, done: () => void): void {
    const hero = heroOf(award);
    // Cleared first, or a card used again would show its last title during the turn.
    this.imageTitle.skin = undefined;
    this.itemIcon.isShowNum = !hero;
    this.itemIcon.updataView(award);
    this.itemIcon.playEffect(() => {
      // The turn has taken the place of the glow.
      this.itemIcon.updataView(award);
      this.imageTitle.skin = hero?.heroQuaTitle;
      // Shrinks from double size. done() is called as this starts, not when it ends.
      tweens.from(this.imageTitle, { scaleX: 2, scaleY: 2 }, STAMP_MS, { ease: ease.backOut });
      done();
    });
  }

  override onDisable(): void {
    tweens.finish(this.imageTitle);
    this.itemIcon.recover();
  }
}

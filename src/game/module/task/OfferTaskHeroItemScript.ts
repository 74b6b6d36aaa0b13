/*
 * Draws one cell of a hero list from a partial candidate, so that an empty object gives an empty
 * cell, and hands a click on the face to the candidate's own press.
 */
import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';

export interface Candidate {
  uid: number;
  isChosen: boolean;
  /** A copy of it is chosen. */
  isBarred: boolean;
  press(): void;
}

/** A hero that can be sent, or an empty cell. */
export class OfferTaskHeroItemScript extends ListItemBase<Partial<Candidate>> {
  face = node(HeroFaceScript);
  boxMask = node(Node);
  imageSelect = node(Node);

  override onAwake(): void {
    // The data is read at the click, so a cell that has been given another candidate presses that
    // one.
    this.onFirstClick(this.face.node, () => this.data.press?.());
  }

  override updateItem(): void {
    const { uid, isChosen = false, isBarred = false } = this.data;
    const hero = ServiceCenter.heroService.getUserHeroByUid(uid);
    this.face.show(hero?.define, hero?.level);
    this.boxMask.visible = isBarred;
    this.imageSelect.visible = isChosen;
  }
}

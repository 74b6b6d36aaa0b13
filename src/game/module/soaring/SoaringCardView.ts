/*
 * Presents the card and leads on: the button passes the activity to offerCard and closes this
 * window.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { offerCard } from './pass';

/**
 * The id is wrapped twice, so it is read as args.actId.actId and callers must pass { actId: {
 * actId } }.
 */
interface CardArgs {
  actId: { actId: number };
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Soaring.SoaringCardView]: CardArgs;
  }
}

/** Shows the card to one who hasn't asked for it. */
export class SoaringCardView extends ViewScriptBase<CardArgs> {
  imgBtn = node(Node);

  override onEnable(): void {
    this.onClick(this.imgBtn, () => {
      offerCard(this.args.actId.actId);
      this.close();
    });
  }
}

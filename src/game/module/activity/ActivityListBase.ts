import { type Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ClaimRowBase } from '../kit/ClaimRowBase';
import { ActivityBaseScript } from './ActivityBaseScript';

/** The guide's index of the first row's claim button. */
const FIRST_GUIDED_ROW = 10;

/** A page that is a banner over a list: it names its rows, and their script describes each. */
export abstract class ActivityListBase<Row> extends ActivityBaseScript {
  rows = node(CustomListScript<Row>);

  protected abstract entries(): readonly Row[];

  override getGuideNode(index: number): Node | undefined {
    const row = this.rows.getItemListScriptByIndex(index - FIRST_GUIDED_ROW);
    return row instanceof ClaimRowBase ? row.btnClaim : undefined;
  }

  protected override draw(): void {
    this.rows.updateView(this.entries());
  }
}

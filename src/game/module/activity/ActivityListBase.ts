import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ActivityBaseScript } from './ActivityBaseScript';

/** A page that is a banner over a list: it names its rows, and their script describes each. */
export abstract class ActivityListBase<Row> extends ActivityBaseScript {
  rows = node(CustomListScript<Row>);

  protected abstract entries(): readonly Row[];

  protected override draw(): void {
    this.rows.updateView(this.entries());
  }
}

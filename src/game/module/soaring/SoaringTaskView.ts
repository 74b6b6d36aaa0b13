/*
 * Puts the road in the place of the task list on one tab and leaves the other tabs to the base
 * class.
 */
import { ROAD_TAB } from '@/core/const/activity/soaring';
import { node } from '@/engine';
import { SoaringPosuixukong } from './SoaringPosuixukong';
import { SoaringTaskTwoView } from './SoaringTaskTwoView';

/** The first edition's task page, whose last tab is the stage road. */
export class SoaringTaskView extends SoaringTaskTwoView {
  road = node(SoaringPosuixukong);

  protected override drawTab(actId: number, tab: number): void {
    const isRoad = tab === ROAD_TAB;
    // Must be read before the visibility is set, or the road would never count as arriving and
    // would not scroll.
    const arrives = isRoad && !this.road.node.visible;
    this.road.node.visible = isRoad;
    this.tasks.node.visible = !isRoad;
    if (isRoad) this.road.setActId(actId);
    else super.drawTab(actId, tab);
    if (arrives) this.road.Scroll();
  }
}

/*
 * Lists the days of the current round and draws a bar above them with a marker at each cumulative
 * reward. The number of signed days drives the label, the bar and the scrolling.
 */
import type { Act11Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { Label, node, nodes } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityListBase } from '../ActivityListBase';
import { SignMarkerScript } from './SignMarkerScript';

const DAYS_A_ROW = 5;

/** A round of days to sign, under the track of the rewards for so many of them. */
export class DailySingInScript extends ActivityListBase<Act11Define> {
  labelDays = node(Label);
  bar = node(CustomProgressBar);
  markers = nodes(SignMarkerScript);

  /**
   * No real count is -1, so the first draw scrolls.
   */
  #signed = -1;

  protected entries(): Act11Define[] {
    return ServiceCenter.cfgService.activityContainer.getAct11Defines(this.record.act11?.round ?? 0);
  }

  protected override draw(): void {
    super.draw();
    const days = this.entries();
    const signed = this.record.act11?.signIds.length ?? 0;
    this.labelDays.text = signed + LANG('time.tian');
    this.bar.value = signed / (days.length || 1);
    const marked = days.filter(day => day.cfgData.cumulative);
    this.markers.forEach((marker, index) => {
      marker.node.visible = index < marked.length;
      if (!marker.node.visible) return;
      // Centres the marker on its day: on a bar 600 wide with 30 days, day 5 sits at 100, less
      // half the marker's width.
      marker.node.x = (this.bar.width * marked[index].cfgData.times) / days.length - marker.node.width / 2;
      marker.setParam(marked[index], index);
    });
    // Scrolls to the start of the last signed day's row: 5 signed gives 0, 6 gives 5. Other
    // redraws leave the list where the player put it.
    if (signed !== this.#signed)
      this.rows.scrollToItem(DAYS_A_ROW * Math.floor(Math.abs(signed - 1) / DAYS_A_ROW));
    this.#signed = signed;
  }
}

/*
 * Sets the marks of one star tower floor from two numbers, the last floor cleared and the current
 * one.
 */
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';

/** One of the four floors that the star tower shows. */
export class StarSlotScript extends Script {
  labelFloor = node(Label);
  imageSelect = node(Node);
  imageHere = node(Node);
  imagePass = node(Node);
  imageTick = node(Node);
  imageLock = node(Node);

  /**
   * With 4 cleared and 5 current, floor 4 is passed and ticked, floor 5 is selected and marked as
   * here, and floor 6 is locked. Where both numbers are equal, that floor is selected and ticked.
   */
  show(floor: number, cleared: number, current: number): void {
    this.labelFloor.text = LANG('common.dijiceng', floor);
    this.imageSelect.visible = floor === current;
    this.imageTick.visible = floor <= cleared;
    this.imagePass.visible = floor < current;
    this.imageHere.visible = floor === cleared + 1;
    this.imageLock.visible = floor > current;
  }
}

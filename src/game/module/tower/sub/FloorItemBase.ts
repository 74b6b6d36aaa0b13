/*
 * Draws what the floor rows of different towers have in common. A subclass calls showFloor with
 * its own tower's progress, and the selection frame follows setSelected.
 */
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';

/** A floor in a tower's list. */
export abstract class FloorItemBase<Floor> extends ChoiceItemBase<Floor> {
  imageFrame = node(Node);
  imageHead = node(Image);
  labelFloor = node(Label);
  labelPassed = node(Node);
  labelNext = node(Node);

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageFrame.visible = selected;
  }

  protected showFloor(floor: number, heroId: number, tower: { current: number; isEnd: boolean }): void {
    this.labelFloor.text = LANG('common.dijiceng', floor);
    this.imageHead.skin = ServiceCenter.cfgService.materialContainer.getHeroDefine(heroId)?.iconCurclePath;
    // With current at 5, floor 4 is passed and floor 5 is next. Once the tower has ended, its
    // floors count as passed and none is next.
    this.labelPassed.visible = tower.isEnd || floor < tower.current;
    this.labelNext.visible = !tower.isEnd && floor === tower.current;
  }
}

/*
 * Supplies the pattern window with a hero's seat as its wearer: the head list's selected index
 * becomes the seat, and a change of tab draws the window again.
 */
import { node } from '@/engine';
import { HeroHeadListScript } from '../HeroHeadListScript';
import { PatternWearer, UserOrPet } from './PatternWearer';
import { PatternWindowBase } from './PatternWindowBase';

/** The patterns of the chosen seat. */
export class GeneralPatternScript extends PatternWindowBase {
  headList = node(HeroHeadListScript);

  override onAwake(): void {
    this.headList.tabChangeCallBack = () => this.draw();
  }

  protected wearer(): PatternWearer {
    return new PatternWearer(UserOrPet.User, this.headList.selectIndex);
  }
}

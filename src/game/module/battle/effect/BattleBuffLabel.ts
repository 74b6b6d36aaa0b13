import { Image, node } from '@/engine';
import { PooledLabel } from './PooledLabel';

/** The drawn name of a buff that a fighter gains. */
export class BattleBuffLabel extends PooledLabel {
  imgBuffName = node(Image);

  setSkin(path: string): void {
    this.imgBuffName.skin = path;
  }
}

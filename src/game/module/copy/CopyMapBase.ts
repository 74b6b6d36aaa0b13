import { COPY_WINDOW, type CopyTab } from '@/core/const/adventure/copy';
import { LocationUtil } from '@/game/view/LocationUtil';
import { FightMapBase } from '../battle/FightMapBase';
import { backToCopies } from './backToCopies';

/** The map screen of a copy: it takes the place of the copy window, and leads back to its own tab. */
export abstract class CopyMapBase<Args extends object = object> extends FightMapBase<Args> {
  protected abstract readonly tab: CopyTab;

  override onEnable(): void {
    LocationUtil.shared.removeLocationView(COPY_WINDOW);
    super.onEnable();
  }

  protected goBack(): Promise<void> {
    return backToCopies(this.tab);
  }
}

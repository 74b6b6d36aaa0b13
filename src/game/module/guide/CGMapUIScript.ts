import { MainCityMapID } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MapUIBase } from '../map/MapUIBase';

interface CGMapArgs {
  /** Runs when the battle is over; it switches to another map screen. */
  endHandler?(switchedMap: true): void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CGMapUIView]: CGMapArgs;
  }
}

const { CGBattleUIView } = LocationIds.Battle;

/** The map screen of the opening story, whose battle takes place in the city. */
export class CGMapUIScript extends MapUIBase<CGMapArgs> {
  override onEnable(): void {
    this.openMap(MainCityMapID, () => this.#fight());
  }

  /** Its battle doesn't outlive it. */
  override onDisable(): void {
    LocationUtil.shared.removeLocationView(CGBattleUIView);
  }

  #fight(): void {
    if (this.destroyed) return;
    const endHandler = () => {
      LocationUtil.shared.removeLocationView(CGBattleUIView);
      this.args.endHandler?.(true);
    };
    LocationUtil.shared.switchBattleUI(CGBattleUIView, { endHandler });
  }
}

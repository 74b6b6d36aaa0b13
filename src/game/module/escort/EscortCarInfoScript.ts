import type { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import type { EscortCarInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectViewBase } from '../sect/SectViewBase';
import { EscortCarFaceScript } from './sub/EscortCarFaceScript';

interface CarInfoArgs {
  /** The car's owner. */
  uid: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Sect.EscortCarInfoView]: CarInfoArgs;
  }
}

/** One car of the road, before it is robbed. */
export class EscortCarInfoScript extends SectViewBase<CarInfoArgs> {
  face = node(EscortCarFaceScript);
  clip = node(MovieClipScript);
  btnCancel = node(Node);
  btnRob = node(Node);

  #car?: EscortCarInfo;

  protected override prepare({ uid }: CarInfoArgs): boolean {
    this.#car = ServiceCenter.escortService.getEscortInfo().getCarInfoByUid(uid);
    return this.#car !== undefined;
  }

  override onEnable(): void {
    this.onClick(this.btnCancel, this.close);
    this.onClick(this.btnRob, () => ServiceCenter.escortService.escortRob(this.args.uid));
    // The world tells whoever presses it all the same why nobody robs such a car.
    this.btnRob.grey = this.#car!.define.isTop;
    this.face.show(this.#car!);
    this.clip.setSkin(this.#car!.define.carPath, 'dartCar');
  }
}

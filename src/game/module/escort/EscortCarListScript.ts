/*
 * Fills a window's list with the cars that getCarInfos() gives, when it is enabled and again at a
 * change of the cars; the event's payload is not used, since the whole list is read anew.
 */
import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { EscortCarInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectViewBase } from '../sect/SectViewBase';

/** The cars that can be robbed. */
export class EscortCarListScript extends SectViewBase {
  cars = node(CustomListScript<EscortCarInfo>);

  override onEnable(): void {
    this.listen(ServiceCenter.escortService, EscortServiceEvents.UserEscortCarChangeEvent, this.#showCars);
    this.#showCars();
  }

  #showCars(): void {
    this.cars.setParam(ServiceCenter.escortService.getEscortInfo().getCarInfos());
  }
}

import { ServiceBase } from './ServiceBase';

/** A service that is complete at once: the start waits for nothing that it may ask. */
export class ImmediateService extends ServiceBase {
  override init(): void {
    super.init();
    this.invokeInited();
  }
}

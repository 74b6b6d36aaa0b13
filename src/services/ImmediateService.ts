import { ServiceBase } from './ServiceBase';

/** A service that asks the server nothing at the start, and so is complete at once. */
export class ImmediateService extends ServiceBase {
  override init(): void {
    super.init();
    this.invokeInited();
  }
}

import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** The experience copy; its state is asked for when its window opens. */
export class ExpCopyService extends ImmediateService {}

declare module '@/services/ServiceCenter' {
  interface Services {
    expCopyService: ExpCopyService;
  }
}
registerService('expCopyService', ExpCopyService, { place: 36 });

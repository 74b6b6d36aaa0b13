/*
 * Ties dot 300305 to the material copies' check, finding the service at each run.
 */
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({ checks: { 300305: () => ServiceCenter.materialCopyService.materialCopyRedInfo() } });

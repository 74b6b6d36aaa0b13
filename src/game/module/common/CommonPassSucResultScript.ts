import { PassResultBase } from './PassResultBase';

/** A copy is cleared. */
export class CommonPassSucResultScript extends PassResultBase {}

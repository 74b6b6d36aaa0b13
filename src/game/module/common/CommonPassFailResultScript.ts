import { PassResultBase } from './PassResultBase';

/** A copy is lost, with no attempts left. */
export class CommonPassFailResultScript extends PassResultBase {}

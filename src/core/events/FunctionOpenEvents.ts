import { eventName } from '../GameEvent';

/** Sent on `FunctionOpenService`. */
export const FunctionOpenEvents = {
  AddFunctionOpen: eventName<readonly number[]>('FunctionOpenEvents.AddFunctionOpen'),
  NewFunctionOpen: eventName<readonly number[]>('FunctionOpenEvents.NewFunctionOpen'),
} as const;

/*
 * Names the function and the window of the field battles.
 */
import { LocationIds } from '../LocationIds';

export const FIELD_FUNCTION = 6;
export const FIELD_WINDOW = LocationIds.YeZhan.YeZhanView;

import { byName } from '@/core/byName';

/** The windows, which stand above the services; nothing where they aren't loaded. */
export const windows = () => byName('LocationUtil')?.shared;

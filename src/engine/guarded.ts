import { host } from './host';

/** Runs foreign code: one failing callback must not take the rest of the frame with it. */
export function guarded(run: () => void): void {
  try {
    run();
  } catch (error) {
    host.reportError(error);
  }
}

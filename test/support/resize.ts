import { onTestFinished } from 'vitest';
import { stage } from '@/engine';

/** Gives the page another size, until the running test ends. */
export function resize(innerWidth: number, innerHeight: number): void {
  const before = { innerWidth: window.innerWidth, innerHeight: window.innerHeight };
  onTestFinished(() => fitTo(before));
  fitTo({ innerWidth, innerHeight });
}

function fitTo(size: object): void {
  Object.assign(window, size);
  stage.fit();
}

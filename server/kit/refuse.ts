/** Ends a turn without effect; the client receives the code. */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(readonly code: number) {
    super(`refused with code ${code}`);
  }
}

/** Refuses the request with a result code, from any depth: all it changed or pushed so far is undone. */
export function refuse(code: number): never {
  throw new Refusal(code);
}

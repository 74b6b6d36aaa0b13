/** Logs what a platform said by its code and words alone: the rest of an answer may repeat the keys it was given. */
export function logAnswer(what: string, answer?: unknown): void {
  const { code, errno, errCode, msg, errMsg, message } = Object(answer);
  const said = [code ?? errno ?? errCode, msg ?? errMsg ?? message].filter(part => part !== undefined);
  console.log(what, ...said);
}

/** Runs an operation that nobody waits for. It ends at the first call that fails, and the failure goes to the log. */
export async function attempt<Result>(
  what: string,
  operation: () => Result | Promise<Result>,
): Promise<Result | undefined> {
  try {
    return await operation();
  } catch (failure) {
    logAnswer(`${what} failed:`, typeof failure === 'object' ? failure : { message: failure });
    return undefined;
  }
}

/** An SDK object or a native class, which `init` should have found. */
export function present<Outside>(outside: Outside | undefined, name: string): Outside {
  if (!outside) throw new Error(`${name} is not there`);
  return outside;
}

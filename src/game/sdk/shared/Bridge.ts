import { type NativeClass, runtime } from '@/framework/adapter/platform/runtime';
import { present } from './attempt';

/** Talks to one native class of an Android shell, in records that travel as JSON text. */
export class Bridge {
  #native?: NativeClass;

  open(className: string): void {
    this.#native = runtime.nativeClass(className);
  }

  tell(method: string, record: object): void {
    present(this.#native, 'The native bridge').call(method, JSON.stringify(record));
  }

  /** An answer that is no JSON ends the exchange. It may hold a login, so it isn't logged. */
  ask<Answer>(
    method: string,
    record: object | undefined,
    onAnswer: (answer: Answer, text: string) => void,
  ): void {
    present(this.#native, 'The native bridge').call(method, record && JSON.stringify(record), text => {
      const answer = parse(text);
      if (answer === undefined) console.log(`The shell's answer to ${method} is no JSON`);
      else onAnswer(answer as Answer, text);
    });
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

import { FormatUtil } from './FormatUtil';

type LangTable = (key: string) => string | undefined;

let lookUp: LangTable = () => undefined;

/** For the configuration service: where `LANG` finds the text of a key. */
export function setLangTable(table: LangTable): void {
  lookUp = table;
}

/** The text of a key with its placeholders filled; the key itself when there is no such text. */
export function LANG(key: string, ...params: unknown[]): string {
  const text = lookUp(key);
  return text === undefined ? key : FormatUtil.replaces(text, params);
}

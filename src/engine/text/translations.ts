let pack: Readonly<Record<string, string>> = {};

/** Installs a language pack: every label whose text equals one of its keys shows the pack's text. */
export function setTranslations(texts: Readonly<Record<string, string>>): void {
  pack = texts;
}

/** What a label shows for a text; stored texts write a line break as backslash-n. */
export function shownText(text: string): string {
  const translated = Object.hasOwn(pack, text) ? pack[text] : text;
  return translated.replaceAll('\\n', '\n');
}

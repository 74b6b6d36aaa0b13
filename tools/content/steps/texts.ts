import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { type Build, type SourceKind, sourcesIn } from '../Build';

interface TextFile {
  /** What `LANG` finds once the tables are loaded. */
  texts?: Record<string, string>;
  /** What the login road shows before that: simplified and traditional. */
  pack?: Record<string, readonly [string, string]>;
}

export interface Text {
  file: string;
  key: string;
  text: string;
}

export interface Texts {
  table: Text[];
  pack: Text[];
}

const textFiles: SourceKind<TextFile, Required<TextFile>> = {
  definedIn: import.meta.url,
  files: sourcesIn('content/text', '.text.ts'),
  compile: ({ texts = {}, pack = {} }) => ({ texts, pack }),
};

/** Writes the two language packs and the documents; answers with every text and where it stands. */
export async function buildTexts(build: Build): Promise<Texts> {
  const files = await build.compile(textFiles);
  const packOf = (script: 0 | 1) =>
    files.flatMap(({ file, note }) =>
      Object.entries(note.pack).map(([key, both]) => ({ file, key, text: both[script] })),
    );
  const asJson = (texts: Text[]) =>
    JSON.stringify(Object.fromEntries(texts.map(({ key, text }) => [key, text])));
  build.write('lang/lang_cn.json', asJson(packOf(0)));
  build.write('lang/lang_tw.json', asJson(packOf(1)));
  for (const file of sourcesIn('content/doc', '.txt')())
    build.write(`doc/${basename(file)}`, readFileSync(file));

  return {
    table: files.flatMap(({ file, note }) =>
      Object.entries(note.texts).map(([key, text]) => ({ file, key, text })),
    ),
    pack: packOf(0),
  };
}

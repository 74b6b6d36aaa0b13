import type { Finding, Known } from '@tools/check/findings';
import * as paths from '@/core/const/ResPath';
import { ASSET_PATH } from './findings';

const TEXT_KEY = /\b(?:LANG|getLang)\(\s*'([^']+)'\s*[,)]/g;
const QUOTED = /['`]([^'`\n]+)['`]/g;
const SOUND = /get(Sound|Music)Url\('([^']+)'\)/g;
/** `ViewUrl.LoginView`, or `${ResPath.BigImageBase}` within a longer path. */
const PATH_CONSTANT = /(\$\{)?\b(ResPath|SceneUrl|ViewUrl|PrefabUrl|EffectRes)\.(\w+)(\})?/g;

/** Checks the text keys and the whole paths that a source file spells out. */
export function checkCode(file: string, code: string, known: Known): Finding[] {
  const at = (text: string, index: number, message: string) => ({
    file,
    field: `line ${text.slice(0, index).split('\n').length}`,
    message,
  });
  const spelt = spellOut(code);
  return [
    ...[...code.matchAll(TEXT_KEY)]
      .filter(([, key]) => !known.text(key))
      .map(({ 1: key, index }) => at(code, index, `there is no text "${key}"`)),
    ...[...spelt.matchAll(QUOTED)]
      .filter(([, path]) => ASSET_PATH.test(path) && !known.has(path))
      .map(({ 1: path, index }) => at(spelt, index, `there is no ${path}`)),
  ];
}

/** Puts the paths themselves in place of the constants and calls that stand for them. */
function spellOut(code: string): string {
  const constants: Record<string, Record<string, string>> = paths;
  return code
    .replace(SOUND, (_, kind: string, name: string) => `'sound/${kind.toLowerCase()}/${name}'`)
    .replace(PATH_CONSTANT, (_, opens: string | undefined, owner: string, name: string) =>
      opens ? constants[owner][name] : `'${constants[owner][name]}'`,
    );
}

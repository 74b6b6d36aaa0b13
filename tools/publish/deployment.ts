import { readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

/** One platform and its settings. */
export interface Deployment {
  platform: string;
  /** What becomes "env.json". */
  env: Record<string, unknown>;
  /** The platform's own scripts: whole paths of files, or addresses. */
  sdkScripts: string[];
}

export const isAddress = (script: string) => /^https:/i.test(script);

/** Reads a file in the form of deploy/settings.example.jsonc. */
export function readDeployment(platform: string, file: string): Deployment {
  const { sdkScripts = [], ...settings } = parseSettings(file);
  if (sdkScripts.some(script => /^http:/i.test(script))) {
    throw new Error(`${file}: sdkScripts need https, or anybody on the way could put code into the game`);
  }
  return {
    platform,
    env: { ...Object.fromEntries(Object.entries(settings).filter(isGiven)), platform },
    sdkScripts: sdkScripts.map(script => (isAddress(script) ? script : resolve(dirname(file), script))),
  };
}

/**
 * An empty value would hide the one that the launch service sends. So would the `false` that stands unused in many a
 * settings file; only payments are closed by it.
 */
function isGiven([key, value]: [string, unknown]): boolean {
  if (Array.isArray(value)) return value.length > 0;
  return Boolean(value) || (key === 'rechargeable' && value === false);
}

export function parseSettings(file: string): { sdkScripts?: string[] } {
  const text = readFileSync(file, 'utf8').replace(/^\s*\/\/.*$/gm, '');
  try {
    return JSON.parse(text);
  } catch {
    // The parser's own message quotes the text, keys and all.
    throw new Error(`${file} is no JSON with whole-line comments`);
  }
}

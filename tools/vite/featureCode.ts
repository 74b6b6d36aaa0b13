import { readFileSync } from 'node:fs';
import { basename, posix } from 'node:path';
import type { Plugin } from 'vite';
import { filesBelow } from '../gather.ts';
import { inProject, shortName } from '../project.ts';

const INDEX = 'virtual:features';
const NOT_OF_THE_GAME = /\.samples\.ts$|\/testing\//;
/** A call at the top level of a file, such as `registerName(…)`: nobody need import it for it to matter. */
const ENTERS_ITSELF = /^[A-Za-z][\w.]*(<.*>)?\(/m;

interface Source {
  /** Its path below src, without the ending. */
  key: string;
  /** Whether it has a class of its own name that may be a script or a node. */
  hasClass: boolean;
  entersItself: boolean;
}

/**
 * Cuts the game's code by folder, so that each is fetched when a description first names one of its classes.
 * Files that enter themselves somewhere come with the index. A mini-game, which can't fetch code, gets all of it so.
 */
export function featureCode(): Plugin {
  let isMiniGame = false;
  return {
    name: 'feature-code',
    configResolved(config) {
      isMiniGame = Boolean(config.build.lib);
    },
    resolveId: { filter: { id: /^virtual:features/ }, handler: id => `\0${id}` },
    load: {
      filter: { id: /virtual:features/ },
      handler(id) {
        const folder = id.slice(`\0${INDEX}/`.length);
        return folder ? writeFolder(folder) : writeIndex(isMiniGame);
      },
    },
    // A saved file may be new, or may have gained its class.
    hotUpdate({ file, modules }) {
      if (!shortName(file).startsWith('src/game/')) return modules;
      const made = [...this.environment.moduleGraph.idToModuleMap].filter(([id]) => id.includes(INDEX));
      return [...modules, ...made.map(([, module]) => module)];
    },
  };
}

function sourcesBelow(folder: string): Source[] {
  return filesBelow(inProject(`src/${folder}`), '.ts')
    .filter(file => !NOT_OF_THE_GAME.test(shortName(file)))
    .map(file => {
      const code = readFileSync(file, 'utf8');
      return {
        key: shortName(file).replace(/^src\/|\.ts$/g, ''),
        hasClass: new RegExp(`^export class ${basename(file, '.ts')}\\b[^{]*\\bextends\\b`, 'm').test(code),
        entersItself: ENTERS_ITSELF.test(code),
      };
    });
}

function writeIndex(allAtOnce: boolean): string {
  const sources = sourcesBelow('game');
  const folders = [
    ...new Set(sources.filter(source => source.hasClass).map(({ key }) => posix.dirname(key))),
  ];
  const fetch = (folder: string, index: number) =>
    allAtOnce ? `folder${index}` : `import('${INDEX}/${folder}')`;
  return [
    ...sources.filter(source => source.entersItself).map(({ key }) => `import '/src/${key}.ts';`),
    ...(allAtOnce
      ? folders.map((folder, index) => `import * as folder${index} from '${INDEX}/${folder}';`)
      : []),
    `export default {${folders.map((folder, index) => `'${folder}': async () => ${fetch(folder, index)}`)}};`,
  ].join('\n');
}

function writeFolder(folder: string): string {
  const keys = sourcesBelow(folder).flatMap(({ key, hasClass }) =>
    hasClass && posix.dirname(key) === folder ? key : [],
  );
  return [
    ...keys.map(key => `import { ${basename(key)} } from '/src/${key}.ts';`),
    `export default {${keys.map(key => `'${key}': ${basename(key)}`)}};`,
  ].join('\n');
}

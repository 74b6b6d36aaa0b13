import { readFileSync } from 'node:fs';
import { basename, posix } from 'node:path';
import type { Plugin } from 'vite';
import { filesBelow } from '../gather.ts';
import { inProject, shortName } from '../project.ts';
import { listFiles, markFiles } from './codeFiles.ts';

const INDEX = 'virtual:features';
const BUNDLE_FILES = 'virtual:bundleFiles';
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
 * Cuts the game's code by folder, so that each is fetched when a description first names one of its classes, and names
 * the files that this takes. Those that enter themselves somewhere come with the index. A mini-game, which can't fetch
 * code, gets all of it so.
 */
export function featureCode(): Plugin {
  let isMiniGame = false;
  let isPage = false;
  const filesOf = (module: string) => (isPage ? markFiles(module) : '[]');
  return {
    name: 'feature-code',
    configResolved({ command, build }) {
      isMiniGame = Boolean(build.lib);
      isPage = command === 'build' && !isMiniGame;
    },
    resolveId: { filter: { id: /^virtual:(features|bundleFiles)/ }, handler: id => `\0${id}` },
    load: {
      filter: { id: /virtual:(features|bundleFiles)/ },
      handler(id) {
        if (id.endsWith(BUNDLE_FILES)) return `export default ${filesOf('src/bundle.ts')};`;
        const folder = id.slice(`\0${INDEX}/`.length);
        return folder ? writeFolder(folder) : writeIndex(isMiniGame, filesOf);
      },
    },
    renderChunk: (code, { fileName }, _options, { chunks }) => listFiles(code, fileName, chunks),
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

function writeIndex(allAtOnce: boolean, filesOf: (module: string) => string): string {
  const sources = sourcesBelow('game');
  const folders = [
    ...new Set(sources.filter(source => source.hasClass).map(({ key }) => posix.dirname(key))),
  ];
  const writeEntry = (folder: string, index: number) => {
    const module = `${INDEX}/${folder}`;
    const code = allAtOnce ? `folder${index}` : `import('${module}')`;
    return `'${folder}': { files: ${filesOf(module)}, import: async () => ${code} }`;
  };
  return [
    ...sources.filter(source => source.entersItself).map(({ key }) => `import '/src/${key}.ts';`),
    ...(allAtOnce
      ? folders.map((folder, index) => `import * as folder${index} from '${INDEX}/${folder}';`)
      : []),
    `export default {${folders.map(writeEntry)}};`,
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

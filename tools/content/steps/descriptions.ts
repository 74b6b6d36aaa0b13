import { basename } from 'node:path';
import type { NodeDescription, ViewFile } from '@/engine/description';
import { type Build, type SourceKind, sourcesIn } from '../Build';

export interface Description {
  /** The source's name in the project. */
  file: string;
  /** What the game asks for: "view/mail/MailView.scene", "prefab/mail/MailItem.prefab". */
  url: string;
  view: ViewFile;
}

const FOLDERS = ['content/scene', 'content/view', 'content/prefab'];
const LOADED_WITH_THE_VIEW = /^(atlas|texture)\/.+\.(png|jpg)$|^prefab\/.+\.prefab$/;

const descriptions: SourceKind<{ default?: NodeDescription }, Description> = {
  definedIn: import.meta.url,
  // Files that begin in lower case are pieces that several descriptions share.
  files: () =>
    FOLDERS.flatMap(folder => sourcesIn(folder, '.tsx')()).filter(file => /^[A-Z]/.test(basename(file))),
  compile({ default: root }, output, file) {
    if (!root?.type) throw new Error('its default export must be one element');
    const path = file.replace(/^content\/|\.tsx$/g, '');
    const url = path + (path.startsWith('prefab/') ? '.prefab' : '.scene');
    const view = {
      requires: [...new Set(textsIn(root).filter(text => LOADED_WITH_THE_VIEW.test(text)))],
      root,
    };
    output.write(shippedPath(url), JSON.stringify(view));
    return { file, url, view };
  },
};

/** The file that a description's url is read from. */
export const shippedPath = (url: string) => url.replace(/\.scene$/, '.json');

/** Every text anywhere within a value. */
export function textsIn(value: unknown): string[] {
  if (typeof value === 'string') return [value];
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(textsIn) : [];
}

/** A node and all below it. */
export function nodesIn(node: NodeDescription): NodeDescription[] {
  return [node, ...(node.child ?? []).flatMap(nodesIn)];
}

/** Compiles the TSX of scenes, views and prefabs to JSON. */
export async function buildDescriptions(build: Build): Promise<Description[]> {
  return (await build.compile(descriptions)).map(({ note }) => note);
}

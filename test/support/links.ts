import { Node } from '@/engine';

/** The links are the bare nodes on the page of a rich text. */
export const linksOf = (text: Node) => text.nodes[0].nodes.filter(node => node.constructor === Node);

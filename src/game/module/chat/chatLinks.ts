import { ChatLinkType } from '@/core/const/social/social';
import type { ChatInfo } from '@/services/chat/ChatInfo';

type LinkAction = (line: ChatInfo) => void;

const actions = new Map<ChatLinkType, LinkAction>();

/** Enters what a tap on a kind of link does; a feature calls it at the top level of its own `chatLinks.ts`. */
export function onChatLink(kind: ChatLinkType, action: LinkAction): void {
  actions.set(kind, action);
}

export const actionOfLink = (kind: ChatLinkType): LinkAction | undefined => actions.get(kind);

/** The kind of a link by its `href`. */
export function kindOfLink(name: string): ChatLinkType | undefined {
  const kind = ChatLinkType[name as keyof typeof ChatLinkType];
  return typeof kind === 'number' ? kind : undefined;
}

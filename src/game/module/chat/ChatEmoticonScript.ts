import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { Image, nodes, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { getEmoticonPaths } from './chatText';

/** The emoticons to choose from; the chat windows add the chosen one's code to their input. */
export class ChatEmoticonScript extends Script {
  icons = nodes(Image);

  override onAwake(): void {
    for (const [index, path] of getEmoticonPaths().entries()) {
      this.icons[index].skin = path;
      this.onClick(this.icons[index], () =>
        ServiceCenter.chatService.dispatchEvent(ChatServiceEvent.AddEmoticonStr, { addStr: `#${index + 1}` }),
      );
    }
  }
}

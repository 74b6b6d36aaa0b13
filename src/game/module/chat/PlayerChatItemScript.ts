/*
 * Draws a line spoken by a player: head, title, name and a bubble as wide as the measured text.
 * What is already known of the speaker is drawn at once, then the player service is asked for the
 * details and the speaker is drawn again with the answer.
 */
import { Image, Label, Node, node, RichText, Script } from '@/engine';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { headPictureOf } from '../main/heads';
import { type ChatEntry, ChatUtil } from './ChatUtil';

const BESIDE_TEXT = 40;

/** A player's head and name, and the bubble with the line. */
export class PlayerChatItemScript extends Script {
  imageHead = node(Image);
  imageTitle = node(Image);
  labelName = node(Label);
  imageBubble = node(Node);
  htmlTxt = node(RichText);

  #uid = '';

  setParam({ data, txt, size }: ChatEntry): void {
    const { playerService } = ServiceCenter;
    // Callers must pass a line that has a speaker; ChatItemScript sends the others to the system
    // box.
    const uid = ChatUtil.speakerOf(data)!;
    this.#uid = uid;
    this.htmlTxt.text = txt;
    this.imageBubble.width = size.width + BESIDE_TEXT;
    this.#drawSpeaker(playerService.getPlayer(uid));
    playerService.queryPlayer(uid, { nick: true, leadid: true, head: true, label: true }, player => {
      // The item may show another speaker's line by the time the answer comes, and a late answer
      // must not overwrite that one.
      if (!this.destroyed && uid === this.#uid) this.#drawSpeaker(player);
    });
  }

  #drawSpeaker(player: PlayerInfo | undefined): void {
    const title = ServiceCenter.cfgService.userContainer.getLabelDefine(player?.label)?.titlePath;
    this.labelName.text = player?.nick ?? '';
    this.imageHead.skin = player && headPictureOf(player);
    this.imageTitle.skin = title;
    this.imageTitle.visible = title !== undefined;
  }
}

/*
 * Fetches a player's data from the server, then draws a card with name, level, power, sect,
 * figure, partners and pet. The request runs in the prepare step and fills one PlayerInfo, which
 * the drawing methods read afterwards. Two buttons send a friend request or a block through the
 * chat service, and their look is worked out again from that service after a success. On the
 * player's own card both buttons are hidden.
 */
import { HeroKind } from '@/config/rows/hero';
import { qualityFrame } from '@/config/rows/paths';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Digits, Image, Label, Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { msgPlayer } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { PetUtil } from '@/services/pet/PetUtil';
import { type PlayerFlags, PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { headPictureOf } from '../main/heads';
import { showStars } from '../material/showStars';
import { CommonPlayerShowPrefabScript, LOOKS } from './CommonPlayerShowPrefabScript';

export interface PlayerInfoArgs {
  uid: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonPlayerInfoView]: PlayerInfoArgs;
  }
}

/**
 * The fields requested for the card; LOOKS adds those that the figure needs. Whatever the card is
 * to draw must be named here, or it isn't asked for.
 */
const ASKED: PlayerFlags = {
  ...LOOKS,
  nick: true,
  power: true,
  level: true,
  head: true,
  sect: true,
  heros: true,
  pet: true,
};
const PARTNER_SLOTS = 3;
const BUTTONS_HEIGHT = 92;

/** The card of another player, from which one asks for friendship or blocks. */
export class CommonPlayerInfoScript extends ViewScriptBase<PlayerInfoArgs> {
  imageBack = node(Node);
  imageIcon = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  fontPower = node(Digits);
  labelSectName = node(Label);
  /** Three partners, then the pet. */
  iconHeads = nodes(Image, PARTNER_SLOTS + 1);
  quaHeads = nodes(Image, PARTNER_SLOTS + 1);
  hboxStars = nodes(Node, PARTNER_SLOTS);
  imageApply = node(Node);
  labelApply = node(Label);
  imageBlock = node(Node);
  labelBlock = node(Label);
  playerShow = node(CommonPlayerShowPrefabScript);

  readonly #player = new PlayerInfo();

  /** It asks by itself: the player service tells nobody of a refusal, and its records keep what a player has lost. */
  protected override async prepare({ uid }: PlayerInfoArgs): Promise<boolean> {
    const { data } = await NetManager.asyncRequest(msgPlayer.CSGhostQuery, { queryDict: { [uid]: ASKED } });
    const card = data.ghostDict[uid];
    // parse() returns an object that takes the uid in the same line; the uid is the argument,
    // which is also the key under which the card was found.
    if (card) this.#player.parse(card).uid = uid;
    return card !== undefined;
  }

  override onAwake(): void {
    this.onClick(this.imageBack, this.close);
    this.onClick(this.imageApply, this.#apply);
    this.onClick(this.imageBlock, this.#block);
  }

  override onEnable(): void {
    const { nick, level, power } = this.#player;
    this.labelName.text = nick;
    this.labelLevel.text = level;
    this.fontPower.value = power;
    this.imageIcon.skin = headPictureOf(this.#player);
    this.playerShow.updatePlayer(this.#player);
    this.#showSect();
    this.#showCompany();
    if (this.args.uid === ServiceCenter.playerService.userInfo.uid) this.#dropButtons();
    else this.#showButtons();
  }

  override onDisable(): void {
    DragonBonesRes.shared.clearGroup(LoadGroup.AvataModelShow);
  }

  #showSect(): void {
    const { sect } = this.#player;
    const job = ServiceCenter.cfgService.sectContainer.getSectPowerDefine(sect?.job)?.cfgData.name;
    // Empty parts drop out before the join: a sect with a known job reads "name·job", one whose
    // job has no row reads just the name. Without a sect a fixed text stands here instead.
    this.labelSectName.text = sect
      ? [sect.name, job].filter(Boolean).join('·')
      : LANG('chat.inputprompttips1');
  }

  #showCompany(): void {
    const { heros, pet } = this.#player;
    const rows = ServiceCenter.cfgService.materialContainer;
    // Ids without a config row turn into empty lists and vanish in flatMap. The lead is filtered
    // out before the cut to three, so it takes no slot: of lead, A, B, C and D, the slots get A, B
    // and C.
    const partners = (heros?.heros ?? [])
      .flatMap(({ id }) => rows.getHeroDefine(id) ?? [])
      .filter(hero => hero.cfgData.stype !== HeroKind.Lead);
    partners.slice(0, PARTNER_SLOTS).forEach((hero, slot) => {
      this.iconHeads[slot].skin = hero.iconPath;
      this.quaHeads[slot].skin = hero.qualityIconPath;
      showStars(this.hboxStars[slot], hero.cfgData.star);
    });
    if (!pet) return;
    this.iconHeads[PARTNER_SLOTS].skin = rows.getPetInfoById(pet.id)?.iconPath;
    this.quaHeads[PARTNER_SLOTS].skin = qualityFrame(PetUtil.getGrowKey(pet.grow));
  }

  /** Nobody befriends or blocks himself; his own name in the chat leads here too. */
  #dropButtons(): void {
    this.imageApply.visible = false;
    this.imageBlock.visible = false;
    this.node.height -= BUTTONS_HEIGHT;
  }

  /**
   * Runs again after a successful request, so texts and grey are set for both states. A friend
   * gets no apply button; a uid already applied to or blocked greys its button and changes the
   * text.
   */
  #showButtons(): void {
    this.imageApply.visible = !ServiceCenter.chatService.getFriendInfo().isFriend(this.args.uid);
    this.labelApply.text = this.#hasApplied ? LANG('chat.friendapplydes2') : LANG('chat.btndes2');
    this.imageApply.grey = this.#hasApplied;
    this.labelBlock.text = this.#isBlocked ? LANG('chat.blockdes3') : LANG('chat.blockdes2');
    this.imageBlock.grey = this.#isBlocked;
  }

  get #hasApplied(): boolean {
    return ServiceCenter.chatService.getUserApplyUids().includes(this.args.uid);
  }

  get #isBlocked(): boolean {
    return ServiceCenter.chatService.getFriendInfo().blockUids.includes(this.args.uid);
  }

  /**
   * The state is read afresh at each press, so a uid that is already on the list sends no further
   * request.
   */
  async #apply(): Promise<void> {
    if (!this.#hasApplied && (await ServiceCenter.chatService.friendApply([this.args.uid])))
      this.#confirm(LANG('chat.friendapplydes'));
  }

  async #block(): Promise<void> {
    if (!this.#isBlocked && (await ServiceCenter.chatService.firendBlock(this.args.uid)))
      this.#confirm(LANG('chat.friendblockdes'));
  }

  #confirm(tip: string): void {
    Tips.shared.showTips(tip);
    // The answer may arrive after the card was destroyed; the tip still appears, but the buttons
    // are left alone.
    if (!this.destroyed) this.#showButtons();
  }
}

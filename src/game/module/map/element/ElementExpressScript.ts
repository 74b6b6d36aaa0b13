/*
 * Dresses a map element from its SceneElementVo. A single pass in initScript places the node,
 * builds the avatars, fits the heights to the body and fills the name, title and life bar; because
 * nodes are reused, it also switches off what the new figure lacks. Talk bubbles and the mark of a
 * fight come on top of that later and end by timers. What clear() does is the counterpart: it
 * returns the bubbles, stops the timers and lets go of the pictures. The heights measured from the
 * prefab are the one thing kept from figure to figure.
 */
import { atlasPicture } from '@/config/rows/paths';
import { AvatarPart, MountLookType, SceneElementStatus } from '@/core/const/adventure/map';
import { LoadGroup } from '@/core/const/LoadGroup';
import { PoolSign } from '@/core/const/PoolSign';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { GamePool } from '@/core/GamePool';
import { MapPathUtil } from '@/core/map/MapPathUtil';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { MovieClip } from '@/core/skeleton/MovieClip';
import { ArrayUtil } from '@/core/util/ArrayUtil';
import { AvatarAction } from '@/core/util/AvatarDirectionUtil';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { Image, Label, Node, node, prefab, Script, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { Avatar } from '@/game/avatar/Avatar';
import { mapAvatarInfo } from '@/game/avatar/AvatarInfo';
import { BattleTalkScript } from '@/game/module/battle/effect/BattleTalkScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SceneElementRuntime } from '../runtime/SceneElementRuntime';
import { nameColourOf } from './nameColours';
import type { SceneElementVo } from './SceneElementVo';

const BATTLE_MARK = 'dragonbone/common/jiaozhan.sk';
const BATTLE_MARK_MS = 3000;
const PERSON_HEIGHT = 146;
const TALK_MS = 3000;
const TALK_Y = -180;
/** At their full size the titles of a crowd would cover one another. */
const TITLE_SCALE = 0.8;

/** The NPC that shows the tournament's champion, with the champion's title. */
const CHAMPION_NPC = 11006;
/** How much higher than a walker's these names stand. */
const NAME_LIFT = { champion: 80, rider: 30 };

/** Builds what an element of the map shows: its avatars, name, title, life bar, talk and the mark of a fight. */
export class ElementExpressScript extends Script {
  declare node: SceneElementRuntime;

  boxTop = node(Node);
  imageNpcTitle = node(Image);
  labelZongMen = node(Label);
  boxName = node(Node);
  imageXianZun = node(Image);
  /** Events recolour it. */
  labelName = node(Label);
  imageNpcName = node(Image);
  imageHpBg = node(Image);
  hpBar = node(CustomProgressBar);
  talkPrefab = prefab();

  /**
   * The bubbles on show. Their timers belong to the bubbles and not to this script, so clear()
   * needs this set to find and return them.
   */
  readonly #bubbles = new Set<Node>();
  /** How high the prefab has the name and the life bar, over a person of scale 1. */
  #heights: { name: number; bar: number } | undefined;

  /** Sets all that it shows, so that nothing is left of whom the node showed before. */
  initScript(): void {
    const vo = this.node.getElementVo();
    // A cell becomes pixels first, and an NPC row's offset is then added in pixels. Cell (10, 5)
    // without an offset gives (672, 352).
    const { x, y } = MapPathUtil.logic2Pixel(vo.logicPos.x, vo.logicPos.y);
    const offset = vo.cfgNpc?.posOffset;
    this.node.position.set(x + (offset?.x ?? 0), y + (offset?.y ?? 0));
    this.node.shadow.visible = !vo.isEffect();

    this.#initAvatars(vo);
    // A person's height serves until the body has been drawn. The avatars must exist by now, since
    // the next step asks for the body.
    this.#setStature(PERSON_HEIGHT, vo.scale);
    // A fox is half as tall as a player, and a boss would have its life bar across its face.
    if (!vo.cfgData) {
      // The top of the content lies above the feet and so is negative; the minus sign turns it
      // into a height. Players, and NPCs that show a player, have cfgData and keep the height of a
      // person.
      this.node.getAvatarBody()?.whenShown(body => this.#setStature(-body.contentBounds.top, vo.scale));
    }
    this.#initName(vo);
    this.#initTitle(vo);
    this.#initHp(vo.customData?.hpPercentage ?? 0);
    const dialogueId = ArrayUtil.randomOneInArray(vo.customData?.dialogueIds ?? []);
    if (dialogueId !== undefined) this.showTalk(dialogueId);
  }

  /** A mark that is shown already is not prolonged. */
  showBattleStatus(): void {
    if (this.node.getAvatarStatus()) return;
    const mark = MovieClip.create(BATTLE_MARK, LoadGroup.Map);
    mark.showAction('mc', true);
    this.node.setAvatarStatus(mark);
    this.node.getElementVo().updateStatus(SceneElementStatus.Battle);
    // Bound to this script, so clear() cancels it and it can't run for the next figure that the
    // pooled node shows.
    timers.once(this, BATTLE_MARK_MS, this.#endBattleStatus);
  }

  showTalk(dialogueId: number): void {
    const dialogue = ServiceCenter.cfgService.battleContainer.getDialogueDefine(dialogueId);
    if (!dialogue) return;
    const bubble = GamePool.shared.getItemByCreateFun(PoolSign.BattleTalkPrefab, () =>
      this.talkPrefab.create(),
    );
    bubble.getComponent(BattleTalkScript)?.setTalk(dialogue.cfgData.talk);
    bubble.y = TALK_Y;
    // Adding a layer to the parent it already has moves it to the end of that parent's children,
    // which are drawn in order.
    const layer = this.node.avatarEffect;
    this.#bubbles.add(layer.addChild(bubble));
    // Other figures' spirits float in the same container.
    layer.parent?.addChild(layer);
    // Bound to the bubble, so that several bubbles over one figure each run their own time.
    timers.once(bubble, TALK_MS, () => this.#endTalk(bubble));
  }

  clear(): void {
    // #endTalk deletes from the set under iteration. A Set allows that and still visits the rest.
    for (const bubble of this.#bubbles) this.#endTalk(bubble);
    timers.clearAll(this);
    // A node in the pool must not keep the map's pictures loaded.
    for (const image of [this.imageNpcTitle, this.imageXianZun, this.imageNpcName]) image.skin = '';
  }

  #initAvatars(vo: SceneElementVo): void {
    const element = this.node;
    const create = (part: AvatarPart, id: number) => {
      const info = mapAvatarInfo(part, id, vo.mountLookType);
      info.setDirection(vo.direction);
      if (part === AvatarPart.Sprite) info.updateActionType(AvatarAction.Move);
      return Avatar.create(DragonBonesRes.shared.defaultTemplet, info);
    };

    if (vo.hasMount()) element.setAvatarMountBody(create(AvatarPart.MountBody, vo.mountAvatarId));
    // The head is a second avatar with the mount's own id, apart from the body so that the rider
    // can be drawn between the two.
    if (vo.mountLookType === MountLookType.HeadBody) {
      element.setAvatarMountHead(create(AvatarPart.MountHead, vo.mountAvatarId));
    }
    const body = create(AvatarPart.Body, vo.avatarId);
    // Only the body takes the scale here; the other parts keep theirs.
    body.scale.set(vo.scale);
    element.setAvatarBody(body);
    // Must come after setAvatarBody, because a node has one parent and the last to add it wins.
    if (vo.isExit()) element.avatarBodyLayerDown.addChild(body);
    if (vo.wingAvatarId > 0) element.setAvatarWind(create(AvatarPart.Wind, vo.wingAvatarId));
    if (vo.spriteAvatarId > 0) element.setAvatarSprite(create(AvatarPart.Sprite, vo.spriteAvatarId));
    if (vo.weaponAvatarId > 0) element.setAvatarWeapon(create(AvatarPart.Weapon, vo.weaponAvatarId));
  }

  /**
   * Shifts name and life bar by the difference from a person, then scales. A body 73 high at scale
   * 1.2 gives taller = -73, so a bar that the prefab has at 150 goes to (150 - 73) * 1.2 = 92.4.
   */
  #setStature(height: number, scale: number): void {
    // Read once only: afterwards `bottom` holds a computed value, and reading it again would add
    // one figure's correction to the next one's.
    this.#heights ??= { name: this.boxTop.bottom ?? 0, bar: this.imageHpBg.bottom ?? 0 };
    const taller = Math.round(height - PERSON_HEIGHT);
    this.boxTop.bottom = (this.#heights.name + taller) * scale;
    this.imageHpBg.bottom = (this.#heights.bar + taller) * scale;
  }

  #initName(vo: SceneElementVo): void {
    this.boxTop.visible = !vo.isExit() && !vo.isEffect();
    this.boxName.visible = !vo.isBaseNpc();
    this.labelName.text = vo.name;
    this.labelName.color = nameColourOf(vo);
    this.labelZongMen.text = sectLineOf(vo);
    this.labelZongMen.visible = this.labelZongMen.text !== '';
    const riderLift = vo.hasMount() ? NAME_LIFT.rider : 0;
    // y grows downwards, hence the minus. The champion's lift replaces the rider's and isn't added
    // to it: 80, not 110.
    this.node.avatarName.y = -(isChampion(vo) ? NAME_LIFT.champion : riderLift);
  }

  #initTitle(vo: SceneElementVo): void {
    const { userContainer } = ServiceCenter.cfgService;
    // The champion NPC has its title and label from the player whom it shows. Other NPCs bear
    // neither, even if they show a player.
    const bearer = vo.isPlayer() || isChampion(vo) ? vo : undefined;
    const office = vo.isBaseNpc() ? vo.cfgNpc?.cfgData.info : undefined;
    show(
      this.imageNpcTitle,
      userContainer.getTitleDefine(bearer?.titleId)?.res ?? mainPicture(office?.titleRes),
    );
    // Set for both cases, since the pooled image may still have the other one's scale.
    this.imageNpcTitle.scale.set(office ? 1 : TITLE_SCALE);
    show(this.imageXianZun, userContainer.getLabelDefine(bearer?.label)?.titlePath);
    show(this.imageNpcName, mainPicture(office?.nameRes));
  }

  /**
   * An NPC without a record comes with 0 and has no bar. The bar itself counts from 0 to 1, so 40
   * becomes 0.4.
   */
  #initHp(percentage: number): void {
    this.node.avatarHp.visible = percentage > 0;
    this.hpBar.value = percentage / 100;
  }

  #endBattleStatus(): void {
    this.node.getElementVo().updateStatus(SceneElementStatus.Common);
    // With the mark gone, showBattleStatus() accepts a new fight again.
    this.node.setAvatarStatus(undefined);
    ServiceCenter.mapService.dispatchEvent(MapEventNames.SceneChange);
  }

  #endTalk(bubble: Node): void {
    this.#bubbles.delete(bubble);
    GamePool.shared.recover(PoolSign.BattleTalkPrefab, NodeRecoverUtil.recoverNode(bubble));
  }
}

function isChampion(vo: SceneElementVo): boolean {
  return vo.cfgNpc?.cfgData.id === CHAMPION_NPC;
}

/**
 * Sect and post joined by a dot, as in "青云门.门主"; the sect alone if the post has no row. The empty
 * text makes #initName hide the label.
 */
function sectLineOf(vo: SceneElementVo): string {
  if (!vo.isPlayer() || !vo.cfgData?.sectName) return '';
  const { sectName, sectJob } = vo.cfgData;
  const job = ServiceCenter.cfgService.sectContainer.getSectPowerDefine(sectJob);
  return job ? `${sectName}.${job.cfgData.name}` : sectName;
}

/**
 * Missing and empty names both give undefined, by which show() hides the image.
 */
function mainPicture(res: string | undefined): string | undefined {
  return res ? atlasPicture(`main/${res}`) : undefined;
}

/** An image without a picture leaves no gap in its row or column. */
function show(image: Image, skin: string | undefined): void {
  image.skin = skin;
  image.visible = skin !== undefined;
}

import { LoadGroup } from '@/core/const/LoadGroup';
import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { ScreenUtil } from '@/core/util/ScreenUtil';
import { Image, Node, node, prefab, Script } from '@/engine';
import { mainScreen } from '@/game/view/mainScreen';
import type { msgBattle } from '@/generated/messages';
import { MapUIBase } from '../map/MapUIBase';
import { BattlePosUtil } from './BattlePosUtil';
import { BattleElementVo } from './element/BattleElementVo';
import type { BattleElementRuntime, BattleElements } from './runtime/BattleElementRuntime';

/** What a fighter needs to either side of its place. */
const ELBOW_ROOM = 56;
/** From so many fighters on, they are drawn smaller, so that those behind are seen. */
const CROWD = { size: 12, stature: 0.78 };
/** Between the two camps, from the middle of the screen. */
const FIELD_MIDDLE = { x: 40, y: 80 };

/** The ground of a battle or a capture, with its fighters. While it is open the map under it sleeps. */
export class BattleFieldScript extends Script {
  Main = node(Node);
  imageBg = node(Image);
  AvatarShaderLayer = node(Node);
  AvatarDownLayer = node(Node);
  AvatarMiddleLayer = node(Node);
  AvatarUpLayer = node(Node);
  AvatarEffectLayer = node(Node);
  AvatarHpBarLayer = node(Node);
  AvatarNameLayer = node(Node);
  SkillEffectLayer = node(Node);
  AirLayer = node(Node);
  elementPrefab = prefab();

  #elements: Record<number, BattleElementRuntime> = {};

  /** Its values come in the order of their uids. */
  get elements(): BattleElements {
    return this.#elements;
  }

  /** Labels and effects come and go all the time; the renderer must not list the figures anew for each of them. */
  override onAwake(): void {
    const layers = [
      this.AvatarMiddleLayer,
      this.AvatarEffectLayer,
      this.AvatarNameLayer,
      this.SkillEffectLayer,
      this.AirLayer,
    ];
    for (const layer of layers) layer.enableRenderGroup();
  }

  /** For a window's `prepare`: builds the fighters that `open` will need, which would hold the page for long. */
  makeReady(units: readonly msgBattle.Unit[]): Promise<void> {
    return GamePool.shared.stock(PoolSign.BattleElement, units.length, () => this.elementPrefab.create());
  }

  open(units: readonly msgBattle.Unit[]): void {
    BattlePosUtil.pinCentre(true);
    const stature = units.length >= CROWD.size ? CROWD.stature : 1;
    for (const unit of units) this.#elements[unit.uid] ??= this.#createElement(unit, stature);
    this.AvatarMiddleLayer.sortChildrenBy((a, b) => a.y - b.y);
    this.#fit();
    this.listen(this.node, 'resize', this.#fit);

    mainScreen()?.mapScene?.sleep();
    showMapScreen(false)?.sleep();
    mainScreen()?.mainGuide?.hideGuideView();
  }

  close(): void {
    for (const element of Object.values(this.#elements)) element.recover();
    this.#elements = {};
    BattlePosUtil.pinCentre(false);
    DragonBonesRes.shared.clearGroup(LoadGroup.AvatarBattle);
    DragonBonesRes.shared.clearGroup(LoadGroup.SkillMoviceClip);

    mainScreen()?.mapScene?.wakeUp();
    showMapScreen(true)?.wakeUp();
    mainScreen()?.mainGuide?.showGuideView();
  }

  #createElement(unit: msgBattle.Unit, stature: number): BattleElementRuntime {
    const element = GamePool.shared.getItemByCreateFun(
      PoolSign.BattleElement,
      () => this.elementPrefab.create() as BattleElementRuntime,
    );
    element.setBattleVo(BattleElementVo.parse(unit));
    element.position.copyFrom(BattlePosUtil.getRealBattlePos(unit.place));
    const containers = {
      shadow: this.AvatarShaderLayer,
      down: this.AvatarDownLayer,
      middle: this.AvatarMiddleLayer,
      up: this.AvatarUpLayer,
      effect: this.AvatarEffectLayer,
      hpBar: this.AvatarHpBarLayer,
      name: this.AvatarNameLayer,
      skillEffect: this.SkillEffectLayer,
      air: this.AirLayer,
    };
    element.initContainer(containers, stature);
    return element;
  }

  /** Full ranks are wider than a phone, so the ground is moved, and shrunk if need be, until everybody is seen. */
  #fit(): void {
    const { width } = ScreenUtil.getSize();
    const middle = ScreenUtil.getCenterPos();
    const { centre } = BattlePosUtil;
    const xs = Object.values(this.#elements).map(
      one => BattlePosUtil.getRealBattlePos(one.getBattleVo().place).x,
    );
    const [left, right] = [Math.min(centre.x, ...xs) - ELBOW_ROOM, Math.max(centre.x, ...xs) + ELBOW_ROOM];
    const scale = Math.min(1, width / (right - left));
    this.Main.scale.set(scale);
    this.Main.x = Math.max(-left * scale, Math.min(middle.x - centre.x * scale, width - right * scale));
    this.Main.y = middle.y - centre.y * scale;
    this.imageBg.position.set(centre.x + FIELD_MIDDLE.x, centre.y + FIELD_MIDDLE.y);
  }
}

function showMapScreen(shown: boolean): MapUIBase | undefined {
  const screen = MapUIBase.current;
  if (screen) screen.node.visible = shown;
  return screen;
}

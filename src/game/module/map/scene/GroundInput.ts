import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { cellUnder } from '@/core/map/MapPathUtil';
import type { Point } from '@/core/util/MathUtil';
import { type Node, pointer, type Script, type Template, taps, timers } from '@/engine';
import { errand } from '@/game/view/errand';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MapUIBase } from '../MapUIBase';
import type { SceneElementRuntime } from '../runtime/SceneElementRuntime';
import type { RoleControl } from './RoleControl';
import type { SceneElements } from './SceneElements';

const LONG_PRESS_MS = 500;

export interface GroundSetting {
  ground: Node;
  joysticksPrefab: Template;
  elements: SceneElements;
  control: RoleControl;
}

/** Touches on the ground: a tap picks an element or a cell, a long press brings the joystick up. */
export class GroundInput {
  #isAsleep = false;
  #isJoyStickShown = false;
  /** The press under way, or the last one, has steered; its release is no tap. */
  #hasSteered = false;

  constructor(private readonly setting: GroundSetting) {}

  /** Listens for as long as the script lives. */
  listenWith(script: Script): void {
    const { ground, control } = this.setting;
    script.listen(ground, 'pointerdown', () => this.#onPress());
    script.listen(ground, 'pointertap', () => this.#onTap(ground.pointerPosition));
    // The finger may leave the glass over a button, or outside the page.
    script.listen(pointer, 'release', () => this.#letGo());
    script.listen(ServiceCenter.mapService, MapEventNames.SceneJoysticksChange, ({ data }) =>
      control.steer(data),
    );
  }

  sleep(): void {
    this.#isAsleep = true;
    this.#letGo();
  }

  wakeUp(): void {
    this.#isAsleep = false;
  }

  #onPress(): void {
    if (this.#isAsleep || this.#isJoyStickShown) return;
    this.#hasSteered = false;
    timers.once(this, LONG_PRESS_MS, this.#showJoySticks);
  }

  #onTap(point: Point): void {
    if (this.#isAsleep || this.#hasSteered) return;
    const { control } = this.setting;
    const isSentOff = errand.isOn;
    // It was meant for what has led him to this map, and lay there before.
    if (isSentOff && control.clickTarget === undefined && taps.current?.isEarly) return;
    const hit = this.#elementAt(point);
    // A tap on another player sends the role nowhere.
    if (!hit?.getElementVo().isPlayer()) errand.end();
    if (hit?.getElementVo().isNpc()) errand.begin();
    if (hit) control.handleClick(hit);
    else if (!control.roleMoveTo(cellUnder(point)) && isSentOff) control.halt();
  }

  #elementAt({ x, y }: Point): SceneElementRuntime | undefined {
    const { npcs, players } = this.setting.elements;
    const isOnFigure = (element: SceneElementRuntime) => element.getClickRect().contains(x, y);
    const npc = npcs.find(npc => npc.canClick() && (isOnFigure(npc) || npc.getElementRect().contains(x, y)));
    return npc ?? players.find(isOnFigure);
  }

  #showJoySticks(): void {
    const screen = MapUIBase.current;
    // A second finger's press has no release that the pointer tells of.
    if (!screen || !pointer.isDown) return;
    this.#isJoyStickShown = true;
    this.#hasSteered = true;
    errand.end();
    screen.showJoySticks(this.setting.joysticksPrefab);
    this.setting.elements.role?.setJoyStickCtr(true);
  }

  #letGo(): void {
    timers.clearAll(this);
    if (!this.#isJoyStickShown) return;
    this.#isJoyStickShown = false;
    MapUIBase.current?.hideJoySticks();
    this.setting.elements.role?.setJoyStickCtr(false);
    // The other thumb may have sent him to somebody since.
    if (this.setting.control.clickTarget === undefined) this.setting.control.halt();
  }
}

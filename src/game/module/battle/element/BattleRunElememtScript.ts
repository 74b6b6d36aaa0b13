/*
 * Moves a fighter's head along the run bar as its `runValue` nears the runway, and makes it glow
 * on arrival. `initBattleVo` and `initRunAway` must come before `initContainer`, which draws at
 * once. The icon and the rest of the node lie in separate layers until `recover` joins them again
 * for the pool.
 */
import { atlasPicture } from '@/config/rows/paths';
import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { Image, Node, node, Script } from '@/engine';
import type { BattleElementVo } from './BattleElementVo';

const QUALITIES = 6;
const RUNNING_SCALE = 0.8;

/** One fighter on the run bar, which places his head: attackers run above it, defenders below. The dead leave it. */
export class BattleRunElememtScript extends Script {
  spriteIcon = node(Node);
  boxHead = node(Node);
  imageGlow = node(Image);
  imageIcon = node(Image);
  imageFrame = node(Image);

  #vo: BattleElementVo | undefined;
  #runway = 0;
  #barWidth = 0;

  initBattleVo(vo: BattleElementVo): void {
    const row = vo.getCfgDefine();
    const quality = row?.cfgData.qual ?? 1;
    this.#vo = vo;
    this.imageIcon.skin = row?.fightIconPath;
    // Frames of defenders follow those of attackers: quality 3 takes picture 3 or 9.
    this.imageFrame.skin = atlasPicture(`battle/pic_kuang${vo.isAttacker ? quality : QUALITIES + quality}`);
  }

  getBattleVo(): BattleElementVo | undefined {
    return this.#vo;
  }

  initRunAway(runway: number): void {
    this.#runway = runway;
  }

  /** Joins the bar. */
  initContainer(iconLayer: Node, nameLayer: Node): void {
    this.#barWidth = iconLayer.width;
    nameLayer.addChild(this.node);
    iconLayer.addChild(this.spriteIcon);
    this.onUpdate();
  }

  override onUpdate(): void {
    const vo = this.#vo;
    if (!vo) return;
    if (vo.hp <= 0) {
      this.recover();
      return;
    }
    const hasArrived = vo.runValue >= this.#runway;
    const icon = this.spriteIcon;
    // On a runway of 1000 and a bar of 400, a value of 250 stands at 100; a negative one stays at
    // 0.
    this.node.x = hasArrived ? this.#barWidth : Math.max(0, vo.runValue / this.#runway) * this.#barWidth;
    // Whoever acts comes before those on its heels.
    if (hasArrived && !this.imageGlow.visible) icon.parent?.addChild(icon);
    icon.scale.set(hasArrived ? 1 : RUNNING_SCALE);
    this.boxHead.y = vo.isAttacker ? -this.boxHead.height : 0;
    this.imageGlow.visible = hasArrived;
  }

  recover(): void {
    // A second call finds no vo, so the node can't enter the pool twice.
    if (!this.#vo) return;
    this.#vo = undefined;
    this.imageIcon.skin = '';
    NodeRecoverUtil.recoverNode(this.node).addChild(NodeRecoverUtil.recoverNode(this.spriteIcon));
    GamePool.shared.recover(PoolSign.BattleRunElement, this.node);
  }
}

/** A feature played by taps on its real windows, against the local world. */

import type { ItemRef } from '@/core/const/items';
import { type Node, pointer } from '@/engine';
import { RedBallScript } from '@/game/module/core/redball/RedBallScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideEvents, GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { openGame } from './game';
import { beforeAnswers } from './localLine';
import { Session } from './services';

/** The `Game` of an account on an empty screen, with all that a played test asks and does. */
export async function play(
  account: Parameters<typeof openGame>[0] = 'rich',
  { inStory = false, mainScreen = inStory }: Parameters<typeof openGame>[1] = {},
) {
  const game = await openGame(account, { mainScreen, inStory });
  const session = new Session(game.world);
  const triggers: string[] = [];
  GuideManager.getInstance().addEventListener(GuideEvents.Trigger, ({ data: { trigger, param } }) => {
    triggers.push(param === undefined ? trigger : `${trigger} ${param}`);
  });

  function need(target: string) {
    const node = game.find(target);
    if (!node) throw new Error(`There is no "${target}" among: ${game.texts().join(' | ')}`);
    return node;
  }
  const nodeOf = (target: string | Node) => (typeof target === 'string' ? need(target) : target);

  return Object.assign(game, {
    session,
    /** What the guide has been told, as "trigger" or "trigger parameter". */
    triggers,

    async gm(...words: unknown[]): Promise<void> {
      await session.gm(...words);
      await game.settle();
    },

    /** The texts shown in and below a node: `read('ShopItem#0')`. */
    read: (target: string): string[] => vantreth.texts(need(target)),

    /** Whether a red dot shines on that button, once the dots have been looked at. */
    async isLit(button: string | Node): Promise<boolean> {
      await game.pass(300, 100);
      return nodeOf(button).nodes.some(part => part.visible && part.getComponent(RedBallScript));
    },

    /** A finger that comes down wherever the target is by now, and not as a first tap. */
    async touch(target: string | Node): Promise<void> {
      const node = nodeOf(target);
      const { x, y } = node.toGlobal({ x: node.width / 2, y: node.height / 2 });
      pointer.press(x, y);
      pointer.release(x, y);
      await game.settle();
    },

    /** Two taps before any answer. */
    async doubleTap(target: string, second = target): Promise<void> {
      for (const node of [target, second].map(need)) pointer.tap(node);
      await game.settle();
    },

    /** What a player does on a slow line, before anything that the world says has reached him. */
    async beforeAnswers(steps: () => Promise<void>): Promise<void> {
      await beforeAnswers(steps);
      await game.settle();
    },

    /** An impatient finger: quick taps where the target is, whatever lies there by then. */
    async tapHastily(target: string, taps = 6): Promise<void> {
      pointer.tap(need(target));
      const { x, y } = pointer.position;
      for (let again = 1; again < taps; again++) {
        await game.pass(300);
        pointer.press(x, y);
        pointer.release(x, y);
      }
      await game.settle();
    },

    /** The fields of each request of a type that went out. */
    sent: (type: { command: string }) => session.sent(type.command),
    owned: (item: Pick<ItemRef, 't' | 'id'>) => MaterialUtil.getMeterialCount(item),
    isOpen: (viewId: number) => LocationUtil.shared.isLoctionOpen(viewId),
  });
}

/** The player's power as the client knows it. */
export const power = () => ServiceCenter.playerService.userInfo.power;

export type Play = Awaited<ReturnType<typeof play>>;

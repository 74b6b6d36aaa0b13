/*
 * Shows a finished duel and hands control back when the player or the countdown ends it. On
 * enabling, the result picks one of two sets of pictures and sound, the rewards are laid out, and
 * the sentence about the opponent is built as markup. The button and the end of the countdown both
 * lead to one finishing step, which closes the popup and then runs the caller's callback.
 */
import { BattleResult } from '@/core/const/battle/battle';
import { ColorConfig } from '@/core/const/ColorConfig';
import { LocationIds } from '@/core/const/LocationIds';
import { GameSound } from '@/core/GameSound';
import { LANG } from '@/core/text/LANG';
import { Button, escapeMarkup, Image, Label, loader, Node, node, RichText } from '@/engine';
import { HtmlTextUtil } from '@/game/view/HtmlTextUtil';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { countDown } from '../kit/countDown';
import { MaterialListScript } from '../material/MaterialListScript';
import { itemsOf, type RewardArgs, shortenForOneRow } from './rewards';

export interface ArenaResultArgs extends RewardArgs {
  result: BattleResult;
  /** The player's rank after the duel. */
  rank: number;
  diffRank: number;
  /** The opponent's. */
  name: string;
  /**
   * In seconds; missing or 0 gives the usual five.
   */
  showTime?: number;
  cb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonArenaResultView]: ArenaResultArgs;
  }
}

const SECONDS = 5;
const WIN = {
  title: 'texture/bigImage/bg_clear.png',
  ground: 'atlas/common/p9g_jiangli1.png',
  bar: 'atlas/common/p9g_wzdi4.png',
  arrow: 'atlas/common/tb_jt2.png',
  sound: 'win.mp3',
};
const LOSS = {
  title: 'texture/bigImage/bg_fail.png',
  ground: 'atlas/common/p9g_failbg.png',
  bar: 'atlas/common/p9g_wzdi5.png',
  arrow: 'atlas/common/tb_jt3.png',
  sound: 'lost.mp3',
};

/**
 * The colour code must exist in ColorConfig, as the lookup is not checked for a missing entry.
 */
const span = (text: string, colorCode: number) =>
  HtmlTextUtil.analytText(text, { color: ColorConfig.getColor(colorCode)!, fontSize: 24, lineHeight: 30 });

/** How a duel in the arena ended: the opponent, the new rank and the rewards. */
export class CommonArenaResultScript extends ViewScriptBase<ArenaResultArgs> {
  containerBox = node(Node);
  titleIcon = node(Image);
  bgIcon = node(Image);
  titleBgIcon = node(Image);
  imageTitleWz = node(Node);
  arrowIcon = node(Image);
  rankLabel = node(Label);
  changerRankLabel = node(Label);
  titleDecLabel = node(RichText);
  materialListNode = node(MaterialListScript);
  rewardButton = node(Button);

  override onEnable(): void {
    const { result, rank, diffRank, showTime } = this.args;
    const won = result === BattleResult.Win;
    const look = won ? WIN : LOSS;
    const items = itemsOf(this.args, 'rewardId');
    shortenForOneRow(this.node, items);
    this.materialListNode.updataMaterials(items);
    this.titleIcon.skin = look.title;
    this.bgIcon.skin = look.ground;
    this.titleBgIcon.skin = look.bar;
    this.arrowIcon.skin = look.arrow;
    this.imageTitleWz.visible = won;
    this.rankLabel.text = `${LANG('common.rank')}:${rank}`;
    this.changerRankLabel.text = diffRank;
    this.titleDecLabel.text = this.#story(won);
    TweenUtil.viewPop(this.containerBox);
    GameSound.playSound(GameSound.getSoundUrl(look.sound));

    this.onClick(this.rewardButton, this.#finish);
    countDown(this, {
      from: showTime || SECONDS,
      lingers: true,
      show: seconds => {
        this.rewardButton.caption = `${LANG('Common.Reward')}(${seconds}s)`;
      },
      end: () => this.#finish(),
    });
  }

  /**
   * The title picture is taken off the node before its texture is released, so the node no longer
   * refers to it. The path is read first, because clearing the skin loses it.
   */
  override onDisable(): void {
    const title = this.titleIcon.skin;
    this.titleIcon.skin = '';
    loader.release(title);
  }

  /**
   * The name is escaped because it goes into rich text, where characters such as < would count as
   * markup. A win is one span in a single colour; a loss takes three, so that the name stands out
   * between the words around it.
   */
  #story(won: boolean): string {
    const name = escapeMarkup(this.args.name);
    if (won) return span(`${LANG('arena.battleWinDec')}&nbsp;&nbsp;${name}`, 50);
    return span(LANG('arena.wznibei'), 11) + span(name, 34) + span(LANG('arena.wzjibail'), 11);
  }

  /**
   * The callback runs after close, so it may open the next view. Closing the popup by any path
   * that skips this method doesn't run it.
   */
  #finish(): void {
    this.close();
    this.args.cb?.();
  }
}

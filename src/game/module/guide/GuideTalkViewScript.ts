import { leadPortrait, speakerPortrait } from '@/config/rows/paths';
import { PlayerSpeaker } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { ease, Image, Label, Node, node, nodes, timers, tweens } from '@/engine';
import { mainScreen } from '@/game/view/mainScreen';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

interface TalkArgs {
  round: number;
  /** Runs when the last line is over, and not when the story is skipped. */
  handler(): void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Guide.GuideTalkView]: TalkArgs;
  }
}

const SECONDS_A_LINE = 5;
const SLIDE = { distance: 300, ms: 600 };
const LEFT = 1;

/** The lines that are spoken before a round of the opening story's battle. */
export class GuideTalkViewScript extends ViewScriptBase<TalkArgs> {
  boxTouch = node(Node);
  /** The left one, then the right one; so too their parts. */
  sides = nodes(Node, 2);
  portraits = nodes(Image, 2);
  names = nodes(Label, 2);
  words = nodes(Label, 2);
  times = nodes(Label, 2);

  #index = -1;
  #seconds = 0;
  /** A line can't be tapped away while it still slides in or shakes the screen. */
  #settledIndex = -1;

  override onAwake(): void {
    this.onClick(this.boxTouch, () => this.#settledIndex === this.#index && this.#next());
  }

  override onEnable(): void {
    timers.every(this, 1000, this.#tick);
    this.#next();
  }

  #tick(): void {
    if (this.#seconds === 0) this.#next();
    else this.#count(this.#seconds - 1);
  }

  #count(seconds: number): void {
    this.#seconds = seconds;
    for (const label of this.times) label.text = `${seconds}s`;
  }

  #next(): void {
    const index = ++this.#index;
    const line = ServiceCenter.cfgService.coreContainer.getCGDefine(this.args.round)?.cfgData.story[index];
    if (!line) {
      this.close();
      this.args.handler();
      return;
    }
    const side = (line.type ?? LEFT) === LEFT ? 0 : 1;
    const { leadid, nick = '' } = ServiceCenter.playerService.userInfo;
    const isPlayer = line.icon === PlayerSpeaker;
    this.portraits[side].skin = isPlayer ? leadPortrait(leadid) : speakerPortrait(line.icon);
    this.names[side].text = isPlayer ? nick : line.name;
    this.words[side].text = line.des;
    this.#count(SECONDS_A_LINE);

    const settle = () => {
      this.#settledIndex = index;
    };
    for (const [each, box] of this.sides.entries()) {
      tweens.clear(box);
      box.visible = each === side;
    }
    this.sides[side].x = side === 0 ? -SLIDE.distance : SLIDE.distance;
    const shaken = line.shake ? mainScreen() : undefined;
    tweens.to(this.sides[side], { x: 0 }, SLIDE.ms, {
      ease: ease.backOut,
      done: shaken ? undefined : settle,
    });
    shaken?.shakeBattleLayer(settle);
  }
}

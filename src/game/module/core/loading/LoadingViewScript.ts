import { ResPath } from '@/core/const/ResPath';
import { LoadingStyle } from '@/core/const/views';
import { Box, Image, Label, node, Script, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';

/** The overlay lives as long as the game, and so has this large picture only while it shows it. */
const BACKDROP = `${ResPath.BigImageBase}bg_loading.jpg`;

/** The overlay of a wait. It swallows touches at once, but lets itself be seen only after a delay. */
export class LoadingViewScript extends Script {
  /** The whole screen, with a bar. */
  boxLoading1 = node(Box);
  /** The small waiting sign. */
  boxLoading2 = node(Box);
  imageBackdrop = node(Image);
  boxBg = node(Box);
  imageBar = node(CustomProgressBar);
  label = node(Label);

  #delay = 0;
  #style = LoadingStyle.Nomal;

  setParam(delayMs: number, style: LoadingStyle): void {
    this.#delay = delayMs;
    this.#style = style;
  }

  setProgress(value: number): void {
    if (this.#style === LoadingStyle.FullScene) this.imageBar.value = value;
  }

  setLabel(text: string): void {
    this.label.text = text;
  }

  override onAwake(): void {
    this.boxBg.fill = '#000000';
    this.boxBg.alpha = 0.6;
    this.node.touch = 'catch';
  }

  override onEnable(): void {
    this.boxLoading1.visible = false;
    this.boxLoading2.visible = false;
    if (this.#style !== LoadingStyle.Nomal) this.imageBackdrop.skin = BACKDROP;
    if (this.#delay > 0) timers.once(this, this.#delay, this.#reveal);
    else this.#reveal();
  }

  override onDisable(): void {
    timers.clearAll(this);
    this.imageBackdrop.skin = '';
  }

  #reveal(): void {
    const box = this.#style === LoadingStyle.Nomal ? this.boxLoading2 : this.boxLoading1;
    box.visible = true;
  }
}

import { ScreenAdapterConst } from '@/core/const/views';
import { ENGINE_VERSION, Script, stage, timers } from '@/engine';
import { device } from './platform/device';
import { page } from './platform/page';

const { DesignWidth, DesignHeight, DesignRatio, MaxDesignWidth } = ScreenAdapterConst;

/** Sizes its scene to the screen: a tall screen makes it taller than the design, a wide one wider. */
export class AdapterScene extends Script {
  /** The widest this scene may become. */
  adapterMaxWidth = 0;

  /** The stage's size at the last fit. */
  #fitted: { width: number; height: number } | undefined;

  override onAwake(): void {
    console.log(ENGINE_VERSION, '客户端版本:', page.global('gDate') ?? '');
    if (device.isMobile()) {
      stage.screenMode = 'vertical';
      page.holdStill();
    }
    this.adapter(true);
  }

  override onEnable(): void {
    this.listen(stage, 'resize', this.onResize);
  }

  private onResize(): void {
    timers.later(this, this.adapter, false);
  }

  private adapter(first: boolean): void {
    if (this.#fitted?.width === stage.width && this.#fitted.height === stage.height) return;

    const { width: across, height: down } = stage.windowSize;
    // A page that is still hidden has no size; the resize that shows it brings the next fit.
    const ratio = across && down ? down / across : DesignRatio;
    const isTall = ratio >= DesignRatio;
    const widest = this.adapterMaxWidth || MaxDesignWidth;
    const width = isTall ? DesignWidth : Math.min(Math.round(DesignHeight / ratio), widest);
    const height = isTall ? Math.round(DesignWidth * ratio) : DesignHeight;

    stage.scaleMode = isTall ? 'fixedwidth' : 'fixedheight';
    this.node.setSize(width, height);
    this.node.clip = !device.isMobile();
    this.#fitted = { width: stage.width, height: stage.height };
    if (first) this.#logSizes();
  }

  #logSizes(): void {
    console.log('舞台尺寸:', stage.width, stage.height);
    console.log('设计尺寸:', DesignWidth, DesignHeight);
    console.log('场景尺寸:', this.node.width, this.node.height);
    console.log('像素分辨率:', stage.windowSize.width, stage.windowSize.height);
    console.log('像素比:', stage.pixelRatio);
  }
}

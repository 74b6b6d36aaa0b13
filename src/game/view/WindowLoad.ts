import type { LocationDefine } from '@/config/rows/func';
import { ResPath } from '@/core/const/ResPath';
import { WindowKey } from '@/core/const/views';
import { ReleaseWatch } from '@/core/ReleaseWatch';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { createView, host, loader, type Node, registry, type Tap, taps, timers } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { OpeningArgs } from './ViewArgs';
import { type ReadyHandler, ViewScriptBase } from './ViewScriptBase';

/** What the component that a location row names must offer. */
interface WindowScript {
  setParam(args: object | undefined, ready: ReadyHandler): void;
}

const MOST_FAILURES = 2;
/** A server that has no such view may just be getting it. */
const LAPSE_MS = 10_000;
/** How often the server has lately said that it has no such view. */
export const loadErrorMap = new Map<string, number>();

/** One window on its way to the screen: its description is loaded, built and asked whether it is ready. */
export class WindowLoad {
  #view: Node | undefined;
  #abandoned = false;

  constructor(
    readonly row: LocationDefine,
    private readonly args: OpeningArgs | undefined,
    readonly answer: (view?: Node) => void,
    /** The player's tap that has asked for it. */
    private readonly tap: Tap | undefined,
  ) {}

  /** Whether the loading overlay covers the screen meanwhile. */
  get hasOverlay(): boolean {
    return (this.row.getTypeParam().ld || 1) === 1 && !this.args?.isUnasked;
  }

  /** The window, ready to be shown; none if it failed, refused or was abandoned. */
  async run(): Promise<Node | undefined> {
    try {
      // The news that the server answers nobody must not wait for its answer.
      if (!this.args?.isUnasked) await ServiceCenter.instance.repeatRefusedQueries();
      this.#view = await this.#create();
      taps.resume(this.tap);
      const isReady = this.#view && !this.#abandoned && (await this.#setUp(this.#view));
      taps.resume(this.tap);
      if (isReady) return this.#view;
    } catch (error) {
      host.reportError(error);
    }
    this.#view?.destroy();
    return undefined;
  }

  /** Tells whoever waits for it that it isn't coming. */
  async tellFailure(): Promise<void> {
    if (this.#abandoned || this.args?.isUnasked) return;
    if (!(await ReleaseWatch.shared.verdict)) Tips.shared.showTips(LANG('main.windowFailed'));
  }

  abandon(): void {
    this.#abandoned = true;
    this.#view?.destroy();
  }

  async #create(): Promise<Node | undefined> {
    const path = `${ResPath.ViewBase}${this.row.cfgData.path}.scene`;
    console.log('loadView:', path);
    const failed = loadErrorMap.get(path) ?? 0;
    if (failed < MOST_FAILURES) {
      const view = await createView(path);
      if (view) return view;
      if (loader.isMissing(path)) {
        loadErrorMap.set(path, failed + 1);
        timers.once(loadErrorMap, LAPSE_MS, () => loadErrorMap.delete(path));
      }
    }
    // Where nothing was loaded, nothing else has asked for the reason.
    else ReleaseWatch.shared.ask();
    console.error('面板打开失败:', path);
    void this.tellFailure();
    return undefined;
  }

  async #setUp(view: Node): Promise<boolean> {
    const { id, name } = this.row.cfgData;
    page.setGlobal(WindowKey.LastLocId, id);
    page.setGlobal(WindowKey.LastScriptName, name);
    const script = this.#scriptOf(view);
    const answer = script && (await new Promise(ready => script.setParam(this.args, ready)));
    if (answer === ResultCode.Error && !this.#abandoned) console.error('面板 initParam:', id);
    return answer !== ResultCode.Error;
  }

  #scriptOf(view: Node): WindowScript | undefined {
    const { scriptName } = this.row.cfgData;
    if (!scriptName) return view.getComponent(ViewScriptBase);
    if (!registry.get(scriptName)) console.error('未注册的脚本', scriptName);
    return view.getComponent<WindowScript>(scriptName);
  }
}

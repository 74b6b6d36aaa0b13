import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { CountdownScript } from '../kit/CountdownScript';
import { type NoticeResultArgs, NoticeResultBase } from './NoticeResultBase';

export interface PassResultArgs extends NoticeResultArgs {
  /** The line; for one that counts down, its words for the seconds left. */
  tips?: string | ((seconds: number) => string);
  /** The server time to which that one counts. */
  until?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonPassSucResultView]: PassResultArgs;
    [LocationIds.Common.CommonPassFailResultView]: PassResultArgs;
  }
}

/** How a run through a copy ended, with one line under the heading where there is one. */
export class PassResultBase extends NoticeResultBase<PassResultArgs> {
  lableDes = node(CountdownScript);
  imageBg = node(Node);

  override onAwake(): void {
    const { tips, until = 0 } = this.args;
    this.lableDes.node.visible = this.imageBg.visible = Boolean(tips);
    if (typeof tips === 'function') this.lableDes.until(until, { format: tips });
    else this.lableDes.node.text = tips ?? '';
  }
}

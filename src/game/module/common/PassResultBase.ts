import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node } from '@/engine';
import { type NoticeResultArgs, NoticeResultBase } from './NoticeResultBase';

export interface PassResultArgs extends NoticeResultArgs {
  tips?: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonPassSucResultView]: PassResultArgs;
    [LocationIds.Common.CommonPassFailResultView]: PassResultArgs;
  }
}

/** How a run through a copy ended, with one line under the heading where there is one. */
export class PassResultBase extends NoticeResultBase<PassResultArgs> {
  lableDes = node(Label);
  imageBg = node(Node);

  override onAwake(): void {
    const { tips } = this.args;
    this.lableDes.text = tips ?? '';
    this.lableDes.visible = Boolean(tips);
    this.imageBg.visible = Boolean(tips);
  }
}

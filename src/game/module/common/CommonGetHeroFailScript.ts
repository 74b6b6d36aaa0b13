/*
 * Sets the fixed text of a notice popup on awake, as it depends on no argument; everything else
 * about the popup comes from the shared base.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { type NoticeResultArgs, NoticeResultBase } from './NoticeResultBase';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonGetHeroFailView]: NoticeResultArgs;
  }
}

/** The pet that was to be caught has got away. */
export class CommonGetHeroFailScript extends NoticeResultBase<NoticeResultArgs> {
  labelDec = node(Label);

  override onAwake(): void {
    this.labelDec.text = LANG('common.getHeroFailDec');
  }
}

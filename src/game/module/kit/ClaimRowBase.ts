import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Button, Image, Label, Node, node, optional, taps } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { MaterialListScript } from '../material/MaterialListScript';
import { type ClaimState, itemsIn, type Reward, ROW_SKINS } from './claims';

export interface Claim {
  title: string;
  state: ClaimState;
  reward: Reward;
  progress?: readonly [reached: number, needed: number];
  /** A wide row has room for either this or the progress. */
  note?: string;
  icon?: string;
  /** Words for the gold and the dark button, in place of "领 取" and "前 往". */
  claimCaption?: string;
  goCaption?: string;
  claim(): unknown;
  /** Its function is closed, so that nothing can be earned or claimed yet, however far it has come. */
  isLocked?: boolean;
  /** Leads to where it is earned; without it an open row only says that it isn't reached. */
  go?(): void;
}

/** With one decimal where whole ten-thousands would be far from the truth: 15000 is "1.5万". */
function brief(count: number): string {
  if (count < 10_000 || count >= 100_000) return NumberUtil.num2Str(count, true, 10_000);
  return Math.floor(count / 1000) / 10 + LANG('Number.wang');
}

/** The script of a `ClaimRow`: a feature only describes its entry. */
export abstract class ClaimRowBase<Data> extends ListItemBase<Data> {
  imageRow = node(Image);
  imageIcon = optional(Image);
  labelTitle = node(Label);
  labelNote = node(Label);
  boxProgress = node(Node);
  bar = node(CustomProgressBar);
  labelProgress = node(Label);
  rewards = node(MaterialListScript);
  btnClaim = node(Button);
  btnGo = node(Button);
  labelWaiting = node(Label);
  imageDone = node(Image);

  protected override readonly onlyGives = true;

  protected abstract describe(data: Data): Claim;

  override onAwake(): void {
    this.onClick(this.btnClaim, async () => {
      await this.describe(this.data).claim();
      taps.movedUp(this.btnGo);
    });
    this.onClick(this.btnGo, () => this.describe(this.data).go?.());
  }

  override updateItem(): void {
    const claim = this.describe(this.data);
    const { title, state, reward, progress, note, icon, claimCaption, goCaption, isLocked } = claim;
    const canGo = claim.go !== undefined && !isLocked;
    this.imageRow.skin = ROW_SKINS[state];
    if (this.imageIcon) this.imageIcon.skin = icon;
    this.labelTitle.text = title;
    this.labelTitle.color = state === 'done' ? onPaper.quiet : onPaper.text;
    this.labelNote.text = note ?? '';
    this.boxProgress.visible = progress !== undefined;
    if (progress) this.#showProgress(...progress);
    this.rewards.updataMaterials(itemsIn(reward));
    this.btnClaim.caption = claimCaption ?? LANG('vip.get');
    this.btnGo.caption = goCaption ?? LANG('vip.go');
    this.btnClaim.visible = state === 'ready';
    this.btnGo.visible = state === 'open' && canGo;
    this.labelWaiting.text = LANG(isLocked ? 'common.unOpen' : 'common.notreached');
    this.labelWaiting.visible = state === 'open' && !canGo;
    this.imageDone.visible = state === 'done';
  }

  #showProgress(reached: number, needed: number): void {
    this.bar.value = reached / needed;
    this.labelProgress.text = `${brief(Math.min(reached, needed))}/${brief(needed)}`;
    // Words with a rim lie on the bar itself.
    if (!this.labelProgress.stroke)
      this.labelProgress.color = reached >= needed ? onPaper.good : onPaper.quiet;
  }
}

/*
 * Puts a message, an optional price and one or two buttons on top of the shared alert base. Its
 * type parameter lets an alert with further arguments extend it.
 */
import { type ItemRef, ResourceId } from '@/core/const/items';
import type { LocationIds } from '@/core/const/LocationIds';
import { AlertStyle } from '@/core/const/views';
import type { AlertOptions } from '@/game/view/AlertUtil';
import type { OpeningArgs } from '@/game/view/ViewArgs';
import { AlertScriptBase } from './AlertScriptBase';

export interface AlertArgs extends AlertOptions, OpeningArgs {
  /** The message, as markup. */
  des: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Core.AlertView]: AlertArgs;
  }
}

/**
 * The order must match that of vectorIconSkins, since an index found here picks the picture there.
 */
const CURRENCIES: readonly number[] = [ResourceId.Gold, ResourceId.Coin, ResourceId.Diamond];

/** The plain alert. */
export class AlertViewScript<Args extends AlertArgs = AlertArgs> extends AlertScriptBase<Args> {
  /** The pictures of gold, coin and diamond. */
  vectorIconSkins: string[] = [];

  protected override get price(): ItemRef | undefined {
    return this.args.m;
  }

  override onAwake(): void {
    super.onAwake();
    const { m, style } = this.args;
    // Any other resource gives index -1 and so no skin, and the base then leaves the picture as it
    // is.
    this.showMessage(500, m && { count: m.n, skin: this.vectorIconSkins[CURRENCIES.indexOf(m.id)] });
    if (style !== AlertStyle.SingleButton) return;
    this.btnCancel.visible = false;
    this.btnOk.centerX = 0;
  }
}

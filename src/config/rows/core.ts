import { row } from '../CfgDefine';
import { each, type Key, list, num, opt, plain, ref, shape, text } from '../column';
import { counter, items, jumpSteps } from './common';
import { strongIcon } from './paths';
import type { VipLimit } from './vip';

export class LangDefine extends row({ id: text, content: text }) {}

/** The `key` column is only a symbolic name: rows are found by their code. */
export class ErrorCodeDefine extends row({ key: text, code: num, desc: text }) {
  override get key(): string {
    return String(this.cfgData.code);
  }
}

/** The margins that a screen with a cut-out needs. */
export class NotchInSceneDefine extends row(each(['id', 'type', 'width', 'height', 'top', 'bottom'], num)) {}

export class JumpDefine extends row({ id: num, name: text, icon: text, guide: opt(jumpSteps) }) {
  get jumpName(): string {
    return this.cfgData.name;
  }

  get iconPath(): string {
    return strongIcon(this.cfgData.icon);
  }
}

/** A use counter. */
export class TimesDefine extends row(
  {
    id: num,
    max: opt(num),
    /** The column of the VIP table that holds the maximum of a counter without `max`. */
    vipMax: opt(plain<VipLimit>()),
    /** `recover` is the seconds after which one use comes back. */
    value: opt(shape({ dayReset: opt(num), recover: opt(num), recoverid: opt(counter) })),
    firstCost: opt(items),
    cost: opt(items),
    /** The counter of bought uses. */
    buyId: opt(counter),
    /** The columns of the two cards' rows that raise this counter. */
    zhizun: opt(plain<'longgong' | 'shenyu'>()),
    eternal: opt(plain<'expdungeon'>()),
  },
  'cost',
  'firstCost',
) {
  get max(): number {
    return this.cfgData.max ?? this.maxAt(this.cfg.live.vip());
  }

  maxAt(vip: number): number {
    const { max, vipMax } = this.cfgData;
    if (max != null || !vipMax) return max ?? 0;
    return this.cfg.vipTaskContainer.getVipMapDefine(vip)?.cfgData[vipMax] ?? 0;
  }
}

export class RuleTipsDefine extends row({ id: num, title: text, content: text }) {}

export class MailDefine extends row(
  {
    id: num,
    title: text,
    body: text,
    delete: opt(num),
    localIds: opt(list(ref('cfgJump'))),
  },
  'title',
  'delete',
) {
  /** The body with its numbered placeholders filled; those without a parameter stay. */
  getBody(params: readonly Key[] = []): string {
    return this.cfgData.body.replace(/\$\{(0|[1-9]\d*)\}/g, (placeholder, index) =>
      String(params[index] ?? placeholder),
    );
  }
}

export class ChatDefine extends row(
  { id: num, channel: list(num), chat: text, chat2: opt(text), guide: opt(jumpSteps) },
  'channel',
) {}

/*
 * Describes the rows of a sect: its levels and jobs, the feast, the beasts, the treasury, tasks
 * and escort cars. The classes mostly declare columns, and some add getters that turn an id or
 * icon into a path, several of them through sectPicture, which keeps to the `zongmen` folder of
 * the atlas. Rights and the mark of the top car are settled once when a row is built; paths and
 * value lists are worked out at each read.
 */
import { LANG } from '@/core/text/LANG';
import { row } from '../CfgDefine';
import { each, item, map, num, opt, ref, text } from '../column';
import { hero, reward, rewardRow, skill } from './common';
import { atlasPicture, bigImage, bigPhoto, commonSkeleton, itemIcon, qualityFrame } from './paths';
import { BASE_KEYS, base, valuesOf } from './properties';

const sectPicture = (name: string) => atlasPicture(`zongmen/${name}`);

/** A sect level; `managenum` holds the seats of each job. */
export class CropsDefine extends row({
  id: num,
  managenum: map(ref('cfgCropsPower'), num),
  max: num,
  cost: opt(num),
  task: num,
}) {}

/** The rights of a job. */
export class SectPowerDefine extends row({
  id: num,
  name: text,
  ...each(['apply', 'notice', 'upgrade', 'expel', 'enroll', 'beast', 'dismiss', 'transfer'], opt(num)),
}) {
  /**
   * Set while the row is being built, so cfgData must already be in place when the base
   * constructor returns. Only a 1 grants the right; an absent column gives false.
   */
  readonly isApply = this.cfgData.apply === 1;
  readonly isNotice = this.cfgData.notice === 1;
  readonly isUpgrade = this.cfgData.upgrade === 1;
  readonly isExpel = this.cfgData.expel === 1;
  readonly isEnroll = this.cfgData.enroll === 1;
  readonly isBeast = this.cfgData.beast === 1;

  /**
   * Pictures count from 0: job 1 has `wz_member0`.
   */
  get jobIconPath(): string {
    return sectPicture(`wz_member${this.cfgData.id - 1}`);
  }
}

/** A dish of the feast. */
export class CropsPartyDefine extends row({
  id: num,
  name: text,
  cost: item,
  contribute: num,
  party: num,
  money: num,
}) {}

/**
 * Picture number by the score a box needs; boxes not listed here take picture 1.
 */
const PARTY_BOX_PICTURES: Record<number, number> = { 30: 2, 60: 3 };

/** Keyed by the score it needs. */
export class CropsPartyBoxDefine extends row(rewardRow) {
  /**
   * The opened box that needs 60 gives `pic_boxon_3`; a closed one that needs 10 gives
   * `pic_boxoff_1`.
   */
  getPartyBoxPath(opened: boolean): string {
    return sectPicture(`pic_box${opened ? 'on' : 'off'}_${PARTY_BOX_PICTURES[this.cfgData.id] ?? 1}`);
  }
}

export class CropsBeastDefine extends row({
  id: num,
  name: text,
  icon: text,
  res: text,
  skill,
  unlock: num,
}) {
  get headPath(): string {
    return sectPicture(this.cfgData.icon);
  }

  /**
   * A big image named by the `res` column, while the head is named by `icon` and lies in the
   * sect's atlas folder.
   */
  get iconPath(): string {
    return bigImage(this.cfgData.res);
  }
}

/** Keyed "beast-level". */
export class CropsBeastUpgradeDefine extends row({ id: text, exp: num, ...base }) {
  get baseKeys() {
    return BASE_KEYS;
  }

  get baseValues(): number[] {
    return valuesOf(this.cfgData, BASE_KEYS);
  }
}

/** A box of the treasury. */
export class CropsBoxDefine extends row({ id: num, name: text, qual: num, icon: num, reward, score: num }) {
  get quaIconPath(): string {
    return qualityFrame(this.cfgData.qual);
  }

  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }
}

export class CropsTaskDefine extends row({ ...rewardRow, time: num, beastexp: num }) {}

export class CropsTaskDesDefine extends row({ id: num, title: text, icon: text }) {
  get iconPath(): string {
    return bigPhoto(this.cfgData.icon);
  }
}

export class CropsGuareDefine extends row({ id: num, score: num, contribu: num }) {}

/** `monster` holds the kills that it asks for besides the score. */
export class CropsGuareBoxDefine extends row({
  ...rewardRow,
  score: num,
  des: text,
  monster: opt(map(hero, num)),
}) {}

/** An escort car, by quality. */
export class EscortDefine extends row({
  ...rewardRow,
  ...each(['lucky', 'time', 'rob', 'cost', 'costItem'], num),
}) {
  /** No luck raises it further, and nobody can rob it. */
  readonly isTop = this.cfgData.lucky === 0;

  get carPath(): string {
    return commonSkeleton(`biaoche${this.cfgData.id}`);
  }

  get namePath(): string {
    return sectPicture(`wz_biaoche${this.cfgData.id}`);
  }

  /**
   * The number is joined to the text, not added: car 3 is called "3" followed by the words of
   * `escort.starcardec`.
   */
  get name(): string {
    return this.cfgData.id + LANG('escort.starcardec');
  }
}

export class EscortReportDefine extends row({ id: num, chat: text }) {}

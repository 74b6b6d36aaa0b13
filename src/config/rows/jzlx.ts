import { row } from '../CfgDefine';
import { each, item, list, num, opt, ref, text } from '../column';
import { hero, mapId, rankRewardRow, reward, rewardRow } from './common';
import { bossIcon } from './paths';

const stronghold = {
  id: num,
  name: text,
  colorcode: num,
  monsterrole: list(hero),
  number: num,
  bossrole: list(hero),
  map: mapId,
  chat: opt(list(num)),
  /** Of each pack of guards, for the local world. */
  power: num,
};

/** Keyed by the prosperity it needs. */
export class JZLXFlourishDefine extends row(rewardRow) {}

export class JZLXCityDefine extends row(
  {
    ...stronghold,
    ...each(['level', 'firstflourish', 'flourish', 'icon', 'playerrevive'], num),
    reward,
    bossrole2: hero,
    bossmap: mapId,
    cost: item,
  },
  'id',
  'bossrole2',
  'bossmap',
) {
  get iconPath(): string {
    return bossIcon(this.cfgData.icon);
  }
}

/** The central hall. */
export class JZLXLingxiaoDefine extends row(stronghold, 'id') {}

export class JZLXLingxiaoScoreDefine extends row(rankRewardRow) {}

export class JZLXNoticeDefine extends row({ id: num, body: text }) {}

/** Keyed by the city and a running number: "1-1". */
const cityRankReward = { ...rankRewardRow, id: text, city: ref('cfgJZLXCity') };

export class JZLXBOSSDefine extends row(cityRankReward) {}
export class JZLXCityScoreDefine extends row(cityRankReward) {}

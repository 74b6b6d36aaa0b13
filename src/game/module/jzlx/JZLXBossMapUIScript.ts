/*
 * Runs the fight against the island's boss, from entering its map to the way back to the main
 * view. The boss's life and end time come from the general war info, while the damage ranks, the
 * inspirings and the revival time come from the boss war. Changes of either lead to proceed, the
 * player's attacks go through challenge, and the reward message or the boss's absence ends the
 * stay.
 */
import type { JZLXCityDefine } from '@/config/rows/jzlx';
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { JZLXServiceEvents as Events } from '@/core/events/sect/JZLXServiceEvents';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Image, Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { showGain } from '@/game/view/showGain';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EventMapBase, FIRST_LOOK_MS } from '../battle/EventMapBase';
import type { Death } from '../battle/Revival';
import { showFight } from '../battle/showFight';
import { InspireButtonScript } from '../boss/InspireButtonScript';
import { addInspiring, USUAL_INSPIRING } from '../boss/inspiring';
import { CountdownScript, minutesAndSeconds } from '../kit/CountdownScript';
import { FieldRanksScript } from '../kit/FieldRanksScript';

const { Activity, Common, JZLX } = LocationIds;

// Registered once, when the module loads; the functions look the service up only when they are
// called.
addInspiring(BossType.JZLXBoss, {
  ...USUAL_INSPIRING,
  count: () => ServiceCenter.jzlxService.getBossWar().inspire,
  buy: () => ServiceCenter.jzlxService.juezhanlingxiaobossInspire(),
  changes: () => [ServiceCenter.jzlxService, Events.JuezhanlingxiaobossWarChange],
});

/**
 * Read anew at each use, since the boss can be gone by the next one.
 */
const boss = () => ServiceCenter.jzlxService.getJzlxInfo().bossBriefly;

/** The fight against the guardian boss of the own island. */
export class JZLXBossMapUIScript extends EventMapBase {
  bossIcon = node(Image);
  bossNameLabel = node(Label);
  bossHpImage = node(CustomProgressBar);
  bossHpLabel = node(Label);
  labSubTime = node(CountdownScript);
  ranks = node(FieldRanksScript);
  imageInspire = node(InspireButtonScript);
  imageReward = node(Node);

  #city!: JZLXCityDefine;

  /**
   * The check that costs no request comes first. The boss's city is read only after the entry has
   * been answered, and the view may have been destroyed during that wait, so this is checked
   * before the map opens.
   */
  protected override async prepare(): Promise<boolean> {
    const { cfgService, jzlxService } = ServiceCenter;
    if (!this.mayOpen()) return false;
    const hasEntered = await jzlxService.juezhanlingxiaoBossEnter();
    const city = cfgService.jzlxContainer.getCityDefine(boss()?.cityId);
    if (!hasEntered || !city || this.destroyed) return false;
    this.#city = city;
    this.openMap(city.bossmap);
    return true;
  }

  override onEnable(): void {
    const { cfgService, jzlxService } = ServiceCenter;
    this.listen(jzlxService, Events.JuezhanlingxiaobossWarChange, this.proceed);
    this.listen(jzlxService, Events.JuezhanlingxiaobossChange, this.proceed);
    // The awards are shown from the callback given to leave, so the reward belongs to the
    // departure and not to the running fight.
    this.listen(jzlxService, Events.JuezhanlingxiaobossReward, ({ data: { awards } }) =>
      this.leave(() => showGain(Common.RewardPanel, { materials: awards }, awards)),
    );
    // Whether a defeat is shown is decided when the battle's reply is handled, not at the click: a
    // player who is leaving by then does not see it.
    this.listen(jzlxService, Events.JueZhanLingXiaoNpcClick, () =>
      this.challenge(
        () => jzlxService.juezhanlingxiaobossBattle(),
        ({ battle }) => showFight(this, { battle, showsDefeat: !this.isLeaving }),
      ),
    );
    this.onClick(this.imageReward, () =>
      this.showHere(Activity.DailyActRankView, {
        rankDatas: cfgService.jzlxContainer.getJZLXBossRankRewardDefines(this.#city.id),
      }),
    );

    this.bossIcon.skin = this.#city.iconPath;
    this.bossNameLabel.text =
      cfgService.materialContainer.getHeroDefine(this.#city.bossrole2)?.cfgData.name ?? '';
    // Without a boss the end time counts as 0.
    this.labSubTime.until(boss()?.endTime ?? 0, { format: minutesAndSeconds });
    this.checkAutoFight!.selected = true;
    this.rest(FIRST_LOOK_MS);
    this.leaveWithSect();
    super.onEnable();
  }

  protected refresh(): void {
    // The defaults keep the division valid when there is no boss: 0 of 1 gives an empty bar and
    // 0%.
    const { hp = 0, hpmax = 1 } = boss() ?? {};
    const { leaderBoard, rank, hurt } = ServiceCenter.jzlxService.getBossWar();
    const format = (damage: number) => NumberUtil.num2Str(damage);
    this.bossHpImage.value = hp / hpmax;
    // Rounded up, so 1 life of 1000 still reads 1%, and 0% appears only when no life is left.
    this.bossHpLabel.text = `${Math.ceil((100 * hp) / hpmax)}%`;
    // The third argument is the player's own line; a rank of 0 is replaced by a word.
    this.ranks.show(leaderBoard, format, [rank || LANG('common.wu'), format(hurt)]);
    this.imageInspire.show({ bossType: BossType.JZLXBoss, bossId: this.#city.id });
    // The last state is drawn first, then a missing boss ends the stay.
    if (!boss()) this.leave();
  }

  /**
   * A revival time of 0 or none means that the player is not dead. The name is taken from the
   * label that onEnable has filled.
   */
  protected override death(): Death | undefined {
    const { jzlxService } = ServiceCenter;
    const { reliveTime } = jzlxService.getBossWar();
    if (!reliveTime) return undefined;
    return {
      name: String(this.bossNameLabel.text),
      reviveTime: reliveTime,
      costMaterial: this.#city.cfgData.cost,
      revive: () => jzlxService.juezhanlingxiaobossRelive(),
    };
  }

  protected goBack(): Promise<unknown> {
    return this.returnTo(JZLX.JZLXServiceMainView);
  }
}

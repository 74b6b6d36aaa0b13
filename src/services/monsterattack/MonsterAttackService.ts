import { MonsterAttackEventNames } from '@/core/events/contest/MonsterAttackEventNames';
import { msgGongcheng } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The monster siege. */
export class MonsterAttackService extends ServiceBase {
  /** Times are 0 where there is none. */
  readonly state = this.perLogin(() => ({
    endTime: 0,
    /** Names the row of the damage thresholds. */
    serverLevel: 0,
    /** The player's damage in this siege, and in his last fight. */
    hurt: 0,
    battleHurt: 0,
    reliveTime: 0,
    /** The wave, and when the next comes. */
    round: 0,
    refreshTime: 0,
    /** The ticks of the screen, which outlast it. */
    isAutoFight: false,
    isAutoRelive: false,
  }));

  override init(): void {
    super.init();
    this.onNotice('SCGongchengEnd', body => {
      this.state.endTime = body.endTime;
      this.dispatchEvent(MonsterAttackEventNames.NotifyGongChengEnd, body);
    });
    this.onNotice('SCGongchengNext', body => {
      Object.assign(this.state, { round: body.round, refreshTime: body.refreshTime });
      this.dispatchEvent(MonsterAttackEventNames.NotifyGongChengNest, body);
    });
    this.onNotice('SCGongchengStat', body => {
      this.state.hurt = body.hurt;
      this.dispatchEvent(MonsterAttackEventNames.NotifyGongChengStat, body);
    });
    this.startQuery(msgGongcheng.CSGongchengQuery, {}, reply => this.#keep(reply));
  }

  /** The server's level may have risen since the start. */
  query() {
    return this.ask(msgGongcheng.CSGongchengQuery, {}, reply => this.#keep(reply));
  }

  gongChengEnter() {
    return this.ask(msgGongcheng.CSGongchengEnter, {}, ({ hurt, reliveTime, round, refreshTime }) => {
      Object.assign(this.state, { hurt, reliveTime, round, refreshTime });
    });
  }

  relive() {
    return this.ask(msgGongcheng.CSGongchengRelive, {}, () => {
      this.state.reliveTime = 0;
    });
  }

  battle(npcUid: number) {
    return this.ask(msgGongcheng.CSGongchengBattle, { npcUid }, ({ hurt, reliveTime }) => {
      Object.assign(this.state, { battleHurt: hurt - this.state.hurt, hurt, reliveTime });
    });
  }

  #keep({ endTime, serverLevel }: msgGongcheng.SCGongchengQuery): void {
    Object.assign(this.state, { endTime, serverLevel });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    monsterAttackService: MonsterAttackService;
  }
}
registerService('monsterAttackService', MonsterAttackService, { place: 49 });

import { SectJob } from '@/core/const/social/social';
import type { msgSect } from '@/generated/messages';
import type { PlayerInfo } from '../player/PlayerInfo';
import { ServiceCenter } from '../ServiceCenter';

/** One member. Power and presence come from his card, a moment later. */
export class SectMemberInfo {
  uid = '';
  job = SectJob.Slave;
  totalDevete = 0;
  power = 0;
  logoutTime = 0;
  isOnline = false;

  parse(message: msgSect.Member): this {
    Object.assign(this, message);
    if (!message.uid) return this;
    const { playerService } = ServiceCenter;
    const keep = (player: PlayerInfo | undefined) => {
      if (player)
        Object.assign(this, {
          power: player.power,
          logoutTime: player.logoutTime,
          isOnline: player.isOnline,
        });
    };
    // What was known before keeps the list from being shuffled by every change of the sect.
    keep(playerService.getPlayer(this.uid));
    playerService.queryPlayer(this.uid, { power: true, logoutTime: true, isOnline: true }, keep);
    return this;
  }
}

/** The player's sect, or a row of the list of sects. */
export class SectInfo {
  sectUid = '';
  sectName = '';
  sectLevel = 1;
  wealth = 0;
  flag = 1;
  flagName = '';
  applyPower = 0;
  notice = '';
  memberPower = 0;
  leaderUid = '';
  isSystem = false;

  #members: SectMemberInfo[] = [];
  #memberNum?: number;
  #leaderName = '';

  /** Who is online first, and the stronger before the weaker. */
  get members(): SectMemberInfo[] {
    return this.#members.sort((a, b) => Number(b.isOnline) - Number(a.isOnline) || b.power - a.power);
  }

  get memberNum(): number {
    return this.#memberNum ?? this.#members.length;
  }

  get leaderName(): string {
    return this.isSystem ? '' : this.#leaderName;
  }

  /** Takes the fields that the message carries and leaves all others as they are. */
  parse(message: msgSect.Sect | msgSect.SectPlain): this {
    const { members, memberNum, leaderName, ...plain } = { ...message } as Partial<msgSect.Sect>;
    this.#memberNum = memberNum ?? this.#memberNum;
    this.#leaderName = leaderName ?? this.#leaderName;
    if (members) this.#members = members.members.map(member => new SectMemberInfo().parse(member));
    return Object.assign(this, plain);
  }

  getMemberInfo(uid: string): SectMemberInfo | undefined {
    return this.#members.find(member => member.uid === uid);
  }

  getLeaderName(handler: (name: string) => void): void {
    if (this.isSystem || this.leaderName) handler(this.leaderName);
    else if (this.leaderUid)
      ServiceCenter.playerService.queryPlayer(this.leaderUid, { nick: true }, player =>
        handler(player?.nick ?? ''),
      );
  }
}

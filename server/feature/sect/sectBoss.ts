/*
 * Runs the sect boss raids from the opening of their activity to the sharing of the spoils.
 * Opening sets the boss's life by the strength of the server's robots; then players strike by
 * request and robots strike on the tick, both lowering the same hp and credited to their sect.
 * After blows from either side, afterBlows announces the state and, once hp is 0, shares the
 * spoils and syncs the field. If the time runs out first, closing the activity shares them
 * instead, so the two ways exclude each other.
 */
import { ActType } from '@/core/const/activity/activity';
import { BossRefusal } from '@/core/const/contest/boss';
import { GameConst } from '@/core/const/GameConst';
import { SECT_BOSS_MAIL, SECT_BOSS_NPC } from '@/core/const/sect/sectBoss';
import { msgSectboss } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { SectRaid } from '../../boss/SectRaid';
import {
  buyInspire,
  contenderOf,
  powerOfRobot,
  relive,
  requireAlive,
  strikeDown,
} from '../../field/contenders';
import { EventField, type Place } from '../../field/EventField';
import { LAIR } from '../../field/posts';
import { strikeBoss } from '../../field/sharedBoss';
import { MINUTE } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import type { Server } from '../../kit/state';
import { gmNumbers } from '../../ledger/gmNumbers';
import { rewardItems } from '../../ledger/grant';
import { powerOfRole } from '../../ledger/power';
import {
  grantForSect,
  membersOf,
  onlineMembersOf,
  requireSect,
  type Sect,
  sectOf,
  sectsOn,
} from '../../ledger/sect/sects';
import { payOrMail } from '../../ledger/social/mail';
import { putUp } from '../../market/auctions';
import { nextLook } from '../../market/traders';

/** Of the challenger's own power. */
const MIGHT = 1.2;
/** The damage of a robot's attempt, of its power, give or take half; and the seconds between two. */
const ROBOT = { damage: 0.25, seconds: 30 };
/** What the robots would need without any player. */
const SECONDS_TO_FALL = 14 * 60;
/** The robots' attempts are counted, and told, this often. */
const BEAT_SECONDS = 3;
/**
 * With five sects of two or more robots each, ten would qualify and the cut to eight leaves out
 * the fifth sect. These limits concern the display alone; robots that aren't shown strike as well.
 */
const ROBOTS_SHOWN_A_SECT = 2;
const MOST_ROBOTS_SHOWN = 8;
/** How many times its lots a sect gets, by its rank; all others get them once. */
const LOTS_BY_RANK = [3, 2, 2];
const AUCTION_TIME = 30 * MINUTE;

const field = new EventField({
  isMap: (mapId, tables) => tables.bossContainer.getSectBossDefines().some(row => row.cfgData.map === mapId),
  foes(place) {
    // A boss that can't be fought yields no foe and no robots, which is how a sync after its fall
    // clears it from the field.
    const { canBeFought, row } = raidAt(place);
    return canBeFought
      ? [{ key: row.id, npcCid: SECT_BOSS_NPC, pos: LAIR, fields: { heroCid: row.role } }]
      : [];
  },
  robots(place) {
    const sects = raidAt(place).canBeFought ? sectsOn(place) : [];
    const shown = sects.flatMap(sect => robotsOf(place, sect).slice(0, ROBOTS_SHOWN_A_SECT));
    return shown.slice(0, MOST_ROBOTS_SHOWN).map(({ uid }) => uid);
  },
});

const kind = new ActivityKind(ActType.ActType10, {
  onOpen(server, actId) {
    const raid = raidOfActivity(server, actId);
    const robots = sectsOn(server).flatMap(sect => robotsOf(server, sect));
    // The sum starts at 1 so that a server without robots still gets a boss with some life.
    const power = robots.reduce((sum, robot) => sum + powerOfRobot(robot), 1);
    // In 840 seconds a robot makes about 28 attempts at a quarter of its power, so the life comes
    // to 7 times the summed power: a sum of 1,000,000 gives 7,000,000. Inspired robots or striking
    // players bring it down sooner.
    raid.begin(Math.ceil((power * ROBOT.damage * SECONDS_TO_FALL) / ROBOT.seconds));
    raid.announce();
    for (const role of server.turn.onlinePlayers(server.sid)) raid.tell(role);
  },
  onClose(server, actId) {
    const raid = raidOfActivity(server, actId);
    // At 0 the spoils were already shared when the boss fell; without this check they would be
    // paid twice.
    if (raid.state.hp > 0) shareSpoils(raid);
  },
});

/** The sect bosses: three a day, against which the sects of a server vie in damage. */
export default feature({
  activities: [kind],

  requests: [
    answer(msgSectboss.CSSectbossQuery, role => {
      const raids = SectRaid.all(role);
      return {
        allBoss: raids.map(raid => raid.record),
        allPlayer: raids.map(raid => raid.playerRecord(role)),
        allSect: raids.map(raid => raid.sectRecord(sectOf(role))),
      };
    }),

    answer(msgSectboss.CSSectbossLeadboard, (role, { bossId }) => ({
      leaderBoard: raidById(role, bossId).leaderBoard,
    })),

    answer(msgSectboss.CSSectbossBattle, (role, { bossId }) => {
      const { raid, sect } = joined(role, bossId);
      const { state, row } = raid;
      const own = contenderOf(state.contenders, role);
      requireAlive(own, role.now);
      const { battle, hurt } = strikeBoss(role, state, {
        monster: row.role,
        power: MIGHT * powerOfRole(role),
        inspired: 100 * inspiringOf(raid, sect),
      });
      // The credit has to come before afterBlows, since the sharing looks at the damage of each
      // contender and at the sect's rank.
      raid.credit(role, sect, hurt);
      // Whoever deals the final blow stays on his feet; otherwise an attempt puts the challenger
      // down for the row's playerrevive seconds.
      if (state.hp > 0) strikeDown(own, { now: role.now, seconds: row.playerrevive, shown: battle });
      field.showBlow(role, bossId);
      raid.tell(role);
      afterBlows(raid);
      return { battle };
    }),

    answer(msgSectboss.CSSectbossInspire, (role, { bossId }) => {
      const { raid, sect } = joined(role, bossId);
      buyInspire(
        role,
        raid.partyOf(sect),
        [GameConst.crops_boss_inspire_cost],
        GameConst.crops_boss_inspire_max,
      );
      // The inspiration is kept for the sect's party, not for the buyer, so its other online
      // members need the new figures too.
      for (const member of onlineMembersOf(role.turn, sect)) raid.tell(member);
    }),

    answer(msgSectboss.CSSectbossRelive, (role, { bossId }) => {
      const { raid } = joined(role, bossId);
      relive(role, raid.state.contenders[role.uid], [raid.row.cost]);
      raid.tell(role);
    }),
  ],

  gm: {
    sectboss: {
      param: '1 0',
      desc: '让各宗门把已开启的宗门BOSS打到剩余血量：ID 百分比',
      run(role, param) {
        const [bossId, percent] = gmNumbers(param, 2);
        const raid = raidById(role, bossId);
        if (!raid.canBeFought) refuse(ResultCode.ActivityClosed);
        if (percent < 0 || percent > 100) refuse(ResultCode.BadRequest);
        const least = Math.ceil((raid.state.hpmax * percent) / 100);
        // With a chance of 1 each robot strikes in every round until the mark is reached. The loop
        // also ends when nobody struck, as on a server without robots, and the next line then sets
        // the mark directly.
        while (raid.state.hp > least && robotsStrike(raid, 1, least));
        raid.state.hp = least;
        afterBlows(raid);
        return `${raid.row.name}还剩${percent}%`;
      },
    },
  },

  onTick(turn) {
    // Robots act in seconds divisible by 3. With one tick a second, a chance of 3 / 30 = 0.1 a
    // beat makes one attempt in 30 seconds on average.
    if (Math.floor(turn.now / 1000) % BEAT_SECONDS > 0) return;
    // Servers are gathered from the players online, so robots don't strike where nobody is logged
    // in.
    for (const sid of new Set(turn.onlinePlayers().map(role => role.sid))) {
      for (const raid of SectRaid.all({ turn, sid })) {
        if (raid.canBeFought && robotsStrike(raid, BEAT_SECONDS / ROBOT.seconds)) afterBlows(raid);
      }
    }
  },
});

/**
 * The field calls this for maps that passed isMap, which reads the same boss rows, hence no case
 * for a missing raid.
 */
const raidAt = (place: Place) => SectRaid.all(place).find(({ row }) => row.map === place.mapId)!;
const raidOfActivity = (server: Server, actId: number) =>
  SectRaid.all(server).find(({ row }) => row.actid === actId)!;
const raidById = (server: Server, bossId: number) =>
  SectRaid.all(server).find(({ row }) => row.id === bossId) ?? refuse(ResultCode.NotFound);

const inspiringOf = (raid: SectRaid, sect: Sect) =>
  GameConst.crops_boss_inspire_prop * raid.partyOf(sect).inspire;

/** One in five stays away. */
function robotsOf({ turn }: Server, sect: Sect): Role[] {
  // The order of the filters matters: the index must count robots alone. Of ten robots those at 4
  // and 9 drop out. Nothing here is random, so with unchanged membership the same robots set the
  // boss's life, are shown and strike.
  return membersOf(turn, sect)
    .filter(member => member.robot)
    .filter((_, index) => index % 5 < 4);
}

/** The living boss on whose field a member of a sect stands. */
function joined(role: Role, bossId: number): { raid: SectRaid; sect: Sect } {
  // The checks go from the general to the particular, so the player learns whether the event is
  // closed, he is on the wrong map, or the boss has already fallen.
  const raid = raidById(role, bossId);
  const sect = requireSect(role);
  if (!raid.isOpen) refuse(ResultCode.ActivityClosed);
  if (field.placeOf(role).mapId !== raid.row.map) refuse(BossRefusal.NotOnTheField);
  return raid.canBeFought ? { raid, sect } : refuse(BossRefusal.BossIsDown);
}

/** Each robot has its chance of an attempt; they leave the boss `least` of its life. Tells whether any struck. */
function robotsStrike(raid: SectRaid, chance: number, least = 0): boolean {
  const { state, place } = raid;
  const before = state.hp;
  for (const sect of sectsOn(place)) {
    for (const robot of robotsOf(place, sect)) {
      if (state.hp <= least || Math.random() >= chance) continue;
      // The last factor runs from 0.5 to just under 1.5, so an uninspired robot of power 10,000
      // hurts for 1,250 to 3,750.
      const blow = ROBOT.damage * powerOfRobot(robot) * (1 + inspiringOf(raid, sect)) * (0.5 + Math.random());
      // Capped by what is left above `least`, so hp ends exactly on the mark and the credited
      // damage adds up to what was really lost.
      const hurt = Math.min(state.hp - least, Math.ceil(blow));
      state.hp -= hurt;
      raid.credit(robot, sect, hurt);
    }
  }
  return state.hp < before;
}

function afterBlows(raid: SectRaid): void {
  raid.announce();
  if (raid.state.hp > 0) return;
  shareSpoils(raid);
  field.sync(raid.place.turn);
}

/** Only those who have fought and stayed are paid: at the boss's fall, or by mail when the time is up. */
function shareSpoils(raid: SectRaid): void {
  const { state, place, row } = raid;
  const present = field.people(place);
  for (const role of place.turn
    .onlinePlayers(place.sid)
    .filter(role => present.includes(role) || sectOf(role))) {
    // Online members of a sect who are elsewhere, or who did no damage, pass through with an empty
    // list: they still get the news of the boss's fall, but no items.
    const items =
      present.includes(role) && state.contenders[role.uid]?.hurt ? rewardItems(role, row.reward) : [];
    const { bossId, rank, joinNum } = raid.sectRecord(sectOf(role));
    const isFallen = state.hp === 0;
    const letter = { id: SECT_BOSS_MAIL, params: [row.name], awards: items };
    const awards = payOrMail(role, letter, isFallen, given => grantForSect(role, given));
    if (isFallen) role.push(msgSectboss.SCSectbossDead, { bossId, rank, joinNum, awards });
  }
  for (const sect of sectsOn(place)) auctionLots(raid, sect);
}

/** A robot stands in for the auction house as the seller. Where no player could bid, nothing is put up. */
function auctionLots(raid: SectRaid, sect: Sect): void {
  const { turn, sid } = raid.place;
  const { rank, joinNum } = raid.sectRecord(sect);
  // The last row whose min is reached wins, which relies on the rows rising by min. With fewer
  // participants than the lowest min there is no band and no auction.
  const band = turn.world.tables.bossContainer
    .getSectBossRewardDefines()
    .findLast(row => row.cfgData.min <= joinNum);
  const player = membersOf(turn, sect).find(member => !member.robot);
  if (!band || !player) return;
  const terms = {
    seller: turn.robots(sid)[0].uid,
    sect: sect.name,
    endTime: turn.now + AUCTION_TIME,
    lookAt: nextLook(turn.now),
  };
  for (const { id, n } of rewardItems(player, band.cfgData.reward)) {
    // Each lot holds a single item: 2 of an item for the first sect make 2 * 3 = 6 lots, for the
    // fourth sect 2. A rank outside the list falls back to 1.
    for (let left = n * (LOTS_BY_RANK[rank - 1] ?? 1); left > 0; left--)
      putUp(raid.place, { ...terms, itemCid: id });
  }
}

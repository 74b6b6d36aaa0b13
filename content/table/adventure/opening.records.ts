/*
 * Computes a fixed battle record for each possible lead, from a cast and a script of ten rounds.
 * The script gives only actors and losses; life totals, deaths, running distance and energy are
 * worked out from it. Nothing is random, so the same input gives the same record.
 */
import { SkillEffectId } from '@/config/rows/skillRules';
import { BattleCamp, BattleResult } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { artId, monsterId } from '../battle/monster.table';
import { LEAD_IDS, PARTNERS } from '../lineup/heroIds';
import { LEAD_SKILLS, partnerSkills } from '../lineup/heroSkills.table';

/** The opening story's battle: the lead of a former life and three legends fall before the Mystic Lady. */

const RUNWAY = 1000;
const FRAMES_A_RUN = 20;
/**
 * Losses are hundredths of this, even for the lady with eight times as much: her 664 hundredths
 * leave her standing.
 */
const LIFE = 900_000;

const partner = (name: string, place: number) => {
  // An unknown name finds nothing, and taking it apart throws on load.
  const { id, family } = PARTNERS.find(hero => hero.name === name)!;
  return { cid: id, place, art: partnerSkills(family)[1] };
};
const foe = (name: Parameters<typeof monsterId>[0], place: number) => ({
  cid: monsterId(name, 5),
  place,
  art: artId(name),
});

/**
 * The order of the keys gives the uids, from lead 1 to serpent 7. Places above 10 belong to the
 * defenders.
 */
const castFor = (lead: number) => ({
  lead: { cid: LEAD_IDS[lead], place: 8, art: LEAD_SKILLS[1], wingSkin: 6, spiritId: 7 },
  king: partner('轩辕昭', 2),
  prince: partner('敖烈', 4),
  knight: partner('夜无霜', 7),
  lady: { ...foe('九天玄女', 18), scale: 1.4, hpmax: 8 * LIFE },
  ogre: foe('赤炎鬼王', 12),
  serpent: foe('幽冥蛇皇', 14),
});

type Name = keyof ReturnType<typeof castFor>;

/** A round each: who casts, and how many hundredths of a full life each target loses. */
const SCRIPT: [actor: Name, losses: Partial<Record<Name, number>>][] = [
  ['ogre', { king: 21, prince: 24, knight: 18, lead: 12 }],
  ['prince', { ogre: 68 }],
  ['serpent', { knight: 33, lead: 17 }],
  ['knight', { ogre: 27, serpent: 31, lady: 29 }],
  ['king', { ogre: 42, serpent: 44, lady: 47 }],
  ['lady', { king: 38, prince: 41, knight: 36, lead: 22 }],
  ['lead', { serpent: 96, lady: 153 }],
  ['prince', { lady: 171 }],
  ['lead', { lady: 264 }],
  ['lady', { king: 187, prince: 193, knight: 176, lead: 212 }],
];

function recordFor(lead: number) {
  const cast = castFor(lead);
  const names = Object.keys(cast) as Name[];
  const uidOf = (name: Name) => names.indexOf(name) + 1;
  const units = names.map(name => {
    const { art, ...unit } = cast[name];
    const camp = unit.place > 10 ? BattleCamp.Definder : BattleCamp.Attacker;
    // `unit` is spread last so that the lady's own `hpmax` replaces the default.
    return {
      uid: uidOf(name),
      itemType: MaterialType.Hero,
      camp,
      hpmax: LIFE,
      speed: runOf(name, -1).speed,
      ...unit,
    };
  });
  // Carried from round to round, so the script must be worked through in order.
  const lives = new Map(units.map(({ uid, hpmax }) => [uid, hpmax]));

  const rounds = SCRIPT.map(([actor, losses], round) => {
    // Taken before the blows, so whoever falls this round still runs in it.
    const living = names.filter(name => lives.get(uidOf(name))! > 0);
    const blows = Object.entries(losses).map(([name, loss]) => {
      const uid = uidOf(name as Name);
      // The remainder roughens the round numbers: the king, uid 2, loses 189000 + 7142 = 196142 in
      // the first round.
      const hurt = (loss * LIFE) / 100 + ((uid * 3571 + round * 907) % 8999);
      lives.set(uid, lives.get(uid)! - hurt);
      const death = lives.get(uid)! <= 0 && { isDead: true, speed: 0, dist: 0 };
      return { uid, hurt, effectId: SkillEffectId.Strike, isCrit: loss > 60, isCrit2: loss > 180, ...death };
    });
    const uid = uidOf(actor);
    // The actor comes after the targets and goes back to the start with no energy.
    const activtes = [...blows, { uid, dist: 0, energy: 0 }];
    return {
      propertys: living.map(name => ({ uid: uidOf(name), ...runOf(name, round) })),
      attacks: [{ uid, skillId: cast[actor].art, defUids: blows.map(blow => blow.uid), activtes }],
    };
  });
  return { units, rounds, runway: RUNWAY, result: BattleResult.Lose };
}

/** Each runs, and gathers energy, at the pace that brings it to the end of the bar for its next turn. */
function runOf(name: Name, round: number) {
  const turns = SCRIPT.flatMap(([actor], index) => (actor === name ? index : []));
  const last = turns.findLast(turn => turn <= round) ?? -1;
  // Without another turn the goal lies past the script's end, so the bar never fills again.
  const next = turns.find(turn => turn > round) ?? SCRIPT.length + 1;
  // On its own turn a unit counts as arrived, where the fraction would give 0. The prince acts in
  // rounds 1 and 7, so in round 4 he is at 3 / 6, or 500.
  const share = turns.includes(round) ? 1 : (round - last) / (next - last);
  return {
    speed: Math.ceil(RUNWAY / (FRAMES_A_RUN * (next - last))),
    dist: Math.round(RUNWAY * share),
    energy: Math.round(GameConst.common_max_fire * share),
  };
}

/**
 * File names use the lead's position in `LEAD_IDS`, not its id.
 */
export default Object.fromEntries(LEAD_IDS.map((_, lead) => [`CGBattle${lead}.json`, recordFor(lead)]));

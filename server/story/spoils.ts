import { SOARING_CARD } from '@/core/const/activity/soaring';
import { type ItemRef, Quality, ResourceId } from '@/core/const/items';
import type { msgStory } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { holdsSoaringCard } from '../activities/soaringPass';
import { DAY, MINUTE } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import { grantOrSmelt, randomEquip } from '../ledger/equipment/equips';
import { grant, rewardItems } from '../ledger/grant';
import { levelOf } from '../ledger/level';
import { cards } from '../ledger/trade/cards';
import { chapterOf, stageOf } from './journey';

const CARD_BONUS = 0.5;
const RAISED_BY_CARD: number[] = [ResourceId.Exp, ResourceId.Coin, ResourceId.HeroExp];
const BLUE_SHARE = 0.2;
const AWAY = { least: 5 * MINUTE, most: DAY, fightMs: 15_000, fightsADrop: 30 };
/** The story's screen pauses so long between two fights. Some may come faster, as when a player presses on. */
const PACE = { fightMs: 5000, ahead: 100 };

/** The time that the paid idle fights would have taken, had they all kept the pace. */
const paid = roleState('storyPace', () => ({ until: 0 }));

/** Pays for a fight won in the present stage, and returns all that it brought: nothing, where fights come too fast. */
export function payForFight(role: Role, isBoss: boolean): ItemRef[] {
  if (!isBoss && !keepsPace(role)) return [];
  const { reward, bossReward } = stageOf(role);
  const items = rewardItems(role, isBoss ? bossReward : reward);
  const drops = !isBoss && 100 * Math.random() < chapterOf(role).drop ? [drop(role)] : [];
  const { awards, smelted } = grantOrSmelt(role, [
    ...items,
    ...cardExtra(role, items),
    ...soaringExtra(role, items),
    ...drops,
  ]);
  return [...awards, ...smelted];
}

/** Pays for the idle fights of an absence; a short one earns nothing. */
export function payForAbsence(role: Role, ms: number): Fields<msgStory.Hook> | undefined {
  if (ms < AWAY.least) return undefined;
  const hookTime = Math.min(ms, AWAY.most);
  const fights = Math.floor(hookTime / AWAY.fightMs);
  const items = rewardItems(role, stageOf(role).reward).map(item => ({ ...item, n: item.n * fights }));
  const drops = Array.from({ length: Math.floor(fights / AWAY.fightsADrop) }, () => drop(role));
  const { awards, smelted } = grantOrSmelt(role, [...items, ...soaringExtra(role, items), ...drops]);
  return {
    hookTime,
    chapterId: chapterOf(role).id,
    hookAwards: awards,
    decomposeAwards: smelted,
    zhizunAwards: grant(role, cardExtra(role, items)),
  };
}

function keepsPace(role: Role): boolean {
  const until = Math.max(paid(role).until, role.now) + PACE.fightMs;
  if (until > role.now + PACE.ahead * PACE.fightMs) return false;
  paid(role).until = until;
  return true;
}

function drop(role: Role): ItemRef {
  return randomEquip(role, levelOf(role), Math.random() < BLUE_SHARE ? Quality.Blue : Quality.Green);
}

function cardExtra(role: Role, items: readonly ItemRef[]): ItemRef[] {
  return cards(role).zhizun ? shareOf(items, CARD_BONUS) : [];
}

function soaringExtra(role: Role, items: readonly ItemRef[]): ItemRef[] {
  return holdsSoaringCard(role) ? shareOf(items, SOARING_CARD.storyBonus) : [];
}

function shareOf(items: readonly ItemRef[], share: number): ItemRef[] {
  const raised = items.filter(({ id }) => RAISED_BY_CARD.includes(id));
  return raised.map(item => ({ ...item, n: Math.floor(item.n * share) }));
}

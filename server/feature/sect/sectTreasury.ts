/*
 * Hands out the boxes that wait for a sect member and trades the score he has gathered for a fixed
 * reward. The requests share the one treasury that treasuryOf returns for the role: the query
 * shows it, a claim shrinks its claimBoxes, and an exchange lowers its boxScore. Payments add gift
 * boxes by way of giveGiftBox, and the 'rich' account is prepared through the same function, with
 * two boss boxes on top.
 */
import { GameConst } from '@/core/const/GameConst';
import { FIRST_GIFT_BOX, SectRefusal, SYSTEM_BOX_LEVEL } from '@/core/const/sect/sect';
import { TaskType } from '@/core/const/TaskType';
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { rewardItems } from '../../ledger/grant';
import { levelOf, vipOf } from '../../ledger/level';
import { giveBossBox, giveSectBox, treasuryOf } from '../../ledger/sect/sectBoxes';
import { grantForSect, requireSect } from '../../ledger/sect/sects';

/** A payment brings the best gift box whose score is within this many for each yuan. */
const SCORE_A_YUAN = 1.2;
/**
 * At 1.2 for each yuan, 328 yuan reach gift boxes with a score of up to 393.6.
 */
const RICH_PAYMENT = 328;

/** The treasury: boxes that one member earns for all, and the score that he gets for them. */
export default feature({
  requests: [
    answer(msgSect.CSSectboxQuery, role => {
      requireSect(role);
      const { claimBoxes, mineBoxes, boxScore } = treasuryOf(role);
      return { claimBoxes, mineBoxes, boxScore };
    }),

    answer(msgSect.CSSectboxClaim, (role, { boxUid }) => {
      // A role exactly at SYSTEM_BOX_LEVEL may still claim; the refusal starts above it.
      if (requireSect(role).isSystem && levelOf(role) > SYSTEM_BOX_LEVEL) refuse(SectRefusal.SystemBox);
      const { sectContainer } = role.tables;
      // A request without a boxUid asks for all boxes at once, which needs the VIP privilege.
      if (!boxUid && !mayClaimAll(role)) refuse(ResultCode.ConditionNotMet);
      const treasury = treasuryOf(role);
      const boxes = treasury.claimBoxes.filter(box => !boxUid || box.boxUid === boxUid);
      if (boxes.length === 0) refuse(SectRefusal.BoxGone);
      // The chosen boxes leave the list before their rewards are granted, so a repeated claim
      // finds nothing and is refused as BoxGone.
      treasury.claimBoxes = treasury.claimBoxes.filter(box => !boxes.includes(box));
      const items = boxes.flatMap(({ id }) =>
        rewardItems(role, sectContainer.getSectBoxDefine(id)!.cfgData.reward),
      );
      return { boxUids: boxes.map(box => box.boxUid), awards: grantForSect(role, items) };
    }),

    answer(msgSect.CSSectboxExchange, role => {
      requireSect(role);
      const treasury = treasuryOf(role);
      if (treasury.boxScore < GameConst.crops_box_gift_score) refuse(ResultCode.ConditionNotMet);
      treasury.boxScore -= GameConst.crops_box_gift_score;
      const awards = grantForSect(role, rewardItems(role, GameConst.crops_box_gift_score_reward));
      return { boxScore: treasury.boxScore, awards };
    }),
  ],

  onProgress(role, { kind, advance }) {
    if (kind === TaskType.Recharge) giveGiftBox(role, advance(0));
  },

  onPrepare(role, account) {
    if (account !== 'rich') return;
    giveGiftBox(role, RICH_PAYMENT);
    giveBossBox(role, 'lingxiao', levelOf(role));
    giveBossBox(role, 'shenjing', levelOf(role));
  },
});

/**
 * A row counts when its id is at or below the role's VIP level, so a privilege once reached stays
 * at higher levels.
 */
function mayClaimAll(role: Role): boolean {
  const levels = role.tables.vipTaskContainer.vipMap.values();
  return levels.some(({ cfgData }) => cfgData.cropsbox === 1 && cfgData.id <= vipOf(role));
}

/**
 * The highest score within the limit wins; a payment too small for every gift box gives nothing.
 */
function giveGiftBox(role: Role, yuan: number): void {
  const gifts = role.tables.sectContainer.sectBoxMap.values().map(row => row.cfgData);
  const [best] = gifts
    .filter(({ id, score }) => id >= FIRST_GIFT_BOX && score <= yuan * SCORE_A_YUAN)
    .sort((a, b) => b.score - a.score);
  if (best) giveSectBox(role, best.id);
}

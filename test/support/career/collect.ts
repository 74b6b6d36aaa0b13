/** What a player picks up wherever a red dot shows. */
import { isFunctionOpen } from '@server/ledger/functions';
import { journey, passedStages } from '@server/story/journey';
import {
  msgActivity,
  msgDailytask,
  msgMail,
  msgPlayer,
  msgRank,
  msgStory,
  msgViptask,
  msgZhaohuan,
} from '@/generated/messages';
import { TAKES_MS, type Visit } from './Visit';

export const SOARING_PASS = 20101;

export async function collect(visit: Visit): Promise<void> {
  await visit.try(msgMail.CSMailClaims, {}, TAKES_MS.repeat);
  await visit.try(msgRank.CSRankWorship);
  const stages = visit.see(role => passedStages(role).filter(id => !journey(role).claimIds.includes(id)));
  for (const stageId of stages) await visit.try(msgStory.CSStoryClaim, { stageId });
  const previews = visit.see(role =>
    visit.tables.funcContainer.getAllFunDesDefines().filter(row => isFunctionOpen(role, row.cfgData.id)),
  );
  for (const row of previews)
    await visit.claim(msgPlayer.CSPlayerSystemOpenReward, { funDesId: row.cfgData.id });
  const book = (await visit.try(msgZhaohuan.CSZhaohuanQuery, {}, 0))!;
  for (const sameId of book.handbooks.filter(id => !book.activates.includes(id)))
    await visit.try(msgZhaohuan.CSZhaohuanActivateClaims, { sameId });
  await collectVip(visit);
  await collectDailies(visit);
  await collectWelfare(visit);
}

async function collectVip(visit: Visit): Promise<void> {
  do {
    const { taskDict } = (await visit.try(msgViptask.CSViptaskQuery, {}, 0))!;
    for (const id of Object.keys(taskDict))
      await visit.try(msgViptask.CSViptaskClaim, { taskId: Number(id) });
  } while (await visit.try(msgViptask.CSViptaskActivate));
}

async function collectDailies(visit: Visit): Promise<void> {
  const { dailytaskDict } = (await visit.try(msgDailytask.CSDailytaskQuery, {}, 0))!;
  for (const [id, { completeNum, claimsNum }] of Object.entries(dailytaskDict))
    if (completeNum > claimsNum) await visit.repeat(msgDailytask.CSDailytaskClaims, { taskId: Number(id) });
  for (const box of visit.tables.dailyTaskContainer.dailyTaskBoxMap.values())
    await visit.try(msgDailytask.CSDailytaskBoxClaims, { boxId: box.cfgData.id });
}

async function collectWelfare(visit: Visit): Promise<void> {
  const rows = visit.tables.activityContainer;
  const signedDays = rows.act11Map.values();
  const ladders = [
    [signedDays, msgActivity.CSActivityAct11SignClaims, 'act11Id'],
    [signedDays.filter(row => row.cfgData.cumulative), msgActivity.CSActivityAct11DayClaims, 'act11Id'],
    [rows.act12Map.values(), msgActivity.CSActivityAct12Claims, 'act12Id'],
    [rows.act13Map.values(), msgActivity.CSActivityAct13Claims, 'act13Id'],
    [rows.act16Map.values(), msgActivity.CSActivityAct16Claims, 'act16Id'],
    [rows.act18Map.values().slice(1), msgActivity.CSActivityAct18Claims, 'act18Id'],
    [rows.act24Map.values(), msgActivity.CSActivityAct24Claims, 'act24Id'],
  ] as const;
  for (const [rungs, claim, field] of ladders)
    for (const { cfgData: row } of rungs)
      if (!(await visit.claim(claim, { actId: row.actid, [field]: row.id }))) break;
  for (const { cfgData: row } of rows.act21TaskMap.values())
    await visit.claim(msgActivity.CSActivityAct21TaskClaims, { actId: row.actid, taskId: row.id });
  for (const { cfgData: row } of rows.getAct8taskDefines(SOARING_PASS))
    await visit.claim(msgActivity.CSActivityAct8TaskClaims, { actId: SOARING_PASS, taskId: row.id });
  await visit.try(msgActivity.CSActivityAct8LevelClaims, { actId: SOARING_PASS }, TAKES_MS.repeat);
}

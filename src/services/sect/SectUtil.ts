import { atlasPicture } from '@/config/rows/paths';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { SectJob } from '@/core/const/social/social';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';

const JOBS_TO_GIVE = [SectJob.Slave, SectJob.Worker, SectJob.Leader, SectJob.Manager];

const own = () => ServiceCenter.sectService.getUserSectInfo();

export const SectUtil = {
  getFlagIconPath: (flag: number): string => atlasPicture(`zongmen/pic_qizhi${flag}`),
  getCreateCost: (): ItemRef => GameConst.crops_establish_cost,
  getSectTaskRefreshCost: (): ItemRef => GameConst.crops_task_refresh_cost,
  getSectGuareReward: (): readonly ItemRef[] => GameConst.crops_guare_reward,

  /** What beasts are fed on, each with the count that the player holds. */
  getSectBeastDonateCosts(): ItemRef[] {
    return Object.keys(GameConst.crops_beast_exp).map(id => {
      const item = { t: MaterialType.Props, id: Number(id), n: 0 };
      return { ...item, n: MaterialUtil.getMeterialCount(item) };
    });
  },

  /** The jobs that one of `ownJob` can give to a member, the lowest first. */
  getSetJobs(ownJob: SectJob, memberJob: SectJob): SectJob[] {
    return ownJob > memberJob ? JOBS_TO_GIVE.filter(job => job < ownJob && job !== memberJob) : [];
  },

  /** The VIP level from which all boxes can be claimed at once. */
  getSectBoxOpenVip(): number {
    const levels = ServiceCenter.cfgService.vipTaskContainer.vipMap.values();
    return levels.findLast(({ cfgData }) => cfgData.cropsbox === 1)?.cfgData.id ?? 0;
  },

  getSectClaimBoxes: () => own().sectBoxInfo?.claimBoxes.slice(0, GameConst.crops_box_max) ?? [],

  /** How many tasks have been accepted. */
  getSectTaskNum: (): number =>
    own()
      .getSectTaskInfos()
      .filter(task => task.endTime !== null).length,
};

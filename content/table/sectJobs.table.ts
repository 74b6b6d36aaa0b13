/*
 * Builds the table of sect jobs and their rights, where deputies spread the elders' rights and the
 * master adds `dismiss` and `transfer` to the deputies'.
 */
import { SectJob } from '@/core/const/social';
import { defineTables } from './defineTables';

const ELDER_RIGHTS = { apply: 1, notice: 1 };
const DEPUTY_RIGHTS = { ...ELDER_RIGHTS, upgrade: 1, expel: 1, enroll: 1, beast: 1 };

export default defineTables({
  cfgCropsPower: [
    { id: SectJob.Slave, name: '成员' },
    { id: SectJob.Worker, name: '精英' },
    { id: SectJob.Leader, name: '长老', ...ELDER_RIGHTS },
    { id: SectJob.Manager, name: '副门主', ...DEPUTY_RIGHTS },
    { id: SectJob.Boss, name: '门主', ...DEPUTY_RIGHTS, dismiss: 1, transfer: 1 },
  ],
});

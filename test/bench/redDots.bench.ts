import { startSession } from '@test/support/services';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { BenchCase } from './bench';
import crowdCases from './crowd.bench';

export default [
  {
    name: 'all red dots of the richest, to a frame of the crowd',
    goal: 1,
    async prepare() {
      await startSession('rich');
      const { cfgService, redBallService } = ServiceCenter;
      const ids = cfgService.coreContainer.getAllRedBallDefines().map(row => row.id);
      for (const id of ids) RedBallTree.shared.createCoreNode(id);
      const crowd = await crowdCases[0].prepare();
      return {
        ours() {
          for (const id of ids) redBallService.refreshBall(id);
          redBallService.branchRedBall();
        },
        reference: crowd.ours,
        finish: crowd.finish,
      };
    },
  },
] satisfies BenchCase[];

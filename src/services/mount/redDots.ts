/*
 * Ties three dots of the mount and three of the wings to their upgrade, skin and equipment checks,
 * and lists the events that count as a change for them. The mount and the wings share the same
 * base logic, so their checks follow the same rules.
 */
import { MountServiceEvent as Mount } from '@/core/events/lineup/MountServiceEvent';
import { WingServiceEvent as Wing } from '@/core/events/lineup/WingServiceEvent';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

const kind = RedBallChangeType.EquipChange;

declareRedDots({
  checks: {
    // Lit while the grade's experience isn't full and the bag holds its cost.
    100271: () => ServiceCenter.mountService.checkUpgradeRed(),
    // Lit when some skin isn't owned yet and its cost is in the bag.
    100272: () => ServiceCenter.mountService.checkSkinRed(),
    // Dark below grade 3; from there on, one part that can be strengthened or has a better piece
    // is enough.
    100273: () => ServiceCenter.mountEquipService.checkEquipRed(),
    100281: () => ServiceCenter.wingService.checkUpgradeRed(),
    100282: () => ServiceCenter.wingService.checkSkinRed(),
    100283: () => ServiceCenter.wingEquipService.checkEquipRed(),
  },
  // The bag's notice comes before the reply that changes what these dots read.
  changes: [
    { source: 'mountService', event: Mount.MountUpGrade, kind },
    { source: 'mountService', event: Mount.MountSkinActive, kind },
    { source: 'mountEquipService', event: Mount.MountEquipReplace, kind },
    { source: 'mountEquipService', event: Mount.MountEquipStre, kind },
    { source: 'wingService', event: Wing.wingUpGrade, kind },
    { source: 'wingService', event: Wing.wingSkinActive, kind },
    { source: 'wingEquipService', event: Wing.wingEquipStre, kind },
  ],
});

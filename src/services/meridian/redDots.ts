/*
 * Ties the meridian window's dots to the checks of its handler. Dots 100305 and 100306 look over
 * all seats, while the others depend on the open tab, the current seat or the shown art.
 */
import { declareRedDots, family } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';

/**
 * A function, so that the handler is looked up when a check runs and not when this module loads.
 */
const panel = () => ServiceCenter.battleListService.battleListRedHandler;
const seat = () => ServiceCenter.battleListService.currentListIndex;

declareRedDots({
  checks: {
    ...family(100301, SEATS, (_, each) => panel().checkJingMaiHeroHeadListRedInfo(each)),
    100305: () => panel().checkGenerJingMaiRedInfo(),
    100306: () => panel().checkGenerXinFaRedInfo(),
    100425: () => panel().checkVeinUpgradeRed(seat()),
    100309: () => panel().checkXinFaUpgradeRedByXinfaIdx(seat(), panel().getXinfaIdx()),
    100310: () => panel().checkXinFaSkillUpgradeRedByXinfaIdx(seat(), panel().getXinfaIdx()),
    100605: () => panel().checkXinFaArrowRightRedInfo(),
    100606: () => panel().checkXinFaArrowLeftRedInfo(),
  },
});

import { huntDraw } from '@/core/const/activity/draws';
import { Quality } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { ridePieceId } from '@/services/mount/RideRules';

const HUNTED = [1, 2, 3].map(id => `progress ${huntDraw(id)} 3000`).join('; ');
const BETTER_PIECE = { part: 1, qual: Quality.Red, star: 3 };

/**
 * What must have happened before a feature's requests can be accepted, by the package of its schema. Each entry adds to
 * those before it and is followed by a round over the requests. Its steps are GM commands, "scene MAP", "wait MINUTES",
 * "ask REQUEST" for one of any feature, "again NAME TIMES" for requests that were accepted, and "achieve", which buys
 * every product and advances every kind of task.
 */
export const SITUATIONS: Partial<Record<string, string[]>> = {
  msgActivity: [
    `achieve; ${HUNTED}`,
    'firstkill 10000; achieve',
    'wait 60; again Act15Loot|Act31Loot 110',
    'wait 1440; again Act11Sign 1; wait 1440; again Act11Sign 1; achieve',
    'again Act21Task|Act12 12',
  ],
  msgCompetition: ['event comp1 60; event comp2 60; event comp4 60; achieve'],
  msgDailytask: ['achieve', `wait 1500; achieve; times ${TimesId.Exdungeon} 1`],
  msgEquip: ['ask CSSeatEquipCompose'],
  msgEscort: ['escort 3 600 1', '', 'wait 20', ''],
  msgExpdungeon: ['', 'scene 15001', 'scene 15001', 'scene 15001; again Battle 1; '.repeat(25)],
  msgFabao: ['', 'again Puton 4'],
  msgGoaltask: ['task 21; achieve'],
  msgGongcheng: ['', 'scene 19001', 'wait 1'],
  msgHunts: ['story 1 2; scene 11005'],
  msgJuezhanlingxiao: [
    'war open',
    'scene 21101; wait 1',
    'war city 2; war gather',
    'war attack',
    'scene 21201',
    'war raided',
    'war boss; scene 21101',
    'war city 5; war signup',
    'war enrol; war hall',
    'scene 21301',
  ],
  msgLonggong: ['', 'treasure 4 1', ''],
  msgMingyuboss: ['scene 13050', 'scene 13054', 'scene 13057', ''],
  msgMount: ['', `give ${ridePieceId('mount', BETTER_PIECE)} 1`],
  msgOffer: ['', 'wait 1440'],
  msgPlayer: ['', `give 100000004 100000000`],
  msgScene: ['', 'scene 12001; wait 1'],
  msgSect: ['', 'wealth 3000000', 'wait 240; again Eat 3', 'wait 600'],
  msgSectboss: ['scene 20001', ''],
  msgSectguard: ['', 'scene 17001', 'wait 1; again Battle 10; '.repeat(6), 'wait 5; again Battle|PK 20'],
  msgShenyuboss: ['scene 13100', 'scene 13105', 'scene 13110', 'ask CSShenyubossBattle', 'scene 13113', ''],
  msgStory: ['story 1 2; scene 11005; prey 1', '', 'story 1 99'],
  msgTimes: ['', 'times 1 99'],
  msgTiangong: ['', 'scene 18001', 'tiangong 3 0 0; scene 18003', 'tiangong 3 0 20'],
  msgViptask: ['', 'vip 0', 'achieve', 'again Claim 12'],
  msgWing: ['', `give ${ridePieceId('wing', BETTER_PIECE)} 1`],
  msgWorldboss: ['scene 13000', 'scene 13010', 'ask CSWorldbossBattle'],
  msgWudaohui: ['wudaohui qualifying', 'again Flower$ 60', 'wudaohui top8', 'wudaohui top4'],
  msgXuanwudao: ['', 'island 2; scene 27401', ''],
};

export const USUAL_SITUATIONS = ['', '', 'wait 240'];

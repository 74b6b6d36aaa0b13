/*
 * Makes one stage and a brush-written title for each ranking list.
 */
import type { Picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { inks, word } from '../../ui/word';

export const about = 'The rank window: its stage, and what the first of each list is called';

/**
 * The position gives the file number, starting at wz_ph1, so a new title belongs at the end.
 */
const HONOURS = [
  '战力无双',
  '修为盖世',
  '群英之首',
  '灵宠至尊',
  '精灵之主',
  '神骏第一',
  '羽翼凌云',
  '一步通天',
];

export const pictures: Picture[] = [
  stage('bg_rank.jpg', 'dawn', nothing, 420),
  ...HONOURS.map((text, index) =>
    word(`atlas/paihang/wz_ph${index + 1}.png`, text, { size: 42, face: 'brush', ink: inks.gold }),
  ),
];

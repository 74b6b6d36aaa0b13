/*
 * One bond between partners, with its name and power, the faces that belong to it, the values it
 * gives, and a button or a seal for its activation. Captions and icons of the values are fixed
 * here from BASE_KEYS; only the numbers have an id, and they follow the order of the keys.
 */
import {
  Box,
  GoldButton,
  HBox,
  Image,
  ink,
  Nested,
  PAGE_WIDTH,
  PaperNote,
  PaperText,
  RedDot,
  Row,
} from '@content/kit';
import { texts } from '@content/text/properties.text';
import { BASE_KEYS, propertyIcon } from '@/config/rows/properties';
import head from './HeroJibanHead';

/**
 * The height holds three lines of values: the third ends at 66 + 76 + 32 = 174, while a fourth
 * would reach 212.
 */
export const BOND_ROW = [PAGE_WIDTH, 200] as const;

/**
 * Faces stand 108 apart, as wide as their names, so the names meet without overlapping; the third
 * name ends at 342, before the values at 352. Button and seal share the right side and exclude
 * each other.
 */
export default (
  <Box id="PartnerJibanItem" size={BOND_ROW} script="game/module/partner/PartnerJibanItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <PaperText id="labelBond" fontSize={28} bold at={[24, 14]} />
    <HBox at={[356, 14, 278, 36]} gap={6} align="center" justify="end">
      <PaperNote text="战力" fontSize={22} />
      <PaperText id="labelPower" fontSize={26} bold color={ink.accentOnPaper} />
    </HBox>
    {[0, 1, 2].map(place => (
      <Nested of={head} id="heads" at={[24 + 108 * place, 60]} />
    ))}
    {BASE_KEYS.map((key, line) => (
      <HBox at={[352, 66 + 38 * line, 160, 32]} gap={4} align="center">
        <Image skin={propertyIcon(key)} size={[26, 26]} />
        <PaperNote text={texts[key]} />
        <PaperText id="labelValues" fontSize={20} bold />
      </HBox>
    ))}
    <GoldButton id="btnActivate" caption="激活" width={124} right={14} y={86}>
      <RedDot id="imageRed" right={0} top={-6} />
    </GoldButton>
    <Image id="imageActive" skin="atlas/general/tb_yijihuo.png" right={18} y={84} />
  </Box>
);

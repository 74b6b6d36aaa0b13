/*
 * Lays out the partner's upgrade window: the partner's information, four rows of properties, an
 * experience bar, and the buttons at the foot.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  Image,
  ItemIcon,
  ink,
  ProgressBar,
  PropertyRows,
  RedDot,
  Text,
  Window,
} from '@content/kit';
import { PartnerTopInfo } from '@content/prefab/partner/PartnerTopInfoPrefab';

/**
 * `boxButtons` covers 944 to 1034 and `boxTop` 932 to 1038, so they share one place and showing
 * both would draw the second over the first. The reason in `labelWhyTop` is left empty for the
 * script.
 */
export default (
  <Window
    id="GeneralPartnerUpgrade"
    script="game/module/general/equip/GeneralPartnerUpgrade"
    title="伙伴升级"
    height={1070}
  >
    <PartnerTopInfo />
    <PropertyRows id="rows" rows={4} at={[18, 592]} />
    <Box at={[70, 826, 552, 88]}>
      <ItemIcon id="iconExp" size={[88, 88]} showName={false} showCount={false} />
      <Text id="labelExpName" color={ink.heading} bold at={[108, 6]} />
      <ProgressBar id="bar" width={444} height={30} at={[108, 46]} labelId="labelExp" />
    </Box>
    <Box id="boxButtons" at={[18, 944, 656, 90]}>
      <DarkButton id="btnOne" caption="升一级" at={[76, 10]} />
      <GoldButton id="btnAuto" plate="l" caption="自动升级" at={[316, 0]}>
        <RedDot redId={100241} right={8} top={-2} />
      </GoldButton>
    </Box>
    <Box id="boxTop" at={[18, 932, 656, 106]}>
      <Image skin="atlas/general/tb_manji.png" centerX={0} />
      <Text id="labelWhyTop" fontSize={22} color={ink.quietOnLacquer} centerX={0} bottom={0} />
    </Box>
  </Window>
);

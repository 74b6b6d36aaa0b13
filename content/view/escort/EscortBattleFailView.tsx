/*
 * Shows a lost escort battle: the two sides stand face to face with portrait, name and power, and
 * below them are four shortcut buttons and the one that confirms.
 */
import { Box, IconButton, ink, Portrait, RimText, ref, Script } from '@content/kit';
import { Banner, ClaimButton } from '../common/banner';
import { escortScript } from './parts';

/** The outer two only lead back to the map. */
const WAYS = ['zongmen/tb_xiulian', 'main/tb_zhuangbei', 'main/tb_huoban2', 'zongmen/tb_lilian'];

/**
 * The value of who goes into the ids, so "Own" gives imageOwnHead, labelOwnName and labelOwnPower.
 */
const Side = ({ who, x }: { who: string; x: number }) => (
  <Box at={[x, 160, 240, 190]}>
    <Portrait id={`image${who}Head`} centerX={0} y={0} />
    <RimText id={`label${who}Name`} centerX={0} y={120} />
    <RimText id={`label${who}Power`} fontSize={22} color={ink.heading} centerX={0} y={154} />
  </Box>
);

/**
 * The ids count from 1 in the order of WAYS and the buttons stand 140 apart, from button1 at 150
 * to button4 at 570; a new order gives the ids other pictures.
 */
export default (
  <Banner
    height={690}
    title="atlas/battle/wz_woyaobq.png"
    lost
    scripts={<Script of={escortScript('EscortBattleFail')} label={ref('buttonQueding/label')} />}
  >
    <Side who="Own" x={80} />
    <RimText text="不敌" font="Brush" fontSize={48} color={ink.badOnLacquer} centerX={0} y={192} />
    <Side who="Rival" x={400} />
    <RimText text="胜败乃成功之母，大侠可提升实力再战" fontSize={26} centerX={0} y={366} />
    {WAYS.map((way, index) => (
      <IconButton
        id={`button${index + 1}`}
        skin={`atlas/${way}.png`}
        at={[150 + index * 140, 484, 116, 119]}
      />
    ))}
    <ClaimButton id="buttonQueding" width={264} />
  </Banner>
);

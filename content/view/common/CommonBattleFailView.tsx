/*
 * Shows a lost battle: a consoling line, the ways to grow stronger and the button to leave.
 */
import { RimText, ref, Script } from '@content/kit';
import { Banner, ClaimButton, WaysToGrow } from './banner';

/**
 * The reference goes by path through the button's id, so renaming the button breaks it.
 */
export default (
  <Banner
    height={500}
    title="atlas/battle/wz_woyaobq.png"
    lost
    scripts={<Script of="game/module/common/CommonBattleFailViewScript" label={ref('buttonQueding/label')} />}
  >
    <RimText text="胜败乃成功之母，大侠可提升实力再战" fontSize={26} centerX={0} y={158} />
    <WaysToGrow y={286} />
    <ClaimButton id="buttonQueding" width={264} />
  </Banner>
);

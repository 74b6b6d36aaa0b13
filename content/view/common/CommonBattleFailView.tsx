import { IconButton, RimText, ref, Script } from '@content/kit';
import { Banner, ClaimButton } from './banner';

const WAYS = ['tb_huoban2', 'tb_chongwu2', 'tb_zhuangbei', 'tb_baoshi'];

export default (
  <Banner
    height={500}
    title="atlas/battle/wz_woyaobq.png"
    lost
    scripts={<Script of="game/module/common/CommonBattleFailViewScript" label={ref('buttonQueding/label')} />}
  >
    <RimText text="胜败乃成功之母，大侠可提升实力再战" fontSize={26} centerX={0} y={158} />
    {WAYS.map((way, index) => (
      <IconButton
        id={`button${index + 1}`}
        skin={`atlas/main/${way}.png`}
        at={[150 + index * 140, 286, 116, 119]}
      />
    ))}
    <ClaimButton id="buttonQueding" width={264} />
  </Banner>
);

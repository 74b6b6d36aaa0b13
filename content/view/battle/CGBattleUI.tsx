import { ink, RimText, Screen } from '@content/kit';

export default (
  <Screen script="game/module/battle/CGBattleUIScript">
    <RimText
      id="labelSkip"
      text="跳过剧情>>"
      fontSize={28}
      color={ink.heading}
      size={[180, 56]}
      align="center"
      valign="middle"
      right={16}
      y={104}
    />
  </Screen>
);

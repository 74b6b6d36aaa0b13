import { Box, GrowingPopup, ink, Markup, Panel, Screen, Sheet } from '@content/kit';

/** The mask behind it is invisible, so it dims the window below by itself. */
export default (
  <Screen script="game/module/common/CommonRuleTipsScript">
    <Box fill="#00000099" inset={[-160, 0, -160, 0]} touch="none" />
    <GrowingPopup title="规则说明" titleId="labelTitle" anyWords width={640} close={false}>
      <Sheet width={600}>
        <Panel id="panelText" width={552}>
          <Markup id="richText" width={552} leading={10} color={ink.onPaper} />
        </Panel>
      </Sheet>
    </GrowingPopup>
  </Screen>
);

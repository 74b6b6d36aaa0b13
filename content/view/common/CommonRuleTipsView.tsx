import { GrowingPopup, ink, Markup, Panel, Sheet } from '@content/kit';

export default (
  <GrowingPopup
    title="规则说明"
    titleId="labelTitle"
    anyWords
    width={640}
    close={false}
    script="game/module/common/CommonRuleTipsScript"
  >
    <Sheet width={600}>
      <Panel id="panelText" width={552}>
        <Markup id="richText" width={552} leading={10} color={ink.onPaper} />
      </Panel>
    </Sheet>
  </GrowingPopup>
);

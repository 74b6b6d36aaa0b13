import { Screen } from '@content/kit';

export default (
  <Screen id="GuideMainView" script="game/module/guide/GuideMainScript">
    <Screen id="boxMain" />
  </Screen>
);

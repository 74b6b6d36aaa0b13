import { EmptyNote, Page } from '@content/kit';

export const jewelPage = (
  <Page script="game/module/forge/ForgePageBase">
    <EmptyNote text="尚未开放" />
  </Page>
);

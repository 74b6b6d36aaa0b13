/*
 * Shows an empty page with a single note that the feature is not open yet.
 */
import { EmptyNote, Page } from '@content/kit';

export const wingPage = (
  <Page script="game/module/general/GeneralBaseScript">
    <EmptyNote text="尚未开放" />
  </Page>
);

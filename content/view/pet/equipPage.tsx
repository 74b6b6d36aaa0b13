import { EmptyNote, Page } from '@content/kit';

/** Its script extends `PetBaseScript`, and is asked for the guide's nodes from 20 on. */
export const equipPage = (
  <Page script="game/module/pet/PetBaseScript">
    <EmptyNote text="暂未开放" />
  </Page>
);

/*
 * Describes states in which the two mail windows can be opened as samples, from a new player's
 * list to a mail of extreme length.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { msgMail } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { manyRows } from '../material/testing/sampleItems';

const { Gold, Coin } = ResourceId;
const sampleMail = { time: Date.UTC(2030, 0, 1), title: '天庭来函', content: '道友修行不辍，天庭看在眼里。' };

export default {
  [LocationIds.Mail.MailMainView]: {
    first: { as: 'new', args: () => ({}) },
    several: { gm: [`mail ${Gold} 100`, 'mail', `mail ${Coin} 500 ${Gold} 8`], args: () => ({}) },
  },
  [LocationIds.Mail.MailInfoView]: {
    // Asks the service when the sample is opened, not when this module loads.
    welcome: () => ServiceCenter.mailService.getMails()[0],
    plain: () => msgMail.Mail.create(sampleMail),
    // Title and text are repeated to strain the layout, and the mail is claimed already, so its
    // button offers deletion.
    long: () =>
      msgMail.Mail.create({
        ...sampleMail,
        title: sampleMail.title.repeat(5),
        content: sampleMail.content.repeat(30),
        awards: manyRows,
        isClaims: true,
      }),
  },
} satisfies WindowSamples;

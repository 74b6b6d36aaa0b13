/*
 * Registers the mailbox and the window of a single mail as dialogs; just the mailbox names a
 * sound.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { MailMainView, MailInfoView } = LocationIds.Mail;

export default defineTables({
  cfgLocation: [
    dialog(MailMainView, 'mail/MailMainView', { sound: 'hit.mp3' }),
    dialog(MailInfoView, 'mail/MailInfoView'),
  ],
});

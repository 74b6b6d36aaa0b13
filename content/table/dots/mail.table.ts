import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** Unread mail. */
export default defineTables({
  cfgRedBall: [...dots(300001, [On.MailChanged])],
});

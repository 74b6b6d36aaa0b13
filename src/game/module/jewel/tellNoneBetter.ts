import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';

/** After a press that has changed no hole. The dots that are lit then are those of jewels that can be raised. */
export function tellNoneBetter(canRise: boolean): void {
  Tips.shared.showTips(LANG(canRise ? 'forge.jewelcanrise' : 'forge.jewelnonebetter'));
}

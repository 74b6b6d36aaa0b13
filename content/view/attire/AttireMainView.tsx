/*
 * Assembles the attire window from ready-made pages, one for each tab. Weapons and fashion share
 * one layout through `lookPage`, which picks the script and the card by its argument; the resolve
 * tab carries no `redId`.
 */
import { TabWindow } from '@content/kit';
import { lookPage, resolvePage, suitPage, titlePage } from './pages';

export default (
  <TabWindow
    title="装扮"
    script="game/module/attire/AttireMainScript"
    tabs={[
      { caption: '称号', title: '称号', redId: 100704, page: titlePage },
      { caption: '武器', title: '武器', redId: 100702, page: lookPage('Weapon') },
      { caption: '时装', title: '时装', redId: 100701, page: lookPage('Fashion') },
      { caption: '套装', title: '套装', redId: 100703, page: suitPage },
      { caption: '分解', title: '分解', page: resolvePage },
    ]}
  />
);

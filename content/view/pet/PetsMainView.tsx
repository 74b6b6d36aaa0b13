/*
 * Gathers the five pet pages into one tabbed window. The pages are built in their own modules and
 * handed over as ready elements, each with its own script, while the window script and the
 * tab-change trigger belong to the frame around them.
 */
import { TabWindow } from '@content/kit';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { aptitudePage } from './aptitudePage';
import { equipPage } from './equipPage';
import corePage from './PetNeidanView';
import { skillPage } from './skillPage';
import { upgradePage } from './upgradePage';

export default (
  <TabWindow
    id="PetsMainView"
    script="game/module/pet/PetMainScript"
    title="宠物"
    trigger={GuideTrigger.TriggerPetTabChange}
    tabs={[
      { caption: '升级', redId: 200101, page: upgradePage },
      { caption: '资质', title: '宠物资质', redId: 200103, page: aptitudePage },
      { caption: '技能', title: '技能学习', redId: 200105, page: skillPage },
      { caption: '装备', title: '宠物装备', redId: 200110, page: equipPage },
      { caption: '内丹', title: '宠物内丹', redId: 200150, page: corePage },
    ]}
  />
);

import type { FabaoEquipDefine } from '@/config/rows/fabao';
import { MaterialType } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, Script } from '@/engine';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

/** A piece with its slot sign, grade and stars. */
export class FabaoEquipItemScript extends Script {
  item = node(MaterialIconSimpleScript);
  imageSlot = node(Image);
  labelGrade = node(Label);

  /** Without a piece, what lies under the cell shows. */
  show(define: FabaoEquipDefine | undefined): void {
    this.node.visible = define !== undefined;
    if (!define) {
      this.item.showEmpty();
      return;
    }
    this.item.updataView({ t: MaterialType.FabaoEquip, id: define.cfgData.id, n: 1 });
    this.imageSlot.skin = define.stypeIconPath;
    this.labelGrade.text = LANG('fabao.grade', define.garde);
  }

  /** The pale shape of a piece that is wanted. */
  showWanted(define: FabaoEquipDefine | undefined): void {
    this.show(define);
    this.item.showEmpty();
    this.imageSlot.skin = define?.stypeDefineIconPath;
  }
}

/*
 * Shows one beast of the sect at a time, chosen from a list, and sends the requests to wake it,
 * feed it or put it on guard. The index of the chosen beast is the only state kept here; levels,
 * rights and wealth are read from the sect service at each drawing. Every change, be it a
 * selection, an answer, the bag or the sect itself, ends in #draw, which branches into growth for
 * a woken beast and price for a sleeping one.
 */
import type { CropsBeastDefine } from '@/config/rows/sect';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import type { msgSect } from '@/generated/messages';
import { listenToBag } from '@/services/bag/listenToBag';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectUtil } from '@/services/sect/SectUtil';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialListScript } from '../material/MaterialListScript';
import { SectViewBase } from './SectViewBase';

/** The sect's three beasts: waking one, feeding it and putting it on guard. */
export class SectBeastScript extends SectViewBase {
  beasts = node(CustomListScript<CropsBeastDefine>);
  imagePointer = node(Node);
  imageBeast = node(Image);
  labelName = node(Label);
  skill = node(Node);
  imageSkill = node(Image);
  btnGuard = node(Button);
  labelGuard = node(Label);
  properties = node(PropertyRowsScript);
  boxActivated = node(Node);
  labelCaption = node(Node);
  bar = node(CustomProgressBar);
  fruits = node(MaterialListScript);
  btnDonate = node(Button);
  imageDonateRed = node(Node);
  boxAsleep = node(Node);
  labelCost = node(Label);
  btnActivate = node(Button);
  imageActivateRed = node(Node);

  #index = 0;

  get #row(): CropsBeastDefine {
    return beastRows()[this.#index];
  }

  protected override async prepare(): Promise<boolean> {
    // An undefined answer counts as a failure; any other lets the window go on.
    return (await ServiceCenter.sectService.sectbeastQuery()) !== undefined;
  }

  override onEnable(): void {
    const { sectService } = ServiceCenter;
    this.onClick(this.btnActivate, () =>
      this.#drawAfter(sectService.sectbeastActivate(this.#row.cfgData.id)),
    );
    this.onClick(this.btnGuard, () => this.#drawAfter(sectService.sectbeastPuton(this.#row.cfgData.id)));
    this.onClick(this.btnDonate, this.#donate);
    this.onClick(this.skill, () => CommonViewUtil.showCommonSkillSimpleView(this.#row.cfgData.skill, true));
    // The fruits come from the bag, so their counts and the red dot must follow it.
    listenToBag(this, this.#draw);
    // With no beast on guard findIndex gives -1, and the first beast is chosen instead.
    this.#index = Math.max(
      0,
      beastRows().findIndex(({ cfgData }) => cfgData.id === own().sectBeast?.putonBeastId),
    );
    this.beasts.setParam(beastRows());
    this.beasts.selectItem(this.#index, false);
    // Set only after the first selection, which the #draw at the end of this method paints.
    this.beasts.setSelectHandler(index => {
      this.#index = index;
      this.#draw();
    });
    this.#draw();
  }

  protected override onSectChange(): void {
    this.#draw();
  }

  #draw(): void {
    const { id, name, skill } = this.#row.cfgData;
    const beast = own().getBeastInfoById(id);
    const isGuard = own().sectBeast?.putonBeastId === id;
    const { node: list, itemWidth, spacingX } = this.beasts;
    // Centres the pointer over the chosen item. With items 100 wide, gaps of 10 and a pointer 20
    // wide, index 2 gives list.x + 220 + 40.
    this.imagePointer.x =
      list.x + this.#index * (itemWidth + spacingX) + (itemWidth - this.imagePointer.width) / 2;
    this.imageBeast.skin = this.#row.iconPath;
    this.labelName.text = beast ? `${name}  ${LANG('general.wingequip.ji', beast.level)}` : name;
    this.imageSkill.skin = ServiceCenter.cfgService.battleContainer.getSkillDefine(skill)?.iconPath;
    this.labelGuard.text = isGuard ? LANG('sect.battledec1') : LANG('sect.battledec2');
    // Grey for the beast already on guard and for a member without the beast right; rights that
    // are not there count as none.
    this.btnGuard.greyedOut = isGuard || !own().rights?.isBeast;
    this.btnGuard.visible = this.boxActivated.visible = beast !== undefined;
    this.boxAsleep.visible = !beast;
    // A sleeping beast counts as level 0, so the properties compare whatever row level 0 has, or
    // nothing, with level 1.
    const level = beast?.level ?? 0;
    this.properties.show(levelRow(id, level) ?? {}, levelRow(id, level + 1));
    if (beast) this.#drawGrowth(beast);
    else this.#drawPrice();
  }

  #drawGrowth({ id, level, exp }: msgSect.Beast): void {
    // Missing or 0 when there is no further level. The caption then disappears and feeding is
    // disabled.
    const needed = levelRow(id, level)?.exp;
    this.bar.show(exp, needed, LANG('common.maxlevel'));
    this.labelCaption.visible = Boolean(needed);
    this.btnDonate.grey = this.btnDonate.disabled = !needed;
    this.imageDonateRed.visible = ServiceCenter.sectService.checkSectBeastUpgradeRed(id);
    this.fruits.updataMaterials(SectUtil.getSectBeastDonateCosts());
  }

  #drawPrice(): void {
    const { id, unlock } = this.#row.cfgData;
    this.labelCost.text = unlock;
    // Wealth equal to the price is enough, and without a sect it counts as 0.
    this.labelCost.color = (own().sect?.wealth ?? 0) >= unlock ? onLacquer.good : onLacquer.bad;
    // The right alone decides this button; the wealth only colours the cost above.
    this.btnActivate.grey = this.btnActivate.disabled = !own().rights?.isBeast;
    this.imageActivateRed.visible = ServiceCenter.sectService.checkSectBeastActivateRed(id);
  }

  async #donate(): Promise<void> {
    const fruits = SectUtil.getSectBeastDonateCosts();
    // Nothing is sent when every fruit stands at zero, and the panel names the first of them. One
    // fruit above zero is enough to go on.
    if (fruits.every(({ n }) => n === 0)) CommonViewUtil.showPropLackPanel(fruits[0]);
    else await this.#drawAfter(ServiceCenter.sectService.sectbeastUpgrade(this.#row.cfgData.id));
  }

  async #drawAfter(answer: Promise<unknown>): Promise<void> {
    // A falsy result leaves the drawing as it is.
    if (await this.whileEnabled(answer)) this.#draw();
  }
}

/**
 * Fetched at every use, so that a drawing after an answer sees the current sect.
 */
const own = () => ServiceCenter.sectService.getUserSectInfo();
const beastRows = () => ServiceCenter.cfgService.sectContainer.getSectBeastDefines();

function levelRow(id: number, level: number) {
  // Rows are keyed by beast and level, such as "2-3" for beast 2 at level 3. A level without a row
  // gives undefined, which the callers take as no further growth.
  return ServiceCenter.cfgService.sectContainer.getSectBeastUpgradeDefine(`${id}-${level}`)?.cfgData;
}

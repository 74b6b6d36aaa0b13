import { ResPath } from '@/core/const/ResPath';
import { row } from '../CfgDefine';
import { bool, each, file, list, num, opt, shape, text } from '../column';
import { funId, openArgs, point, reward } from './common';
import { commonSkeleton, sound } from './paths';

const picture = file<string>(path => path);

const typeParam = shape({
  /** Alpha of the mask; a window without it has no mask. */
  m: opt(num),
  clickBlankClose: opt(bool),
  disabledMainCityBtn: opt(bool),
  mainTitle: opt(bool),
  /** Ten flags; 0 hides that area of the main screen while the window is open. */
  mainUIShowArea: opt(list(num)),
  ld: opt(num),
  isShowBossTips: opt(bool),
});

/** Only `id` is certain: a location that stands for a page of the platform has nothing else. */
export class LocationDefine extends row({
  id: num,
  name: opt(text),
  type: opt(num),
  path: opt(file<string>(path => `${ResPath.ViewBase}${path}.scene`)),
  scriptName: opt(text),
  group: opt(text),
  closeOld: opt(num),
  typeParam: opt(typeParam),
  sound: opt(file(sound)),
  args: opt(openArgs),
  funId: opt(funId),
  openDes: opt(text),
}) {
  getTypeParam(): NonNullable<LocationDefine['cfgData']['typeParam']> {
    // A table exported from a sheet holds the empty text for an empty cell.
    return this.cfgData.typeParam || {};
  }
}

export class FunOpenDefine extends row({
  id: num,
  condition: opt(
    shape(each(['level', 'maxExp', 'vip', 'taskId', 'taskAct', 'serverOpenDelay', 'sectLevel'], opt(num))),
  ),
  openDes: opt(text),
  /** For the unlock popup, where the preview has no row that names the function. */
  name: opt(text),
  icon: opt(picture),
  pos: opt(point),
  /** The guide node to which the icon flies; the main views have ids without a location row. */
  loc: opt(shape({ locId: num, nIdx: num })),
  mc: opt(shape({ res: file<string>(commonSkeleton), x: num, y: num })),
}) {}

export class FunDesDefine extends row({
  id: funId,
  /** Its windows stand but turn players away, so it is neither previewed nor announced. */
  isWithheld: opt(bool),
  sort: num,
  name: text,
  des: text,
  icon: picture,
  reward,
}) {}

/** The engine: everything that features build on. */
export {
  type FederatedPointerEvent as PointerEvent,
  type PointData,
  Rectangle,
  VERSION as ENGINE_VERSION,
} from 'pixi.js';
export { node, nodes, optional, prefab } from './bind';
export { clock } from './clock';
export type { AtlasMap } from './formats';
export { guarded } from './guarded';
export { type Callable, call, Handler } from './Handler';
export { host } from './host';
export type { LateCode } from './loader/Downloads';
export { keepAsking } from './loader/keepAsking';
export { type LoadOptions, loadDescriptionPack, loader } from './loader/Loader';
export { keepMemoryLow } from './memory';
export { Node } from './Node';
export type { Area } from './node/Clip';
export type { Touch } from './node/Touchable';
export { loadPicture, setAtlasMap } from './pictures';
export { pointer } from './pointer';
export { pool } from './pool';
export { type Class, type Constructor, registry } from './registry';
export { Script } from './Script';
export { Slice } from './Slice';
export { Skeleton } from './skeleton/Skeleton';
export { SkeletonTemplate } from './skeleton/SkeletonTemplate';
export { sound } from './sound/sound';
export { Scene, scenes } from './stage/scenes';
export { type ScaleMode, type ScreenMode, stage } from './stage/stage';
export { createView, keepView, Template } from './Template';
export { type Tap, taps } from './taps/taps';
export type { Align, VerticalAlign } from './text/align';
export { Digits } from './text/Digits';
export { escapeMarkup } from './text/escapeMarkup';
export { loadFont } from './text/fonts';
export { Label } from './text/Label';
export { measureMarkup, RichText } from './text/RichText';
export { TextInput } from './text/TextInput';
export { textDefaults } from './text/textDefaults';
export { setTranslations } from './text/translations';
export { timers } from './timers';
export { type Ease, ease, tweens } from './tweens';
export { untilGone } from './untilGone';
export { Box } from './widgets/Box';
export { Button } from './widgets/Button';
export { Dropdown } from './widgets/Dropdown';
export { HBox, VBox } from './widgets/FlowBox';
export { Image } from './widgets/Image';
export { List } from './widgets/List';
export { Panel } from './widgets/Panel';
export { Tab } from './widgets/Tab';
export { ViewStack } from './widgets/ViewStack';

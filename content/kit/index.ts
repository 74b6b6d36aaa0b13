/**
 * What descriptions are written with: a tag for every kind of node, and the looks that windows share.
 *
 *     export default (
 *       <Popup title="改名" size={[600, 400]} script="game/module/main/UserReNameViewScript">
 *         <Field id="inputName" at={[60, 110, 480, 64]} maxLength={6} />
 *         <GoldButton id="btnOk" caption="确定" centerX={0} bottom={28} />
 *       </Popup>
 *     );
 */
export * from './activities';
export * from './buttons';
export * from './cards';
export { Nested, prefab, ref, refs, Script } from './element';
export * from './elements';
export * from './fields';
export * from './frames';
export * from './growth';
export * from './heroes';
export * from './items';
export type { Children } from './jsx-runtime';
export * from './look';
export * from './rows';
export * from './stages';
export * from './tabs';
export * from './texts';
export * from './widgets';

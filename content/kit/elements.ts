/** One tag for each kind of node; a tag's attributes are the plain properties of the engine's class. */
import type * as engine from '@/engine';
import { element } from './element';

export const Box = element<engine.Box>('Box');
export const Button = element<engine.Button>('Button');
export const Digits = element<engine.Digits>('Digits');
export const Dropdown = element<engine.Dropdown>('Dropdown');
export const HBox = element<engine.HBox>('HBox');
export const Image = element<engine.Image>('Image');
export const Label = element<engine.Label>('Label');
export const List = element<engine.List>('List');
export const Panel = element<engine.Panel>('Panel');
export const RichText = element<engine.RichText>('RichText');
export const Scene = element<engine.Scene>('Scene');
export const Skeleton = element<engine.Skeleton>('Skeleton');
export const Tab = element<engine.Tab>('Tab');
export const TextInput = element<engine.TextInput>('TextInput');
export const VBox = element<engine.VBox>('VBox');
export const ViewStack = element<engine.ViewStack>('ViewStack');

/** The attributes of a tag, for looks that hand them on. */
export type PropsOf<Tag extends (props: never) => unknown> = Parameters<Tag>[0];

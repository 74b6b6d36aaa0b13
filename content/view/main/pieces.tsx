import {
  Box,
  DarkButton,
  Field,
  Glass,
  GoldButton,
  type Image,
  Lacquer,
  Popup,
  type PropsOf,
  ref,
} from '@content/kit';

type BoxProps = PropsOf<typeof Box>;

/** For a script whose fields are named as their nodes but for the capital: "ImageBg" is bound to `imageBg`. */
export const fieldsFor = (...names: string[]) =>
  Object.fromEntries(names.map(name => [name[0].toLowerCase() + name.slice(1), ref(name)]));

export const mainPicture = (name: string) => `atlas/main/${name}.png`;

/** More than the room that any screen keeps clear for its notch. */
const NOTCH = 160;

/** Carries a bar's lacquer on to the edge of a screen with a notch. */
export const NotchCover = ({ edge, fill }: { edge: 'top' | 'bottom'; fill: string }) => (
  <Box fill={fill} left={0} right={0} height={NOTCH} touch="catch" {...{ [edge]: -NOTCH }} />
);

/** What a bar stands on where it floats, on wide screens. */
export const FloatingGround = (props: PropsOf<typeof Image>) => (
  <Lacquer id="floatingGround" touch="catch" {...props} />
);

interface InputPopupProps extends BoxProps {
  title: string;
  prompt: string;
  maxLength: number;
}

/** Asks for a line of text; its children stand between the line and the buttons. */
export const InputPopup = ({ prompt, maxLength, children, ...popup }: InputPopupProps) => (
  <Popup close={false} {...popup}>
    <Field id="input" prompt={prompt} maxLength={maxLength} align="center" at={[60, 84, 480, 68]} />
    {children}
    <DarkButton id="btnCancel" caption="取消" width={220} centerX={-130} bottom={30} />
    <GoldButton id="btnOk" caption="确定" width={220} centerX={130} bottom={30} />
  </Popup>
);

/** A small pane at the upper left of the main screen that tells what comes next. */
export const Herald = (props: PropsOf<typeof Image>) => (
  <Glass id="boxMain" size={[214, 70]} left={6} {...props} />
);

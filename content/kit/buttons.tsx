import { Button, type PropsOf } from './elements';
import { ink, piece } from './look';

/** l: the one great button of a window. m: popups and rows. s: beside text. */
const PLATES = {
  l: { width: 264, height: 90, captionSize: 34 },
  m: { width: 176, height: 70, captionSize: 26 },
  s: { width: 116, height: 54, captionSize: 22 },
};

type ButtonProps = PropsOf<typeof Button>;
type PlateProps = ButtonProps & { plate?: keyof typeof PLATES };

const plateButton =
  (look: 'gold' | 'dark', captionColor: string) =>
  ({ plate = 'm', ...props }: PlateProps) => (
    <Button
      skin={piece(`btn-${look}-${plate}`)}
      pressedSkin={piece(`btn-${look}-pressed-${plate}`)}
      captionColor={captionColor}
      captionBold
      {...PLATES[plate]}
      {...props}
    />
  );

/** Press here. Its height belongs to the plate; only its width may change. */
export const GoldButton = plateButton('gold', ink.onGold);

/** May be pressed too. */
export const DarkButton = plateButton('dark', ink.title);

/** A picture that swells under the finger. It stands by its middle, so place it by edges or say `at` its middle. */
export const IconButton = (props: ButtonProps) => (
  <Button runtime="framework/runTime/SceleButtonRunTime" anchor={[0.5, 0.5]} {...props} />
);

export const CloseButton = (props: ButtonProps) => (
  <IconButton id="btnClose" skin={piece('btn-close')} size={[58, 60]} {...props} />
);

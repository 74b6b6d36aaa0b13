import { Box, Image, ink, Note, Panel, Paper, PaperText, Popup, type PropsOf, Screen } from '@content/kit';

type BoxProps = PropsOf<typeof Box>;

export const BACKDROP_WIDTH = 2400;

/** A painting that is larger than any screen; what matters of it lies in the middle. */
export const Backdrop = (props: PropsOf<typeof Image>) => (
  <Image size={[BACKDROP_WIDTH, 1720]} centered {...props} />
);

/** The middle of the backdrop: what stands in here keeps its place in the painting on every screen. */
export const Foreground = (props: BoxProps) => <Box size={[720, 1278]} centered {...props} />;

export const Logo = () => <Image skin="atlas/login/logo.png" size={[660, 264]} centerX={0} y={96} />;

export const HealthyNote = (props: PropsOf<typeof Note>) => (
  <Note text="login.healthy" fontSize={18} color="#7F9C99" centerX={0} y={1236} {...props} />
);

/** The root of a popup, which darkens the screen below and keeps touches from it. */
export const Dimmed = ({ children, ...screen }: BoxProps) => (
  <Screen {...screen}>
    <Box id="background" inset={0} fill="#050C0F9E" touch="catch" />
    {children}
  </Screen>
);

/** A heading and a long text on a sheet. */
export const Reading = ({ script, title }: { script: string; title: string }) => (
  <Dimmed script={script}>
    <Popup title={title} titleId="labTitle" size={[640, 860]}>
      <Paper inset={[60, 22, 24, 22]}>
        <PaperText id="labHeading" fontSize={30} bold centerX={0} y={24} />
        <Box fill={`${ink.quietOnPaper}59`} left={36} right={36} y={78} height={2} />
        <Panel inset={[96, 36, 24, 36]} axis="vertical">
          <PaperText id="labContent" width={524} wrap leading={10} />
        </Panel>
      </Paper>
    </Popup>
  </Dimmed>
);

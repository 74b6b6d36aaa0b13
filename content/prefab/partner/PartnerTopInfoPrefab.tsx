import {
  Box,
  footOf,
  HBox,
  Image,
  PAGE_WIDTH,
  Power,
  type PropsOf,
  piece,
  RimText,
  Stage,
  Stars,
} from '@content/kit';

export const TOP_INFO_HEIGHT = 520;

/** A picture on top of a window, with room for a figure and for an effect that plays around it. */
export const FigureStage = ({ children, ...stage }: PropsOf<typeof Stage>) => (
  <Stage at={[18, 58]} height={TOP_INFO_HEIGHT} {...stage}>
    {children}
    <Box
      id="boxEffect"
      at={[PAGE_WIDTH / 2, footOf(TOP_INFO_HEIGHT) - 130, 0, 0]}
      scale={1.8}
      active={false}
      script="framework/avatar/MovieClipScript"
    />
  </Stage>
);

/** A partner on its pedestal, with name, stars and power; a script binds it with `node(PartnerTopInfoScript)`. */
export const PartnerTopInfo = ({ children, ...stage }: Partial<PropsOf<typeof Stage>>) => (
  <FigureStage
    id="topInfo"
    picture="bg_partner.jpg"
    model
    script="game/module/partner/PartnerTopInfoScript"
    {...stage}
  >
    <Box id="boxPower" left={0} right={0} y={footOf(TOP_INFO_HEIGHT) + 40} height={48}>
      <Power inset={0} />
    </Box>
    <Image skin={piece('band-tip')} size={[560, 56]} centerX={0} bottom={12}>
      <HBox inset={0} gap={12} align="center" justify="center">
        <Image id="imageGrade" />
        <RimText id="labelHeroName" fontSize={30} />
        <RimText id="labelHeroLevel" />
        <Stars id="hboxStars" star={30} gap={0} />
      </HBox>
    </Image>
    {children}
  </FigureStage>
);

export default <PartnerTopInfo />;

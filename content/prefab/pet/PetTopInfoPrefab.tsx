import { Box, HBox, IconButton, Image, ink, type PropsOf, piece, RimText, Stage } from '@content/kit';

export const PET_STAGE_HEIGHT = 490;

export const petPicture = (name: string) => `atlas/pet/${name}.png`;

/** An arrow with room around it for a finger; `at` is its middle. */
export const Arrow = ({ to, ...button }: { to: 'left' | 'right' } & PropsOf<typeof IconButton>) => (
  <IconButton size={[64, 72]} {...button}>
    <Image skin={piece('panel-glass')} inset={[6, 8, 6, 8]} />
    <Image skin={piece(`arrow-${to}`)} centered />
  </IconButton>
);

interface PetTopInfoProps extends Partial<PropsOf<typeof Stage>> {
  /** False for a pet that is only looked at. */
  renames?: boolean;
  /** Adds "btnPrevious" and "btnNext". */
  arrows?: boolean;
}

/** A pet on its pedestal, with name, grade, score and power; a script binds it with `node(PetTopInfoPrefabScript)`. */
export const PetTopInfo = ({ renames = true, arrows, children, ...stage }: PetTopInfoProps) => (
  <Stage
    id="topInfo"
    picture="bg_pet.jpg"
    height={PET_STAGE_HEIGHT}
    model
    power
    script="game/module/pet/PetTopInfoPrefabScript"
    {...stage}
  >
    <Image skin={piece('pill')} at={[14, 18, 168, 36]}>
      <HBox inset={0} gap={6} align="center" justify="center">
        <RimText text="评分:" stroke={0} color={ink.heading} />
        <RimText id="labelScore" stroke={0} />
      </HBox>
    </Image>
    <Image skin={piece('band-tip')} size={[620, 56]} centerX={0} bottom={10}>
      <HBox inset={0} gap={10} align="center" justify="center">
        <Image id="imageGrowth" />
        <RimText id="labelPetName" fontSize={30} />
        <RimText id="labelPetLevel" />
        <Image id="imageBadge" />
        {renames && (
          <Box size={[48, 48]}>
            <IconButton id="btnRename" skin={petPicture('btn-rename')} at={[24, 24, 48, 49]} />
          </Box>
        )}
      </HBox>
    </Image>
    {arrows && [
      <Arrow id="btnPrevious" to="left" at={[44, 240]} />,
      <Arrow id="btnNext" to="right" at={[612, 240]} />,
    ]}
    {children}
  </Stage>
);

export default <PetTopInfo />;

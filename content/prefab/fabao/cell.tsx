import { Box, Image, ItemIcon, type PropsOf, RimText } from '@content/kit';

/** A script binds it with `node(FabaoEquipItemScript)`. */
export const FabaoCell = ({ children, ...box }: PropsOf<typeof Box>) => (
  <Box size={[104, 104]} script="game/module/fabao/FabaoEquipItemScript" {...box}>
    <ItemIcon id="item" size={[104, 104]} showName={false} showCount={false} touch="none" />
    <Image id="imageSlot" at={[2, 2, 36, 36]} />
    <RimText id="labelGrade" fontSize={18} right={8} top={6} />
    {children}
  </Box>
);

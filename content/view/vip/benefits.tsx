import { HBox, Image, ink, Markup, type PropsOf, piece, VBox } from '@content/kit';

/** What a card gives, as ticked lines for a sheet; a script binds them with `lines = nodes(RichText)`. */
export const Benefits = ({
  count,
  width,
  ...box
}: { count: number; width: number } & PropsOf<typeof VBox>) => (
  <VBox width={width} top={0} bottom={4} gap={12} justify="center" {...box}>
    {Array.from({ length: count }, () => (
      <HBox height={36} gap={12} align="center">
        <Image skin={piece('tb_gou')} size={[28, 24]} />
        <Markup id="lines" width={width - 40} fontSize={22} color={ink.onPaper} />
      </HBox>
    ))}
  </VBox>
);

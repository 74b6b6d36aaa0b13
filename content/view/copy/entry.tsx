import {
  Box,
  GoldButton,
  Heading,
  ink,
  Markup,
  Page,
  Paper,
  PaperText,
  type PropsOf,
  RewardGrid,
  TopBanner,
} from '@content/kit';

interface EntryProps extends PropsOf<typeof Page> {
  picture: string;
  title: string;
  note: string;
  caption: string;
  /** For the great button. */
  dot?: PropsOf<typeof Page>['children'];
}

/** The tab of a copy that is one place; its `script` extends `CopyEntryBase`. Children lie in a strip above the button. */
export const Entry = ({ picture, title, note, caption, dot, children, ...page }: EntryProps) => (
  <Page {...page}>
    <TopBanner picture={picture} title={title} note={note} height={300} />
    <Paper at={[0, 310, 656, 330]}>
      <PaperText text={`${title}说明`} fontSize={26} bold color={ink.accentOnPaper} centerX={0} y={18} />
      <Markup id="textRule" at={[28, 62]} width={600} fontSize={22} leading={9} color={ink.onPaper} />
    </Paper>
    <Heading text="奖励预览" at={[12, 652, 632, 32]} />
    <RewardGrid
      id="rewards"
      line="horizontal"
      gap={[26, 0]}
      middle
      onLacquer
      showCount={false}
      at={[0, 694, 656, 96]}
    />
    <Box at={[0, 836, 656, 84]}>{children}</Box>
    <GoldButton id="btnChallenge" plate="l" caption={caption} centerX={0} bottom={6}>
      {dot}
    </GoldButton>
  </Page>
);

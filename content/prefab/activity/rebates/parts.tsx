import { HBox, ink, Markup, RimText } from '@content/kit';

/** The rule of the rebates by day and what has been paid today, for their banner. */
export const takings = [
  <Markup id="htmlRule" at={[28, 96]} width={368} fontSize={22} leading={3} />,
  <HBox at={[28, 158]} height={36} align="center">
    <RimText text="今日已充值：" />
    <RimText id="labelTotal" fontSize={26} color={ink.goodOnLacquer} />
  </HBox>,
];

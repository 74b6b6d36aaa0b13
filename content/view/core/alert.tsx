import {
  type Children,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  Paper,
  PaperText,
  Popup,
  RichText,
  Script,
} from '@content/kit';

interface AlertProps {
  height: number;
  /** The lacquer between the sheet and the buttons. */
  footroom?: number;
  captions?: readonly [cancel: string, ok: string];
  close?: false;
  children: Children;
}

/** The frame that the alerts share; its script makes it higher for a long message. */
export const Alert = ({ height, footroom = 0, captions = ['取消', '确定'], close, children }: AlertProps) => (
  <Popup title="提示" size={[600, height]} close={close}>
    <Paper inset={[58, 20, 118 + footroom, 20]} />
    <RichText id="htmlDes" centerX={0} y={80} />
    {children}
    <DarkButton id="btnCancel" caption={captions[0]} width={220} centerX={-130} bottom={26} />
    <GoldButton id="btnOk" caption={captions[1]} width={220} centerX={130} bottom={26} />
  </Popup>
);

/** The price under the message. */
export const Price = ({ bottom }: { bottom: number }) => (
  <HBox id="boxCost" left={40} right={40} height={40} bottom={bottom} gap={8} align="center" justify="center">
    <Image id="imageCost" skin="atlas/main/tb_huobi2.png" size={[40, 40]} />
    <PaperText id="labelCost" fontSize={26} bold />
  </HBox>
);

export const CurrencyAlertScript = ({ of }: { of: string }) => (
  <Script of={of} vectorIconSkins={[2, 1, 3].map(number => `atlas/main/tb_huobi${number}.png`)} />
);

/*
 * Draws a row with a framed icon, a name, its gains and a button.
 */
import { GoldButton, Image, PaperNote, PaperText, piece, Row } from '@content/kit';

/**
 * The gains wrap at 280 wide, ending at x 410, just short of the button, which starts at 580 - 16
 * - 150 = 414.
 */
export default (
  <Row id="PetNeidanItem" size={[580, 124]} script="game/module/pet/neidan/PetNeidanItemScript">
    <Image skin={piece('frame-0')} at={[16, 14, 96, 96]} />
    <Image id="imageIcon" at={[21, 19, 86, 86]} />
    <PaperText id="labelName" bold fontSize={26} at={[130, 14]} />
    <PaperNote id="labelGains" fontSize={18} at={[130, 54]} width={280} leading={6} wrap />
    <GoldButton id="btnChoose" caption="镶 嵌" width={150} right={16} centerY={0} />
  </Row>
);

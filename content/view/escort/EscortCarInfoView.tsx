/*
 * Shows one car with its owner and load, and lets the player rob it or cancel.
 */
import { DarkButton, GoldButton, Paper, PaperNote, Popup, Text } from '@content/kit';
import { Car, CarFace, escortScript, Load } from './parts';

/**
 * CarFace brings no paper of its own, so a sheet is laid under it first. Load is its child, so its
 * position counts from the face.
 */
export default (
  <Popup title="查看镖车" size={[620, 620]} script={escortScript('EscortCarInfo')}>
    <Car at={[310, 246]} scale={1.5} />
    <Text text="护镖玩家:" at={[28, 256]} />
    <Paper at={[20, 294, 580, 206]} />
    <CarFace at={[24, 300, 572, 196]}>
      <PaperNote text="劫镖奖励:" fontSize={22} at={[150, 62]} />
      <Load at={[150, 96]} />
    </CarFace>
    <DarkButton id="btnCancel" caption="取消" left={90} bottom={28} />
    <GoldButton id="btnRob" caption="劫镖" right={90} bottom={28} />
  </Popup>
);

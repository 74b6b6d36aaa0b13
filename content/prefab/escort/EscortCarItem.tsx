/*
 * One row of the list of carts, with the face of the cart, its load and a button for robbing it.
 */
import { Box, GoldButton, Row } from '@content/kit';
import { CAR_ROW, CarFace, escortScript, Load } from '@content/view/escort/parts';

/**
 * The load is a child of the face, so its place counts from the face, while the button counts from
 * the row.
 */
export default (
  <Box size={CAR_ROW} script={escortScript('sub/EscortCarItem')}>
    <Row inset={[0, 0, -4, 0]} />
    <CarFace size={CAR_ROW}>
      <Load at={[150, 70]} />
    </CarFace>
    <GoldButton id="btnRob" caption="劫镖" width={150} right={20} y={80} />
  </Box>
);

/*
 * Lays out an alert that shows a price, an item and its stock between message and buttons. Offsets
 * count from the bottom, so these parts keep their distance to the buttons when the frame grows.
 */
import { ItemIcon, PaperText, Script } from '@content/kit';
import { Alert, Price } from './alert';

export default (
  <Alert height={500}>
    <Script of="game/module/core/alert/AlertMaterialViewScript" />
    <Price bottom={304} />
    {/* A tooltip would open below the alert. */}
    <ItemIcon
      id="boxIcon"
      centerX={0}
      bottom={200}
      nameSize={22}
      nameRoom={190}
      showCount={false}
      tooltip={false}
    />
    <PaperText id="labelStock" text="0/1" bold centerX={0} bottom={134} />
  </Alert>
);

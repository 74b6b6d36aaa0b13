/*
 * Lays out the plainest alert, a message with a price.
 */
import { Alert, CurrencyAlertScript, Price } from './alert';

export default (
  <Alert height={330} close={false}>
    <CurrencyAlertScript of="game/module/core/alert/AlertViewScript" />
    <Price bottom={134} />
  </Alert>
);
